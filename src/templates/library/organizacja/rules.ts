/*
 * Defines the school's standing rules for the after-school club, the library, phones and subject
 * rooms. Each record pairs a form with a body: the fields ask for answers, and the {{key}} marks
 * say where those answers are printed. The audience starts from the shared list and adds pupils,
 * parents or both, depending on whom the rules bind or inform. The director's signature line
 * closes each body and is inserted while the module loads, so a change in organisationParts
 * reaches all these documents. The array is spread first in templates.ts, so these records come
 * before the procedures there.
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
import { directorApprovalSignature, organisationAudience } from "./organisationParts";

/**
 * The year is printed only by the club and library rules, so only those two list rok among their
 * fields. Adding it to the phone rules without a {{rok}} in the body would make mistakesIn return
 * "regulamin-telefonow never prints rok". Both constants are the shared field objects, and
 * outlineOf relies on that identity to leave out their detailed lines. A field that needs another
 * label here should be made with templateField instead of by altering the shared object, which
 * would change the other documents that use it.
 */
const { szkola, rok } = commonTemplateFields;

/**
 * Answers are printed inside ready sentences, so their form matters. The options of zasada start
 * in lower case and have no full stop, because the body supplies it in "następująca zasada:
 * {{zasada}}."; an option ending in a full stop would print two, and mistakesIn would not notice,
 * since it fills every mark with X. With 3 as limit the library rule reads "do 3 książek". Long
 * answers of type textarea stand on a line of their own. An optional field such as dodatkowe still
 * needs its mark, because that check ignores whether a field is required.
 */
export const rules: readonly TemplateRecord[] = [
  {
    id: "regulamin-swietlicy",
    group: "regulaminy",
    title: "Regulamin świetlicy szkolnej",
    description:
      "Kto może korzystać ze świetlicy, kiedy jest czynna, jak odbiera się dziecko oraz jakie prawa i obowiązki mają uczestnicy.",
    audience: [...organisationAudience, "PARENT"],
    adjustToStatute: true,
    legal: legalBasis(["PO", "art. 105 ust. 1–2"]),
    keywords: ["świetlica", "regulamin", "odbiór dziecka"],
    fields: [
      szkola,
      rok,
      templateField("godziny", "Godziny pracy świetlicy"),
      templateField("kontakt", "Kontakt ze świetlicą"),
      optionalTemplateField("dodatkowe", "Postanowienia dodatkowe", "textarea"),
    ],
    body: markup`
      # REGULAMIN ŚWIETLICY SZKOLNEJ
      {{szkola}} — rok szkolny {{rok}}

      ## 1. Cele
      Świetlica zapewnia uczniom opiekę i zajęcia dostosowane do ich wieku i potrzeb: pomoc w nauce,
        rozwijanie zainteresowań, ruch i odpoczynek.

      ## 2. Uczestnicy
      Ze świetlicy korzystają uczniowie, którzy pozostają w szkole dłużej ze względu na czas pracy
        rodziców (na ich wniosek), dojazd do szkoły lub inne okoliczności wymagające opieki.

      ## 3. Organizacja
      - Godziny pracy świetlicy: {{godziny}}.
      - Uczeń przychodzi do świetlicy od razu po lekcjach i zgłasza wychowawcy świetlicy każde wyjście.
      - Dziecko odbiera rodzic lub osoba, którą rodzic pisemnie upoważnił. Samodzielnie dziecko wychodzi
        tylko na podstawie pisemnego oświadczenia rodzica.

      ## 4. Prawa i obowiązki uczestnika
      - Uczestnik ma prawo do bezpiecznej opieki, życzliwego traktowania, pomocy w nauce i odpoczynku.
      - Uczestnik ma obowiązek przestrzegać zasad bezpieczeństwa, słuchać poleceń wychowawcy świetlicy,
        szanować innych i wspólne rzeczy.

      ## 5. Współpraca z rodzicami
      O ważnych sprawach dotyczących dziecka wychowawca świetlicy informuje rodziców niezwłocznie.
        Kontakt ze świetlicą: {{kontakt}}

      ## 6. Postanowienia dodatkowe
      {{dodatkowe}}

      ${directorApprovalSignature}
    `,
  },
  {
    id: "regulamin-biblioteki",
    group: "regulaminy",
    title: "Regulamin biblioteki szkolnej",
    description:
      "Ile książek i na jak długo można wypożyczyć, kiedy się je oddaje i co zrobić, gdy książka się zgubi lub zniszczy.",
    audience: [...organisationAudience, "STUDENT"],
    adjustToStatute: true,
    keywords: ["biblioteka", "wypożyczenia", "podręczniki"],
    fields: [
      szkola,
      rok,
      templateField("godziny", "Godziny pracy biblioteki"),
      templateField("limit", "Liczba książek do wypożyczenia jednocześnie", "number"),
      templateField("okres", "Okres wypożyczenia"),
    ],
    body: markup`
      # REGULAMIN BIBLIOTEKI SZKOLNEJ
      {{szkola}} — rok szkolny {{rok}}

      - Z biblioteki mogą korzystać uczniowie, ich rodzice, nauczyciele i inni pracownicy szkoły.
      - Godziny pracy biblioteki: {{godziny}}.
      - Jednocześnie można wypożyczyć do {{limit}} książek (okres wypożyczenia: {{okres}}). Termin zwrotu
        można przedłużyć, jeśli na książkę nie czeka inny czytelnik.
      - Książkę zgubioną lub zniszczoną zastępuje się takim samym albo innym tytułem, uzgodnionym
        z nauczycielem bibliotekarzem.
      - Wszystkie książki oddaje się przed końcem roku szkolnego. Uczeń, który odchodzi ze szkoły
        wcześniej, rozlicza się z biblioteką przed odejściem.
      - Podręczniki wypożycza się na odrębnych zasadach.

      ${directorApprovalSignature}
    `,
  },
  {
    id: "regulamin-telefonow",
    group: "regulaminy",
    title: "Zasady korzystania z telefonów komórkowych i urządzeń elektronicznych",
    description:
      "Od 1 września 2026 r. statut określa warunki korzystania z telefonów w szkole albo zakaz. Ten dokument przedstawia je uczniom i rodzicom.",
    audience: [...organisationAudience, "STUDENT", "PARENT"],
    adjustToStatute: true,
    legal: legalBasis(
      "Warunki korzystania przez uczniów z telefonów komórkowych i innych urządzeń elektronicznych na terenie szkoły albo zakaz korzystania z nich określa statut.",
      ["PO", "art. 98 ust. 1 pkt 17a"],
    ),
    keywords: ["telefony", "smartfony", "higiena cyfrowa", "zakaz telefonów"],
    fields: [
      szkola,
      selectTemplateField("zasada", "Przyjęta zasada", [
        "zakaz korzystania z telefonów w czasie zajęć i przerw",
        "korzystanie wyłącznie za zgodą nauczyciela do celów edukacyjnych",
        "korzystanie w wyznaczonych miejscach i czasie",
      ]),
      templateField("przechowywanie", "Sposób przechowywania urządzeń"),
      templateField("kontakt", "Kontakt z rodzicem w pilnej sprawie"),
      templateField("wyjatki", "Wyjątki (np. zalecenia zdrowotne)", "textarea"),
      templateField("konsekwencje", "Postępowanie przy naruszeniu zasad", "textarea"),
    ],
    body: markup`
      # ZASADY KORZYSTANIA Z TELEFONÓW I URZĄDZEŃ ELEKTRONICZNYCH
      {{szkola}}

      ## 1. Zasada ogólna
      W szkole obowiązuje następująca zasada: {{zasada}}.

      ## 2. Przechowywanie
      Sposób przechowywania urządzeń: {{przechowywanie}}

      ## 3. Kontakt z rodzicem
      W pilnej sprawie szkoła umożliwia uczniowi kontakt z rodzicem: {{kontakt}}

      ## 4. Wyjątki
      {{wyjatki}}

      ## 5. Naruszenie zasad
      {{konsekwencje}}

      Zasady wynikają ze statutu szkoły. Służą bezpieczeństwu, skupieniu na nauce i higienie cyfrowej.

      ${directorApprovalSignature}
    `,
  },
  {
    id: "regulamin-pracowni",
    group: "regulaminy",
    title: "Regulamin pracowni przedmiotowej",
    description: "Bezpieczna praca w pracowni komputerowej, chemicznej, fizycznej lub technicznej.",
    audience: [...organisationAudience, "STUDENT"],
    adjustToStatute: true,
    keywords: ["pracownia", "BHP", "komputery", "chemia"],
    fields: [
      szkola,
      templateField("pracownia", "Nazwa pracowni"),
      templateField("opiekun", "Opiekun pracowni"),
      templateField("szczegolne", "Szczególne zasady bezpieczeństwa w tej pracowni", "textarea"),
    ],
    body: markup`
      # REGULAMIN PRACOWNI: {{pracownia}}
      {{szkola}}

      - Uczniowie przebywają w pracowni tylko pod opieką nauczyciela.
      - Każdy zajmuje wyznaczone miejsce i korzysta ze sprzętu zgodnie z instrukcją i poleceniami
        nauczyciela.
      - Każdą usterkę, skaleczenie lub zagrożenie uczeń zgłasza nauczycielowi od razu.
      - W pracowni nie wolno jeść ani pić, chyba że nauczyciel zdecyduje inaczej.
      - Po zajęciach każdy porządkuje swoje miejsce pracy.

      ## Szczególne zasady bezpieczeństwa
      {{szczegolne}}

      ::podpis Opiekun pracowni: {{opiekun}}
      ${directorApprovalSignature}
    `,
  },
];
