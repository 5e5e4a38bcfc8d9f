import { createRequire } from "node:module";
import { setImmediate } from "node:timers/promises";

const { resolve } = createRequire(import.meta.url);

export const fonts = {
  regular: resolve("@expo-google-fonts/nunito/400Regular/Nunito_400Regular.ttf"),
  bold: resolve("@expo-google-fonts/nunito/800ExtraBold/Nunito_800ExtraBold.ttf"),
};

/** For texts with signs that Nunito lacks, such as α, → and ∥ in a test. */
const signFonts = new Map([
  [fonts.regular, resolve("dejavu-fonts-ttf/ttf/DejaVuSans.ttf")],
  [fonts.bold, resolve("dejavu-fonts-ttf/ttf/DejaVuSans-Bold.ttf")],
]);

/** Not all that Nunito has, but all that most texts need. */
const isInNunito = (text: string) => /^[\n -žЀ-џҐґ–—‘’‚“”„•…€−√≈≠≤≥₀-₉]*$/.test(text);

export const INK = "#18213f";
export const SOFT_INK = "#5e6987";

/** The first line of papers that pupils hand in. */
export const NAME_LINE = `Imię i nazwisko ${"_".repeat(38)}   Data ${"_".repeat(14)}`;

/**
 * Returns a PDF. The caller's function adds the pages. A long document takes seconds, so each
 * `yield` lets the server handle other requests.
 */
export async function drawPdf(
  { title, school }: { title: string; school: string },
  draw: (pdf: PDFKit.PDFDocument) => Iterable<void>,
): Promise<Response> {
  // Load it on first use: it takes longer to load than the rest of the server.
  const { default: PDFDocument } = await import("pdfkit");
  const pdf = new PDFDocument({
    size: "A4",
    margins: { top: 56, bottom: 64, left: 56, right: 56 },
    autoFirstPage: false,
    bufferPages: true,
    lang: "pl",
    info: { Title: title, Author: school },
  });
  prepareTexts(pdf);
  const chunks: Uint8Array<ArrayBuffer>[] = [];
  pdf.on("data", (chunk: Buffer) => chunks.push(new Uint8Array(chunk)));
  const finished = new Promise<void>((done, fail) => pdf.on("end", done).on("error", fail));
  for (const _ of draw(pdf)) await setImmediate();
  for (let page = 0; page < pdf.bufferedPageRange().count; page += 1) {
    // This compresses the page. Otherwise, pdfkit would compress all pages at once.
    pdf.switchToPage(page).end();
    pdf.page.end = () => {};
    await setImmediate();
  }
  pdf.end();
  await finished;
  return new Response(new Blob(chunks), { headers: { "Content-Type": "application/pdf" } });
}

type TextOptions = PDFKit.Mixins.TextOptions;

/**
 * Makes pdfkit write any text that a user may have typed or pasted. It has no tabs, and shows a box
 * for each sign that its font lacks.
 *
 * Long words get an invisible character at which they can break. Without it, pdfkit measures the
 * whole rest of a word again for each line, which takes minutes for a word of 30,000 letters.
 */
function prepareTexts(pdf: PDFKit.PDFDocument): void {
  const font = pdf.font.bind(pdf);
  const text = pdf.text.bind(pdf);
  const heightOfString = pdf.heightOfString.bind(pdf);
  let chosen = fonts.regular;
  pdf.font = ((name: string, size: number) => {
    chosen = name;
    return font(name, size);
  }) as typeof pdf.font;
  const prepare = (content: string) => {
    const written = content
      .replaceAll("\r", "")
      .replaceAll("\t", "    ")
      // Letters of pasted formulas, such as 𝑥, are in neither font.
      .replace(/[𝐀-𝟿]/gu, (letter) => letter.normalize("NFKC"))
      // Both fonts lack most emoji except faces, which would push the rest of the line over the
      // margin.
      .replace(/(?![😀-🙀])\p{Emoji_Presentation}/gu, "□");
    font(isInNunito(written) ? chosen : (signFonts.get(chosen) ?? chosen));
    // Not \S, since a no-break space is part of a word here.
    return written.replace(/[^ \n]{100}/gu, "$&\u200B");
  };
  pdf.text = (content: string, x?: number | TextOptions, y?: number, options?: TextOptions) =>
    typeof x === "object" ? text(prepare(content), x) : text(prepare(content), x, y, options);
  pdf.heightOfString = (content, options) => heightOfString(prepare(content), options);
}

/** Starts a page with the school's name and the title at the top. */
export function addTextPage(pdf: PDFKit.PDFDocument, school: string, title: string): void {
  pdf.addPage();
  pdf.font(fonts.regular, 10).fillColor(SOFT_INK).text(school);
  pdf.font(fonts.bold, 20).fillColor(INK).text(title);
}

/** Numbers the pages from index `from` to the last. */
export function numberPages(pdf: PDFKit.PDFDocument, from = 0): void {
  const count = pdf.bufferedPageRange().count - from;
  for (let page = 0; page < count; page += 1) {
    pdf.switchToPage(from + page);
    // Text below the bottom margin would start another page.
    pdf.page.margins.bottom = 0;
    const options = { align: "center", lineBreak: false, width: pdf.page.width - 112 } as const;
    pdf.font(fonts.regular, 9).fillColor(SOFT_INK);
    pdf.text(`Strona ${page + 1} z ${count}`, 56, pdf.page.height - 42, options);
  }
}

/** Adds the pages from index `from` again, several times, without drawing them again. */
export function repeatPages(pdf: PDFKit.PDFDocument, times: number, from = 0): void {
  const { count } = pdf.bufferedPageRange();
  const pages = Array.from({ length: count - from }, (_, index) => pdf.switchToPage(from + index));
  for (let time = 0; time < times; time += 1) {
    for (const { dictionary } of pages) {
      pdf.addPage();
      // The new page refers to the same content.
      Object.assign(pdf.page.dictionary.data, dictionary.data);
    }
  }
}
