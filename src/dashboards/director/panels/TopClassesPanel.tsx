/*
 * Ranks the most active classes of the week and names those whose pupils did nothing. The ranking
 * uses `topClasses` in the order given, while the idle classes are picked here from the full list
 * of classes. `TopClass` draws one ranked row, with a medal or a number, and its change against
 * the earlier period.
 */
import { Icon } from "../../../core/kit/Icon";
import { plural } from "../../../core/text/plural";
import { TrendArrow } from "../../charts/TrendArrow";
import { DashboardPanel } from "../../pieces/DashboardPanel";
import { EmptyChartNote } from "../charts/EmptyChartNote";
import type { ActiveClass, DirectorDashboardData } from "../directorDashboard";
import { useDirectorFormats } from "../useDirectorFormats";
import { percentChange } from "./percentChange";
import "./TopClassesPanel.css";

/**
 * Keeps the note on idle classes short: of 10 such classes, 8 are named and an ellipsis stands for
 * the rest.
 */
const MAX_IDLE_NAMES = 8;
/**
 * Colours for ranks 1 to 3, used as class names of the trophy icon.
 */
const medals = ["gold", "silver", "bronze"];

/**
 * The note on idle classes appears only beside a ranking. With no active class at all, the empty
 * note already says so, and a list of names would repeat it.
 */
export function TopClassesPanel({ data }: { data: DirectorDashboardData }) {
  const { topClasses, classes } = data;
  // Classes without pupils are left out, since they can't have any pupil activity.
  const idle = classes.filter(({ activity, students }) => activity.week === 0 && students > 0);
  const idleNames = idle.slice(0, MAX_IDLE_NAMES).map(({ name }) => name);
  return (
    <DashboardPanel title="Najbardziej aktywne klasy" icon="Trophy" beside="Ten tydzień">
      {topClasses.length ? (
        <ol className="top-classes">
          {topClasses.map((entry, index) => (
            <TopClass key={entry.id} entry={entry} rank={index + 1} />
          ))}
        </ol>
      ) : (
        <EmptyChartNote icon="Trophy" text="Brak aktywności uczniów w ostatnich 7 dniach" />
      )}
      {idle.length > 0 && topClasses.length > 0 && (
        <p className="idle-classes">
          <Icon name="Info" size={17} />
          <span>
            {"Bez aktywności uczniów w tym tygodniu: "}
            <b translate="no">{idleNames.join(", ")}</b>
            {idle.length > MAX_IDLE_NAMES && " …"}
          </span>
        </p>
      )}
      <p className="muted">Działania uczniów: ćwiczenia, misje, quizy, oddane prace.</p>
    </DashboardPanel>
  );
}

function TopClass({ entry, rank }: { entry: ActiveClass; rank: number }) {
  const { number } = useDirectorFormats();
  const { name, actions, prevActions, activeStudents, students } = entry;
  // Ranks start at 1 and the array at 0. Rank 4 reads past the end and gives undefined, so the row
  // shows "4." instead of a trophy.
  const medal = medals[rank - 1];
  return (
    <li>
      {medal ? <Icon name="Trophy" size={21} className={medal} /> : <b>{`${rank}.`}</b>}
      <span className="badge" translate="no">
        {name}
      </span>
      <span>
        <b>{`${number(actions)} ${plural(actions, "aktywność", "aktywności", "aktywności")}`}</b>
        <small>{`${number(activeStudents)} z ${number(students)} uczniów aktywnych`}</small>
      </span>
      <TrendArrow delta={percentChange(actions, prevActions)} unit="%" />
    </li>
  );
}
