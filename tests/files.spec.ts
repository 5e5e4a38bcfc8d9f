import { readFile } from "node:fs/promises";
import { expect, test } from "./school";

test("a document is saved under its name, and a failure is told", async ({ openAs }) => {
  const page = await openAs("teacher", "/app/materials");
  await page.getByRole("row").getByText("Otwórz").first().click();
  const save = page.getByRole("button", { name: "PDF", exact: true });

  const [file] = await Promise.all([page.waitForEvent("download"), save.click()]);
  expect(file.suggestedFilename()).toBe("VovazEzozer-material.pdf");
  expect((await readFile(await file.path())).toString("latin1", 0, 5)).toBe("%PDF-");

  await page.context().setOffline(true);
  await save.click();
  await expect(page.getByRole("dialog").getByRole("alert")).toHaveText(/Jesteś offline/);
});
