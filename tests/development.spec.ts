import { disruptRequests, expect, phoneSize, signalSchoolChange, test } from "./school";

test("a parent switches between the children's progress reports and downloads one", async ({
  openAs,
}) => {
  const page = await openAs("parent", "/app/progress");
  const pupil = page.getByRole("combobox", { name: "Uczeń" });
  await expect(pupil).toBeEnabled();
  const [first = "", second = ""] = await pupil.locator("option").allTextContents();
  const headingOf = (name: string) => page.getByRole("heading", { name, exact: true });
  await expect(headingOf(first)).toBeVisible();

  await pupil.selectOption(second);
  await expect(headingOf(second)).toBeVisible();
  await expect(page).toHaveURL(/progress\?student=[\w-]+$/);
  await page.getByRole("combobox", { name: "Okres" }).selectOption("Ostatnie 4 tygodni");
  await expect(page.getByRole("columnheader", { name: /^Od / })).toHaveCount(4);

  const download = page.waitForEvent("download");
  await page.getByRole("button", { name: "Pobierz raport PDF" }).click();
  expect((await download).suggestedFilename()).toBe("VovazEzozer-rozwoj-ucznia.pdf");

  await page.goBack();
  await expect(headingOf(first)).toBeVisible();
});

test("a progress report stays visible while it reloads and after a failed reload", async ({
  openAs,
}) => {
  const page = await openAs("student", "/app/progress");
  const strengths = page.getByRole("heading", { name: "Mocne strony" });
  await expect(strengths).toBeVisible();
  await expect(page.getByRole("combobox", { name: "Uczeń" })).toBeDisabled();

  const path = new URL(
    await page.evaluate(
      () =>
        performance
          .getEntriesByType("resource")
          .map(({ name }) => name)
          .find((name) => name.includes("/student-progress/")) ?? "",
    ),
  ).pathname.replace("/api/v1", "");
  const endDisruption = await disruptRequests(page, path, "delayed request");
  await signalSchoolChange(page);
  const reload = page.getByRole("button", { name: "Odśwież" });
  await expect(reload).toHaveAttribute("aria-busy", "true");
  await expect(strengths).toBeVisible();
  await endDisruption();
  await expect(reload).toHaveAttribute("aria-busy", "false");

  const endFailure = await disruptRequests(page, path, 500);
  await reload.click();
  await expect(page.getByRole("alert")).toBeVisible();
  await expect(strengths).toBeVisible();
  await endFailure();
  await reload.click();
  await expect(page.getByRole("alert")).toHaveCount(0);
});

test("on a phone, an English progress report first shows the latest weeks", async ({
  page,
  signIn,
}) => {
  await page.setViewportSize(phoneSize);
  await signIn(page, "parent");
  await page.goto("/en/app/progress");
  const hidden = () =>
    page
      .getByRole("region", { name: "Grades by subject and week" })
      .evaluate(({ scrollLeft, scrollWidth, clientWidth }) => ({
        earlier: scrollLeft > 0,
        later: scrollWidth - clientWidth - scrollLeft > 1,
      }));
  await expect.poll(hidden).toEqual({ earlier: true, later: false });
});
