import { useEffect, useRef, useState } from "react";
import { useLoad } from "../../core/loading/useLoad";
import { useLocalizedPath } from "../../core/loading/useLocalizedPath";
import { useSchool } from "../../core/school/SchoolContext";
import { warsawToday } from "../../core/time/dates";
import { addTeacherDefaults } from "./addTeacherDefaults";
import { lessonStates } from "./lessonStates";
import type { TeacherDashboardData } from "./teacherDashboard";
import { warsawClock } from "./timeLabels";

export interface ShownDashboard extends TeacherDashboardData {
  /** The ID of the class that the data is for; empty for all. */
  loadedClassId: string;
  /** The date in Poland when the data was loaded, by the device's clock. */
  loadedOn: string;
}

/** Loads the dashboard for the selected class. The old data stays until the new data has loaded. */
export function useTeacherDashboard(now: number) {
  const { toast } = useSchool();
  /** The ID of the selected class; empty for all. */
  const [scope, setScope] = useState("");
  const path = scope
    ? `/dashboard/teacher?classId=${encodeURIComponent(scope)}`
    : "/dashboard/teacher";
  const dashboard = useLoad<ShownDashboard>(useLocalizedPath(path), {
    addDefaults: (response) => ({
      ...addTeacherDefaults(response),
      loadedClassId: scope,
      loadedOn: warsawToday(),
    }),
    on: ["vs:school"],
    onFailure: "keep",
    keepLast: true,
  });
  const { data, error, reload } = dashboard;

  // The selected class is no longer one of this teacher's.
  if (scope && error && !data) setScope("");

  useEffect(() => {
    if (!error || !data || data.loadedClassId === scope) return;
    // Go back to the class whose data is shown, since the new one could not be loaded.
    toast(error);
    setScope(data.loadedClassId);
  }, [error, data, scope, toast]);

  // Reload at the end of each lesson and at midnight, since both change the data.
  const today = warsawToday(new Date(now));
  const clock = warsawClock(new Date(now));
  const past = data && lessonStates(data.plan, today, clock).filter(({ isPast }) => isPast);
  const dayProgress = `${today} ${past?.length}`;
  const loadedAt = useRef({ data, dayProgress });
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new `now` repeats a failed reload.
  useEffect(() => {
    if (loadedAt.current.data !== data) loadedAt.current = { data, dayProgress };
    else if (data && loadedAt.current.dayProgress !== dayProgress) void reload();
  }, [data, dayProgress, now, reload]);

  return {
    ...dashboard,
    data: data && withToday(today, data),
    clock,
    scope,
    setScope,
  };
}

/** Offline, the data may be from an earlier day. Then the plan for the next day may be today's. */
function withToday(today: string, data: ShownDashboard): ShownDashboard {
  if (today <= data.loadedOn) return data;
  const { plan } = data;
  return { ...data, today, plan: { ...plan, isToday: plan.day === today } };
}
