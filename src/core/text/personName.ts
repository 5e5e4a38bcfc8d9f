/** Removes the mark that the names of an example school and its users can have. */
export const stripTestMarker = (name: string) => name.replace(" · TEST", "").trim();

/** "Anna" for "Anna Nowak" and for "Anna·Maria Nowak". */
export const firstName = (name: string): string => name.trim().split(/[\s·]+/)[0] ?? "";

/** The last word, since pupils can have several first names: "Nowak" for "Jan Adam Nowak". */
export const surname = (name: string): string =>
  name.split(/[,·(]/, 1)[0]?.trim().split(/\s+/).at(-1) ?? "";

/** The initials of the first two words, without a role or note that follows after a middle dot. */
export function nameInitials(name: string): string {
  const [own = ""] = name.split("·");
  const words = own.trim().split(/\s+/).slice(0, 2);
  return words
    .map(([...letters]) => letters[0] ?? "")
    .join("")
    .toUpperCase();
}
