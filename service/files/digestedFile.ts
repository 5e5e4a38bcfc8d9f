import { sha256 } from "../store/sha256";

/** Returns the content as JSON with a SHA-256 digest of exactly its bytes. */
export function digestedFile(content: object): { sha256: string; text: string } {
  const text = JSON.stringify(content, undefined, 2);
  return { sha256: sha256(text), text };
}

export const jsonFile = ({ text }: { text: string }): Response =>
  new Response(text, { headers: { "Content-Type": "application/json; charset=utf-8" } });
