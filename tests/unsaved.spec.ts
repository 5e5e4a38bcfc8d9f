import type { Page } from "@playwright/test";
import type { Person } from "../tools/localSchool";
import { newRecord } from "./newRecord";
import { disruptRequests, expect, press, test, typePassword, waitUntilLive } from "./school";

const question = (page: Page) => page.getByRole("dialog", { name: "Masz niezapisane zmiany" });
const subject = (page: Page) => page.getByLabel("Temat", { exact: true });

async function startTicket(page: Page, title: string) {
  await press(page, "Dodaj zgłoszenie");
  await subject(page).fill(title);
}

test("every way of leaving a filled form asks for confirmation once", async ({ openAs }) => {
  const page = await openAs("teacher", "/app/lessons");
  await page.getByRole("link", { name: "Pomoc i zgłoszenia" }).click();
  await startTicket(page, "Rzutnik w sali 12");

  const ways: Record<string, () => Promise<unknown>> = {
    Escape: () => page.keyboard.press("Escape"),
    "a press beside the dialog": () => page.mouse.click(5, 5),
    "the button": () => press(page, "Anuluj"),
    Back: () => page.goBack(),
  };
  for (const [way, leave] of Object.entries(ways)) {
    await leave();
    await expect(question(page), way).toBeVisible();
    await press(page, "Wróć do pisania");
    await expect(question(page)).toBeHidden();
    await expect(subject(page), way).toHaveValue("Rzutnik w sali 12");
    await expect(page).toHaveURL(/tickets$/);
  }

  await page.goBack();
  await press(page, "Odrzuć zmiany");
  await expect(page).toHaveURL(/lessons$/);
  await page.goForward();
  await press(page, "Dodaj zgłoszenie");
  await expect(subject(page), "discarded text does not come back").toHaveValue("");
  await page.keyboard.press("Escape");
  await expect(page.getByRole("dialog"), "an empty form closes without a question").toHaveCount(0);
});

test("leaving unsaved attendance asks for confirmation", async ({ openAs }) => {
  const page = await openAs("teacher", "/app/attendance-session");
  const first = page.getByLabel(/^Obecność: /).first();
  await first.selectOption("Spóźniony");
  const lesson = page.getByLabel("Wybierz lekcję");
  const chosen = await lesson.inputValue();
  await lesson.selectOption({ index: 3 });
  await press(page, "Wróć do pisania");
  await expect(lesson).toHaveValue(chosen);
  await expect(first).toHaveValue("Spóźniony");

  await press(page, "Wyloguj");
  await press(page, "Wróć do pisania");
  await expect(first).toHaveValue("Spóźniony");

  await page.getByRole("link", { name: "Oceny", exact: true }).click();
  await press(page, "Odrzuć zmiany");
  await expect(page).toHaveURL(/grades$/);
});

test("signing out asks about an unsent message on another screen, but not about an empty one", async ({
  openAs,
}) => {
  const page = await openAs("parent", "/app/messages");
  const write = async (text: string) => {
    await press(page, "Nowa wiadomość");
    await subject(page).fill(text);
    await page.keyboard.press("Escape");
    await page.getByRole("link", { name: "Oceny", exact: true }).click();
    await press(page, "Wyloguj");
  };
  await write("Zielnik");
  await expect(question(page)).toContainText("Na innym ekranie");
  await press(page, "Wróć do pisania");
  await page.getByRole("link", { name: "Wiadomości", exact: true }).click();
  await write("");
  await expect(page).toHaveURL("/logowanie");
});

test("a form's input survives the end of the session, for the same user only", async ({
  openAs,
}) => {
  const page = await openAs("teacher", "/app/tickets");
  const endSignIn = async () => {
    await page.context().clearCookies();
    await page.evaluate(() => window.dispatchEvent(new Event("vs:session-expired")));
  };
  const comeBack = async (person: Person) => {
    await typePassword(page, person);
    await page.getByRole("link", { name: "Pomoc i zgłoszenia" }).click();
    await press(page, "Dodaj zgłoszenie");
  };

  await waitUntilLive(page);
  await startTicket(page, "Skrzypi podłoga");
  await page.context().clearCookies();
  await page.getByLabel("Opis").fill("W sali 4, przy oknie.");
  await press(page, "Zapisz wpis");
  await expect(page.getByRole("alert")).toContainText("Zaloguj się ponownie.");
  await endSignIn();
  await comeBack("teacher");
  await expect(subject(page)).toHaveValue("Skrzypi podłoga");
  await expect(page.getByLabel("Opis")).toHaveValue("W sali 4, przy oknie.");

  await endSignIn();
  await comeBack("counselor");
  await expect(subject(page)).toHaveValue("");
});

test("an edit continued after signing in again keeps a colleague's changes", async ({
  openAs,
  school,
}) => {
  const homework = newRecord(school, {
    kind: "assignments",
    data: {
      title: "Zielnik z klonu",
      subject: "Biologia",
      instructions: "Zbierz pięć liści.",
      due: "2027-05-04",
      points: 10,
      materialId: "",
    },
  });
  const stored = () => school.store.records.find(homework.schoolId, homework.id)?.data;
  const colleagueWrites = (version: number, data: object) =>
    school.store.records.save(
      { ...homework, version, data: { ...homework.data, ...data } },
      "Kolega",
      "",
    );
  const edit = async () => {
    await page.getByLabel("Szukaj wpisów").fill("klonu");
    await page.getByRole("button", { name: "Otwórz", exact: true }).click();
    await press(page, "Edytuj");
  };
  const instructions = () => page.getByLabel("Polecenie");
  const theirs = () => page.getByRole("status").filter({ hasText: "W międzyczasie" });

  const page = await openAs("teacher", "/app/assignments");
  await edit();
  await instructions().fill("Zbierz siedem liści.");
  await page.getByLabel("Powód zmiany").fill("Więcej drzew");
  await waitUntilLive(page);
  await page.context().clearCookies();
  await page.evaluate(() => window.dispatchEvent(new Event("vs:session-expired")));
  colleagueWrites(2, { instructions: "Zbierz pięć liści i podpisz je.", points: 15 });
  await typePassword(page, "teacher");
  await page.getByRole("link", { name: "Zadania", exact: true }).click();
  await edit();

  await expect(instructions()).toHaveValue("Zbierz siedem liści.");
  await expect(
    page.getByLabel("Maks. punkty"),
    "the user did not change this field, so it has the colleague's value",
  ).toHaveValue("15");
  await expect(theirs()).toContainText("Zbierz pięć liści i podpisz je.");
  await press(page, "Zapisz wpis");
  await expect(page.getByRole("button", { name: "Twoja treść" })).toBeFocused();
  await press(page, "Treść ze szkoły");
  await expect(instructions()).toHaveValue("Zbierz pięć liści i podpisz je.");
  await press(page, "Twoja treść");

  // Now a colleague saves first while the form is open.
  colleagueWrites(3, { instructions: "Zbierz dziesięć liści.", points: 20 });
  await press(page, "Zapisz wpis");
  await expect(page.getByText("Twoja treść poczeka")).toBeVisible();
  await press(page, "Anuluj");
  await expect(question(page)).toBeHidden();
  await edit();
  await expect(theirs()).toContainText("Zbierz dziesięć liści.");
  await press(page, "Twoja treść");
  await press(page, "Zapisz wpis");
  await expect(page.getByRole("dialog")).toHaveCount(0);
  expect(stored()).toMatchObject({ instructions: "Zbierz siedem liści.", points: 20 });
});

test("an unsent edit does not overwrite a newer version of the record", async ({
  openAs,
  school,
}) => {
  const data = { title: "Głośna wentylacja", category: "Problem", content: "Sala 3." };
  const shared = { kind: "tickets", classId: "", status: "OPEN" } as const;
  const ticket = newRecord(school, { ...shared, data });
  // It has the same text as the edit will have, but does not prove that the edit was saved.
  newRecord(school, { ...shared, data: { ...data, content: "Sala 3 i 4." } });
  const page = await openAs("director", `/app/tickets?open=${ticket.id}`);
  await press(page, "Edytuj");
  await page.getByLabel("Opis").fill("Sala 3 i 4.");
  await page.getByLabel("Powód zmiany").fill("Druga sala");
  const connect = await disruptRequests(page, `/records/tickets/${ticket.id}`, "unreachable");
  await press(page, "Zapisz wpis");
  const changed = { ...data, title: "Cicha wentylacja", content: "Naprawiona." };
  school.store.records.save({ ...ticket, version: 2, data: changed }, "Kolega", "");
  await press(page, "Sprawdź listę bez ponawiania");
  await connect();

  await page.getByLabel("Szukaj wpisów").fill("cicha");
  await press(page, "Otwórz");
  await press(page, "Edytuj");
  await expect(subject(page), "the form shows what was sent").toHaveValue("Głośna wentylacja");
  await press(page, "Ponów tę samą operację");
  await expect(
    subject(page),
    "the user did not change this field, so it has the colleague's value",
  ).toHaveValue("Cicha wentylacja");
  await expect(page.getByLabel("Opis")).toHaveValue("Sala 3 i 4.");
  await expect(page.getByRole("status").filter({ hasText: "Naprawiona." })).toBeVisible();
});

test("input stays in the form until the server has saved it", async ({ openAs }) => {
  const page = await openAs("teacher", "/app/tickets");
  const row = page.getByRole("row").filter({ hasText: "Zacina się okno" });
  await startTicket(page, "Zacina się okno");
  await page.getByLabel("Opis").fill("Sala 9.");
  let connect = await disruptRequests(page, "/records/tickets", "unreachable");
  await press(page, "Zapisz wpis");
  await press(page, "Sprawdź listę bez ponawiania");
  await connect();
  await press(page, "Dodaj zgłoszenie");
  await expect(subject(page)).toHaveValue("Zacina się okno");
  await expect(subject(page)).toBeDisabled();
  await press(page, "Ponów tę samą operację");
  await expect(row).toHaveCount(1);

  await startTicket(page, "Zacina się okno obok");
  await page.getByLabel("Opis").fill("Sala 10.");
  connect = await disruptRequests(page, "/records/tickets", "unanswered");
  await press(page, "Zapisz wpis");
  await expect(page.getByText("Sprawdzamy potwierdzenie zapisu")).toBeVisible();
  await connect();
  await press(page, "Sprawdź listę bez ponawiania");
  await expect(row).toHaveCount(2);
  await press(page, "Dodaj zgłoszenie");
  await expect(subject(page), "already saved, so the form is empty").toHaveValue("");
});

test("a form that was left while saving shows the result on return", async ({ openAs }) => {
  const page = await openAs("teacher", "/app/lessons");
  await page.getByRole("link", { name: "Pomoc i zgłoszenia" }).click();
  const leaveDuring = async (how: "held" | "lost") => {
    const endDisruption = await disruptRequests(page, "/records/tickets", how);
    await press(page, "Zapisz wpis");
    await expect(subject(page)).toBeDisabled();
    await page.goBack();
    await expect(page).toHaveURL(/lessons$/);
    return endDisruption;
  };
  const comeBack = async () => {
    await page.goForward();
    await press(page, "Dodaj zgłoszenie");
  };

  await startTicket(page, "Kapie z kranu");
  await page.getByLabel("Opis").fill("Toaleta na parterze.");
  let endDisruption = await leaveDuring("held");
  await comeBack();
  await expect(subject(page), "the form can't be sent twice").toBeDisabled();
  await endDisruption();
  await expect(page.getByRole("dialog")).toHaveCount(0);
  await expect(page.getByRole("row").filter({ hasText: "Kapie z kranu" })).toHaveCount(1);

  await startTicket(page, "Nie działa dzwonek");
  await page.getByLabel("Opis").fill("Na drugim piętrze.");
  endDisruption = await leaveDuring("lost");
  await endDisruption();
  const notice = page.getByRole("status").filter({ hasText: "Treść czeka tam, gdzie ją wpisano." });
  await expect(notice).toBeVisible();
  await comeBack();
  await expect(subject(page)).toHaveValue("Nie działa dzwonek");
  await press(page, "Ponów tę samą operację");
  await expect(page.getByRole("row").filter({ hasText: "Nie działa dzwonek" })).toHaveCount(1);
});

test("unsent input survives a reload, and the list shows it", async ({ openAs }) => {
  const page = await openAs("teacher", "/app/tickets");
  const row = page.getByRole("row").filter({ hasText: "Pęknięta szyba" });
  await startTicket(page, "Pęknięta szyba");
  await page.getByLabel("Opis").fill("Sala 7.");
  const connect = await disruptRequests(page, "/records/tickets", "unreachable");
  await press(page, "Zapisz wpis");
  await press(page, "Sprawdź listę bez ponawiania");
  await connect();
  await page.reload();
  await expect(page.getByText("Szkoła nie potwierdziła jeszcze tego wpisu.")).toBeVisible();
  await press(page, "Dokończ wysyłanie");
  await expect(subject(page)).toHaveValue("Pęknięta szyba");
  await press(page, "Ponów tę samą operację");
  await expect(row).toHaveCount(1);
  await expect(page.getByText("Szkoła nie potwierdziła jeszcze tego wpisu.")).toBeHidden();
  await page.reload();
  await expect(row, "saved input does not come back").toHaveCount(1);
  await expect(page.getByRole("button", { name: "Wróć do pisania" })).toHaveCount(0);
});
