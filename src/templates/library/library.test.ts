/*
 * Checks the whole template library against what is written about it elsewhere: the outlines, the
 * category list, the translations and the expected search results. The translation pairs and
 * outlines are read while the tests are being collected, whereas the templates of a category load
 * in beforeAll, so only the test bodies may use them. One block of tests runs for each category.
 * The checks at the end load all categories together, because repeated ids and unused shared
 * translations can't be seen from within one.
 */
import { beforeAll, describe, expect, it } from "vitest";
import { pairFiles, readPairs } from "../../../tools/texts/readPairs";
import { createTranslator } from "../../core/translation/createTranslator";
import { createTemplateSearch } from "../createTemplateSearch";
import { loadAllTemplates, loadTemplateCategory } from "../loadTemplates";
import { type TemplateCategoryId, templateCategories } from "../templateCategories";
import { templateVisibleToRole } from "../templateRules";
import type { DocumentTemplate } from "./DocumentTemplate";
import { english as sharedEnglish } from "./english";
import { mistakesIn } from "./outlines/mistakesIn";
import { outlineOf } from "./outlines/outlineOf";
import { type OutlineBlock, readOutlines } from "./outlines/readOutlines";

/** Categories whose texts mention people and dates in a fixed order. */
const ordered: readonly TemplateCategoryId[] = ["wnioski", "wychowawca", "wycieczki"];

/** The expected results of searches within a category, the best first. */
const searches: Partial<Record<TemplateCategoryId, Record<string, string[]>>> = {
  // Titles contain inflected nouns ("w wycieczce"), but users search for the basic form.
  rodzice: {
    "zgoda na wycieczkę": ["zgoda-wycieczka-jednodniowa", "zgoda-wycieczka-wielodniowa"],
    wycieczka: ["zgoda-wycieczka-jednodniowa", "zgoda-wycieczka-wielodniowa"],
    wizerunek: ["zgoda-wizerunek"],
    "zgoda na zawody": ["zgoda-zawody-konkurs"],
    "pomoc psychologiczna": ["zgoda-pomoc-pp"],
    "zmiana adresu": ["oswiadczenie-zmiana-danych"],
  },
  wycieczki: { "zgoda na wycieczkę": ["zgoda-wycieczka-zagraniczna"] },
  sekretariat: { zus: ["zaswiadczenie-o-uczeszczaniu"] },
  specjalisci: {
    wopfu: ["wopfu-arkusz", "zawiadomienie-o-spotkaniu-zespolu"],
    ipet: ["ipet-konspekt", "zawiadomienie-o-spotkaniu-zespolu"],
  },
  wnioski: {
    wf: ["wniosek-zwolnienie-z-wf-informatyki", "wniosek-zwolnienie-z-cwiczen-wf"],
    "poprawa oceny": ["wniosek-wyzsza-ocena-przewidywana"],
    "zwolnienie z religii": ["zmiana-deklaracji-religia-etyka"],
  },
  uczniowie: { "poprawa oceny": ["prosba-o-termin-poprawy"] },
  "oceny-opisowe": {
    dodawanie: [
      "ocena-opisowa-matematyczna-dobry",
      "ocena-opisowa-matematyczna-pelny",
      "ocena-opisowa-matematyczna-wsparcie",
    ],
  },
  uwagi: {
    pochwala: [
      "pochwala-czytelnictwo",
      "pochwala-kultura",
      "pochwala-konkurs",
      "pochwala-pomoc-innym",
      "pochwala-spolecznosc",
      "pochwala-projekt",
      "pochwala-postep",
      "pochwala-frekwencja",
      "pochwala-zaangazowanie",
    ],
  },
};

const pairs = pairFiles().flatMap(readPairs);
/**
 * If the same Polish text occurs in several pairs, the last one wins.
 */
const english = Object.fromEntries(pairs.map(({ polish, english }) => [polish, english]));
/**
 * Maps each Polish text to itself, which gives the translator a source dictionary with the same
 * keys as the English one.
 */
const polish = Object.fromEntries(pairs.map(({ polish }) => [polish, polish]));
const toEnglish = createTranslator(polish, english);

describe.each(templateCategories)("$id", (category) => {
  const outlines = readOutlines(category.id);
  // Still empty while the describe callback runs. A test generated from this list at that point
  // would find no documents.
  let templates: readonly DocumentTemplate[] = [];
  beforeAll(async () => {
    templates = await loadTemplateCategory(category.id);
  });

  it("has exactly the documents and blocks that its outlines describe", () => {
    // Flattens a block to one line, so that a failure shows a readable difference. Outside the
    // ordered categories the names are sorted first: uczen before klasa equals klasa before uczen
    // in "dyrektor", but not in "wnioski". toSorted copies, so the outline's own list keeps its
    // order. The texts are compared in sequence everywhere.
    const blockLine = ({ kind, names, texts }: OutlineBlock) =>
      [kind, ...(ordered.includes(category.id) ? names : names.toSorted()), ...texts].join(" ");

    // Compares ids in order, so a moved document fails as well as a missing one. The soft
    // assertions let the test go on and report all differences in one run.
    expect.soft(templates.map(({ id }) => id)).toEqual(outlines.map(({ id }) => id));
    for (const template of templates) {
      const wanted = outlines.find(({ id }) => id === template.id);
      // A document without an outline has already failed the id comparison above, so there is
      // nothing more to compare.
      if (!wanted) continue;
      const { id, facts, blocks } = outlineOf(template, wanted);
      // The id is put in front on both sides only to make a failure name the document it belongs
      // to.
      expect.soft([id, ...facts]).toEqual([id, ...wanted.facts]);
      expect.soft([id, ...blocks.map(blockLine)]).toEqual([id, ...wanted.blocks.map(blockLine)]);
    }
  });

  it("has no mistakes in its documents", () => {
    expect(templates.flatMap(mistakesIn)).toEqual([]);
  });

  it("has as many documents as the category list says before it loads", () => {
    const shownTo = (role: "PARENT" | "STUDENT") =>
      templates.filter((template) => templateVisibleToRole(template, role)).length;
    // One object holds all the figures, so a failure shows every outdated one at once. Audiences
    // are compared as sets, because neither their order nor how many documents share them matters.
    expect({
      count: templates.length,
      forParents: shownTo("PARENT"),
      forStudents: shownTo("STUDENT"),
      audiences: new Set(templates.flatMap(({ audience }) => audience)),
    }).toEqual({
      count: category.count,
      forParents: category.forParents,
      forStudents: category.forStudents,
      audiences: new Set(category.audiences),
    });
  });

  it("has an English translation of every text that the user sees", () => {
    const missing = templates.flatMap(shownTexts).filter((text) => !hasEnglish(text));
    // A label shared by many documents is listed once.
    expect([...new Set(missing)]).toEqual([]);
  });

  it("finds documents by the words that users search for", () => {
    // The identity function leaves the texts in Polish, so the queries are matched without any
    // translation.
    const search = createTemplateSearch(templates, (text) => text);
    // A category with no entry in searches runs no queries and passes.
    for (const [query, ids] of Object.entries(searches[category.id] ?? {})) {
      // The list must match exactly: a different order or one additional result fails, so a new
      // document with a common keyword may require an update of searches.
      expect([query, ...search(query).map(({ id }) => id)]).toEqual([query, ...ids]);
    }
  });
});

it("uses no document id twice", async () => {
  const ids = (await loadAllTemplates()).map(({ id }) => id);
  // A Set keeps the first of each id, so a repeated one makes the right side shorter: a, b, a is
  // compared with a, b.
  expect(ids).toEqual([...new Set(ids)]);
});

it("has no unused shared translations", async () => {
  const texts = new Set((await loadAllTemplates()).flatMap(shownTexts));
  // Keys are matched literally. A shared key with placeholders such as {p0} would be listed here,
  // because the texts shown have those places filled in.
  expect(Object.keys(sharedEnglish).filter((text) => !texts.has(text))).toEqual([]);
});

/**
 * Gathers the texts that need English: title, description, legal note, and the label, hint and
 * options of each field. Bodies and keywords are left out, so their Polish needs no translation to
 * pass. Missing hints and notes become empty strings, which the final filter drops.
 */
function shownTexts({ title, description, legal, fields }: DocumentTemplate): string[] {
  const labels = fields.flatMap(({ label, hint = "", options = [] }) => [label, hint, ...options]);
  return [title, description, legal?.note ?? "", ...labels].filter(Boolean);
}

/**
 * Whether a text has its own English, or matches a pattern that leaves none of its words in Polish.
 */
function hasEnglish(text: string): boolean {
  // hasOwn ignores inherited properties, so a text such as "constructor" doesn't pass by accident.
  if (Object.hasOwn(english, text)) return true;
  const left = toEnglish(text).split(/[^\p{L}]+/u);
  // Splitting at anything but letters, in Unicode terms, keeps Polish words such as "uczeń" whole.
  // If "edukacja muzyczna" within a longer title stays untranslated, both words turn up in the
  // result and the text counts as missing. Words of one or two letters are ignored. A longer word
  // spelt the same in both languages also counts as Polish, so such a text needs an entry of its
  // own.
  return !text.split(/[^\p{L}]+/u).some((word) => word.length > 2 && left.includes(word));
}
