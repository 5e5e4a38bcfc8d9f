import type { AccountType } from "../../src/core/school/bootstrap";
import type { SchoolDatabase } from "./openDatabase";
import { sha256 } from "./sha256";

interface Registration {
  tokenHash: string;
  name: string;
  email: string;
  passwordHash: string;
  accountType: AccountType;
  createdAt: string;
  /** Empty until the user confirms the e-mail address. */
  schoolCode: string;
}

const KEPT_DAYS = 2;

/**
 * Registrations of users who want a learning space without a school. Until they confirm the e-mail
 * address, nothing else is stored.
 */
export function registrationStore(database: SchoolDatabase) {
  const add = database.prepare<Omit<Registration, "schoolCode">>(`
    INSERT INTO registrations (tokenHash, name, email, passwordHash, accountType, createdAt)
    VALUES (@tokenHash, @name, @email, @passwordHash, @accountType, @createdAt)`);
  const find = database.prepare<[string, string], Registration>(
    "SELECT * FROM registrations WHERE tokenHash = ? AND createdAt > ?",
  );
  const confirm = database.prepare<[string, string, string]>(`
    UPDATE registrations SET schoolCode = ?, name = '', passwordHash = ''
    WHERE email = ? AND accountType = ? AND schoolCode = ''`);
  const expire = database.prepare<[string]>("DELETE FROM registrations WHERE createdAt <= ?");
  const earliestValid = () => new Date(Date.now() - KEPT_DAYS * 86_400_000).toISOString();

  return {
    add: (
      token: string,
      registration: Omit<Registration, "tokenHash" | "createdAt" | "schoolCode">,
    ) =>
      add.run({ ...registration, tokenHash: sha256(token), createdAt: new Date().toISOString() }),
    find: (token: string) => find.get(sha256(token), earliestValid()),
    /**
     * Confirms all open registrations with this address: a user who sent the form twice has two
     * links, and both must lead to the same space.
     */
    confirm: ({ email, accountType }: Registration, schoolCode: string) =>
      confirm.run(schoolCode, email, accountType),
    removeExpired: () => expire.run(earliestValid()),
  };
}
