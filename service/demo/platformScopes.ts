import type { Store } from "../store/openStore";
import { staffIdOf } from "./ids";

/** The platform's owner, and the administrator who only shows it and works with made-up clients. */
const scopes = { super_admin: "ALL", corvanta_admin: "TEST" };

export function setPlatformScopes({ people }: Store): void {
  for (const [key, platformScope] of Object.entries(scopes)) {
    const user = people.user(staffIdOf(key));
    if (user) people.saveUser({ ...user, profile: { ...user.profile, platformScope } });
  }
}
