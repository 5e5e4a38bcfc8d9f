import { useEffect, useRef, useState } from "react";
import { useLoad } from "../../core/loading/useLoad";
import { useReaderPath } from "../../core/loading/useReaderPath";
import { useSchool } from "../../core/school/SchoolContext";
import { warsawToday } from "../../core/time/dates";
import { warsawClock } from "./dayLabels";
import { lessonStates } from "./lessonStates";
import type { TeacherDashboardData } from "./teacherDashboard";
import { wholeDashboard } from "./wholeDashboard";

export interface ShownDashboard extends TeacherDashboardData {
  /** The class that the answer is about; empty for all. */
  scope: string;
  /** The day on which it arrived, by the device's own clock. */
  readOn: string;
}

/** The answer for the chosen class. It stays until a newer one is there. */
export function useTeacherDashboard(now: number) {
  const { toast } = useSchool();
  const [wanted, setWanted] = useState("");
  const path = wanted
    ? `/dashboard/teacher?classId=${encodeURIComponent(wanted)}`
    : "/dashboard/teacher";
  const dashboard = useLoad<ShownDashboard>(useReaderPath(path), {
    whole: (answer) => ({ ...wholeDashboard(answer), scope: wanted, readOn: warsawToday() }),
    on: ["vs:school"],
    onFailure: "keep",
    keepLast: true,
  });
  const { data, error, reload } = dashboard;

  useEffect(() => {
    if (!error || !data || data.scope === wanted) return;
    // The choice must not name a class whose figures are not there.
    toast(error);
    setWanted(data.scope);
  }, [error, data, wanted, toast]);

  // A page left open goes on with the day: each lesson's end and each midnight change its figures.
  const today = warsawToday(new Date(now));
  const clock = warsawClock(new Date(now));
  const past = data && lessonStates(data.plan, today, clock).filter(({ isPast }) => isPast);
  const moment = `${today} ${past?.length}`;
  const seen = useRef({ data, moment });
  useEffect(() => {
    if (seen.current.data !== data) seen.current = { data, moment };
    // Whatever fails is tried again as the clock moves on.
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

/** Without a connection an answer outlives its day: tomorrow's lessons become today's. */
function asOf(today: string, data: ShownDashboard): ShownDashboard {
  if (today <= data.readOn) return data;
  const { plan } = data;
  return { ...data, today, plan: { ...plan, isToday: plan.day === today } };
}
