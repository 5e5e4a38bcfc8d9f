import type { UnknownOutcome } from "./FormDialog";

/**
 * For a form that adds or changes a list entry: the texts while it is unknown whether the server
 * has saved the entry.
 */
export const unknownOutcomeTexts: UnknownOutcome = {
  title: "Sprawdzamy potwierdzenie zapisu",
  text: "Nie zmieniaj treści. Ponowienie użyje tego samego identyfikatora i nie doda drugiego wpisu.",
  leave: "Sprawdź listę bez ponawiania",
  refusal:
    "Zapis mógł dotrzeć do szkoły. Ponów tę samą operację albo sprawdź listę przed dodaniem kolejnego wpisu.",
};
