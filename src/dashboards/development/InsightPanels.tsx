import { Icon } from "../../core/kit/Icon";
import type { DevelopmentReport, Insight } from "./developmentReport";
import "./InsightPanels.css";

export function InsightPanels({ insights }: Pick<DevelopmentReport, "insights">) {
  return (
    <div className="report-pair">
      <InsightPanel
        className="strong"
        icon="Star"
        title="Mocne strony"
        insights={insights.strengths}
        empty="Zbieramy dane z kolejnych prób i ocen. Każdy wysiłek ma znaczenie."
      />
      <InsightPanel
        className="next"
        icon="Compass"
        title="Następne małe kroki"
        insights={insights.focus}
        empty="W tym okresie nie ma dostatecznych danych wskazujących konkretny obszar do ćwiczeń."
      />
    </div>
  );
}

interface InsightPanelProps {
  className: string;
  icon: string;
  title: string;
  insights: readonly Insight[];
  empty: string;
}

function InsightPanel({ className, icon, title, insights, empty }: InsightPanelProps) {
  return (
    <section className={`insight ${className}`}>
      <h2>
        <Icon name={icon} />
        {title}
      </h2>
      {insights.length ? (
        <ul>
          {insights.map(({ id, label, detail }) => (
            <li key={id}>
              <b>{label}</b>
              <p>{detail}</p>
            </li>
          ))}
        </ul>
      ) : (
        <p className="muted">{empty}</p>
      )}
      <p className="muted">
        Wnioski opisują umiejętności i pracę. Nie porównujemy ucznia z innymi.
      </p>
    </section>
  );
}
