import { ErrorNotice } from "../../core/kit/ErrorNotice";
import { Icon } from "../../core/kit/Icon";
import {
  useAfterFirstPaint,
  useAfterFirstPaintOnPhone,
} from "../../core/loading/useAfterFirstPaint";
import { useLoad } from "../../core/loading/useLoad";
import { useWarsawToday } from "../../core/time/useToday";
import { SchoolTaskCentre } from "../../journal/tasks/SchoolTaskCentre";
import { PanelPlaceholders } from "../pieces/PanelPlaceholders";
import { AtRiskPanel } from "../warnings/AtRiskPanel";
import { addSchoolDefaults } from "./addSchoolDefaults";
import { AttendanceGaugePanel } from "./charts/AttendanceGaugePanel";
import { ClassProgressChart } from "./charts/ClassProgressChart";
import { ActiveUsersChart, PlatformUsageChart } from "./charts/UsageCharts";
import { DirectorHeader } from "./DirectorHeader";
import { DirectorKpiTiles } from "./DirectorKpiTiles";
import type { DirectorDashboardData } from "./directorDashboard";
import { MonthlyReportCard } from "./MonthlyReportCard";
import { ClassesAttentionPanel } from "./panels/ClassesAttentionPanel";
import { CommunicationTiles } from "./panels/CommunicationTiles";
import { LearningCooperationPanel } from "./panels/LearningCooperationPanel";
import { ModuleUsagePanel } from "./panels/ModuleUsagePanel";
import { SafetyWellbeingPanel } from "./panels/SafetyWellbeingPanel";
import { TeacherActivityPanel } from "./panels/TeacherActivityPanel";
import { TopClassesPanel } from "./panels/TopClassesPanel";
import { SchoolBriefPanel } from "./SchoolBriefPanel";
import { useDirectorFormats } from "./useDirectorFormats";
import "./DirectorDashboard.css";

/** An overview of the whole school: the most important numbers first, then the details. */
export function DirectorDashboard() {
  // The date after `#` isn't sent. When it changes, the data reloads, in case the page stays open
  // overnight.
  const dashboard = useLoad<DirectorDashboardData>(`/dashboard/director#${useWarsawToday()}`, {
    on: ["vs:school"],
    onFailure: "keep",
    keepLast: true,
    addDefaults: addSchoolDefaults,
  });
  const { data, error, loading, busy, reload } = dashboard;
  return (
    <div className="director" aria-busy={loading}>
      <DirectorHeader
        today={data?.today}
        generatedAt={data?.generatedAt}
        busy={busy}
        onRefresh={reload}
      />
      {data ? (
        <>
          <ErrorNotice error={error} />
          <School data={data} />
        </>
      ) : (
        <PanelPlaceholders
          from={dashboard}
          label="Wczytuję panel dyrektora"
          rows={[
            [4, 100],
            [1, 200],
            [1, 150],
            [2, 480],
          ]}
        />
      )}
    </div>
  );
}

function School({ data }: { data: DirectorDashboardData }) {
  // Panels below the visible part render later, so that they don't delay the first paint.
  const isPainted = useAfterFirstPaint();
  const isPhoneTopPainted = useAfterFirstPaintOnPhone();
  return (
    <>
      <DirectorKpiTiles data={data} />
      <SchoolTaskCentre compact />
      {isPhoneTopPainted && (
        <div className="director-front">
          <SchoolBriefPanel data={data} />
          <MonthlyReportCard data={data} />
          <AtRiskPanel title="Wczesne ostrzeżenia w szkole" limit={3} />
        </div>
      )}
      {isPainted && <Details data={data} />}
    </>
  );
}

function Details({ data }: { data: DirectorDashboardData }) {
  const { dateTime } = useDirectorFormats();
  return (
    <>
      <div className="card director-sheet quarters">
        <PlatformUsageChart data={data} />
        <ClassProgressChart data={data} />
        <AttendanceGaugePanel data={data} />
        <ActiveUsersChart data={data} />
      </div>
      <div className="card director-sheet tables">
        <ClassesAttentionPanel data={data} />
        <TeacherActivityPanel data={data} />
      </div>
      <div className="card director-sheet thirds">
        <SafetyWellbeingPanel data={data} />
        <CommunicationTiles />
        <TopClassesPanel data={data} />
      </div>
      <div className="card director-sheet halves">
        <ModuleUsagePanel data={data} />
        <LearningCooperationPanel data={data} />
      </div>
      <p className="director-foot">
        <Icon name="ShieldCheck" size={18} />
        {`Dane zbiorcze z Twojej szkoły, bez treści rozmów i bez danych osobowych uczniów. Stan na ${dateTime(data.generatedAt.slice(0, 19))}.`}
      </p>
    </>
  );
}
