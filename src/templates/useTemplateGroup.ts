import { useUiWords } from "../core/translation/useUiWord";
import { type TemplateGroup, templateGroupLabels } from "./templateCategories";

/** Returns a function that translates the name of a kind of document. */
export function useTemplateGroup(): (group: TemplateGroup) => string {
  // "Opinie" is also the name of the reviews of the school, which has another translation.
  const uiWord = useUiWords({ Opinie: "Opinie o uczniach" });
  return (group) => uiWord(templateGroupLabels[group]);
}
