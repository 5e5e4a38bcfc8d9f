/*
 * Turns the child's attendance, grades, submitted work, missions and exercises into one list of
 * short lines with a day, a title and a detail. Each helper takes the same records and period,
 * keeps what falls within it and returns finished entries. Only the main function orders them, so
 * the helpers need not sort.
 */
import { groupBy } from "../../../src/core/lists/groupBy";
import { warsawDayOf } from "../../../src/core/time/dates";
import type { ParentActivity } from "../../../src/dashboards/parent/parentDashboard";
import { hasPendingRequest } from "../../../src/journal/excuses/excuses";
import { missions } from "../../adventure/missions/missions";
import { isIndependent } from "../../adventure/practice/exercises";
import { findSkill } from "../../adventure/practice/skills/skills";
import type { Call } from "../../http/call";
import { isKind } from "../../store/records";
import { isWithin, type Period, periodEndingOn } from "../figures";
import { dayOf, finishedWithin } from "../learningFigures";
import { type ChildRecords, within } from "./childRecords";
import { exerciseCountText, lessonCountText } from "./countText";

const DAYS = 14;

/** What happened in the last two weeks, latest day first. */
export function recentActivity(call: Call, records: ChildRecords): ParentActivity[] {
  const period = periodEndingOn(records.today, DAYS);
  // The sort is stable, so entries of the same day keep the order of this list: attendance first,
  // exercises last.
  return [
    ...attendance(call, records, period),
    ...grades(call, records, period),
    ...submissions(call, records, period),
    ...finishedMissions(call, records, period),
    ...exercises(call, records, period),
  ].sort((one, other) => other.day.localeCompare(one.day));
}

/**
 * Term grades are placed before ordinary ones, and they stay so within a day. The link carries the
 * record's id to open that grade.
 */
const grades = (call: Call, { grades, termGrades }: ChildRecords, period: Period) =>
  within([...termGrades, ...grades], period).map(
    ({ id, data }): ParentActivity => ({
      day: data.day,
      kind: "grade",
      title: `${call.translate(data.subject)}: ${data.value}`,
      detail: call.translate(data.category),
      to: `/app/grades?open=${id}`,
    }),
  );

/**
 * One line for each status and day: missed lessons, excused ones, and those that the child was late
 * for.
 */
function attendance(call: Call, records: ChildRecords, period: Period): ParentActivity[] {
  const entries = within(records.attendance, period);
  // Each day can yield up to three lines. Three missed lessons and one late arrival on the same
  // day give two: one for the absence with 3 lessons, one for the lateness with 1.
  return [...groupBy(entries, ({ data }) => data.day)].flatMap(([day, lessons]) => {
    const count = (status: string) => lessons.filter(({ data }) => data.status === status).length;
    // A count of zero gives no line at all. The link is added only when one is passed, which
    // happens just for absences that are not excused yet.
    const line = (title: string, lessons: number, to?: string): ParentActivity[] =>
      lessons
        ? [
            {
              day,
              kind: "attendance",
              title: call.translate(title),
              detail: lessonCountText(call, lessons),
              ...(to && { to }),
            },
          ]
        : [];
    // One missed lesson with a pending request is enough to label the whole day as waiting, since
    // the day has a single line for such absences.
    const isRequested = lessons.some(
      (lesson) => lesson.data.status === "Nieobecny" && hasPendingRequest(lesson, records.excuses),
    );
    return [
      ...line(
        isRequested ? "Usprawiedliwienie czeka na decyzję" : "Nieobecność do usprawiedliwienia",
        count("Nieobecny"),
        "/app/excuses",
      ),
      ...line("Nieobecność usprawiedliwiona", count("Usprawiedliwiony")),
      ...line("Spóźnienie", count("Spóźniony")),
    ];
  });
}

const submissions = (call: Call, { submissions }: ChildRecords, period: Period) =>
  submissions.flatMap(({ createdAt, status, data }): ParentActivity[] => {
    // The day is the one in Warsaw, not in UTC: work handed in at 23:30 UTC belongs to the next
    // day. It stays on that day after the teacher has reviewed it, and only the state text
    // changes.
    const day = warsawDayOf(createdAt);
    const assignment = call.store.records.find(call.school.id, data.assignmentId);
    // Work is skipped if its assignment can't be found. The check of the kind also lets TypeScript
    // read the title and subject below.
    if (!isWithin(day, period) || !assignment || !isKind(assignment, "assignments")) return [];
    const { title, subject } = assignment.data;
    const state = call.translate(status === "REVIEWED" ? "Praca sprawdzona" : "Praca oddana");
    const to = `/app/assignments?open=${assignment.id}`;
    return [
      { day, kind: "submission", title, detail: `${call.translate(subject)} · ${state}`, to },
    ];
  });

const finishedMissions = (call: Call, { finishedWork }: ChildRecords, period: Period) =>
  finishedWithin(finishedWork, period).missions.map((mission): ParentActivity => {
    // A finished mission without a definition still keeps its line, with its world and points.
    const { title = "" } = missions.find(({ id }) => id === mission.missionId) ?? {};
    return {
      day: dayOf(mission),
      kind: "mission",
      title: call.translate(title),
      detail: `${call.translate(mission.world)} · +${mission.xp} XP`,
      // There, parents can preview the mission. Some missions have a question to discuss with the
      // child.
      to: `/app/quests?mission=${mission.missionId}`,
    };
  });

/** One line for each skill and day. */
const exercises = (call: Call, { finishedWork }: ChildRecords, period: Period) =>
  [
    ...groupBy(
      finishedWithin(finishedWork, period).exercises,
      (exercise) => `${dayOf(exercise)} ${exercise.skill}`,
    ),
  ].map(([key, exercises]): ParentActivity => {
    // Takes apart the key built above. This works only while neither the day nor the skill's id
    // contains a space.
    const [day = "", skill = ""] = key.split(" ");
    const independent = exercises.filter(isIndependent).length;
    // Of 5 exercises, 5 without hints give the plain phrase and 2 give the phrase with the number.
    // With none, the second part is false and is filtered out before joining.
    const detail = [
      exerciseCountText(call, exercises.length),
      independent === exercises.length
        ? call.translate("bez podpowiedzi")
        : independent > 0 && call.translate(`${independent} bez podpowiedzi`),
    ];
    return {
      day,
      kind: "practice",
      title: call.translate(findSkill(skill)?.name ?? ""),
      detail: detail.filter(Boolean).join(" · "),
    };
  });
