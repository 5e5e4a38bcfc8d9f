import { useEffect, useRef, useState } from "react";
import { ErrorNotice } from "../../core/kit/ErrorNotice";
import { Modal } from "../../core/kit/Modal";
import { StatusBadge } from "../../core/kit/StatusBadge";
import { teachingStaffRoles } from "../../core/school/roles";
import { useSchool } from "../../core/school/SchoolContext";
import { RecordActions } from "./RecordActions";
import { type RecordDecision, RecordDecisionDialog } from "./RecordDecisionDialog";
import { RecordFieldList } from "./RecordFieldList";
import { RecordHistoryDialog } from "./RecordHistoryDialog";
import { extrasOf } from "./recordExtras";
import { recordFields } from "./recordFields";
import { type RecordKindKey, recordKinds } from "./recordKinds";
import { firstText, shownStatus } from "./recordText";
import type { RecordRevision, SchoolRecord } from "./schoolRecord";
import { findLinkedRecord, type LinkedRecords } from "./useLinkedRecords";
import "./RecordDetailDialog.css";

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
  /** Opens the additional dialog that some kinds have. */
  onOpenDialog: () => void;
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
    onOpenDialog,
    onDecided,
  } = props;
  const { data, classId, studentId, version } = record;
  const { b } = useSchool();
  const { Notice, AboveFields, BelowFields } = extrasOf(kind);
  const name = firstText(data.title, findLinkedRecord(record, linked)?.data.title);
  const [history, setHistory] = useState<RecordRevision[]>();
  // Keeps the record's version that the user saw when they started the decision.
  const [decision, setDecision] = useState<{ action: RecordDecision; record: SchoolRecord }>();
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
            <StatusBadge value={shownStatus(record)} />
            <span>{`Wersja ${version}`}</span>
            {classId && (
              <span translate="no">{b.classes.find(({ id }) => id === classId)?.name}</span>
            )}
            {studentId && (
              <span translate="no">{b.students.find(({ id }) => id === studentId)?.name}</span>
            )}
          </p>
          {Notice && <Notice record={record} />}
          <ErrorNotice error={error} />
          {AboveFields && <AboveFields record={record} />}
          <RecordFieldList
            fields={recordFields[kind].filter(({ forTeachers }) => isTeacher || !forTeachers)}
            data={data}
            linked={linked}
            showsMain
          />
          {BelowFields && <BelowFields record={record} />}
        </div>
        <footer className="modal-foot">
          <RecordActions
            kind={kind}
            record={record}
            onError={onError}
            onEdit={onEdit}
            onOpenDialog={onOpenDialog}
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
