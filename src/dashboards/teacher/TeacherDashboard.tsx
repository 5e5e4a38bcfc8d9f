import { useState } from "react";
import { Tabs } from "../../core/kit/Tabs";
import {
  useAfterFirstPaint,
  useAfterFirstPaintOnPhone,
} from "../../core/loading/useAfterFirstPaint";
import { useNow } from "../../core/time/useNow";
import { LessonLibraryOverview } from "../../teaching/lessons/library/LessonLibraryOverview";
import { PanelPlaceholders } from "../pieces/PanelPlaceholders";
import { AtRiskPanel } from "../warnings/AtRiskPanel";
import { AiRequestCard } from "./AiRequestCard";
import { chartClassOf } from "./classProgress";
import { QuickActions } from "./QuickActions";
import { RecentMaterials } from "./RecentMaterials";
import { TeacherClassesPanel } from "./TeacherClassesPanel";
import { TeacherClassStatePanel } from "./TeacherClassStatePanel";
import { TeacherDayPlanPanel } from "./TeacherDayPlanPanel";
import { TeacherGreeting } from "./TeacherGreeting";
import { TeacherNotifications } from "./TeacherNotifications";
import { TeacherProgressPanel } from "./TeacherProgressPanel";
import { TeacherStats } from "./TeacherStats";
import { type ShownDashboard, useTeacherDashboard } from "./useTeacherDashboard";
import "./TeacherDashboard.css";

const tabs = { start: "Start", klasy: "Klasy", materialy: "Materiały", analizy: "Analizy" };
const tabIcons = {
  start: "House",
  klasy: "Users",
  materialy: "Files",
  analizy: "ChartNoAxesCombined",
} as const;

const CLOCK_INTERVAL = 30_000;

/** The number and height of the placeholders for the greeting, the figures and the day's plan. */
const placeholders = [
  [1, 72],
  [4, 110],
  [1, 380],
] as const;

/** A teacher's start page: open tasks, the day's lessons and the classes' progress. */
export function TeacherDashboard() {
  const dashboard = useTeacherDashboard(useNow(CLOCK_INTERVAL));
  const { data, loading } = dashboard;
  return data ? (
    <TeacherPanels {...dashboard} data={data} />
  ) : (
    <section aria-label="Pulpit nauczyciela" aria-busy={loading}>
      <PanelPlaceholders from={dashboard} rows={placeholders} />
    </section>
  );
}

interface TeacherPanelsProps extends Omit<ReturnType<typeof useTeacherDashboard>, "data"> {
  data: ShownDashboard;
}

function TeacherPanels({ data, clock, scope, setScope }: TeacherPanelsProps) {
  const [tab, setTab] = useState<keyof typeof tabs>("start");
  const [chosenClassId, setChosenClass] = useState("");
  // The lower cards render after the first paint, so that the day's plan appears sooner.
  const isPainted = useAfterFirstPaint();
  // On a phone, more of them are below the window.
  const isPaintedOnPhone = useAfterFirstPaintOnPhone();
  const { teacher, kpis, plan, progress, classes, today } = data;
  const { mainClass } = teacher;
  const homeroom =
    mainClass?.homeroom ?? classes.some((one) => one.id === mainClass?.id && one.homeroom);
  const chartClass = chartClassOf(
    progress.classes,
    chosenClassId || data.loadedClassId,
    mainClass?.id,
  );
  const defaultClass = classes.find(({ id }) => id === data.loadedClassId) ?? mainClass;

  return (
    <section className="teacher-start" data-tab={tab} aria-label="Pulpit nauczyciela">
      <TeacherGreeting
        teacher={teacher}
        homeroom={homeroom}
        classes={progress.classes}
        scope={scope}
        onScope={(id) => {
          setScope(id);
          setChosenClass("");
        }}
      />
      <Tabs label="Sekcje pulpitu" tabs={tabs} icons={tabIcons} value={tab} onValue={setTab} />
      {tab === "start" && <LessonLibraryOverview compact />}
      <TeacherStats kpis={kpis} />
      <TeacherDayPlanPanel plan={plan} today={today} clock={clock} />
      {isPaintedOnPhone && (
        <>
          <AiRequestCard
            ownClassIds={progress.classes.map(({ id }) => id)}
            defaultClass={defaultClass?.name}
          />
          <TeacherNotifications notifications={data.notifications} today={today} />
        </>
      )}
      {/* On a phone this is above the day's plan, so it must not appear later. */}
      <AtRiskPanel />
      {isPainted && (
        <>
          <TeacherClassesPanel
            classes={classes}
            active={kpis.activeToday}
            chosen={chartClass?.id}
            onChoose={setChosenClass}
          />
          <TeacherProgressPanel progress={progress} chosen={chartClass} onChoose={setChosenClass} />
          <QuickActions reviews={kpis.attention.reviews} classId={data.loadedClassId} />
          <RecentMaterials materials={data.materials} today={today} />
          <TeacherClassStatePanel classes={classes} />
        </>
      )}
    </section>
  );
}
