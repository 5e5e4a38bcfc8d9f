/*
 * Gathers everything that awaits the child or the parent into one list sorted by date. Each helper
 * reads one source, keeps what concerns this child and returns entries of the same shape, with a
 * link and a short state. Dated items are limited to a period, whereas predicted grades and
 * announcements stay until the parent confirms them. The dashboard also counts the entries of the
 * kind "overdue", so that kind must remain reserved for late homework.
 */
import { addDays, daysBetween, warsawDateTime } from "../../../src/core/time/dates";
import type { UpcomingDate } from "../../../src/dashboards/parent/parentDashboard";
import { isPaperTest } from "../../../src/journal/planner/plannerWeek";
import { unconfirmedAnnouncements } from "../../communication/acknowledgements";
import type { Call } from "../../http/call";
import { slotsIn } from "../../journal/consultations/slots";
import { unconfirmedGrades } from "../../journal/predictedGrades";
import { readRecords } from "../../journal/records/findRecords";
import {
  awaitsGuardian,
  consentsIn,
  isTrip,
  type TripRecord,
} from "../../journal/trips/tripConsents";
import type { StoredRecord } from "../../store/records";
import { examsIn, findAttempt, stateOf } from "../../teaching/exams/examStore";
import { isWithin, type Period } from "../figures";
import type { ChildRecords } from "./childRecords";
import { countText } from "./countText";

const DAYS = 14;

/**
 * Returns the child's open homework, tests and events of the next two weeks, homework that became
 * overdue in the last two, and what the parent still has to confirm.
 */
export function upcomingOf(call: Call, records: ChildRecords): UpcomingDate[] {
  const { today } = records;
  const ahead = { from: today, to: addDays(today, DAYS) };
  // Sorts as text by day, then time. An entry without a time comes before those of the same day
  // that have one.
  const startOf = ({ day, time = "" }: UpcomingDate) => `${day} ${time}`;
  // Only homework looks back as well as ahead. The other dated items start today.
  return [
    ...assignments(call, records, { from: addDays(today, -DAYS), to: ahead.to }),
    ...events(call, records, ahead),
    ...exams(call, records, ahead),
    ...talks(call, records, ahead),
    ...predictedGrades(call, records),
    ...announcements(call, records),
  ].sort((one, other) => startOf(one).localeCompare(startOf(other)));
}

const isOfChild = ({ classes }: Pick<ChildRecords, "classes">, classId: string) =>
  classId === "" || classes.some(({ id }) => id === classId);

function assignments(call: Call, records: ChildRecords, due: Period): UpcomingDate[] {
  const { today, submissions } = records;
  // Any submission takes the homework off the list, whether or not it has been reviewed.
  const done = new Set(submissions.map(({ data }) => data.assignmentId));
  return readRecords(call, "assignments")
    .filter(({ id, classId, data }) => {
      return isOfChild(records, classId) && isWithin(data.due, due) && !done.has(id);
    })
    .map(({ id, data }) => {
      // Homework due today is still open and becomes overdue tomorrow. The days are compared as
      // text.
      const isOver = data.due < today;
      return {
        id,
        kind: isOver ? "overdue" : "task",
        to: `/app/assignments?open=${id}`,
        day: data.due,
        title: data.title,
        subject: data.subject,
        state: call.translate(isOver ? "Po terminie" : "Do oddania"),
      };
    });
}

function events(call: Call, records: ChildRecords, ahead: Period): UpcomingDate[] {
  const consentOf = consentsIn(call.store, call.school.id);
  // A trip that needs no consent shows how far away it is, like other events. Otherwise the state
  // of the consent matters more to the parent than the date, which the entry holds anyway.
  const stateOfTrip = (trip: TripRecord): string => {
    if (!trip.data.consentRequired) return daysUntilText(call, records.today, trip.data.day);
    const { status } = consentOf(trip, records.child.id);
    if (status === "ACCEPTED") return call.translate("Zgoda udzielona");
    // Consent was not given at this point. Either the parent can still act, or the trip goes on
    // record as having none.
    return call.translate(awaitsGuardian(trip, status) ? "Czeka na zgodę" : "Bez zgody");
  };
  const kindOf = (event: StoredRecord<"events">): UpcomingDate["kind"] => {
    // Trips are recognised first, so they are never tested for being a paper test.
    if (isTrip(event)) return "trip";
    return isPaperTest(event.data) ? "test" : "event";
  };
  return readRecords(call, "events")
    .filter(({ classId, data }) => isOfChild(records, classId) && isWithin(data.day, ahead))
    .map((event) => ({
      id: event.id,
      kind: kindOf(event),
      to: `/app/${isTrip(event) ? "trips" : "events"}?open=${event.id}`,
      day: event.data.day,
      title: event.data.title,
      subject: event.data.type,
      time: event.data.start,
      state: isTrip(event)
        ? stateOfTrip(event)
        : daysUntilText(call, records.today, event.data.day),
    }));
}

/** Online tests that the child has not started yet. */
function exams(call: Call, { child, today }: ChildRecords, ahead: Period): UpcomingDate[] {
  const { store, school } = call;
  return examsIn(store)
    .list(school.id)
    .filter((exam) => {
      // The roster names pupils one by one, so the child's classes play no part here.
      const isToWrite = ["UPCOMING", "OPEN"].includes(stateOf(exam));
      return isToWrite && exam.data.roster.includes(child.id);
    })
    .filter((exam) => !findAttempt(store, school.id, exam.id, child.id))
    .flatMap((exam): UpcomingDate[] => {
      const { title, subject, opensAt } = exam.data;
      const [opens = "", time] = warsawDateTime(new Date(opensAt)).split(" ");
      const isOpen = stateOf(exam) === "OPEN";
      // An open test is placed on today, since it may have opened days ago and would then fall
      // outside the period. One that is still to come uses its opening day and also shows the
      // time.
      const day = isOpen ? today : opens;
      if (!isWithin(day, ahead)) return [];
      return [
        {
          id: exam.id,
          kind: "exam",
          to: `/app/exams?open=${exam.id}`,
          day,
          title,
          subject,
          ...(!isOpen && { time }),
          state: isOpen ? call.translate("Można pisać") : daysUntilText(call, today, day),
        },
      ];
    });
}

/** Booked talks with teachers about the child. */
function talks(call: Call, { child, today }: ChildRecords, ahead: Period): UpcomingDate[] {
  // Checks the pupil in the reservation, so a talk booked about a brother or sister is not shown
  // for this child.
  return slotsIn(call.store)
    .list(call.school.id)
    .filter(({ data }) => data.status === "BOOKED" && data.reservation?.studentId === child.id)
    .flatMap(({ id, ownerId, data }): UpcomingDate[] => {
      // Converts the start to Warsaw time before the day is compared, because near midnight the
      // UTC day can differ.
      const [day = "", time] = warsawDateTime(new Date(data.startsAt)).split(" ");
      if (!isWithin(day, ahead)) return [];
      // The slot's owner provides the title, so the parent sees whom the talk is with.
      const title = call.store.people.nameOf(ownerId);
      const state = daysUntilText(call, today, day);
      const to = "/app/consultations";
      return [{ id, kind: "event", to, day, title, subject: "Konsultacje", time, state }];
    });
}

/** One entry for all subjects, since there may be many before the end of a term. */
function predictedGrades(call: Call, { child, today, classes }: ChildRecords): UpcomingDate[] {
  // The link opens the grades of the child's class, without those of a former one.
  const grades = unconfirmedGrades(call, child.id).filter(({ classId }) =>
    isOfChild({ classes }, classId),
  );
  const [first, ...others] = grades;
  if (!first) return [];
  // A grade without a deadline counts as due today. Sorting the days as text puts the earliest
  // first, and that one dates the whole entry.
  const [soonest = ""] = grades.map(({ deadline }) => deadline || today).sort();
  // The predicted value appears only when there is a single grade, since a title for several could
  // not show them all.
  const title = others.length ? "Oceny przewidywane" : `Ocena przewidywana: ${first.value}`;
  // A deadline that has passed is moved to today, so the entry doesn't sort among past days. Up to
  // three subjects are named, and from four on only their number is given.
  return [
    {
      id: "predicted",
      kind: "grades",
      to: "/app/gradebook",
      day: soonest < today ? today : soonest,
      title: call.translate(title),
      subject:
        grades.length > 3
          ? countText(call, grades.length, "przedmiot", "przedmioty", "przedmiotów")
          : grades.map(({ subject }) => call.translate(subject)).join(" · "),
      state: call.translate("Do potwierdzenia"),
    },
  ];
}

/** Unconfirmed announcements are always listed for today. */
const announcements = (call: Call, records: ChildRecords): UpcomingDate[] =>
  unconfirmedAnnouncements(call)
    .filter(({ classId }) => isOfChild(records, classId))
    .map(({ id, data }) => ({
      id,
      kind: "news",
      to: `/app/announcements?open=${id}`,
      day: records.today,
      title: data.title,
      subject: "Ogłoszenie",
      state: call.translate("Do potwierdzenia"),
    }));

function daysUntilText(call: Call, today: string, day: string): string {
  // The callers pass days from today onwards, so the result is not negative. A difference of 0 or
  // 1 has its own word, and 5 gives "Za 5 dni".
  const days = daysBetween(today, day);
  if (days === 0) return call.translate("Dzisiaj");
  return call.translate(days === 1 ? "Jutro" : `Za ${days} dni`);
}
