import type { ComponentType } from "react";
import { Link } from "react-router";
import { AnnouncementAckReceipt } from "../../communication/announcements/AnnouncementAckReceipt";
import type { FormReader } from "../../core/forms/formReader";
import { GradeTile } from "../grades/GradeTile";
import { ConsentNote } from "./kinds/ConsentNote";
import { CurriculumTopicLinks } from "./kinds/CurriculumTopicLinks";
import { HandInButton } from "./kinds/HandInButton";
import { LessonPlanLink } from "./kinds/LessonPlanLink";
import { MaterialActions } from "./kinds/MaterialActions";
import { MaterialQuestionEditor } from "./kinds/MaterialQuestionEditor";
import { nextGradeContent } from "./kinds/nextGrade";
import { SafetyReportSource } from "./kinds/SafetyReportSource";
import { SendAsAssignmentDialog } from "./kinds/SendAsAssignmentDialog";
import { SubmissionFeedback } from "./kinds/SubmissionFeedback";
import { startedSubmission } from "./kinds/startedSubmission";
import { RecordAuthor } from "./RecordAuthor";
import type { RecordContent, StartedRecord } from "./recordDefaults";
import type { RecordKindKey } from "./recordKinds";
import type { RecordStatus } from "./recordTransitions";
import type { RecordData, SchoolRecord } from "./schoolRecord";

interface RecordProps {
  record: SchoolRecord;
}

interface RecordActionsProps extends RecordProps {
  onError: (error: string) => void;
  onOpenDialog: () => void;
}

/** What a kind can add to the page and the dialogs that all kinds share. */
interface RecordExtras {
  /** Another way to add records, beside the page's own button. */
  AddLink?: ComponentType;
  /** In each row of the list, instead of the kind's icon. */
  Tile?: ComponentType<RecordProps>;

  /** In the details, under the record's status. */
  Notice?: ComponentType<RecordProps>;
  /** In the details, above the fields. */
  AboveFields?: ComponentType<RecordProps>;
  /** In the details, below the fields. */
  BelowFields?: ComponentType<RecordProps>;
  /** Whether the details offer the record as a PDF file. */
  hasPdf?: true;
  /** Additional buttons in the details. */
  Actions?: ComponentType<RecordActionsProps>;
  /** The dialog that these buttons can open in place of the details. */
  Dialog?: ComponentType<RecordProps & { onClose: (notice?: string) => void }>;
  /** What the form of a decision asks for, by the status that it sets. */
  decisions?: Partial<Record<RecordStatus, DecisionForm>>;

  /**
   * The form's focus starts at the class: it is preselected, easy to overlook, and decides who gets
   * the record.
   */
  focusesClass?: true;
  /** Additional fields of the form. */
  FormFields?: ComponentType<{ record?: SchoolRecord }>;
  /** Reads the values of `FormFields`. */
  readFormFields?: (form: FormReader) => RecordData;
  /** Below the form's fields. */
  FormNote?: ComponentType;
  /** What the next new form starts with after this one was saved. */
  contentAfter?: (saved: RecordContent) => RecordContent;
  /** A new record that the user has started on another screen. Its form opens with this page. */
  startedElsewhere?: {
    read: (userId: string) => StartedRecord | undefined;
    forget: () => void;
  };
}

export interface DecisionForm {
  /** The label of the comment. */
  comment: string;
  isRequired?: true;
  minLength?: number;
  hasScore?: true;
}

const extras: Partial<Record<RecordKindKey, RecordExtras>> = {
  lessons: { hasPdf: true, AboveFields: LessonPlanLink },
  grades: {
    Tile: ({ record }) => <GradeTile value={String(record.data.value)} />,
    hasPdf: true,
    contentAfter: nextGradeContent,
  },
  attendance: {
    AddLink: () => (
      <Link className="button" to="/app/attendance-session">
        Sprawdź obecność klasy
      </Link>
    ),
  },
  assignments: { Actions: HandInButton },
  submissions: {
    BelowFields: SubmissionFeedback,
    decisions: {
      REVIEWED: { comment: "Informacja zwrotna dla ucznia", isRequired: true, hasScore: true },
    },
    startedElsewhere: startedSubmission,
  },
  materials: {
    hasPdf: true,
    Actions: MaterialActions,
    Dialog: SendAsAssignmentDialog,
    FormFields: MaterialQuestionEditor,
    readFormFields: (form) => ({ questions: JSON.parse(form.text("questions")) }),
  },
  events: { focusesClass: true },
  announcements: {
    Notice: ({ record }) => <AnnouncementAckReceipt recordId={record.id} />,
    focusesClass: true,
  },
  projects: { hasPdf: true },
  consents: {
    Notice: () => (
      <ConsentNote link="Pełna informacja o prywatności">
        Zgoda „Asystent AI — informacja o modelach” dotyczy rozmowy z lokalnym modelem oraz, po
        włączeniu przez właściciela, z OpenAI lub Anthropic. Przekazywane jest pytanie, rola i nazwa
        ekranu. Nie wpisuj danych osobowych. Brak lub cofnięcie tej zgody wyłącza asystenta dziecka;
        nauka bez AI działa nadal. Oceny odpowiedzi to zbiorcze liczniki, bez przekazywania treści w
        zgłoszeniach.
      </ConsentNote>
    ),
    FormNote: () => (
      <ConsentNote link="Informacja o prywatności i dostawcach AI">
        Zgoda dotyczy wskazanego zakresu i informacji szkoły. Możesz ją później cofnąć, edytując
        decyzję. Brak zgody na AI nie wyłącza dostępu do dziennika ani nauki bez AI.
      </ConsentNote>
    ),
  },
  tickets: { Notice: ({ record }) => <RecordAuthor kind="tickets" record={record} /> },
  safety: {
    Notice: SafetyReportSource,
    decisions: {
      IN_PROGRESS: { comment: "Podjęte działania" },
      RESOLVED: { comment: "Podjęte działania", isRequired: true, minLength: 10 },
    },
  },
  curriculum: { hasPdf: true, AboveFields: CurriculumTopicLinks },
};

export const extrasOf = (kind: RecordKindKey): RecordExtras => extras[kind] ?? {};
