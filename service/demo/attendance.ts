/*
 * Generates an attendance entry for each pupil in the completed lessons, and at most one request
 * per pupil and day to excuse an absence. `isAbsent` decides for a whole day, while lateness and
 * exemptions are drawn per lesson. The attendance status and the request both ask `excuseOf`, and
 * they agree because its seed contains only the pupil and the day.
 */
import { ownEntry } from "../../src/core/text/ownEntry";
import type { AttendanceEntry } from "../../src/journal/records/recordRules";
import { classTrend } from "./classTrend";
import type { DemoContext } from "./demoContext";
import { type DemoPupil, demoFamilies, pupilsOf } from "./families";
import type { DemoLesson } from "./lessons";
import { excuseReasons } from "./texts/randomTexts";

type Presence = Pick<AttendanceEntry, "status" | "minutes" | "note">;

const decisionComments: Record<string, string> = {
  ACCEPTED: "Dziękuję za informację. Proszę uzupełnić notatki z tego dnia.",
  REJECTED:
    "Sekretariat otrzymał inną informację o tym dniu. Proszę o kontakt, wyjaśnimy to razem.",
};

const present: Presence = { status: "Obecny", minutes: 0, note: "" };

/** Adds the attendance of past lessons, and requests to excuse whole days. */
export function addAttendance(demo: DemoContext, lessons: readonly DemoLesson[]): void {
  // A pupil has several lessons on a day, so this remembers pupil and day after the first one. The
  // pair is remembered even if no request was added.
  const handledAbsences = new Set<string>();
  for (const lesson of lessons) {
    const { id: lessonId, className, teacher, day, start, subject } = lesson;
    // Leave out today's mathematics, so that visitors can take the attendance themselves.
    if (!lesson.completed || (day === demo.today && subject === "Matematyka")) continue;
    for (const pupil of pupilsOf(className)) {
      const presence = presenceAt(demo, pupil, lesson);
      const origin = { by: teacher.key, at: `${day} ${start}`, className, pupil };
      demo.add("attendance", `${lessonId}:${pupil.id}`, origin, { lessonId, day, ...presence });
      if (!isAbsent(demo, pupil, day) || handledAbsences.has(pupil.id + day)) continue;
      handledAbsences.add(pupil.id + day);
      addExcuse(demo, pupil, day);
    }
  }
}

function presenceAt(
  demo: DemoContext,
  pupil: DemoPupil,
  { day, start, subject }: DemoLesson,
): Presence {
  if (isAbsent(demo, pupil, day)) {
    // Only an accepted request changes the status. With a pending or rejected one, or none, the
    // pupil stays absent without an excuse.
    const excused = excuseOf(demo, pupil, day) === "ACCEPTED";
    return { ...present, status: excused ? "Usprawiedliwiony" : "Nieobecny" };
  }
  const random = demo.randomFor(`presence:${pupil.id}:${day}:${start}`);
  // Only the first lesson at 08:00 can have late pupils, by 3 to 17 minutes.
  if (start === "08:00" && random.happens(0.05)) {
    return { ...present, status: "Spóźniony", minutes: 3 + random.integerBelow(15) };
  }
  if (subject === "WF" && random.happens(0.03)) {
    return { ...present, status: "Zwolniony", note: "Zwolnienie lekarskie z ćwiczeń" };
  }
  return present;
}

/**
 * The demo parent has one absence to excuse and one that is already excused. The form tutor of 5a
 * has a request to decide. `back` is the number of school days before this week.
 */
const illnesses = [
  { pupil: demoFamilies[0]?.children[0], back: 4, excuse: "ACCEPTED" },
  { pupil: demoFamilies[0]?.children[0], back: 2, excuse: undefined },
  { pupil: pupilsOf("5a")[1], back: 1, excuse: "PENDING" },
] as const;

/**
 * Compares objects, so an entry whose pupil was not found matches nobody.
 */
const illnessesOf = (pupil: DemoPupil) => illnesses.filter((illness) => illness.pupil === pupil);

/** A pupil in 7b misses about half of the days without an excuse. */
const truant = pupilsOf("7b")[14];

/**
 * The seeds contain no lesson, so the answer is the same for all lessons of a day. `presenceAt`
 * and `addAttendance` rely on this when they ask separately.
 */
export function isAbsent(demo: DemoContext, pupil: DemoPupil, day: string): boolean {
  if (pupil === truant) return demo.randomFor(`truant:${day}`).happens(0.5);
  const own = illnessesOf(pupil);
  // Pupils with planned illnesses are absent on exactly those days. Random absences would spoil
  // the prepared cases.
  if (own.length) return own.some(({ back }) => day === demo.earlierSchoolDay(back));
  return demo
    .randomFor(`absent:${pupil.id}:${day}`)
    .happens(classTrend(demo, pupil.className, day).absence);
}

/**
 * Returns the status of the request, or undefined if the parents have sent none. Call it only for
 * days on which the pupil is absent, because it does not check this itself.
 */
function excuseOf(demo: DemoContext, pupil: DemoPupil, day: string): string | undefined {
  if (pupil === truant) return undefined;
  const own = illnessesOf(pupil);
  if (own.length) return own.find(({ back }) => day === demo.earlierSchoolDay(back))?.excuse;
  // Repeated entries in the lists below act as weights. For older days, three of five entries are
  // accepted, one is rejected and one means no request. For recent days, two of four are still
  // pending.
  const random = demo.randomFor(`excuse:${pupil.id}:${day}`);
  // The school decides about requests within a few days.
  return day >= demo.earlierSchoolDay(1)
    ? random.pick(["ACCEPTED", "PENDING", "PENDING", undefined])
    : random.pick(["ACCEPTED", "ACCEPTED", "ACCEPTED", "REJECTED", undefined]);
}

function addExcuse(demo: DemoContext, pupil: DemoPupil, day: string): void {
  const status = excuseOf(demo, pupil, day);
  const family = demoFamilies.find(({ children }) => children.includes(pupil));
  // A request needs a parent as its author, so a pupil without a demo family gets none.
  if (!status || !family) return;
  // "PENDING" has no comment in the table, so the spread below adds no `decisionComment` to an
  // undecided request.
  const decisionComment = ownEntry(decisionComments, status);
  const origin = { by: family.parent.id, at: `${day} 18:30`, pupil, status };
  demo.add("excuses", `${pupil.id}:${day}`, origin, {
    from: day,
    to: day,
    reason: demo.randomFor(`reason:${pupil.id}:${day}`).pick(excuseReasons),
    ...(decisionComment && { decisionComment }),
  });
}
