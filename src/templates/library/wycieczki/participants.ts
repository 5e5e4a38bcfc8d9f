/*
 * Defines the templates that concern the people on a trip: the supervisor's declaration, the
 * pupil's health and contact form, and the consent to a trip abroad. A record pairs a list of form
 * fields with a body, and the value typed into a field replaces the {{name}} placeholder with the
 * same name. The names therefore have to agree between fields and body, which the compiler does
 * not check. The finished array is spread into the category's list in templates.ts, between
 * planning and records.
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
import { tripAndDates, tripAudience } from "./tripParts";

/**
 * Shared fields, picked out once so that the same question has the same definition in every
 * template that asks it. The bodies below use placeholders spelled like these constants.
 */
const { szkola, miejscowosc, data, rodzic, telefon, uczen, klasa } = commonTemplateFields;

/**
 * Goes on a line of its own in a body, because the parser recognises "::podpis " only at the very
 * start of a line, after markup has removed the indentation. In the middle of a sentence it would
 * print as ordinary text. In plain text a signature becomes a row of dots with the caption on the
 * line below.
 */
const parentSignature = "::podpis Czytelny podpis rodzica (opiekuna prawnego)";

/**
 * The first two records fill {{cel}} with the purpose and dates in one text, while the consent
 * asks for "od" and "do" as separate dates. A line indented deeper than its neighbours continues
 * the line above, which is how the long sentences stay in one paragraph. An optional field left
 * empty prints as a dotted blank, so "drugi telefon:" still has something after it. In the
 * consent, a return date of 2026-11-08 prints as "do 8 listopada 2026 r." with one full stop,
 * since the value already ends with it. In legalBasis a leading string is a note, and the pairs
 * name an act and its provisions.
 */
export const participants: readonly TemplateRecord[] = [
  {
    id: "oswiadczenie-opiekuna-wycieczki",
    group: "oswiadczenia",
    title: "Oświadczenie opiekuna wycieczki",
    description:
      "Opiekun przyjmuje pod opiekę grupę uczniów i zobowiązuje się dbać o zasady bezpieczeństwa.",
    audience: tripAudience,
    legal: legalBasis(["WYCIECZKI", "§ 9 ust. 1–2 i § 11"]),
    keywords: ["opiekun", "oświadczenie"],
    fields: [
      szkola,
      miejscowosc,
      data,
      templateField("opiekun", "Imię i nazwisko opiekuna"),
      templateField("cel", "Cel i termin wycieczki"),
      templateField("liczba", "Liczba powierzonych uczniów", "number"),
    ],
    body: markup`
      >> {{miejscowosc}}, {{data}}

      # OŚWIADCZENIE OPIEKUNA WYCIECZKI
      Ja, {{opiekun}}, przyjmuję obowiązki opiekuna wycieczki ({{cel}}), którą organizuje szkoła
        ({{szkola}}), i opiekę nad grupą liczącą {{liczba}} uczniów.
      Zobowiązuję się do:
      - współdziałania z kierownikiem w realizacji programu i przestrzeganiu regulaminu wycieczki,
      - czuwania nad tym, aby uczniowie przestrzegali regulaminu, a zwłaszcza zasad bezpieczeństwa,
      - nadzorowania zadań przydzielonych uczniom,
      - wykonywania innych zadań zleconych przez kierownika.

      ::podpis Podpis opiekuna
    `,
  },
  {
    id: "karta-informacyjna-uczestnika",
    group: "karty",
    title: "Karta informacyjna uczestnika wycieczki",
    description:
      "Rodzic podaje kontakt oraz to, co kierownik i opiekunowie muszą wiedzieć o zdrowiu, lekach i diecie dziecka.",
    audience: ["PARENT", ...tripAudience],
    adjustToStatute: true,
    keywords: ["karta zdrowia", "leki", "dieta", "alergia"],
    fields: [
      rodzic,
      telefon,
      uczen,
      klasa,
      tripAndDates,
      optionalTemplateField("telefon_dodatkowy", "Drugi telefon kontaktowy"),
      optionalTemplateField("zdrowie", "Choroby, alergie, choroba lokomocyjna", "textarea"),
      optionalTemplateField("leki", "Przyjmowane leki i sposób podawania", "textarea"),
      optionalTemplateField("dieta", "Dieta"),
      optionalTemplateField("uwagi", "Inne ważne informacje", "textarea"),
    ],
    body: markup`
      # KARTA INFORMACYJNA UCZESTNIKA WYCIECZKI
      Wycieczka: {{cel}}
      Uczestnik: {{uczen}}, klasa {{klasa}}
      Rodzic (opiekun prawny): {{rodzic}}, telefon: {{telefon}}, drugi telefon: {{telefon_dodatkowy}}

      ## Zdrowie
      {{zdrowie}}

      ## Leki
      {{leki}}

      ## Dieta
      {{dieta}}

      ## Inne informacje
      {{uwagi}}

      Podane informacje służą wyłącznie bezpieczeństwu dziecka podczas wycieczki.

      ${parentSignature}
    `,
  },
  {
    id: "zgoda-wycieczka-zagraniczna",
    group: "zgody",
    title: "Zgoda na udział dziecka w wycieczce zagranicznej",
    description:
      "Wycieczka zagraniczna: zgoda na wycieczkę z oświadczeniem o ważnym dokumencie podróży oraz informacją o ubezpieczeniu i kontakcie z rodzicem.",
    audience: ["PARENT", ...tripAudience],
    adjustToStatute: true,
    legal: legalBasis(
      "Na czas wycieczki za granicą szkoła ubezpiecza uczestników od następstw nieszczęśliwych wypadków i kosztów leczenia, chyba że taki obowiązek wynika już z innych przepisów.",
      ["WYCIECZKI", "§ 7 i § 8"],
    ),
    keywords: ["zagranica", "wymiana", "paszport", "dowód osobisty"],
    fields: [
      rodzic,
      telefon,
      miejscowosc,
      data,
      szkola,
      uczen,
      klasa,
      templateField("kraj", "Kraj docelowy i trasa"),
      templateField("od", "Wyjazd", "date"),
      templateField("do", "Powrót", "date"),
      selectTemplateField("dokument", "Dokument podróży dziecka", ["paszport", "dowód osobisty"]),
      optionalTemplateField("zdrowie", "Informacje o zdrowiu i lekach", "textarea"),
    ],
    body: markup`
      {{rodzic}}
      Telefon kontaktowy: {{telefon}}
      >> {{miejscowosc}}, {{data}}

      # ZGODA NA UDZIAŁ DZIECKA W WYCIECZCE ZAGRANICZNEJ
      Wyrażam zgodę na udział mojego dziecka ({{uczen}}, klasa {{klasa}}, {{szkola}}) w wycieczce
        zagranicznej ({{kraj}}) od {{od}} do {{do}}.
      Oświadczam, że dziecko ma dokument podróży ważny przez cały czas wycieczki ({{dokument}}).
      Informacje o zdrowiu i lekach: {{zdrowie}}

      Wiem, że szkoła ubezpiecza uczestników od następstw nieszczęśliwych wypadków i kosztów leczenia.
        Przez cały czas wycieczki można się ze mną skontaktować pod podanym numerem telefonu.

      ${parentSignature}
    `,
  },
];
