import { useEffect, useRef } from "react";
import { useAfterFirstPaint } from "../../core/loading/useAfterFirstPaint";
import { type Loaded, useLoad } from "../../core/loading/useLoad";
import type { SchoolOverview } from "../../dashboards/start/schoolOverview";
import { BadgesCard } from "./BadgesCard";
import { DayPlanCard } from "./DayPlanCard";
import { planDay } from "./dayPlan";
import { HomeHero } from "./HomeHero";
import { HomeTiles } from "./HomeTiles";
import { addSummaryDefaults } from "./homeDefaults";
import { SubjectsCard } from "./SubjectsCard";
import type { SchoolHomeState } from "./schoolHome";
import type { StudentDashboardSummary } from "./studentDashboard";
import { TodayCard } from "./TodayCard";
import "./StudentHome.css";

interface StudentHomeProps {
  /** The pupil's first name. */
  first: string;
  overview: Pick<Loaded<SchoolOverview>, "data" | "loading" | "error">;
  home: SchoolHomeState;
}

/** The pupil's start screen: the day's plan, subjects, badges and level. */
export function StudentHome({ first, overview, home }: StudentHomeProps) {
  const summary = useSummary(home);
  const known = home && !("failed" in home) ? home : undefined;
  // Wait for all parts: a growing plan would move under a finger and praise the pupil too early.
  const isWhole = home !== undefined && !overview.loading && !summary.loading;
  const plan = isWhole
    ? planDay(overview.data, known?.path ?? [], summary.data?.todayDone)
    : undefined;
  const failed = !known || overview.error !== "";
  // Content further down renders after the first paint.
  const isDue = useAfterFirstPaint();

  return (
    <section className="student-home" aria-label="Mój dzień">
      <div className={plan ? "home-grid" : "home-grid waiting"}>
        <HomeHero first={first} level={summary.data ?? known} plan={plan} />
        <TodayCard plan={plan} failed={failed} />
        <HomeTiles />
        <DayPlanCard plan={plan} failed={failed} />
        {isDue && (
          <>
            <SubjectsCard from={summary} />
            <BadgesCard
              main={summary.data?.badges ?? known?.badges ?? []}
              further={summary.data?.moreBadges ?? []}
            />
          </>
        )}
      </div>
    </section>
  );
}

/** Loads again together with the start screen's data, which follows the server's events. */
function useSummary(home: SchoolHomeState) {
  const summary = useLoad<StudentDashboardSummary>("/dashboard/student", {
    addDefaults: addSummaryDefaults,
  });
  const { reload } = summary;
  const followed = useRef(home);
  useEffect(() => {
    if (followed.current === home) return;
    followed.current = home;
    void reload();
  }, [home, reload]);
  return summary;
}
