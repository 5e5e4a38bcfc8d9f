import { createCipheriv, createDecipheriv, randomBytes } from "node:crypto";
import { readFileSync, writeFileSync } from "node:fs";

const CIPHER = "aes-256-gcm";
const KEY_BYTES = 32;
const IV_BYTES = 12;
const TAG_BYTES = 16;

/** All databases in memory share this key, so that a copy can decrypt the data of its original. */
const memoryKey = randomBytes(KEY_BYTES);

export type Vault = ReturnType<typeof openVault>;

/**
 * Encrypts data that a copy of the database must not reveal. The key is in a file beside the
 * database.
 */
export function openVault(file: string) {
  let loadedKey: Buffer | undefined;
  function key(): Buffer {
    loadedKey ??= file === ":memory:" ? memoryKey : keyIn(`${file}.key`);
    return loadedKey;
  }

  return {
    encrypt(secret: string): string {
      const iv = randomBytes(IV_BYTES);
      const cipher = createCipheriv(CIPHER, key(), iv);
      const text = Buffer.concat([cipher.update(secret, "utf8"), cipher.final()]);
      return Buffer.concat([iv, cipher.getAuthTag(), text]).toString("base64");
    },
    /** Returns undefined if the text was encrypted with another key. */
    decrypt(encrypted: string): string | undefined {
      const bytes = Buffer.from(encrypted, "base64");
      const textAt = IV_BYTES + TAG_BYTES;
      if (bytes.length < textAt) return undefined;
      const cipher = createDecipheriv(CIPHER, key(), bytes.subarray(0, IV_BYTES));
      cipher.setAuthTag(bytes.subarray(IV_BYTES, textAt));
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
    // Only the owner may read the file. `wx` never overwrites an existing key, even one that
    // another process has just created.
    writeFileSync(file, randomBytes(KEY_BYTES), { mode: 0o600, flag: "wx" });
  } catch (error) {
    if ((error as NodeJS.ErrnoException).code !== "EEXIST") throw error;
  }
  return readFileSync(file);
}

/** Marks an encrypted text in a column where earlier versions stored plain text. */
const ENCRYPTED = "sealed:";

/**
 * Encrypts authenticator secrets, since anyone who can read a user's secret needs only the password
 * to sign in. If the key is lost, the secret is empty, and the user sets up a new authenticator.
 */
export const authenticatorSecrets = ({ encrypt, decrypt }: Vault) => ({
  toColumn: (secret: string) => secret && ENCRYPTED + encrypt(secret),
  fromColumn: (text: string) =>
    text.startsWith(ENCRYPTED) ? (decrypt(text.slice(ENCRYPTED.length)) ?? "") : text,
});
