import type { SchoolDatabase } from "./openDatabase";

/** Deletes all that identifies the users, and all documents except the `kept` collections. */
const steps = [
  "DELETE FROM sessions WHERE userId IN (SELECT id FROM users WHERE schoolId = @schoolId)",
  "DELETE FROM links WHERE userId IN (SELECT id FROM users WHERE schoolId = @schoolId)",
  "DELETE FROM operations WHERE userId IN (SELECT id FROM users WHERE schoolId = @schoolId)",
  "DELETE FROM mails WHERE recipient IN (SELECT email FROM users WHERE schoolId = @schoolId)",
  `DELETE FROM documents WHERE schoolId = @schoolId
    AND collection NOT IN (SELECT value FROM json_each(@kept))`,
  "DELETE FROM activity WHERE schoolId = @schoolId",
  "DELETE FROM audit WHERE schoolId = @schoolId",
  `UPDATE revisions SET actor = ''
    WHERE recordId IN (SELECT id FROM records WHERE schoolId = @schoolId)`,
  `UPDATE users SET name = '', email = '', passwordHash = '', pinHash = '', mfaSecret = '',
    active = 0, profile = '{}' WHERE schoolId = @schoolId`,
  // A learning space's name contains its owner's name.
  "UPDATE schools SET name = '' WHERE id = @schoolId",
];

/** Erases the personal data of a learning space's users. Records and `keptCollections` stay. */
export function spaceEraser(database: SchoolDatabase) {
  const statements = steps.map((sql) => database.prepare<{ schoolId: string; kept?: string }>(sql));
  return (schoolId: string, keptCollections: readonly string[]): void => {
    const kept = JSON.stringify(keptCollections);
    for (const statement of statements) statement.run({ schoolId, kept });
  };
}
