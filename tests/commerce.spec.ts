import { allOrders, confirmPayment } from "../service/administration/commerce/orders";
import { startPhone } from "./phone";
import { disruptRequests, expect, menu, press, test } from "./school";

test.use({ ownSchool: true });

test("an order is placed once, paid and invoiced once", async ({ openAs, school }) => {
  const buyer = await openAs("own_teacher", "/app/subscription");
  const plan = buyer.getByRole("article").filter({ hasText: "Pracownia Plus" });
  const orderButton = plan.getByRole("button", { name: "Zamawiam i płacę" });
  await buyer.getByLabel("Przelewy24 · pojedynczy okres").check();
  await buyer.getByLabel("Akceptuję").check();
  await expect(orderButton).toBeDisabled();
  await buyer.getByLabel("Żądam rozpoczęcia").check();

  const endFailure = await disruptRequests(buyer, "/billing/p24/checkout", "lost response");
  await orderButton.click();
  await expect(buyer.getByRole("alert")).toContainText("Nie udało się połączyć");
  await endFailure();
  for (const [label, value] of [
    ["Imię i nazwisko / nazwa firmy", "Pracownia Sowa"],
    ["Kod pocztowy", "00-001"],
    ["Ulica i numer", "Leśna 1"],
    ["Miejscowość", "Miłogród"],
    ["E-mail", "sowa@pracownia.example"],
  ] as const) {
    await buyer.getByLabel(label).fill(value);
  }
  await press(buyer, "Zapisz dane odbiorcy");
  await expect(buyer.getByText("Dane odbiorcy zapisane.")).toBeVisible();
  await orderButton.click();
  await expect(buyer.getByRole("alert")).toContainText("Zamówienie jest zapisane");
  const row = buyer.getByRole("row", { name: "Jednorazowy okres" });
  await expect(row).toContainText("Oczekuje na potwierdzenie");

  const [placed, ...others] = allOrders(school.store).filter(
    ({ order }) => order.data.planId === "pracownia-plus",
  );
  expect(others).toEqual([]);
  if (placed) school.store.write(() => confirmPayment(school.store, placed));

  const owner = await openAs("super_admin", "/app/commerce");
  const token = owner.getByLabel("Token API Fakturowni");
  await token.fill("token-fakturowni");
  const switches = owner.getByLabel("Włącz tę integrację");
  await switches.last().check();
  await press(owner, "Zapisz dane i integracje");
  await expect(owner.getByText("Klucze pozostają na serwerze.")).toBeVisible();
  await expect(token).toHaveValue("");
  await expect(owner.getByRole("button", { name: "Zapisz dane i integracje" })).toBeFocused();
  await expect(token).toHaveAttribute("placeholder", /Zapisany/);

  await owner.getByRole("tab", { name: "Zamówienia i faktury" }).click();
  const soldOrder = owner.getByRole("row", { name: placed?.order.id });
  await expect(soldOrder).toContainText("Pracownia Sowa");
  await soldOrder.getByRole("button", { name: "Wystaw w Fakturowni" }).click();
  await expect(soldOrder).toContainText("REVIEW_REQUIRED");
  await soldOrder.getByLabel("ID istniejącej faktury").fill("4711");
  await soldOrder.getByRole("button", { name: "Sprawdź i powiąż" }).click();
  await expect(soldOrder).toContainText("4711");
  await expect(soldOrder.getByRole("button")).toHaveCount(0);

  await buyer.reload();
  await expect(row).toContainText("2027-01-10");
});

test("the seller's form keeps its input after errors", async ({ openAs }) => {
  const page = await openAs("super_admin", "/app/commerce");
  const taxId = page.getByLabel("NIP", { exact: true });
  const secret = page.getByLabel("Klucz tajny Stripe");
  const writes: string[] = [];
  page.on("request", (request) => {
    if (request.method() === "PUT") writes.push(request.url());
  });
  await secret.fill("klucz-na-próbę");
  for (const link of [
    page.getByRole("tab", { name: "Poczta i powiadomienia" }),
    page.getByRole("link", { name: "Klienci i abonamenty" }),
  ]) {
    await link.click();
    await press(page, "Wróć do pisania");
    await expect(secret).toHaveValue("klucz-na-próbę");
  }
  await taxId.fill("123-456-78-03");
  await press(page, "Zapisz dane i integracje");
  await expect(taxId).toHaveAccessibleDescription(/nieprawidłową sumę kontrolną/);
  await expect(secret).toHaveValue("klucz-na-próbę");
  expect(writes).toEqual([]);

  await taxId.fill("123-456-78-02");
  // The server saves the change, but loading the result fails.
  await page.route(/commerce\/config$/, (route) =>
    route.request().method() === "PUT" ? route.continue() : route.abort(),
  );
  await press(page, "Zapisz dane i integracje");
  await expect(page.getByRole("alert")).toBeVisible();
  await expect(taxId).toHaveValue("123-456-78-02");
  await expect(secret).toHaveValue("");
  await page.getByRole("tab", { name: "Dokumenty i uruchomienie" }).click();
  await expect(page.getByRole("alert")).toHaveCount(0);
});

test("a checkout redirects only to a payment provider, and a retry repeats the same order", async ({
  openAs,
}) => {
  const page = await openAs("director", "/app/subscription");
  const requestIds: string[] = [];
  let url = "https://checkout.stripe.com.example/pay";
  let responseDelay = Promise.resolve();
  await page.route(/billing\/(p24\/)?checkout$/, async (route) => {
    requestIds.push(route.request().postDataJSON().requestId);
    await responseDelay;
    return route.fulfill({ json: { url } });
  });
  await page.route("https://checkout.stripe.com/**", (route) =>
    route.fulfill({ contentType: "text/html", body: "<h1>Payment</h1>" }),
  );
  await page.getByLabel("Akceptuję").check();
  await page.getByLabel("Żądam rozpoczęcia").check();
  const orderButton = page.getByRole("button", { name: "Zamawiam i płacę" }).first();
  const pressOrder = async () => {
    const count = requestIds.length;
    await orderButton.click();
    await expect.poll(() => requestIds.length).toBe(count + 1);
    await expect(page.getByRole("alert")).toHaveText("Nieprawidłowy adres płatności.");
  };
  await pressOrder();
  await pressOrder();
  await press(page, "Rocznie");
  await pressOrder();
  await press(page, "Miesięcznie");
  await pressOrder();
  await page.getByLabel("Przelewy24 · pojedynczy okres").check();
  await page.getByLabel("Stripe · abonament odnawialny").check();
  await pressOrder();
  expect(requestIds[1]).toBe(requestIds[0]);
  expect(new Set(requestIds).size).toBe(4);

  url = "https://checkout.stripe.com/pay";
  let release = () => {};
  responseDelay = new Promise((resolve) => {
    release = resolve;
  });
  const lateResponse = page.waitForResponse(/checkout$/);
  await orderButton.click();
  await menu(page).getByRole("link", { name: "Ustawienia szkoły" }).click();
  release();
  await lateResponse;
  await menu(page).getByRole("link", { name: "Mój pakiet" }).click();
  await page.getByLabel("Akceptuję").check();
  await page.getByLabel("Żądam rozpoczęcia").check();
  await orderButton.click();
  await expect(page.getByRole("heading", { name: "Payment" })).toBeVisible();
});

test("users who can't buy see their orders but no plans", async ({ openAs }) => {
  const page = await openAs("student", "/app/subscription");
  await expect(page.getByRole("heading", { name: "Twój pakiet" })).toBeVisible();
  await expect(page.getByText("Nie masz jeszcze zamówień online.")).toBeVisible();
  await expect(page.getByRole("article")).toHaveCount(0);
  const teacher = await openAs("teacher", "/app/commerce");
  await expect(teacher.getByRole("alert")).toContainText("wymaga konta administratora platformy");
});

test("the phone app shows orders but sells nothing", async ({ page, school }) => {
  const phone = await startPhone(page, school);
  await phone.signIn("director");
  const requestedPaths: string[] = [];
  page.on("request", (request) => requestedPaths.push(new URL(request.url()).pathname));
  await page.goto("/app/subscription");
  const row = page.getByRole("row", { name: "Jednorazowy okres" });
  await expect(row).toContainText("Przelewy24");
  await expect(page.getByRole("button", { name: "Zamawiam i płacę" })).toHaveCount(0);
  expect(requestedPaths.filter((path) => /\/(public|billing\/.*)$/.test(path))).toEqual([
    "/api/v1/billing/orders",
  ]);
  await row.getByRole("button", { name: "Warunki i potwierdzenie" }).click();
  await expect.poll(phone.calls).toContain("share");
});
