import { useUiWords } from "../../core/translation/useUiWord";

const meanings = {
  Regulamin: "Regulamin usługi",
  Bezpieczeństwo: "Bezpieczeństwo i prywatność",
};

/** Labels of the site's pages whose Polish names have another meaning elsewhere in the product. */
export const useSiteLabels = () => useUiWords(meanings);
