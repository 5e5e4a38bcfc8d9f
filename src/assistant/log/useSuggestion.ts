import { useId } from "react";

/** Fills in a suggested question and focuses its field, which also scrolls to it on a phone. */
export function useSuggestion(setText: (text: string) => void) {
  const fieldId = useId();
  return {
    fieldId,
    suggest(text: string) {
      setText(text);
      document.getElementById(fieldId)?.focus();
    },
  };
}
