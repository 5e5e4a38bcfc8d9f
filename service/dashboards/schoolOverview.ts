import { addDays, warsawToday } from "../../src/core/time/dates";
import type {
  AssignmentChildState,
  OverviewAssignment,
  SchoolOverview,
} from "../../src/dashboards/start/schoolOverview";
import { newestSubmissions, submissionKey } from "../../src/journal/assessment/newestSubmissions";
import { groupAbsencesByDay, hasPendingRequest } from "../../src/journal/excuses/excuses";
import { isTermGradeCategory } from "../../src/journal/grades/gradeValues";
import { isUnread, notificationsOf } from "../communication/notifications";
import type { ApiModule } from "../http/api";
import type { Call } from "../http/call";
import { readRecords, showRecord } from "../journal/records/findRecords";
import { upcomingFirst } from "../journal/records/upcomingFirst";
import { visibleTo } from "../rights";
import type { StoredRecord } from "../store/records";
import { isWithin, type Period, periodEndingOn, schoolYearUntil } from "./figures";

/** The start page's overview: coming dates, open tasks, and recent absences and grades. */
export const schoolOverview: ApiModule = (api) => {
  api.get("/school/overview", (call): SchoolOverview => {
    const today = warsawToday();
    const month = periodEndingOn(today, 30);
    const week = { from: today, to: addDays(today, 7) };
    const assignments = readAssignments(call, { from: month.from, to: LATEST }, today);
    const events = readRecords(call, "events")
      .filter(({ data }) => isWithin(data.day, week))
      .sort((a, b) => startOf(a).localeCompare(startOf(b)));
    const pendingExcuses = readRecords(call, "excuses").filter(
      ({ status, data }) => status === "PENDING" && data.to >= schoolYearUntil(today).from,
    );
    const missed = readRecords(call, "attendance")
      .filter(({ data }) => data.status === "Nieobecny" && isWithin(data.day, month))
      .sort((a, b) => b.data.day.localeCompare(a.data.day));
    // An excuse is for a whole day, so count missed days, not lessons.
    const absences = groupAbsencesByDay(missed).map(([first]) => first);
    const grades = readRecords(call, "grades")
      .filter(({ data }) => isWithin(data.day, month) && !isTermGradeCategory(data.category))
      .sort((a, b) => b.data.day.localeCompare(a.data.day));

    return {
      generatedAt: new Date().toISOString(),
      limited: false,
      counts: {
        openAssignments: assignments.filter(({ overdue }) => !overdue).length,
        events: events.length,
        unexcused: absences.length,
        unread: notificationsOf(call).filter(isUnread).length,
        pendingExcuses: pendingExcuses.length,
      },
      students: visibleTo(call.store, call.user).pupils.map(({ id, name }) => ({ id, name })),
      assignments: assignments.filter(({ data }) => data.due <= week.to).slice(0, SHOWN_AHEAD),
      events: events.slice(0, SHOWN_AHEAD).map((event) => showRecord(call, event)),
      absences: absences.slice(0, SHOWN_ENTRIES).map((absence) => ({
        ...showRecord(call, absence),
        pendingExcuse: hasPendingRequest(absence, pendingExcuses),
      })),
      grades: grades.slice(0, SHOWN_ENTRIES).map((grade) => showRecord(call, grade)),
    };
  });
};

/**
 * The limit for coming tasks and for coming events, since a big school can have a hundred events in
 * a week.
 */
const SHOWN_AHEAD = 8;
/**
 * The limit for other lists. Screens show fewer, and a school has thousands of entries in a month.
 */
const SHOWN_ENTRIES = 12;

/** Later than any deadline. */
const LATEST = "9999-12-31";

const startOf = ({ data }: StoredRecord<"events">) => `${data.day} ${data.start}`;

/**
 * Returns the tasks that are due in the period, with the progress of each pupil. Coming ones are
 * first, then past ones, the latest first.
 */
export function readAssignments(call: Call, due: Period, today: string): OverviewAssignment[] {
  const visible = visibleTo(call.store, call.user);
  const submissions = newestSubmissions(readRecords(call, "submissions"));
  const stateOf = (assignmentId: string, pupilId: string): AssignmentChildState => {
    const submission = submissions.get(submissionKey(assignmentId, pupilId));
    if (!submission) return "MISSING";
    return submission.status === "REVIEWED" ? "REVIEWED" : "ACTIVE";
  };
  return readRecords(call, "assignments")
    .filter(({ data }) => isWithin(data.due, due))
    .sort(upcomingFirst(today, ({ data }) => data.due))
    .map((assignment) => {
      const children = visible.pupilsOf(assignment.classId).map(({ id, name }) => ({
        id,
        name,
        status: stateOf(assignment.id, id),
      }));
      const submitted = children.filter(({ status }) => status !== "MISSING").length;
      return {
        ...showRecord(call, assignment),
        data: assignment.data,
        overdue: assignment.data.due < today,
        progress: { submitted, total: children.length },
        children,
      };
    });
}
