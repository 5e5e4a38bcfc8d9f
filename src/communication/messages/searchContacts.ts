import { roleLabels } from "../../core/school/roles";
import { findWords, foldQuery, foldSearchText } from "../../core/search/searchText";
import type { Contact } from "./directMessages";

/**
 * Prepares the people to write to for many queries. Each is found by name, by role and, as a parent,
 * by their children. `uiText` gives the roles as their reader sees them.
 */
export function searchContacts(
  contacts: readonly Contact[],
  uiText: (polish: string) => string,
): (query: string) => readonly Contact[] {
  const texts = contacts.map(({ name, role, children = [] }) =>
    foldSearchText([name, roleLabels[role], uiText(roleLabels[role]), ...children].join(" ")),
  );
  return (query) => {
    const sought = foldQuery(query);
    const fits = texts.map((text) => findWords(sought, text));
    // Enter takes the first one: it must not be somebody whose name is only written alike.
    return (["all", "nearly"] as const).flatMap((fit) =>
      contacts.filter((_, place) => fits[place] === fit),
    );
  };
}
