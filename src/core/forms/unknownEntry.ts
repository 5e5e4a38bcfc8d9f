import type { UnknownOutcome } from "./FormDialog";

/** The texts for a form that adds or changes an entry of a list. */
export const unknownEntry: UnknownOutcome = {
  title: "Sprawdzamy potwierdzenie zapisu",
  text: "Nie zmieniaj treści. Ponowienie użyje tego samego identyfikatora i nie doda drugiego wpisu.",
  leave: "Sprawdź listę bez ponawiania",
  refusal:
    "Zapis mógł dotrzeć do szkoły. Ponów tę samą operację albo sprawdź listę przed dodaniem kolejnego wpisu.",
};
