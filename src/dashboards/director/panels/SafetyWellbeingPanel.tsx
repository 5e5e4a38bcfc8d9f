/*
 * Sums up safety reports, pupils' behaviour and online safety missions in four rows, each linking
 * to the screen with the details. The panel works out the texts and the urgency of each row from
 * the `safety` part of the dashboard data. `SafetyRow` only lays them out, so the thresholds stay
 * in the panel. The first two rows turn from good as soon as their count is above zero, whereas
 * remarks have a threshold of their own.
 */
import type { ReactNode } from "react";
import { Icon } from "../../../core/kit/Icon";
import { plural } from "../../../core/text/plural";
import { useUiWord } from "../../../core/translation/useUiWord";
import { Meter } from "../../charts/Meter";
import { DashboardPanel } from "../../pieces/DashboardPanel";
import { ScreenLink } from "../../pieces/ScreenLink";
import type { DirectorDashboardData } from "../directorDashboard";
import { useDirectorFormats } from "../useDirectorFormats";
import "./SafetyWellbeingPanel.css";

/**
 * The count from which remarks get the warning look: 4 in the month still look good, 5 don't.
 */
const MANY_REMARKS = 5;

/**
 * Counts stand in the badges, so the titles hold only words. The title about remarks must still
 * agree with its badge: 1 goes with "Uwaga wychowawcza", 5 with "Uwag wychowawczych".
 */
export function SafetyWellbeingPanel({ data: { safety } }: { data: DirectorDashboardData }) {
  const { number, percent } = useDirectorFormats();
  // On the help page, "Zgłoszenia" means requests of all kinds, so its English differs.
  const reports = useUiWord("Zgłoszenia", "Zgłoszenia bezpieczeństwa");
  // `open` and `inProgress` set the badge and look of their rows, while `newWeek` and
  // `resolvedMonth` only feed the small text below. A week without new reports can thus stand
  // beside a badge that is still bad.
  const { open, newWeek, inProgress, resolvedMonth, behaviourMonth, praiseMonth } = safety;
  // The missions about online safety, which users know as DazirOdur.
  const {
    pupils: pupilsWithMission,
    students,
    progressPct,
    completed,
    missions,
  } = safety.dazirodur;
  // In the last row, the total is pupils times missions, so 20 pupils and 6 missions make 120 to
  // complete. A missing `progressPct` leaves the meter at 0, but `percent` gets the value as it
  // is.
  return (
    <DashboardPanel
      title="Bezpieczeństwo i dobrostan"
      icon="ShieldCheck"
      action={reports}
      to="/app/safety"
    >
      <ul className="safety-rows">
        <SafetyRow
          to="/app/safety"
          badge={number(open)}
          look={open > 0 ? "bad" : "good"}
          title="Nowe zgłoszenia do weryfikacji"
        >
          {newWeek > 0
            ? `${number(newWeek)} ${plural(newWeek, "nowe", "nowe", "nowych")} w tym tygodniu`
            : "Brak nowych zgłoszeń w tym tygodniu"}
        </SafetyRow>
        <SafetyRow
          to="/app/safety"
          badge={number(inProgress)}
          look={inProgress > 0 ? "warn" : "good"}
          title="Sprawy w trakcie wyjaśniania"
        >
          {`${number(resolvedMonth)} ${plural(resolvedMonth, "zamknięta", "zamknięte", "zamkniętych")} w ostatnich 30 dniach`}
        </SafetyRow>
        <SafetyRow
          to="/app/notes"
          badge={number(behaviourMonth)}
          look={behaviourMonth >= MANY_REMARKS ? "warn" : "good"}
          title={`${plural(behaviourMonth, "Uwaga wychowawcza", "Uwagi wychowawcze", "Uwag wychowawczych")} (30 dni)`}
        >
          {`${number(praiseMonth)} ${plural(praiseMonth, "pochwała", "pochwały", "pochwał")} w tym samym czasie`}
        </SafetyRow>
        <SafetyRow
          to="/app/safe"
          badge={<Icon name="ShieldCheck" size={20} />}
          look="good"
          title={`DazirOdur: ${number(pupilsWithMission)} z ${number(students)} uczniów z ukończoną misją`}
          isTinted
        >
          <Meter value={progressPct ?? 0} tone="mint" label="Postęp misji DazirOdur" />
          {`${percent(progressPct)} wszystkich misji VirirIvedud (${number(completed)} z ${number(students * missions)})`}
        </SafetyRow>
      </ul>
    </DashboardPanel>
  );
}

/**
 * `badge` is a node and not a number, because one row shows an icon there. `children` is the small
 * text under the title, and may hold a meter too.
 */
interface SafetyRowProps {
  to: string;
  badge: ReactNode;
  /** Bad needs action, warn needs attention, and good needs neither. */
  look: "bad" | "warn" | "good";
  title: string;
  isTinted?: boolean;
  children: ReactNode;
}

/**
 * `look` is used directly as a CSS class next to `safety-badge`, so renaming one of its values
 * means changing the stylesheet as well.
 */
function SafetyRow({ to, badge, look, title, isTinted, children }: SafetyRowProps) {
  return (
    <li className={isTinted ? "tinted" : undefined}>
      <ScreenLink to={to} ending={<Icon name="ChevronRight" size={18} />}>
        <b className={`safety-badge ${look}`}>{badge}</b>
        <span>
          <b>{title}</b>
          <small>{children}</small>
        </span>
      </ScreenLink>
    </li>
  );
}
