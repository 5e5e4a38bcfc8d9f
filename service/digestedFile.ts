import { sha256 } from "./sha256";

/** Content as a file that proves what it says: the digest covers exactly its bytes. */
export function digestedFile(content: object): { sha256: string; text: string } {
  const text = JSON.stringify(content, undefined, 2);
  return { sha256: sha256(text), text };
}

export const jsonFile = ({ text }: { text: string }): Response =>
  new Response(text, { headers: { "Content-Type": "application/json; charset=utf-8" } });
