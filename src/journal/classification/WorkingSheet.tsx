import {
  type ClassificationStatement,
  type ClassificationStatus,
  statementSteps,
} from "./classificationStatement";
import { SheetTable } from "./SheetTable";
import type { SheetPlace } from "./sheetCells";
import "./WorkingSheet.css";

interface WorkingSheetProps {
  statement: ClassificationStatement;
  onEntry: (place: SheetPlace) => void;
  onDecision: (target: ClassificationStatus) => void;
  onConfigure: () => void;
}

/** The whole class with every subject's results, and the next step for whoever may take it. */
export function WorkingSheet({ statement, onEntry, onDecision, onConfigure }: WorkingSheetProps) {
  const { status, missing, canManage } = statement;
  return (
    <section className="card working-sheet">
      <header>
        <h2>Arkusz roboczy</h2>
        <p className="muted">
          Ocenę wpisuje nauczyciel wskazany przy przedmiocie. Publikacja wymaga potwierdzenia
          każdego wpisu i decyzji dyrekcji.
        </p>
      </header>
      <SheetTable statement={statement} onEntry={onEntry} />
      {canManage && (
        <footer>
          {status === "DRAFT" && (
            <button type="button" className="button" onClick={onConfigure}>
              Skład i przydziały
            </button>
          )}
          {statementSteps[status].map(({ to, label }) => (
            <button
              key={to}
              type="button"
              className={to === "DRAFT" ? "button" : "button primary"}
              disabled={to === "REVIEW" && missing > 0}
              onClick={() => onDecision(to)}
            >
              {label}
            </button>
          ))}
        </footer>
      )}
    </section>
  );
}
