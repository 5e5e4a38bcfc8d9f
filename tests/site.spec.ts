import { decodeQR } from "qr/decode.js";
import { publicOrigin } from "../service/publicOrigin";
import { clientPage, settled } from "../tools/settled";
import { buildPage } from "./buildPage";
import { startPhone } from "./phone";
import { disruptRequests, expect, phoneSize, test } from "./school";

test("a legal document has its own title, and links to its sections work", async ({ page }) => {
  const meta = (name: string) => page.locator(`meta[property="og:${name}"]`);
  const canonical = page.locator("link[rel=canonical]");
  const section = page.getByRole("heading", { name: "8. Cookies, zmiany i kontakt" });

  // The document loads after the page around it.
  const endDisruption = await disruptRequests(page, "/public/commerce", "delayed request");
  await page.goto("/prywatnosc#legal-7");
  await expect(page.getByRole("heading", { name: "Dokumenty usługi" })).toBeVisible();
  await endDisruption();
  await expect(section).toBeInViewport();
  // The same link scrolls there again.
  await page.evaluate(() => scrollTo({ top: 0, behavior: "instant" }));
  await expect(section).not.toBeInViewport();
  await page.getByRole("link", { name: "8. Cookies, zmiany i kontakt" }).click();
  await expect(section).toBeInViewport();
  await expect(page).toHaveTitle("Polityka prywatności VovazEzozer");
  await expect(canonical).toHaveAttribute("href", "https://app.vovazezozer.example/prywatnosc");

  await page.getByLabel("Język").selectOption("en");
  await expect(page).toHaveTitle("VovazEzozer privacy policy");
  await expect(canonical).toHaveAttribute("href", "https://app.vovazezozer.example/en/prywatnosc");
  await expect(meta("locale")).toHaveAttribute("content", "en_GB");
  await expect(meta("title")).toHaveAttribute("content", "VovazEzozer privacy policy");

  await page.getByRole("link", { name: "Cookies", exact: true }).first().click();
  await expect(page.getByRole("heading", { level: 1 })).toHaveText("Cookies and device storage");
  await expect(page.getByRole("heading", { level: 1 })).toBeInViewport();

  await page.getByRole("banner").getByRole("link", { name: "Sign in" }).click();
  await expect(page).toHaveTitle("VovazEzozer — a school full of possibilities | Corvanta");
  await expect(canonical).toHaveAttribute("href", "https://app.vovazezozer.example/en/logowanie");
});

test("each further page is announced: its content gets focus and has its title", async ({
  page,
}) => {
  await page.goto("/");
  await page.getByRole("banner").getByRole("link", { name: "Cennik" }).click();
  await expect(page.getByRole("main", { name: "Pakiety VovazEzozer" })).toBeFocused();
  await page.getByRole("button", { name: "Rocznie" }).press("Enter");
  await expect(page).toHaveURL(/okres=rok/);
  await expect(page.getByRole("button", { name: "Rocznie" })).toBeFocused();
  await page.getByRole("contentinfo").getByRole("link", { name: "Dla nauczyciela" }).click();
  await expect(page.getByRole("main")).toBeFocused();
  await page.goBack();
  await expect(page.getByRole("main", { name: "Pakiety VovazEzozer" })).toBeFocused();
  await page.getByRole("banner").getByRole("link", { name: "Zaloguj się" }).click();
  // With a mouse, the first field has focus.
  const focusedMain = page.locator("main:focus-within");
  await expect(focusedMain).toHaveAccessibleName("Zaloguj się");
  await page.getByRole("link", { name: "Nie pamiętam hasła" }).click();
  await expect(focusedMain).toHaveAccessibleName("Odzyskaj dostęp");
});

test("a legal document that can't be loaded shows an error", async ({ page }) => {
  const reconnect = await disruptRequests(page, "/public/commerce", "lost response");
  await page.goto("/regulamin");
  await expect(page.getByRole("alert")).toBeVisible();
  await expect(page.getByRole("heading", { name: "Dokumenty usługi" })).toBeVisible();
  await expect(page.getByRole("article")).toHaveCount(0);
  await reconnect();
});

test("an English reader is told that an article exists only in Polish", async ({ page }) => {
  await page.goto("/en/baza-wiedzy");
  await expect(page.getByText("Some published articles are currently available")).toBeVisible();
  await page.getByRole("link", { name: "Pierwszy pilotaż" }).click();
  const note = page.getByText("This article is currently available in Polish.");
  await expect(note).toBeVisible();
  const title = page.getByRole("heading", { level: 1 });
  await expect(page.locator("[lang=pl]").filter({ has: title })).toBeVisible();

  // After the switch to Polish, the article loads again, and the note about its language is gone.
  const endDisruption = await disruptRequests(
    page,
    "/public/articles/pierwszy-pilotaz-w-szkole",
    "delayed request",
  );
  await page.getByLabel("Language").selectOption("pl");
  await expect(title).toHaveCount(0);
  await endDisruption();
  await expect(title).toHaveText("Pierwszy pilotaż: jedna klasa, sześć tygodni, trzy pytania");
  await expect(note).toHaveCount(0);
  await page.getByRole("link", { name: "Wróć do bazy wiedzy" }).click();
  await expect(page).toHaveURL("/baza-wiedzy");

  await page.setViewportSize(phoneSize);
  await page.getByRole("link", { name: "Przeczytaj artykuł" }).last().click();
  await expect(page).toHaveURL(/wiedza/);
  await expect(title, "the next article also starts at its top").toBeInViewport();
});

test("on a phone the menu closes with Escape, a click outside and its own button", async ({
  page,
}) => {
  await page.setViewportSize(phoneSize);
  await page.goto("/regulamin");
  const signIn = page.getByRole("link", { name: "Zaloguj się do VovazEzozer" });
  const open = page.getByRole("button", { name: "Otwórz menu" });

  await open.click();
  await expect(page.getByLabel("Nawigacja główna").getByRole("link").first()).toBeFocused();
  await page.keyboard.press("Escape");
  await expect(signIn).toBeHidden();
  await expect(open).toBeFocused();

  await open.click();
  await page.mouse.click(phoneSize.width / 2, phoneSize.height - 100);
  await expect(signIn).toBeHidden();

  await open.click();
  await page.getByRole("button", { name: "Zamknij menu" }).click();
  await expect(signIn).toBeHidden();

  // The menu also closes when the user follows a link to the page that is already open.
  await page.goto("/cennik?okres=rok");
  await open.click();
  await page.getByLabel("Nawigacja główna").getByRole("link", { name: "Cennik" }).click();
  await expect(signIn).toBeHidden();
});

test("pages fit a small window and a window at 200% zoom", async ({ page }) => {
  for (const path of ["/dla/ministerstwa", "/cennik"]) {
    await page.goto(path);
    await expect(page.getByRole("heading", { level: 1 })).toBeVisible();
    for (const width of [320, 683]) {
      await page.setViewportSize({ width, height: 700 });
      const pageWidth = () => page.evaluate(() => document.documentElement.scrollWidth);
      await expect.poll(pageWidth, `${path}, ${width} px`).toBe(width);
    }
  }
});

test("a signed-in visitor returns to the application without signing in again", async ({
  openAs,
}) => {
  const page = await openAs("parent", "/app/messages");
  await page.locator(".sidebar-logo").click();
  await expect(page).toHaveURL("/");
  await page.getByRole("link", { name: "Zaloguj się" }).first().click();
  await expect(page).toHaveURL("/app");
});

test("the price list works if the offer is incomplete", async ({ page }) => {
  const plans = [{ id: "nowy", name: "Nowy", audience: "SCHOOL" }];
  await page.route("**/api/v1/public", (route) => route.fulfill({ json: { plans } }));
  await page.goto("/cennik");
  await expect(page.getByRole("article")).toContainText("Wycena indywidualna");
  await page.getByRole("button", { name: "Rodzina" }).click();
  await page.getByRole("link", { name: "Napisz do nas" }).click();
  await expect(page.getByLabel("Twoja rola")).toHaveValue("Rodzic");
});

test("the registration form opens the terms in a new tab", async ({ page, context }) => {
  await page.goto("/rejestracja");
  const newTab = context.waitForEvent("page");
  await page.getByRole("link", { name: "warunkami korzystania z usługi" }).click();
  await expect((await newTab).getByRole("heading", { level: 1 })).toHaveText(
    "Regulamin VovazEzozer",
  );
});

test("the consent form opens the privacy policy in a new tab", async ({ openAs }) => {
  const page = await openAs("parent", "/app/consents");
  await page.getByRole("button", { name: "Dodaj decyzję" }).click();
  await page.getByLabel("Wyrażam zgodę").check();
  const newTab = page.context().waitForEvent("page");
  await page.getByRole("link", { name: "Informacja o prywatności i dostawcach AI" }).click();
  await expect(await newTab).toHaveURL("/prywatnosc");
  await expect(page.getByLabel("Wyrażam zgodę")).toBeChecked();
});

test("the sign-in page loads its footer only when the user scrolls to it", async ({ page }) => {
  await page.goto("/logowanie");
  await page.getByLabel("Hasło", { exact: true }).fill("x");
  await expect(page.getByRole("contentinfo")).toHaveCount(0);
  await expect(page.locator(`${clientPage} .auth-pages-footer`)).toBeAttached();
  await page.mouse.wheel(0, 200);
  await page.getByRole("contentinfo").getByRole("link", { name: "Prywatność" }).click();
  await expect(page.getByRole("heading", { level: 1 })).toHaveText("Polityka prywatności");
});

test("an optional part that failed to load offline loads once the device is online", async ({
  page,
  context,
}) => {
  await page.goto("/logowanie");
  await page.getByLabel("Hasło", { exact: true }).fill("x");
  await context.setOffline(true);
  await page.mouse.wheel(0, 200);
  await settled(page);
  await context.setOffline(false);
  await expect(page.getByRole("contentinfo")).toBeVisible();
  await expect(page.getByLabel("Hasło", { exact: true })).toHaveValue("x");
});

test("the phone app shows a legal document without header and footer", async ({ page, school }) => {
  await startPhone(page, school);
  await page.goto("/logowanie");
  await page.getByRole("link", { name: "Polityka prywatności" }).click();
  const rights = page.getByRole("heading", { name: "7. Twoje prawa" });
  // The second click on the same link must scroll there again.
  for (const _time of ["first", "second"]) {
    await page.getByRole("link", { name: "7. Twoje prawa" }).click();
    await expect(rights).toBeInViewport();
    await page.evaluate(() => scrollTo({ top: 0, behavior: "instant" }));
    await expect(rights).not.toBeInViewport();
  }
  await expect(page.getByRole("link", { name: "Strona główna" })).toBeVisible();
  await page.getByRole("link", { name: "Cookies", exact: true }).click();
  await expect(page.getByRole("heading", { name: "4. Twoje ustawienia" })).toBeVisible();

  // The router accepts other spellings of an address, too.
  await page.goto("/Prywatnosc/");
  await expect(rights).toBeVisible();
  await expect(page.getByRole("banner")).toHaveCount(0);
  await expect(page.getByRole("contentinfo")).toHaveCount(0);

  await page.goto("/en/rejestracja");
  const terms = page.getByRole("link", { name: "terms of service" });
  await expect(
    terms,
    "the link opens in the phone's browser, so that the form stays open",
  ).toHaveAttribute("href", "https://app.vovazezozer.example/en/regulamin");
});

test("the sitemap lists the public pages in both languages", async ({ page }) => {
  const robots = await (await page.request.get("/robots.txt")).text();
  expect(robots).toContain("\nDisallow: /app\n");
  expect(robots).toContain("\nSitemap: https://app.vovazezozer.example/sitemap.xml\n");

  const map = await (await page.request.get("/sitemap.xml")).text();
  const addresses = [...map.matchAll(/<loc>(.*?)<\/loc>/g)].map(([, address = ""]) => address);
  expect(new Set(addresses).size).toBe(98);
  // One page of each kind; other tests open every page.
  for (const path of ["/", "/en", "/en/dla/rodzica", "/funkcje/dziennik", "/en/pomoc"]) {
    const address = `https://app.vovazezozer.example${path}`;
    expect(addresses).toContain(address);
    await page.goto(new URL(address).pathname);
    await expect(page.locator("link[rel=canonical]")).toHaveAttribute("href", address);
    await expect(page.getByRole("heading", { level: 1 })).toBeVisible();
  }
});

test("the QR code in the footer leads to the download page", async ({ page }) => {
  await page.goto("/cookies");
  const side = 300;
  const dots = await page.evaluate(async (side) => {
    const code = new Image(side, side);
    code.src = "/brand/download-qr.svg";
    await code.decode();
    const context = new OffscreenCanvas(side, side).getContext("2d");
    context?.drawImage(code, 0, 0, side, side);
    return [...(context?.getImageData(0, 0, side, side).data ?? [])];
  }, side);
  const picture = { data: Uint8ClampedArray.from(dots), width: side, height: side };
  expect(decodeQR(picture)).toBe(`${publicOrigin}/pobierz`);
});

test("sections appear when the visitor scrolls to them, also on the next page", async ({
  page,
}) => {
  const script = await buildPage("tests/revealPage.tsx");
  await page.route("**/reveal", (route) =>
    route.fulfill({
      contentType: "text/html; charset=utf-8",
      body: `<!doctype html><body></body><script>${script}</script>`,
    }),
  );
  const hiddenSections = () =>
    page
      .locator("[data-reveal]:not(.is-visible)")
      .evaluateAll((sections) => sections.map(({ id }) => id));
  await page.setViewportSize({ width: 1000, height: 600 });
  await page.emulateMedia({ reducedMotion: "no-preference" });
  await page.goto("/reveal");
  await expect.poll(hiddenSections).toEqual(["second", "third", "last"]);
  await page.locator("#second").scrollIntoViewIfNeeded();
  await expect.poll(hiddenSections).toEqual(["third", "last"]);

  // Content that is in the window when the page changes must stay visible.
  await page.locator("#second").evaluate((section) => section.scrollIntoView());
  await page.getByRole("button", { name: "Dalej" }).click();
  await expect.poll(hiddenSections).toEqual(["third", "last"]);
  await page.evaluate(() => scrollTo(0, document.body.scrollHeight));
  await expect.poll(hiddenSections).toEqual(["third"]);

  await page.emulateMedia({ reducedMotion: "reduce" });
  await page.reload();
  await expect(page.getByRole("button", { name: "Dalej" })).toBeVisible();
  expect(await hiddenSections()).toEqual([]);
});
