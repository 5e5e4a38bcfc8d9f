import { createCipheriv, createDecipheriv, randomBytes } from "node:crypto";
import { readFileSync, writeFileSync } from "node:fs";

const CIPHER = "aes-256-gcm";
const KEY_BYTES = 32;
const START_BYTES = 12;
const SEAL_BYTES = 16;

/** All databases in memory share this key, so that a copy can decrypt the data of its original. */
const memoryKey = randomBytes(KEY_BYTES);

export type Vault = ReturnType<typeof openVault>;

/**
 * Encrypts data that a copy of the database must not reveal. The key is in a file beside the
 * database.
 */
export function openVault(file: string) {
  let known: Buffer | undefined;
  function key(): Buffer {
    known ??= file === ":memory:" ? memoryKey : keyIn(`${file}.key`);
    return known;
  }

  return {
    seal(secret: string): string {
      const start = randomBytes(START_BYTES);
      const cipher = createCipheriv(CIPHER, key(), start);
      const text = Buffer.concat([cipher.update(secret, "utf8"), cipher.final()]);
      return Buffer.concat([start, cipher.getAuthTag(), text]).toString("base64");
    },
    /** Returns undefined if the text was encrypted with another key. */
    open(sealed: string): string | undefined {
      const bytes = Buffer.from(sealed, "base64");
      const textAt = START_BYTES + SEAL_BYTES;
      if (bytes.length < textAt) return undefined;
      const cipher = createDecipheriv(CIPHER, key(), bytes.subarray(0, START_BYTES));
      cipher.setAuthTag(bytes.subarray(START_BYTES, textAt));
      try {
        return cipher.update(bytes.subarray(textAt), undefined, "utf8") + cipher.final("utf8");
      } catch {
        return undefined;
      }
    },
  };
}

function keyIn(file: string): Buffer {
  try {
    // Only the owner may read the file. With `wx`, this fails if another process has just created
    // it.
    writeFileSync(file, randomBytes(KEY_BYTES), { mode: 0o600, flag: "wx" });
  } catch (error) {
    if ((error as NodeJS.ErrnoException).code !== "EEXIST") throw error;
  }
  return readFileSync(file);
}

/** Marks an encrypted text in a column where earlier versions stored plain text. */
const SEALED = "sealed:";

/**
 * Encrypts authenticator secrets: with a readable one, a guessed password would be enough to sign
 * in. If the key is lost, the secret is empty, and the user sets up a new authenticator.
 */
export const authenticatorSecrets = ({ seal, open }: Vault) => ({
  toColumn: (secret: string) => secret && SEALED + seal(secret),
  fromColumn: (text: string) =>
    text.startsWith(SEALED) ? (open(text.slice(SEALED.length)) ?? "") : text,
});
