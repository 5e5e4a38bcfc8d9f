import { addTextPage, drawPdf, fonts, INK, numberPages, SOFT_INK } from "./drawPdf";

const { regular, bold } = fonts;
const LINE_COLOR = "#e0e7f5";

/** Adds content to a PDF. Text continues on new pages as needed. */
export interface TextPdf {
  heading: (text: string) => void;
  /** A small label with its text below. Writes nothing if the text is empty. */
  field: (label: string, text: string) => void;
  line: (text: string) => void;
  /** Lines that stay together: if they don't fit on the page, they start the next one. */
  block: (text: string) => void;
  /** A table line with a label, and its result at the right edge. */
  row: (label: string, result: string) => void;
  /** Each row has a text for each column. The last column is aligned right. */
  table: (columns: readonly Column[], rows: readonly (readonly string[])[]) => void;
  /** Small print. */
  note: (text: string) => void;
  gap: () => void;
  nextPage: () => void;
}

interface Column {
  title: string;
  /** The column's part of the page width, from 0 to 1. */
  width: number;
}

/** Returns an A4 document of the school as a PDF. */
export const createTextPdf = (
  names: { title: string; school: string },
  write: (pdf: TextPdf) => void,
): Promise<Response> =>
  drawPdf(names, function* (pdf) {
    addTextPage(pdf, names.school, names.title);
    pdf.moveDown(0.6);
    const steps: (() => void)[] = [];
    write(collectSteps(pdf, (step) => steps.push(step)));
    for (const step of steps) yield step();
    numberPages(pdf);
  });

/** Adds a step for each text instead of writing it at once. No step takes long. */
function collectSteps(pdf: PDFKit.PDFDocument, add: (step: () => void) => void): TextPdf {
  const writeText = (text: string, { font = regular, size = 11, color = INK } = {}) => {
    for (const part of shortParts(text)) {
      // Set the colour for each text: pdfkit resets it on a new page.
      add(() => pdf.font(font, size).fillColor(color).text(part, { lineGap: 2 }));
    }
  };
  const heightOf = (text: string) => pdf.font(regular, 11).heightOfString(text, { lineGap: 2 });

  return {
    heading: (text) =>
      add(() => {
        pdf.moveDown(0.6);
        keepTogether(pdf, FEW_LINES);
        pdf.font(bold, 13).fillColor(INK).text(text).moveDown(0.3);
      }),
    field(label, text) {
      if (!text) return;
      const [start = ""] = shortParts(text);
      add(() => {
        keepTogether(pdf, Math.min(heightOf(start) + LINE_HEIGHT, FEW_LINES));
        pdf.font(bold, 9).fillColor(SOFT_INK).text(label);
      });
      writeText(text);
      add(() => pdf.moveDown(0.5));
    },
    line: (text) => writeText(text),
    block(text) {
      // A text of several parts never fits on a page.
      if (shortParts(text).length === 1) {
        add(() => {
          const height = heightOf(text);
          const fitsOnPage = height <= pdf.page.maxY() - pdf.page.margins.top;
          if (fitsOnPage) keepTogether(pdf, height);
        });
      }
      writeText(text);
    },
    row: (label, result) =>
      add(() => {
        const rest = pdf.page.width - pdf.page.margins.left - pdf.page.margins.right - RESULT_WIDTH;
        writeCells(pdf, [
          { text: label, font: regular, width: rest },
          { text: result, font: bold, width: RESULT_WIDTH, align: "right" },
        ]);
      }),
    table(columns, rows) {
      const cells = (texts: readonly string[], isHead: boolean): Cell[] => {
        const whole = pdf.page.width - pdf.page.margins.left - pdf.page.margins.right;
        return columns.map(({ width }, index) => ({
          text: texts[index] ?? "",
          font: isHead || index === 0 ? bold : regular,
          size: isHead ? 9 : 11,
          color: isHead ? SOFT_INK : INK,
          width: width * whole,
          align: index === columns.length - 1 ? "right" : "left",
        }));
      };
      const titles = columns.map(({ title }) => title);
      add(() => {
        keepTogether(pdf, FEW_LINES);
        writeCells(pdf, cells(titles, true));
      });
      for (const row of rows) add(() => writeCells(pdf, cells(row, false)));
    },
    note: (text) => writeText(text, { size: 9, color: SOFT_INK }),
    gap: () => add(() => pdf.moveDown(0.5)),
    nextPage: () => add(() => pdf.addPage()),
  };
}

/** Splits a long text after each 50 lines, which is more than fits on a page. */
const shortParts = (text: string): string[] => text.match(/(?:[^\n]*\n){50}|[\s\S]+/g) ?? [text];

const LINE_HEIGHT = 17;
/**
 * A title needs this height for itself and its text, so that it is never the last line of a page.
 */
const FEW_LINES = 4 * LINE_HEIGHT;

/** Starts a new page if this height doesn't fit on the current one. */
function keepTogether(pdf: PDFKit.PDFDocument, height: number): void {
  if (pdf.y + height > pdf.page.maxY()) pdf.addPage();
}

const RESULT_WIDTH = 200;
const CELL_GAP = 10;

interface Cell {
  text: string;
  font: string;
  size?: number;
  color?: string;
  width: number;
  align?: "left" | "right";
}

/** Writes a row of cells with a thin line below. */
function writeCells(pdf: PDFKit.PDFDocument, cells: readonly Cell[]): void {
  const { width: pageWidth, margins } = pdf.page;
  const heights = cells.map(({ text, font, size = 11, width }) =>
    pdf.font(font, size).heightOfString(text || " ", { width: width - CELL_GAP }),
  );
  const height = Math.max(...heights) + 8;
  // The row must not break, or its result would be on another page.
  keepTogether(pdf, height);
  const top = pdf.y;
  let x = margins.left;
  for (const { text, font, size = 11, color = INK, width, align = "left" } of cells) {
    const left = align === "right" ? x + CELL_GAP : x;
    pdf
      .font(font, size)
      .fillColor(color)
      .text(text, left, top + 3, { width: width - CELL_GAP, align });
    x += width;
  }
  const bottom = top + height;
  pdf
    .moveTo(margins.left, bottom)
    .lineTo(pageWidth - margins.right, bottom)
    .lineWidth(0.5)
    .strokeColor(LINE_COLOR)
    .stroke();
  pdf.x = margins.left;
  pdf.y = bottom;
}
