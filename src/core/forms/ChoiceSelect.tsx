import { type SelectHTMLAttributes, useLayoutEffect, useRef } from "react";
import { type Choice, choiceValue, Options } from "./Options";

interface ChoiceSelectProps extends SelectHTMLAttributes<HTMLSelectElement> {
  choices: readonly Choice[];
}

/**
 * A `select` whose choices can change. The user's choice stays selected while it is offered.
 * Otherwise the default is selected, the choice shown last, or the first one.
 */
export function ChoiceSelect(props: ChoiceSelectProps) {
  const { choices, value, defaultValue, onChange, ...select } = props;
  const element = useRef<HTMLSelectElement>(null);
  const chosen = useRef<string>(undefined);
  const shown = useRef<string>(undefined);
  const isOwn = value === undefined;
  const start = String(defaultValue ?? "");
  const offer = choices.map(choiceValue).join("\n");

  useLayoutEffect(() => {
    if (!isOwn || !element.current) return;
    const offered = offer.split("\n");
    // The default comes before the last shown choice, since its option may load late.
    const wanted = [chosen.current, start, shown.current].find(
      (one) => one !== undefined && offered.includes(one),
    );
    shown.current = wanted ?? offered[0] ?? "";
    element.current.value = shown.current;
  }, [isOwn, offer, start]);

  return (
    <select
      {...select}
      ref={element}
      value={value}
      onChange={(event) => {
        chosen.current = event.target.value;
        onChange?.(event);
      }}
    >
      <Options of={choices} />
    </select>
  );
}
