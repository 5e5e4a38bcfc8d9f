import { useEffect, useRef } from "react";
import { useAfterFirstPaint } from "../../core/loading/useAfterFirstPaint";
import { type Loaded, useLoad } from "../../core/loading/useLoad";
import type { SchoolOverview } from "../../dashboards/start/schoolOverview";
import { BadgesCard } from "./BadgesCard";
import { DayPlanCard } from "./DayPlanCard";
import { planDay } from "./dayPlan";
import { HomeHero } from "./HomeHero";
import { HomeTiles } from "./HomeTiles";
import { SubjectsCard } from "./SubjectsCard";
import type { SchoolHomeState } from "./schoolHome";
import type { StudentDashboardSummary } from "./studentDashboard";
import { TodayCard } from "./TodayCard";
import { wholeSummary } from "./wholeAnswers";
import "./StudentHome.css";

interface StudentHomeProps {
  /** The pupil's first name. */
  first: string;
  overview: Pick<Loaded<SchoolOverview>, "data" | "loading" | "error">;
  home: SchoolHomeState;
}

/** A pupil's day: who I am, what is next, and how far I have come. */
export function StudentHome({ first, overview, home }: StudentHomeProps) {
  const summary = useSummary(home);
  const known = home && !("failed" in home) ? home : undefined;
  // A plan that grows while it is read would move away under a finger, and praise too early.
  const isWhole = home !== undefined && !overview.loading && !summary.loading;
  const plan = isWhole
    ? planDay(overview.data, known?.path ?? [], summary.data?.todayDone)
    : undefined;
  const failed = !known || overview.error !== "";
  // What stands further down must not hold up the day itself.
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

/** It follows what the start screen loads, which in turn follows the school. */
function useSummary(home: SchoolHomeState) {
  const summary = useLoad<StudentDashboardSummary>("/dashboard/student", { whole: wholeSummary });
  const { reload } = summary;
  const followed = useRef(home);
  useEffect(() => {
    if (followed.current === home) return;
    followed.current = home;
    void reload();
  }, [home, reload]);
  return summary;
}
