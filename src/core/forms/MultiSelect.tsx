import { type KeyboardEvent, useId, useRef, useState } from "react";
import { flushSync } from "react-dom";
import { ownEntry } from "../text/ownEntry";
import { findTyped, isCharacter, isWholeName, TypedText } from "./findTyped";
import "./MultiSelect.css";

interface MultiSelectProps {
  label: string;
  /** The labels are names, which are never translated. */
  choices: readonly { value: string; label: string }[];
  value: readonly string[];
  onValue: (value: string[]) => void;
  /** The number of visible choices. */
  rows: number;
  disabled?: boolean;
}

/**
 * Choices rendered at a time: a school has hundreds of people, and a form can have twenty lists.
 */
const BATCH_SIZE = 30;

/**
 * A list with any number of selected choices. Unlike in the browser's own, a click never deselects
 * the others.
 */
export function MultiSelect(props: MultiSelectProps) {
  const { label, choices, value, onValue, rows, disabled } = props;
  const id = useId();
  const list = useRef<HTMLDivElement>(null);
  const [active, setActive] = useState(0);
  const [rendered, setRendered] = useState(BATCH_SIZE);
  const [typed] = useState(() => new TypedText());
  const chosen = new Set(value);

  function toggle(index: number): void {
    const one = choices[index]?.value;
    if (disabled || one === undefined) return;
    setActive(index);
    onValue(chosen.has(one) ? value.filter((other) => other !== one) : [...value, one]);
  }

  function goTo(index: number): void {
    const next = Math.max(0, Math.min(index, choices.length - 1));
    flushSync(() => {
      setActive(next);
      setRendered((count) => Math.max(count, next + BATCH_SIZE));
    });
    list.current?.children[next]?.scrollIntoView({ block: "nearest" });
  }

  function press(event: KeyboardEvent): void {
    const steps = {
      ArrowDown: 1,
      ArrowUp: -1,
      PageDown: rows,
      PageUp: -rows,
      Home: -choices.length,
      End: choices.length,
    };
    const isShortcut = event.ctrlKey || event.metaKey || event.altKey;
    const step = isShortcut ? undefined : ownEntry(steps, event.key);
    if (step === undefined && !isCharacter(event)) return;
    event.preventDefault();
    const before = typed.before(event);
    typed.keep("", event);
    if (step !== undefined) {
      goTo(active + step);
      return;
    }
    const labels = choices.map((choice) => choice.label);
    if (event.key === " " && !goesOn(labels, active, before)) {
      toggle(active);
      return;
    }
    typed.keep(before + event.key, event);
    const found = findTyped(labels, before + event.key, active);
    // After a name that isn't in the list, a space must not choose somebody else.
    if (found < 0) setActive(-1);
    else goTo(found);
  }

  return (
    <div className="field wide multi-select">
      <span id={`${id}-label`}>
        {label}
        <b>{value.length}</b>
      </span>
      <div
        ref={list}
        role="listbox"
        aria-multiselectable
        aria-labelledby={`${id}-label`}
        aria-activedescendant={choices[active] ? `${id}-${active}` : undefined}
        aria-disabled={disabled}
        tabIndex={0}
        // A part of the next row is visible, to show that there are more.
        style={{ height: `calc(${rows + 0.4} * var(--option) + 10px)` }}
        onKeyDown={press}
        onScroll={({ currentTarget: { scrollTop, clientHeight, scrollHeight } }) => {
          const isNearEnd = scrollTop + 2 * clientHeight > scrollHeight;
          if (isNearEnd && rendered < choices.length) setRendered(rendered + BATCH_SIZE);
        }}
      >
        {choices.slice(0, rendered).map((choice, index) => (
          // biome-ignore lint/a11y: the list has the focus and handles the keys.
          <div
            key={choice.value}
            id={`${id}-${index}`}
            role="option"
            translate="no"
            aria-selected={chosen.has(choice.value)}
            className={index === active ? "active" : undefined}
            onClick={() => toggle(index)}
          >
            {choice.label}
          </div>
        ))}
      </div>
    </div>
  );
}

/**
 * Whether a space may belong to the name: after "Sójka", "Klara" may follow, and after "Jan Nowak" a
 * class, if there are two. Otherwise it chooses, as a second one always does.
 */
function goesOn(labels: readonly string[], active: number, typed: string): boolean {
  const label = labels[active] ?? "";
  // "5a" is complete, even if there is also a "5a · 2027/2028".
  if (!/[^ ]$/.test(typed) || label.toLowerCase() === typed.toLowerCase()) return false;
  const isComplete = isWholeName(label, typed);
  return !isComplete || findTyped(labels.toSpliced(active, 1), typed, -1) >= 0;
}
