import type { Page } from "@playwright/test";
import { demoSignIn, type Person } from "../tools/localSchool";
import { newRecord } from "./newRecord";
import { disruptRequests, expect, press, signInWithPassword, test, waitUntilLive } from "./school";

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

  const leaveActions: Record<string, () => Promise<unknown>> = {
    Escape: () => page.keyboard.press("Escape"),
    "a press beside the dialog": () => page.mouse.click(5, 5),
    "the button": () => press(page, "Anuluj"),
    Back: () => page.goBack(),
  };
  for (const [action, leave] of Object.entries(leaveActions)) {
    await leave();
    await expect(question(page), action).toBeVisible();
    await press(page, "Wróć do pisania");
    await expect(question(page)).toBeHidden();
    await expect(subject(page), action).toHaveValue("Rzutnik w sali 12");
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
  const attendance = page.getByLabel(/^Obecność: /).first();
  await attendance.selectOption("Spóźniony");
  const lesson = page.getByLabel("Wybierz lekcję");
  const chosen = await lesson.inputValue();
  await lesson.selectOption({ index: 3 });
  await press(page, "Wróć do pisania");
  await expect(lesson).toHaveValue(chosen);
  await expect(attendance).toHaveValue("Spóźniony");

  await press(page, "Wyloguj");
  await press(page, "Wróć do pisania");
  await expect(attendance).toHaveValue("Spóźniony");

  await page.getByRole("link", { name: "Oceny", exact: true }).click();
  await press(page, "Odrzuć zmiany");
  await expect(page).toHaveURL(/grades$/);
});

test("signing out asks about an unsent message on another screen, but not about an empty one", async ({
  openAs,
}) => {
  const page = await openAs("parent", "/app/messages");
  const writeAndSignOut = async (text: string) => {
    await press(page, "Nowa wiadomość");
    await subject(page).fill(text);
    await page.keyboard.press("Escape");
    await page.getByRole("link", { name: "Oceny", exact: true }).click();
    await press(page, "Wyloguj");
  };
  await writeAndSignOut("Zielnik");
  await expect(question(page)).toContainText("Na innym ekranie");
  await press(page, "Wróć do pisania");
  await page.getByRole("link", { name: "Wiadomości", exact: true }).click();
  await writeAndSignOut("");
  await expect(page).toHaveURL("/logowanie");
});

test("signing out asks about attendance that waits on another screen", async ({ openAs }) => {
  const page = await openAs("teacher", "/app/attendance-session");
  await page
    .getByLabel(/^Obecność: /)
    .first()
    .selectOption("Spóźniony");
  await page.goto("/app/grades");
  await press(page, "Wyloguj");
  await expect(question(page)).toContainText("Na innym ekranie");
  await press(page, "Odrzuć zmiany");
  await expect(page).toHaveURL("/logowanie");
});

test("a pupil with unsent text only types the PIN after the session has ended", async ({
  page,
}) => {
  const { schoolCode, studentId, pin } = demoSignIn;
  const codes = `/logowanie?school=${schoolCode}&student=${studentId}`;
  const signIn = async () => {
    await page.getByLabel("Twój PIN").fill(pin);
    await press(page, "Wejdź do swojej szkoły");
    await page.getByRole("link", { name: "Pomoc i zgłoszenia" }).click();
  };
  await page.goto(codes);
  await signIn();
  await startTicket(page, "Zgubiony worek");
  await waitUntilLive(page);
  await page.context().clearCookies();
  await page.evaluate(() => window.dispatchEvent(new Event("vs:session-expired")));
  await expect(page).toHaveURL(codes);
  await signIn();
  await press(page, "Dodaj zgłoszenie");
  await expect(subject(page)).toHaveValue("Zgubiony worek");

  await page.context().clearCookies();
  await page.reload();
  await expect(page, "also if the session ends during a reload").toHaveURL(codes);
  await signIn();
  await page.reload();
  await press(page, "Dodaj zgłoszenie");
  await expect(subject(page)).toHaveValue("Zgubiony worek");
});

test("a form's input survives the end of the session, for the same user only", async ({
  openAs,
}) => {
  const page = await openAs("teacher", "/app/tickets");
  const endSession = async () => {
    await page.context().clearCookies();
    await page.evaluate(() => window.dispatchEvent(new Event("vs:session-expired")));
  };
  const signInAndOpenForm = async (person: Person) => {
    await signInWithPassword(page, person);
    await page.getByRole("link", { name: "Pomoc i zgłoszenia" }).click();
    await press(page, "Dodaj zgłoszenie");
  };

  await waitUntilLive(page);
  await startTicket(page, "Skrzypi podłoga");
  await page.context().clearCookies();
  await page.getByLabel("Opis").fill("W sali 4, przy oknie.");
  await press(page, "Zapisz wpis");
  await expect(page.getByRole("alert")).toContainText("Zaloguj się ponownie.");
  await endSession();
  await signInAndOpenForm("teacher");
  await expect(subject(page)).toHaveValue("Skrzypi podłoga");
  await expect(page.getByLabel("Opis")).toHaveValue("W sali 4, przy oknie.");

  await endSession();
  await signInAndOpenForm("counselor");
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
  const openEditForm = async () => {
    await page.getByLabel("Szukaj wpisów").fill("klonu");
    await page.getByRole("button", { name: "Otwórz", exact: true }).click();
    await press(page, "Edytuj");
  };
  const instructions = () => page.getByLabel("Polecenie");
  const colleagueText = () => page.getByRole("status").filter({ hasText: "W międzyczasie" });

  const page = await openAs("teacher", "/app/assignments");
  await openEditForm();
  await instructions().fill("Zbierz siedem liści.");
  await page.getByLabel("Powód zmiany").fill("Więcej drzew");
  await waitUntilLive(page);
  await page.context().clearCookies();
  await page.evaluate(() => window.dispatchEvent(new Event("vs:session-expired")));
  colleagueWrites(2, { instructions: "Zbierz pięć liści i podpisz je.", points: 15 });
  await signInWithPassword(page, "teacher");
  await page.getByRole("link", { name: "Zadania", exact: true }).click();
  await openEditForm();

  await expect(instructions()).toHaveValue("Zbierz siedem liści.");
  await expect(
    page.getByLabel("Maks. punkty"),
    "the user did not change this field, so it has the colleague's value",
  ).toHaveValue("15");
  await expect(colleagueText()).toContainText("Zbierz pięć liści i podpisz je.");
  await press(page, "Zapisz wpis");
  // Not one of its buttons: a second press of Enter must not choose a side.
  await expect(colleagueText()).toBeFocused();
  await press(page, "Treść ze szkoły");
  await expect(instructions()).toHaveValue("Zbierz pięć liści i podpisz je.");
  await press(page, "Twoja treść");

  // Now a colleague saves first while the form is open.
  colleagueWrites(3, { instructions: "Zbierz dziesięć liści.", points: 20 });
  await press(page, "Zapisz wpis");
  await expect(page.getByText("Twoja treść poczeka")).toBeVisible();
  await press(page, "Anuluj");
  await expect(question(page)).toBeHidden();
  await openEditForm();
  await expect(colleagueText()).toContainText("Zbierz dziesięć liści.");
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
  // Another ticket already has the text of the edit. It must not count as the saved edit.
  newRecord(school, { ...shared, data: { ...data, content: "Sala 3 i 4." } });
  const page = await openAs("director", `/app/tickets?open=${ticket.id}`);
  await press(page, "Edytuj");
  await page.getByLabel("Opis").fill("Sala 3 i 4.");
  await page.getByLabel("Powód zmiany").fill("Druga sala");
  const endDisruption = await disruptRequests(page, `/records/tickets/${ticket.id}`, "unreachable");
  await press(page, "Zapisz wpis");
  const changed = { ...data, title: "Cicha wentylacja", content: "Naprawiona." };
  school.store.records.save({ ...ticket, version: 2, data: changed }, "Kolega", "");
  await press(page, "Sprawdź listę bez ponawiania");
  await endDisruption();

  await page.getByLabel("Szukaj wpisów").fill("cicha");
  await press(page, "Otwórz");
  await press(page, "Edytuj");
  await expect(subject(page), "the form shows the unsent edit").toHaveValue("Głośna wentylacja");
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
  let endDisruption = await disruptRequests(page, "/records/tickets", "unreachable");
  await press(page, "Zapisz wpis");
  await press(page, "Sprawdź listę bez ponawiania");
  await endDisruption();
  await press(page, "Dodaj zgłoszenie");
  await expect(subject(page)).toHaveValue("Zacina się okno");
  await expect(subject(page)).toBeDisabled();
  await press(page, "Ponów tę samą operację");
  await expect(row).toHaveCount(1);

  await startTicket(page, "Zacina się okno obok");
  await page.getByLabel("Opis").fill("Sala 10.");
  endDisruption = await disruptRequests(page, "/records/tickets", "lost response");
  await press(page, "Zapisz wpis");
  await expect(page.getByText("Sprawdzamy potwierdzenie zapisu")).toBeVisible();
  await endDisruption();
  await press(page, "Sprawdź listę bez ponawiania");
  await expect(row).toHaveCount(2);
  await press(page, "Dodaj zgłoszenie");
  await expect(subject(page), "already saved, so the form is empty").toHaveValue("");
});

test("a form that was left while saving shows the result on return", async ({ openAs }) => {
  const page = await openAs("teacher", "/app/lessons");
  await page.getByRole("link", { name: "Pomoc i zgłoszenia" }).click();
  const leaveWhileSaving = async (how: "delayed request" | "lost request") => {
    const endDisruption = await disruptRequests(page, "/records/tickets", how);
    await press(page, "Zapisz wpis");
    await expect(subject(page)).toBeDisabled();
    await page.goBack();
    await expect(page).toHaveURL(/lessons$/);
    return endDisruption;
  };
  const returnToForm = async () => {
    await page.goForward();
    await press(page, "Dodaj zgłoszenie");
  };

  await startTicket(page, "Kapie z kranu");
  await page.getByLabel("Opis").fill("Toaleta na parterze.");
  let endDisruption = await leaveWhileSaving("delayed request");
  await returnToForm();
  await expect(subject(page), "the form can't be sent twice").toBeDisabled();
  await endDisruption();
  await expect(page.getByRole("dialog")).toHaveCount(0);
  await expect(page.getByRole("row").filter({ hasText: "Kapie z kranu" })).toHaveCount(1);

  await startTicket(page, "Nie działa dzwonek");
  await page.getByLabel("Opis").fill("Na drugim piętrze.");
  endDisruption = await leaveWhileSaving("lost request");
  await endDisruption();
  const notice = page.getByText("Treść czeka tam, gdzie ją wpisano.");
  await expect(notice).toBeVisible();
  await returnToForm();
  await expect(subject(page)).toHaveValue("Nie działa dzwonek");
  await press(page, "Ponów tę samą operację");
  await expect(page.getByRole("row").filter({ hasText: "Nie działa dzwonek" })).toHaveCount(1);
});

test("unsent input survives a reload, and the list shows it", async ({ openAs }) => {
  const page = await openAs("teacher", "/app/tickets");
  const row = page.getByRole("row").filter({ hasText: "Pęknięta szyba" });
  await startTicket(page, "Pęknięta szyba");
  await page.getByLabel("Opis").fill("Sala 7.");
  const endDisruption = await disruptRequests(page, "/records/tickets", "unreachable");
  await press(page, "Zapisz wpis");
  await press(page, "Sprawdź listę bez ponawiania");
  await endDisruption();
  await page.reload();
  await expect(page.getByText("Szkoła nie potwierdziła jeszcze tego wpisu.")).toBeVisible();
  await press(page, "Dokończ wysyłanie");
  await expect(subject(page)).toHaveValue("Pęknięta szyba");
  await press(page, "Ponów tę samą operację");
  await expect(row).toHaveCount(1);
  await expect(page.getByText("Szkoła nie potwierdziła jeszcze tego wpisu.")).toBeHidden();
  await page.reload();
  await expect(row).toHaveCount(1);
  await expect(
    page.getByRole("button", { name: "Wróć do pisania" }),
    "saved input does not come back",
  ).toHaveCount(0);
});
