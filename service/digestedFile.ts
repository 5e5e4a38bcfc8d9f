import { createHash } from "node:crypto";

/** Content as a file that proves what it says: the digest covers exactly its bytes. */
export function digestedFile(content: object): { sha256: string; text: string } {
  const text = JSON.stringify(content, undefined, 2);
  return { sha256: createHash("sha256").update(text).digest("hex"), text };
}

export const jsonFile = ({ text }: { text: string }): Response =>
  new Response(text, { headers: { "Content-Type": "application/json; charset=utf-8" } });
