import type { Store } from "../store/openStore";
import type { User } from "../store/users";
import { accountKey, secretGuesses } from "./guesses";
import { secretMatchesAsync } from "./secrets";

interface TypedSecret {
  secret: string;
  /** The hash of the right secret, or "" if no secret is right. */
  hash: string;
  /** The key under which wrong tries are counted. */
  account: string;
}

/**
 * Returns the user if the typed secret is right. This takes long, so call it in an endpoint's
 * `before`, and pass the result to `unchangedUser` in the handler.
 */
export async function checkSecret(
  store: Store,
  user: User | undefined,
  { secret, hash, account }: TypedSecret,
): Promise<User | undefined> {
  const isRight = () => secretMatchesAsync(secret, hash);
  return (await secretGuesses(store).checkSlowly(account, isRight)) ? user : undefined;
}

interface Credentials {
  schoolCode: string;
  email: string;
  password: string;
}

/** The same for a password. Disabled accounts only count where `evenDisabled` allows it. */
export function checkPassword(
  store: Store,
  { schoolCode, email, password }: Credentials,
  evenDisabled = false,
): Promise<User | undefined> {
  const school = store.people.schoolByCode(schoolCode);
  const user = school && store.people.userByEmail(school.id, email);
  const hash = user && (user.active || evenDisabled) ? user.passwordHash : "";
  const account = accountKey(user, schoolCode, email);
  return checkSecret(store, user, { secret: password, hash, account });
}

/** Returns the stored user, unless their password or PIN has changed since it was checked. */
export function unchangedUser(store: Store, checked: User | undefined): User | undefined {
  const user = checked && store.people.user(checked.id);
  const isSame = user?.passwordHash === checked?.passwordHash && user?.pinHash === checked?.pinHash;
  return isSame ? user : undefined;
}
