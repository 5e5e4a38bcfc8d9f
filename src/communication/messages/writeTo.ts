/**
 * The navigation state with which a link opens "Nowa rozmowa" and searches its recipients for a name:
 * `<Link to="/app/messages" state={writeTo(pupil.name)}>`. A pupil's name finds their parents first.
 */
export const writeTo = (name: string) => ({ vsWriteTo: name });

/** The name that a navigation state carries, whatever has written it. */
export function soughtRecipient(state: unknown): string {
  const isOurs = typeof state === "object" && state !== null && "vsWriteTo" in state;
  return isOurs && typeof state.vsWriteTo === "string" ? state.vsWriteTo.trim() : "";
}
