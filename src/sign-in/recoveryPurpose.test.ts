import { expect, it } from "vitest";
import { recoveryPurpose } from "./recoveryPurpose";

it.each([
  ["", "request"],
  ["purpose=magic", "request"],
  ["token=", "request"],
  ["token=1&purpose=magic", "magic"],
  ["token=1&purpose=reset", "password"],
  ["token=1&purpose=", "password"],
  ["token=1", "password"],
])("/odzyskaj?%s has the purpose %s", (query, purpose) =>
  expect(recoveryPurpose(new URLSearchParams(query))).toBe(purpose),
);
