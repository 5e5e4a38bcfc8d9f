import { type KeyboardEvent, useId, useRef, useState } from "react";
import { flushSync } from "react-dom";
import { foldLetters, hasTypedWords } from "../search/searchText";
import { ownEntry } from "../text/ownEntry";
import { isOneLetter, TYPING_PAUSE } from "./findByAnyWord";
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
  const typed = useRef({ text: "", time: 0 });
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
    if (event.ctrlKey || event.metaKey || event.altKey) return;
    const steps = {
      ArrowDown: 1,
      ArrowUp: -1,
      PageDown: rows,
      PageUp: -rows,
      Home: -choices.length,
      End: choices.length,
    };
    const step = ownEntry(steps, event.key);
    if (step === undefined && event.key.length !== 1) return;
    event.preventDefault();
    const { text, time } = typed.current;
    const before = event.timeStamp - time < TYPING_PAUSE ? text : "";
    typed.current = { text: "", time: event.timeStamp };
    if (step !== undefined) goTo(active + step);
    // The space in "Klara Sójka" must not choose anybody.
    else if (event.key === " " && isOneLetter(before)) toggle(active);
    else {
      typed.current.text = before + event.key;
      goTo(find(before + event.key));
    }
  }

  /** The index of the choice that the user is typing. */
  function find(text: string): number {
    if (isOneLetter(text)) return nextStartingWith(text.slice(0, 1));
    const found = choices.findIndex(({ label }) => hasTypedWords(label, text));
    return found < 0 ? active : found;
  }

  /** The index of the next choice that begins with this letter. */
  function nextStartingWith(letter: string): number {
    const order = [...choices.keys()].map((offset) => (active + 1 + offset) % choices.length);
    const begins = (index: number) =>
      foldLetters(choices[index]?.label ?? "").startsWith(foldLetters(letter));
    return order.find(begins) ?? active;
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
        aria-activedescendant={choices.length ? `${id}-${active}` : undefined}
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
