import { readdirSync, readFileSync } from "node:fs";
import { join } from "node:path";
import type { Store } from "../store/openStore";

/** Returns the link in the newest mail to this address. */
export function linkMailedTo({ mails }: Store, email: string): URL {
  const folder = mails.folder();
  const texts = readdirSync(folder)
    .sort()
    .map((name) => readFileSync(join(folder, name), "utf8"))
    .filter((text) => text.startsWith(`Do: ${email}\n`));
  return new URL(texts.at(-1)?.match(/http\S+/)?.[0] ?? "");
}
