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
  const texts = contacts.map(({ name, role, children = [] }) =>
    foldName([name, roleLabels[role], uiText(roleLabels[role]), ...children].join(" ")),
  );
  return (query) => {
    const foldedQuery = foldName(query.slice(0, 160));
    const words = foldedQuery.split(" ");
    const hasWords = (text: string) => words.every((word) => ` ${text} `.includes(` ${word} `));
    const matches = texts.map((text) => (hasWords(text) ? "words" : findWords(foldedQuery, text)));
    // Enter selects the first result, so "Anna" must come before "Hanna", and both before similar
    // names.
    return (["words", "all", "nearly"] as const).flatMap((match) =>
      contacts.filter((_, index) => matches[index] === match),
    );
  };
}
