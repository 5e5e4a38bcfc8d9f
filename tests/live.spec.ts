import type { Page } from "@playwright/test";
import { deliver } from "../service/communication/notify";
import { demoSchoolId } from "../service/demo/ids";
import { chosenIn } from "../service/http/lastChosen";
import { demoSignIn, type LocalSchool } from "../tools/localSchool";
import { settled } from "../tools/settled";
import { expect, press, signInWithPassword, test, waitUntilLive } from "./school";

test.use({ ownSchool: true });

const toast = (page: Page) => page.getByRole("region", { name: "Nowe powiadomienia" });
const bell = (page: Page) => page.getByRole("link", { name: /^Powiadomienia, nieprzeczytane/ });
const openNotification = (page: Page) =>
  toast(page).getByRole("button", { name: "Otwórz" }).click();

async function unread(page: Page): Promise<number> {
  const name = await bell(page).getAttribute("aria-label");
  return Number(name?.match(/\d+/)?.[0]);
}

/** Sends the request that a user's screen would send. */
async function send(page: Page, path: string, data: object) {
  const csrf = await page.evaluate(() => /vs_csrf=([^;]+)/.exec(document.cookie)?.[1] ?? "");
  const headers = { "X-CSRF-Token": csrf };
  const response = await page.request.post(`/api/v1${path}`, { headers, data });
  expect(response.ok(), await response.text()).toBe(true);
}

/** The teacher gives the parent's child a grade. */
async function giveGrade(teacher: Page, { store }: LocalSchool, description: string) {
  const { studentId } = demoSignIn;
  const pupil = store.people.user(studentId);
  const [classId] = store.people.classIdsByUser(pupil?.schoolId ?? "").get(studentId) ?? [];
  const data = { subject: "Historia", value: "5", category: "Aktywność", weight: 1 };
  const record = { classId, studentId, data: { ...data, description, day: "2026-12-01" } };
  await send(teacher, "/records/grades", record);
}

/** Returns a function that counts the requests for the list of grades since its last call. */
function countReads(page: Page) {
  const reads: string[] = [];
  page.on("request", (request) => {
    if (request.url().endsWith("/records/grades")) reads.push(request.url());
  });
  return () => reads.splice(0).length;
}

const row = (page: Page, text: string) => page.getByRole("row").filter({ hasText: text });

test("a parent sees a new grade at once", async ({ openAs, school }) => {
  const teacher = await openAs("teacher", "/app/tickets");
  const parent = await openAs("parent", "/app/grades");
  await waitUntilLive(parent);
  const before = await unread(parent);
  await expect(parent).toHaveTitle(`(${before}) Oceny · VovazEzozer`);

  await giveGrade(teacher, school, "Kronika klasy");
  await expect(toast(parent)).toContainText("nowa ocena 5");
  await expect(parent).toHaveTitle(`(${before + 1}) Oceny · VovazEzozer`);
  await expect.poll(() => unread(parent)).toBe(before + 1);
  await expect(row(parent, "Kronika klasy")).toBeVisible();

  await openNotification(parent);
  await expect(parent.getByRole("dialog")).toContainText("Kronika klasy");
  await expect(parent).toHaveTitle(`(${before}) Oceny · VovazEzozer`);
});

test("after a lost connection the live stream delivers the missed changes", async ({
  openAs,
  page,
  school,
  signIn,
}) => {
  const teacher = await openAs("teacher", "/app/tickets");
  await signIn(page, "parent");
  const reads = countReads(page);
  await page.goto("/app/grades");
  await waitUntilLive(page);
  await expect(page.getByRole("cell").first()).toBeVisible();
  expect(reads(), "connecting the stream causes no reload").toBe(1);

  await page.context().setOffline(true);
  await expect(page.getByText("Ponawiam połączenie")).toBeVisible();
  await giveGrade(teacher, school, "Mapa Europy");
  await page.context().setOffline(false);
  await expect(row(page, "Mapa Europy")).toBeVisible();
  await expect(toast(page)).toContainText("nowa ocena 5");

  await page.evaluate(() => {
    const detail = { id: "1", title: "Z telefonu", body: "", link: "/app/grades", source: "push" };
    dispatchEvent(new CustomEvent("vs:notification", { detail }));
  });
  await expect(toast(page)).toContainText("Z telefonu");
});

test("old unread notifications don't make the screen reload", async ({ page, school, signIn }) => {
  const { studentId } = demoSignIn;
  const { store } = school;
  const schoolId = store.people.user(studentId)?.schoolId ?? "";
  const notice = { title: "Ocena", body: "", link: "/app/grades", category: "journal" } as const;
  for (let day = 0; day < 60; day++) deliver(store, schoolId, { ...notice, to: [studentId] });
  await signIn(page, "student");
  const reads = countReads(page);
  await page.goto("/app/grades");
  await waitUntilLive(page);
  await settled(page);
  expect(reads()).toBe(1);
});

test("the menu marks unread messages until all are read", async ({ openAs }) => {
  const teacher = await openAs("teacher", "/app/tickets");
  const parent = await openAs("parent", "/app/grades");
  const unreadMark = parent.getByTitle("Masz nieprzeczytane wiadomości");
  await expect(unreadMark).toBeVisible();
  await waitUntilLive(parent);
  const notifications = await (await parent.request.get("/api/v1/notifications")).json();
  await send(parent, "/notifications/read-all", { snapshot: notifications.readSnapshot });
  await expect(unreadMark).toHaveCount(0);

  const { user } = await (await parent.request.get("/api/v1/bootstrap")).json();
  await send(teacher, "/messages", {
    recipientId: user.id,
    subject: "Kapcie",
    body: "Są w szatni.",
  });
  await expect(unreadMark).toBeVisible();
});

test("an open form keeps its class when the order of classes changes", async ({
  openAs,
  school,
}) => {
  const teacher = await openAs("teacher", "/app/trips");
  await waitUntilLive(teacher);
  await press(teacher, "Zaplanuj wycieczkę");
  const schoolClass = teacher.getByLabel("Klasa", { exact: true });
  const options = schoolClass.getByRole("option");
  const selectedClass = await schoolClass.inputValue();
  const otherClass = (await options.last().getAttribute("value")) ?? "";
  expect(otherClass).not.toBe(selectedClass);

  const { user } = await (await teacher.request.get("/api/v1/bootstrap")).json();
  const lastChosen = chosenIn(school.store);
  const { version = 0 } = lastChosen.find(demoSchoolId, user.id) ?? {};
  lastChosen.saveOwn(demoSchoolId, user.id, { id: otherClass }, version);
  // The menu's mark for unread messages then changes, so the page also reloads the list of classes.
  const notifications = await (await teacher.request.get("/api/v1/notifications")).json();
  await send(teacher, "/notifications/read-all", { snapshot: notifications.readSnapshot });
  await expect(options.first()).toHaveAttribute("value", otherClass);
  await expect(schoolClass).toHaveValue(selectedClass);
});

test("a notification never discards the input of an open form without asking", async ({
  openAs,
}) => {
  const director = await openAs("director", "/app/tickets");
  const teacher = await openAs("teacher", "/app/announcements");
  const publish = (title: string) =>
    send(director, "/records/announcements", {
      data: { title, content: "Szczegóły na tablicy.", audience: "Pracownicy" },
    });
  await waitUntilLive(teacher);
  await press(teacher, "Dodaj ogłoszenie");
  const title = teacher.getByLabel("Tytuł");
  await title.fill("Kiermasz ciast");

  await publish("Próba dzwonka");
  await toast(teacher).getByText("Próba dzwonka").click();
  await expect(title).toBeFocused();
  await teacher.keyboard.press("Escape");
  await expect(toast(teacher)).not.toContainText("Próba dzwonka");
  await expect(title).toHaveValue("Kiermasz ciast");

  await publish("Rada o 15:00");
  await openNotification(teacher);
  await press(teacher, "Wróć do pisania");
  await expect(title).toHaveValue("Kiermasz ciast");
  await openNotification(teacher);
  await press(teacher, "Odrzuć zmiany");
  await expect(teacher.getByRole("dialog", { name: "Rada o 15:00" })).toBeVisible();
});

test("a session that ended while offline leads to the sign-in page, even with unsent text", async ({
  openAs,
}) => {
  const parent = await openAs("parent", "/app/messages");
  await waitUntilLive(parent);
  await press(parent, "Nowa wiadomość");
  await parent.getByLabel("Temat", { exact: true }).fill("Kapcie");
  await parent.context().setOffline(true);
  await parent.context().clearCookies({ name: "vs_session" });
  await parent.context().setOffline(false);
  await expect(parent).toHaveURL("/logowanie");
});

test("discarded replies don't come back after signing out and in again", async ({ openAs }) => {
  const page = await openAs("parent", "/app/messages");
  const reply = page.getByLabel("Twoja odpowiedź");
  const open = (subject: string) => page.getByRole("listitem").filter({ hasText: subject }).click();
  await waitUntilLive(page);
  await open("Antek i ułamki");
  await reply.fill("Dziękuję za wiadomość.");
  await open("Szachy od zera");
  await press(page, "Wyloguj");
  await press(page, "Odrzuć zmiany");
  await signInWithPassword(page, "parent");
  await page.getByRole("link", { name: "Wiadomości", exact: true }).click();
  await open("Antek i ułamki");
  await expect(reply).toHaveValue("");
});
