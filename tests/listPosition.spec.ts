import type { Person } from "../tools/localSchool";
import { settled } from "../tools/settled";
import { disruptRequests, expect, phoneSize, test } from "./school";

/** The addresses of lists, each with the selector of its entries. */
const lists: Partial<Record<Person, Record<string, string>>> = {
  parent: {
    messages: ".thread",
    notifications: ".notice-card",
    planner: ".plan-day.shown > :not(header)",
    consultations: ".consultation",
    wzory: ".template-grid > button",
    gradebook: "tbody tr",
    grades: "tbody tr",
    clubs: ".clubs > li",
    trips: ".trip",
    centrum: ".module",
    "szukaj?q=oceny": ".search-results > li",
  },
  teacher: {
    planner: ".plan-day.shown > :not(header)",
    notifications: ".notice-card",
    "attendance-session": "tbody tr",
    attendance: "tbody tr",
    operations: ".task",
    exams: ".exam-row",
    kartki: ".sheet-row",
    "wzory?q=zgoda": ".template-row",
  },
  director: {
    // The record list with the most actions, and the one with the longest name.
    attendance: "tbody tr",
    specialist: "tbody tr",
    notifications: ".notice-card",
    operations: ".task",
    clubs: ".clubs > li",
    review: "li:has(.avatar)",
    users: "tbody tr",
    classes: ".class-pupils > li",
  },
};

for (const [person, screens] of Object.entries(lists) as [Person, Record<string, string>][]) {
  test(`on a ${person}'s phone every list starts in the upper third of the screen`, async ({
    openAs,
  }) => {
    const page = await openAs(person, "/app");
    await page.setViewportSize(phoneSize);
    for (const [address, entry] of Object.entries(screens)) {
      await page.goto(`/app/${address}`);
      const first = page.locator(entry).filter({ visible: true }).first();
      await first.waitFor();
      await expect
        .poll(async () => (await first.boundingBox())?.y, address)
        .toBeLessThanOrEqual(phoneSize.height / 3);
    }
  });
}

test("a list that loads while the user scrolls does not jump to its end", async ({
  page,
  signIn,
}) => {
  await signIn(page, "parent");
  await page.setViewportSize(phoneSize);
  const release = await disruptRequests(page, "/records/grades", "delayed request");
  await page.goto("/app/grades");
  await page.locator(".workspace .loading").waitFor();
  await page.mouse.move(200, 400);
  await page.mouse.wheel(0, 160);
  await expect.poll(() => page.evaluate(() => scrollY)).toBeGreaterThan(100);
  await release();
  await settled(page);
  await expect(page.locator("tbody tr").first()).toBeInViewport();
});
