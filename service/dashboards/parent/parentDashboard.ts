/*
 * Answers a parent's request for the dashboard of one child. It first settles which of the visible
 * pupils to show, then reads that pupil's records and hands them to the functions that build the
 * sections. The order matters: the unexcused absences and the overdue homework are counted before
 * the week is built from them, and the week's subjects then steer the suggested activities.
 * Messages depend on the parent alone, so they stay the same whichever child is chosen.
 */
import { allStaffRoles } from "../../../src/core/school/roles";
import { firstName, nameInitials } from "../../../src/core/text/personName";
import { warsawToday } from "../../../src/core/time/dates";
import type {
  ChildDashboard,
  ParentChild,
  ParentDashboardData,
} from "../../../src/dashboards/parent/parentDashboard";
import { groupAbsencesByDay, hasPendingRequest } from "../../../src/journal/excuses/excuses";
import { latestOf, otherPartyOf, threadsOf, unreadOf } from "../../communication/threads";
import type { ApiModule } from "../../http/api";
import type { Call } from "../../http/call";
import { lastChosen, rememberChild } from "../../http/lastChosen";
import { Refusal } from "../../http/refusal";
import { readRecords } from "../../journal/records/findRecords";
import { awaitsGuardian, consentsIn, isTrip } from "../../journal/trips/tripConsents";
import { visibleTo } from "../../rights";
import type { User } from "../../store/users";
import { achievementsOf } from "./achievementsOf";
import { type ChildRecords, readChild } from "./childRecords";
import { practiceTogether } from "./practiceTogether";
import { recentActivity } from "./recentActivity";
import { upcomingOf } from "./upcomingOf";
import { weekOf } from "./weekOf";

/** An overview of one child for the parents. */
export const parentDashboard: ApiModule = (api) => {
  api.get("/dashboard/parent", (call): ParentDashboardData => {
    call.allow(["PARENT"]);
    const visible = visibleTo(call.store, call.user);
    const requestedId = call.query("studentId");
    // The child named in the request wins over the one remembered from an earlier visit.
    const childId = requestedId || lastChosen(call);
    const chosen = visible.pupils.find(({ id }) => id === childId);
    // Only an explicit request is refused. A remembered child who is no longer visible falls
    // through to the first pupil below.
    if (requestedId && !chosen) throw Refusal.forbidden();
    const child = chosen ?? visible.pupils[0];
    // A parent without visible pupils gets just the date. Everything after this line can rely on
    // having a child.
    if (!child) return { today: warsawToday() };
    // This comes after the refusal above, so an id outside the parent's pupils is never
    // remembered.
    if (requestedId) rememberChild(call, requestedId);

    const records = readChild(call, visible, child);
    const attention = attentionOf(call, records);
    const upcoming = upcomingOf(call, records);
    // Counted from the finished list, so the number in the week agrees with the entries shown as
    // overdue.
    const overdue = upcoming.filter(({ kind }) => kind === "overdue").length;
    const week = weekOf(call, records, { unexcused: attention.unexcused, overdue });
    return {
      today: records.today,
      child: {
        ...showChild(child),
        name: child.name,
        classes: records.classes.map(({ name }) => name),
      },
      children: visible.pupils.map(showChild),
      week,
      achievements: achievementsOf(call, records),
      messages: messagesOf(call),
      attention,
      upcoming,
      together: practiceTogether(call, week.subjects, records.classes[0]?.grade),
      activity: recentActivity(call, records),
    };
  });
};

function showChild({ id, name }: User): ParentChild {
  return { id, initials: nameInitials(name), first: firstName(name) };
}

/** Unread messages from staff. */
function messagesOf(call: Call): ChildDashboard["messages"] {
  const { store, user } = call;
  const threads = threadsOf(call).flatMap((thread) => {
    const sender = store.people.user(otherPartyOf(thread, user.id));
    const unread = unreadOf(thread, user.id);
    // Leaves out threads with nothing unread, with a partner who can't be found, or with someone
    // who isn't staff, such as another parent.
    if (!sender || !unread || !allStaffRoles.includes(sender.role)) return [];
    const { subject, createdAt } = latestOf(thread);
    const count = thread.data.messages.length;
    const { name, role } = sender;
    return [{ unread, threadId: thread.id, from: name, role, subject, count, at: createdAt }];
  });
  // The total counts messages, not threads: two threads with 2 and 1 unread give 3. The number for
  // each thread is needed only for this sum and is then removed.
  return {
    unread: threads.reduce((sum, { unread }) => sum + unread, 0),
    threads: threads.map(({ unread: _, ...thread }) => thread),
  };
}

/**
 * What the parent has to do, and the requests that the school has not decided yet. An excuse is for
 * a whole day, so missed lessons count only once for each day.
 */
function attentionOf(
  call: Call,
  { attendance, excuses, child, classes }: ChildRecords,
): ChildDashboard["attention"] {
  // Each group holds the missed lessons of one day, so its first lesson can stand for the whole
  // day when requests are looked up below.
  const missed = groupAbsencesByDay(attendance.filter(({ data }) => data.status === "Nieobecny"));
  const consentOf = consentsIn(call.store, call.school.id);
  const trips = readRecords(call, "events").filter(
    (event) =>
      isTrip(event) && (event.classId === "" || classes.some(({ id }) => id === event.classId)),
  );
  // Three missed lessons on Monday and one on Tuesday give 2 unexcused days, or 1 once a request
  // for Monday is pending. The next figure counts requests, not days, so the two need not add up.
  return {
    unexcused: missed.filter(([first]) => !hasPendingRequest(first, excuses)).length,
    pendingExcuses: excuses.filter(({ status }) => status === "PENDING").length,
    consents: trips.filter((trip) => awaitsGuardian(trip, consentOf(trip, child.id).status)).length,
  };
}
