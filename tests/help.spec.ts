import { disruptRequests, expect, phoneSize, test } from "./school";

test("a pupil's request for help is saved once even if the response is lost", async ({
  openAs,
}) => {
  const page = await openAs("student", "/app/pomoc");
  await page.setViewportSize(phoneSize);
  const description = page.getByLabel("Opisz, co się dzieje");
  const reports = page.getByRole("listitem").filter({ hasText: "Plecak w szatni" });
  await page.getByLabel("Temat").fill("Plecak w szatni");
  await description.fill("Dwie osoby zabierają mi plecak po WF-ie.");

  // No one at the school can receive reports yet. The user can still edit the text and send it
  // later.
  await page.route("**/api/v1/records/safety", (route) =>
    route.fulfill({
      status: 503,
      json: { error: "Brak osoby kontaktowej.", code: "SAFETY_CONTACT_NOT_CONFIGURED" },
    }),
  );
  await page.getByRole("button", { name: "Przekaż zgłoszenie szkole" }).click();
  await expect(page.getByRole("alert")).toHaveText("Brak osoby kontaktowej.");
  await expect(description).toBeEnabled();
  await page.unroute("**/api/v1/records/safety");

  const reconnect = await disruptRequests(page, "/records/safety", "lost response");
  await page.getByRole("button", { name: "Przekaż zgłoszenie szkole" }).click();
  await expect(page.getByText("Ponowienie sprawdzi ten sam zapis")).toBeVisible();
  await expect(description).toBeDisabled();
  await reconnect();
  await page.getByRole("button", { name: "Ponów to samo zgłoszenie" }).click();
  await expect(page.getByRole("heading", { name: "Zgłoszenie zostało zapisane" })).toBeVisible();
  await expect(page.getByRole("link", { name: "112" })).toBeInViewport();
  await expect(page.getByText("Plecak w szatni: Otwarte")).toBeVisible();
  await expect(reports).toHaveCount(1);

  const id = await page.getByText("Numer zgłoszenia").locator("b").innerText();
  await page.goto(`/app/pomoc?open=${id}`);
  await expect(page.getByText("Plecak w szatni: Otwarte")).toBeVisible();
  await expect(description, "the next report starts empty").toHaveValue("");

  const counsellor = await openAs("pedagogue", `/app/safety?open=${id}`);
  await expect(counsellor.getByRole("dialog")).toContainText("Zgłasza: Antoni Skowronek");
});

test("outside a school the help screen has no report form and sends no request for reports", async ({
  page,
  signIn,
}) => {
  await signIn(page, "parent");
  await page.route("**/api/v1/bootstrap", async (route) => {
    const response = await route.fetch();
    const record = await response.json();
    record.entitlements.accountType = "FAMILY";
    await route.fulfill({ response, json: record });
  });
  const requestedPaths: string[] = [];
  page.on("request", (request) => requestedPaths.push(new URL(request.url()).pathname));
  await page.goto("/app/pomoc");
  await expect(page.getByText("Porozmawiaj z kimś, komu ufasz")).toBeVisible();
  await expect(page.getByText("112")).toBeVisible();
  const contact = page.waitForEvent("popup");
  await page.getByRole("link", { name: "Pomoc techniczna VovazEzozer" }).click();
  await expect((await contact).getByLabel("Temat")).toHaveValue("Wsparcie techniczne");
  expect(requestedPaths.filter((path) => path.includes("/records/"))).toEqual([]);
});
