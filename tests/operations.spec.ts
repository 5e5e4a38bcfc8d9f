import { disruptRequests, expect, phoneSize, press, test } from "./school";

test.use({ ownSchool: true });

test("a platform owner creates a client, and the client can sign in", async ({ openAs, page }) => {
  const owner = await openAs("super_admin", "/app/platform");
  const leads = owner.getByRole("region", { name: "Zapytania ze strony" });
  await expect(leads.getByRole("row").nth(1)).toContainText("Szkoła Podstawowa w Brzozówce");

  await press(owner, "Nowy klient");
  const dialog = owner.getByRole("dialog");
  await dialog.getByLabel("Nazwa klienta").fill("Szkoła Podstawowa w Brzozówce");
  await dialog.getByLabel("Kod logowania").fill("demo");
  await dialog.getByLabel("Typ").selectOption("Rodzina");
  await expect(dialog.getByLabel("Plan")).toHaveValue("dom");
  await dialog.getByLabel("Plan").selectOption("Dom i rodzeństwo · FAMILY");
  await dialog.getByLabel("Typ").selectOption("Szkoła");
  await dialog.getByLabel("Imię i nazwisko właściciela").fill("Katarzyna Listek");
  await dialog.getByLabel("E-mail właściciela").fill("k.listek@sp-brzozowka.example");
  await dialog.getByLabel("Hasło początkowe").fill("haslo-na-start");
  await press(owner, "Utwórz konto");
  await expect(dialog.getByRole("alert")).toContainText("Ten kod ma już inny klient.");
  await expect(dialog.getByLabel("Hasło początkowe")).toHaveValue("haslo-na-start");
  await dialog.getByLabel("Kod logowania").fill("sp-brzozowka");
  await press(owner, "Utwórz konto");
  await expect(dialog).toBeHidden();

  // The search treats name and code as one text, without a space between them.
  await owner.getByLabel("Znajdź klienta").fill("brzozówcesp-");
  const client = owner.getByRole("row", { name: /SP-BRZOZOWKA/ });
  await expect(client).toContainText("Szkoła Start");

  await page.goto("/logowanie?school=SP-BRZOZOWKA");
  await page.getByLabel("E-mail", { exact: true }).fill("k.listek@sp-brzozowka.example");
  await page.getByLabel("Hasło", { exact: true }).fill("haslo-na-start");
  await press(page, "Wejdź do swojej szkoły");
  await expect(page.getByText("Katarzyna").first()).toBeVisible();
});

test("a lead shows its new status only once the server has saved it", async ({ openAs }) => {
  const page = await openAs("super_admin", "/app/platform");
  await page.setViewportSize(phoneSize);
  const status = page.getByLabel("Status: Piotr Wrzos");
  const endFailure = await disruptRequests(page, /platform\/leads/, 500);
  await status.selectOption("PILOT");
  await expect(page.getByRole("alert")).toBeInViewport();
  await expect(status).toHaveValue("CONTACTED");
  await endFailure();
  await status.selectOption("PILOT");
  await expect(status).toHaveValue("PILOT");
  await expect(page.getByRole("alert")).toBeHidden();

  // Arrow keys move through the statuses in between, which must not be sent.
  const sent: string[] = [];
  page.on("request", (request) => {
    if (request.method() === "PATCH") sent.push(request.postDataJSON().status);
  });
  await status.focus();
  await status.press("ArrowDown");
  await status.press("ArrowDown");
  await status.press("Tab");
  await expect.poll(() => sent).toEqual(["CLOSED"]);
  await expect(status).toHaveValue("CLOSED");
});

test("a plan's new price appears in the public offer", async ({ openAs, request }) => {
  const page = await openAs("super_admin", "/app/platform");
  const plan = page.getByRole("listitem").filter({ hasText: "Szkoła Start" });
  await plan.getByRole("button", { name: "Edytuj plan" }).click();
  const dialog = page.getByRole("dialog", { name: "Plan: Szkoła Start" });
  await dialog.getByLabel("Miesiąc (PLN)").fill("19.99");
  await dialog.getByLabel("Limit uczniów").fill("");
  await dialog.getByLabel("Opis korzyści").fill("Dziennik\n\n \nWiadomości");
  await press(page, "Zapisz plan");
  await expect(plan).toContainText("19,99 zł / miesiąc");
  const { plans } = await (await request.get("/api/v1/public")).json();
  expect(plans[0]).toMatchObject({
    monthly_cents: 1999,
    student_limit: 0,
    features: ["Dziennik", " ", "Wiadomości"],
  });
});
