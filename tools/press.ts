import type { Page } from "@playwright/test";

const roles = ["button", "link", "tab", "menuitem", "checkbox", "radio"] as const;

/** Presses the first control of that name, or else the text itself. */
export async function press(page: Page, name: string): Promise<void> {
  const control = roles
    .map((role) => page.getByRole(role, { name }))
    .reduce((all, one) => all.or(one))
    .filter({ visible: true });
  const found = (await control.count()) ? control : page.getByText(name).filter({ visible: true });
  await found.first().click();
}
