import { Icon } from "../../core/kit/Icon";
import type { SchoolYearCycle } from "./schoolYear";
import "./YearFigures.css";

/** The numbers that show a year's progress, with dashes while they load. */
export function YearFigures({ cycle }: { cycle: SchoolYearCycle | undefined }) {
  const missing = cycle?.missingDecisions;
  return (
    <dl className="year-figures">
      <div>
        <Icon name="School" />
        <dt>Klasy</dt>
        <dd>
          {cycle?.classes.length ?? "—"}
          {/* One block for each class, in the order of the table below. Screen readers read that
              table instead. */}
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
