import { optionLetters } from "../../../src/journal/records/optionLetters";
import type { Material, MaterialQuestion } from "../../../src/journal/records/recordRules";
import type { TextPdf } from "../../files/createTextPdf";
import { NAME_LINE } from "../../files/drawPdf";

/** Pupils write on these types of material and hand them in. */
const typesWithNameLine = ["Karta pracy", "Quiz", "Ćwiczenie", "Sprawdzian", "Kartkówka"];

/** Writes a material for pupils, or with the answer key for their teacher. */
export function writeMaterial(pdf: TextPdf, material: Material, withKey: boolean): void {
  const { subject, type, duration, content, sourceAttribution, questions } = material;
  pdf.note([subject, type, `${duration} min`].join(" · "));
  pdf.gap();
  if (!withKey && typesWithNameLine.includes(type)) {
    pdf.line(NAME_LINE);
    pdf.gap();
  }
  // One blank line separates two blocks. More blank lines are space for the pupil to write in.
  for (const block of content.split(/\n\n(?=\S)/)) {
    pdf.block(block);
    pdf.gap();
  }
  // The content of a test may already contain the questions in their printed form.
  const missing = questions.filter(({ prompt }) => !content.includes(prompt));
  if (missing.length) pdf.heading("Pytania");
  missing.forEach((question, index) => {
    pdf.block(questionText(question, index, withKey));
    pdf.gap();
  });
  if (withKey) writeKey(pdf, material);
  pdf.note(sourceAttribution);
}

function questionText(question: MaterialQuestion, index: number, withKey: boolean): string {
  const { prompt, options, correct, explanation, points } = question;
  return [
    `${index + 1}. ${prompt} (${points} pkt)`,
    ...options.map((option, optionIndex) => {
      const mark = withKey && optionIndex === correct ? " (poprawna odpowiedź)" : "";
      return `     ${optionLetters[optionIndex]}. ${option}${mark}`;
    }),
    ...(withKey ? [`     Wyjaśnienie: ${explanation}`] : []),
  ].join("\n");
}

function writeKey(pdf: TextPdf, { answerKey, rubric, teacherNotes }: Material): void {
  for (const [heading, text] of [
    ["Klucz odpowiedzi", answerKey],
    ["Kryteria oceniania", rubric],
    ["Wskazówki metodyczne", teacherNotes],
  ] as const) {
    if (!text) continue;
    pdf.heading(heading);
    for (const block of text.split(/\n{2,}/)) {
      pdf.block(block);
      pdf.gap();
    }
  }
}
