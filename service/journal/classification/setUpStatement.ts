import { leadershipRoles } from "../../../src/core/school/roles";
import { teachersOf } from "../../../src/core/school/teachersOf";
import type { StatementPupil } from "../../../src/journal/classification/classificationStatement";
import { notifyAll } from "../../communication/notify";
import type { Call } from "../../http/call";
import { Refusal } from "../../http/refusal";
import { type VisiblePeople, visibleTo } from "../../rights";
import { findStatement } from "./readStatements";
import { setupInput } from "./statementInput";
import { noticesOfNewSetup } from "./statementNotices";
import { entriesIn, saveStatementStep } from "./statementStore";

/**
 * Changes the subjects, teachers or pupils of a classification statement, which holds the final
 * grades of a class. Its teachers must then confirm their entries again.
 */
export function setUpStatement(call: Call<"id">): void {
  call.allow(leadershipRoles);
  const { store, school } = call;
  const { version, subjects, refreshRoster, reason } = call.read(setupInput);
  const statement = findStatement(call);
  if (version !== statement.version) throw Refusal.stale();
  const { status, classId, ...before } = statement.data;
  if (status !== "DRAFT") {
    throw new Refusal(409, "Skład i przydziały zmienisz tylko w przygotowaniu.", "TRANSITION");
  }
  checkTeachers(call, classId, subjects);
  const roster = refreshRoster ? classRoster(visibleTo(store, call.user), classId) : before.roster;
  const isSame =
    JSON.stringify([subjects, roster]) === JSON.stringify([before.subjects, before.roster]);
  if (isSame) return;

  const entries = entriesIn(store);
  for (const entry of entries.list(school.id, statement.id)) {
    if (entry.data.confirmed) {
      entries.update(school.id, entry, { ...entry.data, confirmed: false });
    }
  }
  const changed = saveStatementStep(
    call,
    statement,
    { subjects, roster },
    { reason, councilReference: "" },
  );
  notifyAll(call, noticesOfNewSetup(changed, reason));
}

/** The current pupils of the class. */
export const classRoster = ({ pupilsOf }: VisiblePeople, classId: string): StatementPupil[] =>
  pupilsOf(classId).map(({ id, name }) => ({ id, name }));

export function checkTeachers(
  { store, user }: Call,
  classId: string,
  subjects: readonly { teacherId: string }[],
): void {
  const { staff, classIdsOf } = visibleTo(store, user);
  const members = staff.map(({ id, name, role }) => ({ id, name, role, classIds: classIdsOf(id) }));
  const teacherIds = new Set(teachersOf(classId, members).map(({ id }) => id));
  const wrongIndex = subjects.findIndex(({ teacherId }) => !teacherIds.has(teacherId));
  if (wrongIndex >= 0)
    throw Refusal.field(`subjects.${wrongIndex}.teacherId`, "Wybierz nauczyciela tej klasy.");
}
