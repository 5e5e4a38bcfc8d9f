import type { Page } from "@playwright/test";
import {
  disruptRequests,
  expect,
  hideClasses,
  menu,
  phoneSize,
  press,
  signInWithPassword,
  test,
} from "./school";

test("a pupil asks the tutor on a phone and rates the answer", async ({ openAs }) => {
  const page = await openAs("student", "/app/ai");
  await page.setViewportSize(phoneSize);
  await press(page, "Jak mogę zacząć zadanie z ułamkami?");
  await expect(page.getByLabel("Twoje pytanie")).toBeInViewport();
  await press(page, "Zapytaj Veltę");
  await expect(page.getByText("Ile części Ci wyszło?")).toBeInViewport();
  await expect(page.getByLabel("Twoje pytanie")).toBeFocused();
  await press(page, "Pomocna odpowiedź");
  await expect(page.getByText("Dziękujemy za opinię.")).toBeVisible();

  const question = page.getByLabel("Twoje pytanie");
  await question.fill("Odpowiedz powoli <img src=x onerror=alert(1)>");
  await press(page, "Zapytaj Veltę");
  await press(page, "Przerwij");
  await expect(page.getByRole("alert")).toContainText("Możesz poprawić pytanie.");
  await expect(question).toHaveValue(/onerror/);
  const reconnect = await disruptRequests(page, /ai-assistant\/chat/, "unreachable");
  await press(page, "Zapytaj Veltę");
  await expect(page.getByRole("alert")).toContainText("Brak połączenia z asystentem.");
  await reconnect();
});

test("a pupil chats with the tutor, listens to the answer and deletes the conversation", async ({
  openAs,
}) => {
  const page = await openAs("student", "/app/ai");
  await page.evaluate(() => {
    HTMLMediaElement.prototype.play = async function () {
      document.title = this.src.startsWith("blob:") ? "playing" : "";
    };
  });
  await press(page, "Zadanie, zdjęcie i głos");
  await press(page, "Jak rozpoznać fałszywą wiadomość?");
  const message = page.getByLabel("Twoja wiadomość do Velty");
  await expect(message).toBeFocused();
  await page.route("**/ai/chat", (route) => route.fulfill({ json: {} }), { times: 1 });
  await message.press("Enter");
  await expect(page.getByRole("alert"), "an empty answer is an error").toBeVisible();
  await expect(message).toHaveValue("Jak rozpoznać fałszywą wiadomość?");
  const endDisruption = await disruptRequests(page, "/ai/chat", "delayed response");
  await message.press("Enter");
  await expect(page.getByText("Velta przygotowuje wskazówkę…")).toBeVisible();
  await message.fill("ktoś mi dokucza");
  await endDisruption();
  await expect(page.getByText("Która z nich wygląda dziwnie?")).toBeVisible();
  await press(page, "Posłuchaj · głos AI");
  await expect(page).toHaveTitle("playing");

  // The text that the user typed while waiting for the response is still there.
  await press(page, "Wyślij wiadomość");
  await expect(
    page.getByRole("link", { name: "Poproś o pomoc", exact: true }).last(),
  ).toBeVisible();
  const earlier = page.getByRole("listitem").filter({ hasText: "Jak rozpoznać" });
  await earlier.getByRole("button").click();
  await expect(page.getByText("ktoś mi dokucza")).toBeHidden();
  await expect(page.getByText("wpisz krótko, w czym potrzebujesz pomocy")).toBeHidden();
  await press(page, "Usuń tę rozmowę");
  await press(page, "Usuń rozmowę");
  await expect(earlier).toHaveCount(0);
});

const helpline = (page: Page) => page.getByText("116 111");

test("a pupil's new conversation is listed once and help is offered, even if the pupil opens another tab while waiting", async ({
  openAs,
}) => {
  const page = await openAs("student", "/app/ai");
  const message = page.getByLabel("Twoja wiadomość do Velty");
  const visitOtherTab = async () => {
    await press(page, "Porozmawiaj z Veltą");
    await expect(page.getByLabel("Twoje pytanie")).toBeVisible();
    await press(page, "Zadanie, zdjęcie i głos");
  };
  await press(page, "Zadanie, zdjęcie i głos");
  for (const [question, expected] of [
    ["Jak ugotować planetę?", page.getByRole("listitem").filter({ hasText: "planetę" })],
    ["ktoś mi grozi", helpline(page)],
  ] as const) {
    const endDisruption = await disruptRequests(page, "/ai/chat", "delayed response");
    await message.fill(question);
    await press(page, "Wyślij wiadomość");
    await expect(page.getByText("Velta przygotowuje wskazówkę…")).toBeVisible();
    await visitOtherTab();
    await expect(message).toHaveValue("");
    await endDisruption();
    await expect(expected).toHaveCount(1);
  }
  await expect(helpline(page)).toBeInViewport();
  await visitOtherTab();
  await expect(helpline(page)).toBeInViewport();

  const photo = {
    name: "zadanie.png",
    mimeType: "image/png",
    buffer: Buffer.from("89504e47", "hex"),
  };
  await page.getByLabel("Pokaż zadanie").setInputFiles(photo);
  await expect(page.getByText("Zdjęcie dotarło.")).toBeVisible();
  await press(page, "Usuń tę rozmowę");
  const conversationPath = /ai\/conversations\/.+/;
  await page.route(conversationPath, (route) =>
    route.fulfill({ status: 404, json: { error: "Nie ma jej." } }),
  );
  await press(page, "Usuń rozmowę");
  await expect(page.getByText("Od czego zaczynamy?")).toBeVisible();
  await expect(helpline(page), "visible until the pupil starts another one").toBeVisible();
  await press(page, "Nowa rozmowa");
  await expect(helpline(page)).toBeHidden();
});

test("a pupil's call for help survives a reload, and the next user does not see the answer", async ({
  openAs,
}) => {
  const page = await openAs("student", "/app/ai");
  const message = page.getByLabel("Twoja wiadomość do Velty");
  const openTutor = () => press(page, "Zadanie, zdjęcie i głos");
  const send = async () => {
    await press(page, "Wyślij wiadomość");
    await expect(page.getByText("Velta przygotowuje wskazówkę…")).toBeVisible();
  };
  await openTutor();
  await message.fill("Nie mam siły żyć");
  const endDisruption = await disruptRequests(page, "/ai/chat", "lost request");
  await send();
  await page.reload();
  await endDisruption();
  await openTutor();
  await expect(message).toHaveValue("Nie mam siły żyć");

  const releaseAnswer = await disruptRequests(page, "/ai/chat", "delayed response");
  await send();
  await press(page, "Wyloguj");
  await press(page, "Odrzuć zmiany");
  await press(page, "E-mail i hasło");
  await signInWithPassword(page, "parent");
  await menu(page).getByRole("link", { name: "Velta AI" }).click();
  await openTutor();
  await releaseAnswer();
  await expect(message).toHaveValue("");
  await message.fill("Jak zacząć opowiadanie?");
  await press(page, "Wyślij wiadomość");
  await expect(page.getByRole("button", { name: "Zgłoś tę odpowiedź" })).toBeVisible();
  await expect(helpline(page)).toHaveCount(0);
});

test("a parent reports an AI answer, and a head reads only that answer", async ({ openAs }) => {
  const page = await openAs("parent", "/app/ai");
  await press(page, "Zadanie, zdjęcie i głos");
  await press(page, "Jak zacząć opowiadanie?");
  await press(page, "Wyślij wiadomość");
  const report = page.getByRole("button", { name: "Zgłoś tę odpowiedź" });
  await expect(report).toHaveCount(1);
  await page.getByLabel("Twoja wiadomość do Velty").fill("A jak ją zakończyć?");
  await press(page, "Wyślij wiadomość");
  await expect(report).toHaveCount(2);
  const reportedAnswer = await page.locator(".tutor-answer > p").first().innerText();
  await report.first().click();
  await page.getByLabel("Co wymaga sprawdzenia?").fill("Wolę, żeby nie pytała o rodzinę.");
  const reconnect = await disruptRequests(page, "/records/safety", "unreachable");
  await press(page, "Przekaż zgłoszenie szkole");
  await expect(page.getByRole("alert")).toBeVisible();
  await reconnect();
  await press(page, "Przekaż zgłoszenie szkole");
  await expect(page.getByText("Odpowiedź zgłoszona zespołowi szkoły.")).toBeFocused();
  await expect(report, "the other answer can still be reported").toHaveCount(1);

  const head = await openAs("director", "/app/safety");
  const row = head.getByRole("row").filter({ hasText: "Wolę, żeby nie pytała o rodzinę." });
  await row.getByText("Zgłoszona odpowiedź AI").click();
  const record = head.getByRole("dialog");
  await expect(record).toContainText("Wolę, żeby nie pytała o rodzinę.");
  await expect(record).toContainText("Zgłasza: Agnieszka Skowronek");
  await expect(record).not.toContainText(reportedAnswer);
  await press(head, "Pokaż zgłoszoną odpowiedź");
  await expect(record).toContainText(reportedAnswer);
});

test("a spoken question replaces the typed text, but not text typed during the transcription", async ({
  openAs,
}) => {
  const page = await openAs("student", "/app/ai");
  await page.evaluate(() => {
    let isFirstRequest = true;
    navigator.mediaDevices.getUserMedia = async () => {
      if (!isFirstRequest) return new MediaStream();
      isFirstRequest = false;
      throw new Error("refused");
    };
    MediaRecorder.prototype.start = () => {};
    MediaRecorder.prototype.stop = function () {
      this.dispatchEvent(new BlobEvent("dataavailable", { data: new Blob(["…"]) }));
      this.dispatchEvent(new Event("stop"));
    };
    Object.defineProperty(MediaRecorder.prototype, "state", { value: "recording" });
  });
  await press(page, "Zadanie, zdjęcie i głos");
  const message = page.getByLabel("Twoja wiadomość do Velty");
  await message.fill("Ułamki");
  await press(page, "Powiedz pytanie");
  await expect(page.getByRole("alert")).toContainText("Nie udało się włączyć mikrofonu.");
  await press(page, "Powiedz pytanie");
  await press(page, "Zatrzymaj nagranie");
  await expect(message).toHaveValue(/^Przykładowe pytanie z nagrania/);

  await message.fill("Ułamki");
  await press(page, "Powiedz pytanie");
  const endDisruption = await disruptRequests(page, "/ai/transcribe", "delayed response");
  await press(page, "Zatrzymaj nagranie");
  await message.fill("Klasa 5.");
  await endDisruption();
  await expect(message).toHaveValue(/^Klasa 5\. Przykładowe pytanie z nagrania/);
});

test("a teacher generates one package of materials on a bad network and saves it as a draft", async ({
  openAs,
}) => {
  const page = await openAs("teacher", "/app/ai");
  await page.setViewportSize(phoneSize);
  const sheet = page.getByLabel("Arkusz ucznia");
  await page.getByLabel("Rozdział, temat").fill("Ułamki zwykłe: porównywanie");
  const minutes = page.getByLabel("Czas w minutach");
  await minutes.fill("");
  await minutes.pressSequentially("20");
  await expect(minutes).toHaveValue("20");

  await test.step("typed content is replaced only after confirmation", async () => {
    await sheet.fill("Moje zadanie");
    await press(page, "Przygotuj kompletny pakiet");
    await press(page, "Wróć do pisania");
    await press(page, "Asystent");
    await press(page, "Wróć do pisania");
    await expect(sheet).toHaveValue("Moje zadanie");
  });

  const reconnect = await disruptRequests(page, "/ai/generate", "lost response");
  await press(page, "Przygotuj kompletny pakiet");
  await press(page, "Odrzuć zmiany");
  await expect(page.getByRole("alert")).toContainText("Nie udało się połączyć.");
  await expect(sheet).toHaveValue("Moje zadanie");
  await reconnect();
  let generated = 0;
  page.on("request", (request) => {
    if (request.url().endsWith("/ai/generate")) generated += 1;
  });
  await press(page, "Sprawdź wynik poprzedniej próby");
  await press(page, "Odrzuć zmiany");
  await expect(page.getByLabel("Tytuł materiału")).toBeInViewport();
  await expect(sheet).toHaveValue(/^1\. /);
  expect(generated).toBe(0);

  await page.getByLabel("Tytuł materiału").fill("Ułamki na kartkówkę");
  await page.getByLabel("Sprawdziłem poprawność").check();
  await press(page, "Zapisz prywatny szkic");
  await expect(page.getByRole("dialog", { name: "Ułamki na kartkówkę" })).toBeVisible();
});

test("a worksheet written before the first class exists can be saved for that class", async ({
  openAs,
}) => {
  const page = await openAs("own_teacher", "/app");
  await hideClasses(page);
  await page.goto("/app/ai");
  await page.getByLabel("Tytuł materiału").fill("Kasztany");
  await page.getByLabel("Arkusz ucznia").fill("Policz kasztany.");
  await page.getByRole("link", { name: "Najpierw utwórz klasę lub grupę" }).click();
  await expect(page.getByRole("heading", { name: "Grupy nauki" })).toBeVisible();

  await page.unroute("**/bootstrap");
  await page.goto("/app/ai");
  await page.getByLabel("Sprawdziłem poprawność").check();
  await press(page, "Zapisz prywatny szkic");
  await expect(page.getByRole("dialog", { name: "Kasztany" })).toContainText("Policz kasztany.");
});

test("unsent questions to the AI survive the end of the session", async ({ openAs }) => {
  const page = await openAs("teacher", "/app/ai");
  const topic = page.getByLabel("Rozdział, temat");
  const question = page.getByLabel("Twoje pytanie");
  await topic.fill("Ułamki zwykłe");
  await press(page, "Asystent");
  await question.fill("Jak zacząć?");
  await page.context().clearCookies();
  await press(page, "Zapytaj Veltę");
  await expect(page).toHaveURL("/logowanie");
  await signInWithPassword(page, "teacher");
  await menu(page).getByRole("link", { name: "Velta AI" }).click();
  await expect(topic).toHaveValue("Ułamki zwykłe");
  await press(page, "Asystent");
  await expect(question).toHaveValue("Jak zacząć?");
});

test("a teacher's request from the start screen creates one material even if the response is lost", async ({
  openAs,
}) => {
  const page = await openAs("teacher", "/app");
  await page.getByLabel("Klasa, temat i czas lekcji").fill("Klasa 7b, procenty, 45 minut");
  await press(page, "Karta pracy");
  const topic = page.getByLabel("Jaki rozdział lub temat teraz omawiacie?");
  await expect(topic).toHaveValue("Klasa 7b, procenty, 45 minut");
  await expect(page.getByRole("button", { name: "Karta pracy" })).toHaveAttribute(
    "aria-pressed",
    "true",
  );
  const schoolClass = page.getByLabel("Klasa", { exact: true });
  await expect(schoolClass.locator("option:checked")).toHaveText("7b · poziom 7");
  const generated: string[] = [];
  page.on("request", (request) => {
    if (request.url().endsWith("/ai/generate")) generated.push(request.postDataJSON().requestId);
  });

  await page.getByLabel("Liczba zadań").fill("31");
  await press(page, "Przygotuj propozycję z AI");
  await expect(page.getByText("Największa możliwa wartość to 30.")).toBeVisible();
  await page.getByLabel("Liczba zadań").fill("6");
  await menu(page).getByRole("link", { name: "Velta AI" }).click();
  await press(page, "Wróć do pisania");
  await expect(topic, "the text survives another visit to the screen").not.toHaveValue("");
  const reconnect = await disruptRequests(page, "/ai/generate", "lost response");
  await press(page, "Przygotuj propozycję z AI");
  await expect(page.getByRole("alert")).toContainText("Nie udało się połączyć.");
  await reconnect();
  await page.reload();
  await press(page, "Studio materiałów");
  await press(page, "Sprawdź wynik poprzedniej próby");
  await expect(page.getByText("Materiał zapisany do przeglądu.")).toBeVisible();
  expect(generated).toHaveLength(1);

  const releaseResponse = await disruptRequests(page, "/ai/generate", "delayed response");
  await press(page, "Przygotuj propozycję z AI");
  await expect.poll(() => new Set(generated).size, "a new request, not a retry").toBe(2);
  await press(page, "Warsztat premium");
  await expect(page.getByLabel("Temat lub rozdział")).toBeVisible();
  await press(page, "Studio materiałów");
  await expect(topic, "still being prepared").not.toHaveValue("");
  await releaseResponse();
  await expect(topic, "the next press would create the same material again").toHaveValue("");

  await topic.fill("Procenty w sklepie");
  await press(page, "Przygotuj propozycję z AI");
  await page.getByRole("link", { name: "Sprawdź, edytuj i zatwierdź" }).click();
  await expect(page.getByRole("dialog", { name: /Procenty/ })).toBeVisible();
});

test("a teacher generates a bundle in several attempts, and no material is created twice", async ({
  openAs,
}) => {
  const page = await openAs("teacher", "/app/ai");
  const createdLinks = page.getByRole("link", { name: "Otwórz do przeglądu" });
  const sent: { type: string; requestId: string }[] = [];
  page.on("request", (request) => {
    if (request.url().endsWith("/ai/generate")) sent.push(request.postDataJSON());
  });
  await press(page, "Warsztat premium");
  await page.getByLabel("Temat lub rozdział").fill("Ułamki zwykłe");
  await page.getByLabel("Scenariusz").uncheck();
  await page.getByLabel("Quiz").check();

  const releaseFirst = await disruptRequests(page, "/ai/generate", "delayed response");
  await press(page, "Przygotuj wybrany pakiet");
  await press(page, "Pomysł z Tavenor");
  await expect(page.getByLabel("Arkusz ucznia")).toBeVisible();
  await releaseFirst();
  await expect(page.getByText("Materiał zapisany do przeglądu.").last()).toBeVisible();
  await press(page, "Warsztat premium");
  await expect(page.getByLabel("Temat lub rozdział")).toHaveValue("Ułamki zwykłe");
  await expect(page.getByLabel("Karta pracy"), "it has been created").not.toBeChecked();
  await expect(page.getByLabel("Praca domowa")).toBeChecked();
  await expect(page.getByRole("alert")).toContainText("Zatrzymano kolejkę.");

  const endDisruption = await disruptRequests(page, "/ai/generate", "delayed response");
  await press(page, "Przygotuj wybrany pakiet");
  await press(page, "Zatrzymaj pozostałe elementy");
  await endDisruption();
  await expect(createdLinks).toHaveCount(1);
  await expect(page.getByRole("alert")).toContainText("Zatrzymano kolejkę.");

  const releaseResponse = await disruptRequests(page, "/ai/generate", "delayed response");
  await press(page, "Przygotuj wybrany pakiet");
  await expect(page.getByRole("alert")).toHaveCount(0);
  await press(page, "Pomysł z Tavenor");
  await expect(page.getByLabel("Arkusz ucznia")).toBeVisible();
  await press(page, "Warsztat premium");
  await releaseResponse();
  await expect(page.getByText("Materiał zapisany do przeglądu.").last()).toBeVisible();
  await expect(page.getByLabel("Praca domowa"), "it has been created").not.toBeChecked();
  await expect(page.getByRole("alert")).toContainText("Zatrzymano kolejkę.");

  const reconnect = await disruptRequests(page, "/ai/generate", "lost response");
  await press(page, "Przygotuj wybrany pakiet");
  await expect(page.getByRole("alert")).toContainText("Kolejne nie zostały uruchomione.");
  await expect(page.getByRole("alert"), "the error is next to the button").toBeInViewport();
  await reconnect();
  await press(page, "Dokończ pakiet");
  await expect(createdLinks).toHaveCount(1);
  expect(sent.map(({ type }) => type)).toEqual([
    "Karta pracy",
    // The second one after the teacher has stopped the bundle and started it again.
    ...["Praca domowa", "Praca domowa"],
    "Quiz",
  ]);

  await test.step("a material that a colleague has changed can still be revised", async () => {
    await press(page, "Popraw z moimi uwagami");
    await page.getByLabel("Materiał do poprawy").selectOption({ index: 1 });
    await page.getByLabel("Twoje uwagi").fill("Skróć polecenia.");
    const end = await disruptRequests(page, "/ai/revise", 409);
    const materialsResponse = page.waitForResponse(/records\/materials$/);
    await press(page, "Przygotuj poprawioną propozycję");
    await materialsResponse;
    await end();
    await press(page, "Przygotuj poprawioną propozycję");
    await expect(createdLinks).toHaveCount(1);
  });
});

test.describe(() => {
  // The new materials would appear on the start screen, which another test checks.
  test.use({ ownSchool: true });

  test("a bundle ends when a material is refused or the teacher signs out", async ({ openAs }) => {
    const page = await openAs("teacher", "/app/ai");
    const createdLinks = page.getByRole("link", { name: "Otwórz do przeglądu" });
    const sent: string[] = [];
    page.on("request", (request) => {
      if (request.url().endsWith("/ai/generate")) sent.push(request.postDataJSON().type);
    });
    await page.route("**/ai/generate", (route) =>
      route.request().postDataJSON().type === "Karta pracy"
        ? route.fulfill({ status: 422, body: "{}" })
        : route.continue(),
    );
    await press(page, "Warsztat premium");
    await page.getByLabel("Temat lub rozdział").fill("Kąty w trójkącie");
    await press(page, "Przygotuj wybrany pakiet");
    await expect(page.getByRole("alert")).toContainText("Kolejne nie zostały uruchomione.");
    await expect(createdLinks).toHaveCount(1);
    await expect(page.getByLabel("Scenariusz"), "it has been created").not.toBeChecked();
    await expect(page.getByLabel("Temat lub rozdział")).toHaveValue("Kąty w trójkącie");

    await page.unroute("**/ai/generate");
    const releaseResponse = await disruptRequests(page, "/ai/generate", "delayed response");
    await press(page, "Przygotuj wybrany pakiet");
    await press(page, "Wyloguj");
    await press(page, "Odrzuć zmiany");
    await signInWithPassword(page, "director");
    await page.getByRole("link", { name: "Pomoc i zgłoszenia" }).click();
    await releaseResponse();
    await page.getByRole("link", { name: "Oceny", exact: true }).click();
    await expect(page.getByRole("table").first()).toBeVisible();
    expect(sent).toEqual(["Scenariusz", "Karta pracy", "Karta pracy"]);
  });

  test("a material that is refused after signing out doesn't change the next form", async ({
    openAs,
  }) => {
    const page = await openAs("teacher", "/app/ai");
    const topic = page.getByLabel("Temat lub rozdział");
    let refuse = () => {};
    const refusal = new Promise<void>((resolve) => {
      refuse = resolve;
    });
    await page.route("**/ai/generate", async (route) => {
      if (route.request().postDataJSON().type !== "Karta pracy") return route.continue();
      await refusal;
      return route.fulfill({ status: 422, body: "{}" });
    });
    await press(page, "Warsztat premium");
    await topic.fill("Ułamki zwykłe");
    await press(page, "Przygotuj wybrany pakiet");
    await expect(page.getByRole("link", { name: "Otwórz do przeglądu" })).toHaveCount(1);
    await press(page, "Wyloguj");
    await press(page, "Odrzuć zmiany");

    await signInWithPassword(page, "teacher");
    await page.getByRole("link", { name: "Velta AI" }).click();
    await press(page, "Warsztat premium");
    await topic.fill("Kąty w trójkącie");
    const response = page.waitForResponse(/ai.generate$/);
    refuse();
    await response;
    await page.getByLabel("Quiz").check();
    await expect(topic).toHaveValue("Kąty w trójkącie");
  });
});
