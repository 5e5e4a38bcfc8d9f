import { codeAt, codeStep } from "../service/auth/oneTimeCode";
import { hashSecret } from "../service/auth/secrets";
import { linkMailedTo } from "../service/testing/linkMailedTo";
import { findOrCreateOwner } from "../service/testing/spaceOwners";
import type { LocalSchool } from "../tools/localSchool";
import { disruptRequests, expect, press, signalSchoolChange, test, waitUntilLive } from "./school";

test.use({ ownSchool: true });

const password = "jesienne-liscie-2026";

/** The owner of a family's space, with a known password. */
function ownerOf({ store }: LocalSchool) {
  const owner = { ...findOrCreateOwner(store, "own_parent"), passwordHash: hashSecret(password) };
  store.people.saveUser(owner);
  return { ...owner, code: store.people.school(owner.schoolId)?.code ?? "" };
}

test("an owner deletes the account, sees the last day to cancel this, and cancels it with the mailed link", async ({
  openAs,
  school,
}) => {
  const owner = ownerOf(school);
  const page = await openAs("own_parent", "/en/app/profile");
  await expect(page.getByText("Up to date")).toBeVisible();
  await press(page, "Delete account");
  await page.getByLabel("Password", { exact: true }).last().fill(password);
  await page.getByLabel("I understand that the account").check();
  await press(page, "Switch off and delete the account");

  const dialog = page.getByRole("dialog", { name: "Your account is switched off" });
  // The tests' clock always starts on 10 December, and the deletion follows 14 days later.
  await expect(dialog).toContainText("24 December 2026");
  // The session has ended, but neither a reload of the data nor a return to the tab may close the
  // dialog.
  await signalSchoolChange(page);
  await page.evaluate(() => document.dispatchEvent(new Event("visibilitychange")));
  await page.waitForLoadState("networkidle");
  await expect(dialog).toBeVisible();
  await page.keyboard.press("Escape");
  await expect(page).toHaveURL(/\/en\/usuwanie-konta\?zaplanowano=1$/);
  await expect(page.getByText("Until then you can cancel the deletion below")).toBeVisible();

  const { pathname, search } = linkMailedTo(school.store, owner.email);
  expect(pathname).toBe("/en/usuwanie-konta");
  await page.goto(pathname + search);
  await press(page, "Keep my account");
  await expect(page.getByText(`Sign-in code: ${owner.code}`)).toBeVisible();
  await expect(page).toHaveURL(/\/en\/usuwanie-konta$/);
  expect(school.store.people.usersOf(owner.schoolId).every(({ active }) => active)).toBe(true);
});

test("an owner cancels the deletion with the school code and password instead of the mailed link", async ({
  openAs,
  school,
}) => {
  const { code, email } = ownerOf(school);
  const page = await openAs("own_parent", "/app/profile");
  await waitUntilLive(page);
  await press(page, "Usuń konto");
  await page.getByLabel("Hasło", { exact: true }).last().fill("nie-to-haslo-2026");
  await page.getByLabel("Rozumiem, że konto").check();
  await press(page, "Wyłącz i usuń konto");
  await expect(page.getByText("Nieprawidłowe hasło.").last()).toBeVisible();
  await page.getByLabel("Hasło", { exact: true }).last().fill(password);
  await disruptRequests(page, "/account-deletion", "lost response");
  await press(page, "Wyłącz i usuń konto");
  await expect(page.getByRole("dialog")).toContainText("24 grudnia 2026");
  await page.getByRole("dialog").getByRole("button", { name: "Zakończ" }).click();

  const notice = page.getByText("Konto zostało wyłączone.");
  await expect(notice).toBeVisible();
  await page.getByLabel("Kod szkoły lub konta").fill(code);
  await page.getByLabel("E-mail").fill(email);
  await page.getByLabel("Hasło").fill(password);
  await press(page, "Anuluj usunięcie konta");
  await expect(page.getByText("Konto znów działa")).toBeVisible();
  await expect(notice).toBeHidden();
  await expect(page).toHaveURL(/\/usuwanie-konta$/);
});

test("deleting an account requires the authenticator code and confirmation about a renewing subscription", async ({
  openAs,
  school,
}) => {
  const { code, ...owner } = ownerOf(school);
  const mfaSecret = "GEZDGNBVGY3TQOJQGEZDGNBVGY3TQOJQ";
  school.store.people.saveUser({ ...owner, mfaSecret });
  const page = await openAs("own_parent", "/app/profile");
  await page.route("**/api/v1/account-deletion", (route) => {
    const body = route.request().postDataJSON();
    if (!body || body.subscriptionAcknowledged) return route.continue();
    const refusal = { error: "Masz aktywny abonament.", code: "SUBSCRIPTION_ACTIVE" };
    return route.fulfill({ status: 409, json: refusal });
  });
  const renewalStopped = page.getByLabel("Odnawianie abonamentu jest wyłączone");

  await press(page, "Usuń konto");
  await expect(renewalStopped).toBeHidden();
  await page.getByLabel("Hasło", { exact: true }).last().fill(password);
  await page.getByLabel("Kod z aplikacji").fill(codeAt(mfaSecret, codeStep()));
  await page.getByLabel("Rozumiem, że konto").check();
  await press(page, "Wyłącz i usuń konto");
  await renewalStopped.check();
  await press(page, "Wyłącz i usuń konto");
  await page.getByRole("dialog").getByRole("button", { name: "Zakończ" }).click();

  await page.getByLabel("Kod szkoły lub konta").fill(code);
  await page.getByLabel("E-mail").fill(owner.email);
  await page.getByLabel("Hasło").fill(password);
  await press(page, "Anuluj usunięcie konta");
  // Each code works only once, so use the next one.
  await page.getByLabel("Kod z aplikacji").fill(codeAt(mfaSecret, codeStep() + 1));
  await press(page, "Anuluj usunięcie konta");
  await expect(page.getByText("Konto znów działa")).toBeVisible();
});

test("a parent requests the deletion of the account, and the head rejects it with a reason", async ({
  openAs,
}) => {
  const parent = await openAs("parent", "/app/profile");
  await waitUntilLive(parent);
  const request = async () => {
    await press(parent, "Złóż wniosek o usunięcie konta");
    await parent.getByLabel("Hasło", { exact: true }).last().fill("demo-szkola-2026");
    await parent.getByLabel("Rozumiem, że wniosek").check();
    await press(parent, "Wyślij wniosek");
    await expect(parent.getByText("Status wniosku: Oczekuje na decyzję")).toBeVisible();
  };
  await request();
  await expect(
    parent.locator("#usuwanie-konta"),
    "a second Enter must not withdraw the request",
  ).toBeFocused();

  const head = await openAs("director", "/app/notifications");
  await press(head, "Wniosek o usunięcie konta");
  await expect(head.getByRole("button", { name: "Odrzuć" })).toBeInViewport();
  await press(head, "Odrzuć");
  await head.getByLabel("Uzasadnienie").fill("   ");
  await press(head, "Odrzuć wniosek");
  await expect(head.getByRole("alert")).toHaveText("Uzupełnij uzasadnienie.");
  await head.getByLabel("Uzasadnienie").fill("Zapraszam na rozmowę.");
  await disruptRequests(head, /\/account-deletion\/requests\/.+/, "lost response");
  await press(head, "Odrzuć wniosek");
  await expect(head.getByText("Ten wniosek jest już rozpatrzony.")).toBeVisible();
  await expect(head.getByText("Ostatnie decyzje (1)")).toBeVisible();
  await expect(head.getByRole("dialog")).toHaveCount(0);
  await expect(head.locator("#wnioski-usuniecia"), "not a device in another card").toBeFocused();

  await expect(parent.getByText("Zapraszam na rozmowę."), "without a reload").toBeVisible();

  await request();
  await expect(head.getByRole("button", { name: "Odrzuć" })).toBeVisible();
  await press(parent, "Wycofaj wniosek");
  await expect(head.getByText("Brak oczekujących wniosków.")).toBeVisible();
});
