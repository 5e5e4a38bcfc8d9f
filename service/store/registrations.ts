import type { AccountType } from "../../src/core/school/bootstrap";
import { sha256 } from "../sha256";
import type { SchoolDatabase } from "./openDatabase";

interface Registration {
  tokenHash: string;
  name: string;
  email: string;
  passwordHash: string;
  accountType: AccountType;
  createdAt: string;
  /** Empty until the address is confirmed. */
  schoolCode: string;
}

const KEPT_DAYS = 2;

/** Those who have asked for a space of their own: until they confirm, this is all that is kept. */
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
  const oldest = () => new Date(Date.now() - KEPT_DAYS * 86_400_000).toISOString();

  return {
    add: (token: string, who: Omit<Registration, "tokenHash" | "createdAt" | "schoolCode">) =>
      add.run({ ...who, tokenHash: sha256(token), createdAt: new Date().toISOString() }),
    find: (token: string) => find.get(sha256(token), oldest()),
    /** Whoever has sent the form twice has two links, and both lead to the one space. */
    confirm: ({ email, accountType }: Registration, schoolCode: string) =>
      confirm.run(schoolCode, email, accountType),
    removeExpired: () => expire.run(oldest()),
  };
}
