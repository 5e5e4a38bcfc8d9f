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
  const names = contacts.map(({ name, role, children = [] }) =>
    [name, ...children].map((one) =>
      foldName([one, roleLabels[role], uiText(roleLabels[role])].join(" ")),
    ),
  );
  return (query) => {
    const foldedQuery = foldName(query.slice(0, 160));
    const words = foldedQuery.split(" ");
    const hasAll = (end: string) => (text: string) =>
      words.every((word) => ` ${text} `.includes(` ${word}${end}`));
    const matches = names.map((texts) => {
      if (texts.some(hasAll(" "))) return "words";
      return texts.some(hasAll("")) ? "starts" : findWords(foldedQuery, texts.join(" "));
    });
    // Enter selects the first result, so "Anna" must come before "Hanna", also while it is being
    // typed, and both before similar names.
    return (["words", "starts", "all", "nearly"] as const).flatMap((match) =>
      contacts.filter((_, index) => matches[index] === match),
    );
  };
}
