/**
 * The English for both variants of the leave question, keyed by the exact Polish wording, so a
 * reworded text needs its key changed too.
 */
export const english: Record<string, string> = {
  "Masz niezapisane zmiany": "You have unsaved changes",
  "Jeśli je odrzucisz, to, co tu wpisano, przepadnie.":
    "If you discard them, what has been entered here will be lost.",
  "Na innym ekranie czeka tekst, którego szkoła jeszcze nie ma. Po wylogowaniu przepadnie.":
    "There is text on another screen that the school doesn’t have yet. If you sign out, it will be lost.",
  "Odrzuć zmiany": "Discard changes",
  "Wróć do pisania": "Keep editing",
};
