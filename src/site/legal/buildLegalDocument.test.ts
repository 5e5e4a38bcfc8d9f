import { expect, it } from "vitest";
import { buildLegalDocument } from "./buildLegalDocument";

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
const seller = "Latarnia sp. z o.o., ul. Morska 4, 00-417 Miłogród, NIP 1234567802, KRS 0000000001";
const noSeller =
  "Dane usługodawcy wymagają uzupełnienia przez właściciela przed uruchomieniem rzeczywistych usług i sprzedaży.";

const textOf = (kind: string, data?: Partial<typeof company>) =>
  buildLegalDocument(kind, data)
    .sections.flatMap(({ paragraphs }) => paragraphs)
    .join("\n");

it.each([
  ["cookies", "Cookies i pamięć urządzenia", 4],
  ["odstapienie", "Odstąpienie i reklamacje", 5],
  ["prywatnosc", "Polityka prywatności", 8],
  ["regulamin", "Regulamin VovazEzozer", 9],
  ["constructor", "Regulamin VovazEzozer", 9],
])("builds all sections of the document %s", (kind, title, count) => {
  const found = buildLegalDocument(kind);
  expect([found.title, found.sections.length]).toEqual([title, count]);
});

it.each<[string, string, Partial<typeof company> | undefined, string]>([
  ["the seller", "regulamin", company, `${seller}\n`],
  ["no register", "regulamin", { ...company, registry: "" }, "NIP 1234567802\n"],
  ["an unknown seller", "regulamin", undefined, `${noSeller}\nKontakt: formularz /kontakt. Reg`],
  [
    "an e-mail of a nameless seller",
    "regulamin",
    { ...company, name: "" },
    `${noSeller}\nKontakt: b`,
  ],
  [
    "every way to reach the seller",
    "regulamin",
    company,
    "Kontakt: biuro@latarnia.example, telefon 600 100 300, godziny obsługi: pon.–pt. 8:00–16:00. R",
  ],
  ["only the phone", "regulamin", { phone: "1" }, "Kontakt: formularz /kontakt, telefon 1. R"],
  ["only the hours", "regulamin", { supportHours: "9–15" }, "/kontakt, godziny obsługi: 9–15. R"],
  ["where to withdraw", "odstapienie", company, "Wyślij oświadczenie na biuro@latarnia.example "],
  ["from whom to withdraw", "odstapienie", company, `Dane usługodawcy: ${seller}.\n`],
  ["one full stop", "odstapienie", undefined, `Dane usługodawcy: ${noSeller}\n`],
  ["the address for data", "prywatnosc", company, "pozostałe na dane@latarnia.example."],
  ["the general address instead", "cookies", { email: "a@b.example" }, "Kontakt: a@b.example."],
  [
    "the address for data, not for withdrawals",
    "odstapienie",
    { privacyEmail: "a@b.example" },
    "Reklamację prześlij na formularz /kontakt ",
  ],
  ["how long enquiries are kept", "prywatnosc", company, "przechowujemy do 7 miesięcy od"],
])("names %s", (_what, kind, data, text) => expect(textOf(kind, data)).toContain(text));
