import type { Call } from "../../http/call";
import { Refusal } from "../../http/refusal";
import { visibleTo } from "../../rights";
import { isKind, type StoredRecord } from "../../store/records";
import { lessonClash } from "./lessonClash";
import { plannedLessons } from "./plannedLessons";

type Substitution = StoredRecord<"substitutions">["data"];

/**
 * Rejects a substitute who may not see the class, and so could not take its attendance, or who has
 * another lesson at that time. Also rejects a room that is taken.
 */
export function checkSubstitution(
  { store, school }: Call,
  change: Substitution,
  earlier?: Substitution,
): void {
  const lesson = store.records.find(school.id, change.lessonId);
  if (change.cancelled || !lesson || !isKind(lesson, "lessons")) return;

  const { data } = lesson;
  const known = earlier?.cancelled === false ? [data, earlier] : [data];
  // Check only new values: an old clash must not stop the user from correcting something else.
  const valueIfNew = (key: "teacherId" | "room") =>
    known.some((before) => before[key] === change[key]) ? "" : change[key];
  const teacherId = valueIfNew("teacherId");
  const teacher = store.people.user(teacherId);
  if (teacher && !visibleTo(store, teacher).hasClass(lesson.classId)) {
    throw Refusal.field(
      "data.teacherId",
      "Prowadzący musi mieć dostęp do klasy. Przypisania zmienisz w panelu kont i uprawnień.",
    );
  }
  // An empty class, teacher or room never conflicts.
  const changedData = { ...data, teacherId, room: valueIfNew("room") };

  for (const other of plannedLessons(store, school.id, data.day, data.day)) {
    const clash =
      other.lesson.id !== lesson.id && lessonClash({ classId: "", data: changedData }, other);
    if (!clash) continue;
    const { subject, start, end } = other.data;
    const message =
      clash === "room"
        ? `Ta sala jest wtedy zajęta: ${subject}, ${start}–${end}. Wybierz inną.`
        : `Ten nauczyciel ma wtedy lekcję: ${subject}, ${start}–${end}. Wybierz inną osobę.`;
    throw new Refusal(409, message, "LESSON_CLASH");
  }
}
