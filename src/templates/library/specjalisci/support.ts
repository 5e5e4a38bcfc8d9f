/*
 * Builds the records for planning and assessing a pupil's support: assessment sheets, a programme
 * outline, a request and letters to parents. Fields and text used by several records are made once
 * at the top and then referenced from them, so those constants must stay above the list that reads
 * them while the module loads. A body names its fields as {{key}}, and each such key has to be
 * present in the record's own fields. Papers with sensitive content set confidential and print the
 * protection notice, while the two letters to parents do neither.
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
import { protectionNotice, specialistAudience, supportTeamAudience } from "./specialistParts";

/**
 * Shared field objects, mostly with a prefill source: uczen, for example, carries "studentName"
 * and rok carries "schoolYear". miejscowosc and dyrektor have none. miejscowosc and rodzic are
 * used only through letterFields, and dyrektor is added separately at the end of each letter
 * because it belongs to the signature. Changing one of these objects at its source affects records
 * in other folders too, so make a separate field when only one document needs another label.
 */
const { szkola, miejscowosc, data, rok, rodzic, uczen, klasa, nauczyciel, dyrektor } =
  commonTemplateFields;

/**
 * Used by the WOPFU sheet and the IPET outline, which both concern a pupil with an orzeczenie, so
 * the two ask for it under the same key and label. The adjustment sheet has its own field
 * "dokument" instead, because it accepts either an opinia or an orzeczenie. Number, poradnia and
 * period go into one required text value, printed by a single {{orzeczenie}}.
 */
const orzeczenie = templateField("orzeczenie", "Orzeczenie (numer, poradnia, okres)");
/**
 * Also shared by the WOPFU sheet and the IPET outline. It is a textarea, so the members can be
 * listed on several lines, and it stands last among the fields just as the team section closes the
 * body. The signature line for the members is fixed text and doesn't draw on this value.
 */
const zespol = templateField("zespol", "Skład zespołu", "textarea");

/**
 * The fields each letter to parents starts with, spread into its fields before the letter's own.
 * They belong together with letterHeader: the header needs szkola, miejscowosc, data and rodzic,
 * while uczen and klasa are named in the letters' own sentences. A record that inserts the header
 * without these fields would have placeholders with no matching field. Adding a field here adds it
 * to both letters, so its placeholder must then appear in the header or in each of the two bodies.
 */
const letterFields = [szkola, miejscowosc, data, rodzic, uczen, klasa];

/**
 * The common top of both letters: school, place and date, then the parent addressed. It goes
 * through markup on its own and is then inserted into a body that goes through markup again. The
 * ${letterHeader} insertion happens once, while the module loads, so the header's {{...}}
 * placeholders become part of each letter's body and are matched by key like the others. That is
 * why the header can be shared although school, date and parent differ from one document to the
 * next. A new placeholder here needs a field in letterFields.
 */
const letterHeader = markup`
  {{szkola}}
  >> {{miejscowosc}}, {{data}}

  >> Pan/Pani {{rodzic}}
`;

/**
 * Every record here has a legal entry; legalBasis takes an optional leading sentence, then one or
 * more pairs of act code and provision. In the WOPFU sheet efekty is optional, which suits the
 * first choice of rodzaj, an assessment made before there is a programme to evaluate. The same key
 * can differ between records: efekty is required in ocena-efektywnosci-pomocy. The adjustment
 * sheet ends with a table of four blank rows, each with four cells to match its header; they
 * contain no placeholders, so no field stands behind them. Only the meeting notice sets
 * messageReady.
 */
export const support: readonly TemplateRecord[] = [
  {
    id: "wopfu-arkusz",
    group: "karty",
    title: "Wielospecjalistyczna ocena poziomu funkcjonowania ucznia (WOPFU) — arkusz",
    description:
      "Arkusz, w którym zespół ocenia potrzeby, mocne strony i trudności ucznia z orzeczeniem oraz zakres wsparcia. Obejmuje obszary wymagane przez rozporządzenie.",
    audience: supportTeamAudience,
    adjustToStatute: true,
    confidential: true,
    legal: legalBasis(
      "Zespół dokonuje okresowej oceny co najmniej dwa razy w roku szkolnym; rodzice mają prawo uczestniczyć i otrzymują kopię.",
      ["SPECJALNE", "§ 6 ust. 4 i 9–13"],
    ),
    keywords: ["WOPFU", "orzeczenie", "zespół", "kształcenie specjalne"],
    fields: [
      szkola,
      uczen,
      klasa,
      data,
      selectTemplateField("rodzaj", "Rodzaj oceny", [
        "ocena przed opracowaniem programu (IPET)",
        "okresowa ocena (I okres)",
        "okresowa ocena (koniec roku)",
      ]),
      orzeczenie,
      templateField(
        "mocne",
        "Indywidualne potrzeby, mocne strony, predyspozycje, zainteresowania i uzdolnienia",
        "textarea",
      ),
      templateField(
        "wsparcie",
        "Zakres i charakter wsparcia nauczycieli, specjalistów lub pomocy nauczyciela",
        "textarea",
      ),
      templateField(
        "trudnosci",
        "Przyczyny niepowodzeń lub trudności, bariery i ograniczenia w funkcjonowaniu",
        "textarea",
      ),
      optionalTemplateField(
        "efekty",
        "Efekty dotychczasowych działań i ocena efektywności programu",
        "textarea",
      ),
      zespol,
    ],
    body: markup`
      {{szkola}}

      # WIELOSPECJALISTYCZNA OCENA POZIOMU FUNKCJONOWANIA UCZNIA
      Uczeń: {{uczen}}, klasa {{klasa}}. Data: {{data}}. Rodzaj: {{rodzaj}}.
      Orzeczenie: {{orzeczenie}}

      ## Indywidualne potrzeby rozwojowe i edukacyjne, mocne strony, predyspozycje, zainteresowania
        i uzdolnienia
      {{mocne}}

      ## Zakres i charakter wsparcia
      {{wsparcie}}

      ## Przyczyny niepowodzeń edukacyjnych lub trudności, bariery i ograniczenia
      {{trudnosci}}

      ## Efekty działań i ocena efektywności programu
      {{efekty}}

      ## Zespół
      {{zespol}}

      ${protectionNotice}
      ::podpis Podpisy członków zespołu
      ::podpis Otrzymałem/-am kopię — podpis rodzica
    `,
  },
  {
    id: "ipet-konspekt",
    group: "plany",
    title: "Indywidualny program edukacyjno-terapeutyczny (IPET) — konspekt",
    description:
      "Układ programu dla ucznia z orzeczeniem: dostosowania, wspólne działania nauczycieli i specjalistów, formy pomocy, wsparcie rodziców i zajęcia rewalidacyjne.",
    audience: supportTeamAudience,
    adjustToStatute: true,
    confidential: true,
    legal: legalBasis(
      "Program opracowuje zespół nauczycieli i specjalistów po dokonaniu WOPFU, na okres, na jaki wydano orzeczenie.",
      ["PO", "art. 127 ust. 3"],
      ["SPECJALNE", "§ 6 ust. 1–5"],
    ),
    keywords: ["IPET", "orzeczenie", "rewalidacja", "dostosowania"],
    fields: [
      szkola,
      uczen,
      klasa,
      rok,
      orzeczenie,
      templateField(
        "dostosowania",
        "Zakres i sposób dostosowania wymagań edukacyjnych, metody i formy pracy",
        "textarea",
      ),
      templateField(
        "dzialania",
        "Zintegrowane działania nauczycieli i specjalistów (np. rewalidacja, AAC)",
        "textarea",
      ),
      templateField(
        "formy",
        "Formy i okres pomocy psychologiczno-pedagogicznej oraz wymiar godzin",
        "textarea",
      ),
      templateField(
        "rodzice",
        "Działania wspierające rodziców i współpraca z poradnią lub innymi podmiotami",
        "textarea",
      ),
      optionalTemplateField(
        "zajecia",
        "Zajęcia rewalidacyjne, resocjalizacyjne lub socjoterapeutyczne",
        "textarea",
      ),
      zespol,
    ],
    body: markup`
      {{szkola}}

      # INDYWIDUALNY PROGRAM EDUKACYJNO-TERAPEUTYCZNY
      Uczeń: {{uczen}}, klasa {{klasa}}, rok szkolny {{rok}}. Orzeczenie: {{orzeczenie}}.

      ## Dostosowanie wymagań, metod i form pracy
      {{dostosowania}}

      ## Zintegrowane działania nauczycieli i specjalistów
      {{dzialania}}

      ## Formy, okres i wymiar godzin pomocy psychologiczno-pedagogicznej
      {{formy}}

      ## Wsparcie rodziców i współpraca z poradnią
      {{rodzice}}

      ## Zajęcia specjalistyczne
      {{zajecia}}

      ## Zespół
      {{zespol}}

      ${protectionNotice}
      ::podpis Podpisy członków zespołu
      ::podpis Otrzymałem/-am kopię programu — podpis rodzica
    `,
  },
  {
    id: "zawiadomienie-o-spotkaniu-zespolu",
    group: "pisma",
    title: "Zawiadomienie rodziców o spotkaniu zespołu (IPET/WOPFU)",
    description:
      "Podaje rodzicom termin, miejsce i cel spotkania oraz przypomina, że mają prawo w nim uczestniczyć.",
    audience: specialistAudience,
    adjustToStatute: true,
    messageReady: true,
    legal: legalBasis(["SPECJALNE", "§ 6 ust. 11"]),
    keywords: ["zespół", "spotkanie", "IPET", "WOPFU"],
    fields: [
      ...letterFields,
      templateField("termin", "Termin spotkania", "date"),
      templateField("godzina", "Godzina"),
      templateField("miejsce", "Miejsce"),
      templateField("cel", "Cel spotkania"),
      dyrektor,
    ],
    body: markup`
      ${letterHeader}

      # ZAWIADOMIENIE O SPOTKANIU ZESPOŁU
      Zawiadamiam, że {{termin}} o godz. {{godzina}} odbędzie się spotkanie zespołu nauczycieli
        i specjalistów, którzy pracują z Państwa dzieckiem ({{uczen}}, klasa {{klasa}}). Miejsce
        spotkania: {{miejsce}}.
      Cel spotkania: {{cel}}.

      Mają Państwo prawo uczestniczyć w spotkaniach zespołu, w opracowaniu i zmianach programu oraz
        w wielospecjalistycznej ocenie funkcjonowania dziecka. Serdecznie zapraszam.

      ::podpis {{dyrektor}} — dyrektor szkoły
    `,
  },
  {
    id: "informacja-o-formach-ppp",
    group: "pisma",
    title: "Informacja dla rodziców o ustalonych formach pomocy psychologiczno-pedagogicznej",
    description:
      "Dyrektor pisemnie informuje, jaką pomoc ustalono dla ucznia, na jaki okres i w ilu godzinach tygodniowo.",
    audience: specialistAudience,
    adjustToStatute: true,
    legal: legalBasis(["PPP", "§ 23 ust. 1–2"]),
    keywords: ["PPP", "formy pomocy", "wymiar godzin"],
    fields: [
      ...letterFields,
      templateField("formy", "Formy pomocy (forma — prowadzący — wymiar godzin)", "textarea"),
      templateField("okres", "Okres udzielania pomocy"),
      dyrektor,
    ],
    body: markup`
      ${letterHeader}

      # INFORMACJA O FORMACH POMOCY PSYCHOLOGICZNO-PEDAGOGICZNEJ
      Informuję, że dla Państwa dziecka ({{uczen}}, klasa {{klasa}}) ustalono następujące formy pomocy:
      {{formy}}
      Okres udzielania pomocy: {{okres}}.

      Korzystanie z pomocy jest dobrowolne i nieodpłatne. W sprawie zajęć zapraszam do kontaktu
        z wychowawcą lub specjalistą szkolnym.

      ::podpis {{dyrektor}} — dyrektor szkoły
    `,
  },
  {
    id: "zgloszenie-potrzeby-ppp",
    group: "wnioski",
    title: "Zgłoszenie potrzeby objęcia ucznia pomocą psychologiczno-pedagogiczną",
    description:
      "Nauczyciel lub wychowawca opisuje dyrektorowi swoje obserwacje i proponuje formy wsparcia.",
    audience: supportTeamAudience,
    adjustToStatute: true,
    confidential: true,
    legal: legalBasis(["PPP", "§ 3 i § 23 ust. 1"]),
    keywords: ["PPP", "zgłoszenie", "obserwacja"],
    fields: [
      szkola,
      data,
      uczen,
      klasa,
      templateField("obserwacje", "Obserwacje (fakty, sytuacje, częstotliwość)", "textarea"),
      templateField("mocne", "Mocne strony ucznia", "textarea"),
      templateField("propozycje", "Proponowane formy wsparcia", "textarea"),
      nauczyciel,
    ],
    body: markup`
      >> {{data}}

      >> Dyrektor
      >> {{szkola}}

      # ZGŁOSZENIE POTRZEBY OBJĘCIA UCZNIA POMOCĄ PSYCHOLOGICZNO-PEDAGOGICZNĄ
      Uczeń: {{uczen}}, klasa {{klasa}}.

      ## Obserwacje
      {{obserwacje}}

      ## Mocne strony ucznia
      {{mocne}}

      ## Proponowane formy wsparcia
      {{propozycje}}

      ${protectionNotice}
      ::podpis {{nauczyciel}}
    `,
  },
  {
    id: "arkusz-dostosowan",
    group: "karty",
    title: "Arkusz dostosowań wymagań na podstawie opinii poradni",
    description:
      "Zestawia zalecenia z opinii lub orzeczenia z tym, jak stosuje je każdy nauczyciel na swoich zajęciach.",
    audience: supportTeamAudience,
    adjustToStatute: true,
    confidential: true,
    legal: legalBasis(["UOSO", "art. 44c ust. 2"], ["OCENIANIE", "§ 2"]),
    keywords: ["dostosowania", "opinia", "dysleksja", "wymagania"],
    fields: [
      szkola,
      uczen,
      klasa,
      rok,
      templateField("dokument", "Opinia lub orzeczenie (numer, data, poradnia)"),
      templateField("zalecenia", "Zalecenia z dokumentu", "textarea"),
    ],
    body: markup`
      # ARKUSZ DOSTOSOWAŃ WYMAGAŃ EDUKACYJNYCH
      {{szkola}} — {{uczen}}, klasa {{klasa}}, rok szkolny {{rok}}
      Dokument: {{dokument}}

      ## Zalecenia
      {{zalecenia}}

      | Zajęcia | Sposób dostosowania | Nauczyciel | Podpis |
      | | | | |
      | | | | |
      | | | | |
      | | | | |

      ${protectionNotice}
    `,
  },
  {
    id: "ocena-efektywnosci-pomocy",
    group: "karty",
    title: "Ocena efektywności udzielanej pomocy psychologiczno-pedagogicznej",
    description:
      "Podsumowuje zajęcia z uczniem: ich cele, osiągnięte efekty i wnioski do dalszego wsparcia.",
    audience: supportTeamAudience,
    adjustToStatute: true,
    confidential: true,
    legal: legalBasis(["PPP", "§ 3"]),
    keywords: ["efektywność", "PPP", "zajęcia specjalistyczne"],
    fields: [
      szkola,
      uczen,
      klasa,
      templateField("forma", "Forma pomocy"),
      templateField("okres", "Okres"),
      templateField("cele", "Cele zajęć", "textarea"),
      templateField("efekty", "Osiągnięte efekty", "textarea"),
      templateField("rekomendacje", "Wnioski i rekomendacje", "textarea"),
      nauczyciel,
    ],
    body: markup`
      # OCENA EFEKTYWNOŚCI UDZIELANEJ POMOCY
      {{szkola}} — {{uczen}}, klasa {{klasa}}
      Forma pomocy: {{forma}}. Okres: {{okres}}.

      ## Cele
      {{cele}}

      ## Osiągnięte efekty
      {{efekty}}

      ## Wnioski i rekomendacje
      {{rekomendacje}}

      ${protectionNotice}
      ::podpis {{nauczyciel}}
    `,
  },
];
