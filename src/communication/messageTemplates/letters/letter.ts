import { placeholdersIn } from "../placeholders";

export interface Letter {
  subject: string;
  body: string;
  placeholders: readonly string[];
}

/**
 * Parses the text of a template: the subject in the first line, then an empty line and the body.
 * Both stay Polish, even if the sender uses the application in English.
 */
export function letter([source = ""]: TemplateStringsArray): Letter {
  const [subject = "", , ...lines] = source.trim().split(/\n */);
  const body = lines.join("\n");
  return { subject, body, placeholders: placeholdersIn(`${subject}\n${body}`) };
}
