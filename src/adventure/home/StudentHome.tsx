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
import { SubjectProgressCard } from "./SubjectProgressCard";
import type { SchoolHomeState } from "./schoolHome";
import type { StudentDashboardSummary } from "./studentDashboard";
import { TodayCard } from "./TodayCard";
import "./StudentHome.css";

interface StudentHomeProps {
  /** The pupil's first name. */
  firstName: string;
  overview: Pick<Loaded<SchoolOverview>, "data" | "loading" | "error">;
  home: SchoolHomeState;
}

/** The pupil's start screen: the day's plan, subjects, badges and level. */
export function StudentHome({ firstName, overview, home }: StudentHomeProps) {
  const summary = useSummary(home);
  const homeData = home && !("failed" in home) ? home : undefined;
  // Wait for all parts. Otherwise steps would move while the pupil presses them, and praise for a
  // finished plan could come too early.
  const hasLoaded = home !== undefined && !overview.loading && !summary.loading;
  const plan = hasLoaded
    ? planDay(overview.data, homeData?.path ?? [], summary.data?.todayDone)
    : undefined;
  const failed = !homeData || overview.error !== "";
  // Content further down renders after the first paint.
  const isAfterFirstPaint = useAfterFirstPaint();

  return (
    <section className="student-home" aria-label="Mój dzień">
      <div className={plan ? "home-grid" : "home-grid waiting"}>
        <HomeHero firstName={firstName} level={summary.data ?? homeData} plan={plan} />
        <TodayCard plan={plan} failed={failed} />
        <HomeTiles />
        <DayPlanCard plan={plan} failed={failed} />
        {isAfterFirstPaint && (
          <>
            <SubjectProgressCard from={summary} />
            <BadgesCard
              main={summary.data?.badges ?? homeData?.badges ?? []}
              further={summary.data?.moreBadges ?? []}
            />
          </>
        )}
      </div>
    </section>
  );
}

/** Loads again whenever `home` has loaded again, so that both show the same state. */
function useSummary(home: SchoolHomeState) {
  const summary = useLoad<StudentDashboardSummary>("/dashboard/student", {
    addDefaults: addSummaryDefaults,
  });
  const { reload } = summary;
  const lastHome = useRef(home);
  useEffect(() => {
    if (lastHome.current === home) return;
    lastHome.current = home;
    void reload();
  }, [home, reload]);
  return summary;
}
