import { expect, press, test } from "./school";

test.use({ ownSchool: true });

const jsonFile = (text: string) => ({
  name: "klucz.json",
  mimeType: "application/json",
  buffer: Buffer.from(text),
});

const privateKey = "-----BEGIN PRIVATE KEY-----\nklucz\n-----END PRIVATE KEY-----";
const serviceAccount = JSON.stringify({
  type: "service_account",
  project_id: "projekt-szkolny",
  client_email: "wysylka@projekt-szkolny.example",
  private_key: privateKey,
});

test("mail and push settings are saved, and the form then no longer contains their secrets", async ({
  openAs,
}) => {
  const page = await openAs("super_admin", "/app/commerce");
  await page.getByRole("tab", { name: "Poczta i powiadomienia" }).click();
  const host = page.getByLabel("Serwer SMTP");
  const password = page.getByLabel("Hasło", { exact: true });
  const key = page.getByLabel("Klucz konta usługi (plik JSON)");
  const save = "Zapisz pocztę i powiadomienia";
  await expect(page.getByRole("button", { name: "Sprawdź klucz Firebase" })).toBeDisabled();
  const writes: string[] = [];
  page.on("request", (request) => {
    if (request.method() === "PUT") writes.push(request.url());
  });

  await host.fill("smtp.corvanta.example");
  await password.fill("tajne-haslo");
  await key.setInputFiles(jsonFile("x".repeat(60_001)));
  await press(page, save);
  await expect(page.getByRole("alert")).toHaveText("Plik jest zbyt duży (maks. 60 KB).");
  expect(writes).toEqual([]);
  await key.setInputFiles(jsonFile("x".repeat(60_000)));
  await press(page, save);
  await expect(key).toHaveAccessibleDescription(/nie jest kluczem konta usługi/);
  await expect(password).toHaveValue("tajne-haslo");

  // The server saves the change, but loading the result fails.
  await key.setInputFiles(jsonFile(serviceAccount));
  await page.route(/platform\/delivery$/, (route) =>
    route.request().method() === "PUT" ? route.continue() : route.abort(),
  );
  await press(page, save);
  await expect(page.getByText("Hasło i klucz pozostają zaszyfrowane")).toBeVisible();
  await expect(password).toHaveValue("");
  await expect(key).toHaveValue("");
  await expect(host).toHaveValue("smtp.corvanta.example");

  await page.unrouteAll();
  await page.reload();
  await page.getByRole("tab", { name: "Poczta i powiadomienia" }).click();
  await expect(page.getByText("smtp.corvanta.example:587")).toBeVisible();
  await expect(password).toHaveAttribute("placeholder", /Zapisane/);
  await press(page, "Sprawdź klucz Firebase");
  await expect(page.getByRole("alert")).toContainText("nie łączy się z Firebase");
  await press(page, "Wyślij wiadomość testową");
  await expect(page.getByRole("alert")).toContainText("nie wysyła poczty");
  const recipient = page.getByLabel("Adres do testu");
  await recipient.fill("dyrektor");
  await press(page, "Wyślij wiadomość testową");
  await expect(recipient).toHaveAccessibleDescription(/pełny adres e-mail/);
  await recipient.fill("");
  await expect(page.getByRole("button", { name: "Wyślij wiadomość testową" })).toBeDisabled();
});

test("a test of the saved mail and push settings shows its result and marks the wrong field", async ({
  openAs,
}) => {
  const page = await openAs("super_admin", "/app/commerce");
  const respond = (path: string, status: number, json: object) =>
    page.route(new RegExp(`platform/delivery/${path}$`), (route) =>
      route.fulfill({ status, json }),
    );
  // A real server may still read the settings from a file, and already have a key.
  await page.route(/platform\/delivery$/, async (route) => {
    const response = await route.fetch();
    const settings = await response.json();
    const push = { ...settings.push, hasKey: true };
    await route.fulfill({ response, json: { ...settings, push, source: "environment" } });
  });
  await page.getByRole("tab", { name: "Poczta i powiadomienia" }).click();
  await expect(page.getByText("Teraz działa konfiguracja zapisana w pliku")).toBeVisible();

  const server = page.getByLabel("Serwer SMTP");
  const recipient = page.getByLabel("Adres do testu");
  await recipient.fill("sekretariat@demo.example");
  await server.fill("smtp.corvanta.example");
  await press(page, "Zapisz pocztę i powiadomienia");
  await expect(page.getByText("smtp.corvanta.example:587")).toBeVisible();
  await expect(recipient).toHaveValue("sekretariat@demo.example");

  const hostIssue = { path: "smtp.host", message: "Ten serwer nie odpowiada." };
  await respond("test-mail", 400, { error: "Test się nie udał.", issues: [hostIssue] });
  await press(page, "Wyślij wiadomość testową");
  await expect(server).toHaveAccessibleDescription("Ten serwer nie odpowiada.");
  await respond("test-push", 400, { error: "Google odrzucił klucz.", code: "PUSH_KEY_INVALID" });
  await press(page, "Sprawdź klucz Firebase");
  const key = page.getByLabel("Klucz konta usługi (plik JSON)");
  await expect(key).toHaveAccessibleDescription(/Google odrzucił klucz/);
  await expect(server).toHaveAccessibleDescription("");

  await respond("test-mail", 200, { accepted: false });
  await press(page, "Wyślij wiadomość testową");
  await expect(page.getByText("Serwer poczty nie przyjął adresata.")).toBeVisible();
  await expect(page.getByRole("alert")).toHaveCount(0);
  await respond("test-push", 200, { projectId: "projekt-szkolny" });
  await press(page, "Sprawdź klucz Firebase");
  await expect(page.getByText("klucz OAuth dla projektu projekt-szkolny.")).toBeVisible();
});

test("an Apple key does not stay in the form after the user leaves it", async ({ openAs }) => {
  const page = await openAs("super_admin", "/app/commerce");
  await page.getByRole("tab", { name: "Poczta i powiadomienia" }).click();
  const teamId = page.getByLabel("Apple Team ID");
  const key = page.getByLabel("Prywatny klucz Apple P8");
  const save = "Zapisz ustawienia Apple";
  await teamId.fill("ABCDE1234");
  await key.fill(privateKey);
  await press(page, save);
  await expect(teamId).toHaveAccessibleDescription("Wpisz 10 wielkich liter i cyfr.");

  await page.getByRole("tab", { name: "Zamówienia i faktury" }).click();
  await press(page, "Odrzuć zmiany");
  await page.getByRole("tab", { name: "Poczta i powiadomienia" }).click();
  await expect(teamId).toHaveValue("");
  await expect(key).toHaveValue("");

  await key.fill(privateKey);
  await press(page, save);
  await expect(key).toHaveAttribute("placeholder", /Klucz zapisany/);
  await expect(key).toHaveValue("");
});

test("invalid download addresses stay in the form until it is reloaded", async ({ openAs }) => {
  const page = await openAs("super_admin", "/app/commerce");
  await page.getByRole("tab", { name: "Pobieranie Android / iOS" }).click();
  const android = page.getByLabel("Adres podpisanego instalatora Android");
  const savedAddress = await android.inputValue();
  await android.fill("https://example.com/latest.apk");
  await press(page, "Zapisz adresy pobierania");
  await expect(android).toHaveAccessibleDescription(/podpisany plik APK/);
  await expect(android).toHaveValue("https://example.com/latest.apk");
  await press(page, "Wczytaj ponownie");
  await expect(android).toHaveValue(savedAddress);
  await expect(page.getByRole("alert")).toHaveCount(0);

  await android.fill(savedAddress.replace("latest", "VovazEzozer-1.4.0"));
  await press(page, "Zapisz adresy pobierania");
  await expect(page.getByText("Wersja 1")).toBeVisible();
  await expect(android).toHaveValue(/VovazEzozer-1\.4\.0/);
});

test("an unsent address with a space at its end survives two reloads", async ({ openAs }) => {
  const page = await openAs("super_admin", "/app/commerce");
  const website = page.getByLabel("Strona firmy");
  await website.fill("https://example.com ");
  for (const reload of ["first", "second"]) {
    await page.reload();
    await expect(website, `${reload} reload`).toHaveValue("https://example.com");
  }
});
