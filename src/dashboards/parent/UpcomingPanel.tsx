import type { Tone } from "../../core/kit/IconChip";
import { filterState } from "../../core/lists/keptFilters";
import { ownEntry } from "../../core/text/ownEntry";
import { useUiWords } from "../../core/translation/useUiWord";
import { predictedGradesId } from "../../journal/grades/predictedGrades";
import { DashboardPanel } from "../pieces/DashboardPanel";
import { DateBlock } from "../pieces/DateBlock";
import { ScreenLink } from "../pieces/ScreenLink";
import type { UpcomingDate } from "./parentDashboard";
import "./ParentEntry.css";

interface KindLook {
  tone: Tone;
  /** The class that colours the badge. */
  badge: string;
}

/** All other kinds are blue. */
const kindLooks: Readonly<Record<string, KindLook>> = {
  test: { tone: "orange", badge: "warn" },
  exam: { tone: "orange", badge: "warn" },
  overdue: { tone: "pink", badge: "bad" },
  trip: { tone: "mint", badge: "good" },
};

/** The pages for these kinds need the child's class, or they would open with a sibling's. */
const kindsWithClassFilter: readonly UpcomingDate["kind"][] = ["grades", "task", "overdue"];

/** In Polish, one meeting is plural as well. */
const meanings = { Konsultacje: "Konsultacja z nauczycielem" };

interface UpcomingPanelProps {
  dates: readonly UpcomingDate[];
  /** The child's class. */
  classId: string;
}

export function UpcomingPanel({ dates, classId }: UpcomingPanelProps) {
  const uiWord = useUiWords(meanings);
  return (
    <DashboardPanel
      className="card"
      title="Najbliższe terminy"
      action="Plan tygodnia"
      to="/app/planner"
    >
      {dates.length ? (
        <ul>
          {dates.map(({ id, kind, to, day, title, subject, time, state }) => {
            const { tone, badge } = ownEntry(kindLooks, kind) ?? { tone: "blue", badge: "info" };
            return (
              <li key={id}>
                <ScreenLink
                  className="parent-entry"
                  to={to}
                  state={kindsWithClassFilter.includes(kind) ? filterState({ classId }) : undefined}
                  part={kind === "grades" ? predictedGradesId : undefined}
                >
                  <DateBlock day={day} tone={tone} />
                  <div>
                    <b translate="no">{title}</b>
                    <small>{[uiWord(subject), time].filter(Boolean).join(" · ")}</small>
                  </div>
                  <span className={`badge ${badge}`}>{state}</span>
                </ScreenLink>
              </li>
            );
          })}
        </ul>
      ) : (
        <p className="lead">Brak zadań, sprawdzianów i wydarzeń w najbliższych 14 dniach.</p>
      )}
    </DashboardPanel>
  );
}
