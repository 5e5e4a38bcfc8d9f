/*
 * Lists the classes that need attention, one table row for each pair of class and area, or a
 * reassuring note if there are none. A row takes its description and recommendation from
 * `attentionRowText`, and its label, icon and link from the tables in `attentionAreas`. The link
 * carries a filter in its router state, so the target page can open with the entries behind the
 * warning.
 */
import { Link } from "react-router";
import { Icon } from "../../../core/kit/Icon";
import { filterState } from "../../../core/lists/keptFilters";
import { addDays, warsawToday } from "../../../core/time/dates";
import { useUiText } from "../../../core/translation/useUiText";
import { DashboardPanel } from "../../pieces/DashboardPanel";
import {
  attentionAreaEntries,
  attentionAreaIcons,
  attentionAreaLabels,
  shownArea,
} from "../attentionAreas";
import type { DirectorDashboardData } from "../directorDashboard";
import { useDirectorFormats } from "../useDirectorFormats";
import { attentionRowText } from "./attentionRowText";
import { ShowMoreTable } from "./ShowMoreTable";
import "./ClassesAttentionPanel.css";

export function ClassesAttentionPanel({ data: { attention } }: { data: DirectorDashboardData }) {
  // Both hooks run here because the rows are built in a callback, where React does not allow
  // hooks. The formats are therefore passed on as an argument.
  const formats = useDirectorFormats();
  const uiText = useUiText();
  return (
    <DashboardPanel
      title="Klasy wymagające uwagi"
      icon="AlertCircle"
      action="Zobacz klasy"
      to="/app/classes"
    >
      {attention.length ? (
        <>
          <ShowMoreTable
            className="attention-table"
            columns={["Klasa", "Obszar", "Opis sytuacji", "Rekomendacja"]}
            items={attention}
            showAll={`Pokaż wszystkie (${attention.length})`}
          >
            {(entry) => {
              const { description, recommendation } = attentionRowText(entry, formats);
              const { classId, className, severity } = entry;
              // An area that this client does not know becomes `BEHAVIOUR`, so the lookups below
              // always find an entry. The row's key keeps the original area; otherwise such a row
              // could clash with a real `BEHAVIOUR` row of the same class.
              const area = shownArea(entry.area);
              // Areas without a search text get an empty one, so `uiText` receives a string in
              // each case.
              const { path, search = "", days } = attentionAreaEntries[area];
              // Today counts as one of the days, hence `1 - days`: for 7 days on 10 March it goes
              // back 6 days, to 4 March. Without `days`, `since` stays undefined and sets no start
              // date.
              const since = days && addDays(warsawToday(), 1 - days);
              return (
                <tr
                  key={`${classId} ${entry.area}`}
                  className={severity === "high" ? "bad" : "warn"}
                >
                  <td>
                    <Link
                      className={`badge ${severity === "high" ? "bad" : "warn"}`}
                      to={path}
                      state={filterState({ classId, search: uiText(search), since })}
                      title="Zobacz wpisy"
                    >
                      <span translate="no">{className}</span>
                    </Link>
                  </td>
                  <td className="attention-area">
                    <Icon name={attentionAreaIcons[area]} size={17} />
                    {attentionAreaLabels[area]}
                  </td>
                  <td>
                    <small>Opis sytuacji</small>
                    <span>{description}</span>
                  </td>
                  <td>
                    <small>Rekomendacja</small>
                    <span>{recommendation}</span>
                  </td>
                </tr>
              );
            }}
          </ShowMoreTable>
          <p className="muted">
            Reguły: frekwencja poniżej 90% lub spadek o 5 pp, mniej niż 35% aktywnych uczniów,
            średnia poniżej 3,0, co najmniej 3 uwagi w 30 dni.
          </p>
        </>
      ) : (
        <p className="panel-empty good">
          <Icon name="CheckCircle2" size={22} />
          Żadna klasa nie spełnia teraz reguł wymagających uwagi.
        </p>
      )}
    </DashboardPanel>
  );
}
