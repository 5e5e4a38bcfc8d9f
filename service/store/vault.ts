import { createCipheriv, createDecipheriv, randomBytes } from "node:crypto";
import { readFileSync, writeFileSync } from "node:fs";

const CIPHER = "aes-256-gcm";
const KEY_BYTES = 32;
const START_BYTES = 12;
const SEAL_BYTES = 16;

/** Schools in memory share one, so that a copy can read what was sealed before it was made. */
const memoryKey = randomBytes(KEY_BYTES);

export type Vault = ReturnType<typeof openVault>;

/** Encrypts what a copy of the database must not give away: its key lies in a file beside it. */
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
    /** Nothing where the key is no longer the one that it was sealed with. */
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
    // Only its owner may read it, and another start on the same file may have been faster.
    writeFileSync(file, randomBytes(KEY_BYTES), { mode: 0o600, flag: "wx" });
  } catch (error) {
    if ((error as NodeJS.ErrnoException).code !== "EEXIST") throw error;
  }
  return readFileSync(file);
}

/** Before a sealed text in a column where earlier versions kept it readable. */
const SEALED = "sealed:";

/**
 * Keeps the secrets of authenticators sealed: with a readable one, a guessed password would be enough.
 * One whose key is gone is empty, so that its owner sets up a new one.
 */
export const authenticatorSecrets = ({ seal, open }: Vault) => ({
  toColumn: (secret: string) => secret && SEALED + seal(secret),
  fromColumn: (text: string) =>
    text.startsWith(SEALED) ? (open(text.slice(SEALED.length)) ?? "") : text,
});
