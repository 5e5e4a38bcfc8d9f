import { type RefObject, useId, useMemo, useRef } from "react";
import { type Faults, faultyLines } from "./faultyLines";
import "./CsvText.css";

interface CsvTextProps {
  ref: RefObject<HTMLTextAreaElement | null>;
  value: string;
  /** The errors that the last check found. */
  faults: Faults;
  /** Lists the errors below the text. */
  listsFaults: boolean;
  readOnly: boolean;
  onValue: (value: string) => void;
}

/** A text field with numbered lines. A faulty line stays marked until the user edits it. */
export function CsvText({ ref, value, faults, listsFaults, readOnly, onValue }: CsvTextProps) {
  const id = useId();
  const numbers = useRef<HTMLDivElement>(null);
  const faulty = useMemo(() => faultyLines(value, faults), [value, faults]);
  const count = useMemo(() => value.split("\n").length, [value]);

  return (
    <div className="field">
      <label htmlFor={id}>Treść CSV</label>
      <div className="csv-text">
        <div ref={numbers} className="csv-numbers" aria-hidden="true" translate="no">
          {Array.from({ length: count }, (_, index) => index + 1).join("\n")}
          {faulty.map(({ line }) => (
            <b key={line} style={{ top: `calc(${line - 1} * var(--row))` }}>
              <span>{line}</span>
            </b>
          ))}
        </div>
        <textarea
          ref={ref}
          id={id}
          rows={10}
          wrap="off"
          spellCheck={false}
          autoComplete="off"
          value={value}
          readOnly={readOnly}
          placeholder={example}
          translate="no"
          onChange={(event) => onValue(event.target.value)}
          onScroll={({ currentTarget }) => {
            if (numbers.current)
              numbers.current.style.translate = `0 ${-currentTarget.scrollTop}px`;
          }}
        />
      </div>
      {listsFaults && faulty.length > 0 && (
        <ul className="csv-faults" aria-label="Do poprawy">
          {faulty.map(({ line, reason }) => (
            <li key={line} translate="no">
              <button type="button" onClick={() => showLine(ref.current, line)}>
                <b>{line}</b>
                {reason}
              </button>
            </li>
          ))}
        </ul>
      )}
    </div>
  );
}

// untranslated: the file has the same format in every language.
const example = `name;email;class;parentName;parentEmail
Jan Przykład;jan@example.com;2A;Anna Przykład;anna@example.com`;

/** Moves the cursor to the start of a line and scrolls to it. */
export function showLine(text: HTMLTextAreaElement | null, line: number): void {
  if (!text) return;
  const before = text.value.split("\n").slice(0, line - 1);
  const start = before.reduce((length, one) => length + one.length + 1, 0);
  text.focus();
  text.setSelectionRange(start, start);
  const lineHeight = Number.parseFloat(getComputedStyle(text).lineHeight);
  // Three lines above it stay visible.
  text.scrollTo({ top: (line - 4) * lineHeight, left: 0 });
}
