import { expect, menu, press, signInWithPassword, test } from "./school";

test("a teacher can save a lesson in the oldest supported browser", async ({ page }) => {
  await page.addInitScript(() => {
    const missing: [object, string[]][] = [
      [AbortSignal, ["any"]],
      [URL, ["canParse"]],
      [Element.prototype, ["checkVisibility"]],
      [HTMLElement.prototype, ["popover", "showPopover", "hidePopover", "togglePopover"]],
    ];
    for (const [owner, names] of missing) {
      for (const name of names) Reflect.deleteProperty(owner, name);
    }
    const { matches } = Element.prototype;
    Object.defineProperty(Element.prototype, "matches", {
      value(selector: string) {
        if (selector.includes(":popover-open")) throw new DOMException("unknown", "SyntaxError");
        return matches.call(this, selector);
      },
    });
  });
  await page.goto("/logowanie");
  await signInWithPassword(page, "teacher");
  await menu(page).getByText("Dziennik lekcyjny").click();
  await press(page, "Dodaj lekcję");
  await page.getByLabel("Temat").fill("Ułamki z pizzy");
  await press(page, "Zapisz wpis");
  await expect(page.getByText("Wpis został zapisany.")).toBeInViewport();
  await expect(
    page.getByRole("main").getByText("Ułamki z pizzy"),
    "the list also loads",
  ).toBeVisible();
});
