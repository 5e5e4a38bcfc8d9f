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

const places = new Set<string>(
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
    "its name in appScreenLabels.ts",
    (address) => screenTitle(`/app/${address}`) !== "VovazEzozer",
    {
      "attendance-session": "its lesson names it",
      "quiz/:id": "its material names it",
      szukaj: "its question names it",
    },
  ],
  [
    "its place in menuGroups.ts or buildModuleCatalogue.ts",
    (address) => places.has(address),
    {
      "attendance-session": "a lesson leads there",
      board: "a material leads there",
      discover: "the start screen has taken its place",
      "quiz/:id": "a material leads there",
      szukaj: "the search field leads there",
    },
  ],
  [
    "its line in tests/screens.ts",
    (address) => screens[address] === recordScreens[address] || listed.has(screens[address]),
    {},
  ],
])("each screen has %s, or says here why not", (_what, isMet, exceptions) => {
  const without = Object.keys(screens).filter((address) => !isMet(address));
  expect(without.sort()).toEqual(Object.keys(exceptions));
});
