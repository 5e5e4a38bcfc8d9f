import { foldSearchText } from "../core/search/searchText";
import { polishOrder } from "../core/text/polishOrder";
import type { DocumentTemplate } from "./library/DocumentTemplate";
import { templateGroupLabels } from "./templateCategories";

/** Translates a Polish text into the current language. */
type UiText = (polish: string) => string;

/**
 * Returns a function that searches the templates, in their translated and their Polish texts. The
 * best match comes first; equal ones are sorted by title.
 */
export function createTemplateSearch(
  templates: readonly DocumentTemplate[],
  uiText: UiText,
): (query: string) => DocumentTemplate[] {
  const entries = templates.map((template) => ({
    template,
    shownTitle: uiText(template.title),
    texts: templateSearchTexts(template, uiText),
  }));
  return (query) =>
    entries
      .map((entry) => ({ ...entry, score: templateSearchScore(entry.texts, query) }))
      .filter(({ score }) => score > 0)
      .sort((a, b) => b.score - a.score || polishOrder(a.shownTitle, b.shownTitle))
      .map(({ template }) => template);
}

interface SearchTexts {
  titles: string[];
  whole: string;
}

function templateSearchTexts(template: DocumentTemplate, uiText: UiText): SearchTexts {
  const { title, description, group, keywords = [] } = template;
  const titles = [title, uiText(title)];
  const groupLabel = uiText(templateGroupLabels[group]);
  const whole = [...titles, description, uiText(description), group, groupLabel, ...keywords];
  return { titles: titles.map(foldSearchText), whole: foldSearchText(whole.join(" ")) };
}

/** 0 if a word of the query is missing, otherwise at least 1, and more for words in the title. */
function templateSearchScore({ titles, whole }: SearchTexts, query: string): number {
  const words = foldSearchText(query).split(" ").filter(Boolean);
  if (!words.every((word) => whole.includes(word))) return 0;
  const inTitle = words.filter((word) => titles.some((title) => title.includes(word)));
  const [first] = words;
  const begins = first !== undefined && titles.some((title) => title.startsWith(first));
  return 1 + 2 * inTitle.length + (begins ? 1 : 0);
}
