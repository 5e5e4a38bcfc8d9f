import { CheckField } from "../../core/forms/CheckField";
import { Field } from "../../core/forms/Field";
import { choiceValue } from "../../core/forms/Options";
import { useSchool } from "../../core/school/SchoolContext";
import { useDueLabel, useMaterialTypeLabel } from "../../core/translation/useUiWord";
import { recordChoices } from "./recordChoices";
import { mayStayEmpty, recordDefault } from "./recordDefaults";
import type { FormField } from "./recordFields";
import type { RecordKindKey } from "./recordKinds";
import type { SchoolRecord } from "./schoolRecord";
import type { LinkedRecords } from "./useLinkedRecords";

interface RecordFieldProps {
  kind: RecordKindKey;
  field: FormField;
  record?: SchoolRecord;
  classId: string;
  /** The records that fields can link to; undefined while they load. */
  linked?: LinkedRecords;
  /** The initial value of a new record's field, instead of the usual default. */
  initial?: unknown;
  /** The value that follows from another field, instead of the stored one. */
  following?: unknown;
  onValue?: (value: string) => void;
  onChecked?: (checked: boolean) => void;
  /** Whether this field has focus when the form opens. */
  getsFocus?: boolean;
}

/** One field of a record's form. */
export function RecordField(props: RecordFieldProps) {
  const { kind, field, record, classId, linked, initial, following, getsFocus } = props;
  const { onValue, onChecked } = props;
  const { b } = useSchool();
  const dueLabel = useDueLabel();
  const materialTypeLabel = useMaterialTypeLabel();
  const { key, type } = field;
  const label = key === "due" ? dueLabel : field.label;
  const stored = record?.data[key];
  if (type === "checkbox") {
    return <CheckField {...{ label, onChecked }} name={key} defaultChecked={stored === true} />;
  }

  const offered = recordChoices(field, stored, { kind, staff: b.staff, classId, linked });
  // Materials have the type "Historia", which is "Story" in English, and not the subject "History".
  const choices =
    kind === "materials" && key === "type"
      ? offered?.map((choice) => ({
          value: choiceValue(choice),
          label: materialTypeLabel(choiceValue(choice)),
        }))
      : offered;
  return (
    <Field
      data-initial-focus={getsFocus || undefined}
      name={key}
      label={label}
      hint={field.hint ?? (record && field.editHint?.(record.data))}
      defaultValue={String(following ?? stored ?? initial ?? recordDefault(field, b) ?? "")}
      required={choices !== undefined || !mayStayEmpty(key)}
      choices={choices}
      onValue={onValue}
      enterKeyHint={kind === "announcements" && key === "title" ? "next" : undefined}
      rows={type === "textarea" ? (key === "content" ? 11 : 4) : undefined}
      type={type === "date" || type === "time" || type === "number" ? type : "text"}
      min={type === "number" ? 0 : undefined}
    />
  );
}
