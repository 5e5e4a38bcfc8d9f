import { type Choice, namedChoices, withStored } from "../forms/Options";
import type { StaffMember } from "./bootstrap";

/** The teachers to choose from, and the stored one, who may have lost access or left since. */
export const teacherChoices = (
  teachers: readonly StaffMember[],
  stored: unknown,
  staff: readonly StaffMember[],
): readonly Choice[] =>
  withStored(namedChoices(teachers), stored, (value) => {
    const name = staff.find(({ id }) => id === value)?.name;
    return {
      value,
      label: name ?? "Osoba spoza bieżącej listy",
      untranslated: name !== undefined,
    };
  });
