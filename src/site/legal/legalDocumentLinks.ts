import { useUiWords } from "../../core/translation/useUiWord";

export const legalDocumentLinks = [
  { path: "/regulamin", label: "Regulamin" },
  { path: "/prywatnosc", label: "Prywatność" },
  { path: "/cookies", label: "Cookies" },
  { path: "/odstapienie", label: "Odstąpienie i reklamacje" },
] as const;

const meanings = { Regulamin: "Regulamin usługi" };

/** A school's own rules are called "Regulamin", too. */
export const useLegalLabels = () => useUiWords(meanings);
