import type { DocumentTemplate } from "../library/DocumentTemplate";
import { formatDocumentDate } from "./formatDocumentDate";

/** The notes below a document: its legal basis, and whether to adapt it to the school's statute. */
export function templateLegalLines({ legal, adjustToStatute }: DocumentTemplate): string[] {
  const lines: string[] = [];
  if (legal) {
    const references = legal.references.map(({ act, article }) => `${act}, ${article}`).join("; ");
    const verified = formatDocumentDate(legal.verified);
    // untranslated: documents are always in Polish.
    lines.push(
      `Podstawa prawna: ${references}.`,
      ...(legal.note ? [legal.note] : []),
      `Stan prawny sprawdzony: ${verified} Przed użyciem sprawdź aktualne brzmienie przepisów.`,
    );
  }
  // untranslated: documents are always in Polish.
  if (adjustToStatute) lines.push("Wzór należy dostosować do statutu i procedur szkoły.");
  return lines;
}
