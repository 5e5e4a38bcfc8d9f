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
  /** Small print. */
  note: (text: string) => void;
  gap: () => void;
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
      heading: (text) => pdf.moveDown(0.6).font(bold, 13).fillColor(INK).text(text).moveDown(0.3),
      field(label, text) {
        if (!text) return;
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
      row: (label, result) => writeRow(pdf, label, result),
      note: (text) => pdf.font(regular, 9).fillColor(SOFT).text(text, { lineGap: 2 }),
      gap: () => pdf.moveDown(0.5),
    });
    numberPages(pdf);
  });

const RESULT_WIDTH = 200;

function writeRow(pdf: PDFKit.PDFDocument, label: string, result: string): void {
  const { width, margins } = pdf.page;
  const [left, right] = [margins.left, width - margins.right];
  const cells = [
    { text: label, font: regular, x: left, width: right - left - RESULT_WIDTH, align: "left" },
    { text: result, font: bold, x: right - RESULT_WIDTH, width: RESULT_WIDTH, align: "right" },
  ] as const;
  const heights = cells.map(({ text, font, width }) =>
    pdf.font(font, 11).heightOfString(text, { width }),
  );
  const height = Math.max(...heights) + 8;
  // A row that broke between two pages would leave its result on the other one.
  if (pdf.y + height > pdf.page.maxY()) pdf.addPage();
  const top = pdf.y;
  for (const { text, font, x, width, align } of cells) {
    pdf
      .font(font, 11)
      .fillColor(INK)
      .text(text, x, top + 3, { width, align });
  }
  const bottom = top + height;
  pdf.moveTo(left, bottom).lineTo(right, bottom).lineWidth(0.5).strokeColor(LINE).stroke();
  pdf.x = left;
  pdf.y = bottom;
}
