/**
 * `request` sends a link by e-mail. With a link, `magic` signs in and `password` sets a new
 * password.
 */
export type RecoveryPurpose = "request" | "magic" | "password";

export function recoveryPurpose(query: URLSearchParams): RecoveryPurpose {
  if (!query.get("token")) return "request";
  return query.get("purpose") === "magic" ? "magic" : "password";
}
