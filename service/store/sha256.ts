import { createHash } from "node:crypto";

/** Returns hexadecimal digits. */
export const sha256 = (content: string | Buffer): string =>
  createHash("sha256").update(content).digest("hex");
