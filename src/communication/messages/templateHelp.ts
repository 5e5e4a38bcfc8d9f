import type { Bootstrap } from "../../core/school/bootstrap";
import type { Role } from "../../core/school/roles";
import { firstName, stripTestMarker } from "../../core/text/personName";
import type { MessageTemplateAudience } from "../messageTemplates/messageTemplate";

/** What the choice of ready-made messages needs to know. */
export interface TemplateHelp {
  role: Role;
  /** To whom the messages are written; without it whoever the role writes to. */
  audiences?: readonly MessageTemplateAudience[];
  /** What a detail starts with. */
  defaults: Readonly<Record<string, string>>;
  /** First names of pupils, and classes, to choose from. */
  names: readonly string[];
  classes: readonly string[];
}

/** What the school's record can fill in for the user. */
export function templateHelp(
  { user, school, children, students, classes }: Bootstrap,
  audiences?: readonly MessageTemplateAudience[],
  classId = "",
): TemplateHelp {
  const isParent = user.role === "PARENT";
  const isHead = user.role === "DIRECTOR" || user.role === "VICE_DIRECTOR";
  const ownName = stripTestMarker(user.name);
  const names = (isParent ? children : students).map(({ name }) => firstName(name));
  const schoolClass = classes.find(({ id }) => id === classId) ?? classes[0];
  return {
    role: user.role,
    audiences,
    defaults: {
      szkola: school.name,
      klasa: schoolClass?.name ?? "",
      ...(isParent
        ? { rodzic: ownName, uczen: names.length === 1 ? (names[0] ?? "") : "" }
        : { nauczyciel: ownName, dyrektor: isHead ? ownName : "" }),
    },
    names: [...new Set(names)],
    classes: [...new Set(classes.map(({ name }) => name))],
  };
}
