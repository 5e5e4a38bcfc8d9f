import type { Organization } from "../../../src/administration/networks/networks";
import { platformAdminRoles } from "../../../src/core/school/roles";
import type { Call } from "../../http/call";
import { Refusal } from "../../http/refusal";
import type { School } from "../../store/users";
import { clientsFor, managesWholePlatform } from "../platformRights";
import { networksIn } from "./networkStore";

export const mayManageNetworks = ({ user }: Call): boolean =>
  platformAdminRoles.includes(user.role);

/** The organizations that the user manages, or whose figures they may see. */
export function organizationsOf(call: Call): Organization[] {
  const networks = networksIn(call.store);
  const maySeeFigures = ({ id }: Organization) =>
    networks.operatorsOf(id).some(({ userId, active }) => active && userId === call.user.id);
  return networks
    .organizations()
    .filter((one) =>
      mayManageNetworks(call) ? one.isTest || managesWholePlatform(call) : maySeeFigures(one),
    );
}

export function findOrganization(call: Call, id: string): Organization {
  const found = organizationsOf(call).find((one) => one.id === id);
  if (!found) throw Refusal.notFound();
  return found;
}

/** Returns the organization if the user may change its schools and who sees their figures. */
export function managedOrganization(call: Call, id: string): Organization {
  if (!mayManageNetworks(call)) throw Refusal.forbidden();
  return findOrganization(call, id);
}

/** Only the platform's owner may create organizations with real schools. */
export function checkMayCreate(call: Call, isTest: boolean): void {
  if (isTest || managesWholePlatform(call)) return;
  throw Refusal.field("isTest", "Możesz utworzyć tylko organizację z fikcyjnymi danymi.");
}

/** The schools that an organization may invite. A test organization can't invite real schools. */
export const schoolsFor = (call: Call, { isTest }: Organization): School[] =>
  clientsFor(call).filter(
    (school) => school.accountType === "SCHOOL" && (school.isTest || !isTest),
  );
