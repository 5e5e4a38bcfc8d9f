import { z } from "zod";
import { teachingStaffRoles } from "../../../src/core/school/roles";
import {
  type LessonSeries,
  lessonSeriesRules,
  type SeriesPreview,
} from "../../../src/journal/planner/lessonSeries";
import { seriesDays } from "../../../src/journal/planner/seriesDays";
import { notifyAll } from "../../communication/notify";
import type { Call } from "../../http/call";
import { Refusal } from "../../http/refusal";
import { checkClass, visibleTo } from "../../rights";
import { sha256 } from "../../store/sha256";
import { addRecord } from "../records/changeRecord";
import { lessonClash } from "./lessonClash";
import { plannedLessons } from "./plannedLessons";
import { seriesNotices } from "./seriesNotices";

const saveInput = z.strictObject({ series: lessonSeriesRules, fingerprint: z.string() });

export function previewSeries(call: Call): SeriesPreview {
  return preview(call, call.read(lessonSeriesRules));
}

/**
 * Saves all lessons of a series. Rejects them all if one clashes with another lesson, or if the
 * timetable has changed since the preview.
 */
export function saveSeries(call: Call): { count: number } {
  const { series, fingerprint } = call.read(saveInput);
  const current = preview(call, series);
  if (current.fingerprint !== fingerprint || current.items.some(({ conflict }) => conflict)) {
    throw new Refusal(
      409,
      "Plan zmienił się od podglądu. Sprawdź podgląd ponownie.",
      "PLAN_CHANGED",
    );
  }
  const { classId } = series;
  const lessons = current.items.map(({ data }) =>
    addRecord(call, { kind: "lessons", classId, data }),
  );
  notifyAll(call, seriesNotices(call.store, lessons));
  return { count: lessons.length };
}

function preview(call: Call, series: LessonSeries): SeriesPreview {
  checkClassAndTeacher(call, series);
  const { title, subject, start, end, room, teacherId, from, to } = series;
  const plan = plannedLessons(call.store, call.school.id, from, to);
  const items = seriesDays(series).map((day) => {
    const data = { title, subject, day, start, end, room, teacherId, notes: "", completed: false };
    const lesson = { classId: series.classId, data };
    const conflictsWith = plan.flatMap((planned) => {
      const reason = lessonClash(lesson, planned);
      const { subject, start, end } = planned.data;
      return reason ? [{ reason, subject, start, end }] : [];
    });
    return { data, conflict: conflictsWith.length > 0, conflictsWith };
  });
  const fingerprint = sha256(JSON.stringify({ series, items }));
  return { items, fingerprint };
}

function checkClassAndTeacher({ store, user }: Call, { classId, teacherId }: LessonSeries): void {
  const visible = visibleTo(store, user);
  checkClass(visible, classId);
  const teacher = visible.staff.find(({ id }) => id === teacherId);
  const teachesClass =
    teacher &&
    teachingStaffRoles.includes(teacher.role) &&
    visible.classIdsOf(teacherId).includes(classId);
  if (!teachesClass) throw Refusal.field("teacherId", "Wybierz nauczyciela z listy.");
}
