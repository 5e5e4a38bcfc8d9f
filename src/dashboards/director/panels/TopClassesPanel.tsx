import { Icon } from "../../../core/kit/Icon";
import { plural } from "../../../core/text/plural";
import { TrendArrow } from "../../charts/TrendArrow";
import { DashboardPanel } from "../../pieces/DashboardPanel";
import { EmptyChartNote } from "../charts/EmptyChartNote";
import type { ActiveClass, DirectorDashboardData } from "../directorDashboard";
import { useDirectorFormats } from "../useDirectorFormats";
import { percentChange } from "./percentChange";
import "./TopClassesPanel.css";

const NAMED_IDLE = 8;
const medals = ["gold", "silver", "bronze"];

export function TopClassesPanel({ data }: { data: DirectorDashboardData }) {
  const { topClasses, classes } = data;
  const idle = classes.filter(({ activity, students }) => activity.week === 0 && students > 0);
  const named = idle.slice(0, NAMED_IDLE).map(({ name }) => name);
  return (
    <DashboardPanel title="Najbardziej aktywne klasy" icon="Trophy" beside="Ten tydzień">
      {topClasses.length ? (
        <ol className="top-classes">
          {topClasses.map((entry, index) => (
            <TopClass key={entry.id} entry={entry} place={index + 1} />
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
            <b translate="no">{named.join(", ")}</b>
            {idle.length > NAMED_IDLE && " …"}
          </span>
        </p>
      )}
      <p className="muted">Działania uczniów: ćwiczenia, misje, quizy, oddane prace.</p>
    </DashboardPanel>
  );
}

function TopClass({ entry, place }: { entry: ActiveClass; place: number }) {
  const { number } = useDirectorFormats();
  const { name, actions, prevActions, activeStudents, students } = entry;
  const medal = medals[place - 1];
  return (
    <li>
      {medal ? <Icon name="Trophy" size={21} className={medal} /> : <b>{`${place}.`}</b>}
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
