import { roleLabels } from "../../core/school/roles";
import { findWords, foldName } from "../../core/search/searchText";
import type { Contact } from "./directMessages";

/**
 * Returns a function that searches the contacts by name, by role and, for parents, by their
 * children. `uiText` translates the roles into the user's language.
 */
export function createContactSearch(
  contacts: readonly Contact[],
  uiText: (polish: string) => string,
): (query: string) => readonly Contact[] {
  // One text for each name: "Anna Nowak" must not find Anna Lis, the mother of Jan Nowak, first.
  const texts = contacts.map(({ name, role, children = [] }) => ({
    names: [name, ...children].map(foldName),
    role: foldName([roleLabels[role], uiText(roleLabels[role])].join(" ")),
  }));
  return (query) => {
    const foldedQuery = foldName(query.slice(0, 160));
    const words = foldedQuery.split(" ");
    const hasAll = (text: string, end: string) =>
      words.every((word) => ` ${text} `.includes(` ${word}${end}`));
    const matches = texts.map(({ names, role }) => {
      if (names.some((name) => hasAll(`${name} ${role}`, " "))) return "words";
      // Without the role: "Anna Na" means Anna Nawrot, and not every Anna who is a "Nauczyciel".
      if (names.some((name) => hasAll(name, ""))) return "starts";
      return findWords(foldedQuery, [...names, role].join(" "));
    });
    // Enter selects the first result, so "Anna" must come before "Hanna", also while it is being
    // typed, and both before similar names.
    return (["words", "starts", "all", "nearly"] as const).flatMap((match) =>
      contacts.filter((_, index) => matches[index] === match),
    );
  };
}
