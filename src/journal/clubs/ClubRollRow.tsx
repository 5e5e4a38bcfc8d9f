import { useState } from "react";
import { choicesFrom, Options } from "../../core/forms/Options";
import { type ClubAttendance, clubAttendanceLabels } from "./club";
import type { RollMark, RollRow } from "./rollRows";

interface ClubRollRowProps {
  row: RollRow;
  disabled: boolean;
  onChange: (change: Partial<RollMark>) => void;
}

const statuses = choicesFrom(clubAttendanceLabels);
const isStatus = (value: string): value is ClubAttendance =>
  Object.hasOwn(clubAttendanceLabels, value);

export function ClubRollRow({ row, disabled, onChange }: ClubRollRowProps) {
  const { name, status, minutes, note, newerStatus } = row;
  // On a phone, the second line shows only for pupils who need minutes or a note.
  const [isOpen, setOpen] = useState(false);
  const hasMore = isOpen || note !== "" || (status && status !== "PRESENT");
  return (
    <li className={hasMore ? "more" : undefined}>
      <b translate="no">{name}</b>
      <select
        className={status?.toLowerCase() || "none"}
        aria-label={`Obecność — ${name}`}
        disabled={disabled}
        value={status ?? ""}
        onChange={({ target }) => {
          setOpen(true);
          onChange({ status: isStatus(target.value) ? target.value : "" });
        }}
      >
        <Options of={[{ value: "", label: "Nie odnotowano" }, ...statuses]} />
      </select>
      <input
        type="number"
        inputMode="numeric"
        min={0}
        max={180}
        aria-label={`Minuty spóźnienia — ${name}`}
        disabled={disabled || status !== "LATE"}
        value={minutes}
        onFocus={({ target }) => target.select()}
        onChange={({ target }) => {
          const minutes = Math.min(180, Math.max(0, Math.round(target.valueAsNumber || 0)));
          // Without this, emptying the field and typing 7 would show "07".
          target.value = String(minutes);
          onChange({ minutes });
        }}
      />
      <input
        aria-label={`Uwagi do obecności — ${name}`}
        placeholder="Krótka uwaga do obecności"
        maxLength={300}
        disabled={disabled}
        value={note}
        onChange={({ target }) => onChange({ note: target.value })}
      />
      {newerStatus && (
        <small>
          {"Ktoś zapisał w tym czasie: "}
          <b>{clubAttendanceLabels[newerStatus]}</b>
        </small>
      )}
    </li>
  );
}
