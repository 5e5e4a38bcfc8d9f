/*
 * Defines the letters that the school office sends out: to a catchment school, to a pupil's new
 * school, to a parent whose papers are incomplete, and as a general reply. Each body opens with
 * the shared letterhead, continues with an addressee block of its own and ends with a signature
 * line. The matching letterheadFields are spread first into each field list, so the school, case
 * number, place and date have inputs before the fields of the particular letter. Names in double
 * braces link the text to the field ids, and have to be changed on both sides at once.
 */
import { legalBasis } from "../legalBasis";
import { markup } from "../markup";
import { commonTemplateFields, optionalTemplateField, templateField } from "../templateFields";
import type { TemplateRecord } from "../templatesOf";
import { letterhead, letterheadFields, officeAudience, schoolSignature } from "./officeParts";

/**
 * The school, case number, place and date are left out here because letterheadFields already
 * carries them into each letter. The general reply uses none of these four fields: it may concern
 * any matter, so it asks for a free addressee and subject instead of a parent and pupil.
 */
const { rodzic, uczen, klasa, rok } = commonTemplateFields;

/**
 * The receiving school needs a field of its own, szkola_obwodowa or nowa_szkola, because
 * {{szkola}} already stands for the sending school in the letterhead; using the shared name would
 * print the sender as the addressee. In the same way the general reply keeps the date of the
 * incoming application in z_dnia, apart from the letter's own date in data, and the request for
 * documents keeps its deadline in termin. The request and the reply set messageReady, and the two
 * letters between schools do not. The request is signed by an office worker, so it has its own
 * signature line, while the other three use schoolSignature.
 */
export const letters: readonly TemplateRecord[] = [
  {
    id: "informacja-dla-szkoly-obwodowej",
    group: "pisma",
    title: "Informacja dla szkoły obwodowej o przyjęciu ucznia",
    description:
      "Zawiadamia dyrektora szkoły obwodowej, że dziecko z jego obwodu uczy się w innej szkole i spełnia tam obowiązek szkolny.",
    audience: officeAudience,
    legal: legalBasis(["PO", "art. 41 ust. 1"]),
    keywords: ["obwód", "obowiązek szkolny", "spoza obwodu"],
    fields: [
      ...letterheadFields,
      uczen,
      optionalTemplateField("urodzenie", "Data urodzenia ucznia", "date"),
      klasa,
      rok,
      templateField("szkola_obwodowa", "Nazwa i adres szkoły obwodowej"),
    ],
    body: markup`
      ${letterhead}

      >> Dyrektor
      >> {{szkola_obwodowa}}

      # INFORMACJA O SPEŁNIANIU OBOWIĄZKU SZKOLNEGO
      Informuję, że {{uczen}} (data urodzenia: {{urodzenie}}), dziecko zamieszkałe w obwodzie Państwa
        szkoły, w roku szkolnym {{rok}} spełnia obowiązek szkolny w naszej szkole ({{szkola}}) jako
        uczeń (uczennica) klasy {{klasa}}.
      O zmianie szkoły zawiadomię Państwa niezwłocznie.

      ${schoolSignature}
    `,
  },
  {
    id: "pismo-przekazanie-dokumentacji",
    group: "pisma",
    title: "Pismo przewodnie — przekazanie dokumentacji ucznia do innej szkoły",
    description: "Towarzyszy dokumentom wysyłanym do szkoły, do której uczeń się przenosi.",
    audience: officeAudience,
    keywords: ["przeniesienie", "arkusz", "dokumentacja"],
    fields: [
      ...letterheadFields,
      uczen,
      klasa,
      templateField("nowa_szkola", "Nazwa i adres szkoły przyjmującej"),
      templateField("zalaczniki", "Wykaz przekazywanych dokumentów", "textarea"),
    ],
    body: markup`
      ${letterhead}

      >> Dyrektor
      >> {{nowa_szkola}}

      W związku z przejściem ucznia (uczennicy) do Państwa szkoły ({{uczen}}, dotychczas klasa
        {{klasa}}) przekazuję następujące dokumenty:
      {{zalaczniki}}

      Proszę o pisemne potwierdzenie odbioru dokumentacji.

      ${schoolSignature}
    `,
  },
  {
    id: "prosba-o-uzupelnienie-dokumentow",
    group: "pisma",
    title: "Prośba o uzupełnienie dokumentów",
    description: "Prosi rodzica o brakujący dokument, podpis lub informację w podanym terminie.",
    audience: officeAudience,
    messageReady: true,
    keywords: ["braki", "uzupełnienie", "wniosek"],
    fields: [
      ...letterheadFields,
      rodzic,
      uczen,
      templateField("sprawa", "Sprawa, której dotyczy pismo"),
      templateField("braki", "Brakujące dokumenty lub informacje", "textarea"),
      templateField("termin", "Termin uzupełnienia", "date"),
    ],
    body: markup`
      ${letterhead}

      >> Pan/Pani {{rodzic}}

      W sprawie dotyczącej Państwa dziecka ({{uczen}}) – {{sprawa}} – proszę uzupełnić do {{termin}}
        następujące dokumenty lub informacje:
      {{braki}}

      Dokumenty można dostarczyć do sekretariatu szkoły w godzinach jego pracy.

      ::podpis Podpis pracownika sekretariatu
    `,
  },
  {
    id: "odpowiedz-na-wniosek",
    group: "pisma",
    title: "Odpowiedź na wniosek lub zapytanie",
    description: "Ogólne pismo z odpowiedzią szkoły na wniosek, prośbę lub pytanie rodzica.",
    audience: officeAudience,
    messageReady: true,
    keywords: ["odpowiedź", "pismo", "zapytanie"],
    fields: [
      ...letterheadFields,
      templateField("adresat", "Adresat"),
      templateField("z_dnia", "Data wniosku", "date"),
      templateField("sprawa", "Sprawa"),
      templateField("tresc", "Treść odpowiedzi", "textarea"),
    ],
    body: markup`
      ${letterhead}

      >> {{adresat}}

      W odpowiedzi na pismo z dnia {{z_dnia}} w sprawie: {{sprawa}}, informuję:
      {{tresc}}

      W razie pytań zapraszam do kontaktu z sekretariatem szkoły.

      ${schoolSignature}
    `,
  },
];
