/*
 * Defines the certificates and confirmations that the school office issues, together with the
 * request form that a parent or adult pupil uses to ask for one. Each record ties form fields to a
 * body text through matching names: a field with the id "cel" supplies {{cel}}. Papers issued by
 * the office combine letterheadFields with the letterhead block, and these two have to be used
 * together because the block refers to those fields. The request runs the other way, from the
 * family to the office, so it sets out its own sender and addressee lines. Shared fields come from
 * commonTemplateFields, and fields specific to one paper are created in place.
 */
import { legalBasis } from "../legalBasis";
import { markup } from "../markup";
import { commonTemplateFields, optionalTemplateField, templateField } from "../templateFields";
import type { TemplateRecord } from "../templatesOf";
import { letterhead, letterheadFields, officeAudience, schoolSignature } from "./officeParts";

/**
 * These shared field objects are reused so that the same id and label serve each template that
 * needs them. The school, place and date are taken separately for the request form, which has no
 * letterhead and so cannot use letterheadFields: that list would also bring in the case number,
 * which the request does not print. Elsewhere in this list they arrive through the letterhead
 * spread, and naming them again beside it would put the same field in the form twice.
 */
const { szkola, miejscowosc, data, rodzic, telefon, uczen, klasa, rok } = commonTemplateFields;

/**
 * The order of the fields array is separate from the order in the text. The attendance
 * certificate, for example, lists nine fields: four from the letterhead, then uczen, urodzenie,
 * klasa, rok and cel, while its text names the pupil first and prints the school again near the
 * end. Audiences are built by spreading: officeAudience plus "TEACHER" gives SECRETARY,
 * LEADERSHIP, TEACHER. The visit confirmation and the document receipt write their own signature
 * line, since a teacher or an office worker may sign them, where schoolSignature calls for the
 * school stamp and the head teacher or an authorised person. legalBasis takes an explanatory
 * sentence before the reference, or the reference alone.
 */
export const certificates: readonly TemplateRecord[] = [
  {
    id: "zaswiadczenie-o-uczeszczaniu",
    group: "zaswiadczenia",
    title: "Zaświadczenie o uczęszczaniu do szkoły",
    description:
      "Potwierdza, że dziecko jest w tym roku szkolnym uczniem szkoły. Wydawane na prośbę rodzica lub pełnoletniego ucznia.",
    audience: officeAudience,
    legal: legalBasis(
      "Zaświadczenie wydaje się bez zbędnej zwłoki, nie później niż w terminie 7 dni.",
      ["KPA", "art. 217 § 1–3"],
    ),
    keywords: ["zaświadczenie", "ZUS", "świadczenia", "uczeń szkoły"],
    fields: [
      ...letterheadFields,
      uczen,
      optionalTemplateField("urodzenie", "Data urodzenia ucznia", "date"),
      klasa,
      rok,
      templateField("cel", "Cel wydania (do przedłożenia w…)"),
    ],
    body: markup`
      ${letterhead}

      # ZAŚWIADCZENIE
      Zaświadczam, że {{uczen}} (data urodzenia: {{urodzenie}}) jest w roku szkolnym {{rok}} uczniem
        (uczennicą) klasy {{klasa}} w szkole: {{szkola}}.

      Zaświadczenie wydaje się na prośbę osoby zainteresowanej do przedłożenia w: {{cel}}.

      ${schoolSignature}
    `,
  },
  {
    id: "zaswiadczenie-o-kontynuowaniu-nauki",
    group: "zaswiadczenia",
    title: "Zaświadczenie o kontynuowaniu nauki",
    description:
      "Podaje, od kiedy uczeń się uczy i kiedy ukończy szkołę. Przydaje się do wniosku o świadczenie lub ulgę.",
    audience: officeAudience,
    legal: legalBasis(["KPA", "art. 217 § 1–3"]),
    keywords: ["nauka", "świadczenie rodzinne", "renta"],
    fields: [
      ...letterheadFields,
      uczen,
      klasa,
      templateField("od", "Uczeń uczy się w szkole od", "date"),
      templateField("planowane", "Planowany termin ukończenia szkoły"),
      templateField("cel", "Cel wydania"),
    ],
    body: markup`
      ${letterhead}

      # ZAŚWIADCZENIE O KONTYNUOWANIU NAUKI
      Zaświadczam, że {{uczen}} uczy się w szkole ({{szkola}}) od {{od}}, obecnie w klasie {{klasa}}.
        Planowany termin ukończenia szkoły: {{planowane}}

      Zaświadczenie wydaje się na prośbę osoby zainteresowanej. Cel wydania: {{cel}}.

      ${schoolSignature}
    `,
  },
  {
    id: "zaswiadczenie-udzial-w-zajeciach",
    group: "zaswiadczenia",
    title: "Zaświadczenie o udziale w zajęciach, kole lub konkursie",
    description:
      "Szkolne potwierdzenie, że uczeń brał udział w zajęciach dodatkowych, wolontariacie lub konkursie.",
    audience: [...officeAudience, "TEACHER"],
    keywords: ["wolontariat", "koło", "olimpiada", "dyplom"],
    fields: [
      ...letterheadFields,
      uczen,
      klasa,
      templateField("aktywnosc", "Nazwa zajęć, koła lub konkursu"),
      templateField("okres", "Okres lub termin udziału"),
      optionalTemplateField("osiagniecia", "Osiągnięcia", "textarea"),
    ],
    body: markup`
      ${letterhead}

      # ZAŚWIADCZENIE O UDZIALE W ZAJĘCIACH
      Zaświadczam, że {{uczen}}, uczeń (uczennica) klasy {{klasa}} w szkole ({{szkola}}), brał(a)
        udział w przedsięwzięciu „{{aktywnosc}}” ({{okres}}).
      Osiągnięcia: {{osiagniecia}}

      Zaświadczenie ma charakter informacyjny. Nie zastępuje świadectwa ani innego dokumentu
        urzędowego.

      ${schoolSignature}
    `,
  },
  {
    id: "potwierdzenie-obecnosci-rodzica",
    group: "zaswiadczenia",
    title: "Potwierdzenie obecności rodzica w szkole (dla pracodawcy)",
    description:
      "Potwierdza, w jakich godzinach rodzic był w szkole na zebraniu, konsultacjach lub innym spotkaniu.",
    audience: [...officeAudience, "HOMEROOM", "TEACHER"],
    keywords: ["pracodawca", "zebranie", "wywiadówka"],
    fields: [
      ...letterheadFields,
      rodzic,
      templateField("spotkanie", "Rodzaj spotkania"),
      templateField("termin", "Dzień", "date"),
      templateField("godziny", "W godzinach"),
    ],
    body: markup`
      ${letterhead}

      # POTWIERDZENIE OBECNOŚCI
      Potwierdzam, że {{termin}} w godzinach {{godziny}} Pan/Pani {{rodzic}} przebywał(a) w szkole
        ({{szkola}}). Cel wizyty: {{spotkanie}}.

      ::podpis Podpis wychowawcy, nauczyciela lub pracownika sekretariatu
    `,
  },
  {
    id: "wniosek-o-zaswiadczenie",
    group: "wnioski",
    title: "Wniosek o wydanie zaświadczenia",
    description:
      "Prośba rodzica lub pełnoletniego ucznia do sekretariatu szkoły o zaświadczenie dla wskazanej instytucji.",
    audience: ["PARENT", "STUDENT", ...officeAudience],
    legal: legalBasis(["KPA", "art. 217 § 1–2"]),
    keywords: ["podanie", "zaświadczenie"],
    fields: [
      rodzic,
      telefon,
      miejscowosc,
      data,
      szkola,
      uczen,
      klasa,
      templateField("rodzaj", "Rodzaj zaświadczenia"),
      templateField("cel", "Cel (instytucja, której zostanie przedłożone)"),
      templateField("liczba", "Liczba egzemplarzy", "number"),
    ],
    body: markup`
      {{rodzic}}
      Telefon kontaktowy: {{telefon}}
      >> {{miejscowosc}}, {{data}}

      >> Sekretariat
      >> {{szkola}}

      # WNIOSEK O WYDANIE ZAŚWIADCZENIA
      Proszę o wydanie zaświadczenia ({{rodzaj}}) dotyczącego ucznia (uczennicy): {{uczen}}, klasa
        {{klasa}}. Liczba egzemplarzy: {{liczba}}.
      Zaświadczenie przedłożę instytucji: {{cel}}.

      ::podpis Czytelny podpis wnioskodawcy
    `,
  },
  {
    id: "potwierdzenie-przyjecia-dokumentow",
    group: "zaswiadczenia",
    title: "Potwierdzenie przyjęcia dokumentów",
    description: "Pokwitowanie dla osoby, która złożyła w sekretariacie wniosek lub dokumenty.",
    audience: officeAudience,
    keywords: ["pokwitowanie", "dziennik podawczy"],
    fields: [
      ...letterheadFields,
      templateField("skladajacy", "Imię i nazwisko składającego"),
      templateField("dokumenty", "Wykaz przyjętych dokumentów", "textarea"),
    ],
    body: markup`
      ${letterhead}

      # POTWIERDZENIE PRZYJĘCIA DOKUMENTÓW
      Potwierdzam, że {{data}} Pan/Pani {{skladajacy}} złożył(a) w sekretariacie szkoły następujące
        dokumenty:
      {{dokumenty}}

      Znak sprawy: {{numer}}. Proszę podawać go w korespondencji ze szkołą.

      ::podpis Podpis pracownika przyjmującego
    `,
  },
];
