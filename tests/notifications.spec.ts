import { randomUUID } from "node:crypto";
import type { Page } from "@playwright/test";
import { notificationsIn } from "../service/communication/notifications";
import { demoSignIn, type LocalSchool, type Person } from "../tools/localSchool";
import { disruptRequests, expect, phoneSize, press, test } from "./school";

test.use({ ownSchool: true });

const card = (page: Page, title: string) => page.getByRole("article", { name: title, exact: true });
const cards = (page: Page) => page.getByRole("main").getByRole("article");
const summary = (page: Page) => page.getByText(/informacji · /);

const newNotifications = (page: Page) => page.getByRole("region", { name: "Nowe powiadomienia" });

/** Sends an announcement to the whole school, with these checkboxes ticked. */
async function publish(page: Page, title: string, priority: string, ...boxes: string[]) {
  await press(page, "Komunikat do całej szkoły");
  await page.getByLabel("Tytuł").fill(title);
  await page.getByLabel("Odbiorcy").selectOption("Cała społeczność szkoły");
  await page.getByLabel("Priorytet").selectOption(priority);
  await page.getByLabel("Treść").fill("Szczegóły na tablicy ogłoszeń.");
  for (const box of boxes) await page.getByLabel(box).check();
  await press(page, "Opublikuj komunikat");
}

/** Replaces a person's notifications with these unread ones, the last one on top. */
function fillInbox({ store }: LocalSchool, person: Person, titles: string[]) {
  const school = store.people.schoolByCode(demoSignIn.schoolCode);
  const user = school && store.people.userByEmail(school.id, demoSignIn.email(person));
  if (!school || !user) throw new Error(`The school has no ${person}.`);
  const inbox = notificationsIn(store);
  for (const entry of inbox.list(school.id, user.id)) inbox.remove(school.id, entry.id);
  for (const title of titles) {
    const id = randomUUID();
    inbox.add(
      school.id,
      user.id,
      {
        id,
        title,
        body: "",
        link: "/app/grades",
        category: "journal",
        priority: "",
        createdAt: "2026-12-01T08:00:00Z",
        readAt: "",
        archivedAt: "",
      },
      id,
    );
  }
}

test("notifications can be read, archived, filtered and searched", async ({ openAs, school }) => {
  fillInbox(
    school,
    "parent",
    Array.from({ length: 31 }, (_, index) => `Wpis ${index + 1}`),
  );
  const page = await openAs("parent", "/app/notifications");
  await expect(summary(page)).toHaveText("31 informacji · Twoja skrzynka");

  await test.step("archiving the only entry of the last page shows the page before it", async () => {
    await press(page, "Następne");
    await expect(cards(page)).toHaveCount(1);
    await card(page, "Wpis 1").getByRole("button", { name: "Do archiwum" }).click();
    await expect(cards(page)).toHaveCount(30);
    await expect(page.getByText("Strona 1")).toBeVisible();
  });

  await test.step("after archiving, focus moves to the next entry", async () => {
    await card(page, "Wpis 30").getByRole("button", { name: "Do archiwum" }).focus();
    await page.keyboard.press("Enter");
    await expect(card(page, "Wpis 30")).toHaveCount(0);
    await expect(card(page, "Wpis 29")).toBeFocused();
  });

  await test.step("a notification that arrives before the user confirms stays unread", async () => {
    await press(page, "Przeczytaj wszystkie pasujące");
    await expect(page.getByRole("dialog")).toContainText("Oznaczysz 29 nieprzeczytanych");
    await expect(page.getByRole("dialog"), "a second Enter must not confirm").toBeFocused();
    const director = await openAs("director", "/app/notifications");
    await publish(director, "Próbny alarm", "Pilny");
    await expect(newNotifications(page)).toContainText("Pilne: Próbny alarm");
    await press(page, "Potwierdź odczyt");
    await expect(page.getByText("1 do przeczytania")).toBeVisible();
    await expect(card(page, "Próbny alarm")).toContainText("Nowe");
  });

  await test.step("filters and search", async () => {
    await press(page, "Tylko pilne");
    await expect(cards(page)).toHaveCount(1);
    await press(page, "Tylko pilne");
    await press(page, "Archiwum");
    await expect(summary(page)).toHaveText("2 informacji · archiwum");
    await page.getByLabel("Szukaj powiadomień").fill("nie ma");
    await expect(page.getByText("Brak pasujących informacji")).toBeVisible();
    await page.getByLabel("Szukaj powiadomień").fill("wpis 30");
    await card(page, "Wpis 30").getByRole("button", { name: "Przywróć" }).click();
    await expect(cards(page)).toHaveCount(0);
    await expect(page.getByText("Brak pasujących informacji").locator("..")).toBeFocused();
  });

  await test.step("an entry opens its record", async () => {
    await page.getByRole("button", { name: "Nieprzeczytane" }).click();
    await page.getByLabel("Szukaj powiadomień").fill("");
    await press(page, "Próbny alarm");
    await expect(page.getByRole("dialog", { name: "Próbny alarm" })).toBeVisible();
    await page.goBack();
    await expect(page.getByRole("button", { name: "Nieprzeczytane" })).toHaveAttribute(
      "aria-pressed",
      "true",
    );
  });
});

test("notification settings are saved", async ({ openAs }) => {
  const page = await openAs("parent", "/app/notifications");
  const open = () => press(page, "Ustawienia powiadomień");
  await open();
  await page.getByLabel("Życie szkoły").uncheck();
  await page.getByLabel("Od", { exact: true }).fill("22:00");
  await page.getByLabel("Do", { exact: true }).fill("06:30");
  await press(page, "Zapisz ustawienia");
  await expect(page.getByRole("dialog")).toHaveCount(0);
  const opener = page.getByRole("button", { name: "Ustawienia powiadomień" });
  await expect(
    opener,
    "focus returns to the button, although it was disabled during loading",
  ).toBeFocused();
  await open();
  await expect(page.getByLabel("Życie szkoły")).not.toBeChecked();
  await expect(page.getByLabel("Wiadomości")).toBeChecked();
  await expect(page.getByLabel("Do", { exact: true })).toHaveValue("06:30");

  await test.step("settings that were saved on another device are offered", async () => {
    const phone = await openAs("parent", "/app/notifications");
    await press(phone, "Ustawienia powiadomień");
    await phone.getByLabel("Od", { exact: true }).fill("21:00");
    await phone.getByLabel("Wiadomości").uncheck();
    await press(phone, "Zapisz ustawienia");
    await expect(phone.getByRole("dialog")).toHaveCount(0);

    await page.getByLabel("Od", { exact: true }).fill("23:00");
    await press(page, "Zapisz ustawienia");
    await expect(page.getByRole("alert")).toContainText("na innym urządzeniu");
    await page.keyboard.press("Escape");
    await open();
    await expect(page.getByLabel("Wiadomości")).not.toBeChecked();
    await expect(page.getByLabel("Od", { exact: true })).toHaveValue("23:00");
    await press(page, "Treść ze szkoły");
    await expect(page.getByLabel("Od", { exact: true })).toHaveValue("21:00");
    await press(page, "Zapisz ustawienia");
    await expect(page.getByRole("dialog")).toHaveCount(0);
  });
});

test("a head publishes an announcement and sees who has confirmed reading it", async ({
  openAs,
}) => {
  const director = await openAs("director", "/app/notifications");
  const parent = await openAs("parent", "/app/grades");
  await parent.setViewportSize(phoneSize);
  const endDisruption = await disruptRequests(director, "/records/announcements", "lost response");
  // The notification disappears after some seconds, so the parent opens it as soon as it arrives.
  const opening = newNotifications(parent).getByRole("button", { name: "Otwórz" }).click();
  await publish(director, "Lekcje od 9:40", "Ważny", "Poproś o potwierdzenie przeczytania");
  const warning = "Treść mogła jednak dotrzeć.";
  await expect(director.getByRole("alert")).toContainText("Nie udało się połączyć.");
  await expect(director.getByRole("alert")).toContainText(warning);
  await endDisruption();
  await director.reload();
  await press(director, "Komunikat do całej szkoły");
  await expect(
    director.getByText(warning),
    "the warning remains, since a changed text would become a second announcement",
  ).toBeVisible();
  await press(director, "Opublikuj komunikat");
  await expect(director.getByText("Komunikat został opublikowany.")).toBeVisible();

  const row = director.getByRole("listitem").filter({ hasText: "Lekcje od 9:40" });
  await expect(row, "published once").toHaveCount(1);
  await expect(row).toContainText("Potwierdziło 0 z");
  await opening;
  await press(parent, "Potwierdzam przeczytanie");
  await expect(parent.getByRole("dialog")).toContainText("Potwierdzono przeczytanie · ");

  await expect(row).toContainText("Potwierdziło 1 z");
  await row.getByRole("button", { name: "Szczegóły" }).click();
  const people = director.getByRole("dialog").getByRole("listitem");
  await expect(people.filter({ hasText: "Agnieszka Skowronek" })).toContainText("Potwierdzono");
  await expect(people.filter({ hasText: "Marta Poranek" })).toContainText("Oczekuje");
});
