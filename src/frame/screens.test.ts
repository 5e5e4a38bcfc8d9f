import { expect, it } from "vitest";
import { listedScreens } from "../../tests/screens";
import { findScreen } from "../core/loading/findScreen";
import type { Bootstrap } from "../core/school/bootstrap";
import { allRoles } from "../core/school/roles";
import { buildModuleCatalogue } from "../dashboards/catalogue/buildModuleCatalogue";
import { recordKindKeys } from "../journal/records/recordKindKeys";
import { menuGroups } from "./menuGroups";
import { recordScreens, screens } from "./screens";
import { screenTitle } from "./screenTitle";

const listed = new Set(
  listedScreens.map(({ address }) => findScreen(screens, address.replace(/^\/app\/|\?.*/g, ""))),
);

/** The screens that a menu or the module catalogue leads to, for any role. */
const linked = new Set<string>(
  allRoles.flatMap((role) => [
    ...buildModuleCatalogue(role, recordKindKeys).map(({ id }) => id),
    ...(["SCHOOL", "FAMILY"] as const).flatMap((accountType) => {
      const entitlements = { accountType, isOwner: true };
      const b = {
        user: { role },
        school: { isTest: true },
        entitlements,
        permissions: recordKindKeys,
      };
      return menuGroups(b as unknown as Bootstrap).flatMap(({ keys }) => keys);
    }),
  ]),
);

/** The screens for which the rule does not apply, and why. */
type Exceptions = Record<string, string>;

it.each<[what: string, isMet: (address: string) => boolean, Exceptions]>([
  [
    "a title in appScreenLabels.ts",
    (address) => screenTitle(`/app/${address}`) !== "VovazEzozer",
    {
      "attendance-session": "its title is the lesson",
      "quiz/:id": "its title is the material",
      szukaj: "its title is the search text",
    },
  ],
  [
    "an entry in menuGroups.ts or buildModuleCatalogue.ts",
    (address) => linked.has(address),
    {
      "attendance-session": "opened from a lesson",
      board: "opened from a material",
      discover: "replaced by the start screen",
      "quiz/:id": "opened from a material",
      szukaj: "opened from the search field",
    },
  ],
  [
    "a line in tests/screens.ts",
    // Most record kinds share one screen, so they need no line of their own.
    (address) => screens[address] === recordScreens[address] || listed.has(screens[address]),
    {},
  ],
])("each screen has %s, except for those listed here", (_what, isMet, exceptions) => {
  const without = Object.keys(screens).filter((address) => !isMet(address));
  expect(without.sort()).toEqual(Object.keys(exceptions));
});
