/** Staff and parents sign in by e-mail, pupils by PIN. */
export type SignInMode = "email" | "pin";

/**
 * The form that the sign-in page opens with. Links for pupils have the parameter `student` or
 * `mode=pin`.
 */
export const initialMode = (query: URLSearchParams): SignInMode =>
  query.has("student") || query.get("mode") === "pin" ? "pin" : "email";
