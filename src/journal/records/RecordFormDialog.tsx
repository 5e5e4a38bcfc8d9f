import { useState } from "react";
import { apiPath } from "../../core/api/apiPath";
import { apiSend } from "../../core/api/client";
import { Field } from "../../core/forms/Field";
import { FormDialog } from "../../core/forms/FormDialog";
import { FormFields } from "../../core/forms/FormFields";
import type { FormReader } from "../../core/forms/formReader";
import { namedChoices, withStored } from "../../core/forms/Options";
import { unknownOutcomeTexts } from "../../core/forms/unknownOutcomeTexts";
import { ErrorNotice } from "../../core/kit/ErrorNotice";
import { Icon } from "../../core/kit/Icon";
import { useWrite } from "../../core/loading/useWrite";
import { isFamily } from "../../core/school/roles";
import { useSchool } from "../../core/school/SchoolContext";
import { surnameFirst } from "../../core/school/surnameFirst";
import { hasSentContent } from "./hasSentContent";
import { RecordField } from "./RecordField";
import type { RecordContent } from "./recordDefaults";
import { extrasOf } from "./recordExtras";
import { recordFields } from "./recordFields";
import { type RecordKindKey, recordKinds } from "./recordKinds";
import type { RecordData, SchoolRecord } from "./schoolRecord";
import { useLinkedRecords } from "./useLinkedRecords";

interface RecordFormDialogProps {
  kind: RecordKindKey;
  /** The record to edit; undefined for a new one. */
  record?: SchoolRecord;
  initial?: RecordContent;
  /** Returns the newest loaded list. */
  records: () => readonly SchoolRecord[] | undefined;
  onClose: () => void;
  onSaved: (sent: RecordContent) => void;
}

/** Adds and edits records of every kind. */
export function RecordFormDialog(props: RecordFormDialogProps) {
  const { kind, record, records, onClose, onSaved } = props;
  const { b } = useSchool();
  const { singular, classScoped, studentScoped, noDrafts } = recordKinds[kind];
  const { startedElsewhere, focusesClass, FormNote, FormFields: FurtherFields } = extrasOf(kind);
  // An announcement to the whole school has no class, so there is no class field.
  const hasClass = record ? record.classId !== "" : classScoped;
  const write = useWrite("lockUntilKnown", { classId: record?.classId });
  const linked = useLinkedRecords(kind);
  /** A new record that the user has started on another screen. */
  const [started] = useState(() => (record ? undefined : startedElsewhere?.read(b.user.id)));
  const initial: RecordContent = (!record && (started?.initial ?? props.initial)) || {};
  const [chosenClassId, setClassId] = useState(() => {
    if (record) return record.classId;
    const preselected = b.classes.find(({ id }) => id === initial.classId) ?? b.classes[0];
    return preselected?.id ?? "";
  });
  // The user's first class may only arrive after the form has opened.
  const classId = chosenClassId || (!record && b.classes[0]?.id) || "";

  /** The lesson that the user has chosen. The entry's day follows it. */
  const [lesson, setLesson] = useState<SchoolRecord>();
  const [isCancelled, setCancelled] = useState(false);
  /** What follows from the lesson. One that is cancelled needs no substitute. */
  const followingData: RecordData = {
    day: lesson?.data.day,
    teacherId: isCancelled ? lesson?.data.teacherId : undefined,
  };

  const ofClass = b.students.filter(({ classIds }) => classIds.includes(classId));
  const pupils = isFamily(b.user.role) ? ofClass : surnameFirst(ofClass);
  const unknownPerson = (value: string) => ({ value, label: "Osoba spoza bieżącej listy" });

  const followLesson = (id: string) =>
    setLesson(linked.data?.lessonId?.find((one) => one.id === id));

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
    if (started) startedElsewhere?.forget();
    onSaved(saved.result);
  }

  function close() {
    // If the response was lost, keep the started record: its form must open again to repeat the
    // request.
    if (started && !write.pending) startedElsewhere?.forget();
    onClose();
  }

  return (
    <FormDialog
      wide
      title={record ? `Edytuj: ${singular}` : `Nowy wpis: ${singular}`}
      write={write}
      onSubmit={submit}
      onClose={close}
      draftKey={`${kind} ${record?.id ?? started?.id ?? "new"}`}
      detectsConflicts={record !== undefined}
      findSaved={(body) => {
        const found = records()?.filter((stored) => hasSentContent(body, stored));
        // Two pupils may have the same grade, so only the record with the same ID proves that an
        // edit was saved.
        return record ? found?.some(({ id }) => id === record.id) : found;
      }}
      markedFieldsHint="Sprawdź zaznaczone pola formularza."
      confidential={noDrafts}
      needsClass={hasClass && !record}
      unknown={unknownOutcomeTexts}
      submit={{
        label: "Zapisz wpis",
        blocked: linked.loading || linked.error !== "" || (hasClass && !classId),
      }}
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
      <FormFields>
        {hasClass && (
          <Field
            data-initial-focus={(focusesClass && !record) || undefined}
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
              unknownPerson,
            )}
            defaultValue={record?.studentId ?? (b.user.role === "STUDENT" ? b.user.id : "")}
          />
        )}
        {recordFields[kind].map((field) => (
          <RecordField
            key={followingData[field.key] ? `${field.key} ${lesson?.id}` : field.key}
            kind={kind}
            field={field}
            record={record}
            classId={classId}
            linked={linked.loading ? undefined : (linked.data ?? {})}
            initial={initial.data?.[field.key]}
            following={followingData[field.key]}
            onValue={field.key === "lessonId" ? followLesson : undefined}
            onChecked={field.key === "cancelled" ? setCancelled : undefined}
            getsFocus={field.key === started?.focus}
          />
        ))}
        {FurtherFields && <FurtherFields record={record} />}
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
      {FormNote && <FormNote />}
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
  return { ...data, ...extrasOf(kind).readFormFields?.(form) };
}
