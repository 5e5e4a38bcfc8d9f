import { readFile } from "node:fs/promises";
import { expect, test } from "./school";

test("a PDF is saved under its name, and a failure shows an error", async ({ openAs }) => {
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

test("a click anywhere on a link to an exported file downloads it", async ({ openAs }) => {
  const page = await openAs("teacher", "/app/materials");
  await page.getByRole("row").getByText("Otwórz").first().click();
  const [request] = await Promise.all([
    page.waitForRequest(/\/export\//),
    page.waitForEvent("download"),
    page.getByRole("button", { name: "PDF", exact: true }).click(),
  ]);
  const { pathname } = new URL(request.url());
  await page.evaluate((path) => {
    document
      .querySelector("dialog")
      ?.insertAdjacentHTML("beforeend", `<a href="${path}?lang=pl"><b>Raport</b></a>`);
  }, pathname);

  const download = page.waitForEvent("download");
  await page.getByText("Raport", { exact: true }).click();
  const fileName = `VovazEzozer-${pathname.split("/").at(-1)}`;
  expect((await download).suggestedFilename()).toBe(fileName);

  await page.context().setOffline(true);
  const alert = page.waitForEvent("dialog");
  await page.getByText("Raport", { exact: true }).click({ noWaitAfter: true });
  expect((await alert).message()).toMatch(/Jesteś offline/);
  await (await alert).dismiss();
});
