import type { FormReader } from "../../core/forms/formReader";
import type { BankQuestion } from "../../journal/records/recordRules";
import type { MaterialRecord } from "../MaterialRecord";
import type { BankEntry } from "./bankTypes";

/** The entries of a subject that have the text in their question, topic or tags. */
export function filterBank(
  entries: readonly BankEntry[],
  { q, subject }: { q: string; subject: string },
): BankEntry[] {
  const wanted = q.trim().toLocaleLowerCase("pl");
  return entries.filter(({ data }) => {
    const text = [data.prompt, data.topic, data.tags].join(" ").toLocaleLowerCase("pl");
    return (!subject || data.subject === subject) && text.includes(wanted);
  });
}

export const totalPoints = (entries: readonly BankEntry[]): number =>
  entries.reduce((sum, { data }) => sum + data.points, 0);

/** The bank takes questions only from materials that a teacher has approved. */
export const hasImportableQuestions = ({ status, data }: MaterialRecord): boolean =>
  (status === "APPROVED" || status === "PUBLISHED") && data.questions.length > 0;

/** Returns the editor's fields as the data of a question in the bank. */
export function readQuestion(form: FormReader): Record<keyof BankQuestion, unknown> {
  const type = form.text("type");
  const isChoice = type === "Wybór";
  const lines = isChoice ? form.text("options").split("\n") : [];
  return {
    prompt: form.text("prompt"),
    subject: form.text("subject"),
    topic: form.text("topic"),
    level: form.text("level"),
    type,
    options: lines.map((line) => line.trim()).filter(Boolean),
    correct: isChoice ? form.number("correct") - 1 : null,
    solution: form.text("solution"),
    points: form.number("points"),
    tags: form.text("tags"),
  };
}
