/** Removes the mark that the names of an example school and its users can have. */
export const stripTestMarker = (name: string) => name.replace(" · TEST", "").trim();

/** "Anna" for "Anna Nowak" and for "Anna·Maria Nowak". */
export const firstName = (name: string): string => name.trim().split(/[\s·]+/)[0] ?? "";

/** Everything after the first space, or the whole name if it has none. */
export const surname = (name: string): string => name.slice(name.indexOf(" ") + 1);

/** The initials of the first two words, without a role or note that follows after a middle dot. */
export function nameInitials(name: string): string {
  const [own = ""] = name.split("·");
  const words = own.trim().split(/\s+/).slice(0, 2);
  return words
    .map(([...letters]) => letters[0] ?? "")
    .join("")
    .toUpperCase();
}
