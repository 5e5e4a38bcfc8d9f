import { Link } from "react-router";
import { apiPath } from "../../core/api/apiPath";
import { Options } from "../../core/forms/Options";
import { ErrorNotice } from "../../core/kit/ErrorNotice";
import { Icon } from "../../core/kit/Icon";
import { useActionLock } from "../../core/loading/ActionLock";
import { isMinority } from "./isMinority";
import type { SchoolYearCycle, YearClassRow } from "./schoolYear";
import { type OperationCallbacks, useSchoolYearOperation } from "./useSchoolYearOperation";
import "./ClassPublications.css";

interface ClassPublicationsProps {
  cycle: SchoolYearCycle;
  callbacks: OperationCallbacks;
}

/** Selects which published annual grades count for each class. */
export function ClassPublications({ cycle, callbacks }: ClassPublicationsProps) {
  const { isActionRunning } = useActionLock();
  const { error, runSchoolYearOperation } = useSchoolYearOperation(callbacks);

  const choose = (classId: string, periodId: string) =>
    runSchoolYearOperation(
      apiPath`/school-years/${cycle.id}/classification`,
      {
        version: cycle.version,
        classId,
        periodId,
        // untranslated: saved in the school's history
        reason: "Ręczny wybór publikacji rocznej przez dyrekcję",
      },
      "PUT",
    );

  // Rows that are not ready are highlighted, unless they are most of the table.
  const open = cycle.classes.filter(({ ready }) => !ready).length;
  return (
    <section className="card publications">
      <h2>Publikacje roczne klas</h2>
      <ErrorNotice error={error} />
      <table className={isMinority(open, cycle.classes.length) ? "marked" : undefined}>
        <thead>
          <tr>
            <th scope="col">Klasa</th>
            <th scope="col">Uczniowie</th>
            <th scope="col">Gotowość</th>
            <th scope="col">Klasyfikacja</th>
          </tr>
        </thead>
        <tbody>
          {cycle.classes.map((one) => (
            <tr key={one.id} className={one.ready ? undefined : "open"}>
              <th scope="row" translate="no">
                {one.name}
              </th>
              <td>{one.students}</td>
              <td>
                {one.ready ? (
                  <span className="checked">
                    <Icon name="CheckCircle2" size={18} />
                    Sprawdzona publikacja
                  </span>
                ) : (
                  one.issue
                )}
              </td>
              <td>
                <div>
                  <select
                    aria-label={`Klasyfikacja roczna klasy ${one.name}`}
                    disabled={isActionRunning || cycle.status === "CLOSED"}
                    value={one.periodId}
                    onChange={(event) => choose(one.id, event.target.value)}
                  >
                    <Options of={choicesOf(one)} />
                  </select>
                  <Link to="/app/classification">
                    <span>Otwórz zestawienia</span>
                    <Icon name="ArrowUpRight" size={16} />
                  </Link>
                </div>
              </td>
            </tr>
          ))}
        </tbody>
      </table>
    </section>
  );
}

const choicesOf = ({ choices }: YearClassRow) => [
  { value: "", label: "Wybierz publikację roczną" },
  ...choices.map(({ id, title, status }) => {
    const isPublished = status === "PUBLISHED";
    const label = isPublished ? `${title} · Opublikowana` : `${title} · W korekcie`;
    return { value: id, label, disabled: !isPublished };
  }),
];
