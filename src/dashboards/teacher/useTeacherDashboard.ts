import { useEffect, useRef, useState } from "react";
import { useLoad } from "../../core/loading/useLoad";
import { useLocalizedPath } from "../../core/loading/useLocalizedPath";
import { useSchool } from "../../core/school/SchoolContext";
import { warsawToday } from "../../core/time/dates";
import { addTeacherDefaults } from "./addTeacherDefaults";
import { warsawClock } from "./dayLabels";
import { lessonStates } from "./lessonStates";
import type { TeacherDashboardData } from "./teacherDashboard";

export interface ShownDashboard extends TeacherDashboardData {
  /** The ID of the class that the data is for; empty for all. */
  scope: string;
  /** The date in Poland when the data was loaded, by the device's clock. */
  readOn: string;
}

/** Loads the dashboard for the selected class. The old data stays until the new data has loaded. */
export function useTeacherDashboard(now: number) {
  const { toast } = useSchool();
  const [wanted, setWanted] = useState("");
  const path = wanted
    ? `/dashboard/teacher?classId=${encodeURIComponent(wanted)}`
    : "/dashboard/teacher";
  const dashboard = useLoad<ShownDashboard>(useLocalizedPath(path), {
    addDefaults: (response) => ({
      ...addTeacherDefaults(response),
      scope: wanted,
      readOn: warsawToday(),
    }),
    on: ["vs:school"],
    onFailure: "keep",
    keepLast: true,
  });
  const { data, error, reload } = dashboard;

  useEffect(() => {
    if (!error || !data || data.scope === wanted) return;
    // Go back to the class whose data is shown, since the new one could not be loaded.
    toast(error);
    setWanted(data.scope);
  }, [error, data, wanted, toast]);

  // Reload at the end of each lesson and at midnight, since both change the data.
  const today = warsawToday(new Date(now));
  const clock = warsawClock(new Date(now));
  const past = data && lessonStates(data.plan, today, clock).filter(({ isPast }) => isPast);
  const moment = `${today} ${past?.length}`;
  const seen = useRef({ data, moment });
  useEffect(() => {
    if (seen.current.data !== data) seen.current = { data, moment };
    // `seen` only changes with new data, so a failed reload is repeated when the clock moves on.
    else if (data && seen.current.moment !== moment && now) void reload();
  }, [data, moment, now, reload]);

  return {
    ...dashboard,
    data: data && asOf(today, data),
    clock,
    scope: wanted,
    setScope: setWanted,
  };
}

/** Offline, the data may be from an earlier day. Then the plan for the next day may be today's. */
function asOf(today: string, data: ShownDashboard): ShownDashboard {
  if (today <= data.readOn) return data;
  const { plan } = data;
  return { ...data, today, plan: { ...plan, isToday: plan.day === today } };
}
