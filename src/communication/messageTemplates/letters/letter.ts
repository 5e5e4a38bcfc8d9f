import { placeholdersIn } from "../placeholders";

export interface Letter {
  subject: string;
  body: string;
  placeholders: readonly string[];
}

/**
 * Reads a template, which has its subject in the first line, then an empty line and the text.
 * Templates are always Polish, since they are sent as they are.
 */
export function letter([source = ""]: TemplateStringsArray): Letter {
  const [subject = "", , ...lines] = source.trim().split(/\n */);
  const body = lines.join("\n");
  return { subject, body, placeholders: placeholdersIn(`${subject}\n${body}`) };
}
