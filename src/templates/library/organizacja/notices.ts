/*
 * Defines three notices a school can send out: a general announcement, a change to the school day
 * and an admissions notice. All belong to the group "ogloszenia" and are marked messageReady, but
 * they differ in audience and in the fields they ask for. As in the other template lists, a value
 * reaches the text only when a field's id equals a {{placeholder}} in the body. Their titles,
 * descriptions and most labels also act as lookup keys in english.ts, so a change of wording here
 * has to be repeated there.
 */
import { markup } from "../markup";
import { commonTemplateFields, optionalTemplateField, templateField } from "../templateFields";
import type { TemplateRecord } from "../templatesOf";
import { organisationAudience } from "./organisationParts";

/**
 * The shared fields are used unevenly: szkola is in all three notices, data only in the general
 * one and rok only in the admissions one. The change notice defines its own "termin" date field
 * instead, because its sentence names the day of the change: "Informujemy, że {{termin}} zmieni
 * się organizacja zajęć."
 */
const { szkola, rok, data } = commonTemplateFields;

/**
 * The first two notices spread organisationAudience into a new array to add "HOMEROOM", which
 * leaves the shared list untouched; the admissions notice uses the shared list itself, so pushing
 * to its audience would alter that list for every user. Ids are local to a record: "kontakt" is
 * optional in the general notice but required in the admissions one. Text around an optional
 * placeholder, such as "Opieka świetlicowa:" before {{opieka}}, is a fixed part of the body.
 * Record ids use hyphens, while the field id "dni_otwarte" has an underscore that its placeholder
 * must repeat.
 */
export const notices: readonly TemplateRecord[] = [
  {
    id: "ogloszenie-szkolne",
    group: "ogloszenia",
    title: "Ogłoszenie dla społeczności szkolnej",
    description: "Na każdą okazję: tytuł, najważniejsza informacja, szczegóły i kontakt.",
    audience: [...organisationAudience, "HOMEROOM"],
    messageReady: true,
    keywords: ["ogłoszenie", "komunikat", "informacja"],
    fields: [
      szkola,
      data,
      templateField("tytul", "Tytuł ogłoszenia"),
      templateField("tresc", "Najważniejsza informacja", "textarea"),
      optionalTemplateField("szczegoly", "Szczegóły", "textarea"),
      optionalTemplateField("kontakt", "Kontakt w sprawie ogłoszenia"),
    ],
    body: markup`
      # {{tytul}}
      {{szkola}}, {{data}}
      {{tresc}}

      ## Szczegóły
      {{szczegoly}}
      Kontakt: {{kontakt}}
    `,
  },
  {
    id: "ogloszenie-zmiana-organizacji",
    group: "ogloszenia",
    title: "Komunikat o zmianie organizacji zajęć",
    description:
      "Gdy lekcje są skrócone, zaczynają się o innej godzinie, odbywają się poza szkołą albo dzień jest wolny.",
    audience: [...organisationAudience, "HOMEROOM"],
    messageReady: true,
    keywords: ["skrócone lekcje", "zmiana planu", "komunikat"],
    fields: [
      szkola,
      templateField("termin", "Dzień", "date"),
      templateField("zmiana", "Na czym polega zmiana", "textarea"),
      optionalTemplateField("opieka", "Opieka świetlicowa"),
      templateField("podpis", "Podpisujący"),
    ],
    body: markup`
      # KOMUNIKAT O ZMIANIE ORGANIZACJI ZAJĘĆ
      {{szkola}}
      Informujemy, że {{termin}} zmieni się organizacja zajęć.
      {{zmiana}}
      Opieka świetlicowa: {{opieka}}

      Dziękujemy za wyrozumiałość.
      {{podpis}}
    `,
  },
  {
    id: "ogloszenie-rekrutacja",
    group: "ogloszenia",
    title: "Ogłoszenie o rekrutacji do szkoły",
    description:
      "Terminy, dokumenty i dni otwarte dla kandydatów i ich rodziców. Daty wynikają z harmonogramu organu prowadzącego.",
    audience: organisationAudience,
    adjustToStatute: true,
    messageReady: true,
    keywords: ["rekrutacja", "zapisy", "klasa pierwsza", "dzień otwarty"],
    fields: [
      szkola,
      rok,
      templateField("terminy", "Terminy rekrutacji (według harmonogramu)", "textarea"),
      templateField("dokumenty", "Wymagane dokumenty", "textarea"),
      optionalTemplateField("dni_otwarte", "Dni otwarte"),
      templateField("kontakt", "Kontakt z sekretariatem"),
    ],
    body: markup`
      # REKRUTACJA NA ROK SZKOLNY {{rok}}
      {{szkola}} zaprasza do składania wniosków o przyjęcie do szkoły.

      ## Terminy
      {{terminy}}

      ## Wymagane dokumenty
      {{dokumenty}}

      ## Dni otwarte
      {{dni_otwarte}}

      Szczegółowych informacji udziela sekretariat szkoły: {{kontakt}}
    `,
  },
];
