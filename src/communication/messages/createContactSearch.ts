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
    const matches = texts.map((text) => findWords(foldedQuery, text));
    // Enter selects the first result, so exact matches must come before similar names.
    return (["all", "nearly"] as const).flatMap((match) =>
      contacts.filter((_, index) => matches[index] === match),
    );
  };
}
