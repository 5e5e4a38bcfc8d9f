import type { Page } from "@playwright/test";
import { classIdOf } from "../service/demo/ids";
import { addDays, warsawToday } from "../src/core/time/dates";
import type { LocalSchool } from "../tools/localSchool";
import { newRecord } from "./newRecord";
import { disruptRequests, expect, phoneSize, signalSchoolChange, test } from "./school";

const plan = {
  title: "Zoo",
  day: addDays(warsawToday(), 12),
  start: "08:30",
  type: "Wycieczka",
  description: "Autokarem do lwów.",
  location: "Przed szkołą",
  consentRequired: true,
  consentDeadline: "",
  returnDay: "",
  returnTime: "15:00",
  cost: 30,
  organizerPhone: "",
};

const newTrip = (school: LocalSchool, title: string) =>
  newRecord(school, { kind: "events", data: { ...plan, title } });

function changeTrip({ store }: LocalSchool, trip: ReturnType<typeof newTrip>, change: object) {
  const { schoolId, id } = trip;
  const stored = store.records.find(schoolId, id) ?? trip;
  const data = { ...stored.data, ...change };
  store.records.save({ ...stored, version: stored.version + 1, data }, "Test", "Zmiana");
}

const card = (page: Page, title: string) => page.getByRole("article").filter({ hasText: title });
const dialog = (page: Page) => page.getByRole("dialog");
const press = (page: Page, name: string) =>
  dialog(page).getByRole("button", { name, exact: true }).click();

async function openDecision(page: Page, title: string) {
  await card(page, title).getByRole("button", { name: "Moja decyzja" }).click();
  return dialog(page).getByRole("checkbox");
}

test("a parent consents to a trip on a phone, and again after the trip has changed", async ({
  openAs,
}) => {
  const title = "Jaskinia nietoperzy";
  const teacher = await openAs("teacher", "/app/trips");
  await teacher.getByRole("button", { name: "Zaplanuj wycieczkę" }).click();
  const field = (name: string) => dialog(teacher).getByLabel(name, { exact: true });
  await field("Nazwa wycieczki").fill(title);
  await field("Klasa").selectOption({ label: "5a" });
  await field("Miejsce / punkt zbiórki").fill("Przed szkołą");
  await field("Data wyjazdu").fill(plan.day);
  // Typed, since `fill` would hide that an English browser drops the comma.
  await field("Koszt udziału (zł)").clear();
  await field("Koszt udziału (zł)").pressSequentially("32,50");
  await field("Plan, transport i warunki uczestnictwa").fill("Autokarem. Latarka i ciepła bluza.");
  const endDisruption = await disruptRequests(teacher, "/records/events", "lost response");
  await press(teacher, "Zapisz i poinformuj klasę");
  await expect(dialog(teacher).getByRole("alert")).toBeVisible();
  await endDisruption();
  await press(teacher, "Ponów tę samą operację");
  await expect(card(teacher, title)).toHaveCount(1);

  const parent = await openAs("parent", "/app/trips");
  await parent.setViewportSize(phoneSize);
  const consentButton = dialog(parent).getByRole("button", { name: "Wyrażam zgodę", exact: true });
  const readConfirmation = await openDecision(parent, title);
  await expect(dialog(parent)).toContainText("Latarka i ciepła bluza.");
  await expect(dialog(parent)).toContainText("Przed szkołą · koszt 32.5 zł");
  await expect(consentButton).toBeDisabled();
  await readConfirmation.check();
  await consentButton.click();
  await expect(parent.getByText("Decyzja zapisana i przekazana organizatorowi.")).toBeVisible();
  await expect(card(parent, title)).toContainText("Zgoda udzielona");

  await signalSchoolChange(teacher);
  await expect(card(teacher, title)).toContainText("1 zgód");
  const download = teacher.waitForEvent("download");
  await card(teacher, title).getByRole("button", { name: "Lista uczestników" }).click();
  expect((await download).suggestedFilename()).toBe("uczestnicy-wycieczki.csv");
  await teacher.getByRole("button", { name: `Edytuj ${title}` }).click();
  await expect(field("Klasa")).toBeDisabled();
  await field("Godzina wyjazdu").fill("07:10");
  await field("Powód zmiany").fill("Wcześniejszy autokar");
  await press(teacher, "Zapisz zmianę");
  await expect(card(teacher, title)).toContainText("07:10");

  await parent.getByRole("button", { name: "Odśwież" }).click();
  await expect(card(parent, title)).toContainText("Przeczytaj zmiany i potwierdź ponownie");
  await (await openDecision(parent, title)).check();
  await consentButton.click();
  await expect(card(parent, title)).toContainText("Zgoda udzielona");

  await card(parent, title).getByRole("button", { name: "Historia decyzji" }).click();
  const decisions = dialog(parent).getByRole("listitem");
  await expect(decisions).toHaveText([
    /wersja wycieczki 2 · decyzja 2.*07:10/s,
    /wersja wycieczki 1 · decyzja 1.*08:00/s,
  ]);
});

test("a decision about a trip is saved once even if the response is lost", async ({
  openAs,
  school,
}) => {
  const trip = newTrip(school, "Latarnia morska");
  const { id } = trip;
  const page = await openAs("parent", `/app/trips?open=${id}`);
  await (await openDecision(page, "Latarnia")).check();
  const endDisruption = await disruptRequests(page, `/trips/${id}/respond`, "lost response");
  await press(page, "Wyrażam zgodę");
  const alert = dialog(page).getByRole("alert");
  await expect(alert).toContainText("Nie udało się połączyć");
  await press(page, "Nie wyrażam / wycofuję zgodę");
  await expect(alert).toHaveText("Dokończ poprzednią próbę lub ponownie otwórz decyzję.");
  await endDisruption();
  await press(page, "Wyrażam zgodę");
  await expect(card(page, "Latarnia")).toContainText("Zgoda udzielona");

  // The notification about the cancelled trip still links to the family's decision.
  school.store.records.save({ ...trip, version: 2, archived: true }, "Test", "Odwołana");
  await page.reload();
  await expect(card(page, "Latarnia")).toContainText("Odwołana");
  await expect(card(page, "Latarnia").getByRole("button")).toHaveText(["Historia decyzji"]);
  await card(page, "Latarnia").getByRole("button").click();
  await expect(dialog(page).getByRole("listitem")).toHaveCount(1);
});

test("a parent can't consent to a plan that has changed since it was opened", async ({
  openAs,
  school,
}) => {
  const trip = newTrip(school, "Młyn wodny");
  const page = await openAs("parent", "/app/trips");
  const readConfirmation = await openDecision(page, "Młyn");
  await readConfirmation.check();
  changeTrip(school, trip, { description: "Idziemy pieszo przez las." });
  const reloaded = page.waitForResponse(/\/trips$/);
  await signalSchoolChange(page);
  await reloaded;
  await expect(dialog(page), "the open dialog keeps the plan that the user has read").toContainText(
    "Autokarem do lwów.",
  );

  await press(page, "Wyrażam zgodę");
  await expect(dialog(page)).toContainText("Idziemy pieszo przez las.");
  await expect(dialog(page).getByRole("alert")).toContainText("Szkoła zmieniła informacje");
  await expect(readConfirmation).not.toBeChecked();
  await readConfirmation.check();
  await press(page, "Wyrażam zgodę");
  await expect(card(page, "Młyn")).toContainText("Zgoda udzielona");
});

test("a form doesn't take another class by itself if the teacher has lost its own", async ({
  openAs,
  school,
}) => {
  const page = await openAs("teacher", "/app/trips");
  const openForm = () => page.getByRole("button", { name: "Zaplanuj wycieczkę" }).click();
  await openForm();
  const chosenClass = dialog(page).getByLabel("Klasa");
  await chosenClass.selectOption({ label: "5a" });
  await dialog(page).getByLabel("Nazwa wycieczki").fill("Muzeum lalek");
  const access = [classIdOf("5a"), school.userOf("teacher").id] as const;
  school.store.people.leaveClass(...access);
  // The user's classes load again after a change at the school, but not more than every five minutes.
  await page.evaluate(() => {
    const now = Date.now;
    Date.now = () => now() + 300_000;
  });
  await signalSchoolChange(page);
  await expect(chosenClass.getByRole("option", { name: "5a" })).toHaveCount(0);
  await expect(chosenClass).toHaveValue("");
  await press(page, "Zapisz i poinformuj klasę");
  await expect(chosenClass).toHaveAccessibleDescription("Uzupełnij to pole.");

  await page.reload();
  await openForm();
  await expect(dialog(page).getByLabel("Nazwa wycieczki")).toHaveValue("Muzeum lalek");
  await expect(chosenClass, "it is still empty").toHaveValue("");
  school.store.people.joinClass(...access);
});
