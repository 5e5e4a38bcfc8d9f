/*
 * Checks what a parent's reports page shows and what its button downloads.
 */
import { expect, test } from "./school";

test("a parent reads the attendance summary and downloads the report", async ({ openAs }) => {
  const parent = await openAs("parent", "/app/reports");
  await expect(parent.getByText(/\d+ z \d+ zarejestrowanych zajęć/)).toBeVisible();
  await expect(parent.getByText("Jak uczą się Twoje klasy?")).toHaveCount(0);
  // The wait starts before the click, since a download that began earlier would be missed.
  const report = parent.waitForEvent("download");
  await parent.getByRole("button", { name: "Raport PDF" }).click();
  expect((await report).suggestedFilename()).toBe("VovazEzozer-raport.pdf");
});
