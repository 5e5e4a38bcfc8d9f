import type { Page } from "@playwright/test";
import { demoFamilies } from "../service/demo/families";
import { classIdOf, demoSchoolId, staffIdOf } from "../service/demo/ids";
import { clubsIn, enrollmentsIn, type StoredClub } from "../service/journal/clubs/clubStore";
import { addDays, warsawToday } from "../src/core/time/dates";
import type { LocalSchool } from "../tools/localSchool";
import { disruptRequests, expect, phoneSize, press, signalSchoolChange, test } from "./school";

const today = warsawToday();

/**
 * Adds a club of the instructor. It meets on Sundays, since holidays cancel only the meetings from
 * Monday to Friday.
 */
const addClub = ({ store }: LocalSchool, title: string, change: Partial<StoredClub> = {}) =>
  clubsIn(store).add(demoSchoolId, staffIdOf("instructor"), {
    title,
    kind: "Sport",
    description: "",
    teacherId: staffIdOf("instructor"),
    room: "",
    weekday: 7,
    start: "10:00",
    end: "11:00",
    dateFrom: addDays(today, -30),
    dateTo: addDays(today, 30),
    classIds: [classIdOf("5a")],
    grades: [],
    capacity: null,
    feeAmount: null,
    feeNote: "",
    enrollmentOpen: true,
    status: "ACTIVE",
    statusReason: "",
    ...change,
  }).id;

const pupils = demoFamilies.flatMap(({ children }) => children);
const enrol = (
  { store }: LocalSchool,
  clubId: string,
  name: string,
  status: "ENROLLED" | "REQUESTED" = "ENROLLED",
) =>
  enrollmentsIn(store).add(demoSchoolId, clubId, {
    studentId: pupils.find((pupil) => pupil.name === name)?.id ?? "",
    status,
    since: "2026-01-01T08:00:00.000Z",
    ended: false,
  });

const openClub = (page: Page, title: string) =>
  page
    .getByRole("listitem")
    .filter({ has: page.getByRole("heading", { name: title }) })
    .getByRole("button")
    .click();

test("a parent enrols a child on a phone even if the response is lost", async ({
  openAs,
  school,
}) => {
  const id = addClub(school, "Joga o poranku", { capacity: 1 });
  const parent = await openAs("parent", "/app/clubs");
  await parent.setViewportSize(phoneSize);
  await openClub(parent, "Joga o poranku");
  const antoni = parent.getByRole("dialog").getByRole("listitem").filter({ hasText: "Antoni" });

  const reconnect = await disruptRequests(parent, `/clubs/${id}/enrollments`, "lost response");
  await press(parent, "Zapisz dziecko");
  await expect(parent.getByRole("alert")).toBeVisible();
  await reconnect();
  await signalSchoolChange(parent);
  await expect(antoni).toContainText("Zapisany");

  // The next enrolment must be a new request, not a repetition of the one with the lost response.
  await press(parent, "Zrezygnuj z udziału");
  await expect(antoni).toContainText("Może dołączyć");
  enrol(school, id, "Maria Borówka");
  await press(parent, "Zapisz dziecko");
  await expect(antoni).toContainText("Lista rezerwowa · pozycja 1");

  const leader = await openAs("instructor", `/app/clubs?open=${id}`);
  const maria = leader.getByRole("listitem").filter({ hasText: "Maria Borówka 5a" });
  await maria.getByRole("button", { name: "Anuluj zapis" }).click();
  await expect(
    antoni,
    "the next pupil on the waiting list gets the place, and the parent sees it",
  ).toContainText("Zapisany");
});

test("an instructor takes a club's attendance on a phone and loses no input", async ({
  openAs,
  school,
}) => {
  const id = addClub(school, "Siatkówka");
  for (const name of ["Antoni Skowronek", "Maria Borówka", "Borys Promyk"]) enrol(school, id, name);
  const page = await openAs("instructor", "/app/clubs");
  await page.setViewportSize(phoneSize);
  await openClub(page, "Siatkówka");
  const allPresent = page.getByRole("button", { name: "Wszyscy obecni" });
  await expect(allPresent).toBeInViewport();
  await allPresent.click();
  await page.getByLabel("Obecność — Maria Borówka").pressSequentially("nie");
  await expect(page.getByLabel("Obecność — Maria Borówka")).toHaveValue("ABSENT");
  await page.getByLabel("Obecność — Antoni Skowronek").selectOption("Spóźniony");
  await page.getByLabel("Minuty spóźnienia — Antoni Skowronek").fill("10");
  await page.getByLabel("Uwagi do obecności — Antoni Skowronek").fill("Autobus utknął w korku");

  await signalSchoolChange(page);
  await page.keyboard.press("Escape");
  await press(page, "Wróć do pisania");
  const reconnect = await disruptRequests(page, `/clubs/${id}/attendance`, "lost response");
  await press(page, "Zapisz obecność");
  await expect(page.getByRole("alert")).toBeInViewport();
  await reconnect();
  await press(page, "Zapisz obecność");
  await expect(page.getByText(/^Obecność zapisana\./)).toBeVisible();
  await page.keyboard.press("Escape");
  await expect(page.getByRole("dialog")).toHaveCount(0);

  const parent = await openAs("parent", `/app/clubs?open=${id}`);
  await expect(parent.getByRole("dialog")).toContainText(
    "Spóźniony · 10 min · Autobus utknął w korku",
  );
});

test("a head creates a club once, and a parent confirms a pupil's request to join", async ({
  openAs,
}) => {
  const head = await openAs("director", "/app/clubs");
  await press(head, "Utwórz zajęcia");
  const form = head.getByRole("dialog");
  await form.getByLabel("Nazwa zajęć").fill("Teatr cieni");
  await form.getByLabel("Prowadzący").selectOption("Kacper Żagielek");
  await form.getByLabel("5a").check();
  const reconnect = await disruptRequests(head, "/clubs", "lost response");
  await press(head, "Zapisz zajęcia");
  await expect(form.getByRole("alert")).toBeVisible();
  await reconnect();
  // With another title, the repeated request would create another club.
  await expect(form.getByLabel("Nazwa zajęć")).toBeDisabled();
  await press(head, "Ponów tę samą operację");
  await expect(form.getByText("Nie ma jeszcze uczestników ani zgłoszeń.")).toBeVisible();
  await expect(form).toContainText("Bez limitu miejsc");
  await press(head, "Zamknij");
  await expect(head.getByRole("heading", { name: "Teatr cieni" })).toHaveCount(1);

  const pupil = await openAs("student", "/app/clubs");
  await openClub(pupil, "Teatr cieni");
  await press(pupil, "Poproś opiekuna o zapis");
  await expect(pupil.getByRole("dialog")).toContainText("Czeka na potwierdzenie opiekuna");
  const parent = await openAs("parent", "/app/clubs");
  await openClub(parent, "Teatr cieni");
  await press(parent, "Potwierdź udział");
  await expect(pupil.getByRole("dialog")).toContainText("Zapisany");
});

test("the second press after a decision about a club decides nothing", async ({
  openAs,
  school,
}) => {
  const id = addClub(school, "Origami");
  for (const name of ["Maria Borówka", "Borys Promyk", "Lena Rzeczka", "Antoni Skowronek"])
    enrol(school, id, name);
  const page = await openAs("instructor", `/app/clubs?open=${id}`);
  const entry = (name: string) => page.locator(".club-people li", { hasText: name });
  await entry("Antoni").getByRole("button", { name: "Anuluj zapis" }).focus();
  await page.keyboard.press("Enter");
  await expect(entry("Antoni")).toHaveCount(0);
  await expect(entry("Lena")).toBeFocused();

  // On a phone, the next entry moves exactly under the pointer.
  await page.setViewportSize(phoneSize);
  await entry("Maria").getByRole("button").click();
  await expect(entry("Maria")).toHaveCount(0);
  const next = entry("Borys").getByRole("button");
  await expect(next).toBeEnabled();
  const click = async (clickCount: number) => {
    await page.mouse.down({ clickCount });
    await page.mouse.up({ clickCount });
  };
  // A finger on the wheel scrolls a little during a double-click.
  await page.mouse.wheel(0, 3);
  await click(2);
  // A decision would disable it and then remove the entry.
  await expect(next, "the second half of a double-click").toBeEnabled();
  await click(3);
  await expect(entry("Borys"), "the third click is meant").toHaveCount(0);

  await page.getByLabel("Termin", { exact: true }).press("End");
  await page.getByLabel("Powód zmiany terminu").fill("Prowadzący jest chory");
  await page.getByRole("button", { name: "Odwołaj ten termin" }).focus();
  await page.keyboard.press("Enter");
  await expect(page.getByRole("button", { name: "Przywróć ten termin" })).toBeEnabled();
  await expect(page.locator(".club-days")).toBeFocused();
  await expect(entry("Lena")).toBeVisible();
});

test("an open club's participants keep their places", async ({ openAs, school }) => {
  const id = addClub(school, "Ceramika");
  enrol(school, id, "Maria Borówka");
  const page = await openAs("instructor", `/app/clubs?open=${id}`);
  const names = page.locator(".club-people li b");
  await expect(names).toHaveText(["Maria Borówka"]);
  for (const name of ["Borys Promyk", "Lena Rzeczka"]) enrol(school, id, name, "REQUESTED");
  await signalSchoolChange(page);
  const all = ["Maria Borówka", "Borys Promyk", "Lena Rzeczka"];
  await expect(names, "new requests come last").toHaveText(all);
  await page.getByRole("button", { name: "Potwierdź zgłoszenie" }).first().click();
  await expect(page.getByRole("button", { name: "Potwierdź zgłoszenie" })).toHaveCount(1);
  await expect(names, "the other request doesn't move under the pointer").toHaveText(all);
});

test("a teacher who edits a club sees its leader but can't change them", async ({
  openAs,
  school,
}) => {
  const id = addClub(school, "Łamigłówki", { teacherId: staffIdOf("teacher"), grades: [5] });
  const page = await openAs("teacher", `/app/clubs?open=${id}`);
  await press(page, "Edytuj zajęcia");
  const leader = page.getByLabel("Prowadzący");
  await expect(leader).toBeDisabled();
  await expect(leader.getByRole("option")).toHaveText(["Marta Poranek"]);
  await page.getByLabel("Limit miejsc — puste oznacza bez limitu").fill("8");
  const request = page.waitForRequest((sent) => sent.method() === "PATCH");
  await press(page, "Zapisz zajęcia");
  expect((await request).postDataJSON()).toMatchObject({
    teacherId: staffIdOf("teacher"),
    capacity: 8,
    feeAmount: null,
    grades: [5],
    version: 1,
    reason: "",
  });
  await expect(page.getByRole("dialog")).toContainText("8 wolnych miejsc z 8");
});

test("an unconfirmed change of a club is offered for resending until it is saved", async ({
  openAs,
  school,
}) => {
  const id = addClub(school, "Szachy");
  const head = await openAs("director", `/app/clubs?open=${id}`);
  const unconfirmedNotice = head.getByText("Szkoła nie potwierdziła jeszcze tego wpisu.");
  const description = head.getByLabel("Opis i warunki udziału");
  const capacity = head.getByLabel("Limit miejsc — puste oznacza bez limitu");
  await press(head, "Edytuj zajęcia");
  await capacity.fill("8");
  let reconnect = await disruptRequests(head, `/clubs/${id}`, "unreachable");
  await press(head, "Zapisz zajęcia");
  await press(head, "Sprawdź listę bez ponawiania");
  await reconnect();
  await expect(unconfirmedNotice).toBeVisible();
  await press(head, "Dokończ wysyłanie");
  await press(head, "Edytuj zajęcia");
  await expect(capacity).toHaveValue("8");
  await press(head, "Ponów tę samą operację");
  await expect(head.getByRole("dialog")).toContainText("8 wolnych miejsc z 8");

  await press(head, "Edytuj zajęcia");
  await description.fill("Także dla początkujących.");
  reconnect = await disruptRequests(head, `/clubs/${id}`, "lost response");
  await press(head, "Zapisz zajęcia");
  await press(head, "Sprawdź listę bez ponawiania");
  await reconnect();
  await press(head, "Dokończ wysyłanie");
  await press(head, "Edytuj zajęcia");
  await expect(description, "already saved").toBeEnabled();
  await press(head, "Zamknij");
  await expect(unconfirmedNotice).toBeHidden();
});
