import { createRequire } from "node:module";

const { resolve } = createRequire(import.meta.url);
const regular = resolve("@expo-google-fonts/nunito/400Regular/Nunito_400Regular.ttf");
const bold = resolve("@expo-google-fonts/nunito/800ExtraBold/Nunito_800ExtraBold.ttf");

const INK = "#18213f";
const SOFT = "#5e6987";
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
export async function printPaper(
  { title, school }: { title: string; school: string },
  write: (paper: Paper) => void,
): Promise<Response> {
  // The library takes longer to load than the rest of the service together.
  const { default: PDFDocument } = await import("pdfkit");
  const pdf = new PDFDocument({
    size: "A4",
    margins: { top: 56, bottom: 64, left: 56, right: 56 },
    bufferPages: true,
    lang: "pl",
    info: { Title: title, Author: school },
  });
  const chunks: Uint8Array<ArrayBuffer>[] = [];
  pdf.on("data", (chunk: Buffer) => chunks.push(new Uint8Array(chunk)));
  const finished = new Promise<void>((done, fail) => pdf.on("end", done).on("error", fail));

  pdf.font(regular, 10).fillColor(SOFT).text(school);
  pdf.font(bold, 20).fillColor(INK).text(title).moveDown(0.6);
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
  pdf.end();
  await finished;
  return new Response(new Blob(chunks), { headers: { "Content-Type": "application/pdf" } });
}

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

function numberPages(pdf: PDFKit.PDFDocument): void {
  const { count } = pdf.bufferedPageRange();
  for (let page = 0; page < count; page += 1) {
    pdf.switchToPage(page);
    // Text below the bottom margin would start another page.
    pdf.page.margins.bottom = 0;
    const place = { align: "center", lineBreak: false, width: pdf.page.width - 112 } as const;
    pdf.font(regular, 9).fillColor(SOFT);
    pdf.text(`Strona ${page + 1} z ${count}`, 56, pdf.page.height - 42, place);
  }
}
