/*
 * Builds the records for three kinds of exam minutes signed by a commission: the classification
 * exam, the resit and the test held after objections to a grade. The first two take their form
 * fields from examFields and the middle of their text from examRecord, while the third spells out
 * both, since it records a separate result and has no oral part. The shared pieces are
 * interpolated once, when the module loads; names in double braces stay in the text as
 * placeholders for the form's values.
 */
import { legalBasis } from "../legalBasis";
import { markup } from "../markup";
import { commonTemplateFields, optionalTemplateField, templateField } from "../templateFields";
import type { TemplateRecord } from "../templatesOf";
import { councilAudience } from "./councilParts";

const { szkola, przedmiot, uczen, klasa } = commonTemplateFields;

/**
 * The argument changes only the label of the tasks field. Its id stays "zadania", so {{zadania}}
 * in examRecord fits both exams: one form shows the longer label listing written, oral and
 * practical tasks, the other just "Zadania egzaminacyjne". Each call returns a new array.
 */
const examFields = (tasks: string) => [
  szkola,
  przedmiot,
  templateField("komisja", "Imiona i nazwiska członków komisji", "textarea"),
  templateField("termin", "Termin egzaminu", "date"),
  uczen,
  klasa,
  templateField("zadania", tasks, "textarea"),
  optionalTemplateField(
    "ustne",
    "Zwięzła informacja o odpowiedziach ustnych lub zadaniu praktycznym",
    "textarea",
  ),
  templateField("ocena", "Ustalona ocena klasyfikacyjna"),
];

/**
 * Leaves out the school, the title and the signatures, which each body adds around it. A
 * placeholder added here needs a matching field in examFields, or both exams lose the link between
 * form and text.
 */
const examRecord = markup`
  | Pozycja | Dane |
  | Zajęcia edukacyjne | {{przedmiot}} |
  | Uczeń | {{uczen}}, klasa {{klasa}} |
  | Termin egzaminu | {{termin}} |
  | Skład komisji | {{komisja}} |

  ## Zadania egzaminacyjne
  {{zadania}}

  ## Informacja o odpowiedziach ustnych lub wykonaniu zadania praktycznego
  {{ustne}}

  ## Ustalona ocena klasyfikacyjna
  {{ocena}}

  Załączniki: pisemne prace ucznia.
`;

/**
 * Goes to legalBasis as a leading plain string, ahead of the pairs of act and provision.
 */
const annexNote = "Protokół egzaminu stanowi załącznik do arkusza ocen ucznia.";

/**
 * The bodies differ mainly in who signs: the resit adds a line for the examining teacher between
 * the chair and the member. The test after objections asks for both "wynik" and "ocena", because
 * the result of the test and the yearly grade set from it are printed under separate headings.
 */
export const exams: readonly TemplateRecord[] = [
  {
    id: "protokol-egzaminu-klasyfikacyjnego",
    group: "protokoly",
    title: "Protokół egzaminu klasyfikacyjnego",
    description:
      "Zawiera wszystko, czego wymaga rozporządzenie. Dołącza się do niego pisemne prace ucznia i informację o odpowiedziach ustnych.",
    audience: councilAudience,
    legal: legalBasis(annexNote, ["OCENIANIE", "§ 15 ust. 10–11"]),
    keywords: ["egzamin klasyfikacyjny", "protokół", "komisja"],
    fields: examFields("Zadania egzaminacyjne (pisemne, ustne, praktyczne)"),
    body: markup`
      {{szkola}}

      # PROTOKÓŁ EGZAMINU KLASYFIKACYJNEGO
      ${examRecord}
      ::podpis Przewodniczący komisji
      ::podpis Członek komisji
    `,
  },
  {
    id: "protokol-egzaminu-poprawkowego",
    group: "protokoly",
    title: "Protokół egzaminu poprawkowego",
    description:
      "Z części pisemnej i ustnej egzaminu albo z zadań praktycznych, z oceną ustaloną przez komisję.",
    audience: councilAudience,
    legal: legalBasis(annexNote, ["OCENIANIE", "§ 16 ust. 7–8"]),
    keywords: ["egzamin poprawkowy", "protokół"],
    fields: examFields("Zadania egzaminacyjne"),
    body: markup`
      {{szkola}}

      # PROTOKÓŁ EGZAMINU POPRAWKOWEGO
      ${examRecord}
      ::podpis Przewodniczący komisji
      ::podpis Nauczyciel egzaminujący
      ::podpis Członek komisji
    `,
  },
  {
    id: "protokol-sprawdzianu-zastrzezenia",
    group: "protokoly",
    title: "Protokół sprawdzianu wiadomości i umiejętności po zgłoszeniu zastrzeżeń",
    description:
      "Komisja przeprowadza sprawdzian w ciągu 5 dni od zgłoszenia zastrzeżeń. Ustalona ocena nie może być niższa od wcześniejszej.",
    audience: councilAudience,
    legal: legalBasis(["UOSO", "art. 44n ust. 4–5"], ["OCENIANIE", "§ 17"]),
    keywords: ["zastrzeżenia", "sprawdzian", "komisja"],
    fields: [
      szkola,
      przedmiot,
      templateField("komisja", "Skład komisji", "textarea"),
      templateField("termin", "Termin sprawdzianu", "date"),
      uczen,
      klasa,
      templateField("zadania", "Zadania sprawdzające", "textarea"),
      templateField("wynik", "Wynik sprawdzianu"),
      templateField("ocena", "Ustalona roczna ocena klasyfikacyjna"),
    ],
    body: markup`
      {{szkola}}

      # PROTOKÓŁ SPRAWDZIANU WIADOMOŚCI I UMIEJĘTNOŚCI
      | Pozycja | Dane |
      | Zajęcia edukacyjne | {{przedmiot}} |
      | Uczeń | {{uczen}}, klasa {{klasa}} |
      | Termin sprawdzianu | {{termin}} |
      | Skład komisji | {{komisja}} |

      ## Zadania sprawdzające
      {{zadania}}

      ## Wynik sprawdzianu
      {{wynik}}

      ## Ustalona roczna ocena klasyfikacyjna
      {{ocena}}

      ::podpis Przewodniczący komisji
      ::podpis Członek komisji
    `,
  },
];
