import { Icon } from "../../core/kit/Icon";
import type { SchoolYearCycle } from "./schoolYear";
import "./YearFigures.css";

/** How far a year has come; lines stand in place of what is on its way. */
export function YearFigures({ cycle }: { cycle: SchoolYearCycle | undefined }) {
  const missing = cycle?.missingDecisions;
  return (
    <dl className="year-figures">
      <div>
        <Icon name="School" />
        <dt>Klasy</dt>
        <dd>
          {cycle?.classes.length ?? "—"}
          {/* In the order of the table below, which says the same in words. */}
          <span className="class-blocks" aria-hidden="true">
            {cycle?.classes.map(({ id, ready }) => (
              <i key={id} className={ready ? undefined : "open"} />
            ))}
          </span>
        </dd>
      </div>
      <div>
        <Icon name="Users" />
        <dt>Uczniowie</dt>
        <dd>{cycle?.students.length ?? "—"}</dd>
      </div>
      <div className={missing ? "due" : undefined}>
        <Icon name="ClipboardList" />
        <dt>Decyzje do uzupełnienia</dt>
        <dd>{missing ?? "—"}</dd>
      </div>
      <div>
        <Icon name="Archive" />
        <dt>Archiwa</dt>
        <dd>{cycle?.archives.length ?? "—"}</dd>
      </div>
    </dl>
  );
}
