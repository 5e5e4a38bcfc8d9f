export const english: Record<string, string> = {
  "Masz niezapisane zmiany": "You have unsaved changes",
  "Jeśli je odrzucisz, to, co tu wpisano, przepadnie.":
    "If you discard them, what has been entered here will be lost.",
  "Na innym ekranie czeka tekst, którego szkoła jeszcze nie ma. Po wylogowaniu przepadnie.":
    "Text that the school does not have yet is waiting on another screen. Signing out will lose it.",
  "Odrzuć zmiany": "Discard changes",
  "Wróć do pisania": "Keep editing",
};
