/*
 * Checks that an address with missing parts gets no stray commas or spaces.
 */
import { expect, it } from "vitest";
import { formatCompanyAddress } from "./formatCompanyAddress";

// The first three columns are the street, postal code and city, the last is the expected line.
it.each([
  ["ul. Morska 4", "00-417", "Miłogród", "ul. Morska 4, 00-417 Miłogród"],
  ["", "", "Miłogród", "Miłogród"],
  ["ul. Morska 4", "", "", "ul. Morska 4"],
  ["", "", "", ""],
])("writes %j, %j and %j in one line", (street, postalCode, city, line) => {
  expect(formatCompanyAddress({ street, postalCode, city })).toBe(line);
});
