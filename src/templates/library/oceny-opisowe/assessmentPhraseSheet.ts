/*
 * Builds one template record from an area of learning and a level: the area supplies the
 * sentences, the level picks which set is used. The level's key goes into the id and its wording
 * into the title. The sentences become a bulleted list, joined by line breaks inside a snippet,
 * which markup inserts after handling indentation, so each bullet keeps its line.
 */
import { legalBasis } from "../legalBasis";
import { markup } from "../markup";
import {
  commonTemplateFields,
  optionalTemplateField,
  selectTemplateField,
} from "../templateFields";
import type { TemplateRecord } from "../templatesOf";

/** How well a pupil is doing, in the words of the sheet's title. */
const assessmentLevels = {
  pelny: "osiąga wymagania w pełni",
  dobry: "osiąga wymagania",
  wsparcie: "potrzebuje wsparcia",
};

type AssessmentLevel = keyof typeof assessmentLevels;

export interface AssessmentArea {
  /**
   * Becomes part of the document id. The value "zachowanie" also switches the legal basis to the
   * one for behaviour.
   */
  id: string;
  /**
   * Written with a capital. The sheet lowers it inside sentences and raises it for the heading.
   */
  label: string;
  keywords: readonly string[];
  /** Ready sentences about a pupil, the same number for each level. */
  phrases: Readonly<Record<AssessmentLevel, readonly string[]>>;
  /** What the pupil should do next. */
  next: Readonly<Record<AssessmentLevel, string>>;
}

const { uczen, klasa, rok } = commonTemplateFields;

export const assessmentKind = selectTemplateField("okres", "Rodzaj oceny", [
  "śródroczna",
  "roczna",
]);

/**
 * One array shared by all sheets, so a change here reaches each of them.
 */
const assessmentSheetFields = [
  uczen,
  klasa,
  rok,
  assessmentKind,
  optionalTemplateField("obserwacje", "Indywidualne obserwacje nauczyciela", "textarea"),
];

/** A sheet of sentences for one area and level. The teacher picks the ones that fit. */
export function assessmentPhraseSheet(
  { id, label, keywords, phrases, next }: AssessmentArea,
  level: AssessmentLevel,
): TemplateRecord {
  // The lower-case form has to have its own entry among the translations, because it fills {p0} in
  // the translated patterns.
  const area = label.toLocaleLowerCase("pl");
  // For "polonistyczna" at level "dobry" the id is ocena-opisowa-polonistyczna-dobry and the title
  // reads "Ocena opisowa: edukacja polonistyczna — uczeń osiąga wymagania".
  return {
    id: `ocena-opisowa-${id}-${level}`,
    group: "ocena-opisowa",
    title: `Ocena opisowa: ${area} — uczeń ${assessmentLevels[level]}`,
    description: `Gotowe sformułowania do opisowej oceny klasyfikacyjnej w klasach I–III (${area}). Wybierz i dopasuj zdania do ucznia.`,
    audience: ["TEACHER", "HOMEROOM"],
    adjustToStatute: true,
    legal:
      id === "zachowanie"
        ? legalBasis(["UOSO", "art. 44i ust. 1 pkt 2"], ["OCENIANIE", "§ 11 ust. 1"])
        : legalBasis(
            "Ocena opisowa uwzględnia poziom i postępy ucznia oraz wskazuje jego potrzeby rozwojowe i edukacyjne.",
            ["UOSO", "art. 44i ust. 1 pkt 2"],
            ["OCENIANIE", "§ 8"],
          ),
    keywords: ["ocena opisowa", "klasy 1-3", "edukacja wczesnoszkolna", ...keywords],
    fields: assessmentSheetFields,
    body: markup`
      # ${label.toLocaleUpperCase("pl")} — OCENA OPISOWA
      {{uczen}}, klasa {{klasa}}, ocena {{okres}}, rok szkolny {{rok}}
      ${phrases[level].map((phrase) => `- ${phrase}`).join("\n")}
      {{obserwacje}}
      ## Potrzeby rozwojowe i dalsze kroki
      ${next[level]}
    `,
  };
}
