/** Staff and parents sign in by e-mail, pupils by PIN. */
export type SignInMode = "email" | "pin";

/**
 * A pupil's link has the parameter `student`, even if it is empty; other links can ask for the PIN
 * form.
 */
export const startMode = (query: URLSearchParams): SignInMode =>
  query.has("student") || query.get("mode") === "pin" ? "pin" : "email";
