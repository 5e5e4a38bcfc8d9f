import type { CommerceScope } from "../../src/business/seller";
import { platformAdminRoles } from "../../src/core/school/roles";
import type { Call } from "../http/call";
import { Refusal } from "../http/refusal";
import type { School, User } from "../store/users";

/** Platform staff without the whole platform work with made-up data only. */
export const reachesAll = ({ user }: { user: User }) => user.profile.platformScope === "ALL";

/** Whether a client belongs to those that an operator works with. */
export const reaches = (user: User, { isTest }: School): boolean => isTest || reachesAll({ user });

/** All clients that an operator works with. */
export const clientsFor = ({ store, user }: Call): School[] =>
  store.people.schools().filter((client) => reaches(user, client));

/** Whoever works with made-up data only has settings of their own, which the public never sees. */
export function operatorScope(call: Call): CommerceScope {
  call.allow(platformAdminRoles);
  return reachesAll(call) ? "LIVE" : "TEST";
}

export const scopeOfClient = ({ isTest }: Pick<School, "isTest">): CommerceScope =>
  isTest ? "TEST" : "LIVE";

export function checkPlatformOwner(call: Call, refusal?: string): void {
  if (operatorScope(call) === "TEST") throw Refusal.forbidden(refusal);
}

/** Only the owner's settings may reach real people and real money. */
export function checkProduction(scope: CommerceScope): void {
  if (scope === "LIVE") return;
  throw Refusal.forbidden("Środowisko produkcyjne ustawia tylko właściciel.");
}

/** A school or a space, for the platform's operators. */
export function clientOf(call: Call, id: string): School {
  call.allow(platformAdminRoles);
  const client = call.store.people.school(id);
  if (!client || !reaches(call.user, client)) throw Refusal.notFound();
  call.changedSchoolId = client.id;
  return client;
}
