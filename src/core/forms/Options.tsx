import "./typeInSelects";
import "./openLongListsOnRelease";

interface LabelledChoice<Value extends string> {
  value: Value;
  label: string;
  /** The label is a name or user text and is never translated. */
  untranslated?: boolean;
  /** A placeholder that can't be selected again. */
  disabled?: boolean;
}

/** A text that is both value and label, or a value with its own label. */
export type Choice<Value extends string = string> = Value | LabelledChoice<Value>;

export const choiceValue = (choice: Choice): string =>
  typeof choice === "string" ? choice : choice.value;

const labelled = (choice: Choice): LabelledChoice<string> =>
  typeof choice === "string" ? { value: choice, label: choice } : choice;

/** The options of a `select`. Translation changes only their labels, never their values. */
export function Options({ of }: { of: readonly Choice[] }) {
  if (!of.length) return <option value="">Nic do wyboru</option>;
  return of.map(labelled).map(({ value, label, untranslated, disabled }) => (
    <option
      key={value}
      value={value}
      disabled={disabled}
      translate={untranslated ? "no" : undefined}
    >
      {label}
    </option>
  ));
}

/** Makes choices from a table of labels: all of them, or only those with the given keys. */
export const choicesFrom = <Key extends string>(
  labels: Readonly<Record<Key, string>>,
  keys: readonly Key[] = Object.keys(labels) as Key[],
): LabelledChoice<Key>[] => keys.map((value) => ({ value, label: labels[value] }));

/** Makes choices from people, classes and other things with names. */
export const namedChoices = (things: readonly { id: string; name: string }[]): Choice[] =>
  things.map(({ id, name }) => ({ value: id, label: name, untranslated: true }));

/**
 * Adds the stored value to the choices. Without its option, the select would silently show the
 * first one, and saving would change a value that the user never touched.
 */
export function withStored(
  choices: readonly Choice[],
  stored: unknown,
  choiceOf: (value: string) => Choice,
): readonly Choice[] {
  const value = String(stored ?? "");
  const offered = choices.some((choice) => choiceValue(choice) === value);
  return value && !offered ? [...choices, choiceOf(value)] : choices;
}
