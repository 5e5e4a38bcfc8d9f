export const english: Record<string, string> = {
  "Masz niezapisane zmiany": "You have unsaved changes",
  "Jeśli teraz wyjdziesz, to, co tu wpisano, przepadnie.":
    "If you leave now, what has been entered here will be lost.",
  "Odrzuć zmiany": "Discard changes",
  "Wróć do pisania": "Keep editing",
};
