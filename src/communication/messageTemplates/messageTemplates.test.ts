import { describe, expect, it } from "vitest";
import type { Role } from "../../core/school/roles";
import { messageTemplateAudiences } from "./messageTemplate";
import {
  audiencesForRole,
  categoryLabels,
  fillTemplate,
  messageTemplates,
  placeholderLabels,
  templateSender,
  templatesForRole,
} from "./messageTemplates";

const words = (text: string) => text.trim().split(/\s+/);

const idsByAudience = {
  STAFF: words(`
    usprawiedliwienie-od-rodzica zwolnienie-z-lekcji odbior-dziecka-zmiana
    rodzic-prosba-o-spotkanie rodzic-planowana-nieobecnosc rodzic-spoznienie
    rodzic-zwolnienie-z-cwiczen rodzic-informacja-o-zdrowiu rodzic-material-po-nieobecnosci
    rodzic-pytanie-o-ocene rodzic-potwierdzenie-wycieczki rodzic-rezygnacja-z-wycieczki
    rodzic-zgloszenie-niepokojacej-sytuacji rodzic-zmiana-danych rodzic-prosba-o-zaswiadczenie
    rodzic-zapis-na-zajecia rodzic-swietlica rodzic-podziekowanie rodzic-nieobecnosc-na-zebraniu
    rodzic-prosba-o-kontakt-specjalisty
    uczen-prosba-o-poprawe uczen-zalegly-sprawdzian uczen-pytanie-o-zadanie
    uczen-przedluzenie-terminu uczen-material-po-nieobecnosci uczen-prosba-o-konsultacje
    uczen-zgloszenie-do-konkursu uczen-propozycja-inicjatywy uczen-prosba-o-rozmowe
    uczen-oddanie-pracy`),
  CLASS_PARENTS: words(`
    wywiadowka-zaproszenie wywiadowka-przypomnienie zebranie-podsumowanie praca-domowa-informacja
    sprawdzian-zapowiedz-rodzice wycieczka-zgoda wycieczka-przypomnienie zgoda-wizerunek
    zgoda-zajecia-dodatkowe zmiana-planu pochwala-klasa wszawica-informacja choroba-zakazna
    slubowanie-klas-pierwszych konsultacje-zaproszenie bezpieczenstwo-w-sieci przybory-lista
    egzamin-osmoklasisty-informacja fotograf-szkolny przewidywane-oceny-informacja stroj-galowy
    dobrowolna-wplata wyjscie-poza-szkole przypomnienie-o-zgodach`),
  SCHOOL: words(`
    zebranie-rady-rodzicow dzien-otwarty dzien-wolny-od-zajec ferie-zimowe przerwa-swiateczna
    dzien-edukacji-narodowej ostrzezenie-phishing wydarzenie-zaproszenie ogloszenie-ogolne
    proba-ewakuacji zmiana-organizacji-zajec gratulacje-laureaci rekrutacja-informacja
    rozpoczecie-roku zakonczenie-roku`),
  PARENT: words(`
    nieobecnosc-prosba praca-domowa-brak pochwala-rodzic zachowanie-informacja zachowanie-postep
    konsultacje-potwierdzenie zagrozenie-ocena-niedostateczna frekwencja-prosba-o-kontakt`),
  CLASS_STUDENTS: words(`
    sprawdzian-zapowiedz-uczniowie kartkowka-wyniki zastepstwo zajecia-wyrownawcze
    projekt-informacja lektura-przypomnienie`),
  STUDENT: words("poprawa-zaproszenie pochwala-uczen"),
};

describe("the library", () => {
  it("contains every template, in the order of the list", () => {
    for (const [audience, ids] of Object.entries(idsByAudience)) {
      const written = messageTemplates.filter((template) => template.audience === audience);
      expect(written.map(({ id }) => id)).toEqual(ids);
    }
    expect(messageTemplates).toHaveLength(85);
    expect(Object.keys(idsByAudience).sort()).toEqual(Object.keys(messageTemplateAudiences).sort());
    const withSender = messageTemplates.filter((template) => "sender" in template);
    expect(withSender.map(({ id, sender }) => `${id.split("-")[0]} ${sender}`)).toEqual([
      ...Array(17).fill("rodzic PARENT"),
      ...Array(10).fill("uczen STUDENT"),
    ]);
    expect(messageTemplates[0]?.placeholders).toEqual(
      words("klasa data godzina sala tematy nauczyciel"),
    );
  });

  it("has the planned number of templates for each category, tone and placeholder", () => {
    const categories = countBy(messageTemplates.map(({ category }) => category));
    expect(Object.keys(categoryLabels).map((key) => [key, categories[key]])).toEqual([
      ["wywiadowka", 2],
      ["zebranie", 3],
      ["nieobecnosc", 8],
      ["pochwala", 5],
      ["zachowanie", 2],
      ["oceny", 11],
      ["wycieczka", 4],
      ["zgoda", 5],
      ["ogloszenie", 4],
      ["organizacja", 16],
      ["wydarzenie", 10],
      ["zdrowie", 4],
      ["bezpieczenstwo", 5],
      ["konsultacje", 6],
    ]);
    expect(countBy(messageTemplates.map(({ tone }) => tone))).toEqual({
      neutralny: 34,
      cieply: 26,
      formalny: 25,
    });

    const uses = countBy(messageTemplates.flatMap(({ placeholders }) => placeholders));
    const planned = { klasa: 47, data: 39, nauczyciel: 38, uczen: 38, termin: 22, rodzic: 20 };
    const once = words("lekcja zastepca choroba pytanie temat stroj lektura");
    expect(uses).toMatchObject({ ...planned, ...Object.fromEntries(once.map((key) => [key, 1])) });
    expect(Object.keys(uses).sort()).toEqual(Object.keys(placeholderLabels).sort());
    const others = Object.entries(uses).filter(([key]) => !(key in planned || once.includes(key)));
    expect(others).toHaveLength(25);
    expect(others.filter(([, count]) => count < 2 || count > 19)).toEqual([]);
    expect(messageTemplates.filter(({ subject }) => subject.includes("{"))).toHaveLength(82);
  });
});

describe("a message", () => {
  it.each(messageTemplates.map((template) => [template.id, template] as const))(
    "%s is short and signed, and reads well with any value",
    (_id, { title, subject, body }) => {
      const lines = body.split("\n");
      expect(title).toMatch(/^[^{}]{5,67}$/);
      expect(subject).toMatch(/^\S.{5,57}\S$/);
      expect(body.length).toBeLessThanOrEqual(376);
      expect(lines.length).toBeGreaterThanOrEqual(3);
      expect(lines.length).toBeLessThanOrEqual(6);
      expect(lines.filter((line) => !line || line !== line.trim())).toEqual([]);
      expect(lines.at(-1)).toMatch(
        /^(\{(nauczyciel|rodzic|dyrektor|uczen)\}|Dyrekcja, \{szkola\})$/,
      );

      const text = `${subject}\n${body}`;
      expect(text.replace(/\{[a-z]+\}/g, "")).not.toMatch(/[{}]/);
      // After a preposition, a Polish name would need another ending. Dates, times and classes
      // don't change.
      expect(text).not.toMatch(
        /(^|\s)(bez|dla|do|na|o|od|po|przed|przez|przy|w|z|za|ze)\s\{(?!(data|termin|od|do|godzina|powrot)\})/i,
      );
      // These values are whole sentences, which end with their own full stop.
      expect(text).not.toMatch(/\{(pytanie|sytuacja|tematy|zadanie|zakres|zmiana)\}[^\n]/);
    },
  );

  it("repeats no sentence of another message", () => {
    const sentences = messageTemplates
      .flatMap(({ body }) => body.split("\n").slice(1, -1))
      .flatMap((line) => line.split(/(?<=[.?!]) /))
      .filter((sentence) => sentence.length > 25);
    expect(sentences.filter((one, index) => sentences.indexOf(one) !== index)).toEqual([]);
  });
});

it.each<[string, string, Record<string, string>, string]>([
  [
    "fills in values",
    "{klasa}, {data}, {klasa}",
    { klasa: "5a", data: "1 maja" },
    "5a, 1 maja, 5a",
  ],
  [
    "keeps a placeholder whose value is blank",
    "{klasa}, {data}",
    { klasa: " ", data: "1 maja" },
    "{klasa}, 1 maja",
  ],
  ["keeps the spaces around a value", "({klasa})", { klasa: " 5a " }, "( 5a )"],
  ["adds no second full stop", "{a}. {b}. {c}.", { a: "3 dni rob.", b: "x" }, "3 dni rob. x. {c}."],
  ["accepts characters with a special meaning", "{klasa}!", { klasa: "$& $1 \\" }, "$& $1 \\!"],
  [
    "does not fill in a value that looks like a placeholder",
    "{a} {b}",
    { a: "{b}", b: "{a}" },
    "{b} {a}",
  ],
  [
    "leaves other braces as they are",
    "{Klasa} {a1} {żak} {} { a }",
    { a: "x" },
    "{Klasa} {a1} {żak} {} { a }",
  ],
  ["ignores inherited properties", "{constructor}", {}, "{constructor}"],
])("%s", (_what, text, values, filled) => expect(fillTemplate(text, values)).toBe(filled));

describe("the templates of a role", () => {
  it.each<[Role, number, string]>([
    ["PARENT", 20, "STAFF"],
    ["STUDENT", 10, "STAFF"],
    ["TEACHER", 55, "PARENT CLASS_PARENTS STUDENT CLASS_STUDENTS SCHOOL"],
    ["INSTRUCTOR", 55, "PARENT CLASS_PARENTS STUDENT CLASS_STUDENTS SCHOOL"],
    ["DISTRICT_ADMIN", 55, "PARENT CLASS_PARENTS STUDENT CLASS_STUDENTS SCHOOL"],
  ])("%s has %i templates", (role, count, audiences) => {
    expect(templatesForRole(role)).toHaveLength(count);
    expect(audiencesForRole(role)).toEqual(words(audiences));
  });

  it("can be limited to some audiences", () => {
    expect(templatesForRole("TEACHER", ["CLASS_STUDENTS"]).map(({ id }) => id)).toEqual(
      idsByAudience.CLASS_STUDENTS,
    );
    expect(templatesForRole("TEACHER", ["STAFF"])).toEqual([]);
  });

  it("expects a parent to send a message to staff, unless the template names another sender", () => {
    const senders = Object.fromEntries(
      messageTemplates.map((one) => [one.id, templateSender(one)]),
    );
    expect(senders).toMatchObject({
      "usprawiedliwienie-od-rodzica": "PARENT",
      "uczen-oddanie-pracy": "STUDENT",
      "wywiadowka-zaproszenie": "STAFF",
    });
  });
});

function countBy(values: readonly string[]): Record<string, number> {
  const counts: Record<string, number> = {};
  for (const value of values) counts[value] = (counts[value] ?? 0) + 1;
  return counts;
}
