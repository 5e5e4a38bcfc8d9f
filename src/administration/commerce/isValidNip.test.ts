import { expect, it } from "vitest";
import { isValidNip } from "./isValidNip";

// A NIP is a Polish tax number. Its last digit is a check digit.
it.each([
  ["123-456-78-02", true],
  ["123 456 78 02", true],
  ["1234567802", true],
  ["1234567803", false],
  ["1111111111", false],
  ["0000000000", false],
  // Its check digit would have to be 10.
  ["1234567890", false],
  ["123\t4567802", false],
  ["123456780", false],
  ["", false],
])("isValidNip(%j) is %s", (text, expected) => expect(isValidNip(text)).toBe(expected));
