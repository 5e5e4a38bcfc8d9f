import type { Page } from "@playwright/test";
import { type StoredThread, threadsIn } from "../service/communication/threads";
import { demoSchoolId } from "../service/demo/ids";
import { settled } from "../tools/settled";
import { disruptRequests, expect, phoneSize, press, test } from "./school";

const conversation = (page: Page) => page.getByRole("region", { name: "Treść rozmowy" });
const row = (page: Page, text: string) =>
  page.getByRole("listitem").filter({ hasText: text }).getByRole("button");
const reply = (page: Page) => page.getByLabel("Twoja odpowiedź");
const bubble = (page: Page, text: string) =>
  conversation(page).getByRole("article").filter({ hasText: text });

/** Does what the live stream does when a message arrives. */
const signalNewMessage = (page: Page) =>
  page.evaluate(() => dispatchEvent(new Event("vs:messages")));

async function sendMessage(page: Page, to: string, subject: string, text: string) {
  await press(page, "Nowa wiadomość");
  await page.getByLabel("Odbiorca").fill(to);
  // Enter selects a contact only once the contacts have loaded.
  const people = page.getByRole("listbox", { name: "Osoby" });
  await expect(people.getByRole("option", { selected: true })).toBeVisible();
  await page.keyboard.press("Enter");
  await page.getByLabel("Temat", { exact: true }).fill(subject);
  await page.getByLabel("Wiadomość", { exact: true }).fill(text);
  await press(page, "Wyślij wiadomość");
}

test("a parent and a teacher write to each other", async ({ openAs }) => {
  const parent = await openAs("parent", "/app/messages");
  const teacher = await openAs("teacher", "/app/messages");
  await sendMessage(parent, "Marta Poranek", "Zielnik", "Czy liście mogą być z ogrodu?");
  await expect(bubble(parent, "z ogrodu?")).toContainText("Wysłano");

  await signalNewMessage(teacher);
  const arrived = row(teacher, "Zielnik");
  await expect(arrived).toContainText("1 nieprzeczytanych");
  await arrived.click();
  await expect(bubble(teacher, "z ogrodu?")).toBeVisible();
  await expect(teacher.getByText(/^Rodzic · .+ Skowronek/)).toBeVisible();
  await expect(arrived).not.toContainText("nieprzeczytanych");
  await reply(teacher).fill("Tak, byle suche.");
  await reply(teacher).press("Control+Enter");
  await expect(bubble(teacher, "byle suche")).toHaveCount(1);
  await expect(reply(teacher)).toHaveValue("");

  await signalNewMessage(parent);
  await expect(bubble(parent, "z ogrodu?")).toContainText("Przeczytano");
  await expect(bubble(parent, "byle suche")).toBeVisible();
  await expect(row(parent, "Zielnik")).toContainText("Tak, byle suche.");

  await press(parent, "Zablokuj kontakt");
  await press(parent, "Potwierdź blokadę");
  await expect(parent.getByRole("button", { name: "Odblokuj kontakt" })).toBeEnabled();
  await expect(
    parent.getByRole("region", { name: "Treść rozmowy" }),
    "a second Enter must not unblock the contact",
  ).toBeFocused();
  await press(parent, "Odblokuj kontakt");
  await expect(parent.getByRole("button", { name: "Zablokuj kontakt" })).toBeEnabled();
});

test("a reply is sent once, and stays in the form until it is sent", async ({ page, signIn }) => {
  await signIn(page, "parent");
  // Without the live stream, the test decides when the page learns of new messages.
  await disruptRequests(page, "/live", "unreachable");
  await page.goto("/app/messages");
  await sendMessage(page, "Marta Poranek", "Kapcie", "Antek zgubił kapcie.");
  await expect(bubble(page, "zgubił kapcie")).toBeVisible();

  await test.step("after a lost response a retry does not send the reply twice", async () => {
    const reconnect = await disruptRequests(page, "/messages", "lost response");
    await reply(page).fill("Już są!");
    await press(page, "Wyślij odpowiedź");
    await expect(page.getByRole("alert")).toContainText("Nie udało się połączyć.");
    await expect(reply(page)).toHaveValue("Już są!");
    await reconnect();
    await press(page, "Wyślij odpowiedź");
    await expect(reply(page)).toHaveValue("");
    await expect(bubble(page, "Już są!")).toHaveCount(1);
  });

  await test.step("after a lost response the conversation shows that the reply was saved", async () => {
    const reconnect = await disruptRequests(page, "/messages", "lost response");
    await reply(page).fill("Były w szatni.");
    await press(page, "Wyślij odpowiedź");
    await expect(page.getByRole("alert")).toBeVisible();
    await reconnect();
    await signalNewMessage(page);
    await expect(reply(page)).toHaveValue("");
    await expect(page.getByRole("alert")).toHaveCount(0);
    await expect(bubble(page, "Były w szatni.")).toHaveCount(1);

    await reply(page).fill("Były w szatni.");
    await press(page, "Wyślij odpowiedź");
    await expect(bubble(page, "Były w szatni."), "the same text is a new reply").toHaveCount(2);
  });

  await test.step("a text changed after a lost response is not taken for the sent one", async () => {
    const reconnect = await disruptRequests(page, "/messages", "lost response");
    await reply(page).fill("Obie pary.");
    await press(page, "Wyślij odpowiedź");
    await expect(page.getByRole("alert")).toBeVisible();
    await reply(page).fill("Obie pary i worek.");
    await reconnect();
    await signalNewMessage(page);
    await expect(bubble(page, "Obie pary.")).toBeVisible();
    await expect(reply(page)).toHaveValue("Obie pary i worek.");
  });

  await test.step("a reply that failed while another conversation was open is kept", async () => {
    const endDisruption = await disruptRequests(page, "/messages", "lost request");
    await reply(page).fill("Dziękuję za pomoc.");
    await reply(page).press("Control+Enter");
    await reply(page).press("Control+Enter");
    await expect(reply(page)).not.toBeEditable();
    await row(page, "Antek i ułamki").click();
    await expect(reply(page)).toHaveValue("");
    await endDisruption();
    await expect(page.getByText("Treść czeka tam, gdzie ją wpisano.")).toBeVisible();
    await expect(page).toHaveURL(/thread=/);
    await expect(row(page, "Kapcie")).toContainText("Niewysłana odpowiedź");

    await page.getByRole("link", { name: "Zadania", exact: true }).click();
    await page.getByRole("link", { name: "Wiadomości", exact: true }).click();
    await row(page, "Kapcie").click();
    await expect(reply(page)).toHaveValue("Dziękuję za pomoc.");
    await press(page, "Wyślij odpowiedź");
    await expect(bubble(page, "Dziękuję za pomoc.")).toHaveCount(1);
  });
});

test("a new message with a lost response is looked for in the conversations", async ({
  page,
  signIn,
}) => {
  await signIn(page, "parent");
  // Without the live stream, the test decides when the page learns of new messages.
  await disruptRequests(page, "/live", "unreachable");
  await page.goto("/app/messages");
  const dialog = page.getByRole("dialog", { name: "Nowa rozmowa" });
  const text = page.getByLabel("Wiadomość", { exact: true });
  const sent = page.getByText("Wiadomość wysłana.");

  await test.step("while the form is open", async () => {
    const reconnect = await disruptRequests(page, "/messages", "lost response");
    await sendMessage(page, "Marta Poranek", "Rower", "Czy jest stojak?");
    await expect(dialog.getByRole("alert")).toContainText("nie utworzy duplikatu");
    await reconnect();
    await signalNewMessage(page);
    await expect(dialog).toHaveCount(0);
    await expect(sent).toBeVisible();
  });

  await test.step("after a reload", async () => {
    const reconnect = await disruptRequests(page, "/messages", "lost response");
    await sendMessage(page, "Marta Poranek", "Rower", "Czy jest dach?");
    await expect(dialog.getByRole("alert")).toBeVisible();
    await reconnect();
    await page.reload();
    await expect(sent).toBeVisible();
    await press(page, "Nowa wiadomość");
    await expect(text).toHaveValue("");
    await page.keyboard.press("Escape");
  });

  await test.step("an older message with the same text does not count", async () => {
    const reconnect = await disruptRequests(page, "/messages", "unreachable");
    await sendMessage(page, "Marta Poranek", "Rower", "Czy jest dach?");
    await expect(dialog.getByRole("alert")).toBeVisible();
    await reconnect();
    await page.reload();
    await expect(row(page, "Czy jest dach?")).toHaveCount(1);
    await press(page, "Nowa wiadomość");
    await expect(text).toHaveValue("Czy jest dach?");
    await press(page, "Wyślij wiadomość");
    await expect(bubble(page, "Czy jest dach?")).toBeVisible();
  });

  await test.step("nor does one that the filtered list did not show", async () => {
    const search = page.getByLabel("Szukaj rozmów");
    await search.fill("nie ma");
    await expect(row(page, "Rower")).toHaveCount(0);
    await sendMessage(page, "Marta Poranek", "Rower", "Czy jest pompka?");
    await expect(bubble(page, "Czy jest pompka?")).toBeVisible();
    const reconnect = await disruptRequests(page, "/messages", "unreachable");
    await sendMessage(page, "Marta Poranek", "Rower", "Czy jest pompka?");
    await expect(dialog.getByRole("alert")).toBeVisible();
    await reconnect();
    await page.keyboard.press("Escape");
    await search.fill("");
    await expect(row(page, "Czy jest pompka?")).toHaveCount(1);
    await press(page, "Nowa wiadomość");
    await expect(text).toHaveValue("Czy jest pompka?");
  });
});

test("a teacher sends a message from a template to each parent and pupil of a class", async ({
  openAs,
}) => {
  const teacher = await openAs("teacher", "/app/messages");
  await press(teacher, "Wiadomość do grupy");
  const dialog = teacher.getByRole("dialog");
  const schoolClass = dialog.getByLabel("Klasa");
  await dialog.getByLabel("Uczniowie klasy", { exact: true }).check();
  await expect(schoolClass, "the first class is preselected").not.toHaveValue("");
  const first = await schoolClass.inputValue();
  await dialog.getByLabel("Rodzice uczniów klasy").check();
  await teacher.keyboard.press("Escape");
  await press(teacher, "Wiadomość do grupy");
  await expect(schoolClass).toHaveValue(first);

  const text = dialog.getByLabel("Wiadomość", { exact: true });
  await text.fill("Własny tekst");
  await schoolClass.selectOption("4a");
  await press(teacher, "Użyj gotowego szablonu");
  await dialog.getByLabel("Szukaj szablonu").fill("wywiadowke");
  await dialog.getByRole("button", { name: "Zaproszenie na wywiadówkę" }).click();
  await schoolClass.first().selectOption("5a");
  await expect(dialog).toContainText("Wiadomość otrzyma 26 osób.");
  await expect(schoolClass.last(), "the template names the selected class").toHaveValue("5a");
  await dialog.getByLabel("Sala").fill("14");
  await dialog.getByLabel("Tematy spotkania").fill("oceny");
  await press(teacher, "Wstaw do wiadomości");

  await expect(text).toBeFocused();
  await teacher.keyboard.press("ControlOrMeta+z");
  await expect(text, "the user can take back the template").toHaveValue("Własny tekst");
  await teacher.keyboard.press("ControlOrMeta+Shift+z");

  const send = dialog.getByRole("button", { name: "Wyślij do: 26 osób" });
  await expect(dialog.getByRole("alert")).toContainText("{godzina}.");
  await expect(send).toBeDisabled();
  await teacher.keyboard.press("Escape");
  await press(teacher, "Wiadomość do grupy");
  await expect(text, "the unsent text is still there").toHaveValue(/sala 14/);
  await expect(send, "the missing value still blocks sending").toBeDisabled();

  await text.fill((await text.inputValue()).replace("{godzina}", "17:30"));
  await dialog.getByLabel("Temat", { exact: true }).press("Enter");
  await expect(text, "Enter in the subject goes on to the text").toBeFocused();
  await send.click();
  await expect(conversation(teacher)).toContainText("26 odbiorców");
  await expect(conversation(teacher)).toContainText("0 odpowiedziało");

  const parent = await openAs("parent", "/app/messages");
  await row(parent, "Wywiadówka klasy 5a").click();
  await expect(bubble(parent, "17:30")).toBeVisible();
  await reply(parent).fill("Będę.");
  await press(parent, "Wyślij odpowiedź");
  await expect(bubble(parent, "Będę.")).toBeVisible();
  await signalNewMessage(teacher);
  await expect(conversation(teacher)).toContainText("1 odpowiedziało");
  const lastPerson = conversation(teacher).getByRole("listitem").last();
  await expect(lastPerson, "nobody moves under the pointer").not.toContainText(
    "Agnieszka Skowronek",
  );
  await press(teacher, "Otwórz rozmowę: Agnieszka Skowronek");
  await expect(bubble(teacher, "Będę.")).toBeVisible();
  await teacher.goBack();
  await expect(lastPerson, "people who have not read the message come first").toContainText(
    "Agnieszka Skowronek",
  );
});

test("a new message is marked as read only when it is visible, and does not scroll the conversation", async ({
  openAs,
  school,
}) => {
  const threads = threadsIn(school.store);
  const idOf = (person: string) =>
    school.store.people.userByEmail(demoSchoolId, `${person}@demo.example`)?.id ?? "";
  const people: StoredThread["people"] = [idOf("parent"), idOf("teacher")];
  const createdAt = "2026-12-01T08:00:00.000Z";
  const message = (number: number) => ({
    id: crypto.randomUUID(),
    senderId: people[1],
    subject: "Długa rozmowa",
    body: `Zdanie ${number}.`,
    createdAt,
    readAt: createdAt,
  });
  const messages: StoredThread["messages"] = [message(1)];
  while (messages.length < 50) messages.push(message(messages.length + 1));
  const thread = threads.add(demoSchoolId, people[0], { people, broadcastId: "", messages });

  const page = await openAs("parent", `/app/messages?thread=${thread.id}`);
  await expect(bubble(page, "Zdanie 50.")).toBeInViewport();
  await press(page, "Wcześniejsze wiadomości");
  await expect(bubble(page, "Zdanie 21.")).toBeInViewport();
  await bubble(page, "Zdanie 5.").scrollIntoViewIfNeeded();
  // The headings for screen readers must scroll with the messages.
  expect(await page.evaluate(() => document.documentElement.scrollHeight)).toBeLessThan(1000);

  const stored = () => threads.find(demoSchoolId, thread.id) ?? thread;
  const isRead = () => stored().data.messages.at(-1)?.readAt !== "";
  async function receiveMessage(number: number) {
    const { data } = stored();
    const newMessage = { ...message(number), readAt: "" };
    threads.update(demoSchoolId, stored(), { ...data, messages: [...data.messages, newMessage] });
    await signalNewMessage(page);
    await expect(bubble(page, newMessage.body)).toBeAttached();
  }

  await receiveMessage(51);
  await expect(bubble(page, "Zdanie 5.")).toBeInViewport();
  const showNew = conversation(page).getByRole("button", { name: "Nowa wiadomość" });
  await expect(showNew).toBeVisible();
  expect(isRead()).toBe(false);
  await showNew.click();
  await expect(bubble(page, "Zdanie 51.")).toBeInViewport();
  await expect.poll(isRead).toBe(true);
  await expect(showNew).toHaveCount(0);

  await page.keyboard.press("Control+k");
  await receiveMessage(52);
  expect(isRead(), "a dialog covers the message").toBe(false);
  await page.keyboard.press("Escape");
  await expect.poll(isRead).toBe(true);
});

test("a conversation that failed to load can be retried", async ({ openAs }) => {
  const page = await openAs("parent", "/app/messages");
  const endFailure = await disruptRequests(page, /\/messages\/threads\//, 500);
  await row(page, "Antek i ułamki").click();
  const retry = conversation(page).getByRole("button", { name: "Spróbuj ponownie" });
  await expect(retry).toBeVisible();
  await endFailure();
  await retry.click();
  await expect(conversation(page).getByRole("article").first()).toBeVisible();
  await expect(conversation(page).getByRole("alert")).toHaveCount(0);
});

test("a search without results can be cleared to show all conversations", async ({ openAs }) => {
  const page = await openAs("parent", "/app/messages");
  await press(page, "Nieprzeczytane");
  await page.getByLabel("Szukaj rozmów").fill("nic takiego");
  await press(page, "Wyczyść i pokaż wszystko");
  await expect(row(page, "Szachy od zera")).toBeVisible();
  await expect(page.getByLabel("Szukaj rozmów")).toHaveValue("");
});

test("on a phone the conversation replaces the list, and its reply field stays above the keyboard", async ({
  openAs,
}) => {
  const page = await openAs("parent", "/app/messages");
  await page.setViewportSize(phoneSize);
  const listEntry = row(page, "Antek i ułamki");
  await listEntry.click();
  await expect(listEntry).toBeHidden();
  await expect(reply(page)).toBeInViewport({ ratio: 1 });

  // The on-screen keyboard covers the lower part of the window without resizing it.
  await page.evaluate(() => {
    const viewport = window.visualViewport;
    if (!viewport) return;
    Object.defineProperty(viewport, "height", { value: 500 });
    viewport.dispatchEvent(new Event("resize"));
  });
  const send = await page.getByRole("button", { name: "Wyślij odpowiedź" }).boundingBox();
  expect((send?.y ?? 500) + (send?.height ?? 0)).toBeLessThan(500);

  await page.goBack();
  await expect(listEntry).toBeFocused();
  await expect(page).toHaveURL(/messages$/);

  // The button for a new message is still there, but the conversation covers it.
  await sendMessage(page, "Marta Poranek", "Zielnik", "Czy liście mogą być z ogrodu?");
  await expect(page.getByRole("region", { name: "Treść rozmowy" })).toBeFocused();
});

test("a message is reported once even if the response is lost", async ({ openAs }) => {
  const page = await openAs("student", "/app/messages");
  await row(page, "Zadanie 5").click();
  const report = page.getByRole("button", { name: "Zgłoś wiadomość" }).first();
  await report.click();
  await page.getByLabel("Opisz, co się stało").fill("To nie było miłe.");
  const reconnect = await disruptRequests(page, "/records/safety", "lost response");
  await press(page, "Wyślij zgłoszenie");
  await expect(page.getByRole("dialog")).toContainText("Numer zgłoszenia");
  await reconnect();
  await page.keyboard.press("Escape");
  await report.click();
  await expect(page.getByRole("dialog")).toContainText("Otwarte");
});

/** Opens the messages like a link on another screen that passes this navigation state. */
const openMessagesWith = (page: Page, state: object) =>
  page.evaluate((usr) => {
    history.pushState({ usr, key: "link", place: 1 }, "", "/app/messages");
    dispatchEvent(new PopStateEvent("popstate"));
  }, state);

test("a document from a template opens the message dialog once", async ({ openAs }) => {
  const page = await openAs("parent", "/app/grades");
  await openMessagesWith(page, {
    vsMessageDraft: {
      source: "document-template",
      templateId: "wniosek",
      mode: "GROUP",
      subject: "Wniosek",
      body: "Proszę o zwolnienie.",
    },
  });
  const dialog = page.getByRole("dialog", { name: "Nowa rozmowa" });
  await expect(dialog.getByLabel("Wiadomość")).toHaveValue("Proszę o zwolnienie.");
  await page.keyboard.press("Escape");
  await page.goBack();
  // Forward does nothing until the browser has finished going back.
  await expect(page.getByRole("heading", { level: 1, name: "Oceny" })).toBeVisible();
  await page.goForward();
  await expect(row(page, "Antek i ułamki")).toBeVisible();
  await expect(dialog).toHaveCount(0);
});

test("a message draft from another screen does not replace an unsent message", async ({
  openAs,
}) => {
  const page = await openAs("teacher", "/app/messages");
  const to = page.getByLabel("Odbiorca");
  const subject = page.getByLabel("Temat", { exact: true });
  const text = page.getByLabel("Wiadomość", { exact: true });
  await press(page, "Nowa wiadomość");
  await to.fill("klonowicz");
  await page.keyboard.press("Enter");
  await expect(to).toHaveValue("Halina Klonowicz · Dyrektor");
  await to.press("End");
  await to.pressSequentially("zuk");
  await expect(to, "typing in a selected name starts a new search").toHaveValue("zuk");
  await expect(page.getByRole("button", { name: "Wyślij wiadomość" })).toBeDisabled();
  await to.fill("?");
  await page.keyboard.press("Enter");
  await expect(to, "a search without letters selects nobody").toHaveValue("?");
  await to.fill("klonowicz");
  await page.keyboard.press("Enter");
  await subject.fill("Rada");
  await page.keyboard.press("Escape");

  await openMessagesWith(page, {
    vsMessageDraft: {
      source: "document-template",
      templateId: "wniosek",
      mode: "DIRECT",
      subject: "Wycieczka",
      body: "Zapraszam na zebranie.",
    },
  });
  await expect(text).toHaveValue("Zapraszam na zebranie.");
  await expect(to).toHaveValue("");
  await page.reload();
  await expect(text, "a reload opens the draft again").toHaveValue("Zapraszam na zebranie.");
  await page.keyboard.press("Escape");
  await press(page, "Odrzuć zmiany");

  await press(page, "Nowa wiadomość");
  await expect(to).toHaveValue("Halina Klonowicz · Dyrektor");
  await expect(subject).toHaveValue("Rada");
});

test("an unsent group message keeps its recipients", async ({ openAs }) => {
  const page = await openAs("teacher", "/app/messages");
  const staff = page.getByLabel("Pracownicy");
  const toClass = page.getByLabel("Klasa", { exact: true });
  await press(page, "Wiadomość do grupy");
  await toClass.focus();
  await page.keyboard.type("5a");
  await page.keyboard.press("Enter");
  await expect(
    page.getByRole("dialog"),
    "Enter in a select field does not send the form",
  ).toBeVisible();
  await expect(toClass).not.toBeFocused();
  await staff.check();
  await toClass.selectOption("");
  await page.getByLabel("Wiadomość", { exact: true }).fill("Rada o 15:00.");
  await page.keyboard.press("Escape");
  await page.getByRole("link", { name: "Oceny", exact: true }).click();
  await page.getByRole("link", { name: "Wiadomości", exact: true }).click();
  await press(page, "Wiadomość do grupy");
  await expect(staff).toBeChecked();
  await expect(toClass).toHaveValue("");
});

test("Enter on the recipients of a finished group message sends nothing", async ({ openAs }) => {
  const page = await openAs("teacher", "/app/messages");
  await press(page, "Wiadomość do grupy");
  await page.getByLabel("Klasa", { exact: true }).selectOption("5a");
  await page.getByLabel("Temat").fill("Zebranie");
  await page.getByLabel("Wiadomość", { exact: true }).fill("Zapraszam o 17:00.");
  await expect(page.getByRole("button", { name: /^Wyślij do: \d+/ })).toBeEnabled();
  const sent: string[] = [];
  page.on("request", (request) => {
    if (request.method() === "POST") sent.push(request.url());
  });
  await page.getByLabel("Rodzice uczniów klasy").focus();
  await page.keyboard.press("ArrowDown");
  await page.keyboard.press("Enter");
  await expect(page.getByLabel("Klasa", { exact: true })).toBeFocused();
  await page.keyboard.press("Enter");
  await expect(page.getByLabel("Temat")).toBeFocused();
  await settled(page);
  expect(sent).toEqual([]);
});
