/*
 * Resolves a client's id only after the caller's role has been allowed.
 */
import { platformAdminRoles } from "../../../src/core/school/roles";
import { reachesAll } from "../../administration/networks/networkRights";
import type { Call } from "../../http/call";
import { Refusal } from "../../http/refusal";
import type { School } from "../../store/users";

/** A school or a space, for the platform's operators. */
export function clientOf(call: Call, id: string): School {
  call.allow(platformAdminRoles);
  const client = call.store.people.school(id);
  // A client beyond the caller's reach gets the same refusal as an unknown id, so the reply
  // doesn't reveal that it exists.
  if (!client || !(client.isTest || reachesAll(call))) throw Refusal.notFound();
  return client;
}
