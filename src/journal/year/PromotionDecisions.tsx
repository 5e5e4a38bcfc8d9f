import { promotionDecisionLabels, type SchoolYearCycle } from "./schoolYear";
import { standsOut } from "./standsOut";
import type { YearOperation } from "./yearOperations";
import "./PromotionDecisions.css";

interface PromotionDecisionsProps {
  cycle: SchoolYearCycle;
  onOperation: (operation: YearOperation) => void;
}

/** What the school has decided about each pupil, and whom it still owes a decision. */
export function PromotionDecisions({ cycle, onOperation }: PromotionDecisionsProps) {
  const decisions = new Map(cycle.decisions.map((one) => [one.studentId, one]));
  const rows = cycle.students.map((pupil) => ({ pupil, existing: decisions.get(pupil.id) }));
  const isMarked = standsOut(cycle.missingDecisions, rows.length);
  return (
    <section className="card decisions">
      <h2>Ręczne decyzje o promocji i ukończeniu</h2>
      <p className="muted">
        System nie wylicza promocji ze średniej ani z AI. Każdy wpis wymaga uzasadnienia uprawnionej
        osoby.
      </p>
      <div className="decision-scroll">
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
            {rows.map(({ pupil, existing }) => (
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
                    onClick={() => onOperation({ kind: "decision", cycle, pupil, existing })}
                  >
                    Uzupełnij
                  </button>
                </td>
              </tr>
            ))}
          </tbody>
        </table>
      </div>
      {isMarked && (
        <div className="decision-ruler" aria-hidden="true">
          {rows.map(
            ({ pupil, existing }, place) =>
              !existing?.confirmed && (
                <i key={pupil.id} style={{ top: `${(100 * place) / rows.length}%` }} />
              ),
          )}
        </div>
      )}
    </section>
  );
}
