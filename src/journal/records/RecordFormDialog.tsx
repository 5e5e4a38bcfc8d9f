import { useState } from "react";
import { apiPath } from "../../core/api/apiPath";
import { apiSend } from "../../core/api/client";
import { tabStorage } from "../../core/api/tabStorage";
import { CheckField } from "../../core/forms/CheckField";
import { Field } from "../../core/forms/Field";
import { FormDialog } from "../../core/forms/FormDialog";
import { FormFields } from "../../core/forms/FormFields";
import type { FormReader } from "../../core/forms/formReader";
import { namedChoices, withStored } from "../../core/forms/Options";
import { unknownEntry } from "../../core/forms/unknownEntry";
import { ErrorNotice } from "../../core/kit/ErrorNotice";
import { Icon } from "../../core/kit/Icon";
import { useWrite } from "../../core/loading/useWrite";
import { useSchool } from "../../core/school/SchoolContext";
import { ConsentNote } from "./ConsentNote";
import { isRecordOf } from "./isRecordOf";
import { MaterialQuestionEditor } from "./MaterialQuestionEditor";
import { RecordField } from "./RecordField";
import type { RecordStart } from "./recordDefaults";
import { recordFields } from "./recordFields";
import { type RecordKindKey, recordKinds } from "./recordKinds";
import { isConfidential } from "./recordRights";
import type { MaterialQuestion } from "./recordRules";
import type { RecordData, SchoolRecord } from "./schoolRecord";
import { useLinkedRecords } from "./useLinkedRecords";
import { readPendingAssignment } from "./vocabulary";

interface RecordFormDialogProps {
  kind: RecordKindKey;
  /** The record to edit; undefined for a new one. */
  record?: SchoolRecord;
  start?: RecordStart;
  /** Whether to open another new form after saving; undefined where that is not offered. */
  another?: { wanted: boolean; onChange: (wanted: boolean) => void };
  /** Returns the newest loaded list. */
  records: () => readonly SchoolRecord[] | undefined;
  onClose: () => void;
  onSaved: (sent: RecordStart) => void;
}

/** Adds and edits records of every kind. */
export function RecordFormDialog(props: RecordFormDialogProps) {
  const { kind, record, another, records, onClose, onSaved } = props;
  const { b } = useSchool();
  const { singular, classScoped, studentScoped } = recordKinds[kind];
  // An announcement to the whole school has no class, so there is no class field.
  const hasClass = record ? record.classId !== "" : classScoped;
  const write = useWrite("held", { classId: record?.classId });
  const linked = useLinkedRecords(kind);
  const [handIn] = useState(() =>
    kind === "submissions" && !record
      ? readPendingAssignment(tabStorage.read("vs_assignment"), b.user.id)
      : undefined,
  );
  const start: RecordStart = handIn
    ? { classId: handIn.classId, data: { assignmentId: handIn.id } }
    : (props.start ?? {});
  const [classId, setClassId] = useState(() => {
    if (record) return record.classId;
    const asked = b.classes.find(({ id }) => id === start.classId) ?? b.classes[0];
    return asked?.id ?? "";
  });

  const pupils = b.students.filter(({ classIds }) => classIds.includes(classId));
  const stranger = (value: string) => ({ value, label: "Osoba spoza bieżącej listy" });

  async function submit(form: FormReader) {
    const saved = await write.run(
      () => {
        const data = readData(kind, form, record?.data);
        if (record) return { data, version: record.version, reason: form.text("changeReason") };
        return {
          data,
          ...(classScoped && { classId }),
          ...(studentScoped && { studentId: form.text("pupil") }),
        };
      },
      async (body) => {
        if (record) await apiSend(apiPath`/records/${kind}/${record.id}`, body, "PATCH");
        else await apiSend(apiPath`/records/${kind}`, body);
        return body;
      },
    );
    if (!saved) return;
    if (handIn) tabStorage.remove("vs_assignment");
    onSaved(saved.answer);
  }

  function close() {
    // If the server may not have the submission, keep the assignment, so that the next form hands
    // it in again.
    if (handIn && !write.pending) tabStorage.remove("vs_assignment");
    onClose();
  }

  return (
    <FormDialog
      wide
      title={record ? `Edytuj: ${singular}` : `Nowy wpis: ${singular}`}
      write={write}
      onSubmit={submit}
      onClose={close}
      keepAs={`${kind} ${record?.id ?? handIn?.id ?? "new"}`}
      edits={record !== undefined}
      hasArrived={(body) => {
        const found = records()?.filter((stored) => isRecordOf(body, stored));
        // Two pupils may have the same grade, so only the record with the same ID proves that an
        // edit was saved.
        return record ? found?.some(({ id }) => id === record.id) : found;
      }}
      marked="Sprawdź zaznaczone pola formularza."
      confidential={isConfidential(kind)}
      unknown={unknownEntry}
      rowEntry={another && { sends: another.wanted }}
      submit={{
        label: "Zapisz wpis",
        blocked: linked.loading || linked.error !== "" || (hasClass && !classId),
      }}
      option={
        another && (
          <CheckField
            form=""
            label="Po zapisaniu dodaj następną ocenę"
            checked={another.wanted}
            onChecked={another.onChange}
          />
        )
      }
    >
      {linked.error && (
        <>
          <ErrorNotice error={`Nie udało się wczytać powiązanych wpisów. ${linked.error}`} />
          <button
            type="button"
            className="button"
            disabled={write.busy || write.pending}
            onClick={linked.reload}
          >
            <Icon name="RefreshCw" size={18} />
            Wczytaj powiązania ponownie
          </button>
        </>
      )}
      {hasClass && b.classes.length === 0 && (
        <p className="note">
          Najpierw potrzebny jest przydział do klasy. Skontaktuj się z administratorem szkoły.
        </p>
      )}
      <FormFields>
        {hasClass && (
          <Field
            // Focus starts at the class: it is preselected, easy to overlook, and decides who gets
            // an event or an announcement.
            data-start={(["events", "announcements"].includes(kind) && !record) || undefined}
            name="class"
            label="Klasa"
            required
            disabled={record !== undefined}
            choices={withStored(namedChoices(b.classes), record?.classId, (value) => ({
              value,
              label: "Klasa spoza bieżącej listy",
            }))}
            value={classId}
            onValue={setClassId}
          />
        )}
        {studentScoped && (
          <Field
            name="pupil"
            label="Uczeń"
            required
            disabled={record !== undefined}
            choices={withStored(
              [{ value: "", label: "Wybierz ucznia" }, ...namedChoices(pupils)],
              record?.studentId,
              stranger,
            )}
            defaultValue={record?.studentId ?? (b.user.role === "STUDENT" ? b.user.id : "")}
            hint={
              another?.wanted && (
                <span className="keyboard-hint">Wpisz początek imienia i naciśnij Enter.</span>
              )
            }
          />
        )}
        {recordFields[kind].map((field) => (
          <RecordField
            key={field.key}
            kind={kind}
            field={field}
            record={record}
            classId={classId}
            linked={linked.loading ? undefined : (linked.data ?? {})}
            start={start.data?.[field.key]}
            isFirst={handIn && field.key === "answer"}
          />
        ))}
        {kind === "materials" && (
          <MaterialQuestionEditor initial={record?.data.questions as MaterialQuestion[]} />
        )}
        {record && (
          <Field
            name="changeReason"
            label="Powód zmiany"
            rows={2}
            required
            minLength={3}
            maxLength={500}
          />
        )}
      </FormFields>
      {kind === "consents" && (
        <ConsentNote link="Informacja o prywatności i dostawcach AI">
          Zgoda dotyczy wskazanego zakresu i informacji szkoły. Możesz ją później cofnąć, edytując
          decyzję. Brak zgody na AI nie wyłącza dostępu do dziennika ani nauki bez AI.
        </ConsentNote>
      )}
    </FormDialog>
  );
}

/** Reads the form. Data that the form does not show stays as it was. */
function readData(kind: RecordKindKey, form: FormReader, stored: RecordData = {}): RecordData {
  const data = { ...stored };
  for (const { key, type } of recordFields[kind]) {
    if (type === "checkbox") data[key] = form.checked(key);
    else data[key] = type === "number" ? form.number(key) : form.text(key);
  }
  const questions = form.text("questions");
  if (questions) data.questions = JSON.parse(questions);
  return data;
}
