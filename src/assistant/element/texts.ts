/*
 * Holds the Polish texts for wrong use of the page API, for messages and for the outcome of
 * actions. Limits and the name pattern are inserted from the constants themselves, so a changed
 * limit changes its message too. Texts about one particular action are functions that insert its
 * name, label or reason.
 */
import { actionName } from "../protocol/checks";
import { assistantLimits } from "../protocol/limits";

// untranslated: the floating assistant speaks Polish on every page, whatever language that has.
export const elementTexts = {
  wrongContext: "setContext oczekuje obiektu, funkcji albo null.",
  wrongActionName: `Nazwa akcji musi pasować do ${actionName}.`,
  noHandler: "Akcja wymaga funkcji handler.",
  tooManyActions: `Można zarejestrować najwyżej ${assistantLimits.actions} akcji.`,
  nothing: "brak",

  tooLong: `Wiadomość jest zbyt długa (maksymalnie ${assistantLimits.message} znaków).`,
  noAnswer: "Brak odpowiedzi.",
  goOn: "Kontynuuj.",
  unknownAction: (name: string) => `Odrzucono nieznaną akcję: ${name}`,
  unknownActionResult: "Nieznana akcja – nie została wykonana.",
  declinedResult: "Użytkownik anulował akcję.",
  doneResult: "Wykonano.",
  done: (label: string) => `Wykonano: ${label}`,
  // `failedResult("timeout")` gives "Błąd: timeout".
  failedResult: (reason: string) => `Błąd: ${reason}`,
  failed: (label: string) => `Nie udało się wykonać: ${label}`,
};
