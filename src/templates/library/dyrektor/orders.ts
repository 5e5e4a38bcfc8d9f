/*
 * Supplies the school head's order templates as data: each record pairs form fields with a Polish
 * body whose {{name}} placeholders stand for what the user enters. The bodies share one frame:
 * orderHeader, a subject line, the legal grounds, numbered sections, entryIntoForce and
 * directorSignature. The markup tag strips the code's indentation, joins deeper-indented lines to
 * the line before, and only then inserts the ${…} snippets, so a snippet's own line breaks
 * survive. The legal grounds appear twice in a record, as legalBasis references and as prose in
 * the body, and the two have to be changed together.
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
import { decisionHeader, directorAudience, directorSignature, orderFields } from "./directorParts";

/**
 * Shared field definitions, spread over the records as each order needs them: uczen and klasa
 * where the order concerns one pupil, rok where it covers a school year, przedmiot for the two
 * exam committees. The order about objections to a yearly grade doesn't reuse przedmiot. It
 * declares an optional field under the same name, because an objection to a behaviour grade has no
 * school subject to enter.
 */
const { uczen, klasa, przedmiot, rok } = commonTemplateFields;

/** The order's subject follows in the next line and belongs to the same paragraph. */
const orderHeader = markup`
  ${decisionHeader}

  # ZARZĄDZENIE NR {{numer}}
  Dyrektora szkoły ({{szkola}}) z dnia {{data}}
`;

/**
 * Holds the sentence without its "## §" heading, because the section number depends on how many
 * sections come before it: it is § 4 in the order on days off, but § 3 in the one on the resit
 * exam committee. Section numbers are typed by hand, so adding or removing a section means
 * renumbering those after it, this one included.
 */
const entryIntoForce = "Zarządzenie wchodzi w życie z dniem podpisania.";

/**
 * The first argument of templateField is the name that the body repeats in braces: "opieka" fills
 * {{opieka}}, so rename both together. Entered values land inside Polish sentences, which fixes
 * their grammar: the options of "zakres" are in the genitive because they follow "zastrzeżeń do".
 * In a body, two extra spaces mean "same paragraph", while list items and values such as {{sklad}}
 * start at the margin to keep a line of their own. The order of the records matters too, since the
 * library test compares the ids with the outlines in sequence.
 */
export const orders: readonly TemplateRecord[] = [
  {
    id: "zarzadzenie-dni-wolne",
    group: "zarzadzenia",
    title: "Zarządzenie w sprawie dodatkowych dni wolnych od zajęć dydaktyczno-wychowawczych",
    description:
      "Ustala dodatkowe dni wolne po zasięgnięciu wymaganych opinii. Uczniowie i rodzice dowiadują się o nich do 30 września.",
    audience: directorAudience,
    legal: legalBasis(
      "W roku szkolnym można ustalić najwyżej 8 dodatkowych dni wolnych w szkole podstawowej, a 10 w liceum ogólnokształcącym i technikum.",
      ["ROK_SZKOLNY", "§ 5 ust. 1–3"],
    ),
    keywords: ["dni wolne", "dzień wolny", "kalendarz"],
    fields: [
      ...orderFields,
      rok,
      templateField("dni", "Daty dodatkowych dni wolnych", "textarea"),
      templateField("opinie", "Zasięgnięte opinie (organ i data)", "textarea"),
      templateField("opieka", "Organizacja zajęć opiekuńczych w te dni"),
    ],
    body: markup`
      ${orderHeader}
      w sprawie dodatkowych dni wolnych od zajęć dydaktyczno-wychowawczych w roku szkolnym {{rok}}

      Na podstawie § 5 ust. 1–3 rozporządzenia Ministra Edukacji Narodowej z dnia 11 sierpnia 2017 r.
        w sprawie organizacji roku szkolnego, po zasięgnięciu opinii ({{opinie}}), zarządzam,
        co następuje:

      ## § 1
      Ustalam dodatkowe dni wolne od zajęć dydaktyczno-wychowawczych w roku szkolnym {{rok}}:
      {{dni}}

      ## § 2
      W tych dniach szkoła organizuje zajęcia wychowawczo-opiekuńcze: {{opieka}}.

      ## § 3
      Wychowawcy klas informują uczniów i ich rodziców o dodatkowych dniach wolnych do 30 września.

      ## § 4
      ${entryIntoForce}

      ${directorSignature}
    `,
  },
  {
    id: "zarzadzenie-komisja-egzamin-klasyfikacyjny",
    group: "zarzadzenia",
    title: "Zarządzenie o powołaniu komisji egzaminu klasyfikacyjnego",
    description: "Powołuje komisję i podaje termin egzaminu uzgodniony z uczniem i jego rodzicami.",
    audience: directorAudience,
    legal: legalBasis(["UOSO", "art. 44l ust. 1–2"], ["OCENIANIE", "§ 15 ust. 5–6"]),
    keywords: ["komisja", "egzamin klasyfikacyjny"],
    fields: [
      ...orderFields,
      uczen,
      klasa,
      przedmiot,
      templateField("termin", "Termin egzaminu", "date"),
      templateField("godzina", "Godzina"),
      templateField("przewodniczacy", "Przewodniczący komisji"),
      templateField("czlonkowie", "Członkowie komisji", "textarea"),
    ],
    body: markup`
      ${orderHeader}
      w sprawie powołania komisji do przeprowadzenia egzaminu klasyfikacyjnego

      Na podstawie art. 44l ust. 1–2 ustawy z dnia 7 września 1991 r. o systemie oświaty oraz § 15
        ust. 5–6 rozporządzenia Ministra Edukacji Narodowej z dnia 22 lutego 2019 r. w sprawie
        oceniania, klasyfikowania i promowania uczniów i słuchaczy w szkołach publicznych zarządzam,
        co następuje:

      ## § 1
      Powołuję komisję do przeprowadzenia egzaminu klasyfikacyjnego z zajęć: {{przedmiot}}, dla ucznia
        (uczennicy): {{uczen}}, klasa {{klasa}}, w składzie:
      - przewodniczący: {{przewodniczacy}},
      - członkowie: {{czlonkowie}}

      ## § 2
      Egzamin odbędzie się {{termin}} o godz. {{godzina}}. Termin uzgodniono z uczniem i jego
        rodzicami.

      ## § 3
      Protokół egzaminu stanowi załącznik do arkusza ocen ucznia.

      ## § 4
      ${entryIntoForce}

      ${directorSignature}
    `,
  },
  {
    id: "zarzadzenie-komisja-egzamin-poprawkowy",
    group: "zarzadzenia",
    title: "Zarządzenie o powołaniu komisji egzaminu poprawkowego",
    description:
      "Egzamin poprawkowy odbywa się w ostatnim tygodniu ferii letnich. Jego termin wyznacza się do dnia zakończenia zajęć.",
    audience: directorAudience,
    legal: legalBasis(["UOSO", "art. 44m ust. 2"], ["OCENIANIE", "§ 16 ust. 4–5"]),
    keywords: ["komisja", "egzamin poprawkowy"],
    fields: [
      ...orderFields,
      uczen,
      klasa,
      przedmiot,
      templateField("termin", "Termin egzaminu", "date"),
      templateField("godzina", "Godzina"),
      templateField("przewodniczacy", "Przewodniczący (dyrektor lub wyznaczony nauczyciel)"),
      templateField("egzaminujacy", "Nauczyciel prowadzący dane zajęcia"),
      templateField("czlonek", "Nauczyciel takich samych lub pokrewnych zajęć"),
    ],
    body: markup`
      ${orderHeader}
      w sprawie powołania komisji do przeprowadzenia egzaminu poprawkowego

      Na podstawie art. 44m ust. 2 ustawy z dnia 7 września 1991 r. o systemie oświaty oraz § 16
        ust. 4–5 rozporządzenia Ministra Edukacji Narodowej z dnia 22 lutego 2019 r. w sprawie
        oceniania, klasyfikowania i promowania uczniów i słuchaczy w szkołach publicznych zarządzam,
        co następuje:

      ## § 1
      Powołuję komisję do przeprowadzenia egzaminu poprawkowego z zajęć: {{przedmiot}}, dla ucznia
        (uczennicy): {{uczen}}, klasa {{klasa}}, w składzie:
      - przewodniczący komisji: {{przewodniczacy}},
      - egzaminujący: {{egzaminujacy}},
      - członek komisji: {{czlonek}}.

      ## § 2
      Egzamin odbędzie się {{termin}} o godz. {{godzina}}. Składa się z części pisemnej i ustnej,
        a z plastyki, muzyki, techniki, informatyki i wychowania fizycznego ma przede wszystkim formę
        zadań praktycznych.

      ## § 3
      ${entryIntoForce}

      ${directorSignature}
    `,
  },
  {
    id: "zarzadzenie-komisja-zastrzezenia",
    group: "zarzadzenia",
    title: "Zarządzenie o powołaniu komisji po zgłoszeniu zastrzeżeń do oceny rocznej",
    description:
      "Komisja przeprowadza sprawdzian albo ustala roczną ocenę zachowania w ciągu 5 dni od zgłoszenia zastrzeżeń.",
    audience: directorAudience,
    legal: legalBasis(["UOSO", "art. 44n ust. 4"], ["OCENIANIE", "§ 17"]),
    keywords: ["zastrzeżenia", "sprawdzian", "komisja"],
    fields: [
      ...orderFields,
      uczen,
      klasa,
      selectTemplateField("zakres", "Zastrzeżenia dotyczą", [
        "rocznej oceny klasyfikacyjnej z zajęć edukacyjnych",
        "rocznej oceny klasyfikacyjnej zachowania",
      ]),
      optionalTemplateField("przedmiot", "Zajęcia edukacyjne (jeśli dotyczy)"),
      templateField("sklad", "Skład komisji", "textarea"),
      templateField("termin", "Termin posiedzenia lub sprawdzianu", "date"),
    ],
    body: markup`
      ${orderHeader}
      w sprawie powołania komisji po zgłoszeniu zastrzeżeń do rocznej oceny klasyfikacyjnej

      Na podstawie art. 44n ust. 4 ustawy z dnia 7 września 1991 r. o systemie oświaty oraz § 17
        rozporządzenia Ministra Edukacji Narodowej z dnia 22 lutego 2019 r. w sprawie oceniania,
        klasyfikowania i promowania uczniów i słuchaczy w szkołach publicznych, po zgłoszeniu
        zastrzeżeń do {{zakres}} (zajęcia: {{przedmiot}}) ucznia (uczennicy): {{uczen}}, klasa
        {{klasa}}, zarządzam, co następuje:

      ## § 1
      Powołuję komisję w składzie:
      {{sklad}}

      ## § 2
      Komisja zbiera się {{termin}}, nie później niż 5 dni od dnia zgłoszenia zastrzeżeń.

      ## § 3
      ${entryIntoForce}

      ${directorSignature}
    `,
  },
  {
    id: "zarzadzenie-wprowadzenie-regulaminu",
    group: "zarzadzenia",
    title: "Zarządzenie w sprawie wprowadzenia regulaminu lub procedury",
    description:
      "Wprowadza regulamin, na przykład świetlicy, biblioteki lub wycieczek, albo procedurę bezpieczeństwa.",
    audience: directorAudience,
    adjustToStatute: true,
    legal: legalBasis(["PO", "art. 68 ust. 1 pkt 1 i 6"]),
    keywords: ["regulamin", "procedura", "wprowadzenie"],
    fields: [
      ...orderFields,
      templateField("nazwa", "Nazwa regulaminu lub procedury"),
      templateField("od", "Obowiązuje od", "date"),
      optionalTemplateField("uchylony", "Dokument, który traci moc"),
    ],
    body: markup`
      ${orderHeader}
      w sprawie wprowadzenia dokumentu „{{nazwa}}”

      Na podstawie art. 68 ust. 1 pkt 1 i 6 ustawy z dnia 14 grudnia 2016 r. – Prawo oświatowe
        zarządzam, co następuje:

      ## § 1
      Dokument „{{nazwa}}”, który stanowi załącznik do zarządzenia, obowiązuje od {{od}}.

      ## § 2
      Pracownicy szkoły są obowiązani zapoznać się z tym dokumentem i stosować jego postanowienia.

      ## § 3
      Traci moc: {{uchylony}}.

      ## § 4
      ${entryIntoForce}

      ${directorSignature}
    `,
  },
  {
    id: "zarzadzenie-dyzury",
    group: "zarzadzenia",
    title: "Zarządzenie w sprawie dyżurów nauczycieli podczas przerw",
    description:
      "Harmonogram i zasady dyżurów, dzięki którym uczniowie są na przerwach bezpieczni.",
    audience: directorAudience,
    adjustToStatute: true,
    legal: legalBasis(["PO", "art. 68 ust. 1 pkt 6"]),
    keywords: ["dyżury", "przerwy", "bezpieczeństwo"],
    fields: [
      ...orderFields,
      rok,
      templateField("od", "Harmonogram obowiązuje od", "date"),
      templateField("zasady", "Najważniejsze zasady pełnienia dyżurów", "textarea"),
    ],
    body: markup`
      ${orderHeader}
      w sprawie dyżurów nauczycieli podczas przerw w roku szkolnym {{rok}}

      Na podstawie art. 68 ust. 1 pkt 6 ustawy z dnia 14 grudnia 2016 r. – Prawo oświatowe zarządzam,
        co następuje:

      ## § 1
      Harmonogram dyżurów, który stanowi załącznik do zarządzenia, obowiązuje od {{od}}.

      ## § 2
      Podczas dyżurów obowiązują w szczególności następujące zasady:
      {{zasady}}

      ## § 3
      Nauczyciel, który nie może pełnić dyżuru, niezwłocznie zawiadamia o tym dyrektora lub
        wicedyrektora. Dyżur przejmuje nauczyciel wyznaczony na zastępstwo.

      ## § 4
      ${entryIntoForce}

      ${directorSignature}
    `,
  },
  {
    id: "zarzadzenie-zespol-powypadkowy",
    group: "zarzadzenia",
    title: "Zarządzenie o powołaniu zespołu powypadkowego",
    description:
      "Zespół wyjaśnia okoliczności wypadku ucznia i sporządza protokół według wzoru z rozporządzenia.",
    audience: directorAudience,
    legal: legalBasis(
      "Protokół powypadkowy sporządza się w terminie 21 dni od dnia zakończenia postępowania powypadkowego (§ 44a), według wzoru z załącznika nr 1 do rozporządzenia.",
      ["BHP", "§ 41–§ 43"],
    ),
    keywords: ["wypadek", "zespół powypadkowy", "BHP"],
    fields: [
      ...orderFields,
      uczen,
      klasa,
      templateField("zdarzenie", "Data i miejsce zdarzenia"),
      templateField("sklad", "Skład zespołu", "textarea"),
    ],
    body: markup`
      ${orderHeader}
      w sprawie powołania zespołu powypadkowego

      Na podstawie § 41–§ 43 rozporządzenia Ministra Edukacji Narodowej i Sportu z dnia 31 grudnia
        2002 r. w sprawie bezpieczeństwa i higieny w publicznych i niepublicznych szkołach i placówkach
        zarządzam, co następuje:

      ## § 1
      W związku z wypadkiem ucznia (uczennicy): {{uczen}}, klasa {{klasa}} ({{zdarzenie}}), powołuję
        zespół powypadkowy w składzie:
      {{sklad}}

      ## § 2
      Zespół przeprowadza postępowanie powypadkowe, ustala okoliczności i przyczyny wypadku oraz
        sporządza protokół powypadkowy.

      ## § 3
      ${entryIntoForce}

      ${directorSignature}
    `,
  },
];
