import { mkdirSync, mkdtempSync, writeFileSync } from "node:fs";
import { tmpdir } from "node:os";
import { dirname, join } from "node:path";
import type { SchoolDatabase } from "./openDatabase";

interface Mail {
  id: number;
  recipient: string;
  subject: string;
  text: string;
  createdAt: string;
}

/**
 * Mails are written to text files and never leave this machine. They are first saved in the
 * database, so that a transaction that is rolled back sends no mail.
 */
export function mailStore(database: SchoolDatabase, file: string) {
  const add = database.prepare<Omit<Mail, "id">>(`
    INSERT INTO mails (recipient, subject, text, createdAt)
    VALUES (@recipient, @subject, @text, @createdAt)`);
  const countSince = database.prepare<[string, string, string], { count: number }>(`
    SELECT COUNT(*) AS count FROM mails WHERE createdAt > ? AND recipient = ? COLLATE NOCASE
      AND subject IN (SELECT value FROM json_each(?))`);
  const deleteExpired = database.prepare<[string]>(
    "DELETE FROM mails WHERE sentAt <> '' AND createdAt < ?",
  );
  const unsent = database.prepare<[], Mail>("SELECT * FROM mails WHERE sentAt = '' ORDER BY id");
  // The text may hold a sign-in link, so it is deleted after delivery.
  const markSent = database.prepare<[string, number]>(
    "UPDATE mails SET sentAt = ?, text = '' WHERE id = ?",
  );

  let folder = file === ":memory:" ? "" : join(dirname(file), "mails");
  const mailFolder = () => {
    folder ||= mkdtempSync(join(tmpdir(), "vovazezozer-mails-"));
    mkdirSync(folder, { recursive: true });
    return folder;
  };

  return {
    folder: mailFolder,
    add(recipient: string, subject: string, text: string) {
      add.run({ recipient, subject, text, createdAt: new Date().toISOString() });
    },
    countSince: (since: string, recipient: string, subjects: readonly string[]): number =>
      countSince.get(since, recipient, JSON.stringify(subjects))?.count ?? 0,
    /**
     * Deletes sent mails from the database after a day, but not their files. `countSince` needs the
     * newer ones to limit mails per hour.
     */
    removeExpired: () => deleteExpired.run(new Date(Date.now() - 86_400_000).toISOString()),
    deliver() {
      for (const mail of unsent.all()) {
        const name = `${mail.createdAt.replaceAll(":", "-")}-${mail.id}.txt`;
        const head = `Do: ${mail.recipient}\nTemat: ${mail.subject}\nData: ${mail.createdAt}\n\n`;
        writeFileSync(join(mailFolder(), name), `${head}${mail.text}\n`, { mode: 0o600 });
        markSent.run(new Date().toISOString(), mail.id);
      }
    },
  };
}
