import type { ReactNode } from "react";
import { Link } from "react-router";
import { Icon } from "../../core/kit/Icon";
import { IconChip, type Tone } from "../../core/kit/IconChip";
import type { IconName } from "../../core/kit/iconRegistry";
import { filterState } from "../../core/lists/keptFilters";
import { plural } from "../../core/text/plural";
import { DashboardPanel } from "../pieces/DashboardPanel";
import { schoolReport } from "../reports/schoolReport";
import { useDownload } from "./useDownload";
import "./QuickActions.css";

interface QuickAction {
  title: string;
  detail: string;
  icon: IconName;
  tone: Tone;
}

interface QuickActionsProps {
  /** The number of unreviewed submissions for assignments whose due date has passed. */
  reviews: number;
  /** The ID of the class that the dashboard shows; empty for all. */
  classId: string;
}

/** Links to a teacher's most frequent tasks. */
export function QuickActions({ reviews, classId }: QuickActionsProps) {
  const links: (QuickAction & { to: string; state?: object })[] = [
    {
      title: "Wyślij zadanie",
      detail: "Do wybranej klasy",
      icon: "Send",
      tone: "blue",
      to: "/app/assignments",
      // A new assignment is then for this class.
      state: filterState({ classId }),
    },
    {
      title: "Uruchom quiz",
      detail: "Tryb tablicy w klasie",
      icon: "Play",
      tone: "violet",
      to: "/app/board",
    },
    {
      title: "Pomoc w lekcji",
      detail: "Scenariusz i praca domowa",
      icon: "Presentation",
      tone: "sky",
      to: "/app/lekcje",
    },
    {
      title: "Sprawdź prace",
      detail: reviews
        ? `${reviews} ${plural(reviews, "praca", "prace", "prac")} po terminie`
        : "Oddane prace uczniów",
      icon: "ClipboardCheck",
      tone: "mint",
      to: "/app/review",
    },
  ];
  return (
    <DashboardPanel
      className="card quick-actions on-tab-start on-tab-materialy"
      title="Szybkie akcje"
    >
      <ul>
        {links.map(({ to, state, ...action }) => (
          <li key={to}>
            <Link to={to} state={state}>
              <ActionContent {...action} />
            </Link>
          </li>
        ))}
        <li>
          <ReportButton />
        </li>
      </ul>
    </DashboardPanel>
  );
}

function ReportButton() {
  const { busy, download } = useDownload({
    ...schoolReport,
    done: "Raport PDF został pobrany.",
    failed: "Nie udało się pobrać raportu.",
  });
  return (
    <button type="button" disabled={busy} onClick={download}>
      <ActionContent title="Pobierz PDF" detail="Raport postępów" icon="Download" tone="orange" />
    </button>
  );
}

const ActionContent = ({ title, detail, icon, tone }: QuickAction): ReactNode => (
  <>
    <IconChip name={icon} tone={tone} size={20} />
    <b>{title}</b>
    <small>{detail}</small>
    <Icon name="ChevronRight" size={18} />
  </>
);
