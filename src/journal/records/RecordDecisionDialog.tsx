import { apiPath } from "../../core/api/apiPath";
import { apiSend } from "../../core/api/client";
import { Field } from "../../core/forms/Field";
import { FormDialog, type UnknownOutcome } from "../../core/forms/FormDialog";
import { FormFields } from "../../core/forms/FormFields";
import type { FormReader } from "../../core/forms/formReader";
import { statusLabels } from "../../core/kit/StatusBadge";
import { useWrite } from "../../core/loading/useWrite";
import { ownEntry } from "../../core/text/ownEntry";
import { type DecisionForm, extrasOf } from "./recordExtras";
import { type RecordKindKey, recordKinds } from "./recordKinds";
import { firstText } from "./recordText";
import type { RecordStatus } from "./recordTransitions";
import type { SchoolRecord } from "./schoolRecord";

export type RecordDecision = RecordStatus | "ARCHIVE";

const unknownOutcome: UnknownOutcome = {
  text: "Decyzja mogła zostać zapisana. Ponów ją bez zmiany treści.",
  leave: "Sprawdź aktualną listę",
  refusal: "Ponów tę samą decyzję albo zamknij formularz przyciskiem sprawdzenia aktualnej listy.",
};

const plainDecision: DecisionForm = { comment: "Komentarz do decyzji" };

interface RecordDecisionDialogProps {
  kind: RecordKindKey;
  record: SchoolRecord;
  /** Returns the newest loaded list. */
  records: () => readonly SchoolRecord[] | undefined;
  action: RecordDecision;
  /** The record's title; empty if it has none. */
  name: string;
  onClose: () => void;
  onSaved: () => void;
}

/** Confirms a change of a record's status, or archives it. */
export function RecordDecisionDialog(props: RecordDecisionDialogProps) {
  const { kind, record, records, action, name, onClose, onSaved } = props;
  const { id, version, data } = record;
  const write = useWrite("lockUntilKnown", { classId: record.classId });
  const archiving = action === "ARCHIVE";
  const { comment, isRequired, minLength, hasScore } =
    (action !== "ARCHIVE" && extrasOf(kind).decisions?.[action]) || plainDecision;

  async function submit(form: FormReader) {
    const saved = archiving
      ? await write.run(
          () => ({ version, reason: form.text("reason") }),
          (body) => apiSend(apiPath`/records/${kind}/${id}`, body, "DELETE"),
        )
      : await write.run(
          () => ({
            version,
            status: action,
            comment: form.text("comment"),
            ...(hasScore && { score: form.number("score") }),
          }),
          (body) => apiSend(apiPath`/records/${kind}/${id}/transition`, body),
        );
    if (saved) onSaved();
  }

  return (
    <FormDialog
      title={
        archiving ? "Archiwizuj wpis" : (ownEntry(statusLabels, action) ?? "Potwierdź decyzję")
      }
      write={write}
      onSubmit={submit}
      onClose={onClose}
      draftKey={`${action} ${id}`}
      // `detectsConflicts`, because the record may change while the user writes: a pupil may hand
      // in a new version, and the typed feedback is still needed for it.
      detectsConflicts
      findSaved={() => {
        const list = records();
        const stored = list?.find((one) => one.id === id);
        return archiving ? list && !stored : stored?.status === action;
      }}
      confidential={recordKinds[kind].noDrafts}
      unknown={unknownOutcome}
      submit={{
        label: "Potwierdź decyzję",
        icon: archiving ? "Archive" : "CheckCircle2",
        danger: archiving,
      }}
    >
      <p className="muted">
        <span translate={name ? "no" : undefined}>
          {name || firstText(data.subject, "Wybrany wpis")}
        </span>
        {" · "}
        {`wersja ${version}`}
      </p>
      {archiving && (
        <p className="note">
          Wpis zostanie ukryty z bieżącej listy. Jego historia pozostanie w szkole.
        </p>
      )}
      <FormFields>
        {archiving ? (
          <Field
            name="reason"
            label="Powód archiwizacji"
            rows={3}
            required
            minLength={5}
            maxLength={500}
          />
        ) : (
          <Field
            name="comment"
            label={comment}
            rows={4}
            required={isRequired}
            minLength={minLength}
            maxLength={3000}
          />
        )}
        {hasScore && (
          <Field
            name="score"
            label="Liczba punktów"
            type="number"
            required
            min={0}
            max={1000}
            step="any"
          />
        )}
      </FormFields>
    </FormDialog>
  );
}
