import { useDeferredValue } from "react";
import { isMinority } from "./isMinority";
import { promotionDecisionLabels, type SchoolYearCycle } from "./schoolYear";
import { decideOnPupil, type YearOperation } from "./yearOperations";
import "./PromotionDecisions.css";

interface PromotionDecisionsProps {
  cycle: SchoolYearCycle;
  onOperation: (operation: YearOperation) => void;
}

const FIRST_ROWS = 24;

/** The decision about each pupil. Missing ones are highlighted, unless most are missing. */
export function PromotionDecisions({ cycle, onOperation }: PromotionDecisionsProps) {
  const decisions = new Map(cycle.decisions.map((one) => [one.studentId, one]));
  const rows = cycle.students.map((pupil) => ({ pupil, existing: decisions.get(pupil.id) }));
  // Renders the visible rows first, since a school has hundreds of pupils.
  const renderedRows = useDeferredValue(rows.length, FIRST_ROWS);
  const isMarked = isMinority(cycle.missingDecisions, rows.length);
  return (
    <section className="card decisions">
      <h2>Ręczne decyzje o promocji i ukończeniu</h2>
      <p className="muted">
        System nie wylicza promocji ze średniej ani z AI. Każdy wpis wymaga uzasadnienia uprawnionej
        osoby.
      </p>
      <section
        className="decision-scroll"
        aria-label="Decyzje o uczniach"
        // biome-ignore lint/a11y/noNoninteractiveTabindex: in a closed year, no button inside can get focus.
        tabIndex={0}
      >
        <table className={isMarked ? "marked" : undefined}>
          <thead>
            <tr>
              <th scope="col">Uczeń</th>
              <th scope="col">Klasa</th>
              <th scope="col">Decyzja</th>
              <th scope="col">
                <span className="visually-hidden">Działania</span>
              </th>
            </tr>
          </thead>
          <tbody>
            {rows.slice(0, renderedRows).map(({ pupil, existing }) => (
              <tr key={pupil.id} className={existing?.confirmed ? undefined : "open"}>
                <th scope="row" translate="no">
                  {pupil.name}
                </th>
                <td translate="no">{pupil.className}</td>
                <td>
                  {existing ? promotionDecisionLabels[existing.decision] : "Nie wprowadzono"}
                  {existing?.confirmed === false && (
                    <>
                      {" · "}
                      <small>wymaga ponownego potwierdzenia</small>
                    </>
                  )}
                </td>
                <td>
                  <button
                    type="button"
                    aria-label={`Uzupełnij: ${pupil.name}`}
                    disabled={cycle.status === "CLOSED"}
                    onClick={() => onOperation(decideOnPupil(cycle, pupil, existing))}
                  >
                    Uzupełnij
                  </button>
                </td>
              </tr>
            ))}
          </tbody>
        </table>
      </section>
      {isMarked && (
        <div className="missing-decision-marks" aria-hidden="true">
          {rows.map(
            ({ pupil, existing }, index) =>
              !existing?.confirmed && (
                <i key={pupil.id} style={{ top: `${(100 * index) / rows.length}%` }} />
              ),
          )}
        </div>
      )}
    </section>
  );
}
