/*
 * Expands a compact weekly plan of subject codes into full lessons with date, times, teacher and
 * room. `hoursOfWeek` goes through five days and, within each, the classes, so its result is
 * ordered by day, then class, then period. The position of a code in its row sets the time, and
 * staff data supplies the teacher.
 */
import type { SchoolSubject } from "../../src/core/school/subjects";
import { addDays, weekday } from "../../src/core/time/dates";
import { classNames, type DemoClassName, type DemoStaff, demoStaff } from "./staff";

const subjects = new Map<string, SchoolSubject>(
  Object.entries({
    ang: "Język angielski",
    bio: "Biologia",
    che: "Chemia",
    fiz: "Fizyka",
    geo: "Geografia",
    gw: "Godzina wychowawcza",
    his: "Historia",
    inf: "Informatyka",
    mat: "Matematyka",
    muz: "Muzyka",
    nie: "Język niemiecki",
    pla: "Plastyka",
    pol: "Język polski",
    prz: "Przyroda",
    tec: "Technika",
    wf: "WF",
  }),
);

/** Practical subjects, without homework. */
export const practicalSubjects = ["WF", "Muzyka", "Plastyka", "Technika"];

/**
 * Seven periods are the limit: a row with an eighth code would lose that lesson in `hoursOf`.
 */
const lessonTimes = [
  ["08:00", "08:45"],
  ["08:55", "09:40"],
  ["09:50", "10:35"],
  ["10:55", "11:40"],
  ["11:50", "12:35"],
  ["12:45", "13:30"],
  ["13:40", "14:25"],
] as const;

/** Each class's lessons from Monday to Friday. No teacher has two classes at the same time. */
const lessonCodes: Record<DemoClassName, readonly string[]> = {
  "4a": [
    "ang pol wf mat muz",
    "mat pol prz ang wf",
    "inf his mat wf pol",
    "prz wf pla pol gw",
    "pol mat tec ang",
  ],
  "5a": [
    "pol inf mat wf geo",
    "pol wf ang mat pla",
    "ang wf pol bio tec",
    "pol his mat muz ang",
    "his pol wf mat gw",
  ],
  "7b": [
    "mat ang pol nie fiz muz",
    "bio ang mat wf gw pol che",
    "fiz pol wf mat bio geo",
    "ang pol wf nie pla mat his",
    "inf his che pol geo wf",
  ],
};

/**
 * A room here wins over the class's home room. Nothing checks for clashes, so the codes must avoid
 * them: on Thursday room 5 takes 4a, 5a and 7b in periods three, four and five.
 */
const subjectRooms: Partial<Record<SchoolSubject, string>> = {
  Chemia: "21",
  Fizyka: "21",
  Informatyka: "8",
  Muzyka: "5",
  Plastyka: "5",
  Technika: "8",
  WF: "gimnastyczna",
};
const homeRooms: Record<DemoClassName, string> = { "4a": "14", "5a": "16", "7b": "23" };

export interface TimetableHour {
  className: DemoClassName;
  subject: SchoolSubject;
  teacher: DemoStaff;
  day: string;
  start: string;
  end: string;
  room: string;
}

/** The lessons of one class on one day, in order. */
function hoursOf(className: DemoClassName, day: string): TimetableHour[] {
  // Monday is weekday 1 and so reads row 0. A weekend day finds no row and gives no lessons.
  const row = lessonCodes[className][weekday(day) - 1]?.split(" ") ?? [];
  return row.flatMap((code, index) => {
    const subject = subjects.get(code);
    const [start, end] = lessonTimes[index] ?? [];
    const teacher = subject && teacherOf(className, subject);
    // Skips a lesson that can't be resolved. `index` still counts it, so later lessons keep their
    // times.
    if (!subject || !start || !end || !teacher) return [];
    const room = subjectRooms[subject] ?? homeRooms[className];
    return [{ className, subject, teacher, day, start, end, room }];
  });
}

/** The lessons of all classes in the week that starts on this Monday. */
export const hoursOfWeek = (monday: string): TimetableHour[] =>
  [0, 1, 2, 3, 4].flatMap((days) =>
    classNames.flatMap((className) => hoursOf(className, addDays(monday, days))),
  );

export function teacherOf(className: DemoClassName, subject: SchoolSubject): DemoStaff | undefined {
  // The first match wins, so the order of `demoStaff` matters. Except for the form tutor's hour, a
  // subject has the same teacher in every class.
  return demoStaff.find((member) =>
    subject === "Godzina wychowawcza"
      ? member.formTutorOf === className
      : member.subjects?.includes(subject),
  );
}
