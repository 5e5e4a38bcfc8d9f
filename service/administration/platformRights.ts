import type { CommerceScope } from "../../src/business/seller";
import { platformAdminRoles } from "../../src/core/school/roles";
import type { Call } from "../http/call";
import { Refusal } from "../http/refusal";
import type { School, User } from "../store/users";

/** Whether the user is the platform's owner. Other operators only manage test schools. */
export const managesWholePlatform = ({ user }: { user: User }) =>
  user.profile.platformScope === "ALL";

/** Whether the user, an operator, may manage this client. */
export const mayManageClient = (user: User, { isTest }: School): boolean =>
  isTest || managesWholePlatform({ user });

/** All clients, which are schools and learning spaces, that the operator may manage. */
export const clientsFor = ({ store, user }: Call): School[] =>
  store.people.schools().filter((client) => mayManageClient(user, client));

/** Operators who only manage test schools have separate settings, which the public never sees. */
export function operatorScope(call: Call): CommerceScope {
  call.allow(platformAdminRoles);
  return managesWholePlatform(call) ? "LIVE" : "TEST";
}

export const scopeOfClient = ({ isTest }: Pick<School, "isTest">): CommerceScope =>
  isTest ? "TEST" : "LIVE";

export function checkPlatformOwner(call: Call, refusal?: string): void {
  if (operatorScope(call) === "TEST") throw Refusal.forbidden(refusal);
}

/** Only the platform's owner may change settings that affect real people and real money. */
export function checkProduction(scope: CommerceScope): void {
  if (scope === "LIVE") return;
  throw Refusal.forbidden("Środowisko produkcyjne ustawia tylko właściciel.");
}

/**
 * Returns a school or learning space that the operator may manage. If the request is a write, that
 * client's history records it.
 */
export function clientOf(call: Call, id: string): School {
  call.allow(platformAdminRoles);
  const client = call.store.people.school(id);
  if (!client || !mayManageClient(call.user, client)) throw Refusal.notFound();
  call.changedSchoolId = client.id;
  return client;
}
