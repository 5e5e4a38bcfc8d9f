import { foldLetters } from "../../core/search/searchText";
import {
  type MessageTemplate,
  type MessageTemplateCategory,
  messageTemplateCategories,
} from "./messageTemplate";

/** Nothing but letters is folded, so a date or a sign is found as it stands in the message. */
export const foldTemplateSearchText = foldLetters;

/**
 * The templates of a category, or of all, that hold the text sought. `uiText` gives the titles and
 * categories as the screen shows them, so that whoever reads English finds them by their English.
 */
export function findTemplates(
  templates: readonly MessageTemplate[],
  category: MessageTemplateCategory | "",
  search: string,
  uiText: (polish: string) => string = (polish) => polish,
): MessageTemplate[] {
  const sought = foldTemplateSearchText(search.trim());
  return templates.filter((template) => {
    if (category && template.category !== category) return false;
    const { title, subject, body } = template;
    const label = messageTemplateCategories[template.category];
    const texts = [title, subject, body, label, uiText(title), uiText(label)];
    return foldTemplateSearchText(texts.join(" ")).includes(sought);
  });
}
