/**
 * `request` asks for a link, `magic` signs in with one, `password` sets a new password with one.
 */
export type RecoveryPurpose = "request" | "magic" | "password";

export function recoveryPurpose(query: URLSearchParams): RecoveryPurpose {
  if (!query.get("token")) return "request";
  return query.get("purpose") === "magic" ? "magic" : "password";
}
