import { expect, it } from "vitest";
import { ApiError, errorText, isVersionConflict } from "./apiError";

it.each([
  ["an error from the server", new ApiError("Zła data.", 400), "Zła data."],
  [
    "a response that is not JSON",
    new SyntaxError("Unexpected token '<'"),
    "Serwer nie zwrócił poprawnej odpowiedzi.",
  ],
  [
    "a response without the expected data",
    new TypeError("Cannot read properties of null (reading 'preferences')"),
    "Serwer nie zwrócił poprawnej odpowiedzi.",
  ],
  [
    "a response that timed out",
    new DOMException("signal timed out", "TimeoutError"),
    "Nie udało się połączyć. Spróbuj ponownie za chwilę.",
  ],
])("has a message for the user about %s", (_what, error, text) =>
  expect(errorText(error)).toBe(text),
);

it.each([
  [409, "CONFLICT", true],
  [409, undefined, true],
  [409, "YEAR_CLOSED", false],
  [400, undefined, false],
])("decides whether status %i with the code %s means a version conflict", (status, code, is) =>
  expect(isVersionConflict(new ApiError("Nie.", status, code))).toBe(is),
);
