/** A person's name as people say it: accounts of an example school carry a mark at its end. */
export const stripTestMarker = (name: string) => name.replace(" · TEST", "").trim();

/** "Anna" of "Anna Nowak", and of "Anna·Maria Nowak". */
export const firstName = (name: string): string => name.trim().split(/[\s·]+/)[0] ?? "";

/** All that follows the first name: families are listed by it. */
export const surname = (name: string): string => name.slice(name.indexOf(" ") + 1);

/** The first letters of the first two words of a name; what follows a middle dot is no part of it. */
export function nameInitials(name: string): string {
  const [own = ""] = name.split("·");
  const words = own.trim().split(/\s+/).slice(0, 2);
  return words
    .map(([...letters]) => letters[0] ?? "")
    .join("")
    .toUpperCase();
}
