import { actionName } from "../protocol/checks";
import { assistantLimits } from "../protocol/limits";

// untranslated: the floating assistant speaks Polish on every page, whatever language that has.
export const elementTexts = {
  wrongContext: "setContext oczekuje obiektu, funkcji albo null.",
  wrongActionName: `Nazwa akcji musi pasować do ${actionName}.`,
  noHandler: "Akcja wymaga funkcji handler.",
  tooManyActions: `Można zarejestrować najwyżej ${assistantLimits.actions} akcji.`,
  nothing: "brak",
};
