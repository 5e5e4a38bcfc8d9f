/*
 * Defines planning documents: a test timetable, a duty roster, and outlines of the yearly work
 * plan and of the school's educational and preventive programme. Two layouts are used. The
 * schedules ask for a few short answers and print a table with blank rows to fill in by hand or
 * later, while the plans ask for long texts and print each under its own heading. The work plan
 * combines both and ends with a blank table. The array joins the other groups in templates.ts,
 * after the procedures and before the notices.
 */
import { legalBasis } from "../legalBasis";
import { markup } from "../markup";
import { commonTemplateFields, optionalTemplateField, templateField } from "../templateFields";
import type { TemplateRecord } from "../templatesOf";
import { directorApprovalSignature, organisationAudience } from "./organisationParts";

/**
 * The test timetable is the one document here for a single class, so it alone uses klasa, and it
 * asks for okres instead of the school year. The other three print rok. As shared field objects,
 * all three constants are listed by key in the outline but get no detailed line there.
 */
const { szkola, rok, klasa } = commonTemplateFields;

/**
 * Blank table rows must have as many cells as the header. Five bars enclose four cells, as under
 * "Data | Przedmiot | Zakres | Nauczyciel", and the roster with seven columns needs eight bars. A
 * new column has to be added to every row, or mistakesIn reports rows of different widths.
 * Signatures differ on purpose of the text: the roster ends with the director's line, the
 * programme names the chairs of the two councils, and the other two have none. A legal reference
 * is one pair, so "art. 26 ust. 1–2 i art. 84 ust. 2" makes one law line.
 */
export const schedulesAndPlans: readonly TemplateRecord[] = [
  {
    id: "harmonogram-sprawdzianow",
    group: "harmonogramy",
    title: "Harmonogram sprawdzianów i prac klasowych",
    description:
      "Plan sprawdzianów jednej klasy na tydzień lub miesiąc, w granicach, które określa statut.",
    audience: [...organisationAudience, "HOMEROOM", "STUDENT", "PARENT"],
    adjustToStatute: true,
    messageReady: true,
    keywords: ["sprawdziany", "prace klasowe", "terminarz"],
    fields: [
      szkola,
      klasa,
      templateField("okres", "Okres"),
      templateField("limit", "Limit sprawdzianów (zgodnie ze statutem)"),
    ],
    body: markup`
      # HARMONOGRAM SPRAWDZIANÓW
      {{szkola}}, klasa {{klasa}}, okres: {{okres}}
      Limit sprawdzianów według statutu: {{limit}}

      | Data | Przedmiot | Zakres | Nauczyciel |
      | | | | |
      | | | | |
      | | | | |
      | | | | |
      | | | | |
    `,
  },
  {
    id: "harmonogram-dyzurow",
    group: "harmonogramy",
    title: "Harmonogram dyżurów nauczycieli",
    description:
      "Tabela dyżurów na przerwach, którą dołącza się do zarządzenia dyrektora w sprawie dyżurów.",
    audience: organisationAudience,
    adjustToStatute: true,
    keywords: ["dyżury", "przerwy", "harmonogram"],
    fields: [szkola, rok, templateField("od", "Obowiązuje od", "date")],
    body: markup`
      # HARMONOGRAM DYŻURÓW NAUCZYCIELI
      {{szkola}} — rok szkolny {{rok}}, obowiązuje od {{od}}

      | Przerwa | Miejsce | Poniedziałek | Wtorek | Środa | Czwartek | Piątek |
      | | | | | | | |
      | | | | | | | |
      | | | | | | | |
      | | | | | | | |

      ${directorApprovalSignature}
    `,
  },
  {
    id: "plan-pracy-szkoly",
    group: "plany",
    title: "Plan pracy szkoły — konspekt",
    description:
      "Układ planu na cały rok: priorytety, zadania dydaktyczne, wychowawcze i opiekuńcze, terminy i osoby odpowiedzialne.",
    audience: organisationAudience,
    adjustToStatute: true,
    legal: legalBasis(
      "Plan pracy szkoły zatwierdza rada pedagogiczna po zaopiniowaniu przez radę szkoły, jeżeli rada szkoły działa.",
      ["PO", "art. 70 ust. 1 pkt 1"],
    ),
    keywords: ["plan pracy", "priorytety", "kierunki polityki oświatowej"],
    fields: [
      szkola,
      rok,
      templateField("priorytety", "Priorytety i kierunki pracy", "textarea"),
      templateField("dydaktyka", "Zadania dydaktyczne", "textarea"),
      templateField("wychowanie", "Zadania wychowawcze i profilaktyczne", "textarea"),
      templateField("opieka", "Zadania opiekuńcze i bezpieczeństwo", "textarea"),
      optionalTemplateField("wspolpraca", "Współpraca z rodzicami i środowiskiem", "textarea"),
    ],
    body: markup`
      # PLAN PRACY SZKOŁY
      {{szkola}} — rok szkolny {{rok}}

      ## Priorytety
      {{priorytety}}

      ## Zadania dydaktyczne
      {{dydaktyka}}

      ## Zadania wychowawcze i profilaktyczne
      {{wychowanie}}

      ## Zadania opiekuńcze i bezpieczeństwo
      {{opieka}}

      ## Współpraca z rodzicami i środowiskiem
      {{wspolpraca}}

      | Zadanie | Termin | Odpowiedzialni | Sposób realizacji |
      | | | | |
      | | | | |
      | | | | |
    `,
  },
  {
    id: "program-wychowawczo-profilaktyczny-konspekt",
    group: "plany",
    title: "Program wychowawczo-profilaktyczny — konspekt",
    description:
      "Układ programu opartego na corocznej diagnozie potrzeb oraz czynników chroniących i czynników ryzyka, także w korzystaniu z technologii.",
    audience: organisationAudience,
    adjustToStatute: true,
    legal: legalBasis("Program uchwala rada rodziców w porozumieniu z radą pedagogiczną.", [
      "PO",
      "art. 26 ust. 1–2 i art. 84 ust. 2",
    ]),
    keywords: ["program wychowawczo-profilaktyczny", "diagnoza", "profilaktyka", "higiena cyfrowa"],
    fields: [
      szkola,
      rok,
      templateField(
        "diagnoza",
        "Wnioski z diagnozy (czynniki chroniące i czynniki ryzyka)",
        "textarea",
      ),
      templateField("cele", "Cele wychowawcze i profilaktyczne", "textarea"),
      templateField("dzialania", "Działania dla uczniów, nauczycieli i rodziców", "textarea"),
      templateField("ewaluacja", "Sposób ewaluacji", "textarea"),
    ],
    body: markup`
      # PROGRAM WYCHOWAWCZO-PROFILAKTYCZNY
      {{szkola}} — rok szkolny {{rok}}

      ## Diagnoza potrzeb
      {{diagnoza}}

      ## Cele
      {{cele}}

      ## Działania
      {{dzialania}}

      ## Ewaluacja
      {{ewaluacja}}

      ::podpis Przewodniczący rady rodziców
      ::podpis Przewodniczący rady pedagogicznej
    `,
  },
];
