/*
 * Builds every note about a pupil from one layout, so that callers supply only the wording. The
 * group picks a search word and a last sentence from a small table, and the statement goes between
 * the pupil's data and the optional details. The table also defines which groups are allowed,
 * because the parameter type is taken from its keys: a new kind needs only a new entry there
 * before callers can pass it. Values such as {{uczen}} stay as placeholders in the result, whereas
 * the statement and the closing are fixed when the function is called.
 */
import { markup } from "../markup";
import {
  commonTemplateFields,
  optionalTemplateField,
  prefillFrom,
  templateField,
} from "../templateFields";
import type { TemplateRecord } from "../templatesOf";

/** The kinds of note, each with a word for the search and its last sentence. */
const kinds = {
  pochwaly: {
    keyword: "pochwała",
    closing: "Gratuluję i dziękuję. Proszę, aby dziecko także w domu usłyszało słowa uznania.",
  },
  informacje: {
    keyword: "informacja",
    closing:
      "Przekazuję tę informację, abyśmy mogli wspólnie wspierać dziecko. W razie pytań zapraszam do kontaktu.",
  },
  uwagi: {
    keyword: "uwaga",
    closing:
      "Proszę o rozmowę z dzieckiem na ten temat. Chętnie omówię tę sytuację i ustalę z Państwem dalsze kroki.",
  },
};

/**
 * The body in pupilNote refers to these three by name, the first two in its opening line and
 * nauczyciel in its last.
 */
const { uczen, klasa, nauczyciel } = commonTemplateFields;

/**
 * One array serves all notes: pupilNote returns a reference to it rather than a copy, so changing
 * it through one record would change the fields of the others. The first argument of each field is
 * the name used in the body, so renaming "okolicznosc" here means renaming {{okolicznosc}} there.
 * The event date is set to be prefilled from "today", which suits a note written on the day. The
 * label and hint texts are also keys in english.ts.
 */
const noteFields = [
  uczen,
  klasa,
  templateField("data_zdarzenia", "Data zdarzenia", "date", true, prefillFrom("today")),
  templateField("okolicznosc", "Okoliczności", "text", true, {
    hint: "np. lekcja matematyki, przerwa, wycieczka do muzeum",
  }),
  optionalTemplateField("szczegoly", "Szczegóły (opcjonalnie)", "textarea", { max: 1500 }),
  nauczyciel,
];

/** A short note about a pupil. Its statement is one plain line. */
export function pupilNote(
  group: keyof typeof kinds,
  id: string,
  title: string,
  description: string,
  statement: string,
  keywords: readonly string[],
): TemplateRecord {
  // The type of group limits it to the three keys of the table, so this lookup needs no fallback.
  // With "informacje" it gives the keyword "informacja" and the closing that invites parents to
  // get in touch.
  const { keyword, closing } = kinds[group];
  // The kind's own word comes first in the keywords, then two words common to all notes, then the
  // caller's. For "informacja-spoznienia" that gives "informacja", "wpis do dziennika",
  // "zachowanie", "spóźnienia", "punktualność" and "frekwencja". A caller should therefore not
  // repeat the first three, since duplicates are not removed here. In the body, {{szczegoly}}
  // stands as a paragraph of its own between statement and closing, so the text has to read well
  // with or without it.
  return {
    id,
    group,
    title,
    description,
    audience: ["TEACHER", "HOMEROOM"],
    adjustToStatute: true,
    messageReady: true,
    keywords: [keyword, "wpis do dziennika", "zachowanie", ...keywords],
    fields: noteFields,
    body: markup`
      Uczeń: {{uczen}}, klasa {{klasa}}
      Data: {{data_zdarzenia}} · Okoliczności: {{okolicznosc}}

      ${statement}

      {{szczegoly}}

      ${closing}
      {{nauczyciel}}
    `,
  };
}
