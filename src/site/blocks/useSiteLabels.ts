import { useUiWords } from "../../core/translation/useUiWord";

const meanings = {
  Regulamin: "Regulamin usługi",
  Bezpieczeństwo: "Bezpieczeństwo i prywatność",
};

/** Pages of the site whose Polish names also name something else in a school. */
export const useSiteLabels = () => useUiWords(meanings);
