import { ErrorNotice } from "../../core/kit/ErrorNotice";
import { Icon } from "../../core/kit/Icon";
import type { Tone } from "../../core/kit/IconChip";
import { LoadingState } from "../../core/kit/LoadingState";
import { awaitedText } from "../../core/loading/awaitedText";
import { formatMoment } from "../../core/time/dates";
import { StatTile } from "../pieces/StatTile";
import { HubAbsences } from "./HubAbsences";
import { HubAssignments } from "./HubAssignments";
import { HubEvents } from "./HubEvents";
import { HubGrades } from "./HubGrades";
import { HubHero } from "./HubHero";
import { HubShortcuts } from "./HubShortcuts";
import type { SchoolOverview } from "./schoolOverview";
import { useSchoolOverview } from "./useSchoolOverview";
import "./SchoolHub.css";

type Count = keyof SchoolOverview["counts"];

const counts: { count: Count; label: string; icon: string; tone: Tone }[] = [
  { count: "openAssignments", label: "Zadania w toku", icon: "NotebookPen", tone: "blue" },
  { count: "events", label: "Wydarzenia w ciągu 7 dni", icon: "CalendarDays", tone: "violet" },
  { count: "unexcused", label: "Nieobecności do wyjaśnienia", icon: "CalendarX", tone: "orange" },
  { count: "unread", label: "Informacje do przeczytania", icon: "Bell", tone: "mint" },
];

/** `timeZone: undefined` means the device's time zone. */
const clock = { hour: "2-digit", minute: "2-digit", timeZone: undefined } as const;

/**
 * The start page of every role without a dashboard of its own: coming dates, open tasks and recent
 * grades.
 */
export function SchoolHub() {
  const overview = useSchoolOverview();
  const { data } = overview;

  return (
    <>
      <HubHero />
      <div className="hub-tools">
        <p className="muted" role="status">
          {awaitedText(
            overview,
            ({ generatedAt }) => `Aktualizacja ${formatMoment(generatedAt, clock)}`,
          )}
        </p>
        <button
          type="button"
          className="button"
          aria-busy={overview.busy}
          onClick={overview.reload}
        >
          <Icon name="RefreshCw" size={16} />
          Odśwież
        </button>
      </div>
      <ErrorNotice error={overview.error} />
      {data?.limited && (
        <p className="note info">
          Podsumowanie obejmuje 2000 ostatnio zmienionych wpisów. Pełne dane znajdziesz w
          odpowiednich modułach.
        </p>
      )}
      <div className="stat-tiles">
        {counts.map(({ count, label, icon, tone }) => (
          <StatTile
            key={count}
            icon={icon}
            tone={tone}
            label={label}
            value={data?.counts[count] ?? "—"}
          />
        ))}
      </div>
      {overview.loading && <LoadingState />}
      {data && (
        <div className="hub-panels">
          <HubAssignments assignments={data.assignments} />
          <HubEvents events={data.events} />
          <HubAbsences overview={data} />
          <HubGrades grades={data.grades} students={data.students} />
        </div>
      )}
      <HubShortcuts />
    </>
  );
}
