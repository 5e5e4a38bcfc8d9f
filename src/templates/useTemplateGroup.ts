import { useUiWords } from "../core/translation/useUiWord";
import { type TemplateGroup, templateGroupLabels } from "./templateCategories";

/** Names kinds of document. */
export function useTemplateGroup(): (group: TemplateGroup) => string {
  // The school's reviews are called so, too.
  const say = useUiWords({ Opinie: "Opinie o uczniach" });
  return (group) => say(templateGroupLabels[group]);
}
