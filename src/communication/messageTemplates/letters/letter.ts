import { placeholdersIn } from "../placeholders";

export interface Letter {
  subject: string;
  body: string;
  placeholders: readonly string[];
}

/**
 * Reads a letter as it is written here: its subject, an empty line, its text. The school sends it
 * as it stands, so it stays Polish whatever language the screen shows.
 */
export function letter([source = ""]: TemplateStringsArray): Letter {
  const [subject = "", , ...lines] = source.trim().split(/\n */);
  const body = lines.join("\n");
  return { subject, body, placeholders: placeholdersIn(`${subject}\n${body}`) };
}
