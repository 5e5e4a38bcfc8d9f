/**
 * The navigation state for a link that opens a new message and searches the recipients for a name:
 * `<Link to="/app/messages" state={writeTo(pupil.name)}>`. A pupil's name finds their parents
 * first.
 */
export const writeTo = (name: string) => ({ vsWriteTo: name });

/** Reads the name from a navigation state, which any screen may have written. */
export function requestedRecipient(state: unknown): string {
  const isOurs = typeof state === "object" && state !== null && "vsWriteTo" in state;
  return isOurs && typeof state.vsWriteTo === "string" ? state.vsWriteTo.trim() : "";
}
