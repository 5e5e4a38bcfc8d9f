import { readFileSync } from "node:fs";
import type { Page } from "@playwright/test";
import { demoFamilies } from "../service/demo/families";
import { classIdOf, demoSchoolId, staffIdOf } from "../service/demo/ids";
import { type StoredSlot, slotsIn } from "../service/journal/consultations/slots";
import type { LocalSchool } from "../tools/localSchool";
import { disruptRequests, expect, phoneSize, signalSchoolChange, test } from "./school";

const press = (page: Page, name: string) => page.getByRole("button", { name }).first().click();
const dialog = (page: Page) => page.getByRole("dialog");
const entry = (page: Page, id: string) => page.locator(`#consultation-${id}`);

/** Adds a free slot of the form tutor, some days from now. */
function addSlot({ store }: LocalSchool, days: number, change: Partial<StoredSlot> = {}) {
  const start = Date.now() + days * 86_400_000;
  return slotsIn(store).add(demoSchoolId, staffIdOf("teacher"), {
    classId: classIdOf("5a"),
    startsAt: new Date(start).toISOString(),
    endsAt: new Date(start + 1_200_000).toISOString(),
    status: "OPEN",
    mode: "IN_PERSON",
    location: "sala 16, parter",
    ...change,
  });
}

test("a parent books a consultation on a phone, and the teacher sees it at once", async ({
  openAs,
  school,
}) => {
  const { id } = addSlot(school, 40);
  const teacher = await openAs("teacher", `/app/consultations?open=${id}`);
  const openCancellation = () =>
    entry(teacher, id).getByRole("button", { name: "Odwołaj termin" }).click();
  await openCancellation();
  const parent = await openAs("parent", `/app/consultations?open=${id}`);
  await parent.setViewportSize(phoneSize);
  const consultation = entry(parent, id);
  await consultation.getByRole("button", { name: "Zarezerwuj termin" }).click();
  await expect(dialog(parent).getByLabel("Dziecko")).toHaveValue(/./);
  await press(parent, "Potwierdź decyzję");
  await expect(parent.getByText("Zmiana została zapisana.")).toBeVisible();
  await expect(consultation).toContainText("sala 16, parter");

  const download = parent.waitForEvent("download");
  await consultation.getByRole("button", { name: "Dodaj do kalendarza" }).click();
  const file = await download;
  expect(file.suggestedFilename()).toBe("VovazEzozer-konsultacja.ics");
  expect(readFileSync(await file.path(), "utf8")).toContain("SUMMARY:Konsultacja: Marta Poranek");

  await expect(entry(teacher, id)).toContainText("Rodzic: Agnieszka Skowronek");
  await press(teacher, "Potwierdź decyzję");
  await expect(
    teacher.getByRole("alert"),
    "the slot was still free when the teacher opened the dialog",
  ).toBeVisible();
  await teacher.keyboard.press("Escape");
  await openCancellation();
  await press(teacher, "Potwierdź decyzję");
  await expect(entry(teacher, id)).toHaveCount(0);
  await parent.goto("/app/notifications");
  await press(parent, "Odwołana konsultacja");
  await expect(consultation, "a notification also opens a cancelled consultation").toContainText(
    "Odwołany",
  );
  await expect(consultation).toBeInViewport();
});

test("a parent whose slot was taken sees an error, and the typed topic is kept", async ({
  openAs,
  school,
}) => {
  const slot = addSlot(school, 41);
  const page = await openAs("parent", "/app/consultations");
  const openBooking = () =>
    entry(page, slot.id).getByRole("button", { name: "Zarezerwuj termin" }).click();
  await openBooking();
  const topic = dialog(page).getByLabel("Temat rozmowy");
  await topic.fill("Ułamki");
  await signalSchoolChange(page);
  await expect(topic).toHaveValue("Ułamki");

  const [, otherFamily] = demoFamilies;
  const reservation = {
    studentId: otherFamily?.children.find(({ className }) => className === "5a")?.id ?? "",
    parentId: otherFamily?.parent.id ?? "",
    topic: "",
  };
  const slots = slotsIn(school.store);
  const taken = slots.update(demoSchoolId, slot, { ...slot.data, status: "BOOKED", reservation });
  await press(page, "Potwierdź decyzję");
  await expect(page.getByRole("alert")).toContainText("Ten termin nie jest już wolny.");
  await expect(topic).toBeDisabled();
  await expect(dialog(page).getByRole("button", { name: "Ponów tę samą operację" })).toBeVisible();
  await page.keyboard.press("Escape");
  await expect(entry(page, slot.id)).toHaveCount(0);

  slots.update(demoSchoolId, taken, slot.data);
  await press(page, "Odśwież");
  await openBooking();
  await expect(topic).toHaveValue("Ułamki");
  const reconnect = await disruptRequests(
    page,
    `/consultations/${slot.id}/decision`,
    "lost response",
  );
  await press(page, "Potwierdź decyzję");
  await expect(page.getByRole("alert")).toBeVisible();
  await reconnect();
  await page.keyboard.press("Escape");
  await expect(entry(page, slot.id)).toContainText("Zarezerwowany");
  await press(page, "Wyloguj");
  await expect(page, "nothing is unsaved, so signing out asks no question").toHaveURL("/logowanie");
});

test("a consultation slot is published once even if the response is lost", async ({ openAs }) => {
  const page = await openAs("teacher", "/app/consultations");
  await press(page, "Dodaj termin konsultacji");
  const start = dialog(page).getByLabel("Początek spotkania");
  const place = dialog(page).getByLabel("Miejsce lub instrukcja dołączenia");
  await dialog(page).getByLabel("Klasa").selectOption("5a");
  await start.fill("2020-05-04T16:00");
  await place.fill("gabinet 7");
  await press(page, "Udostępnij termin");
  await expect(page.getByRole("alert")).toContainText("Ten czas już minął.");
  const year = new Date().getFullYear() + 1;
  await start.fill(`${year}-05-04T16:00`);

  const reconnect = await disruptRequests(page, "/consultations", "lost response");
  await press(page, "Udostępnij termin");
  await expect(dialog(page)).toContainText("Ponowienie wysyła tę samą operację.");
  await expect(start).toBeDisabled();
  await reconnect();
  await press(page, "Ponów tę samą operację");
  await expect(dialog(page)).toHaveCount(0);
  await expect(page.getByRole("listitem").filter({ hasText: "gabinet 7" })).toHaveCount(1);

  await press(page, "Dodaj termin konsultacji");
  await expect(start, "the next slot starts when the last one ends").toHaveValue(
    `${year}-05-04T16:20`,
  );
  await expect(place).toHaveValue("gabinet 7");
});
