/** What every field for a code from an authenticator app asks of it. */
export const oneTimeCode = {
  required: true,
  inputMode: "numeric",
  pattern: "[0-9]{6}",
  maxLength: 6,
  title: "Kod ma sześć cyfr.",
  autoComplete: "one-time-code",
} as const;
