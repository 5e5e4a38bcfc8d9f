/** The attributes of every field for an authenticator code. */
export const oneTimeCode = {
  required: true,
  inputMode: "numeric",
  pattern: "[0-9]{6}",
  maxLength: 6,
  title: "Kod ma sześć cyfr.",
  autoComplete: "one-time-code",
} as const;
