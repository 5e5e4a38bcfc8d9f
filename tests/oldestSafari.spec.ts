import { removeNewerFeatures } from "./removeNewerFeatures";
import { expect, menu, press, signInWithPassword, test } from "./school";

test.beforeEach(async ({ page }) => {
  await removeNewerFeatures(page);
  await page.addInitScript(() => {
    const { matches } = Element.prototype;
    Object.defineProperty(Element.prototype, "matches", {
      value(selector: string) {
        if (selector.includes(":popover-open")) throw new DOMException("unknown", "SyntaxError");
        return matches.call(this, selector);
      },
    });
  });
});

test("a teacher can save a lesson in the oldest supported browser", async ({ page }) => {
  await page.goto("/logowanie");
  await signInWithPassword(page, "teacher");
  await menu(page).getByText("Dziennik lekcyjny").click();
  await press(page, "Dodaj lekcję");
  await page.getByLabel("Temat").fill("Ułamki z pizzy");
  await page.getByLabel("Przedmiot").selectOption("Matematyka");
  await press(page, "Zapisz wpis");
  await expect(page.getByText("Wpis został zapisany.")).toBeInViewport();
  await expect(
    page.getByRole("main").getByText("Ułamki z pizzy"),
    "the list also loads",
  ).toBeVisible();
});

test("a pupil can open an exam from the list there", async ({ page, signIn }) => {
  await signIn(page, "student");
  await page.goto("/app/exams");
  await page.getByRole("button", { name: "Otwórz sprawdzian" }).first().click();
  await expect(page.getByRole("button", { name: "Rozpocznij sprawdzian" })).toBeVisible();
});
