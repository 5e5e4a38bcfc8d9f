import type { InputEvent, KeyboardEvent, SyntheticEvent } from "react";

const dropSpaces = (text: string) => text.replace(/\s/g, "");

/** The field whose code was complete when the user pressed Enter or came back to it. */
let finished: HTMLInputElement | undefined;

/**
 * The attributes of a field for a code of so many digits. People also type or paste a code as it is
 * shown: in groups with a space between them. `maxLength` would count the space.
 */
export const codeField = (digits: number) => {
  const finish = ({ currentTarget: field }: SyntheticEvent<HTMLInputElement>) => {
    finished = field.value.length === digits ? field : undefined;
  };
  return {
    required: true,
    inputMode: "numeric",
    pattern: `[0-9]{${digits}}`,
    onInput({ currentTarget: field, nativeEvent: { data } }: InputEvent<HTMLInputElement>) {
      const { value, selectionStart } = field;
      const caret = selectionStart ?? value.length;
      let before = value.slice(0, caret);
      let after = dropSpaces(value.slice(caret));
      // After a wrong code, people type the right one without deleting anything.
      if (finished === field && data && dropSpaces(value).length > digits)
        [before, after] = [data, ""];
      // Otherwise, as with `maxLength`, a digit too many is ignored wherever it is typed.
      const code = dropSpaces(before).slice(0, digits - after.length) + after;
      if (value !== code) field.value = code;
      finished = undefined;
    },
    onFocus: finish,
    onKeyDown(event: KeyboardEvent<HTMLInputElement>) {
      if (event.key === "Enter") finish(event);
    },
  } as const;
};

/** The attributes of every field for an authenticator code. */
export const oneTimeCode = {
  ...codeField(6),
  title: "Kod ma sześć cyfr.",
  autoComplete: "one-time-code",
} as const;
