import { foldLetters } from "../../core/search/searchText";
import {
  type MessageTemplate,
  type MessageTemplateCategory,
  messageTemplateCategories,
} from "./messageTemplate";

/** Only letters are normalised, so digits and punctuation must match exactly. */
export const foldTemplateSearchText = foldLetters;

/**
 * The templates of a category, or of all, that contain the search text. `uiText` translates titles
 * and categories, so that they can be found in the user's language.
 */
export function findTemplates(
  templates: readonly MessageTemplate[],
  category: MessageTemplateCategory | "",
  search: string,
  uiText: (polish: string) => string = (polish) => polish,
): MessageTemplate[] {
  const foldedSearch = foldTemplateSearchText(search.trim());
  return templates.filter((template) => {
    if (category && template.category !== category) return false;
    const { title, subject, body } = template;
    const label = messageTemplateCategories[template.category];
    const texts = [title, subject, body, label, uiText(title), uiText(label)];
    return foldTemplateSearchText(texts.join(" ")).includes(foldedSearch);
  });
}
