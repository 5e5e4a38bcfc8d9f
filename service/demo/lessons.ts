import { ownEntry } from "../../src/core/text/ownEntry";
import { addDays } from "../../src/core/time/dates";
import type { DemoContext } from "./demoContext";
import { staffIdOf } from "./ids";
import { isSchoolDay, schoolWeeks } from "./schoolDays";
import { lessonsFromLibrary } from "./texts/libraryTopics";
import { lessonNotes } from "./texts/randomTexts";
import { lessonTopics } from "./texts/topics";
import { hoursOfWeek, practicalSubjects, type TimetableHour } from "./timetable";

export interface DemoLesson extends TimetableHour {
  id: string;
  topic: string;
  completed: boolean;
}

const subjectsWithoutNotes = [...practicalSubjects, "Godzina wychowawcza"];

const EARLIER_WEEKS = 7;

/**
 * Adds all lessons of this week and of the school weeks before and after it. Earlier weeks have
 * only the weekly class hour with the form tutor, and the latest of them also the first lesson of
 * each day. This is enough to show how attendance has changed.
 */
export function addLessons(demo: DemoContext): DemoLesson[] {
  const ofWeek = (monday: string) => lessonsOfWeek(monday, demo.now);
  const weeks = schoolWeeks(demo.monday, 1, 1);
  const earlierWeeks = schoolWeeks(demo.monday, 1 + EARLIER_WEEKS, 0).filter(
    (monday) => monday < (weeks[0] ?? ""),
  );
  const latest = earlierWeeks.at(-1) ?? "";
  const earlier = earlierWeeks
    .flatMap(ofWeek)
    .filter(
      ({ subject, day, start }) =>
        subject === "Godzina wychowawcza" || (day >= latest && start === "08:00"),
    );
  return [...earlier, ...weeks.flatMap(ofWeek)].map((lesson) => {
    const { className, subject, teacher, day, start, end, room, topic, completed } = lesson;
    // Lists show the newest record first. So that coming lessons are not at the top, they are
    // recorded as planned three weeks ahead.
    const begun = `${day} ${start}` <= demo.now;
    const at = begun ? `${day} ${start}` : `${addDays(day, -21)} ${start}`;
    const hasNotes = completed && !subjectsWithoutNotes.includes(subject);
    const [libraryTopicId, preparationMode] = ownEntry(lessonsFromLibrary, topic) ?? [];
    const id = demo.add(
      "lessons",
      `${className}:${day}:${start}`,
      { by: teacher.key, at, className },
      {
        title: topic,
        subject,
        day,
        start,
        end,
        room,
        teacherId: staffIdOf(teacher.key),
        notes: hasNotes
          ? demo.randomFor(`notes:${day}:${start}:${className}`).pick(lessonNotes)
          : "",
        completed,
        ...(libraryTopicId && { libraryTopicId, preparationMode }),
      },
    );
    return { ...lesson, id };
  });
}

/** The lessons of a week with the topics that the classes have reached. */
export function lessonsOfWeek(monday: string, now: string): Omit<DemoLesson, "id">[] {
  const lessonsSoFar = new Map<string, number>();
  const hours = hoursOfWeek(monday);
  const lessons = hours.map((hour) => {
    const { className, subject, day, end } = hour;
    const course = `${className}:${subject}`;
    const indexInWeek = lessonsSoFar.get(course) ?? 0;
    lessonsSoFar.set(course, indexInWeek + 1);
    const lessonsPerWeek = hours.filter(
      (other) => other.className === className && other.subject === subject,
    ).length;
    const topics = lessonTopics[className][subject] ?? [subject];
    const topic =
      topics[(weekNumber(monday) * lessonsPerWeek + indexInWeek) % topics.length] ?? subject;
    return { ...hour, topic, completed: `${day} ${end}` <= now };
  });
  return lessons.filter(({ day }) => isSchoolDay(day));
}

/** The number of weeks since a fixed Monday, for everything that changes from week to week. */
export const weekNumber = (monday: string) =>
  Math.round((Date.parse(monday) - Date.parse("2024-09-02")) / 604_800_000);
