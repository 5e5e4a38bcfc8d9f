import type { Page } from "@playwright/test";
import { demoFamilies } from "../service/demo/families";
import { demoSchoolId } from "../service/demo/ids";
import { newRecord } from "./newRecord";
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

const openAssistant = (page: Page) => press(page, "Otwórz asystenta AI – VovazEzozer");
const message = (page: Page) => page.getByLabel("Wiadomość do asystenta");
const signOut = (page: Page) => press(page, "Wyloguj");

async function ask(page: Page, question: string) {
  await message(page).fill(question);
  await press(page, "Wyślij");
}

/** The buttons of earlier actions are disabled but still visible above the new one. */
const confirmAction = (page: Page) =>
  page.getByRole("button", { name: "Wykonaj", exact: true, disabled: false }).click();

/** Returns how many conversations are saved in the tab. */
const countConversations = (page: Page) =>
  page.evaluate(
    () => Object.keys(sessionStorage).filter((key) => key.startsWith("corvanta-assistant")).length,
  );

test("a pupil asks the assistant on a phone, hears the answer and stops it with one press", async ({
  openAs,
}) => {
  const page = await openAs("student", "/app");
  await page.setViewportSize(phoneSize);
  await page.evaluate(() => {
    const spoken: string[] = [];
    speechSynthesis.speak = ({ text }) => {
      spoken.push(text);
      document.title = spoken.join(" ");
    };
    speechSynthesis.cancel = () => {
      document.title = "cisza";
    };
  });
  await openAssistant(page);
  await press(page, "Czytaj odpowiedzi na głos");
  await ask(page, "Jak zacząć zadanie z ułamkami?");
  const ratingButton = page.getByRole("button", { name: "Pomogło", exact: true });
  await expect(ratingButton).toBeVisible();
  await page.setViewportSize({ ...phoneSize, height: 430 });
  await expect(ratingButton, "visible above the on-screen keyboard").toBeInViewport();
  await expect(page).toHaveTitle(/[.?!]$/);
  await press(page, "Czytaj odpowiedzi na głos");
  await expect(page).toHaveTitle("cisza");
});

test("the assistant opens a screen after confirmation, and never discards typed text without asking", async ({
  openAs,
}) => {
  const page = await openAs("teacher", "/app/ai");
  await page.getByLabel("Arkusz ucznia").fill("Moje zadanie");
  await openAssistant(page);
  await ask(page, "Otwórz zadanie Komórka jak miasto");
  await confirmAction(page);
  await press(page, "Wróć do pisania");
  await expect(page.getByText("Nie udało się wykonać: Otwórz zadanie")).toBeVisible();
  await expect(page.getByLabel("Arkusz ucznia")).toHaveValue("Moje zadanie");

  await page.setViewportSize(phoneSize);
  await ask(page, "Otwórz zadanie Komórka jak miasto");
  await confirmAction(page);
  await press(page, "Odrzuć zmiany");
  await expect(page.getByPlaceholder("Szukaj")).toHaveValue("Komórka jak miasto");
  await expect(
    message(page),
    "the assistant closes so that it does not cover the opened screen",
  ).toBeHidden();
  await page.getByLabel("Filtr klasy").selectOption("4a");

  await openAssistant(page);
  await ask(page, "Otwórz zadanie Komórka jak miasto");
  await confirmAction(page);
  await expect(
    page.getByLabel("Filtr klasy"),
    "the class filter is cleared, as the assignment may be for any class",
  ).toHaveValue("");

  await openAssistant(page);
  await ask(page, "Otwórz wiadomości");
  const nextTurn = page.waitForRequest(/ai-assistant\/chat/);
  await confirmAction(page);
  expect((await nextTurn).postDataJSON().context.route).toBe("/app/messages");
  await expect(page).toHaveURL("/app/messages");
  await expect(page.getByRole("button", { name: /asystenta AI/ })).toBeHidden();
  await page.goBack();
  await openAssistant(page);
  await expect(page.getByText("Wykonano: Otwórz ekran: Wiadomości i ogłoszenia")).toBeVisible();
  await page.evaluate(() => history.go(-2));
  await expect(message(page), "the assistant does not cover the previous page").toBeHidden();
});

test("a question whose answer was lost in a reload stands in the field again", async ({
  openAs,
}) => {
  const page = await openAs("student", "/app");
  await openAssistant(page);
  const reconnect = await disruptRequests(page, /ai-assistant\/chat/, "lost request");
  await ask(page, "nie chcę żyć");
  await expect(page.getByText("Asystent odpowiada…")).toBeVisible();
  await page.reload();
  await reconnect();
  await openAssistant(page);
  await expect(page.getByText("Połączenie z asystentem zostało przerwane.")).toBeVisible();
  await expect(message(page)).toHaveValue("nie chcę żyć");
  await page.keyboard.press("Enter");
  await expect(page.getByText("116 111")).toBeVisible();
});

test("a confirmation that appears while the user types does not take the focus", async ({
  openAs,
}) => {
  const page = await openAs("teacher", "/app/ai");
  const sheet = page.getByLabel("Arkusz ucznia");
  const confirmation = page.getByRole("group", { name: "Potwierdzenie akcji asystenta" });
  const askAndWrite = async () => {
    await sheet.fill("");
    await openAssistant(page);
    const endDisruption = await disruptRequests(page, /ai-assistant\/chat/, "delayed request");
    await ask(page, "Otwórz plan");
    await press(page, "Zamknij asystenta");
    await sheet.click();
    await page.keyboard.type("Pierwsze zadanie ");
    await endDisruption();
    await expect(page.getByText("Potwierdź lub anuluj akcję asystenta.").last()).toBeAttached();
    await page.keyboard.type("i drugie zadanie");
    await expect(sheet).toHaveValue("Pierwsze zadanie i drugie zadanie");
  };
  await askAndWrite();
  const confirm = confirmation.getByRole("button", { name: "Wykonaj" });
  await expect(confirm).toBeEnabled();

  for (const focused of [confirmation, confirm]) {
    await focused.focus();
    await page.keyboard.type("a potem oceny");
    await expect(message(page)).toHaveValue("a potem oceny");
    await expect(confirm, "typing has not pressed the button").toBeEnabled();
    await message(page).fill("");
  }
  await press(page, "Nowa rozmowa");
  await press(page, "Zamknij asystenta");

  await page.setViewportSize(phoneSize);
  await askAndWrite();
  await expect(confirmation, "the assistant does not cover the field").toBeHidden();
  await openAssistant(page);
  await expect(confirmation).toBeInViewport();
});

test("a parent uses the assistant's draft to request an excuse for each child's absence", async ({
  openAs,
  school,
}) => {
  const day = "2026-11-05";
  const children = demoFamilies[0]?.children.map(({ id }) => id) ?? [];
  const data = { lessonId: "", day, status: "Nieobecny", minutes: 0, note: "" };
  const createdAt = new Date().toISOString();
  const classIds = school.store.people.classIdsByUser(demoSchoolId);
  for (const studentId of children) {
    const [classId] = classIds.get(studentId) ?? [];
    newRecord(school, { kind: "attendance", studentId, classId, data, createdAt });
  }
  const page = await openAs("parent", "/app/excuses");
  await page.setViewportSize(phoneSize);
  const requestDraft = async (reason: string) => {
    await openAssistant(page);
    await ask(page, `Usprawiedliw ${day} ${reason}`);
    await confirmAction(page);
  };
  const reasonField = page.getByLabel("Uzasadnienie");
  for (const _child of children) {
    await requestDraft("Wizyta u dentysty.");
    await expect(reasonField).toHaveValue("Wizyta u dentysty.");
    await expect(page.getByLabel("Od", { exact: true })).toHaveValue(day);
    await reasonField.fill("Wizyta u dentysty o dziesiątej.");
    await page.reload();
    await requestDraft("Lekarz.");
    await expect(reasonField, "the parent's own text is kept").toHaveValue(/o dziesiątej/);
    await press(page, "Wyślij wniosek");
    await expect(reasonField).toBeHidden();
  }
  const sentExcuses = school.store.records
    .list(demoSchoolId, "excuses")
    .filter(({ data, studentId }) => data.from === day && children.includes(studentId));
  expect(sentExcuses.map(({ studentId }) => studentId).toSorted()).toEqual(children.toSorted());
  await requestDraft("Lekarz.");
  await expect(page.getByText(`z dnia ${day} już czeka na decyzję`)).toBeVisible();
});

async function startRecording(page: Page) {
  await page.evaluate(() => {
    const { stream } = new AudioContext().createMediaStreamDestination();
    navigator.mediaDevices.getUserMedia = async () => stream;
    const [track] = stream.getTracks();
    Object.defineProperty(window, "microphone", {
      configurable: true,
      get: () => track?.readyState,
    });
  });
  await press(page, "Nagraj wiadomość głosową");
  await expect(page.getByText("Nagrywanie…")).toBeVisible();
}

test("a new conversation stops the current recording", async ({ openAs }) => {
  const page = await openAs("teacher", "/app");
  await openAssistant(page);
  for (const _time of ["first", "second"]) {
    await startRecording(page);
    await press(page, "Nowa rozmowa");
    await expect(page.getByText("Nagrywanie…")).toBeHidden();
    expect(await page.evaluate("microphone")).toBe("ended");
  }
});

const activities: Record<string, (page: Page) => Promise<unknown>> = {
  async "an answer"(page) {
    await ask(page, "Odpowiedz powoli: jak zacząć zadanie z ułamkami?");
    await expect(page.getByText("Asystent odpowiada…")).toBeVisible();
  },
  async "a confirmation"(page) {
    await ask(page, "Otwórz plan");
    await expect(page.getByRole("button", { name: "Wykonaj" })).toBeVisible();
  },
  async "a recording"(page) {
    await ask(page, "Co dalej?");
    await startRecording(page);
  },
};

for (const [activity, start] of Object.entries(activities)) {
  test(`signing out during ${activity} leaves no conversation for the next user`, async ({
    openAs,
  }) => {
    const page = await openAs("teacher", "/app");
    await openAssistant(page);
    await start(page);
    expect(await countConversations(page)).toBe(1);
    const isRecording = activity === "a recording";
    await signOut(page);
    await expect(page).toHaveURL("/logowanie");
    await expect(page.locator("corvanta-assistant")).toHaveCount(0);
    expect(await countConversations(page)).toBe(0);
    if (isRecording) expect(await page.evaluate("microphone")).toBe("ended");

    await signInWithPassword(page, "parent");
    await expect(menu(page)).toBeVisible();
    await openAssistant(page);
    await expect(message(page)).toBeFocused();
    await expect(page.getByRole("log", { name: "Rozmowa z asystentem" })).toHaveText(
      "Dzień dobry! Napisz, w czym chcesz pomóc dziecku.",
    );
    expect(await countConversations(page)).toBe(0);
  });
}

test("an expired session opens the sign-in page when the user asks the assistant", async ({
  openAs,
}) => {
  const page = await openAs("student", "/app");
  await openAssistant(page);
  await ask(page, "Odpowiedz powoli: jak zacząć zadanie z ułamkami?");
  await expect(page.getByText("Asystent odpowiada…")).toBeVisible();
  await page.context().clearCookies();
  await press(page, "Zatrzymaj odpowiedź");
  await ask(page, "Co dalej?");
  await expect(page).toHaveURL(/\/logowanie/);
  await expect(page.locator("corvanta-assistant")).toHaveCount(0);
  expect(await countConversations(page)).toBe(0);
});

test("in the phone app the assistant uses the session, and the back button closes it", async ({
  page,
  school,
}) => {
  await page.setViewportSize(phoneSize);
  const phone = await startPhone(page, school);
  await phone.signIn("teacher");
  await page.goto("/app/grades");
  await openAssistant(page);
  await ask(page, "Co dalej?");
  await expect(page.getByRole("button", { name: "Pomogło", exact: true })).toBeVisible();
  await phone.pressBack();
  await expect(message(page)).toBeHidden();
  await expect(page).toHaveURL("/app/grades");
});
