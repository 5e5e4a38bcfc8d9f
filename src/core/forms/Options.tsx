interface LabelledChoice<Value extends string> {
  value: Value;
  label: string;
  /** The label is a name or a user's own text, which stays as it is in every language. */
  plain?: boolean;
  /** It only says what to do here, and can't be chosen again. */
  disabled?: boolean;
}

/** A choice is its own value, or a value with the text to show for it. */
export type Choice<Value extends string = string> = Value | LabelledChoice<Value>;

export const choiceValue = (choice: Choice): string =>
  typeof choice === "string" ? choice : choice.value;

const labelled = (choice: Choice): LabelledChoice<string> =>
  typeof choice === "string" ? { value: choice, label: choice } : choice;

/** The options of a `select`. Each keeps its Polish value, whatever language it shows. */
export function Options({ of }: { of: readonly Choice[] }) {
  if (!of.length) return <option value="">Nic do wyboru</option>;
  return of.map(labelled).map(({ value, label, plain, disabled }) => (
    <option key={value} value={value} disabled={disabled} translate={plain ? "no" : undefined}>
      {label}
    </option>
  ));
}

/** The keys of a table as choices: all of them, or those named. */
export const choicesFrom = <Key extends string>(
  labels: Readonly<Record<Key, string>>,
  keys: readonly Key[] = Object.keys(labels) as Key[],
): LabelledChoice<Key>[] => keys.map((value) => ({ value, label: labels[value] }));

/** People, classes and other named things as choices. */
export const namedChoices = (things: readonly { id: string; name: string }[]): Choice[] =>
  things.map(({ id, name }) => ({ value: id, label: name, plain: true }));

/**
 * The choices with the stored value among them. Without its own choice it would silently give way
 * to the first one offered, and saving would change what the user never touched.
 */
export function withStored(
  choices: readonly Choice[],
  stored: unknown,
  label: (value: string) => Choice,
): readonly Choice[] {
  const value = String(stored ?? "");
  const offered = choices.some((choice) => choiceValue(choice) === value);
  return value && !offered ? [...choices, label(value)] : choices;
}
