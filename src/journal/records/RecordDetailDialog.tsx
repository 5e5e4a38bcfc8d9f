import { useEffect, useRef, useState } from "react";
import { SafetyRecordAiEvidence } from "../../assistant/report/SafetyRecordAiEvidence";
import { AnnouncementAckReceipt } from "../../communication/announcements/AnnouncementAckReceipt";
import { ErrorNotice } from "../../core/kit/ErrorNotice";
import { Icon } from "../../core/kit/Icon";
import { Modal } from "../../core/kit/Modal";
import { StatusBadge } from "../../core/kit/StatusBadge";
import { teachingStaffRoles } from "../../core/school/roles";
import { useSchool } from "../../core/school/SchoolContext";
import { withDecimalSign } from "../../core/text/formatNumber";
import { ConsentNote } from "./ConsentNote";
import { CurriculumTopicLinks } from "./CurriculumTopicLinks";
import { LibraryLessonLink } from "./LibraryLessonLink";
import { RecordActions } from "./RecordActions";
import { type RecordAction, RecordDecisionDialog } from "./RecordDecisionDialog";
import { RecordFieldList } from "./RecordFieldList";
import { RecordHistoryDialog } from "./RecordHistoryDialog";
import { recordFields } from "./recordFields";
import { type RecordKindKey, recordKinds } from "./recordKinds";
import { firstText } from "./recordText";
import type { RecordRevision, SchoolRecord } from "./schoolRecord";
import { type LinkedRecords, recordBehind } from "./useLinkedRecords";
import "./RecordDetailDialog.css";

const staffOnly = ["answerKey", "rubric", "teacherNotes"];

/** The most important field of each kind, which is shown first. */
const leads: Partial<Record<RecordKindKey, string>> = {
  grades: "value",
  attendance: "status",
  assignments: "due",
  projects: "due",
  consents: "accepted",
};

interface RecordDetailDialogProps {
  kind: RecordKindKey;
  record: SchoolRecord;
  /** Returns the newest loaded list. */
  records: () => readonly SchoolRecord[] | undefined;
  linked?: LinkedRecords;
  /** The error of the last action, such as a download. */
  error: string;
  onError: (error: string) => void;
  onClose: () => void;
  onEdit: () => void;
  onSendAsAssignment: () => void;
  /** Called when the dialog of a decision closes, whether or not the decision was saved. */
  onDecided: (saved: boolean) => void;
}

export function RecordDetailDialog(props: RecordDetailDialogProps) {
  const {
    kind,
    record,
    records,
    linked,
    error,
    onError,
    onClose,
    onEdit,
    onSendAsAssignment,
    onDecided,
  } = props;
  const { data, classId, studentId, status, version } = record;
  const { b } = useSchool();
  const name = firstText(data.title, recordBehind(record, linked)?.data.title);
  const [history, setHistory] = useState<RecordRevision[]>();
  // Keeps the record's version that the user saw when they started the decision.
  const [decision, setDecision] = useState<{ action: RecordAction; record: SchoolRecord }>();
  const isTeacher = teachingStaffRoles.includes(b.user.role);
  const body = useRef<HTMLDivElement>(null);

  // The buttons are at the end of a long record, but the error is at its start.
  useEffect(() => {
    if (error) body.current?.querySelector("[role=alert]")?.scrollIntoView({ block: "nearest" });
  }, [error]);

  return (
    <>
      <Modal
        wide
        title={name || recordKinds[kind].singular}
        plainTitle={name !== ""}
        onClose={onClose}
      >
        <div ref={body} className="modal-body">
          <p className="record-facts">
            <StatusBadge value={status} />
            <span>{`Wersja ${version}`}</span>
            {classId && (
              <span translate="no">{b.classes.find(({ id }) => id === classId)?.name}</span>
            )}
            {studentId && (
              <span translate="no">{b.students.find(({ id }) => id === studentId)?.name}</span>
            )}
          </p>
          {kind === "announcements" && <AnnouncementAckReceipt recordId={record.id} />}
          {kind === "safety" && data.sourceMessageId && (
            <p className="muted">
              Identyfikator wiadomości <code translate="no">{data.sourceMessageId}</code>
            </p>
          )}
          {kind === "safety" && data.sourceAiAnswer && (
            <SafetyRecordAiEvidence recordId={record.id} />
          )}
          {kind === "consents" && (
            <ConsentNote link="Pełna informacja o prywatności">
              Zgoda „Asystent AI — informacja o modelach” dotyczy rozmowy z lokalnym modelem oraz,
              po włączeniu przez właściciela, z OpenAI lub Anthropic. Przekazywane jest pytanie,
              rola i nazwa ekranu. Nie wpisuj danych osobowych. Brak lub cofnięcie tej zgody wyłącza
              asystenta dziecka; nauka bez AI działa nadal. Oceny odpowiedzi to zbiorcze liczniki,
              bez przekazywania treści w zgłoszeniach.
            </ConsentNote>
          )}
          <ErrorNotice error={error} />
          {kind === "curriculum" && Array.isArray(data.libraryTopics) && (
            <CurriculumTopicLinks topics={data.libraryTopics} classId={classId} />
          )}
          {kind === "lessons" && isTeacher && typeof data.libraryTopicId === "string" && (
            <p className="record-lesson">
              <Icon name="Presentation" size={18} />
              <LibraryLessonLink topicId={data.libraryTopicId} classId={classId}>
                Scenariusz lekcji
              </LibraryLessonLink>
            </p>
          )}
          <RecordFieldList
            kind={kind}
            fields={recordFields[kind].filter(({ key }) => isTeacher || !staffOnly.includes(key))}
            data={data}
            linked={linked}
            lead={leads[kind]}
          />
          {data.feedback && (
            <section className="record-feedback">
              <h3>Informacja zwrotna</h3>
              <p className="written" translate="no">
                {data.feedback}
              </p>
              <b>{`${withDecimalSign(data.score ?? "—")} pkt`}</b>
            </section>
          )}
        </div>
        <footer className="modal-foot">
          <RecordActions
            kind={kind}
            record={record}
            onError={onError}
            onEdit={onEdit}
            onSendAsAssignment={onSendAsAssignment}
            onHistory={setHistory}
            onDecide={(action) => setDecision({ action, record })}
          />
        </footer>
      </Modal>
      {history && (
        <RecordHistoryDialog
          kind={kind}
          revisions={history}
          linked={linked}
          onClose={() => setHistory(undefined)}
        />
      )}
      {decision && (
        <RecordDecisionDialog
          {...decision}
          records={records}
          name={name}
          kind={kind}
          onClose={() => onDecided(false)}
          onSaved={() => onDecided(true)}
        />
      )}
    </>
  );
}
