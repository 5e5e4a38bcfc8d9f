import type { KeyboardEvent } from "react";
import { FieldError } from "../../core/forms/FieldError";
import { useForm } from "../../core/forms/FormContext";
import { Options } from "../../core/forms/Options";
import type { Pupil } from "../../core/school/bootstrap";
import { type AttendanceStatus, attendanceStatuses } from "../records/recordOptions";
import { type AttendanceBulkItem, rowWithStatus } from "./attendanceRows";
import "./AttendanceTable.css";

interface AttendanceTableProps {
  rows: readonly AttendanceBulkItem[];
  pupils: readonly Pupil[];
  onChange: (rows: AttendanceBulkItem[]) => void;
}

const tones: Record<AttendanceStatus, string> = {
  Obecny: "present",
  Nieobecny: "absent",
  Spóźniony: "late",
  Usprawiedliwiony: "excused",
  Zwolniony: "released",
};

export function AttendanceTable({ rows, pupils, onChange }: AttendanceTableProps) {
  const { marked } = useForm();
  const replace = (changed: AttendanceBulkItem) =>
    onChange(rows.map((row) => (row.studentId === changed.studentId ? changed : row)));

  return (
    <table className="attendance-table" onKeyDown={moveFocusOnEnter}>
      <thead>
        <tr>
          <th scope="col">Uczeń</th>
          <th scope="col">Obecność</th>
          <th scope="col">Spóźnienie (min)</th>
          {/* On a wide screen, the pupils are in two columns, and each needs its headings. */}
          <td aria-hidden="true">Uczeń</td>
          <td aria-hidden="true">Obecność</td>
          <td aria-hidden="true">Spóźnienie (min)</td>
        </tr>
      </thead>
      <tbody style={{ gridTemplateRows: `repeat(${Math.ceil(rows.length / 2)}, auto)` }}>
        {rows.map((row) => {
          const name = pupils.find(({ id }) => id === row.studentId)?.name ?? "";
          const minutesId = `minutes-${row.studentId}`;
          const problem = marked.get(minutesId);
          return (
            <tr key={row.studentId}>
              <th scope="row" translate="no">
                {name}
              </th>
              <td>
                <select
                  className={tones[row.status]}
                  aria-label={`Obecność: ${name}`}
                  value={row.status}
                  onChange={(event) => {
                    const status = attendanceStatuses.find((entry) => entry === event.target.value);
                    if (status) replace(rowWithStatus(row, status));
                  }}
                >
                  <Options of={attendanceStatuses} />
                </select>
              </td>
              <td>
                <input
                  id={minutesId}
                  type="number"
                  inputMode="numeric"
                  min={0}
                  max={180}
                  aria-label={`Minuty: ${name}`}
                  aria-invalid={marked.has(minutesId) || undefined}
                  aria-describedby={problem && `${minutesId}-error`}
                  disabled={row.status !== "Spóźniony"}
                  value={row.minutes}
                  onFocus={(event) => event.target.select()}
                  onChange={(event) => {
                    const minutes = event.target.valueAsNumber || 0;
                    // Without this, emptying the field and typing 7 would show "07".
                    event.target.value = String(minutes);
                    replace({ ...row, minutes });
                  }}
                />
                <span className="attendance-unit" aria-hidden="true">
                  min
                </span>
                {problem && <FieldError id={`${minutesId}-error`}>{problem}</FieldError>}
              </td>
            </tr>
          );
        })}
      </tbody>
    </table>
  );
}

/** Without this, Enter would save the list before the whole class is checked. */
function moveFocusOnEnter(event: KeyboardEvent<HTMLElement>) {
  const field = event.target;
  const isField = field instanceof HTMLSelectElement || field instanceof HTMLInputElement;
  if (event.key !== "Enter" || !isField) return;
  event.preventDefault();
  const fields = [...(field.form?.elements ?? [])].filter(
    (element) => !element.matches(":disabled"),
  );
  const next = fields[fields.indexOf(field) + (event.shiftKey ? -1 : 1)];
  if (next instanceof HTMLElement) next.focus();
}
