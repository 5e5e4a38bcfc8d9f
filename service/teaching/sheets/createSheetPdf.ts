import { type AnswerSheet, formatSheetNumber } from "../../../src/teaching/sheets/answerSheet";
import {
  addTextPage,
  drawPdf,
  fonts,
  INK,
  NAME_LINE,
  numberPages,
  repeatPages,
  SOFT_INK,
} from "../../files/drawPdf";
import { writeOptions } from "../questionBank/testSheet";
import { drawAnswerSheet } from "./drawAnswerSheet";

export const sheetParts = ["all", "sheet", "test"] as const;

interface SheetPdfOptions {
  /** `sheet` is only the answer sheet, `test` only the tasks. */
  part: (typeof sheetParts)[number];
  copies: number;
  school: string;
}

export function createSheetPdf(
  sheet: AnswerSheet,
  { part, copies, school }: SheetPdfOptions,
): Promise<Response> {
  return drawPdf({ title: sheet.title, school }, function* (pdf) {
    if (part !== "sheet") yield writeTasks(pdf, sheet, school);
    if (part !== "test") yield drawAnswerSheet(pdf, sheet);
    repeatPages(pdf, copies - 1);
  });
}

/** The height for the solution of an open task. */
const SOLUTION_HEIGHT = 150;

function writeTasks(pdf: PDFKit.PDFDocument, sheet: AnswerSheet, school: string): void {
  const from = pdf.bufferedPageRange().count;
  addTextPage(pdf, school, sheet.title);
  const { subject, className, variant, tasks, maxPoints, extraMax } = sheet;
  const details = [
    subject,
    `klasa ${className}`,
    variant && `wariant ${variant}`,
    `${formatSheetNumber(maxPoints)} pkt`,
  ];
  pdf.font(fonts.regular, 10).fillColor(SOFT_INK).text(details.filter(Boolean).join(" · "));
  pdf.moveDown(0.8);
  pdf.font(fonts.regular, 11).fillColor(INK).text(NAME_LINE).moveDown(0.8);
  for (const { n, prompt, options, points } of tasks) {
    const head = `${n}. ${prompt} (${points} pkt)`;
    const answers = writeOptions(options);
    const headHeight = pdf.font(fonts.bold, 11).heightOfString(head);
    const restHeight = answers
      ? pdf.font(fonts.regular, 11).heightOfString(answers, { lineGap: 2, indent: 16 })
      : SOLUTION_HEIGHT;
    // Keep a task on one page, so that its answers are not on the next one.
    if (pdf.y + headHeight + restHeight > pdf.page.maxY()) pdf.addPage();
    pdf.font(fonts.bold, 11).fillColor(INK).text(head);
    if (answers) pdf.font(fonts.regular, 11).text(answers, { lineGap: 2, indent: 16 });
    else pdf.y += SOLUTION_HEIGHT;
    pdf.moveDown(0.7);
  }
  if (extraMax) {
    const text = `Pozostałe zadania (${formatSheetNumber(extraMax)} pkt) dostaniesz od nauczyciela.`;
    pdf.font(fonts.regular, 10).fillColor(SOFT_INK).text(text);
  }
  numberPages(pdf, from);
}
