import { useUiWords } from "../../core/translation/useUiWord";

const meanings = {
  Regulamin: "Regulamin usługi",
  Bezpieczeństwo: "Bezpieczeństwo i prywatność",
};

/**
 * Returns a function that translates the labels of site pages whose Polish names mean something
 * else in the rest of the product. It returns other labels as they are.
 */
export const useSiteLabels = () => useUiWords(meanings);
