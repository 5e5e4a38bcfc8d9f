import { createHmac, randomBytes } from "node:crypto";
import { qrPicture } from "../files/qrPicture";

const STEP_SECONDS = 30;
const ALPHABET = "ABCDEFGHIJKLMNOPQRSTUVWXYZ234567";

/** Makes a new authenticator secret in base 32, which users can type into their phone. */
export function newCodeSecret(): string {
  return Array.from(randomBytes(32), (byte) => ALPHABET.charAt(byte % 32)).join("");
}

export const codeStep = (now = Date.now()) => Math.floor(now / 1000 / STEP_SECONDS);

/** The six-digit code of RFC 6238 for a time step of 30 seconds. */
export function codeAt(secret: string, step: number): string {
  const counter = Buffer.alloc(8);
  counter.writeBigUInt64BE(BigInt(step));
  const hash = createHmac("sha1", fromBase32(secret)).update(counter).digest();
  const offset = hash.readUInt8(hash.length - 1) & 15;
  const digits = (hash.readUInt32BE(offset) & 0x7fffffff) % 1_000_000;
  return String(digits).padStart(6, "0");
}

/**
 * Returns the time step of a valid code, or undefined. The phone's clock may be one step off. A
 * code is rejected once it or a later one has been used.
 */
export function acceptedStep(secret: string, code: string, lastStep: number): number | undefined {
  const now = codeStep();
  return [now, now - 1, now + 1].find((step) => step > lastStep && codeAt(secret, step) === code);
}

/** The QR code for the authenticator app, as a `data:` URL. */
export function authenticatorQr(secret: string, school: string, account: string): string {
  const label = encodeURIComponent(`VovazEzozer ${school}:${account}`);
  const issuer = encodeURIComponent(`VovazEzozer ${school}`);
  return qrPicture(`otpauth://totp/${label}?secret=${secret}&issuer=${issuer}`);
}

function fromBase32(text: string): Buffer {
  const bits = Array.from(text, (letter) => ALPHABET.indexOf(letter).toString(2).padStart(5, "0"));
  const bytes = bits.join("").match(/.{8}/g) ?? [];
  return Buffer.from(bytes.map((byte) => Number.parseInt(byte, 2)));
}
