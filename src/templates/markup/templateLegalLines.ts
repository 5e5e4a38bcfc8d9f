import type { DocumentTemplate } from "../library/DocumentTemplate";
import { formatDocumentDate } from "./formatDocumentDate";

/** The small print under a document; a document without a legal basis may have none. */
export function templateLegalLines({ legal, adjustToStatute }: DocumentTemplate): string[] {
  const lines: string[] = [];
  if (legal) {
    const references = legal.references.map(({ act, article }) => `${act}, ${article}`).join("; ");
    const verified = formatDocumentDate(legal.verified);
    // untranslated: documents are Polish in every language.
    lines.push(
      `Podstawa prawna: ${references}.`,
      ...(legal.note ? [legal.note] : []),
      `Stan prawny sprawdzony: ${verified} Przed użyciem sprawdź aktualne brzmienie przepisów.`,
    );
  }
  // untranslated: documents are Polish in every language.
  if (adjustToStatute) lines.push("Wzór należy dostosować do statutu i procedur szkoły.");
  return lines;
}
