import type { Page } from "@playwright/test";
import { startPhone } from "./phone";
import { expect, phoneSize, press, test } from "./school";

const command = (page: Page) => page.getByLabel("Twoje polecenie");

test("a teacher opens screens by typing commands", async ({ openAs }) => {
  const page = await openAs("teacher", "/app/messages");
  const typeCommand = async (text: string) => {
    await press(page, "Polecenia głosowe");
    await command(page).fill(text);
  };

  await typeCommand("Wyślij wiadomość");
  await expect(page.getByText("Nie rozpoznaję tego polecenia.")).toBeVisible();
  await expect(page.getByRole("button", { name: "Wykonaj" })).toHaveCount(0);
  await press(page, "Zamknij");
  await press(page, "Polecenia głosowe");
  await expect(command(page), "the unfinished command is kept").toHaveValue("Wyślij wiadomość");

  await command(page).fill("pokaż oceny");
  await press(page, "Wykonaj");
  await expect(page).toHaveURL("/app/grades");

  await typeCommand("znajdź Skowronek");
  await press(page, "Wykonaj");
  await expect(page).toHaveURL("/app/szukaj?q=Skowronek");
  await expect(page.getByRole("main").getByText("Antoni Skowronek")).toBeVisible();

  await typeCommand("Przygotuj kartkówkę dla klasy 5A z ułamków");
  await press(page, "Wykonaj");
  await expect(page).toHaveURL("/app/ai");
  await expect(page.getByRole("main").getByText("Przygotuj kartkówkę dla klasy 5A")).toBeVisible();

  await press(page, "Polecenia głosowe");
  await expect(command(page)).toHaveValue("");
});

test("on a phone commands can be spoken, and stopping cancels the recording", async ({
  page,
  school,
}) => {
  const capabilities = {
    available: true,
    offline: true,
    polishReady: true,
    languageStatus: "ready",
  };
  const phone = await startPhone(page, school, {
    capabilities: {
      ...capabilities,
      polishReady: false,
      languageStatus: "missing",
      canDownload: true,
    },
    requestPolishModel: "Brak miejsca na urządzeniu",
  });
  await page.setViewportSize(phoneSize);
  await phone.signIn("teacher");
  await page.goto("/app/messages");
  await press(page, "Polecenia głosowe");
  await expect(page.getByText("Pakiet wymaga pobrania.")).toBeVisible();
  await expect(page.getByRole("button", { name: "Naciśnij i powiedz" })).toHaveCount(0);
  await press(page, "Poproś system o polski pakiet");
  await expect(page.getByRole("alert")).toHaveText("Brak miejsca na urządzeniu");
  await phone.setResults({ capabilities, requestPolishModel: {} });
  await press(page, "Poproś system o polski pakiet");
  await expect(page.getByText("Prośba wysłana do systemu.")).toBeVisible();
  await press(page, "Sprawdź ponownie");

  await command(page).fill("pokaż oceny");
  await page.evaluate(() => {
    window.phone.results.listen = new Promise(() => {});
  });
  await press(page, "Naciśnij i powiedz");
  await expect(page.getByRole("button", { name: "Wykonaj" })).toBeDisabled();
  await press(page, "Zatrzymaj");
  await expect.poll(phone.calls).toContain("cancel");
  await expect(command(page)).toHaveValue("pokaż oceny");

  await phone.setResults({ listen: "Mikrofon jest zajęty" });
  await press(page, "Naciśnij i powiedz");
  await expect(page.getByRole("alert")).toHaveText("Mikrofon jest zajęty");
  await phone.setResults({ listen: { text: "" } });
  await press(page, "Naciśnij i powiedz");
  await expect(page.getByRole("alert")).toHaveCount(0);
  await expect(command(page), "silence does not clear the command").toHaveValue("pokaż oceny");

  await phone.setResults({ listen: { text: "Otwórz zadania" } });
  await press(page, "Naciśnij i powiedz");
  await press(page, "Wykonaj");
  await expect(page).toHaveURL("/app/assignments");
});
