import { z } from "zod";
import { clockTime, isoDate, optionalText, uuidString } from "../../../src/core/school/fieldRules";
import { addDays, shortDay, weekday } from "../../../src/core/time/dates";
import { isDayOff, schoolVoivodeship } from "../../../src/journal/calendar/schoolCalendar";
import { lessonPreparationModes } from "../../../src/teaching/lessons/scenario/lessonModes";
import { notifyAll } from "../../communication/notify";
import type { Call } from "../../http/call";
import { Refusal } from "../../http/refusal";
import { lessonClash } from "../../journal/planner/lessonClash";
import { plannedLessons } from "../../journal/planner/plannedLessons";
import { seriesNotices } from "../../journal/planner/seriesNotices";
import { addRecord } from "../../journal/records/changeRecord";
import { visibleTo } from "../../rights";
import type { SchoolTopic } from "./schoolTopics";

const scheduleInput = z
  .strictObject({
    classId: uuidString,
    day: isoDate,
    start: clockTime,
    end: clockTime,
    room: optionalText(50),
    mode: z.enum(lessonPreparationModes.map(({ id }) => id)),
  })
  .refine(({ start, end }) => start < end, {
    path: ["end"],
    error: "Koniec musi być późniejszy niż początek.",
  });

/** How many days ahead to look for a free slot. No timetable is full for longer. */
const LOOK_AHEAD = 120;

/** Plans a lesson on the topic in one of the teacher's own classes. */
export function scheduleLesson(call: Call, topic: SchoolTopic): { id: string } {
  const { classId, mode, ...time } = call.read(scheduleInput);
  const { classes, classIdsOf } = visibleTo(call.store, call.user);
  const isOwn = classIdsOf(call.user.id).includes(classId);
  const grade = classes.find(({ id }) => id === classId)?.grade ?? 0;
  if (!isOwn) {
    throw Refusal.field(
      "classId",
      "Nie uczysz w tej klasie. Lekcję innego nauczyciela dodasz w Dzienniku lekcyjnym.",
    );
  }
  if (!topic.grades.includes(grade)) {
    throw Refusal.field("classId", "Wybierz klasę na poziomie tego scenariusza.");
  }
  const data = {
    ...time,
    title: topic.title,
    subject: topic.subject,
    teacherId: call.user.id,
    notes: "",
    completed: false,
    libraryTopicId: topic.topicId,
    preparationMode: mode,
  };
  checkClashes(call, { classId, data });
  const lesson = addRecord(call, { kind: "lessons", classId, data });
  notifyAll(call, seriesNotices(call.store, [lesson]));
  return { id: lesson.id };
}

/** Rejects a lesson at a taken time, and suggests the next school day when that time is free. */
function checkClashes({ store, school }: Call, lesson: Parameters<typeof lessonClash>[0]): void {
  const { day } = lesson.data;
  const plan = plannedLessons(store, school.id, day, addDays(day, LOOK_AHEAD));
  const clashOn = (day: string) => {
    const moved = { ...lesson, data: { ...lesson.data, day } };
    const other = plan.find((planned) => lessonClash(moved, planned));
    return other && { reason: lessonClash(moved, other), data: other.data };
  };
  const clash = clashOn(day);
  if (!clash) return;

  const isSchoolDay = (day: string) =>
    weekday(day) <= 5 && !isDayOff(day, schoolVoivodeship(school.settings));
  const later = Array.from({ length: LOOK_AHEAD }, (_, days) => addDays(day, days + 1));
  const free = later.find((day) => isSchoolDay(day) && !clashOn(day));
  const { subject, start, end } = clash.data;
  const next = free ? shortDay(free) : "—";
  throw new Refusal(
    409,
    {
      class: `Klasa ma wtedy lekcję: ${subject}, ${start}–${end}. Ta sama godzina jest wolna ${next}.`,
      teacher: `Prowadzisz wtedy lekcję: ${subject}, ${start}–${end}. Ta sama godzina jest wolna ${next}.`,
      room: `Ta sala jest wtedy zajęta: ${subject}, ${start}–${end}. Ta sama godzina jest wolna ${next}.`,
    }[clash.reason ?? "class"],
    "LESSON_CLASH",
  );
}
