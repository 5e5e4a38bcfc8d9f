/*
 * Turns a fixed table of changes into substitution records for lessons that exist in the demo
 * timetable. Each change names a class, a subject and a weekday to start from; the exported
 * function finds the matching lesson, fills in what the change leaves out and passes the result to
 * `add`. The lessons must be sorted by day, since the search takes the first match in the list.
 */
import { addDays, weekStart } from "../../src/core/time/dates";
import type { DemoContext } from "./demoContext";
import { staffIdOf } from "./ids";
import type { DemoLesson } from "./lessons";
import { schoolDayFrom } from "./schoolDays";
import type { DemoClassName } from "./staff";

interface Change {
  className: DemoClassName;
  subject: string;
  /** 0 for Monday. The first such lesson from this day on gets the substitution. */
  from: number;
  /** The substitute's `key` in `demoStaff`. */
  teacher?: string;
  room?: string;
  reason: string;
  cancelled?: true;
}

/** The demo teacher has a substitution on each day. */
const changes: readonly Change[] = [
  {
    className: "5a",
    subject: "Geografia",
    from: 0,
    teacher: "teacher",
    reason: "Za Urszulę Paprotkę. Uzupełniamy mapę konturową z poprzedniej lekcji.",
  },
  {
    className: "7b",
    subject: "Godzina wychowawcza",
    from: 1,
    teacher: "teacher",
    reason: "Za Daniela Mgiełkę. Klasa kończy plan kiermaszu.",
  },
  {
    className: "7b",
    subject: "Geografia",
    from: 2,
    teacher: "teacher",
    reason: "Za Urszulę Paprotkę. Uczniowie mają przygotowane karty pracy.",
  },
  {
    className: "7b",
    subject: "Informatyka",
    from: 4,
    teacher: "teacher",
    reason: "Za Olgę Trybik. Kończymy arkusz z wydatkami na wycieczkę.",
  },
  {
    className: "7b",
    subject: "Matematyka",
    from: 1,
    room: "21",
    reason: "Sala 23 zajęta: próbny egzamin.",
  },
  {
    className: "5a",
    subject: "Historia",
    from: 3,
    teacher: "urszula.paprotka",
    reason: "Nauczyciel historii prowadzi w tym czasie konkurs. Czytamy teksty źródłowe.",
  },
  {
    className: "5a",
    subject: "Muzyka",
    from: 3,
    teacher: "teacher",
    room: "16",
    reason: "Za Zofię Nutkę. Śpiewamy piosenki z poprzedniej lekcji.",
  },
  {
    className: "7b",
    subject: "Język niemiecki",
    from: 3,
    reason: "Lekcja odwołana. Uczniowie mogą pracować w bibliotece.",
    cancelled: true,
  },
];

/**
 * Adds the substitutions of this week, or of the next one with lessons if this one has no more
 * school days.
 */
export function addSubstitutions(
  { add, day, today }: DemoContext,
  lessons: readonly DemoLesson[],
): void {
  const monday = weekStart(schoolDayFrom(today));
  for (const {
    className,
    subject,
    from,
    teacher,
    room = "",
    reason,
    cancelled = false,
  } of changes) {
    // Days are compared as text, which follows the calendar for year-first dates. `from: 3` starts
    // at Thursday, but if that day has no such lesson, a later one is taken, even in another week
    // if the list reaches that far.
    const lesson = lessons.find(
      (one) =>
        one.className === className && one.subject === subject && one.day >= addDays(monday, from),
    );
    // A change without a matching lesson is dropped, as there is no lesson id to refer to.
    if (!lesson) continue;
    // A change of room or a cancelled lesson names no substitute, so the lesson's own teacher
    // stays on the record.
    const teacherId = staffIdOf(teacher ?? lesson.teacher.key);
    // The name is made of class and subject, so each pair should appear in `changes` once; a
    // second row for it would repeat the name.
    add(
      "substitutions",
      `${className}:${subject}`,
      { by: "vice_director", at: `${day(-3)} 15:10`, className },
      { lessonId: lesson.id, teacherId, room, reason, cancelled },
    );
  }
}
