/*
 * Defines three papers that surround a council meeting: the notice with the agenda, the attendance
 * list and the confidentiality statement. Each record pairs a list of form fields with a text that
 * refers to them in double braces, and cites its own paragraph of the same article. The three are
 * filled in separately, so a date or school name given in one is not carried to another here.
 */
import { legalBasis } from "../legalBasis";
import { markup } from "../markup";
import { commonTemplateFields, optionalTemplateField, templateField } from "../templateFields";
import type { TemplateRecord } from "../templatesOf";
import { councilAudience } from "./councilParts";

/**
 * In the attendance list "numer" is the number of the minutes the list is attached to, not a
 * number of the list itself.
 */
const { szkola, numer, miejscowosc, data } = commonTemplateFields;

/**
 * The notice carries two dates: "data" is the day the letter is written and "termin" the day of
 * the meeting, so swapping them would invite people for the wrong day. The attendance list has
 * eight numbered rows with blank cells and no fields behind them, because they are filled in by
 * hand; a larger council needs more rows in the text, each with the same four columns. In the
 * statement, "osoba" and "funkcja" stand inside the sentence, so a role such as "gość" reads as a
 * note in brackets after the name.
 */
export const meetings: readonly TemplateRecord[] = [
  {
    id: "porzadek-zebrania-rp",
    group: "protokoly",
    title: "Zawiadomienie o zebraniu rady pedagogicznej z porządkiem obrad",
    description:
      "Podaje członkom rady termin, miejsce i porządek obrad oraz materiały do przeczytania przed zebraniem.",
    audience: councilAudience,
    adjustToStatute: true,
    messageReady: true,
    legal: legalBasis(["PO", "art. 73 ust. 2"]),
    keywords: ["zawiadomienie", "porządek obrad", "zebranie RP"],
    fields: [
      szkola,
      data,
      templateField("termin", "Termin zebrania", "date"),
      templateField("godzina", "Godzina"),
      templateField("miejsce", "Miejsce"),
      templateField("porzadek", "Porządek obrad", "textarea"),
      optionalTemplateField("materialy", "Materiały do zapoznania się przed zebraniem", "textarea"),
      templateField("przewodniczacy", "Przewodniczący rady pedagogicznej"),
    ],
    body: markup`
      {{szkola}}
      >> {{data}}

      # ZAWIADOMIENIE O ZEBRANIU RADY PEDAGOGICZNEJ
      Zebranie rady pedagogicznej odbędzie się {{termin}} o godz. {{godzina}}. Miejsce: {{miejsce}}.

      ## Proponowany porządek obrad
      {{porzadek}}

      ## Materiały
      {{materialy}}

      Udział w zebraniu jest obowiązkowy. Nieobecność proszę usprawiedliwić u dyrektora szkoły.

      ::podpis {{przewodniczacy}}
    `,
  },
  {
    id: "lista-obecnosci-rp",
    group: "listy",
    title: "Lista obecności na zebraniu rady pedagogicznej",
    description: "Na podpisy członków rady i zaproszonych gości. Załącznik do protokołu zebrania.",
    audience: councilAudience,
    legal: legalBasis(["PO", "art. 73 ust. 1"]),
    keywords: ["lista obecności", "zebranie"],
    fields: [szkola, data, numer],
    body: markup`
      # LISTA OBECNOŚCI
      Zebranie Rady Pedagogicznej szkoły ({{szkola}}) w dniu {{data}} – załącznik do protokołu
        nr {{numer}}

      | Lp. | Imię i nazwisko | Funkcja | Podpis |
      | 1 | | | |
      | 2 | | | |
      | 3 | | | |
      | 4 | | | |
      | 5 | | | |
      | 6 | | | |
      | 7 | | | |
      | 8 | | | |
    `,
  },
  {
    id: "oswiadczenie-poufnosc-rp",
    group: "oswiadczenia",
    title: "Oświadczenie o zachowaniu w tajemnicy spraw poruszanych na zebraniu rady",
    description: "Dla nowego członka rady lub osoby zaproszonej na jej zebranie.",
    audience: councilAudience,
    legal: legalBasis(["PO", "art. 73 ust. 3"]),
    keywords: ["poufność", "tajemnica", "RODO"],
    fields: [
      szkola,
      miejscowosc,
      data,
      templateField("osoba", "Imię i nazwisko"),
      templateField("funkcja", "Funkcja lub charakter udziału"),
    ],
    body: markup`
      >> {{miejscowosc}}, {{data}}

      # OŚWIADCZENIE
      Ja, {{osoba}} ({{funkcja}}), zobowiązuję się nie ujawniać spraw poruszanych na zebraniach Rady
        Pedagogicznej szkoły ({{szkola}}), które mogą naruszać dobra osobiste uczniów lub ich
        rodziców, a także nauczycieli i innych pracowników szkoły.

      ::podpis Czytelny podpis
    `,
  },
];
