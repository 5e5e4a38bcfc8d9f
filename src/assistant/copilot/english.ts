export const english: Record<string, string> = {
  "Asystent jest wyłączony. Możesz przygotować materiał samodzielnie.":
    "The assistant is switched off. You can write the resource yourself.",
  "Propozycja jest niekompletna. Zmniejsz liczbę zadań i spróbuj ponownie.":
    "The draft is incomplete. Ask for fewer tasks and try again.",
  "Przygotowywanie zostało przerwane. Twój wcześniejszy szkic pozostał bez zmian.":
    "Preparation was stopped. Your earlier draft is unchanged.",
  "Poprzednia próba nadal trwa. Poczekaj chwilę i sprawdź ponownie.":
    "The last attempt is still running. Wait a moment and check again.",
  "Poprzednia próba została przerwana. Możesz rozpocząć nową.":
    "The last attempt was stopped. You can start a new one.",
};
