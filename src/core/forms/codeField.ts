import type { InputEvent } from "react";

const dropSpaces = (text: string) => text.replace(/\s/g, "");

/**
 * The attributes of a field for a code of so many digits. People also type or paste a code as it is
 * shown: in groups with a space between them. `maxLength` would count the space.
 */
export const codeField = (digits: number) =>
  ({
    required: true,
    inputMode: "numeric",
    pattern: `[0-9]{${digits}}`,
    onInput({ currentTarget: field }: InputEvent<HTMLInputElement>) {
      const { value, selectionStart } = field;
      const caret = selectionStart ?? value.length;
      const after = dropSpaces(value.slice(caret));
      // As with `maxLength`, a digit too many is ignored wherever it is typed.
      const code = dropSpaces(value.slice(0, caret)).slice(0, digits - after.length) + after;
      if (value !== code) field.value = code;
    },
  }) as const;

/** The attributes of every field for an authenticator code. */
export const oneTimeCode = {
  ...codeField(6),
  title: "Kod ma sześć cyfr.",
  autoComplete: "one-time-code",
} as const;
