/*
 * Holds the fixed vocabulary of the template library: the labels of categories, kinds of document
 * and audiences, and a summary of each category. The id types are derived from the keys of the
 * label tables, so a new key widens its type at once. The summaries take their label and
 * description from the category table and add literal counts, from which `templateRules.ts` works
 * out totals for a role without loading a document.
 */
import type { IconName } from "../core/kit/iconRegistry";

/**
 * The keys are also the values of `kategoria` in the page's address. After a key is renamed, an
 * address with the old one no longer opens the category. The table has no type annotation, so that
 * `keyof` sees the exact keys and not just `string`.
 */
export const templateCategoryLabels = {
  rodzice: {
    label: "Zgody i oświadczenia rodziców",
    description:
      "Zgody, upoważnienia do odbioru dziecka, usprawiedliwienia i oświadczenia rodziców.",
  },
  wnioski: {
    label: "Wnioski i deklaracje",
    description:
      "Zwolnienia z zajęć, religia i etyka, edukacja domowa, egzaminy, legitymacja i świetlica.",
  },
  sekretariat: {
    label: "Sekretariat",
    description: "Zaświadczenia, potwierdzenia, pisma, dyplomy i rejestry.",
  },
  dyrektor: {
    label: "Decyzje i zarządzenia dyrektora",
    description: "Decyzje administracyjne, zarządzenia, komisje egzaminacyjne i zawiadomienia.",
  },
  "rada-pedagogiczna": {
    label: "Rada pedagogiczna",
    description: "Protokoły zebrań i egzaminów, uchwały, porządek obrad i listy obecności.",
  },
  wycieczki: {
    label: "Wycieczki i wyjścia",
    description:
      "Karta wycieczki, lista uczestników, regulamin, program, instruktaż i rozliczenie.",
  },
  wychowawca: {
    label: "Wychowawca klasy",
    description: "Pisma do rodziców, plan pracy wychowawczej, godziny wychowawcze i zebrania.",
  },
  specjalisci: {
    label: "Pomoc psychologiczno-pedagogiczna",
    description: "WOPFU, IPET, dostosowania, opinie o uczniu i ochrona małoletnich.",
  },
  uczniowie: {
    label: "Dla uczniów",
    description: "Prośby do nauczycieli, konkursy, samorząd uczniowski i wolontariat.",
  },
  organizacja: {
    label: "Organizacja szkoły",
    description: "Regulaminy, procedury bezpieczeństwa, harmonogramy, plan pracy i ogłoszenia.",
  },
  "oceny-opisowe": {
    label: "Ocena opisowa (klasy I–III)",
    description: "Gotowe sformułowania według obszarów edukacji i trzech poziomów osiągnięć.",
  },
  uwagi: {
    label: "Pochwały, informacje i uwagi",
    description: "Rzeczowe wpisy o zachowaniu do dziennika lub wiadomości do rodziców.",
  },
};

/**
 * The compiler rejects an id that is not in the table, but it does not notice a key without an
 * entry in `templateCategories`, which is a plain array.
 */
export type TemplateCategoryId = keyof typeof templateCategoryLabels;

/**
 * Narrows text from the address to an id. `Object.hasOwn` ignores inherited names, so "toString"
 * is rejected, as is the empty string; `in` would accept the former.
 */
export const isTemplateCategory = (text: string): text is TemplateCategoryId =>
  Object.hasOwn(templateCategoryLabels, text);

/** The kinds of document. */
export const templateGroupLabels = {
  zgody: "Zgody",
  upowaznienia: "Upoważnienia",
  usprawiedliwienia: "Usprawiedliwienia",
  oswiadczenia: "Oświadczenia",
  wnioski: "Wnioski",
  zaswiadczenia: "Zaświadczenia",
  pisma: "Pisma",
  decyzje: "Decyzje",
  zarzadzenia: "Zarządzenia",
  protokoly: "Protokoły",
  uchwaly: "Uchwały",
  regulaminy: "Regulaminy",
  harmonogramy: "Harmonogramy",
  ogloszenia: "Ogłoszenia",
  plany: "Plany",
  opinie: "Opinie",
  karty: "Karty",
  listy: "Listy",
  procedury: "Procedury",
  "ocena-opisowa": "Ocena opisowa",
  pochwaly: "Pochwały",
  informacje: "Informacje",
  uwagi: "Uwagi",
};

/**
 * "wnioski" and "uwagi" are both a kind of document and a category, so the compiler cannot tell
 * when one of these is passed in place of the other.
 */
export type TemplateGroup = keyof typeof templateGroupLabels;

/** The people for whom a document is meant. */
export const templateAudienceLabels = {
  PARENT: "Rodzic",
  STUDENT: "Uczeń",
  TEACHER: "Nauczyciel",
  HOMEROOM: "Wychowawca",
  LEADERSHIP: "Dyrekcja",
  SECRETARY: "Sekretariat",
  SPECIALIST: "Specjalista",
};

/**
 * `PARENT` and `STUDENT` must stay spelled like the roles, because `templateVisibleToRole` looks
 * for a family's role directly in a template's audience. Staff roles are mapped instead:
 * `VICE_DIRECTOR`, for example, belongs to `LEADERSHIP` and `SECRETARY`.
 */
export type TemplateAudience = keyof typeof templateAudienceLabels;

/**
 * The counts are not computed from the documents, so adding, removing or readdressing a document
 * means changing them here as well. `templateCountForRole` picks one of the three for a role, and
 * `templateTotal` adds up the picks.
 */
export interface TemplateCategory {
  id: TemplateCategoryId;
  label: string;
  description: string;
  /**
   * Just a name: the import above is type-only, so this module does not load the icons.
   */
  icon: IconName;
  /** The number of documents in the category, and how many of them a parent or a pupil may see. */
  count: number;
  /**
   * A document for both parents and pupils counts in both numbers, so they can add up to more than
   * `count`: "wnioski" has 20 documents, 20 for parents and 5 for pupils.
   */
  forParents: number;
  forStudents: number;
  /**
   * In the entries below, `PARENT` and `STUDENT` are listed exactly where the matching count is
   * above zero. Keep the two in step when a count changes from or to zero.
   */
  audiences: readonly TemplateAudience[];
}

/** What the page shows before it loads any document, in this order. */
export const templateCategories: readonly TemplateCategory[] = [
  {
    id: "rodzice",
    ...templateCategoryLabels.rodzice,
    icon: "HeartHandshake",
    count: 25,
    forParents: 25,
    forStudents: 0,
    audiences: ["PARENT", "TEACHER", "HOMEROOM", "LEADERSHIP", "SECRETARY", "SPECIALIST"],
  },
  {
    id: "wnioski",
    ...templateCategoryLabels.wnioski,
    icon: "FilePlus2",
    count: 20,
    forParents: 20,
    forStudents: 5,
    audiences: [
      "PARENT",
      "STUDENT",
      "TEACHER",
      "HOMEROOM",
      "LEADERSHIP",
      "SECRETARY",
      "SPECIALIST",
    ],
  },
  {
    id: "sekretariat",
    ...templateCategoryLabels.sekretariat,
    icon: "FileCheck",
    count: 15,
    forParents: 1,
    forStudents: 1,
    audiences: ["SECRETARY", "LEADERSHIP", "TEACHER", "HOMEROOM", "PARENT", "STUDENT"],
  },
  {
    id: "dyrektor",
    ...templateCategoryLabels.dyrektor,
    icon: "Landmark",
    count: 18,
    forParents: 0,
    forStudents: 0,
    audiences: ["LEADERSHIP", "SECRETARY", "TEACHER", "HOMEROOM"],
  },
  {
    id: "rada-pedagogiczna",
    ...templateCategoryLabels["rada-pedagogiczna"],
    icon: "Users",
    count: 15,
    forParents: 0,
    forStudents: 0,
    audiences: ["LEADERSHIP", "TEACHER", "SECRETARY", "HOMEROOM"],
  },
  {
    id: "wycieczki",
    ...templateCategoryLabels.wycieczki,
    icon: "BusFront",
    count: 12,
    forParents: 6,
    forStudents: 1,
    audiences: ["TEACHER", "HOMEROOM", "LEADERSHIP", "STUDENT", "PARENT"],
  },
  {
    id: "wychowawca",
    ...templateCategoryLabels.wychowawca,
    icon: "School",
    count: 18,
    forParents: 1,
    forStudents: 1,
    audiences: ["HOMEROOM", "TEACHER", "SPECIALIST", "LEADERSHIP", "STUDENT", "PARENT"],
  },
  {
    id: "specjalisci",
    ...templateCategoryLabels.specjalisci,
    icon: "HandHeart",
    count: 12,
    forParents: 0,
    forStudents: 0,
    audiences: ["SPECIALIST", "HOMEROOM", "TEACHER", "LEADERSHIP"],
  },
  {
    id: "uczniowie",
    ...templateCategoryLabels.uczniowie,
    icon: "GraduationCap",
    count: 10,
    forParents: 1,
    forStudents: 9,
    audiences: ["STUDENT", "TEACHER", "HOMEROOM", "LEADERSHIP", "PARENT"],
  },
  {
    id: "organizacja",
    ...templateCategoryLabels.organizacja,
    icon: "CalendarRange",
    count: 14,
    forParents: 4,
    forStudents: 4,
    audiences: ["LEADERSHIP", "SECRETARY", "TEACHER", "PARENT", "STUDENT", "HOMEROOM"],
  },
  {
    id: "oceny-opisowe",
    ...templateCategoryLabels["oceny-opisowe"],
    icon: "NotebookPen",
    count: 35,
    forParents: 0,
    forStudents: 0,
    audiences: ["TEACHER", "HOMEROOM"],
  },
  {
    id: "uwagi",
    ...templateCategoryLabels.uwagi,
    icon: "Award",
    count: 25,
    forParents: 0,
    forStudents: 0,
    audiences: ["TEACHER", "HOMEROOM"],
  },
];
