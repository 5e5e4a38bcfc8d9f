/*
 * Checks the finished legal texts rather than the helpers that make them. One table covers which
 * document a kind selects and how many sections it has; the other covers how complete, partial or
 * absent company data changes the wording. Both go through `buildLegalDocument`, so its fallbacks
 * are tested together with the templates.
 */
import { expect, it } from "vitest";
import { buildLegalDocument } from "./buildLegalDocument";

/**
 * The general and the privacy address differ, so a mix-up between them shows. The 7 months differ
 * from the default of 12, which proves that the company's value is used.
 */
const company = {
  name: "Latarnia sp. z o.o.",
  street: "ul. Morska 4",
  postalCode: "00-417",
  city: "Miłogród",
  taxId: "1234567802",
  registry: "KRS 0000000001",
  email: "biuro@latarnia.example",
  privacyEmail: "dane@latarnia.example",
  phone: "600 100 300",
  supportHours: "pon.–pt. 8:00–16:00",
  contactRetentionMonths: 7,
};
/**
 * The expected line is written out by hand, so the test doesn't repeat the code that joins the
 * parts.
 */
const seller = "Latarnia sp. z o.o., ul. Morska 4, 00-417 Miłogród, NIP 1234567802, KRS 0000000001";
const noSeller =
  "Dane usługodawcy wymagają uzupełnienia przez właściciela przed uruchomieniem rzeczywistych usług i sprzedaży.";

/**
 * Joins paragraphs with a line break, which lets an expected text ending in `\n` prove that its
 * paragraph stops there.
 */
const textOf = (kind: string, data?: Partial<typeof company>) =>
  buildLegalDocument(kind, data)
    .sections.flatMap(({ paragraphs }) => paragraphs)
    .join("\n");

it.each([
  ["cookies", "Cookies i pamięć urządzenia", 4],
  ["odstapienie", "Odstąpienie i reklamacje", 5],
  ["prywatnosc", "Polityka prywatności", 8],
  ["regulamin", "Regulamin VovazEzozer", 9],
  // An unknown kind. Every object has a property of this name, but it must not be found.
  ["constructor", "Regulamin VovazEzozer", 9],
])("builds all sections of the document %s", (kind, title, count) => {
  // Without company data the builder must still return a complete document.
  const found = buildLegalDocument(kind);
  expect([found.title, found.sections.length]).toEqual([title, count]);
});

// The columns are the test's name, the kind, the company data and an excerpt. Some excerpts run on
// to the first letters of the next words: `. R` proves that nothing stands between the contact
// details and the sentence after them.
it.each<[string, string, Partial<typeof company> | undefined, string]>([
  ["states the seller's name, address and numbers", "regulamin", company, `${seller}\n`],
  [
    "leaves out a missing register number",
    "regulamin",
    { ...company, registry: "" },
    "NIP 1234567802\n",
  ],
  [
    "says that the seller's data is missing and names the contact form",
    "regulamin",
    undefined,
    `${noSeller}\nKontakt: formularz /kontakt. Reg`,
  ],
  [
    "gives the e-mail address even if the seller's name is missing",
    "regulamin",
    { ...company, name: "" },
    `${noSeller}\nKontakt: b`,
  ],
  [
    "lists the e-mail address, phone and support hours",
    "regulamin",
    company,
    "Kontakt: biuro@latarnia.example, telefon 600 100 300, godziny obsługi: pon.–pt. 8:00–16:00. R",
  ],
  [
    "names the contact form and the phone if there is no e-mail address",
    "regulamin",
    { phone: "1" },
    "Kontakt: formularz /kontakt, telefon 1. R",
  ],
  [
    "names the contact form and the support hours if there is nothing else",
    "regulamin",
    { supportHours: "9–15" },
    "/kontakt, godziny obsługi: 9–15. R",
  ],
  [
    "says where to send a withdrawal",
    "odstapienie",
    company,
    "Wyślij oświadczenie na biuro@latarnia.example ",
  ],
  [
    "names the seller in the withdrawal notice",
    "odstapienie",
    company,
    `Dane usługodawcy: ${seller}.\n`,
  ],
  [
    "adds no second full stop after the note about a missing seller",
    "odstapienie",
    undefined,
    `Dane usługodawcy: ${noSeller}\n`,
  ],
  [
    "gives the privacy address for questions about data",
    "prywatnosc",
    company,
    "pozostałe na dane@latarnia.example.",
  ],
  [
    "gives the general address if there is no privacy address",
    "cookies",
    { email: "a@b.example" },
    "Kontakt: a@b.example.",
  ],
  [
    "doesn't use the privacy address for complaints",
    "odstapienie",
    { privacyEmail: "a@b.example" },
    "Reklamację prześlij na formularz /kontakt ",
  ],
  ["says how long enquiries are kept", "prywatnosc", company, "przechowujemy do 7 miesięcy od"],
])("%s", (_title, kind, data, text) => expect(textOf(kind, data)).toContain(text));
