import type { Page } from "@playwright/test";

const roles = ["button", "link", "tab", "menuitem", "checkbox", "radio"] as const;
/** The menu's links are named like much that stands in the screens. */
const places = ["dialog:modal *", "main *", "*"];

/** Presses the first control of that name, or else the text itself: in a dialog, the screen, its frame. */
export async function press(page: Page, name: string): Promise<void> {
  const control = roles
    .map((role) => page.getByRole(role, { name }))
    .reduce((all, one) => all.or(one));
  for (const found of [control, page.getByText(name)]) {
    for (const place of places) {
      const shown = found.and(page.locator(place)).filter({ visible: true });
      if (await shown.count()) return shown.first().click();
    }
  }
  throw new Error(`${page.url()} shows nothing named "${name}".`);
}
