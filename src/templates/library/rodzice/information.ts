/*
 * Holds two ready-made letters that a parent sends to the school: health information for the form
 * tutor and a change of contact details for the head teacher. Each record pairs a list of form
 * fields with a body whose double-brace names refer to those fields. The address block and the
 * signature line are spliced into the body from the shared parent parts when the module loads,
 * while the double-brace names stay in the text as plain characters to be filled in later. Both
 * records start from the common parent letter fields and add their own, so a change to the shared
 * parts or fields reaches both letters.
 */
import { markup } from "../markup";
import { parentLetterFields } from "../parentLetter";
import { optionalTemplateField, templateField } from "../templateFields";
import type { TemplateRecord } from "../templatesOf";
import { letterToDirector, letterToFormTutor, parentSignature } from "./parentParts";

/**
 * The id in a field and the name in double braces must stay the same string: the value of "zmiana"
 * belongs at {{zmiana}}, and the compiler does not compare the two. Names such as uczen, klasa and
 * telefon are not declared in these records, so they have to come from parentLetterFields;
 * dropping that spread would leave them without a field. The four health fields are optional,
 * because a child may have an allergy but no chronic illness, whereas the new contact details and
 * their start date are required for the other letter to make sense. Just the contact letter sets
 * messageReady, and just the health letter sets adjustToStatute.
 */
export const information: readonly TemplateRecord[] = [
  {
    id: "oswiadczenie-zdrowie-dziecka",
    group: "oswiadczenia",
    title: "Informacja rodzica o zdrowiu dziecka istotna dla bezpieczeństwa",
    description:
      "Alergie, choroby przewlekłe i postępowanie w nagłej sytuacji. Przekaż ją wychowawcy w zamkniętej kopercie.",
    audience: ["PARENT", "HOMEROOM"],
    adjustToStatute: true,
    keywords: ["alergia", "choroba przewlekła", "padaczka", "cukrzyca"],
    fields: [
      ...parentLetterFields,
      optionalTemplateField("alergie", "Alergie i nietolerancje", "textarea"),
      optionalTemplateField("choroby", "Choroby przewlekłe i zalecenia", "textarea"),
      optionalTemplateField("postepowanie", "Jak postępować w nagłej sytuacji", "textarea"),
      optionalTemplateField("telefon_dodatkowy", "Drugi telefon w nagłej sytuacji"),
    ],
    body: markup`
      ${letterToFormTutor}

      # INFORMACJA O ZDROWIU DZIECKA
      Przekazuję informacje o zdrowiu mojego dziecka ({{uczen}}, klasa {{klasa}}), które są ważne dla
        jego bezpieczeństwa w szkole.

      ## Alergie i nietolerancje
      {{alergie}}

      ## Choroby przewlekłe i zalecenia
      {{choroby}}

      ## Postępowanie w nagłej sytuacji
      {{postepowanie}}

      Telefony w nagłej sytuacji: {{telefon}}, {{telefon_dodatkowy}}
      Wyrażam zgodę na przekazanie tych informacji pracownikom szkoły, którzy opiekują się dzieckiem,
        w zakresie potrzebnym do zapewnienia mu bezpieczeństwa. Zmiany zgłoszę niezwłocznie.

      ${parentSignature}
    `,
  },
  {
    id: "oswiadczenie-zmiana-danych",
    group: "oswiadczenia",
    title: "Zgłoszenie zmiany danych kontaktowych rodzica",
    description:
      "Zmiana numeru telefonu, adresu e-mail lub adresu zamieszkania w dokumentacji szkoły.",
    audience: ["PARENT", "SECRETARY"],
    messageReady: true,
    keywords: ["telefon", "adres", "e-mail", "dane"],
    fields: [
      ...parentLetterFields,
      templateField("zmiana", "Nowe dane (co się zmienia)", "textarea"),
      templateField("od", "Obowiązuje od", "date"),
    ],
    body: markup`
      ${letterToDirector}

      # ZGŁOSZENIE ZMIANY DANYCH KONTAKTOWYCH
      Informuję, że od {{od}} zmieniają się moje dane kontaktowe. Jestem rodzicem (opiekunem prawnym)
        dziecka: {{uczen}}, klasa {{klasa}}.
      Nowe dane: {{zmiana}}
      Proszę o uaktualnienie ich w dokumentacji szkoły i w dzienniku elektronicznym.

      ${parentSignature}
    `,
  },
];
