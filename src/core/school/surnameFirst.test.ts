import { expect, it } from "vitest";
import { surnameFirst } from "./surnameFirst";

it("lists pupils by surname, also those with two first names", () => {
  const names = ["Ewa Łoś", "Ola Nowak · 5a", "Jan Piotr Lis", "Wanda", "Iga Lis (druga grupa)"];
  expect(surnameFirst(names.map((name) => ({ name }))).map(({ name }) => name)).toEqual([
    "Lis Iga (druga grupa)",
    "Lis Jan Piotr",
    "Łoś Ewa",
    "Nowak Ola · 5a",
    "Wanda",
  ]);
});
