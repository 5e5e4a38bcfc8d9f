import { expect, it } from "vitest";
import { ApiError, errorText } from "./apiError";

it.each([
  ["the school's own words", new ApiError("Zła data.", 400), "Zła data."],
  [
    "a page where an answer should be",
    new SyntaxError("Unexpected token '<'"),
    "Serwer nie zwrócił poprawnej odpowiedzi.",
  ],
  [
    "an answer without what was asked for",
    new TypeError("Cannot read properties of null (reading 'preferences')"),
    "Serwer nie zwrócił poprawnej odpowiedzi.",
  ],
  [
    "an answer that stopped on its way",
    new DOMException("signal timed out", "TimeoutError"),
    "Nie udało się połączyć. Spróbuj ponownie za chwilę.",
  ],
])("tells users of %s", (_what, error, text) => expect(errorText(error)).toBe(text));
