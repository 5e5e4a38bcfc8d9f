/*
 * Defines the papers that accompany contact with parents: notes from a class meeting, an
 * attendance list to sign and notes from a talk with one parent. None of them is a letter, so they
 * use neither letterHeader nor letterFields; each lists its own fields and opens with a heading
 * and a line that identifies the class and date. Both notes close with a shared signature line,
 * while the list consists of a table for signing by hand.
 */
import { markup } from "../markup";
import { commonTemplateFields, optionalTemplateField, templateField } from "../templateFields";
import type { TemplateRecord } from "../templatesOf";
import { formTutorAudience, formTutorSignature, teacherSignature } from "./formTutorParts";

/**
 * wychowawca serves the class meeting notes, where it appears both in the opening line and in
 * formTutorSignature. nauczyciel serves the notes from a talk, which end with teacherSignature.
 * The attendance list has no signature line of its own and takes just the school, class and date.
 */
const { szkola, klasa, data, uczen, nauczyciel, wychowawca } = commonTemplateFields;

/**
 * Field keys belong to their own record: "ustalenia" appears in both notes with different labels,
 * and each body reads its own. The rows of the attendance list are literal text, so a longer list
 * means more numbered rows, each with the same four cells as the header. The talk notes are the
 * one record here marked confidential, and they add a second signature line for the parent. The
 * council members and the next contact date are optional, as a meeting may hold no election and a
 * talk may need no follow-up.
 */
export const meetings: readonly TemplateRecord[] = [
  {
    id: "protokol-zebrania-z-rodzicami",
    group: "protokoly",
    title: "Notatka z zebrania z rodzicami",
    description: "Omówione tematy, ustalenia i wynik wyborów, na przykład do rady oddziałowej.",
    audience: formTutorAudience,
    adjustToStatute: true,
    messageReady: true,
    keywords: ["wywiadówka", "zebranie", "rada oddziałowa"],
    fields: [
      szkola,
      klasa,
      data,
      wychowawca,
      templateField("obecni", "Liczba obecnych rodziców", "number"),
      templateField("tematy", "Omówione tematy", "textarea"),
      templateField("ustalenia", "Ustalenia", "textarea"),
      optionalTemplateField("rada", "Skład rady oddziałowej (jeśli wybierano)"),
    ],
    body: markup`
      # NOTATKA Z ZEBRANIA Z RODZICAMI
      {{szkola}} — klasa {{klasa}}, {{data}}. Wychowawca: {{wychowawca}}. Obecnych rodziców: {{obecni}}.

      ## Omówione tematy
      {{tematy}}

      ## Ustalenia
      {{ustalenia}}

      ## Rada oddziałowa
      {{rada}}

      ${formTutorSignature}
    `,
  },
  {
    id: "lista-obecnosci-zebranie-rodzicow",
    group: "listy",
    title: "Lista obecności rodziców na zebraniu",
    description: "Do podpisania na zebraniu klasowym lub podczas konsultacji.",
    audience: formTutorAudience,
    keywords: ["lista obecności", "wywiadówka"],
    fields: [szkola, klasa, data],
    body: markup`
      # LISTA OBECNOŚCI RODZICÓW
      {{szkola}} — klasa {{klasa}}, zebranie w dniu {{data}}

      | Lp. | Imię i nazwisko ucznia | Imię i nazwisko rodzica | Podpis |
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
    id: "notatka-z-rozmowy-z-rodzicem",
    group: "protokoly",
    title: "Notatka z rozmowy z rodzicem",
    description:
      "Notatka służbowa do dokumentacji wychowawcy: temat rozmowy, ustalenia i termin kolejnego kontaktu.",
    audience: [...formTutorAudience, "SPECIALIST", "LEADERSHIP"],
    adjustToStatute: true,
    confidential: true,
    keywords: ["notatka służbowa", "rozmowa", "ustalenia"],
    fields: [
      szkola,
      data,
      uczen,
      klasa,
      templateField("uczestnicy", "Uczestnicy rozmowy"),
      templateField("temat", "Temat"),
      templateField("ustalenia", "Ustalenia i zobowiązania stron", "textarea"),
      optionalTemplateField("kolejny", "Termin kolejnego kontaktu", "date"),
      nauczyciel,
    ],
    body: markup`
      # NOTATKA Z ROZMOWY Z RODZICEM
      {{szkola}}, {{data}}. Uczeń: {{uczen}}, klasa {{klasa}}.
      Uczestnicy: {{uczestnicy}}
      Temat: {{temat}}

      ## Ustalenia
      {{ustalenia}}
      Kolejny kontakt: {{kolejny}}

      ${teacherSignature}
      ::podpis Podpis rodzica (potwierdzenie ustaleń)
    `,
  },
];
