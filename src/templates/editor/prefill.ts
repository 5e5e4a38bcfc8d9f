import type { Bootstrap } from "../../core/school/bootstrap";
import { classesThisYear, newestYear } from "../../core/school/classesThisYear";
import { firstName, stripTestMarker } from "../../core/text/personName";
import { polishOrder } from "../../core/text/polishOrder";
import { localToday } from "../../core/time/dates";
import type { DocumentTemplate, PrefillSource } from "../library/DocumentTemplate";
import type { TemplateValues } from "../markup/placeholders";

/**
 * The values for new forms: the school, the date, the user's name, and the pupil and class that the
 * user's documents are about, if there is only one.
 */
export function prefillSources(
  bootstrap: Bootstrap,
  today = localToday(),
): Record<PrefillSource, string> {
  const { user, school, children, entitlements } = bootstrap;
  const classes = schoolClasses(bootstrap);
  const isParent = user.role === "PARENT";
  const isPupil = user.role === "STUDENT";
  const pupil = isPupil ? user : isParent && children.length === 1 ? children[0] : undefined;
  const ownClasses = classesThisYear({ school, classes }).filter(
    ({ teacherId }) => teacherId === user.id,
  );
  const hasOneOwnClass = !isParent && !isPupil && ownClasses.length === 1;
  const schoolClass = hasOneOwnClass
    ? ownClasses[0]
    : classes.find(({ id }) => id === pupil?.classIds[0]);
  const name = stripTestMarker(user.name);
  return {
    // A learning space has its owner's name.
    school: entitlements.accountType === "SCHOOL" ? stripTestMarker(school.name) : "",
    today,
    // The old year would be untrue beside a class of the next one: "a pupil of 6a in 2026/2027".
    schoolYear: newestYear(bootstrap, today),
    parentName: isParent ? name : "",
    staffName: isParent || isPupil ? "" : name,
    className: schoolClass?.name ?? "",
    studentName: stripTestMarker(pupil?.name ?? ""),
  };
}

/** A family's own space has groups of the family, but its letters go to a real school. */
const schoolClasses = ({ entitlements, classes }: Bootstrap) =>
  entitlements.accountType === "FAMILY" ? [] : classes;

/** The values that a document's form has at first. */
export function openingValues({ fields }: DocumentTemplate, bootstrap: Bootstrap): TemplateValues {
  const sources = prefillSources(bootstrap);
  return Object.fromEntries(
    fields.map(({ key, prefill }) => [key, prefill ? sources[prefill] : ""]),
  );
}

/**
 * The form's values when it is about another pupil. The class and class teacher change with the
 * pupil, except where the user has typed something else. After a known pupil of another class, they
 * are empty for an unknown one: the user's own would be wrong.
 */
export function valuesForPupil(
  bootstrap: Bootstrap,
  start: TemplateValues,
  values: TemplateValues,
  pupilName: string,
): TemplateValues {
  const known = valuesOfPupil(bootstrap, values.uczen);
  const before = known ?? start;
  const unknown: TemplateValues = before.klasa === start.klasa ? {} : { klasa: "", wychowawca: "" };
  const after: TemplateValues = valuesOfPupil(bootstrap, pupilName) ?? unknown;
  const changed = Object.entries(values).map(([key, value]) => {
    // An unknown name may have emptied the field.
    const follows = value === before[key] || (value === "" && !known);
    return [key, follows ? (after[key] ?? value) : value];
  });
  return { ...Object.fromEntries(changed), uczen: pupilName };
}

/**
 * The class and class teacher of the pupil with this name; undefined if there is none. They are
 * empty if the user can't see that class, or if pupils of several classes have the name.
 */
function valuesOfPupil(bootstrap: Bootstrap, pupilName = ""): TemplateValues | undefined {
  const { students, staff } = bootstrap;
  const typed = wordsOf(pupilName);
  const named = students.filter(({ name }) => stripTestMarker(name) === pupilName.trim());
  // The user may have added a second name or a date of birth.
  const pupils = named.length
    ? named
    : students.filter(
        ({ name }) =>
          firstName(name) === firstName(pupilName) &&
          wordsOf(name).every((word) => typed.includes(word)),
      );
  if (!pupils.length) return undefined;
  const classIds = new Set(pupils.map(({ classIds }) => classIds[0]));
  const schoolClass = schoolClasses(bootstrap).find(
    ({ id }) => classIds.size === 1 && classIds.has(id),
  );
  const teacher = staff.find(({ id }) => id === schoolClass?.teacherId);
  return { klasa: schoolClass?.name ?? "", wychowawca: stripTestMarker(teacher?.name ?? "") };
}

const wordsOf = (name: string): string[] => stripTestMarker(name).match(/[\p{L}-]+/gu) ?? [];

/** The pupils' names that a user can choose instead of typing them. */
export function suggestedNames({ user, children, students }: Bootstrap): string[] {
  const pupils = user.role === "PARENT" ? children : students;
  const names = new Set(pupils.map(({ name }) => stripTestMarker(name)));
  return [...names].sort(polishOrder).slice(0, 400);
}
