import { startPhone } from "./phone";
import { expect, test } from "./school";

test("the address contains the language, and changing it adds no history entry", async ({
  page,
}) => {
  await page.goto("/logowanie?school=DEMO#top");
  await page.getByRole("link", { name: "Nie pamiętam hasła" }).click();
  await page.getByLabel("Język").selectOption("en");
  await expect(page).toHaveURL("/en/odzyskaj");
  await page.locator("a[href='/en/logowanie']").click();
  await expect(page).toHaveURL("/en/logowanie");

  await page.goBack();
  await page.goBack();
  await expect(page).toHaveURL("/logowanie?school=DEMO#top");
  await page.getByLabel("Język").selectOption("en");
  await expect(page).toHaveURL("/en/logowanie?school=DEMO#top");

  await page.goto("/");
  await expect(page, "in a browser the address decides, not the last selected language").toHaveURL(
    "/",
  );
});

test("the phone app remembers the language, as it always starts at a Polish address", async ({
  page,
  school,
}) => {
  await startPhone(page, school);
  await page.goto("/logowanie");
  await page.getByLabel("Język").selectOption("en");
  await page.goto("/odzyskaj?token=1");
  await expect(page).toHaveURL("/en/odzyskaj?token=1");
  await expect(page.locator("html")).toHaveAttribute("data-native-platform", "android");
});
