import { expect, it } from "vitest";
import { featureCards } from "../features/featureCards";
import { audiencePages, findAudiencePage } from "./audiencePages";

it("finds an audience by its exact id alone", () => {
  expect(findAudiencePage("szkoly")?.name).toBe("Szkoła");
  for (const id of ["", "Szkoly", "szkoly ", "constructor"]) {
    expect(findAudiencePage(id)).toBeUndefined();
  }
});

it.each(audiencePages)("names only features that there are, each once: $for", ({ features }) => {
  const known = featureCards.map(({ id }) => id);
  expect(features.filter((id) => !known.includes(id))).toEqual([]);
  expect(new Set(features).size).toBe(features.length);
});

// The page of prices shows exactly these two.
it("begins a parent's questions with what they cost", () =>
  expect(findAudiencePage("rodzica")?.faq.slice(0, 2)).toMatchObject([
    [expect.stringContaining("abonament")],
    [expect.stringContaining("gdy szkoła dziecka nie używa")],
  ]));
