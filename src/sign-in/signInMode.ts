/** Who signs in: staff and families by e-mail, pupils by PIN. */
export type SignInMode = "email" | "pin";

/** A pupil's link carries the pupil's code, even an empty one; other links may ask for the PIN. */
export const startMode = (query: URLSearchParams): SignInMode =>
  query.has("student") || query.get("mode") === "pin" ? "pin" : "email";
