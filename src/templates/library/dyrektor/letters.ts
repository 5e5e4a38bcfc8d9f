/*
 * Builds the head teacher's letters to parents and the appointment of a trip's leader and
 * supervisors. Each record lists the form's fields and a body whose placeholders take their
 * values. Three of the four letters open with `decisionHeader` and close with `directorSignature`,
 * so their forms must hold the five fields that these parts print. The accident notice has neither
 * a case number nor a fixed signatory and writes both parts itself.
 */
import { legalBasis } from "../legalBasis";
import { markup } from "../markup";
import { commonTemplateFields, templateField } from "../templateFields";
import type { TemplateRecord } from "../templatesOf";
import { decisionHeader, directorAudience, directorSignature, orderFields } from "./directorParts";

/**
 * `rodzic`, `uczen` and `klasa` serve only the two letters about a particular child. The reply to
 * a complaint asks for `adresat` instead, and the trip letter gets its shared fields through
 * `orderFields`. Like the other shared fields, these are the same objects that other documents
 * use, so they must not be changed in place.
 */
const { szkola, numer, miejscowosc, data, rodzic, uczen, klasa, dyrektor } = commonTemplateFields;

/**
 * The group belongs to each record, not to this array: the trip appointment is kept here but
 * listed under `zarzadzenia`, while the rest are under `pisma`. The absence letter prints the
 * percent sign itself, so `procent` takes a bare number: 55 gives “objęły 55% zajęć”. Its call to
 * `legalBasis` starts with a plain sentence before the reference pair, and `english` has that
 * sentence as a key, so a new wording must be entered there too. The reply to a complaint has no
 * `legal`, which the type allows. In the trip letter `opiekunowie` ends its list item without a
 * full stop, which leaves room for several names in the text area.
 */
export const letters: readonly TemplateRecord[] = [
  {
    id: "zawiadomienie-rodzicow-o-wypadku",
    group: "pisma",
    title: "Zawiadomienie rodziców o wypadku ucznia",
    description:
      "Pisemne potwierdzenie, że rodzice od razu dowiedzieli się o wypadku i o udzielonej pomocy.",
    audience: [...directorAudience, "TEACHER", "HOMEROOM"],
    adjustToStatute: true,
    legal: legalBasis(["BHP", "§ 40 i § 41 ust. 1"]),
    keywords: ["wypadek", "uraz", "pierwsza pomoc"],
    fields: [
      szkola,
      miejscowosc,
      data,
      rodzic,
      uczen,
      klasa,
      templateField("zdarzenie", "Data, godzina i miejsce zdarzenia"),
      templateField("opis", "Krótki opis zdarzenia i udzielonej pomocy", "textarea"),
      templateField("kontakt", "Osoba do kontaktu w szkole"),
    ],
    body: markup`
      {{szkola}}
      >> {{miejscowosc}}, {{data}}

      >> Pan/Pani {{rodzic}}

      # ZAWIADOMIENIE O WYPADKU UCZNIA
      Potwierdzam przekazaną Państwu niezwłocznie wiadomość o wypadku ({{zdarzenie}}), któremu uległo
        Państwa dziecko: {{uczen}}, klasa {{klasa}}.

      ## Opis zdarzenia i udzielonej pomocy
      {{opis}}

      Osoba do kontaktu w szkole: {{kontakt}}. Mają Państwo prawo zapoznać się z materiałami
        postępowania powypadkowego.

      ::podpis Podpis dyrektora lub osoby zawiadamiającej
    `,
  },
  {
    id: "informacja-o-niespelnianiu-obowiazku",
    group: "pisma",
    title: "Informacja dla rodziców o niespełnianiu obowiązku szkolnego",
    description:
      "Przypomina rodzicom o obowiązku dbania o regularną naukę dziecka, gdy nieusprawiedliwione nieobecności sięgają połowy zajęć w miesiącu.",
    audience: [...directorAudience, "HOMEROOM"],
    adjustToStatute: true,
    legal: legalBasis(
      "Niespełnianie obowiązku szkolnego podlega egzekucji w trybie przepisów o postępowaniu egzekucyjnym w administracji.",
      ["PO", "art. 40 ust. 1 pkt 2, art. 41 ust. 1 i art. 42 ust. 1–2"],
    ),
    keywords: ["frekwencja", "nieobecności", "obowiązek szkolny", "50%"],
    fields: [
      szkola,
      numer,
      miejscowosc,
      data,
      rodzic,
      uczen,
      klasa,
      templateField("okres", "Miesiąc (okres), którego dotyczy pismo"),
      templateField("procent", "Udział nieusprawiedliwionych nieobecności (%)", "number"),
      templateField("termin", "Termin kontaktu ze szkołą", "date"),
      dyrektor,
    ],
    body: markup`
      ${decisionHeader}

      >> Pan/Pani {{rodzic}}

      # INFORMACJA O NIESPEŁNIANIU OBOWIĄZKU SZKOLNEGO
      Informuję, że w okresie, którego dotyczy pismo ({{okres}}), nieusprawiedliwione nieobecności
        Państwa dziecka ({{uczen}}, klasa {{klasa}}) objęły {{procent}}% zajęć.
      Rodzice dziecka podlegającego obowiązkowi szkolnemu mają obowiązek zapewnić jego regularne
        uczęszczanie na zajęcia. Niespełnianiem obowiązku szkolnego jest nieusprawiedliwiona
        nieobecność w okresie jednego miesiąca na co najmniej 50% dni zajęć.

      Do {{termin}} proszę o kontakt ze szkołą. Wspólnie ustalimy przyczyny nieobecności i wsparcie,
        którego dziecko potrzebuje.

      ${directorSignature}
    `,
  },
  {
    id: "odpowiedz-na-skarge",
    group: "pisma",
    title: "Odpowiedź na skargę lub wniosek rodzica",
    description: "Przedstawia wynik sprawy: ustalenia, podjęte działania i dalsze kroki.",
    audience: directorAudience,
    adjustToStatute: true,
    keywords: ["skarga", "reklamacja", "wniosek"],
    fields: [
      szkola,
      numer,
      miejscowosc,
      data,
      templateField("adresat", "Adresat"),
      templateField("z_dnia", "Data skargi lub wniosku", "date"),
      templateField("sprawa", "Sprawa"),
      templateField("ustalenia", "Ustalenia", "textarea"),
      templateField("dzialania", "Podjęte lub planowane działania", "textarea"),
      dyrektor,
    ],
    body: markup`
      ${decisionHeader}

      >> {{adresat}}

      W odpowiedzi na pismo z dnia {{z_dnia}} w sprawie: {{sprawa}}, przedstawiam wynik jego
        rozpatrzenia.

      ## Ustalenia
      {{ustalenia}}

      ## Podjęte działania
      {{dzialania}}

      Dziękuję za zgłoszenie tej sprawy. W razie pytań zapraszam na spotkanie w dogodnym terminie.

      ${directorSignature}
    `,
  },
  {
    id: "wyznaczenie-kierownika-wycieczki",
    group: "zarzadzenia",
    title: "Wyznaczenie kierownika i opiekunów wycieczki",
    description:
      "Pismo, którym dyrektor wyznacza kierownika i opiekunów spośród pracowników pedagogicznych szkoły.",
    audience: directorAudience,
    legal: legalBasis(["WYCIECZKI", "§ 9 ust. 1–2 i § 12"]),
    keywords: ["wycieczka", "kierownik", "opiekun"],
    fields: [
      ...orderFields,
      templateField("wycieczka", "Cel i termin wycieczki"),
      templateField("kierownik", "Kierownik wycieczki"),
      templateField("opiekunowie", "Opiekunowie wycieczki", "textarea"),
    ],
    body: markup`
      ${decisionHeader}

      # WYZNACZENIE KIEROWNIKA I OPIEKUNÓW WYCIECZKI
      Na podstawie § 9 ust. 1–2 i § 12 rozporządzenia Ministra Edukacji Narodowej z dnia 25 maja
        2018 r. w sprawie warunków i sposobu organizowania przez publiczne przedszkola, szkoły
        i placówki krajoznawstwa i turystyki wyznaczam do wycieczki ({{wycieczka}}):
      - kierownika: {{kierownik}},
      - opiekunów: {{opiekunowie}}

      ${directorSignature}
    `,
  },
];
