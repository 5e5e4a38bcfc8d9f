import type { Page, Route } from "@playwright/test";
import { startPhone } from "./phone";
import {
  disruptRequests,
  expect,
  menu,
  phoneSize,
  press,
  signInWithPassword,
  test,
} from "./school";

declare global {
  interface Window {
    /** The element that played last. */
    player?: HTMLMediaElement;
  }
}

const rememberPlayer = (page: Page) =>
  page.addInitScript(() => {
    const { play } = HTMLMediaElement.prototype;
    HTMLMediaElement.prototype.play = function () {
      window.player = this;
      return play.call(this);
    };
  });

const expectPhase = (page: Page, name: string) =>
  expect(page.locator(".studio-state").getByText(name)).toBeVisible();
const expectCaption = (page: Page, text: string) =>
  expect(page.locator(".studio-caption").getByRole("status")).toContainText(text);
const messageField = (page: Page) => page.getByLabel("Twoja wiadomość", { exact: true });

test("a conversation with the voice assistant survives a lost response, paused audio and a hidden page", async ({
  page,
  signIn,
}) => {
  await rememberPlayer(page);
  await signIn(page, "teacher");
  await page.goto("/app/studio");
  await press(page, "Pomóż mi zaplanować lekcję");

  const endFailure = await disruptRequests(page, "/ai/chat", "unreachable");
  await press(page, "Wyślij do Velty");
  await expect(page.getByRole("alert")).toContainText("Nie udało się połączyć.");
  await expectCaption(page, "Nie wiadomo, czy wiadomość dotarła.");
  await expect(messageField(page)).toHaveValue("Pomóż mi zaplanować lekcję");
  await endFailure();

  await press(page, "Wyślij do Velty");
  await expectPhase(page, "Odtwarzanie");
  await expect(page.getByRole("alert")).toHaveCount(0);
  await expect(messageField(page)).toHaveValue("");
  await expect.poll(() => page.evaluate(() => window.player?.currentTime)).toBeGreaterThan(0.1);
  await page.evaluate(() => window.player?.pause());
  await expectPhase(page, "Gotowość");
  await expectCaption(page, "Zatrzymano. Mikrofon jest wyłączony.");

  await press(page, "Posłuchaj");
  await expectPhase(page, "Odtwarzanie");
  await page.evaluate(() => {
    Object.defineProperty(document, "hidden", { value: true });
    document.dispatchEvent(new Event("visibilitychange"));
  });
  await expectPhase(page, "Gotowość");
  expect(await page.evaluate(() => window.player?.paused)).toBe(true);

  await messageField(page).fill("A praca domowa?");
  await page.getByRole("checkbox", { name: "Czytaj nowe odpowiedzi" }).uncheck();
  await press(page, "Wyślij do Velty");
  await expect(page.getByText("Ty", { exact: true })).toHaveCount(2);

  await page.getByRole("link", { name: "Otwórz pełną historię rozmów" }).click();
  await expect(page.getByRole("button", { name: "Pomóż mi zaplanować lekcję" })).toBeVisible();
  await page.goBack();
  await press(page, "Polecenia");
  await press(page, "Otwórz zadania");
  await press(page, "Wykonaj");
  await expect(page).toHaveURL("/app/assignments");

  await page.goto("/app/studio");
  await expect(messageField(page)).toHaveValue("");
  await messageField(page).fill("A sprawdzian?");
  // End the session during the request: if it ended before the press, the page might notice and
  // remove the button.
  const endSession = async (route: Route) => {
    await page.context().clearCookies();
    await route.fulfill({ status: 401 });
  };
  await page.route("**/api/v1/ai/chat", endSession, { times: 1 });
  await press(page, "Wyślij do Velty");
  await signInWithPassword(page, "teacher");
  await menu(page).getByRole("link", { name: "Studio rozmowy" }).click();
  await expect(messageField(page)).toHaveValue("A sprawdzian?");
});

test("a question to the studio is neither lost nor sent twice if the user looks at another screen", async ({
  openAs,
}) => {
  const page = await openAs("student", "/app/studio");
  const lookAtAnotherScreen = async () => {
    await menu(page).getByRole("link", { name: "Start" }).click();
    await expect(messageField(page)).toHaveCount(0);
    await menu(page).getByRole("link", { name: "Studio rozmowy" }).click();
    await expect(messageField(page), "the question does not look unsent").toHaveValue("");
  };
  const loseRequest = await disruptRequests(page, "/ai/chat", "lost request");
  await messageField(page).fill("Nie mam siły żyć");
  await press(page, "Wyślij do Velty");
  await lookAtAnotherScreen();
  await loseRequest();
  await expect(messageField(page), "it could not be sent").toHaveValue("Nie mam siły żyć");

  const releaseAnswer = await disruptRequests(page, "/ai/chat", "delayed response");
  await press(page, "Wyślij do Velty");
  await lookAtAnotherScreen();
  await releaseAnswer();
  const helpline = page.getByText("116 111");
  await expect(helpline).toBeInViewport();
  const endFailure = await disruptRequests(page, "/ai/chat", "unreachable");
  await messageField(page).fill("Dziękuję");
  await press(page, "Wyślij do Velty");
  await expect(page.getByRole("alert")).toContainText("Nie udało się połączyć.");
  await expect(helpline, "still needed if the next question fails").toBeVisible();
  await endFailure();
  await press(page, "Wyślij do Velty");
  await expect(helpline).toBeHidden();

  await lookAtAnotherScreen();
  await messageField(page).fill("Nie mam siły żyć");
  const releaseHelp = await disruptRequests(page, "/ai/chat", "delayed response");
  await press(page, "Wyślij do Velty");
  await press(page, "Zatrzymaj rozmowę i dźwięk");
  await messageField(page).fill("Nieważne");
  await press(page, "Wyślij do Velty");
  await releaseHelp();
  await expect(page.locator(".studio-log")).toContainText("Nieważne");
  await expect(helpline, "it also arrives if the user has stopped waiting").toBeVisible();
  await expect(messageField(page), "the question was answered").toHaveValue("");
});

test("on a phone the user speaks, hears the answer, and the microphone turns on again", async ({
  page,
  school,
}) => {
  const phone = await startPhone(page, school, {
    capabilities: { available: true, offline: true },
    listen: "Mikrofon jest zajęty",
  });
  await rememberPlayer(page);
  await page.setViewportSize(phoneSize);
  await phone.signIn("teacher");
  await page.goto("/app/studio");
  await press(page, "Rozpocznij wypowiedź");
  await expect(page.getByRole("alert")).toHaveText("Mikrofon jest zajęty");
  await expectPhase(page, "Gotowość");

  await page.getByRole("checkbox", { name: "Po odczycie odpowiedzi" }).check();
  await phone.setResults({ listen: { text: "Ułamki" } });
  await press(page, "Rozpocznij wypowiedź");
  await expectPhase(page, "Odtwarzanie");
  await expect.poll(() => page.evaluate(() => window.player?.duration)).toBeGreaterThan(1);
  await page.evaluate(() => {
    window.phone.results.listen = new Promise(() => {});
    if (window.player) window.player.currentTime = window.player.duration - 0.2;
  });
  await expectCaption(page, "Słucham po polsku.");
  await press(page, "Zatrzymaj mikrofon");
  await expectPhase(page, "Gotowość");
  await expect.poll(phone.calls).toContain("cancel");
});

test("the selected companion and voice are saved", async ({ page, signIn }) => {
  await signIn(page, "parent");
  await page.goto("/app/studio");
  await press(page, "Postać i głos");
  const dialog = page.getByRole("dialog");
  await dialog.getByRole("button", { name: "Leon" }).click();
  await expect(dialog.getByRole("button", { name: "Leon" })).toHaveAttribute(
    "aria-pressed",
    "true",
  );
  await dialog.getByRole("radio", { name: "Darkman" }).check();
  const speed = dialog.getByRole("slider");
  await expect(speed).toBeEnabled();
  await speed.press("ArrowRight");
  await expect(dialog.getByText("Tempo nowych odpowiedzi: 1,05×")).toBeVisible();
  await press(page, "Odsłuchaj próbkę");
  await expectPhase(page, "Odtwarzanie");
  await press(page, "Zamknij");
  await expectPhase(page, "Gotowość");
  await page.reload();
  await expect(page.getByText("Leon · asystent AI")).toBeVisible();
  await press(page, "Postać i głos");
  await expect(dialog.getByRole("radio", { name: "Darkman" })).toBeChecked();
  await expect(dialog.getByText("Tempo nowych odpowiedzi: 1,05×")).toBeVisible();
});

test("the companions introduce themselves, and only one speaks at a time", async ({
  page,
  signIn,
}) => {
  await rememberPlayer(page);
  await signIn(page, "instructor");
  await disruptRequests(page, /CompanionScene/, "unreachable");
  await page.goto("/app/avatars");
  await expect(page.getByText("Widok 3D jest niedostępny na tym urządzeniu.")).toBeVisible();
  await expect(page.getByRole("button", { name: "Lena" })).toContainText("Dla Ciebie");
  const stop = page.getByRole("button", { name: "Zatrzymaj wypowiedź" });

  const release = await disruptRequests(
    page,
    "/avatar-review/lena/greeting.wav",
    "delayed response",
  );
  await press(page, "Poznaj mnie");
  await expect(page.getByText("Przygotowuję nagranie…")).toBeVisible();
  await stop.click();
  await press(page, "Krótka wskazówka");
  await expect(page.getByText("Zacznij od jednego celu lekcji.")).toBeVisible();
  await release();
  await expect(stop).toBeEnabled();
  await expect(page.getByText("jestem Lena")).toHaveCount(0);

  await page.getByRole("button", { name: "Wiktor" }).click();
  await expect(page.getByText("Wybierz powitanie albo krótką wskazówkę.")).toBeVisible();
  await expect(stop).toBeDisabled();
  expect(await page.evaluate(() => window.player?.paused)).toBe(true);

  // Only test schools can see the companions yet.
  await page.route("**/api/v1/bootstrap", async (route) => {
    const record = await (await route.fetch()).json();
    await route.fulfill({ json: { ...record, school: { ...record.school, isTest: false } } });
  });
  await page.reload();
  await expect(page.getByText("Nowe postacie 3D są obecnie sprawdzane")).toBeVisible();
  await expect(page.getByRole("button", { name: "Wiktor" })).toHaveCount(0);
});
