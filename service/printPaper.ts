import { addTextPage, drawPdf, fonts, INK, numberPages, SOFT } from "./drawPdf";

const { regular, bold } = fonts;
const LINE = "#e0e7f5";

/** What a document is written with; text flows over as many pages as it needs. */
export interface Paper {
  heading: (text: string) => void;
  /** A small label with its text below; an empty text leaves the field out. */
  field: (label: string, text: string) => void;
  line: (text: string) => void;
  /** Lines that belong together: where they don't fit any more, they begin the next page. */
  block: (text: string) => void;
  /** A line of a table: what it is about, and its result at the right edge. */
  row: (label: string, result: string) => void;
  /** Each row has a text for each column; the last column stands at the right edge. */
  table: (columns: readonly Column[], rows: readonly (readonly string[])[]) => void;
  /** Small print. */
  note: (text: string) => void;
  gap: () => void;
  nextPage: () => void;
}

interface Column {
  title: string;
  /** How much of the width it takes, as a part of one. */
  width: number;
}

/** An A4 document of the school as a PDF answer. */
export const printPaper = (
  names: { title: string; school: string },
  write: (paper: Paper) => void,
): Promise<Response> =>
  drawPdf(names, (pdf) => {
    addTextPage(pdf, names.school, names.title);
    pdf.moveDown(0.6);
    write({
      heading(text) {
        pdf.moveDown(0.6);
        keepTogether(pdf, FEW_LINES);
        pdf.font(bold, 13).fillColor(INK).text(text).moveDown(0.3);
      },
      field(label, text) {
        if (!text) return;
        const height = pdf.font(regular, 11).heightOfString(text, { lineGap: 2 });
        keepTogether(pdf, Math.min(height + LINE_HEIGHT, FEW_LINES));
        pdf.font(bold, 9).fillColor(SOFT).text(label);
        pdf.font(regular, 11).fillColor(INK).text(text, { lineGap: 2 }).moveDown(0.5);
      },
      line: (text) => pdf.font(regular, 11).fillColor(INK).text(text, { lineGap: 2 }),
      block(text) {
        const height = pdf.font(regular, 11).heightOfString(text, { lineGap: 2 });
        const { page } = pdf;
        const fitsOnPage = height <= page.maxY() - page.margins.top;
        if (fitsOnPage && pdf.y + height > page.maxY()) pdf.addPage();
        // A new page forgets the colour.
        pdf.fillColor(INK).text(text, { lineGap: 2 });
      },
      row(label, result) {
        const rest = pdf.page.width - pdf.page.margins.left - pdf.page.margins.right - RESULT_WIDTH;
        writeCells(pdf, [
          { text: label, font: regular, width: rest },
          { text: result, font: bold, width: RESULT_WIDTH, align: "right" },
        ]);
      },
      table(columns, rows) {
        const whole = pdf.page.width - pdf.page.margins.left - pdf.page.margins.right;
        const cells = (texts: readonly string[], isHead: boolean): Cell[] =>
          columns.map(({ width }, index) => ({
            text: texts[index] ?? "",
            font: isHead || index === 0 ? bold : regular,
            size: isHead ? 9 : 11,
            color: isHead ? SOFT : INK,
            width: width * whole,
            align: index === columns.length - 1 ? "right" : "left",
          }));
        keepTogether(pdf, FEW_LINES);
        writeCells(
          pdf,
          cells(
            columns.map(({ title }) => title),
            true,
          ),
        );
        for (const row of rows) writeCells(pdf, cells(row, false));
      },
      note: (text) => pdf.font(regular, 9).fillColor(SOFT).text(text, { lineGap: 2 }),
      gap: () => pdf.moveDown(0.5),
      nextPage: () => pdf.addPage(),
    });
    numberPages(pdf);
  });

const LINE_HEIGHT = 17;
const FEW_LINES = 4 * LINE_HEIGHT;

/** A title that stood last on a page would name what its reader can't see. */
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

/** A line of cells over a hairline. */
function writeCells(pdf: PDFKit.PDFDocument, cells: readonly Cell[]): void {
  const { width: pageWidth, margins } = pdf.page;
  const heights = cells.map(({ text, font, size = 11, width }) =>
    pdf.font(font, size).heightOfString(text || " ", { width: width - CELL_GAP }),
  );
  const height = Math.max(...heights) + 8;
  // A row that broke between two pages would leave its result on the other one.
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
    .strokeColor(LINE)
    .stroke();
  pdf.x = margins.left;
  pdf.y = bottom;
}
