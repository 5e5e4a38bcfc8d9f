import { randomBytes, scrypt, scryptSync, timingSafeEqual } from "node:crypto";
import { promisify } from "node:util";

const KEY_LENGTH = 32;

/** Hashes a password or PIN slowly, with a random salt. */
export function hashSecret(secret: string): string {
  const salt = randomBytes(16);
  return joinHash(salt, scryptSync(secret, salt, KEY_LENGTH));
}

const deriveKey = promisify<string, Buffer, number, Buffer>(scrypt);

/** Does the same as `hashSecret`, but doesn't block other requests. */
export async function hashSecretAsync(secret: string): Promise<string> {
  const salt = randomBytes(16);
  return joinHash(salt, await deriveKey(secret, salt, KEY_LENGTH));
}

const joinHash = (salt: Buffer, key: Buffer) => `${salt.toString("hex")}:${key.toString("hex")}`;

// Rejecting an account that doesn't exist must take as long as rejecting one that does.
const dummyHash = `${"0".repeat(32)}:${"0".repeat(64)}`;

/** Whether the hash was made from the secret. An empty hash matches none. */
export function secretMatches(secret: string, hash: string): boolean {
  const { salt, key } = splitHash(hash);
  return timingSafeEqual(scryptSync(secret, salt, KEY_LENGTH), key);
}

/** Does the same as `secretMatches`, but doesn't block other requests. */
export async function secretMatchesAsync(secret: string, hash: string): Promise<boolean> {
  const { salt, key } = splitHash(hash);
  return timingSafeEqual(await deriveKey(secret, salt, KEY_LENGTH), key);
}

function splitHash(hash: string) {
  const [salt = "", key = ""] = (hash || dummyHash).split(":");
  return { salt: Buffer.from(salt, "hex"), key: Buffer.from(key, "hex") };
}
