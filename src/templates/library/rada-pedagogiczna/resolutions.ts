/*
 * Defines four council resolutions: on classification results, the school's work plan, consent to
 * a classification exam and promotion despite a failed resit. Each text is assembled in the same
 * order: resolutionHeader, the subject, the legal ground, numbered sections, entryIntoForce and
 * resolutionClosing. The forms start with resolutionFields, which feeds both the header and the
 * closing, and then add what the particular decision needs.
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
import { councilAudience } from "./councilParts";

const { szkola, numer, data, rok, uczen, klasa, przedmiot } = commonTemplateFields;

/**
 * The number, school and date go into the header; the three vote counts and the chair's name go
 * into the closing. A resolution that spreads this list without using both fragments would ask for
 * values it never prints.
 */
const resolutionFields = [
  szkola,
  numer,
  data,
  templateField("glosy_za", "Głosy „za”", "number"),
  templateField("glosy_przeciw", "Głosy „przeciw”", "number"),
  templateField("glosy_wstrzymane", "Głosy wstrzymujące się", "number"),
  templateField("przewodniczacy", "Przewodniczący rady pedagogicznej"),
];

/** The resolution's subject follows in the next line and belongs to the same paragraph. */
const resolutionHeader = markup`
  # UCHWAŁA NR {{numer}}
  Rady Pedagogicznej szkoły ({{szkola}}) z dnia {{data}}
`;

/**
 * Holds the sentence without its section heading, because its number varies: it stands under § 2
 * in three resolutions and under § 3 in the promotion one, where § 2 is taken by the reasons.
 */
const entryIntoForce = "Uchwała wchodzi w życie z dniem podjęcia.";

/**
 * The claims about a simple majority and at least half the members being present are fixed
 * wording, so the counts entered must bear them out. With 20, 3 and 2 the line ends "Głosy za: 20,
 * przeciw: 3, wstrzymujące się: 2".
 */
const resolutionClosing = markup`
  Uchwałę podjęto zwykłą większością głosów w obecności co najmniej połowy członków rady. Głosy za:
    {{glosy_za}}, przeciw: {{glosy_przeciw}}, wstrzymujące się: {{glosy_wstrzymane}}.

  ::podpis Przewodniczący rady pedagogicznej: {{przewodniczacy}}
`;

/**
 * The subject must come straight after the header with no blank line, or it breaks away from the
 * sentence the header begins. The legal ground is written twice, in "legal" and in the text, so a
 * changed provision has to be updated in both. Options are worded to fit their sentences:
 * "rocznej" is in the genitive to follow "wyników klasyfikacji", and "nie wyraża zgody" gives
 * "Rada pedagogiczna nie wyraża zgody na egzamin klasyfikacyjny". One template thus serves both
 * consent and refusal. The promotion resolution has a single subject field, in line with its limit
 * to one failed subject.
 */
export const resolutions: readonly TemplateRecord[] = [
  {
    id: "uchwala-rp-klasyfikacja",
    group: "uchwaly",
    title: "Uchwała rady pedagogicznej w sprawie wyników klasyfikacji i promocji",
    description:
      "Zatwierdza wyniki klasyfikacji śródrocznej, rocznej lub końcowej. Zestawienie wyników jest jej załącznikiem.",
    audience: councilAudience,
    adjustToStatute: true,
    legal: legalBasis(["PO", "art. 70 ust. 1 pkt 2 i art. 73 ust. 1"]),
    keywords: ["uchwała", "klasyfikacja", "promocja"],
    fields: [
      ...resolutionFields,
      selectTemplateField("okres", "Klasyfikacja", ["śródrocznej", "rocznej", "końcowej"]),
      rok,
      templateField("zakres", "Zakres uchwały (np. wszystkie oddziały)"),
    ],
    body: markup`
      ${resolutionHeader}
      w sprawie wyników klasyfikacji {{okres}} i promocji uczniów w roku szkolnym {{rok}}

      Na podstawie art. 70 ust. 1 pkt 2 ustawy z dnia 14 grudnia 2016 r. – Prawo oświatowe uchwala się,
        co następuje:

      ## § 1
      Rada pedagogiczna zatwierdza wyniki klasyfikacji {{okres}} uczniów ({{zakres}}) zgodnie
        z zestawieniem, które stanowi załącznik do uchwały.

      ## § 2
      ${entryIntoForce}

      ${resolutionClosing}
    `,
  },
  {
    id: "uchwala-rp-plan-pracy",
    group: "uchwaly",
    title: "Uchwała rady pedagogicznej w sprawie zatwierdzenia planu pracy szkoły",
    description:
      "Rada zatwierdza plan po zaopiniowaniu go przez radę szkoły, jeżeli taka rada działa.",
    audience: councilAudience,
    adjustToStatute: true,
    legal: legalBasis(["PO", "art. 70 ust. 1 pkt 1"]),
    keywords: ["plan pracy", "uchwała"],
    fields: [
      ...resolutionFields,
      rok,
      optionalTemplateField("opinia", "Opinia rady szkoły (data, jeśli dotyczy)"),
    ],
    body: markup`
      ${resolutionHeader}
      w sprawie zatwierdzenia planu pracy szkoły na rok szkolny {{rok}}

      Na podstawie art. 70 ust. 1 pkt 1 ustawy z dnia 14 grudnia 2016 r. – Prawo oświatowe uchwala się,
        co następuje:

      ## § 1
      Rada pedagogiczna zatwierdza plan pracy szkoły na rok szkolny {{rok}}, który stanowi załącznik
        do uchwały. Opinia rady szkoły (jeśli dotyczy): {{opinia}}

      ## § 2
      ${entryIntoForce}

      ${resolutionClosing}
    `,
  },
  {
    id: "uchwala-rp-zgoda-egzamin-klasyfikacyjny",
    group: "uchwaly",
    title: "Uchwała rady pedagogicznej w sprawie zgody na egzamin klasyfikacyjny",
    description:
      "Dla ucznia, którego nie klasyfikowano z powodu nieusprawiedliwionych nieobecności. Rada wyraża zgodę albo jej odmawia.",
    audience: councilAudience,
    legal: legalBasis(["UOSO", "art. 44k ust. 3"], ["PO", "art. 73 ust. 1"]),
    keywords: ["egzamin klasyfikacyjny", "nieusprawiedliwione"],
    fields: [
      ...resolutionFields,
      uczen,
      klasa,
      przedmiot,
      selectTemplateField("decyzja", "Rozstrzygnięcie", ["wyraża zgodę", "nie wyraża zgody"]),
    ],
    body: markup`
      ${resolutionHeader}
      w sprawie egzaminu klasyfikacyjnego ucznia nieklasyfikowanego z powodu nieusprawiedliwionej
        nieobecności

      Na podstawie art. 44k ust. 3 ustawy z dnia 7 września 1991 r. o systemie oświaty uchwala się,
        co następuje:

      ## § 1
      Rada pedagogiczna {{decyzja}} na egzamin klasyfikacyjny ucznia (uczennicy): {{uczen}}, klasa
        {{klasa}}, z zajęć: {{przedmiot}}.

      ## § 2
      ${entryIntoForce}

      ${resolutionClosing}
    `,
  },
  {
    id: "uchwala-rp-promocja-warunkowa",
    group: "uchwaly",
    title:
      "Uchwała rady pedagogicznej w sprawie promocji ucznia, który nie zdał egzaminu poprawkowego",
    description:
      "Możliwa raz w ciągu etapu edukacyjnego i tylko przy jednych zajęciach, które są realizowane także w następnej klasie.",
    audience: councilAudience,
    legal: legalBasis(["UOSO", "art. 44m ust. 6"]),
    keywords: ["promocja warunkowa", "egzamin poprawkowy"],
    fields: [
      ...resolutionFields,
      uczen,
      klasa,
      przedmiot,
      templateField("uzasadnienie", "Uzasadnienie (możliwości edukacyjne ucznia)", "textarea"),
    ],
    body: markup`
      ${resolutionHeader}
      w sprawie promocji ucznia do klasy programowo wyższej

      Na podstawie art. 44m ust. 6 ustawy z dnia 7 września 1991 r. o systemie oświaty uchwala się,
        co następuje:

      ## § 1
      Uwzględniając możliwości edukacyjne ucznia, rada pedagogiczna promuje do klasy programowo wyższej
        ucznia (uczennicę): {{uczen}}, klasa {{klasa}}, mimo niezdanego egzaminu poprawkowego z zajęć:
        {{przedmiot}}. Zajęcia te są realizowane w klasie programowo wyższej.

      ## § 2
      Uzasadnienie: {{uzasadnienie}}

      ## § 3
      ${entryIntoForce}

      ${resolutionClosing}
    `,
  },
];
