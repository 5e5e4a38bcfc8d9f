/** Parts an answer from the question that it ends with: that is what leads its reader on. */
export function leadingQuestion(text: string): { said: string; question: string } {
  const trimmed = text.trimEnd();
  const question = trimmed.match(/(?<=^|[.!?:]\s+|\n)[^.!?:\n]+\?$/)?.[0] ?? "";
  return { said: trimmed.slice(0, trimmed.length - question.length).trimEnd(), question };
}
