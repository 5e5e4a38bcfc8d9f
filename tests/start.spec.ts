import type { Page } from "@playwright/test";
import { demoSignIn } from "../tools/localSchool";
import { qrCodePhoto } from "./qrCodePhoto";
import { expect, test } from "./school";

const { schoolCode, studentId, pin } = demoSignIn;
const cardAddress = `https://app.vovazezozer.example/logowanie?school=${schoolCode}&student=${studentId}`;

type Photo = Awaited<ReturnType<typeof qrCodePhoto>>;

async function choosePhoto(page: Page, photo: Photo) {
  const chooser = page.waitForEvent("filechooser");
  await page.getByRole("button", { name: "Zeskanuj QR" }).click();
  await (await chooser).setFiles(photo);
}

for (const [what, photo] of [
  ["a large photo of their card", {}],
  [
    "a small upright photo of a card with a light code on a dark background",
    { colours: ["#fff", "#222"], width: 500, height: 900 },
  ],
] as const) {
  test(`a pupil signs in with ${what}`, async ({ page }) => {
    await page.goto("/start");
    await choosePhoto(page, await qrCodePhoto(page, cardAddress, { ...photo }));
    await expect(page).toHaveURL(`/logowanie?school=${schoolCode}&student=${studentId}`);
    await page.getByLabel("Twój PIN").fill(pin);
    await page.getByRole("button", { name: "Wejdź do swojej szkoły" }).click();
    await expect(page).toHaveURL(/\/app/);
  });
}

test("a photo without a valid login code shows an error each time", async ({ page }) => {
  await page.goto("/start");
  const alert = page.getByRole("alert");
  const foreignCard = await qrCodePhoto(page, cardAddress.replace("app.", "evil."));
  await choosePhoto(page, foreignCard);
  await expect(alert).toHaveText("Ten kod QR nie jest kodem logowania VovazEzozer.");
  await page.getByRole("button", { name: "Rodzic" }).click();
  await expect(alert).toHaveCount(0);
  await choosePhoto(page, foreignCard);
  await expect(alert).toHaveText("Ten kod QR nie jest kodem logowania VovazEzozer.");

  await choosePhoto(page, { ...foreignCard, buffer: Buffer.from("%PDF-1.7") });
  await expect(alert).toHaveText(/Nie można odczytać tego pliku/);
  // The code has the colour of the wall behind it.
  const photoWithoutCode = await qrCodePhoto(page, cardAddress, {
    colours: ["#7d6a55", "#7d6a55"],
  });
  await choosePhoto(page, photoWithoutCode);
  await expect(alert).toHaveText(/Nie widzę kodu QR na zdjęciu/);
});

test("the selected role is remembered and determines how to sign in", async ({ page }) => {
  await page.goto("/start");
  // Not a role, but a key that every object has.
  await page.evaluate(() => localStorage.setItem("vs-start-role", "constructor"));
  await page.reload();
  const roles = page.getByRole("group", { name: "Wybierz swoją rolę" });
  await expect(page.getByText("Cześć! Jestem Velta. Powiedz mi, kim jesteś.")).toBeVisible();
  await expect(roles.locator("[aria-pressed=true]")).toHaveCount(0);
  await roles.getByRole("button", { name: "Uczeń" }).click();
  await page.reload();
  await expect(page.getByText("Świetnie, uczeń! Zaloguj się danymi ze szkoły.")).toBeVisible();

  await page.getByRole("button", { name: "Pierwsze logowanie" }).click();
  await page.getByRole("button", { name: "Przejdź do logowania" }).click();
  await expect(page).toHaveURL("/logowanie?mode=pin");
  await expect(page.getByLabel("Twój PIN")).toBeVisible();
});

test("a signed-in user goes straight from the start page to the application", async ({
  page,
  signIn,
}) => {
  await signIn(page, "parent");
  await page.goto("/logowanie");
  await page.goto("/start");
  await expect(page).toHaveURL(/\/app/);
  await page.goBack();
  await expect(page).toHaveURL("/logowanie");
});
