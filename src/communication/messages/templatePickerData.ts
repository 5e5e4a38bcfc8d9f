import type { Bootstrap } from "../../core/school/bootstrap";
import type { Role } from "../../core/school/roles";
import { firstName, stripTestMarker } from "../../core/text/personName";
import type { MessageTemplateAudience } from "../messageTemplates/messageTemplate";

/** The data that the template picker needs. */
export interface TemplatePickerData {
  role: Role;
  /** The possible recipients; undefined for all that the role can write to. */
  audiences?: readonly MessageTemplateAudience[];
  /** The initial values of the placeholders. */
  defaults: Readonly<Record<string, string>>;
  /** Suggestions for the pupil's first name. */
  pupilNames: readonly string[];
  /** Suggestions for the class. */
  classes: readonly string[];
}

/** Collects what the bootstrap data can fill in for the user. */
export function templatePickerData(
  { user, school, children, students, classes }: Bootstrap,
  audiences?: readonly MessageTemplateAudience[],
  classId?: string,
): TemplatePickerData {
  const isParent = user.role === "PARENT";
  const isHead = user.role === "DIRECTOR" || user.role === "VICE_DIRECTOR";
  const ownName = stripTestMarker(user.name);
  const pupilNames = (isParent ? children : students).map(({ name }) => firstName(name));
  // For a group message, the first class could contradict the one that the user selects later.
  const schoolClass = classId === undefined ? classes[0] : classes.find(({ id }) => id === classId);
  return {
    role: user.role,
    audiences,
    defaults: {
      szkola: school.name,
      // A parent's children may be in different classes.
      klasa: isParent && pupilNames.length > 1 ? "" : (schoolClass?.name ?? ""),
      ...(isParent
        ? { rodzic: ownName, uczen: pupilNames.length === 1 ? (pupilNames[0] ?? "") : "" }
        : { nauczyciel: ownName, dyrektor: isHead ? ownName : "" }),
    },
    pupilNames: [...new Set(pupilNames)],
    classes: [...new Set(classes.map(({ name }) => name))],
  };
}
