import type { Page } from "@playwright/test";

const roles = ["button", "link", "tab", "menuitem", "checkbox", "radio"] as const;
/** The menu's links have the same names as many controls on the screens, so the menu comes last. */
const areas = ["dialog:modal *", "main *", "*"];

/**
 * Presses the first control with this name, or else the text itself. Looks first in the dialog,
 * then on the screen, then in the rest of the page.
 */
export async function pressByName(page: Page, name: string): Promise<void> {
  const control = roles
    .map((role) => page.getByRole(role, { name }))
    .reduce((all, one) => all.or(one));
  for (const target of [control, page.getByText(name)]) {
    for (const area of areas) {
      const matches = target.and(page.locator(area)).filter({ visible: true });
      if (await matches.count()) return matches.first().click();
    }
  }
  throw new Error(`${page.url()} shows nothing named "${name}".`);
}
