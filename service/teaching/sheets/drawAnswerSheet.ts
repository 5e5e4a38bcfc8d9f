import { encodeQR } from "qr";
import { answerLetters } from "../../../src/teaching/exams/scoreRules";
import type { AnswerSheet } from "../../../src/teaching/sheets/answerSheet";
import { fonts } from "../../files/drawPdf";

/** PDF files use points. All positions and sizes below are in millimetres. */
const POINTS_PER_MM = 72 / 25.4;
const LEFT = 24;
const WIDTH = 162;
const QR_SIZE = 28;
const MAX_REGISTER_NUMBER = 40;

type Pdf = PDFKit.PDFDocument;

/**
 * Draws a sheet on a new page. The positions of the circles don't depend on the texts, so that a
 * program can find them on a photo.
 */
export function drawAnswerSheet(pdf: Pdf, sheet: AnswerSheet): void {
  pdf.addPage({ size: "A4", margin: 0 });
  pdf.save().scale(POINTS_PER_MM).fillColor("black").strokeColor("black");
  // Squares in the corners, so that a program can find the sheet on a photo.
  for (const x of [10, 192]) for (const y of [10, 279]) pdf.rect(x, y, 8, 8).fill();
  drawHead(pdf, sheet);
  drawRegisterNumbers(pdf);
  drawAnswers(pdf, sheet);
  pdf.restore();
}

interface TextStyle {
  size: number;
  bold?: boolean;
  width?: number;
  align?: "center";
  height?: number;
}

function write(pdf: Pdf, text: string, x: number, y: number, style: TextStyle): void {
  const { size, bold, width = WIDTH, align, height } = style;
  pdf
    .font(bold ? fonts.bold : fonts.regular, size)
    .text(text, x, y, { width, align, height, ellipsis: height !== undefined });
}

function drawHead(pdf: Pdf, sheet: AnswerSheet): void {
  const { title, subject, className, variant, id, versionHash8 } = sheet;
  const width = WIDTH - QR_SIZE - 9;
  write(pdf, "KARTA ODPOWIEDZI", LEFT, 11.5, { size: 2.8, bold: true, width });
  // A long title may take two lines. If it is still too long, the font gets smaller.
  const fits = (size: number) =>
    pdf.font(fonts.bold, size).heightOfString(title, { width }) <= size * 3;
  const size = [6, 4.8, 3.8].find(fits) ?? 3.2;
  write(pdf, title, LEFT, 15, { size, bold: true, width, height: size * 2.9 });
  const details = [subject, `klasa ${className}`, variant && `wariant ${variant}`];
  write(pdf, details.filter(Boolean).join(" · "), LEFT, pdf.y + 0.6, { size: 3.2, width });

  write(pdf, "Imię i nazwisko", LEFT, 43, { size: 3.3, bold: true, width });
  pdf
    .moveTo(LEFT, 48)
    .lineTo(LEFT + width, 48)
    .lineWidth(0.3)
    .stroke();

  const left = LEFT + WIDTH - QR_SIZE;
  // Without the margin, which the library always adds.
  const rows = encodeQR(`vovazezozer:${id}:${versionHash8}`, "raw", { border: 1 }).slice(1, -1);
  const dot = QR_SIZE / rows.length;
  for (const [y, row] of rows.entries()) {
    for (const [x, isDark] of row.slice(1, -1).entries()) {
      if (isDark) pdf.rect(left + x * dot, 12 + y * dot, dot, dot);
    }
  }
  pdf.fill();
  const version = { size: 2.7, bold: true, width: QR_SIZE, align: "center" } as const;
  write(pdf, `wersja ${versionHash8}`, left, 40.8, version);
}

function drawRegisterNumbers(pdf: Pdf): void {
  write(pdf, "Numer z dziennika", LEFT, 54.7, { size: 3.7, bold: true });
  const help = "Zamaluj jedno kółko. Numery według kolejności alfabetycznej nazwisk.";
  write(pdf, help, LEFT + 36, 55.3, { size: 2.9 });
  for (let number = 1; number <= MAX_REGISTER_NUMBER; number += 1) {
    const [column, row] = [(number - 1) % 20, Math.floor((number - 1) / 20)];
    drawCircle(pdf, LEFT + 4.05 + column * 8.1, 65 + row * 8.1, 6.2, String(number));
  }
}

/** The text is grey, so that a circle is dark only after a pupil has filled it in. */
function drawCircle(pdf: Pdf, x: number, y: number, width: number, text: string): void {
  pdf
    .circle(x, y, width / 2)
    .lineWidth(0.25)
    .stroke();
  const size = width * 0.42;
  pdf.fillColor("#707070");
  write(pdf, text, x - width / 2, y - size * 0.68, { size, width, align: "center" });
  pdf.fillColor("black");
}

function drawAnswers(pdf: Pdf, { tasks }: AnswerSheet): void {
  write(pdf, "Odpowiedzi", LEFT, 82.8, { size: 3.7, bold: true });
  drawExample(pdf);
  const closed = tasks.filter(({ correct }) => correct !== null);
  const rows = Math.ceil(closed.length / 2);
  const rowHeight = Math.min(17, 172 / rows);
  const circleWidth = Math.min(10.2, rowHeight * 0.7);
  closed.forEach(({ n, options }, index) => {
    const left = LEFT + (index < rows ? 0 : 86);
    const top = 90 + (index % rows) * rowHeight;
    const middle = top + rowHeight / 2;
    pdf
      .moveTo(left, top)
      .lineTo(left + 76, top)
      .lineWidth(0.15)
      .stroke();
    write(pdf, String(n), left, middle - 3.1, { size: 4.5, bold: true, width: 9, align: "center" });
    options.forEach((_, option) => {
      drawCircle(pdf, left + 16 + option * 13, middle, circleWidth, answerLetters[option] ?? "");
    });
  });
}

/** Draws examples of a circle filled in correctly and wrongly. */
function drawExample(pdf: Pdf): void {
  write(pdf, "Zamaluj całe kółko:", 112, 83.2, { size: 2.9 });
  pdf.circle(144, 85.2, 2.5).fill();
  write(pdf, "Nie tak:", 153, 83.2, { size: 2.9 });
  for (const x of [168, 175.5, 183]) pdf.circle(x, 85.2, 2.5).lineWidth(0.25).stroke();
  pdf.lineWidth(0.45);
  pdf.moveTo(166.6, 83.8).lineTo(169.4, 86.6).moveTo(169.4, 83.8).lineTo(166.6, 86.6).stroke();
  pdf.moveTo(174, 85.2).lineTo(175.2, 86.5).lineTo(177.2, 83.9).stroke();
  pdf.circle(183, 85.2, 0.6).fill();
}
