/*
 * Checks two promises that other code depends on: that an audience is found by its exact id and
 * nothing close to it, and that the parents' questions begin in a fixed order. Both tests go
 * through `findAudiencePage`, so they read the merged pages just as the site does and would also
 * notice a card joined with the wrong story.
 */
import { expect, it } from "vitest";
import { findAudiencePage } from "./audiencePages";

// The id comes straight from the address, so it can be any text a visitor types. `undefined` is
// the answer that makes RolePage show the not-found page.
it("finds an audience only by its exact id", () => {
  // Shows that the lookup works at all; without it, a function that finds nothing would pass the
  // rest of this test. `?.` turns a missing page into a failed comparison with "Szkoła" instead of
  // a type error while reading `name`.
  expect(findAudiencePage("szkoly")?.name).toBe("Szkoła");
  // Each value stands for another way to miss: no id, a capital letter, a space at the end, and a
  // name that ordinary objects inherit. "constructor" would return a function if the pages were
  // read from a plain object by key; comparing the ids of a list does not have this problem.
  for (const id of ["", "Szkoly", "szkoly ", "constructor"]) {
    // Checks for `undefined` itself, because a page with empty fields would still count as found
    // in RolePage.
    expect(findAudiencePage(id)).toBeUndefined();
  }
});

// The pricing page shows only the first two of these questions.
it("starts the parents' questions with the price and with schools that don't use the product", () => {
  // Takes the first two items by position, so a question inserted before them fails the test even
  // if both are still in the list. The empty list as a fallback lets a missing page reach the
  // checks below as `undefined` instead of stopping at the destructuring.
  const [price, otherSchool] = findAudiencePage("rodzica")?.faq ?? [];
  // Item 0 of a question is its text, and the answer follows it. Only a telling word is compared,
  // so the sentence may be reworded as long as it still speaks of "abonament"; finding the word in
  // the answer alone would not be enough.
  expect(price?.[0]).toContain("abonament");
  // The fragment is matched with its case and word order, so "gdy szkoła dziecka nie używa
  // VovazEzozer" passes and "Szkoła dziecka" at the start of a sentence would not. Swapping the
  // first two questions fails both checks.
  expect(otherSchool?.[0]).toContain("szkoła dziecka nie używa");
});
