/*
 * Defines the minutes of three kinds of council meeting: classification, plenary and training.
 * Each form starts with minutesFields and appends the fields of its own kind; each text opens with
 * minutesHeader and closes with minutesSignatures, with the particular sections between them. The
 * header reads values that minutesFields collects, so those two constants have to change together.
 */
import { legalBasis } from "../legalBasis";
import { markup } from "../markup";
import {
  commonTemplateFields,
  optionalTemplateField,
  selectTemplateField,
  templateField,
} from "../templateFields";
import type { TemplateRecord } from "../templatesOf";
import { councilAudience } from "./councilParts";

const { szkola, numer, data } = commonTemplateFields;

/**
 * All eight ids appear in minutesHeader, so removing one here leaves a placeholder there without a
 * field. Records that spread this list should not reuse its ids for other fields.
 */
const minutesFields = [
  szkola,
  numer,
  data,
  templateField("miejsce", "Miejsce zebrania"),
  templateField("obecni", "Liczba obecnych członków rady", "number"),
  templateField("stan", "Liczba członków rady", "number"),
  templateField("protokolant", "Protokolant"),
  templateField("przewodniczacy", "Przewodniczący zebrania"),
];

/**
 * The attendance sentence joins two separate numbers, those present first: 24 in "obecni" and 30
 * in "stan" read "Obecni: 24 z 30 członków rady". It also refers to an attached attendance list,
 * which is a template of its own.
 */
const minutesHeader = markup`
  # PROTOKÓŁ NR {{numer}}
  z zebrania Rady Pedagogicznej szkoły ({{szkola}}) w dniu {{data}}
  Miejsce zebrania: {{miejsce}}. Obecni: {{obecni}} z {{stan}} członków rady, zgodnie z załączoną listą
    obecności. Przewodniczący zebrania: {{przewodniczacy}}. Protokolant: {{protokolant}}.
`;

/**
 * Only the roles are printed here; the names of both people already stand in the header.
 */
const minutesSignatures = markup`
  ::podpis Protokolant
  ::podpis Przewodniczący rady pedagogicznej
`;

/**
 * Used by the classification and plenary minutes, whose citations run through paragraph 3 of
 * article 73. The training minutes cite paragraph 2 of that article and pass no note.
 */
const councilConfidentialityNote =
  "Uczestnicy zebrania są obowiązani nie ujawniać poruszanych na nim spraw, które mogą naruszać dobra osobiste uczniów lub ich rodziców, a także nauczycieli i innych pracowników szkoły.";

/**
 * The agenda is handled in three ways: fixed points for classification, a text field for the
 * plenary meeting and none for training. Resolutions are a required field in the classification
 * minutes, since approving the results is the purpose of that meeting, but optional in the plenary
 * ones. The options of "okres" are in the nominative because the text puts them after
 * "klasyfikacja": picking "roczna" gives "klasyfikacja roczna". The resolution on the same subject
 * needs other endings, so the two option lists can't be merged.
 */
export const minutes: readonly TemplateRecord[] = [
  {
    id: "protokol-rp-klasyfikacyjne",
    group: "protokoly",
    title: "Protokół zebrania klasyfikacyjnego rady pedagogicznej",
    description:
      "Z zebrania, na którym rada zatwierdza wyniki klasyfikacji i promocji. Ma gotowy porządek, miejsce na przebieg i uchwały.",
    audience: councilAudience,
    adjustToStatute: true,
    legal: legalBasis(councilConfidentialityNote, [
      "PO",
      "art. 70 ust. 1 pkt 2 i art. 73 ust. 1–3",
    ]),
    keywords: ["klasyfikacja", "promocja", "protokół RP"],
    fields: [
      ...minutesFields,
      selectTemplateField("okres", "Klasyfikacja", ["śródroczna", "roczna", "końcowa"]),
      templateField("wyniki", "Wyniki klasyfikacji (zestawienie lub podsumowanie)", "textarea"),
      templateField("uchwaly", "Podjęte uchwały", "textarea"),
      optionalTemplateField("wnioski", "Wnioski do dalszej pracy", "textarea"),
    ],
    body: markup`
      ${minutesHeader}

      ## Porządek zebrania
      - Otwarcie zebrania i stwierdzenie kworum.
      - Przyjęcie porządku zebrania oraz protokołu poprzedniego zebrania.
      - Przedstawienie wyników przez wychowawców oddziałów (klasyfikacja {{okres}}).
      - Podjęcie uchwał w sprawie wyników klasyfikacji i promocji uczniów.
      - Wnioski, sprawy bieżące i zamknięcie zebrania.

      ## Przebieg i wyniki klasyfikacji
      {{wyniki}}

      ## Podjęte uchwały
      {{uchwaly}}

      ## Wnioski
      {{wnioski}}

      ${minutesSignatures}
    `,
  },
  {
    id: "protokol-rp-plenarne",
    group: "protokoly",
    title: "Protokół zebrania plenarnego rady pedagogicznej",
    description:
      "Na każde zebranie ogólne: porządek, przebieg, uchwały oraz ustalenia z osobami odpowiedzialnymi.",
    audience: councilAudience,
    adjustToStatute: true,
    legal: legalBasis(councilConfidentialityNote, ["PO", "art. 73 ust. 1–3"]),
    keywords: ["protokół RP", "zebranie"],
    fields: [
      ...minutesFields,
      templateField("porzadek", "Porządek zebrania", "textarea"),
      templateField("przebieg", "Przebieg zebrania", "textarea"),
      optionalTemplateField("uchwaly", "Podjęte uchwały", "textarea"),
      optionalTemplateField("ustalenia", "Ustalenia i odpowiedzialni", "textarea"),
    ],
    body: markup`
      ${minutesHeader}

      ## Porządek zebrania
      {{porzadek}}

      ## Przebieg zebrania
      {{przebieg}}

      ## Podjęte uchwały
      {{uchwaly}}

      ## Ustalenia
      {{ustalenia}}

      ${minutesSignatures}
    `,
  },
  {
    id: "protokol-rp-szkoleniowe",
    group: "protokoly",
    title: "Protokół zebrania szkoleniowego rady pedagogicznej",
    description:
      "Dokumentuje doskonalenie nauczycieli: temat, osobę prowadzącą, najważniejsze treści i wnioski do wdrożenia.",
    audience: councilAudience,
    adjustToStatute: true,
    legal: legalBasis(["PO", "art. 70 ust. 1 pkt 4 i art. 73 ust. 2"]),
    keywords: ["WDN", "doskonalenie", "szkolenie"],
    fields: [
      ...minutesFields,
      templateField("temat", "Temat szkolenia"),
      templateField("prowadzacy", "Prowadzący"),
      templateField("tresci", "Najważniejsze treści", "textarea"),
      templateField("wdrozenie", "Wnioski do wdrożenia", "textarea"),
    ],
    body: markup`
      ${minutesHeader}

      ## Temat szkolenia
      {{temat}} — prowadzący: {{prowadzacy}}

      ## Najważniejsze treści
      {{tresci}}

      ## Wnioski do wdrożenia
      {{wdrozenie}}

      ${minutesSignatures}
    `,
  },
];
