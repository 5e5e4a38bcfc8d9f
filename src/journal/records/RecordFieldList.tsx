import type { FormField } from "../../core/school/formField";
import { useSchool } from "../../core/school/SchoolContext";
import { longDay } from "../../core/time/dates";
import { useDueLabel } from "../../core/translation/useUiWord";
import type { RecordKindKey } from "./recordKinds";
import { timeLeft } from "./recordText";
import type { RecordData } from "./schoolRecord";
import { isLinkedKey, type LinkedRecords, linkedLabel } from "./useLinkedRecords";
import { recordFieldDisplayValue } from "./vocabulary";
import "./RecordFieldList.css";

interface RecordFieldListProps {
  kind: RecordKindKey;
  fields: readonly FormField[];
  data: RecordData;
  linked?: LinkedRecords;
  /** The text for a teacher who is no longer on the staff list. */
  stranger?: string;
  /** The key of the field that is shown first and larger. */
  lead?: string;
}

/** The fields of a record with their values, read-only. */
export function RecordFieldList(props: RecordFieldListProps) {
  const { kind, fields, data, linked, stranger = "", lead } = props;
  const { b } = useSchool();
  const dueLabel = useDueLabel();

  function show({ key, type }: FormField): string {
    const value = data[key];
    if (type === "checkbox") return value ? "Tak" : "Nie";
    if (type === "teacher") return b.staff.find(({ id }) => id === value)?.name ?? stranger;
    const record = isLinkedKey(key) && linked?.[key]?.find(({ id }) => id === value);
    return record ? linkedLabel(record) : recordFieldDisplayValue(kind, key, value);
  }

  /** Text that a user typed is never translated; selected choices are. */
  const isOwnText = ({ type }: FormField, text: string) =>
    type !== "select" && type !== "checkbox" && text !== stranger;

  return (
    <dl className="record-fields">
      {fields.map((field) => {
        const text = show(field);
        const width = field.type === "textarea" ? "wide" : undefined;
        return (
          <div key={field.key} className={field.key === lead ? `lead ${lead}` : width}>
            <dt>{field.key === "due" ? dueLabel : field.label}</dt>
            {field.key === "due" && lead === "due" ? (
              <Deadline day={text} />
            ) : (
              <dd translate={isOwnText(field, text) ? "no" : undefined}>{text}</dd>
            )}
          </div>
        );
      })}
    </dl>
  );
}

function Deadline({ day }: { day: string }) {
  return (
    <dd>
      {longDay(day)}
      <small>{`${day} · ${timeLeft(day)}`}</small>
    </dd>
  );
}
