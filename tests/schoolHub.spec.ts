import { expect, test } from "./school";

test("a counsellor begins the day with what waits, and goes on when it can't be told", async ({
  openAs,
}) => {
  const counsellor = await openAs("counselor", "/app");
  await expect(counsellor.getByRole("heading", { name: "Dzień dobry, Lidia" })).toBeVisible();
  const absences = counsellor.locator("section", { hasText: "Frekwencja i usprawiedliwienia" });
  await expect(absences.getByRole("listitem")).toHaveCount(6);

  const overview = "**/api/v1/school/overview";
  await counsellor.route(overview, (route) => route.fulfill({ status: 500, json: {} }));
  await counsellor.getByRole("button", { name: "Odśwież" }).click();
  await expect(counsellor.getByRole("alert")).toBeVisible();
  await expect(absences).toHaveCount(0);
  await expect(counsellor.getByText("—")).toHaveCount(4);
  await counsellor.unroute(overview);
  await counsellor.getByRole("button", { name: "Odśwież" }).click();
  await expect(absences).toBeVisible();
  await expect(counsellor.getByRole("alert")).toHaveCount(0);
});
