import { memo } from "react";
import { Icon } from "../../core/kit/Icon";
import { useSchool } from "../../core/school/SchoolContext";
import {
  type ClassificationStatement,
  type ClassificationStatus,
  statementSteps,
} from "./classificationStatement";
import { SheetTable } from "./SheetTable";
import type { SheetCell } from "./sheetCells";
import "./WorkingSheet.css";

/**
 * A dialog keeps the statement that it was opened with, even if the page behind it loads another.
 */
export type StatementDialog = { statement: ClassificationStatement } & (
  | { kind: "entry"; cell: SheetCell }
  | { kind: "decision"; target: ClassificationStatus }
  | { kind: "configuration" }
);

interface WorkingSheetProps {
  statement: ClassificationStatement;
  onOpen: (dialog: StatementDialog) => void;
}

/**
 * The whole class with the results in every subject, and the next step for users who may take it.
 * Memoised because it is large.
 */
export const WorkingSheet = memo(function WorkingSheet({ statement, onOpen }: WorkingSheetProps) {
  const { classId, status, roster, missing, canManage } = statement;
  const { students } = useSchool().b;
  // They joined the class after the statement was set up, and would get no grades.
  const leftOut = students.filter(
    ({ id, classIds }) => classIds.includes(classId) && !roster.some((pupil) => pupil.id === id),
  );
  return (
    <section className="card working-sheet">
      <header>
        <h2>Arkusz roboczy</h2>
        <p className="muted">
          Ocenę wpisuje nauczyciel wskazany przy przedmiocie. Publikacja wymaga potwierdzenia
          każdego wpisu i decyzji dyrekcji.
        </p>
        {canManage && status !== "PUBLISHED" && leftOut.length > 0 && (
          <p className="note">
            <Icon name="Users" />
            <span>
              <b>W zestawieniu nie ma nowych uczniów klasy</b>{" "}
              <span translate="no">{leftOut.map(({ name }) => name).join(", ")}</span>
            </span>
          </p>
        )}
      </header>
      <SheetTable
        statement={statement}
        onEntry={(cell) => onOpen({ kind: "entry", statement, cell })}
      />
      {canManage && (
        <footer>
          {status === "DRAFT" && (
            <button
              type="button"
              className="button"
              onClick={() => onOpen({ kind: "configuration", statement })}
            >
              Skład i przydziały
            </button>
          )}
          {statementSteps[status].map(({ to, label }) => (
            <button
              key={to}
              type="button"
              className={to === "DRAFT" ? "button" : "button primary"}
              disabled={to === "REVIEW" && missing > 0}
              onClick={() => onOpen({ kind: "decision", statement, target: to })}
            >
              {label}
            </button>
          ))}
        </footer>
      )}
    </section>
  );
});
