import { expect, phoneSize, test } from "./school";

test("a visitor finds the page for their role, and the contact form opens with that role", async ({
  page,
}) => {
  await page.goto("/dla-kogo");
  await page
    .getByRole("listitem")
    .filter({ hasText: "Dla samorządu" })
    .getByRole("link", { name: "Poznaj możliwości" })
    .click();
  await expect(page).toHaveTitle("Dla samorządu · VovazEzozer");
  await expect(page.getByText("VOVAZEZOZER · DLA SAMORZĄDU")).toBeVisible();
  await expect(page.getByRole("tab", { name: "Nauczyciel" })).toHaveAttribute(
    "aria-selected",
    "true",
  );

  await page.getByRole("link", { name: "Poznaj funkcje" }).click();
  await expect(page.getByRole("heading", { name: "Możliwości dla samorządu" })).toBeInViewport();

  const roleNavigation = page.getByRole("navigation", { name: "Wybierz swoją perspektywę" });
  await roleNavigation.getByRole("link", { name: "Rodzic" }).click();
  await expect(roleNavigation.getByRole("link", { name: "Rodzic" })).toHaveAttribute(
    "aria-current",
    "page",
  );
  await expect(page.getByRole("tab", { name: "Rodzic" })).toHaveAttribute("aria-selected", "true");
  const priceQuestion = page.getByText("Czy muszę kupić abonament");
  await priceQuestion.click();
  await expect(page.getByText("wystarczy konto, które od niej dostaniesz")).toBeVisible();

  await page.getByLabel("Język").selectOption("en");
  await expect(page.getByText("VOVAZEZOZER · FOR PARENTS")).toBeVisible();
  await expect(page.getByRole("heading", { name: "Features for parents" })).toBeVisible();
  await expect(page.getByRole("heading", { name: "Explore the family plan." })).toBeVisible();
  await page.getByRole("main").getByRole("link", { name: "Book a demo" }).click();
  await expect(page).toHaveURL("/en/kontakt?dla=rodzica");
  await expect(page.getByLabel("Your role")).toHaveValue("Rodzic");
});

test("an example starts with the page's role and restarts when another role is selected", async ({
  page,
}) => {
  await page.goto("/dla/dyrektora");
  const next = page.getByRole("button", { name: "Kolejny krok" });
  const roleButton = (name: string) =>
    page.getByRole("group", { name: "Perspektywa przykładu" }).getByRole("button", { name });
  await expect(roleButton("Dyrektor")).toHaveAttribute("aria-pressed", "true");
  await expect(page.getByRole("button", { name: "Wstecz" })).toBeDisabled();
  for (const step of [2, 3, 4]) {
    await next.click();
    await expect(page.getByText(`PRZYKŁAD · ${step}/4`)).toBeVisible();
  }
  await page.getByRole("button", { name: "Zacznij od nowa" }).click();
  await expect(page.getByText("PRZYKŁAD · 1/4")).toBeVisible();

  await page.getByRole("button", { name: "Sprawdź zmianę" }).click();
  await roleButton("Nauczyciel").click();
  await expect(page.getByText("PRZYKŁAD · 1/4")).toBeVisible();

  await page
    .getByRole("navigation", { name: "Wybierz swoją perspektywę" })
    .getByRole("link", { name: "Uczeń" })
    .click();
  await expect(roleButton("Uczeń")).toHaveAttribute("aria-pressed", "true");
});

test("on a phone the page scrolls to the screenshot that was selected in the list", async ({
  page,
}) => {
  await page.setViewportSize(phoneSize);
  await page.goto("/dla/nauczyciela");
  await page.getByRole("button", { name: "Plan tygodnia" }).first().click();
  const screenshot = page.getByRole("img", {
    name: "Plan tygodnia — ekran VovazEzozer na komputerze",
  });
  await expect(screenshot).toBeInViewport({ ratio: 0.9 });
});

test("an unknown audience shows the page for unknown addresses", async ({ page }) => {
  await page.goto("/dla/Szkoly");
  await expect(page).toHaveTitle("Nie znaleziono strony · VovazEzozer");
});
