import { expect, it } from "vitest";
import { initialMode } from "./signInMode";

it.each([
  ["", "email"],
  ["school=DEMO", "email"],
  ["mode=qr", "email"],
  ["mode=pin", "pin"],
  ["school=DEMO&student=1", "pin"],
  ["student=", "pin"],
])("/logowanie?%s opens the form for %s", (query, mode) =>
  expect(initialMode(new URLSearchParams(query))).toBe(mode),
);
