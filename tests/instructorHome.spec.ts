import type { InstructorDashboardData } from "../src/dashboards/instructor/instructorDashboard";
import { disruptRequests, expect, test } from "./school";

const meeting = { clubId: "1", start: "14:45", end: "16:15", title: "Szachy", participants: 9 };

const dashboard: InstructorDashboardData = {
  today: "2026-12-08",
  clubs: [],
  sessions: [
    { ...meeting, day: "2026-12-08", cancelled: true },
    { ...meeting, day: "2026-12-15", cancelled: false, room: "12" },
  ],
  toMark: [{ clubId: "1", day: "2026-12-08", title: "Szachy" }],
  notifications: ["/app/clubs?open=1", "https://example.com", "/logowanie", "/app"].map(
    (link, index) => ({ id: `${index}`, title: `Wieść ${index}`, body: "", link }),
  ),
};

test("an instructor sees the next club meetings, also after a failed load", async ({
  page,
  signIn,
}) => {
  await signIn(page, "instructor");
  const endFailure = await disruptRequests(page, "/dashboard/instructor", 500);
  await page.goto("/app");
  await expect(page.getByRole("alert")).toBeVisible();
  await endFailure();
  await page.route("**/dashboard/instructor", (route) => route.fulfill({ json: dashboard }));
  await page.getByRole("button", { name: "Spróbuj ponownie" }).click();

  await expect(page.getByRole("heading", { name: "Dzień dobry, Kacper!" })).toBeVisible();
  const nextMeeting = page.locator("section", { hasText: "Najbliższe zajęcia" });
  await expect(nextMeeting).toContainText("Szachy · wtorek, 15 grudnia, 14:45–16:15 · sala 12");
  const plan = page.locator("section", { hasText: "Plan na dwa tygodnie" });
  await expect(plan.getByRole("listitem").first()).toContainText("Odwołane");
  const links = page
    .locator("section", { hasText: "Wieść 0" })
    .getByRole("link", { name: "Otwórz" });
  const paths = await links.evaluateAll((all) => all.map((link) => link.getAttribute("href")));
  const inbox = "/app/notifications";
  expect(paths, "links out of the application lead to the notifications").toEqual([
    "/app/clubs?open=1",
    inbox,
    inbox,
    "/app",
  ]);
});
