import { leadershipRoles, teachingStaffRoles } from "../../../src/core/school/roles";
import type {
  ClassificationStatement,
  StatementItem,
} from "../../../src/journal/classification/classificationStatement";
import type { Call } from "../../http/call";
import { Refusal } from "../../http/refusal";
import { visibleTo } from "../../rights";
import { isYearClosed } from "../year/yearLock";
import { type PublicationWithFile, publicationFor } from "./publications";
import {
  countMissing,
  currentEntries,
  publicationsIn,
  type StatementDocument,
  statementsIn,
} from "./statementStore";

const isTeachingStaff = ({ user }: Call) => teachingStaffRoles.includes(user.role);
const isLeader = ({ user }: Call) => leadershipRoles.includes(user.role);

/**
 * Lists the statements of final grades. School leaders see all of them, teachers those of their
 * classes and subjects, and families the published ones with their own children.
 */
export function listStatements(call: Call): { items: StatementItem[] } {
  const { store, school } = call;
  const items = statementsIn(store)
    .list(school.id)
    .filter(
      isTeachingStaff(call) ? staffFilter(call) : (one) => readPublications(call, one).length > 0,
    )
    .sort(byPeriod)
    .map(({ id, data: { title, className, year, status } }) => ({
      id,
      title,
      className,
      year,
      status,
    }));
  return { items };
}

/** Returns the statement in the path. Responds with 404 if the user may not see its entries. */
export function findStatement(call: Call<"id">): StatementDocument {
  const statement = statementsIn(call.store).find(call.school.id, call.params.id);
  if (!statement || !isTeachingStaff(call) || !staffFilter(call)(statement))
    throw Refusal.notFound();
  return statement;
}

export function showStatement(call: Call<"id">): ClassificationStatement {
  const { store, school, params } = call;
  const statement = isTeachingStaff(call)
    ? findStatement(call)
    : statementsIn(store).find(school.id, params.id);
  const publications = statement ? readPublications(call, statement) : [];
  if (!statement || (!isTeachingStaff(call) && !publications.length)) throw Refusal.notFound();

  const { from, to, steps, subjects, roster, ...data } = statement.data;
  const { id, version } = statement;
  const shown = { id, version, ...data, publications: publications.map(({ text, ...one }) => one) };
  if (!isTeachingStaff(call)) {
    return { ...shown, subjects: [], roster: [], entries: [], missing: 0, canManage: false };
  }
  const entries = currentEntries(store, school.id, statement);
  const missing = countMissing(statement, entries);
  const canManage = isLeader(call) && !isYearClosed(store, school.id, data.year);
  return { ...shown, subjects, roster, entries, missing, canManage };
}

/** The published versions with at least one pupil that the user may see, newest first. */
export function readPublications(call: Call, statement: StatementDocument): PublicationWithFile[] {
  const { store, school, user } = call;
  if (isTeachingStaff(call) && !staffFilter(call)(statement)) return [];
  const ownPupilIds = user.role === "PARENT" ? store.people.childrenOf(user.id) : [user.id];
  return publicationsIn(store)
    .list(school.id, statement.id)
    .flatMap(
      (one) => publicationFor((id) => isTeachingStaff(call) || ownPupilIds.includes(id), one) ?? [],
    );
}

function staffFilter(call: Call): (statement: StatementDocument) => boolean {
  const visible = visibleTo(call.store, call.user);
  return ({ data: { classId, subjects } }) =>
    isLeader(call) ||
    visible.hasClass(classId) ||
    subjects.some(({ teacherId }) => teacherId === call.user.id);
}

/** The latest term first, then by class name. */
function byPeriod({ data: one }: StatementDocument, { data: other }: StatementDocument): number {
  return (
    other.to.localeCompare(one.to) ||
    one.className.localeCompare(other.className, "pl", { numeric: true })
  );
}
