/*
 * Defines the office's working sheets and its less formal papers: a register of issued
 * certificates, a thank-you letter, a certificate of merit, a phone call note and a leaver's
 * clearance form. The two sheets are tables with blank cells, meant to be printed and completed by
 * hand, so their form fields cover just the heading details. The other three are filled in through
 * their fields and end with the name of the person who signs or wrote them. Just the thank-you
 * letter uses the office letterhead; the rest print the school's name in their own layout and list
 * the fields they need one by one.
 */
import { markup } from "../markup";
import { commonTemplateFields, selectTemplateField, templateField } from "../templateFields";
import type { TemplateRecord } from "../templatesOf";
import { letterhead, letterheadFields, officeAudience } from "./officeParts";

/**
 * The case number is missing from this list because the thank-you letter is the one template here
 * that prints it, and it gets it from letterheadFields. The other four templates have no
 * letterhead, so spreading that list into them would ask the user for values that their text never
 * shows.
 */
const { szkola, miejscowosc, data, uczen, klasa, rok } = commonTemplateFields;

/**
 * Rows in a table need as many cells as its header. The register has six columns, with the header
 * wrapped onto a second, indented line, so the row for 1 is the number followed by five blank
 * cells; the clearance form has three, so each place is followed by two. Adding a column means
 * changing the header and each row. The thank-you and merit texts put the value straight after the
 * word "za", so what is typed must read on from it. The three options for powod are also keys in
 * the English dictionary, and rewording one means changing it in both places.
 */
export const recordsAndThanks: readonly TemplateRecord[] = [
  {
    id: "rejestr-wydanych-zaswiadczen",
    group: "listy",
    title: "Rejestr wydanych zaświadczeń (karta)",
    description:
      "Karta do ręcznego wpisywania zaświadczeń, które szkoła wydała w danym roku szkolnym.",
    audience: officeAudience,
    adjustToStatute: true,
    keywords: ["ewidencja", "rejestr", "sekretariat"],
    fields: [szkola, rok],
    body: markup`
      # REJESTR WYDANYCH ZAŚWIADCZEŃ
      {{szkola}} — rok szkolny {{rok}}

      | Lp. | Data wydania | Znak sprawy | Uczeń (imię i nazwisko, klasa)
        | Rodzaj zaświadczenia | Podpis odbierającego |
      | 1 | | | | | |
      | 2 | | | | | |
      | 3 | | | | | |
      | 4 | | | | | |
      | 5 | | | | | |
    `,
  },
  {
    id: "podziekowanie",
    group: "pisma",
    title: "Podziękowanie dla rodzica, wolontariusza lub partnera szkoły",
    description: "Za pomoc przy uroczystości, zbiórce, wycieczce lub projekcie.",
    audience: [...officeAudience, "TEACHER", "HOMEROOM"],
    messageReady: true,
    keywords: ["dziękujemy", "wolontariat", "sponsor"],
    fields: [
      ...letterheadFields,
      templateField("adresat", "Adresat podziękowania"),
      templateField("za_co", "Za co dziękujemy", "textarea"),
      templateField("podpisujacy", "Podpisujący"),
    ],
    body: markup`
      ${letterhead}

      # PODZIĘKOWANIE
      {{adresat}}
      Szanowni Państwo, w imieniu całej społeczności szkoły ({{szkola}}) serdecznie dziękujemy za
        {{za_co}}
      Dzięki Państwa pomocy możemy zrobić dla uczniów więcej, a oni widzą, że warto działać dla innych.

      Z wyrazami szacunku
      {{podpisujacy}}
    `,
  },
  {
    id: "dyplom-uznania",
    group: "pisma",
    title: "Dyplom uznania (wewnątrzszkolny)",
    description: "Wyróżnia ucznia za osiągnięcie lub postawę. Nie jest urzędowym drukiem szkolnym.",
    audience: [...officeAudience, "TEACHER", "HOMEROOM"],
    keywords: ["dyplom", "nagroda", "wyróżnienie"],
    fields: [
      szkola,
      miejscowosc,
      data,
      uczen,
      klasa,
      templateField("osiagniecie", "Za co (osiągnięcie lub postawa)", "textarea"),
      templateField("podpisujacy", "Podpisujący"),
    ],
    body: markup`
      # DYPLOM UZNANIA
      {{szkola}}
      Dyplom otrzymuje {{uczen}}, klasa {{klasa}},
      za {{osiagniecie}}

      Serdecznie gratulujemy i życzymy kolejnych sukcesów!

      >> {{miejscowosc}}, {{data}}

      ::podpis {{podpisujacy}}
    `,
  },
  {
    id: "notatka-z-rozmowy-telefonicznej",
    group: "pisma",
    title: "Notatka z rozmowy telefonicznej",
    description: "Krótki zapis: kto dzwonił, w jakiej sprawie i co ustalono.",
    audience: [...officeAudience, "HOMEROOM", "TEACHER"],
    keywords: ["notatka służbowa", "telefon", "rozmowa"],
    fields: [
      szkola,
      data,
      templateField("godzina", "Godzina rozmowy"),
      templateField("rozmowca", "Rozmówca (imię i nazwisko, rola)"),
      templateField("sprawa", "Sprawa"),
      templateField("ustalenia", "Ustalenia", "textarea"),
      templateField("sporzadzil", "Sporządził/-a"),
    ],
    body: markup`
      # NOTATKA Z ROZMOWY TELEFONICZNEJ
      {{szkola}}, {{data}}, godz. {{godzina}}
      Rozmówca: {{rozmowca}}
      Sprawa: {{sprawa}}

      ## Ustalenia
      {{ustalenia}}

      ::podpis Sporządził/-a: {{sporzadzil}}
    `,
  },
  {
    id: "karta-obiegowa",
    group: "listy",
    title: "Karta obiegowa ucznia odchodzącego ze szkoły",
    description:
      "Zbiera potwierdzenia, że uczeń rozliczył się ze szkołą, zanim odbierze swoje dokumenty.",
    audience: [...officeAudience, "HOMEROOM"],
    adjustToStatute: true,
    keywords: ["karta obiegowa", "biblioteka", "rozliczenie"],
    fields: [
      szkola,
      uczen,
      klasa,
      data,
      selectTemplateField("powod", "Powód", ["ukończenie szkoły", "zmiana szkoły", "inny"]),
    ],
    body: markup`
      # KARTA OBIEGOWA UCZNIA
      {{szkola}}
      Uczeń: {{uczen}}, klasa {{klasa}}. Powód: {{powod}}. Data: {{data}}.

      | Komórka | Uwagi | Data i podpis |
      | Biblioteka szkolna | | |
      | Świetlica | | |
      | Wychowawca klasy | | |
      | Pielęgniarka szkolna | | |
      | Sekretariat | | |
    `,
  },
];
