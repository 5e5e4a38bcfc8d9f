import { BadgeMedal } from "../../adventure/badges/BadgeMedal";
import { sortByProgress } from "../../adventure/badges/badgeProgress";
import { useAfterFirstPaint } from "../../core/loading/useAfterFirstPaint";
import { useSchool } from "../../core/school/SchoolContext";
import { plural } from "../../core/text/plural";
import { DashboardPanel } from "../pieces/DashboardPanel";
import { PanelLink } from "../pieces/PanelLink";
import { ParentQuickLinks } from "./ParentQuickLinks";
import { PracticeTogetherCard } from "./PracticeTogetherCard";
import type { ChildDashboard } from "./parentDashboard";
import { TeacherMessagesPanel } from "./TeacherMessagesPanel";
import { ThisWeekPanel } from "./ThisWeekPanel";
import { UpcomingPanel } from "./UpcomingPanel";
import "./ParentSummaryTab.css";

interface ParentSummaryTabProps {
  dashboard: ChildDashboard;
  onAchievements: () => void;
}

export function ParentSummaryTab({ dashboard, onAchievements }: ParentSummaryTabProps) {
  const { child, week, upcoming, together, achievements, messages, attention } = dashboard;
  // Panels below the visible part render later, so that they don't delay the first paint.
  const isPainted = useAfterFirstPaint();
  const { children } = useSchool().b;
  const classId = children.find(({ id }) => id === child.id)?.classIds[0] ?? "";
  return (
    <div className={isPainted ? "parent-summary" : "parent-summary first-paint"}>
      <div className="parent-column">
        <ThisWeekPanel week={week} classId={classId} />
        {isPainted && (
          <>
            {together.title && <PracticeTogetherCard key={child.id} together={together} />}
            <RecentBadgesPanel achievements={achievements} onAll={onAchievements} />
          </>
        )}
      </div>
      <div className="parent-column">
        <DashboardPanel className="card" title="Podsumowanie tygodnia" icon="Sparkles">
          <p className="week-summary" translate="no">
            {week.summary.join(" ")}
          </p>
          <div>
            <p className="muted">
              Powstaje automatycznie z ocen, frekwencji, ćwiczeń i misji — bez AI i bez oceniania
              dziecka.
            </p>
            <PanelLink to={`/app/progress?student=${encodeURIComponent(child.id)}`}>
              Pełny raport rozwoju
            </PanelLink>
          </div>
        </DashboardPanel>
        {isPainted && (
          <>
            <UpcomingPanel dates={upcoming} classId={classId} />
            <TeacherMessagesPanel messages={messages} />
          </>
        )}
      </div>
      {isPainted && <ParentQuickLinks messages={messages} attention={attention} />}
    </div>
  );
}

const RECENT_BADGES = 4;

interface RecentBadgesPanelProps {
  achievements: ChildDashboard["achievements"];
  onAll: () => void;
}

function RecentBadgesPanel({ achievements, onAll }: RecentBadgesPanelProps) {
  const { badges, more = [], earned, total } = achievements;
  return (
    <DashboardPanel
      className="card"
      title="Ostatnie osiągnięcia"
      beside={
        <button type="button" className="panel-link" onClick={onAll}>
          Zobacz wszystkie
        </button>
      }
    >
      <ul className="recent-badges">
        {sortByProgress([...badges, ...more])
          .slice(0, RECENT_BADGES)
          .map((badge) => (
            <li key={badge.id}>
              <BadgeMedal badge={badge} compact />
            </li>
          ))}
      </ul>
      <p className="muted">
        {`${earned} z ${total} ${plural(total, "odznaki", "odznak", "odznak")} zdobytych · odznaki za wysiłek, bez rankingów i porównań.`}
      </p>
    </DashboardPanel>
  );
}
