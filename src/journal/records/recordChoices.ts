import { type Choice, namedChoices, withStored } from "../../core/forms/Options";
import type { StaffMember } from "../../core/school/bootstrap";
import type { FormField } from "../../core/school/formField";
import { teachingStaffRoles } from "../../core/school/roles";
import { teachersOf } from "../../core/school/teachersOf";
import { type RecordKindKey, recordKinds } from "./recordKinds";
import { isLinkedKey, type LinkedRecords, linkedLabel } from "./useLinkedRecords";
import { recordFieldDisplayValue } from "./vocabulary";

interface Offer {
  kind: RecordKindKey;
  staff: readonly StaffMember[];
  classId: string;
  /** Undefined while they load. */
  linked: LinkedRecords | undefined;
}

/** The choices for a field of a record's form; undefined if the user types its value. */
export function recordChoices(
  { key, type, options = [] }: FormField,
  stored: unknown,
  { kind, staff, classId, linked }: Offer,
): readonly Choice[] | undefined {
  if (isLinkedKey(key)) {
    if (!linked) return [{ value: "", label: "Wczytuję wpisy…" }];
    const records = (linked[key] ?? [])
      .filter((record) => record.classId === classId)
      .map((record) => ({ value: record.id, label: linkedLabel(record), plain: true }));
    return withStored([{ value: "", label: "Wybierz…" }, ...records], stored, (value) => ({
      value,
      label: "Wpis spoza bieżącej listy",
    }));
  }
  if (type === "teacher") {
    return withStored(namedChoices(teachersFor(kind, classId, staff)), stored, (value) => {
      const name = staff.find(({ id }) => id === value)?.name;
      return { value, label: name ?? "Osoba spoza bieżącej listy", plain: name !== undefined };
    });
  }
  if (type !== "select") return undefined;
  const show = (value: string) => ({ value, label: recordFieldDisplayValue(kind, key, value) });
  const offered = withStored(options.map(show), stored, show);
  // No grade is preselected, so that a pupil can't get one by mistake.
  return kind === "grades" && key === "value"
    ? [{ value: "", label: "Wybierz ocenę" }, ...offered]
    : offered;
}

/** A substitute can be any teacher; otherwise only the class's own teachers are offered. */
function teachersFor(kind: RecordKindKey, classId: string, staff: readonly StaffMember[]) {
  const anyClass = kind === "substitutions" || !recordKinds[kind].classScoped;
  return anyClass
    ? staff.filter(({ role }) => teachingStaffRoles.includes(role))
    : teachersOf(classId, staff);
}
