export const english: Record<string, string> = {
  "Poprzednia próba nadal trwa. Poczekaj chwilę i sprawdź ponownie.":
    "The last attempt is still running. Wait a moment and check again.",
  "Poprzednia próba została przerwana. Możesz rozpocząć nową.":
    "The last attempt was stopped. You can start a new one.",
  "Nie otrzymaliśmy końcowego potwierdzenia. Sprawdź wynik poprzedniej próby przed przygotowaniem nowego materiału; ponowne sprawdzenie nie zleca drugiej generacji.":
    "We haven’t had a final confirmation. Check how the last attempt ended before you prepare something new; checking doesn’t start a second one.",
  "Sprawdź wynik poprzedniej próby": "Check the last attempt",
};
