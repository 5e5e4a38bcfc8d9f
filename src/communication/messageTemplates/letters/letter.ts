import { placeholdersIn } from "../placeholders";

export interface Letter {
  subject: string;
  body: string;
  placeholders: readonly string[];
}

/**
 * Splits a template into its subject, an empty line and its text. Templates are always Polish,
 * since they are sent as they are.
 */
export function letter([source = ""]: TemplateStringsArray): Letter {
  const [subject = "", , ...lines] = source.trim().split(/\n */);
  const body = lines.join("\n");
  return { subject, body, placeholders: placeholdersIn(`${subject}\n${body}`) };
}
