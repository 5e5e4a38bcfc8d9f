import { readFileSync } from "node:fs";
import type { Page, Route } from "@playwright/test";
import { campaignsIn } from "../service/administration/campaigns/campaignStore";
import { startPhone } from "./phone";
import { disruptRequests, expect, press, shownStatus, test, waitUntilLive } from "./school";

test.use({ ownSchool: true });

const sponsors = (page: Page) => page.getByRole("region", { name: "Materiały sponsorowane" });

/** Collects the paths of the page's requests for sponsored materials from now on. */
function collectSponsorRequests(page: Page): string[] {
  const paths: string[] = [];
  page.on("request", (request) => {
    const { pathname } = new URL(request.url());
    if (pathname.includes("/sponsors")) paths.push(pathname);
  });
  return paths;
}

test("sponsored materials rotate, and stop while the user is busy with one", async ({
  page,
  school,
  signIn,
}) => {
  await signIn(page, "parent");
  await page.emulateMedia({ reducedMotion: "no-preference" });
  await page.clock.install();
  // Give the first visible campaign a video. `all` returns it last.
  const campaigns = campaignsIn(school.store);
  const firstCampaign = campaigns.all().at(-1);
  if (firstCampaign)
    campaigns.save({ ...firstCampaign, data: { ...firstCampaign.data, hasVideo: true } });
  await page.goto("/app");
  const counter = sponsors(page).getByText(/^\d\/3$/);
  await expect(counter).toHaveText("1/3");
  /**
   * Long enough for one change, as each campaign shows for 30 seconds. Moves the clock in steps, so
   * that the page renders between them.
   */
  const pass40Seconds = async () => {
    for (let step = 0; step < 4; step++) await page.clock.runFor(10_000);
  };
  // Only the pointer leaves: the pressed button keeps focus, which must not stop the rotation.
  const movePointerAway = () => page.mouse.move(5, 5);
  const clip = sponsors(page).locator("video");
  const button = (name: string) => sponsors(page).getByRole("button", { name });

  const reasons: [why: string, start: () => Promise<unknown>, end: () => Promise<unknown>][] = [
    ["a clip plays", () => clip.dispatchEvent("play"), () => clip.dispatchEvent("pause")],
    ["the pointer is over them", () => sponsors(page).hover(), movePointerAway],
    [
      "focus is on one of their buttons",
      () => button("Następna reklama").focus(),
      () => button("Następna reklama").blur(),
    ],
    [
      "the user has paused them",
      () => button("Wstrzymaj rotację").click().then(movePointerAway),
      () => button("Wznów rotację").click().then(movePointerAway),
    ],
    [
      "the system asks for less motion",
      async () => {
        await page.emulateMedia({ reducedMotion: "reduce" });
        await expect(button("Wstrzymaj rotację")).toBeHidden();
      },
      async () => {
        await page.emulateMedia({ reducedMotion: "no-preference" });
        await expect(button("Wstrzymaj rotację")).toBeVisible();
      },
    ],
    [
      "one is being reported",
      async () => {
        await button("Zgłoś reklamę").click();
        await movePointerAway();
      },
      async () => {
        await press(page, "Wyślij zgłoszenie");
        await expect(page.getByText("Zgłoszenie trafiło do moderacji.")).toBeVisible();
        await press(page, "Zamknij");
        await movePointerAway();
      },
    ],
  ];
  let index = 0;
  for (const [why, start, end] of reasons) {
    await start();
    await pass40Seconds();
    await expect(counter, why).toHaveText(`${index + 1}/3`);
    await end();
    await pass40Seconds();
    index = (index + 1) % 3;
    await expect(counter, `no longer: ${why}`).toHaveText(`${index + 1}/3`);
  }

  // A single campaign does not rotate, so it has no buttons for that.
  for (const campaign of campaigns.all().slice(0, -1)) {
    campaigns.save({ ...campaign, data: { ...campaign.data, enabled: false } });
  }
  await pass40Seconds();
  await expect(sponsors(page).getByRole("button")).toHaveText(["Wyłącz reklamy", "Zgłoś reklamę"]);
  await pass40Seconds();
  await expect(sponsors(page).getByRole("heading")).toHaveText(firstCampaign?.data.title ?? "");
});

test("sponsored materials stay hidden once they are switched off", async ({ page, signIn }) => {
  await signIn(page, "teacher");
  await page.clock.install();
  await page.goto("/app");
  await expect(sponsors(page).getByRole("heading")).toBeVisible();

  const endPreferenceFailure = await disruptRequests(page, "/sponsors/preference", 500);
  await press(page, "Wyłącz reklamy");
  await expect(sponsors(page).getByRole("alert")).toBeVisible();
  await expect(sponsors(page).getByRole("heading")).toBeVisible();
  await endPreferenceFailure();

  // The page requests the materials, then the user switches them off, then the response arrives.
  let release = () => {};
  const released = new Promise<void>((resolve) => {
    release = resolve;
  });
  const fetched = new Promise<void>((resolve) => {
    const holdBack = async (route: Route) => {
      const response = await route.fetch();
      resolve();
      await released;
      await route.fulfill({ response });
    };
    void page.route("**/api/v1/sponsors", holdBack, { times: 1 });
  });
  await page.clock.runFor(30_000);
  await fetched;
  await press(page, "Wyłącz reklamy");
  await expect(sponsors(page).getByRole("button")).toHaveText(["Pokaż reklamy"]);
  release();
  await page.clock.runFor(1000);
  await expect(sponsors(page).getByRole("button")).toHaveText(["Pokaż reklamy"]);

  const requests = collectSponsorRequests(page);
  await page.reload();
  await expect(sponsors(page).getByRole("button")).toHaveText(["Pokaż reklamy"]);
  expect(new Set(requests)).toEqual(new Set(["/api/v1/sponsors"]));
  await press(page, "Pokaż reklamy");
  await expect(sponsors(page).getByText("1/3")).toBeVisible();
});

test("pupils, the school authority, operators and the phone app request no sponsored materials", async ({
  browser,
  school,
  signIn,
}) => {
  for (const person of ["student", "super_admin", "district_admin", "phone"] as const) {
    const page = await browser.newPage({ baseURL: school.address });
    const requests = collectSponsorRequests(page);
    const isPhone = person === "phone";
    if (isPhone) await (await startPhone(page, school)).signIn("teacher");
    else await signIn(page, person);
    await page.goto("/app");
    // Sponsored materials would load at the same time as these parts of the page.
    if (isPhone)
      await expect(page.getByRole("button", { name: "Polecenia głosowe" })).toBeVisible();
    else await waitUntilLive(page);
    expect(requests, person).toEqual([]);
    await page.context().close();
  }
});

const asset = (name: string, mimeType: string) => ({
  name,
  mimeType,
  buffer: readFileSync(new URL(`../service/demo/campaigns/${name}`, import.meta.url)),
});

test("a campaign is written, approved and shown on start screens", async ({ openAs, school }) => {
  const page = await openAs("super_admin", "/app/platform");
  const dialog = page.getByRole("dialog");
  await press(page, "Nowa kampania");
  await expect(dialog.getByLabel("Początek emisji")).toHaveValue(/^2026-12-10T12:/);
  await expect(dialog.getByLabel("Koniec emisji")).toHaveValue(/^2026-12-17T11:/);
  await expect(dialog.getByLabel("Emisja włączona")).toBeDisabled();
  await dialog.getByLabel("Reklamodawca").fill("Teatr Lalek");
  await dialog.getByLabel("Tytuł reklamy").fill("Smok bał się ciemności");
  await dialog.getByLabel("Treść reklamy").fill("Spektakl dla dzieci od 5 lat.");
  await dialog.getByLabel("Początek emisji").fill("2026-12-10T08:00");
  await dialog.getByLabel("Klip kampanii").setInputFiles(asset("planetarium.mp4", "video/mp4"));

  const endSaveFailure = await disruptRequests(
    page,
    /\/platform\/sponsors\/[^/]+$/,
    "lost response",
  );
  await press(page, "Zapisz kampanię");
  await expect(page.getByRole("row", { name: "Smok bał się ciemności" })).toHaveCount(1);
  await endSaveFailure();
  await dialog.getByLabel("Tytuł reklamy").fill("Smok, który bał się ciemności");

  const endVideoFailure = await disruptRequests(page, /\/video\?version=/, "lost response");
  await press(page, "Zapisz kampanię");
  await expect(dialog.getByRole("alert")).toBeVisible();
  const row = page.locator("tr", { hasText: "Smok, który bał się ciemności" });
  await expect(row, "the texts are saved").toHaveCount(1);
  await endVideoFailure();
  await press(page, "Zapisz kampanię");
  await expect(dialog).toBeHidden();
  await expect(row).toHaveCount(1);
  await expect(row).toContainText("Do sprawdzenia · Wideo");

  await row.getByRole("button", { name: "Sprawdź treść" }).click();
  const decision = dialog.getByLabel("Decyzja");
  const approve = decision.getByRole("option", { name: "Zatwierdź" });
  await expect(approve).toBeDisabled();
  const [campaign] = campaignsIn(school.store).all();
  if (!campaign) throw new Error("no campaign");
  // The screening ends some seconds after this time.
  const data = { ...campaign.data, screenedFrom: "2026-12-10T09:00:00Z" };
  campaignsIn(school.store).save({ ...campaign, data });
  await expect(shownStatus(dialog)).toHaveText("Analiza zakończona");
  await decision.selectOption("APPROVED");
  await dialog.getByLabel("Sprawdzono sygnały").check();
  await dialog.getByLabel("Uzasadnienie").fill("Sprawdzone w całości.");
  await press(page, "Zapisz decyzję");
  await expect(row).toContainText("Zatwierdzona");

  await row.getByRole("button", { name: "Edytuj" }).click();
  await dialog.getByLabel("Emisja włączona").check();
  await press(page, "Zapisz kampanię");
  await expect(row).toContainText("Włączona");
  const teacher = await openAs("teacher", "/app");
  await expect(sponsors(teacher).getByText("1/4")).toBeVisible();

  await row.getByRole("button", { name: "Edytuj" }).click();
  await expect(dialog.getByRole("button", { name: "Usuń kampanię" })).toBeHidden();
  await dialog.getByLabel("Tytuł reklamy").fill("Smok i latarnia");
  const picture = asset("planetarium.webp", "image/webp");
  await dialog.getByLabel("Grafika kampanii").setInputFiles(picture);
  const endPictureFailure = await disruptRequests(page, /\/image\?version=/, 422);
  await press(page, "Zapisz kampanię");
  await expect(dialog.getByRole("alert")).toBeVisible();
  // The texts are saved but not approved yet.
  await expect(dialog.getByLabel("Emisja włączona")).not.toBeChecked();
  await endPictureFailure();
  await press(page, "Zapisz kampanię");
  const changed = page.locator("tr", { hasText: "Smok i latarnia" });
  await expect(changed).toContainText("Wstrzymana");
  await changed.getByRole("button", { name: "Edytuj" }).click();
  await press(page, "Usuń kampanię");
  await press(page, "Potwierdź usunięcie kampanii");
  await expect(changed).toHaveCount(0);
});

test("a failed screening can be retried", async ({ page, signIn }) => {
  await signIn(page, "super_admin");
  let hasFailed = true;
  await page.route("**/api/v1/platform/sponsors", async (route) => {
    const response = await route.fetch();
    const json = await response.json();
    if (hasFailed) json.items[0].screening = { state: "FAILED" };
    await route.fulfill({ response, json });
  });
  await page.goto("/app/platform");
  await page.getByRole("button", { name: "Sprawdź treść" }).first().click();
  const state = shownStatus(page.getByRole("dialog"));
  await expect(state).toHaveText("Analiza nie powiodła się");
  await expect(page.getByRole("option", { name: "Zatwierdź" })).toBeDisabled();

  const endFailure = await disruptRequests(page, /screening\/retry$/, "unreachable");
  await press(page, "Ponów analizę");
  await expect(page.getByRole("dialog").getByRole("alert")).toBeVisible();
  await endFailure();
  hasFailed = false;
  await press(page, "Ponów analizę");
  await expect(state).toHaveText("Analiza w kolejce");
});

test("an operator stops a campaign after a report", async ({ openAs }) => {
  const page = await openAs("super_admin", "/app/platform");
  await press(page, "Zgłoszenia reklam");
  const dialog = page.getByRole("dialog");
  await press(page, "Rozpatrz");
  await expect(dialog.getByLabel("Decyzja")).toBeFocused();
  await dialog.getByLabel("Decyzja").selectOption("STOPPED");
  await dialog.getByLabel("Uzasadnienie").fill("Pierwsza lekcja jest jednak płatna.");
  await press(page, "Zapisz decyzję");
  await expect(dialog).toContainText("Wstrzymano emisję · Pierwsza lekcja");
  await press(page, "Zamknij");
  await expect(page.locator("tr", { hasText: "Pierwsze długości" })).toContainText("Odrzucona");
});
