import { type Choice, withStored } from "../../core/forms/Options";
import type { StaffMember } from "../../core/school/bootstrap";
import { teachingStaffRoles } from "../../core/school/roles";
import { teacherChoices } from "../../core/school/teacherChoices";
import { teachersOf } from "../../core/school/teachersOf";
import { type FormField, fieldText } from "./recordFields";
import { type RecordKindKey, recordKinds } from "./recordKinds";
import { isLinkedKey, type LinkedRecords, linkedLabel } from "./useLinkedRecords";

interface ChoiceContext {
  kind: RecordKindKey;
  staff: readonly StaffMember[];
  classId: string;
  /** The records that fields can link to; undefined while they load. */
  linked: LinkedRecords | undefined;
}

/** The choices for a field of a record's form; undefined if the user types its value. */
export function recordChoices(
  field: FormField,
  stored: unknown,
  { kind, staff, classId, linked }: ChoiceContext,
): readonly Choice[] | undefined {
  const { key, type, options = [], emptyChoice, anyTeacher } = field;
  if (isLinkedKey(key)) {
    if (!linked) return [{ value: "", label: "Wczytuję wpisy…" }];
    const records = (linked[key] ?? [])
      .filter((record) => record.classId === classId)
      .map((record) => ({ value: record.id, label: linkedLabel(record), untranslated: true }));
    return withStored([{ value: "", label: "Wybierz…" }, ...records], stored, (value) => ({
      value,
      label: "Wpis spoza bieżącej listy",
    }));
  }
  if (type === "teacher") {
    const teachers =
      anyTeacher || !recordKinds[kind].classScoped
        ? staff.filter(({ role }) => teachingStaffRoles.includes(role))
        : teachersOf(classId, staff);
    const choices = teacherChoices(teachers, stored, staff);
    return stored ? choices : [{ value: "", label: "Wybierz nauczyciela" }, ...choices];
  }
  if (type !== "select") return undefined;
  const show = (value: string) => ({ value, label: fieldText(field, value) });
  const offered = withStored(options.map(show), stored, show);
  return emptyChoice ? [{ value: "", label: emptyChoice }, ...offered] : offered;
}
