import type { Page } from "@playwright/test";
import { demoSignIn, type LocalSchool } from "../tools/localSchool";
import { expect, isLive, test } from "./school";

test.use({ ownSchool: true });

const toast = (page: Page) => page.getByRole("region", { name: "Nowe powiadomienia" });
const bell = (page: Page) => page.getByRole("link", { name: /^Powiadomienia, nieprzeczytane/ });
const press = (page: Page, name: string) =>
  page.getByRole("button", { name, exact: true }).last().click();
const openNews = (page: Page) => toast(page).getByRole("button", { name: "Otwórz" }).click();

async function unread(page: Page): Promise<number> {
  const name = await bell(page).getAttribute("aria-label");
  return Number(name?.match(/\d+/)?.[0]);
}

/** The parent's child gets a grade, without the screens that lead to it. */
async function grade(teacher: Page, { store }: LocalSchool, title: string) {
  const { studentId } = demoSignIn;
  const pupil = store.people.user(studentId);
  const [classId] = store.people.classIdsByUser(pupil?.schoolId ?? "").get(studentId) ?? [];
  const csrf = await teacher.evaluate(() => /vs_csrf=([^;]+)/.exec(document.cookie)?.[1] ?? "");
  const answer = await teacher.request.post("/api/v1/records/grades", {
    headers: { "X-CSRF-Token": csrf },
    data: {
      classId,
      studentId,
      data: {
        subject: "Historia",
        value: "5",
        category: "Aktywność",
        weight: 1,
        description: title,
        day: "2026-12-01",
      },
    },
  });
  expect(answer.ok(), await answer.text()).toBe(true);
}

/** The requests that read the list of grades, from now on. */
function countReads(page: Page) {
  const reads: string[] = [];
  page.on("request", (request) => {
    if (request.url().endsWith("/records/grades")) reads.push(request.url());
  });
  return () => reads.splice(0).length;
}

const row = (page: Page, text: string) => page.getByRole("row").filter({ hasText: text });

test("what a teacher saves stands at the parent's at once", async ({ openAs, school }) => {
  const teacher = await openAs("teacher", "/app/tickets");
  const parent = await openAs("parent", "/app/grades");
  await isLive(parent);
  const before = await unread(parent);
  await expect(parent).toHaveTitle(`(${before}) Oceny · VovazEzozer`);

  await grade(teacher, school, "Kronika klasy");
  await expect(toast(parent)).toContainText("nowa ocena 5");
  await expect(parent).toHaveTitle(`(${before + 1}) Oceny · VovazEzozer`);
  await expect.poll(() => unread(parent)).toBe(before + 1);
  await expect(row(parent, "Kronika klasy")).toBeVisible();

  await openNews(parent);
  await expect(parent.getByRole("dialog")).toContainText("Kronika klasy");
  await expect(parent).toHaveTitle(`(${before}) Oceny · VovazEzozer`);
});

test("a stream that was cut catches up by itself", async ({ openAs, page, school, signIn }) => {
  const teacher = await openAs("teacher", "/app/tickets");
  await signIn(page, "parent");
  const reads = countReads(page);
  await page.goto("/app/grades");
  await isLive(page);
  await expect(page.getByRole("cell").first()).toBeVisible();
  expect(reads(), "the stream's first word is no news").toBe(1);

  await page.context().setOffline(true);
  await expect(page.getByText("Ponawiam połączenie")).toBeVisible();
  await grade(teacher, school, "Mapa Europy");
  await page.context().setOffline(false);
  await expect(row(page, "Mapa Europy")).toBeVisible();
  await expect(toast(page)).toContainText("nowa ocena 5");
});

test("a notice over an open form takes nothing from it", async ({ openAs, school }) => {
  const teacher = await openAs("teacher", "/app/tickets");
  const parent = await openAs("parent", "/app/tickets");
  await isLive(parent);
  await press(parent, "Dodaj zgłoszenie");
  const subject = parent.getByLabel("Temat", { exact: true });
  await subject.fill("Nie działa dzwonek");

  await grade(teacher, school, "Wojny punickie");
  await toast(parent).getByText("nowa ocena 5").click();
  await expect(subject).toBeFocused();
  await parent.keyboard.press("Escape");
  await expect(toast(parent)).not.toContainText("nowa ocena");
  await expect(subject).toHaveValue("Nie działa dzwonek");

  await grade(teacher, school, "Hannibal");
  await openNews(parent);
  await press(parent, "Wróć do pisania");
  await expect(subject).toHaveValue("Nie działa dzwonek");
  await openNews(parent);
  await press(parent, "Odrzuć zmiany");
  await expect(parent.getByRole("dialog")).toContainText("Hannibal");
});

test("a sign-in that ended while nobody looked leaves nothing on the screen", async ({
  openAs,
}) => {
  const parent = await openAs("parent", "/app/grades");
  await isLive(parent);
  await parent.context().setOffline(true);
  await parent.context().clearCookies({ name: "vs_session" });
  await parent.context().setOffline(false);
  await expect(parent).toHaveURL("/logowanie");
});
