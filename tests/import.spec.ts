import { readFileSync } from "node:fs";
import { demoSchoolId } from "../service/demo/ids";
import { demoSignIn } from "../tools/localSchool";
import { startPhone } from "./phone";
import {
  disruptRequests,
  expect,
  press,
  signalSchoolChange,
  signInWithPassword,
  test,
} from "./school";

test.use({ ownSchool: true });

const HEADER = "name;email;class;parentName;parentEmail";

/** A school's list of pupils, as a secretary has it, with only a few parents. */
const lines = Array.from({ length: 300 }, (_, index) => {
  const family = `Rodzina${String.fromCharCode(97 + (index % 26))}${Math.floor(index / 26)}`;
  const address = family.toLowerCase();
  const className = ["4a", "5a", "7b"][index % 3];
  const parent = index < 20 ? `Ewa ${family};ewa.${address}@x.pl` : ";";
  return `Jan ${family};jan.${address}@x.pl;${className};${parent}`;
});
/** Every twenty-fifth pupil has a class that does not exist at the school. */
const faulty = lines.map((line, index) => (index % 25 ? line : line.replace(/;\d[ab];/, ";9z;")));

test("a list of 300 pupils with twelve errors is checked, corrected and imported", async ({
  openAs,
  school,
}) => {
  const page = await openAs("director", "/app/imports");
  const file = (text: string) => ({
    name: "uczniowie.csv",
    mimeType: "text/csv",
    buffer: Buffer.from(text),
  });
  const csvField = page.getByLabel("Treść CSV");
  const director = school.store.people.userByEmail(demoSchoolId, demoSignIn.email("director"));
  async function signInAgain() {
    school.store.sessions.endAll(director?.id ?? "");
    await signalSchoolChange(page);
    await expect(page).toHaveURL(/\/logowanie$/);
    await signInWithPassword(page, "director");
    await page.getByRole("link", { name: "Import i eksport" }).click();
  }
  await page.getByLabel("Plik CSV").setInputFiles(file("x".repeat(500_001)));
  await expect(page.getByRole("alert")).toHaveText("Maksymalny rozmiar to 500 KB.");
  await page.getByLabel("Plik CSV").setInputFiles(file([HEADER, ...faulty].join("\r\n")));
  await press(page, "Sprawdź przed importem");
  await expect(page.getByRole("heading", { name: "Podgląd · 300 uczniów" })).toBeVisible();
  await expect(page.getByText("Klasy 9z nie ma w tym roku szkolnym")).toHaveCount(12);
  const importButton = page.getByRole("button", { name: "Zatwierdź import" });
  await expect(importButton).toBeDisabled();

  // The line's number moves the cursor to the line. The first correction removes the preview but
  // keeps the errors of the other lines.
  await page.getByRole("button", { name: "27", exact: true }).click();
  await page.keyboard.type(" ");
  await expect(importButton).toBeHidden();
  await expect(page.getByRole("list", { name: "Do poprawy" }).getByRole("listitem")).toHaveCount(
    11,
  );
  const corrected = [HEADER, ...lines].join("\n");
  const releaseOldPreview = await disruptRequests(page, "/import/preview", "delayed response");
  await press(page, "Sprawdź przed importem");
  await csvField.fill(corrected);
  await releaseOldPreview();
  await expect(page.getByRole("button", { name: "Sprawdź przed importem" })).toBeEnabled();
  await expect(importButton, "the response belongs to the old text").toBeHidden();
  await signInAgain();
  await expect(csvField).toHaveValue(corrected);
  await press(page, "Sprawdź przed importem");

  const reconnect = await disruptRequests(page, /\/commit$/, "lost response");
  await importButton.click();
  await expect(page.getByRole("alert")).toBeVisible({ timeout: 30_000 });
  await reconnect();
  await csvField.press("x");
  await page.getByRole("button", { name: "Zostań" }).click();
  await expect(
    csvField,
    "the text must not change, as only repeating this import returns the passwords",
  ).toHaveValue(corrected);
  await importButton.click();
  await expect(page.getByText("300 uczniów · 320 nowych kont.")).toBeVisible();
  await expect(csvField).toHaveValue("");

  await page.getByRole("link", { name: "Konta i uprawnienia" }).click();
  await expect(
    page.getByRole("heading", { name: "Początkowe hasła są tylko tutaj" }),
  ).toBeVisible();
  await press(page, "Zostań");

  // The passwords are not saved yet, so they are still there after signing in again.
  await signInAgain();
  const [download] = await Promise.all([
    page.waitForEvent("download"),
    press(page, "Pobierz prywatne dane dostępowe"),
  ]);
  expect(download.suggestedFilename()).toBe("VovazEzozer-prywatne-dostepy.json");
  const passwords = readFileSync(await download.path(), "utf8");
  expect(passwords).toBe(JSON.stringify(JSON.parse(passwords), undefined, 2));
  expect(JSON.parse(passwords)).toHaveLength(320);
  await page.getByRole("link", { name: "Konta i uprawnienia" }).click();
  await expect(page.getByText("486 kont")).toBeVisible();
});

test("the phone app keeps new passwords until they are shared, and then deletes the file", async ({
  page,
  school,
}) => {
  const phone = await startPhone(page, school, { share: "Share canceled" });
  await phone.signIn("director");
  await page.goto("/app/imports");
  await page.getByLabel("Treść CSV").fill(`${HEADER}\nJan Fala;jan.fala@x.pl;5a;;`);
  await press(page, "Sprawdź przed importem");
  await press(page, "Zatwierdź import");
  const downloadButton = "Pobierz prywatne dane dostępowe";
  await press(page, downloadButton);
  await expect.poll(phone.calls).toContain("share");
  const accountsLink = page.getByRole("link", { name: "Konta i uprawnienia" });
  await accountsLink.click();
  await press(page, "Zostań");

  await phone.setResults({ share: {} });
  await press(page, downloadButton);
  await expect.poll(async () => (await phone.calls()).at(-1)).toBe("share");
  await accountsLink.click();
  await expect(page.getByRole("button", { name: downloadButton })).toBeHidden();
  await expect.poll(async () => (await phone.calls()).at(-1)).toBe("deleteFile");
});
