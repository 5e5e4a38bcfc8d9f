import { randomBytes, scrypt, scryptSync, timingSafeEqual } from "node:crypto";
import { promisify } from "node:util";

const KEY_LENGTH = 32;

/** Hashes a password or PIN slowly, with a random salt. */
export function hashSecret(secret: string): string {
  const salt = randomBytes(16);
  return joinHash(salt, scryptSync(secret, salt, KEY_LENGTH));
}

const startHashing = promisify<string, Buffer, number, Buffer>(scrypt);

/**
 * Node.js has four threads for slow work. If a class signs in at once, one must stay free: other
 * requests need it to compress their responses.
 */
const MAX_RUNNING = 3;
let running = 0;
const waiting: (() => void)[] = [];

async function deriveKey(secret: string, salt: Buffer): Promise<Buffer> {
  if (running === MAX_RUNNING) await new Promise<void>((start) => waiting.push(start));
  else running++;
  try {
    return await startHashing(secret, salt, KEY_LENGTH);
  } finally {
    const next = waiting.shift();
    if (next) next();
    else running--;
  }
}

/** Does the same as `hashSecret`, but doesn't block other requests. */
export async function hashSecretAsync(secret: string): Promise<string> {
  const salt = randomBytes(16);
  return joinHash(salt, await deriveKey(secret, salt));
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
  return timingSafeEqual(await deriveKey(secret, salt), key);
}

function splitHash(hash: string) {
  const [salt = "", key = ""] = (hash || dummyHash).split(":");
  return { salt: Buffer.from(salt, "hex"), key: Buffer.from(key, "hex") };
}
