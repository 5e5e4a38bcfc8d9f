/*
 * Brings showcase screens into a telling state before their picture is taken, by filling fields
 * and pressing controls as a user would. `takeScreen` looks up the function by screen id once the
 * page has settled; a screen without an entry is pictured as it loads. Controls are found by their
 * Polish texts, so a changed label must be changed here, too.
 */
import type { Page } from "@playwright/test";
import { pressByName } from "../pressByName";
import { settled } from "../settled";

/** Presses controls by name, one after another, each once the screen has stopped changing. */
async function pressAll(page: Page, ...names: string[]): Promise<void> {
  for (const name of names) {
    // This throws at once if nothing has the name, so whatever the previous press opens must
    // already be shown.
    await pressByName(page, name);
    await settled(page);
  }
}

const worksheet = [
  "Babcia kroi szarlotkę na 8 równych kawałków. Zjadacie 3 z nich. Jaka część ciasta została?",
  "Narysuj szarlotkę i zamaluj to, co zjedliście.",
  "Zapisz działanie, które pasuje do rysunku. Możesz liczyć po swojemu.",
  "Pizza ma 6 kawałków, a w pudełku zostały 2. Ile zjedliście? Czy da się to zapisać krócej?",
  "Dokończ: „Ułamek mówi mi, że…”",
];

const questions = [
  "Mam porównać ułamki 3/4 i 2/3. Nie wiem, od czego zacząć.",
  "Wyszły mi cztery części.",
  "Więcej niż połowa, bo trzy z czterech są zamalowane.",
];

/** By screen id: functions that bring the screen into the state that best shows its purpose. */
export const prepareScreen: Partial<Record<string, (page: Page) => Promise<void>>> = {
  async "t-lab"(page) {
    await pressAll(page, "Karta pracy", "Dalej: mój pomysł");
    await page.getByLabel("Tytuł materiału").fill("Ułamki przy babcinej szarlotce");
    // The first text goes into the first text area, and so on, so the worksheet needs at least
    // five.
    for (const [index, text] of worksheet.entries())
      await page.locator(".lab-parts textarea").nth(index).fill(text);
    // Filling scrolls to the lower fields, but the picture shows only the visible part of the
    // page.
    await page.evaluate(() => scrollTo({ top: 0, behavior: "instant" }));
  },
  async "t-gradebook"(page) {
    await page.getByLabel("Przedmiot").selectOption("Matematyka");
    // In all pictures, today is 10 December 2026.
    await page.getByLabel("Od", { exact: true }).fill("2026-09-01");
    // Without `exact`, such a short text would match every label that contains it.
    await page.getByLabel("Do", { exact: true }).fill("2026-12-10");
  },
  async "s-ai"(page) {
    // Each question waits until the screen has settled after the one before, so the conversation
    // keeps this order.
    for (const question of questions) {
      await page.getByLabel("Twoje pytanie").fill(question);
      await pressAll(page, "Zapytaj Veltę");
    }
  },
  "p-start": (page) => pressAll(page, "Antoni"),
  "p-messages": (page) => pressAll(page, "Antek i ułamki"),
  async "d-years"(page) {
    const years = page.getByLabel("Rok szkolny", { exact: true });
    // The text is only part of the option's label, which `selectOption` would need in full, so
    // select by value.
    const closed = await years.locator("option", { hasText: "Zamknięty" }).getAttribute("value");
    await years.selectOption(closed);
    await settled(page);
    await pressAll(page, "Rejestr dokumentów");
  },
};
