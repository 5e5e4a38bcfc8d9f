import { useId } from "react";

/** Fills a suggested question in; the focus brings its field into view, which a phone has below. */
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
