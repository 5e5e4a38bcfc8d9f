import type { Store } from "../store/openStore";
import { staffIdOf } from "./ids";

/** The platform's owner manages all schools, the other operator only test schools. */
const scopes = { super_admin: "ALL", corvanta_admin: "TEST" };

export function setPlatformScopes({ people }: Store): void {
  for (const [key, platformScope] of Object.entries(scopes)) {
    const user = people.user(staffIdOf(key));
    if (user) people.saveUser({ ...user, profile: { ...user.profile, platformScope } });
  }
}
