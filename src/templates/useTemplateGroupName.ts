import { useUiWords } from "../core/translation/useUiWord";
import { type TemplateGroup, templateGroupLabels } from "./templateCategories";

/** Returns a function that translates the name of a kind of document. */
export function useTemplateGroupName(): (group: TemplateGroup) => string {
  // Elsewhere "Opinie" are reviews of VovazEzozer. Here they are opinions about pupils.
  const uiWord = useUiWords({ Opinie: "Opinie o uczniach" });
  return (group) => uiWord(templateGroupLabels[group]);
}
