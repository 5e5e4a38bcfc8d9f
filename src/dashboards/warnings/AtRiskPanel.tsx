import { useState } from "react";
import { apiJson } from "../../core/api/client";
import { Field } from "../../core/forms/Field";
import { namedChoices } from "../../core/forms/Options";
import { ErrorNotice } from "../../core/kit/ErrorNotice";
import { Icon } from "../../core/kit/Icon";
import { LoadingState } from "../../core/kit/LoadingState";
import { useFilters } from "../../core/lists/useFilters";
import { useLoad } from "../../core/loading/useLoad";
import { useLocalizedPath } from "../../core/loading/useLocalizedPath";
import { teachingStaffRoles } from "../../core/school/roles";
import { useSchool } from "../../core/school/SchoolContext";
import { AtRiskClassBlock } from "./AtRiskClassBlock";
import { addWarningDefaults } from "./addWarningDefaults";
import type { AtRiskReport } from "./atRiskReport";
import { atRiskRulesText } from "./atRiskRules";
import "./AtRiskPanel.css";

/** With more classes than this, the list gets its own scroll bar. */
const MANY = 6;

interface AtRiskPanelProps {
  title?: string;
  /** How many pupils of each class are shown at first. */
  limit?: number;
  /** Shows only this class, without the select. */
  classId?: string;
}

/** The pupils who need help now, with the reasons. Only for teaching staff. */
export function AtRiskPanel(props: AtRiskPanelProps) {
  const { user } = useSchool().b;
  return teachingStaffRoles.includes(user.role) ? <Warnings {...props} /> : null;
}

function Warnings({ title = "Wczesne ostrzeżenia", limit = 5, classId }: AtRiskPanelProps) {
  const { classes } = useSchool().b;
  const { filters, change } = useFilters({ warningsClassId: "" });
  const [reloads, setReloads] = useState(0);
  const [expanded, setExpanded] = useState<ReadonlySet<string>>(new Set());
  const shownClassId = classId ?? filters.warningsClassId;
  const path = shownClassId ? `/at-risk?classId=${encodeURIComponent(shownClassId)}` : "/at-risk";
  // `reloads` changes the key with each press of the reload button. The old data disappears, so the
  // user sees that new data is loading.
  const { data, error, loading } = useLoad<AtRiskReport>(useLocalizedPath(`${path} ${reloads}`), {
    read: (signal) => apiJson(path, { signal }),
    addDefaults: addWarningDefaults,
  });
  const titleId = classId ? `at-risk-title-${classId}` : "at-risk-title";
  const classesAtRisk = data?.classes.filter(({ atRisk }) => atRisk.length) ?? [];
  const isOneClass = classId !== undefined && data?.classes.length === 1;

  function toggle(id: string) {
    const next = new Set(expanded);
    if (!next.delete(id)) next.add(id);
    setExpanded(next);
  }

  return (
    <section className="card at-risk" aria-labelledby={titleId} aria-busy={loading}>
      <header>
        <div>
          <h2 id={titleId}>
            <Icon name="ShieldAlert" size={24} />
            {title}
          </h2>
          <p>
            Uczniowie, którym warto teraz pomóc — według ocen, frekwencji i uwag. Stałe reguły
            szkoły, bez AI.
          </p>
        </div>
        {classId === undefined && classes.length > 1 && (
          <Field
            label="Klasa"
            choices={[{ value: "", label: "Wszystkie moje klasy" }, ...namedChoices(classes)]}
            value={filters.warningsClassId}
            onValue={(warningsClassId) => change({ warningsClassId })}
          />
        )}
        <button
          type="button"
          className="button"
          aria-label="Odśwież wczesne ostrzeżenia"
          onClick={() => setReloads(reloads + 1)}
        >
          <Icon name="RefreshCw" size={16} />
          Odśwież
        </button>
      </header>
      <ErrorNotice error={error} />
      {loading && <LoadingState />}
      {data && (
        <>
          <Summary of={data.summary} />
          {classesAtRisk.length > 0 && (
            <div
              className={classesAtRisk.length > MANY ? "at-risk-classes many" : "at-risk-classes"}
            >
              {classesAtRisk.map((entry) => (
                <AtRiskClassBlock
                  key={entry.classId}
                  entry={entry}
                  limit={limit}
                  named={!isOneClass}
                  expanded={expanded.has(entry.classId)}
                  onToggle={() => toggle(entry.classId)}
                />
              ))}
            </div>
          )}
          {!classesAtRisk.length && (
            <div className="at-risk-clear">
              <Icon name="CheckCircle2" size={30} />
              <h3>Brak sygnałów zagrożenia</h3>
              <p>
                {`Żaden uczeń nie spełnia dziś reguł wczesnego ostrzegania. Stan na ${data.asOf}.`}
              </p>
            </div>
          )}
          <p className="muted">{atRiskRulesText()}</p>
        </>
      )}
    </section>
  );
}

function Summary({ of: { high, medium, students } }: { of: AtRiskReport["summary"] }) {
  return (
    <ul className="at-risk-summary">
      <li className={high ? "badge bad" : "badge"}>
        <Icon name="AlertCircle" size={16} />
        {`Pilne wsparcie: ${high}`}
      </li>
      <li className={medium ? "badge warn" : "badge"}>
        <Icon name="Info" size={16} />
        {`Wymaga uwagi: ${medium}`}
      </li>
      <li className="badge">
        <Icon name="Users" size={16} />
        {`Sprawdzeni uczniowie: ${students}`}
      </li>
    </ul>
  );
}
