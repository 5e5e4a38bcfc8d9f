/*
 * Defines ready-to-send messages from a pupil to a teacher as plain data records. Each record
 * joins the shared pupil fields with the subject and its own fields, and its body refers to them
 * by name in double braces. The bodies are built once, when the module loads: ${sender} is
 * inserted then, while {{...}} is ordinary text to JavaScript and stays in place for the value to
 * be filled in later. The finished array goes to templates.ts, which puts it ahead of the other
 * pupil templates.
 */
import { markup } from "../markup";
import { commonTemplateFields, optionalTemplateField, templateField } from "../templateFields";
import type { TemplateRecord } from "../templatesOf";
import { pupilAudience, pupilFields } from "./pupilParts";

/**
 * The same field object goes into all three records, and each body names it as {{przedmiot}}.
 * Taking the field out of a record means taking the placeholder out of its body as well.
 */
const { przedmiot } = commonTemplateFields;

/**
 * Closes each message in place of a signature line. Its four placeholders are covered by
 * pupilFields, so a record that inserts this text must also spread pupilFields. For example, the
 * fields for "prosba-o-wyjasnienie" come out as szkola, uczen, klasa, data, przedmiot and temat:
 * the first four serve these lines, the last two serve the message itself.
 */
const sender = markup`
  {{uczen}}, klasa {{klasa}}
  {{szkola}}, {{data}}
`;

/** Short messages to a teacher. They start with a greeting and have no heading. */
export const requests: readonly TemplateRecord[] = [
  {
    id: "prosba-o-termin-poprawy",
    group: "wnioski",
    title: "Prośba ucznia o termin poprawy sprawdzianu lub kartkówki",
    description:
      "Gdy możliwa jest poprawa oceny: krótka wiadomość do nauczyciela, zgodna z zasadami oceniania z danego przedmiotu.",
    audience: pupilAudience,
    adjustToStatute: true,
    messageReady: true,
    keywords: ["poprawa", "sprawdzian", "kartkówka"],
    fields: [
      ...pupilFields,
      przedmiot,
      templateField("praca", "Praca, którą chcę poprawić"),
      optionalTemplateField("propozycja", "Proponowany termin"),
    ],
    body: markup`
      Dzień dobry,
      proszę o wyznaczenie terminu poprawy pracy: {{praca}} (przedmiot: {{przedmiot}}). Proponowany
        termin: {{propozycja}}
      Przygotuję się na podstawie uwag do pracy i zadań powtórkowych.

      ${sender}
    `,
  },
  {
    id: "prosba-o-przelozenie-terminu",
    group: "wnioski",
    title: "Prośba ucznia o przełożenie terminu oddania pracy",
    description:
      "Gdy z ważnego powodu potrzebujesz więcej czasu na pracę domową, referat lub projekt.",
    audience: pupilAudience,
    adjustToStatute: true,
    messageReady: true,
    keywords: ["termin", "praca domowa", "projekt"],
    fields: [
      ...pupilFields,
      przedmiot,
      templateField("praca", "Nazwa pracy"),
      templateField("przyczyna", "Przyczyna"),
      templateField("nowy_termin", "Proponowany nowy termin", "date"),
    ],
    body: markup`
      Dzień dobry,
      proszę o przesunięcie do {{nowy_termin}} terminu oddania pracy „{{praca}}” (przedmiot:
        {{przedmiot}}). Przyczyna: {{przyczyna}}.
      Dziękuję za zrozumienie.

      ${sender}
    `,
  },
  {
    id: "prosba-o-wyjasnienie",
    group: "wnioski",
    title: "Prośba ucznia o konsultację lub wyjaśnienie tematu",
    description:
      "Gdy przed sprawdzianem lub po nieobecności chcesz o coś dopytać albo umówić się na krótką rozmowę.",
    audience: pupilAudience,
    messageReady: true,
    keywords: ["konsultacje", "nie rozumiem", "pomoc w nauce"],
    fields: [
      ...pupilFields,
      przedmiot,
      templateField("temat", "Temat lub zadanie, które sprawia trudność", "textarea"),
    ],
    body: markup`
      Dzień dobry,
      proszę o pomoc w nauce (przedmiot: {{przedmiot}}). Trudność sprawia mi: {{temat}}
      Czy mogę przyjść na konsultacje albo dostać wskazówkę, od czego zacząć?

      ${sender}
    `,
  },
];
