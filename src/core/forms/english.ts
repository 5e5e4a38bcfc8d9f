export const english: Record<string, string> = {
  Anuluj: "Cancel",
  "Zapisuję…": "Saving…",
  "Ponów tę samą operację": "Try the same again",
  "Sprawdź zaznaczone pola formularza.": "Please check the marked fields.",
  "Sprawdź pole: {p0}.": "Please check: {p0}.",
};
