import { useSchool } from "../../core/school/SchoolContext";
import { longDay } from "../../core/time/dates";
import { useDueLabel } from "../../core/translation/useUiWord";
import { type FormField, fieldText } from "./recordFields";
import { timeLeft } from "./recordText";
import type { RecordData } from "./schoolRecord";
import { isLinkedKey, type LinkedRecords, linkedLabel } from "./useLinkedRecords";
import "./RecordFieldList.css";

interface RecordFieldListProps {
  fields: readonly FormField[];
  data: RecordData;
  linked?: LinkedRecords;
  /** The text for a teacher who is no longer on the staff list. */
  unknownTeacher?: string;
  /** Whether the kind's main field is shown first and larger. */
  showsMain?: boolean;
}

/** The fields of a record with their values, read-only. */
export function RecordFieldList(props: RecordFieldListProps) {
  const { fields, data, linked, unknownTeacher = "", showsMain } = props;
  const { b } = useSchool();
  const dueLabel = useDueLabel();

  function show(field: FormField): string {
    const { key, type } = field;
    const value = data[key];
    if (type === "checkbox") return value ? "Tak" : "Nie";
    if (type === "teacher") return b.staff.find(({ id }) => id === value)?.name ?? unknownTeacher;
    const record = isLinkedKey(key) && linked?.[key]?.find(({ id }) => id === value);
    return record ? linkedLabel(record) : fieldText(field, value);
  }

  /** Text that a user typed is never translated; selected choices are. */
  const isOwnText = ({ type }: FormField, text: string) =>
    type !== "select" && type !== "checkbox" && text !== unknownTeacher;

  return (
    <dl className="record-fields">
      {fields.map((field) => {
        const text = show(field);
        const isMain = showsMain && field.isMain;
        const width = field.type === "textarea" ? "wide" : undefined;
        return (
          <div key={field.key} className={isMain ? `main-field ${field.key}` : width}>
            <dt>{field.key === "due" ? dueLabel : field.label}</dt>
            {isMain && field.key === "due" ? (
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
