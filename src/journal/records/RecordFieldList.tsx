import type { FormField } from "../../core/school/formField";
import { useSchool } from "../../core/school/SchoolContext";
import type { RecordKindKey } from "./recordKinds";
import type { RecordData } from "./schoolRecord";
import { isLinkedKey, type LinkedRecords, linkedLabel } from "./useLinkedRecords";
import { recordFieldDisplayValue } from "./vocabulary";
import "./RecordFieldList.css";

interface RecordFieldListProps {
  kind: RecordKindKey;
  fields: readonly FormField[];
  data: RecordData;
  linked?: LinkedRecords;
  /** What to show for a teacher who is no longer on the staff list. */
  stranger?: string;
}

/** The fields of a record with their values, to read. */
export function RecordFieldList(props: RecordFieldListProps) {
  const { kind, fields, data, linked, stranger = "" } = props;
  const { b } = useSchool();

  function show({ key, type }: FormField): string {
    const value = data[key];
    if (type === "checkbox") return value ? "Tak" : "Nie";
    if (type === "teacher") return b.staff.find(({ id }) => id === value)?.name ?? stranger;
    const record = isLinkedKey(key) && linked?.[key]?.find(({ id }) => id === value);
    return record ? linkedLabel(record) : recordFieldDisplayValue(kind, key, value);
  }

  /** What people wrote stays as they wrote it; what they chose is shown in the reader's language. */
  const isOwnText = ({ type }: FormField, text: string) =>
    type !== "select" && type !== "checkbox" && text !== stranger;

  return (
    <dl className="record-fields">
      {fields.map((field) => {
        const text = show(field);
        return (
          <div key={field.key} className={field.type === "textarea" ? "wide" : undefined}>
            <dt>{field.label}</dt>
            <dd translate={isOwnText(field, text) ? "no" : undefined}>{text}</dd>
          </div>
        );
      })}
    </dl>
  );
}
