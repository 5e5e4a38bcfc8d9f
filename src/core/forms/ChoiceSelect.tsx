import { type SelectHTMLAttributes, useLayoutEffect, useRef } from "react";
import { type Choice, choiceValue, Options } from "./Options";

interface ChoiceSelectProps extends SelectHTMLAttributes<HTMLSelectElement> {
  choices: readonly Choice[];
}

/**
 * A `select` whose choices can change. Without `value`, it selects the first of these that is
 * offered: the user's choice, the default, the choice shown last. If none is, for example because the
 * user has left the selected class, it becomes empty: another class must not take its place.
 */
export function ChoiceSelect(props: ChoiceSelectProps) {
  const { choices, value, defaultValue, onChange, ...select } = props;
  const element = useRef<HTMLSelectElement>(null);
  const chosen = useRef<string>(undefined);
  const shown = useRef<string>(undefined);
  const isUncontrolled = value === undefined;
  const start = String(defaultValue ?? "");
  // One text, so that the effect runs only after a real change.
  const joinedValues = choices.map(choiceValue).join("\n");

  useLayoutEffect(() => {
    if (!isUncontrolled || !element.current) return;
    const offered = joinedValues.split("\n");
    // The default comes before the last shown choice, since its option may load late.
    const wanted = [chosen.current, start, shown.current].find(
      (one) => one !== undefined && offered.includes(one),
    );
    if (wanted === undefined && shown.current) {
      element.current.value = "";
      return;
    }
    shown.current = wanted ?? offered[0] ?? "";
    element.current.value = shown.current;
  }, [isUncontrolled, joinedValues, start]);

  // With each render, React selects the first choice if `value` isn't offered. A filter would then say
  // "all classes" while it still filters by one.
  useLayoutEffect(() => {
    const isGone = value && !joinedValues.split("\n").includes(String(value));
    if (isGone && element.current) element.current.selectedIndex = -1;
  });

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
