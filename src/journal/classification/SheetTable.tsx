import { Icon } from "../../core/kit/Icon";
import { useSchool } from "../../core/school/SchoolContext";
import type { ClassificationStatement, ClassificationSubject } from "./classificationStatement";
import { cellContent, entryFinder, type SheetCell } from "./sheetCells";
import "./SheetTable.css";

interface SheetTableProps {
  statement: ClassificationStatement;
  onEntry: (cell: SheetCell) => void;
}

export function SheetTable({ statement, onEntry }: SheetTableProps) {
  const { b } = useSchool();
  const { subjects, roster, status } = statement;
  const entryOf = entryFinder(statement);
  const canEdit = ({ teacherId }: ClassificationSubject) =>
    status === "DRAFT" && teacherId === b.user.id;
  const isConfirmed = ({ id }: ClassificationSubject) =>
    roster.every((pupil) => entryOf(pupil.id, id)?.confirmed);

  return (
    <div className="sheet-scroll">
      <table className="sheet-table">
        <thead>
          <tr>
            <th scope="col">Uczeń</th>
            {subjects.map((subject) => (
              <th
                key={subject.id}
                scope="col"
                className={[subject.mode.toLowerCase(), !isConfirmed(subject) && "unconfirmed"]
                  .filter(Boolean)
                  .join(" ")}
              >
                <b>{subject.name}</b>
                <TeacherName id={subject.teacherId} />
              </th>
            ))}
          </tr>
        </thead>
        <tbody>
          {roster.map((pupil) => (
            <tr key={pupil.id}>
              <th scope="row">
                <span translate="no">{pupil.name}</span>
              </th>
              {subjects.map((subject) => (
                <SheetTableCell
                  key={subject.id}
                  cell={{ pupil, subject, entry: entryOf(pupil.id, subject.id) }}
                  onEntry={canEdit(subject) ? onEntry : undefined}
                />
              ))}
            </tr>
          ))}
        </tbody>
      </table>
    </div>
  );
}

function TeacherName({ id }: { id: string }) {
  const teacher = useSchool().b.staff.find((member) => member.id === id);
  return teacher ? (
    <small translate="no">{teacher.name}</small>
  ) : (
    <small>Nauczyciel archiwalny</small>
  );
}

interface SheetTableCellProps {
  cell: SheetCell;
  /** Only set for a teacher who may enter grades here. */
  onEntry?: (cell: SheetCell) => void;
}

function SheetTableCell({ cell, onEntry }: SheetTableCellProps) {
  const { pupil, subject, entry } = cell;
  const { state, text, stateLabel } = cellContent(entry, subject.mode, onEntry !== undefined);
  const hasNoGrade = entry !== undefined && entry.result !== "GRADE";
  const isWritten = entry?.result === "GRADE" && subject.mode === "DESCRIPTIVE";
  const content = (
    <span className="entry">
      <span className="result" translate={isWritten ? "no" : undefined}>
        {text}
      </span>
      <span className="state">
        {state === "confirmed" && <Icon name="Check" size={12} />}
        <span>{stateLabel}</span>
      </span>
    </span>
  );
  return (
    <td
      className={[
        state,
        subject.mode.toLowerCase(),
        hasNoGrade && "no-grade",
        onEntry && "editable",
      ]
        .filter(Boolean)
        .join(" ")}
    >
      <span className="subject" aria-hidden="true">
        {subject.name}
      </span>
      {onEntry ? (
        <button type="button" onClick={() => onEntry(cell)}>
          <span className="visually-hidden">{`Ocena: ${pupil.name}, ${subject.name}`}</span>
          {content}
          <Icon name="Pencil" size={13} />
        </button>
      ) : (
        <>
          {content}
          {entry?.description && (
            <details>
              <summary>
                <Icon name="Info" size={14} />
                <span>Czytaj pełny opis</span>
              </summary>
              <p className="written" translate="no">
                {entry.description}
              </p>
            </details>
          )}
        </>
      )}
    </td>
  );
}
