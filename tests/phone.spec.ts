import { randomUUID } from "node:crypto";
import { notificationsIn } from "../service/communication/notifications";
import type { NotificationItem } from "../src/core/school/bootstrap";
import { demoSignIn, type LocalSchool } from "../tools/localSchool";
import { startPhone } from "./phone";
import { qrCodePhoto } from "./qrCodePhoto";
import { disruptRequests, expect, phoneSize, signInWithPassword, test } from "./school";

const { schoolCode, studentId, pin, email } = demoSignIn;

test("a pupil signs in to the phone app with a photo of the login card and stays signed in", async ({
  page,
  school,
}) => {
  const link = `https://app.vovazezozer.example/logowanie?school=${schoolCode}&student=${studentId}`;
  const { buffer } = await qrCodePhoto(page, link);
  const phone = await startPhone(page, school, { getPhoto: "User cancelled photos app" });
  const scan = page.getByRole("button", { name: "Zeskanuj QR" });

  for (const address of ["/cennik", "/pobierz", "/"]) {
    await page.goto(address);
    await expect(page).toHaveURL("/start");
  }
  await scan.click();
  await expect.poll(phone.calls).toContain("getPhoto");
  await expect(page.getByRole("alert")).toHaveCount(0);
  await phone.setResults({ getPhoto: "No permission" });
  await scan.click();
  await expect(page.getByRole("alert")).toHaveText(/Nie udało się uruchomić aparatu/);
  await phone.setResults({
    getPhoto: { dataUrl: `data:image/jpeg;base64,${buffer.toString("base64")}` },
  });
  await scan.click();
  await page.getByLabel("Twój PIN").fill(pin);
  await page.getByRole("button", { name: "Wejdź do swojej szkoły" }).click();
  await expect(page).toHaveURL(/\/app/);

  await page.goto("/");
  await expect(page, "the session is in the phone's key store").toHaveURL(/\/app/);

  const reconnect = await disruptRequests(page, "/auth/me", "unreachable");
  await page.goto("/");
  await expect(scan).toBeVisible();
  await reconnect();
  await page.evaluate(() => dispatchEvent(new Event("online")));
  await expect(page, "signed in once the network is back").toHaveURL(/\/app/);
});

test("the phone's back button closes open parts one by one before it leaves the screen", async ({
  page,
  school,
}) => {
  const phone = await startPhone(page, school);
  await phone.signIn("teacher");
  await page.goto("/app/lessons");
  await page.getByRole("button", { name: "Dodaj lekcję" }).click();
  const dialogs = page.getByRole("dialog");
  const topic = dialogs.getByLabel("Temat");
  await topic.fill("Ułamki dziesiętne");

  await phone.pressBack();
  await expect(topic, "the first press only closes the on-screen keyboard").not.toBeFocused();
  await expect(dialogs).toHaveCount(1);
  await phone.pressBack();
  await expect(dialogs, "a confirmation opens before typed text is lost").toHaveCount(2);
  await phone.pressBack();
  await expect(dialogs, "only the confirmation closes, not the form below it").toHaveCount(1);
  await expect(topic).toHaveValue("Ułamki dziesiętne");
  await phone.pressBack();
  await page.getByRole("button", { name: "Odrzuć zmiany" }).click();
  await expect(dialogs).toHaveCount(0);

  await page.setViewportSize(phoneSize);
  const menu = page.getByRole("navigation", { name: "Menu szkoły" });
  await page.getByRole("button", { name: "Otwórz menu" }).click();
  await expect(menu).toBeVisible();
  await phone.pressBack();
  await expect(menu).toBeHidden();
  await expect(page).toHaveURL("/app/lessons");
  await phone.pressBack();
  await expect(page).toHaveURL("/logowanie");
  await page.getByRole("link", { name: "Strona główna" }).click();
  await expect(page, "signed-in users are redirected to the application").toHaveURL(/\/app/);
});

test("typed text survives a restart of the phone app, for the same user only", async ({
  context,
  school,
}) => {
  // Like a restarted app, a new page has the same localStorage but an empty sessionStorage.
  const startAgain = async (person?: "teacher" | "counselor") => {
    const page = await context.newPage();
    const phone = await startPhone(page, school);
    if (person) await phone.signIn(person);
    await page.goto("/app/tickets");
    await page.getByRole("button", { name: "Dodaj zgłoszenie" }).click();
    return page;
  };
  const page = await startAgain("teacher");
  await page.getByLabel("Temat").fill("Skrzypi podłoga");
  // The app stores unsent text when it goes to the background.
  await page.evaluate(() => {
    Object.defineProperty(document, "visibilityState", { value: "hidden" });
    document.dispatchEvent(new Event("visibilitychange", { bubbles: true }));
  });
  await expect((await startAgain()).getByLabel("Temat")).toHaveValue("Skrzypi podłoga");

  const counsellorPage = await startAgain("counselor");
  await expect(counsellorPage.getByLabel("Temat")).toHaveValue("");
  expect(await counsellorPage.evaluate(() => JSON.stringify(localStorage))).not.toContain(
    "Skrzypi",
  );
});

test("links from emails open only sign-in screens of the phone app", async ({ page, school }) => {
  const phone = await startPhone(page, school);
  await page.goto("/start");
  await page.getByLabel("Język").selectOption("en");
  await phone.emit("appUrlOpen", { url: "vovazezozer://auth/odzyskaj?token=1&purpose=magic" });
  await expect(page).toHaveURL("/en/odzyskaj?token=1&purpose=magic");
  await phone.emit("appUrlOpen", { url: "https://app.vovazezozer.example/app/messages" });
  await phone.emit("appUrlOpen", { url: "https://app.vovazezozer.example/logowanie?school=DEMO" });
  await expect(page).toHaveURL("/en/logowanie?school=DEMO");
});

function addNotification({ store }: LocalSchool, link: string): NotificationItem {
  const id = randomUUID();
  const demoSchool = store.people.schoolByCode(schoolCode);
  const parent = demoSchool && store.people.userByEmail(demoSchool.id, email("parent"));
  if (!parent) throw new Error("The demo school has no parent.");
  const item: NotificationItem = {
    id,
    title: "Nowa ocena",
    body: "Matematyka: 5",
    link,
    category: "journal",
    priority: "",
    createdAt: new Date().toISOString(),
    readAt: "",
    archivedAt: "",
  };
  notificationsIn(store).add(parent.schoolId, parent.id, item, id);
  return item;
}

test("a tapped notification opens its screen, if necessary after signing in", async ({
  page,
  school,
}) => {
  const { id } = addNotification(school, "/en/app/grades?status=ACTIVE");
  const phone = await startPhone(page, school);
  const tap = () =>
    phone.emit("pushNotificationActionPerformed", {
      notification: { data: { notificationId: id } },
    });
  await page.goto("/start");
  await tap();
  await expect(page).toHaveURL("/logowanie");
  const readRequest = page.waitForRequest("**/notifications/state");
  await signInWithPassword(page, "parent");
  await expect(page).toHaveURL("/app/grades?status=ACTIVE");
  expect((await readRequest).postDataJSON()).toEqual({ ids: [id], action: "read" });

  await page.goto("/app/tickets");
  await page.getByRole("button", { name: "Dodaj zgłoszenie" }).click();
  await page.getByRole("dialog").getByLabel("Temat").fill("Zgubiony plecak");
  await tap();
  await page.getByRole("button", { name: "Wróć do pisania" }).click();
  await expect(page.getByLabel("Temat")).toHaveValue("Zgubiony plecak");
  await tap();
  await page.getByRole("button", { name: "Odrzuć zmiany" }).click();
  await expect(page).toHaveURL("/app/grades?status=ACTIVE");
});

test("a parent turns on push notifications in the profile", async ({ page, school }) => {
  const phone = await startPhone(page, school, { requestPermissions: { receive: "denied" } });
  await phone.signIn("parent");
  await page.goto("/app/profile");
  const turnOn = () =>
    page.getByRole("button", { name: "Włącz powiadomienia na telefonie" }).click();
  await turnOn();
  await expect(page.getByRole("alert")).toContainText("Administrator nie skonfigurował");

  // From now on the server seems to have a push provider.
  await page.route("**/api/v1/push/status*", (route) =>
    route.fulfill({ json: { configured: true } }),
  );
  await page.route("**/api/v1/push/register", (route) => route.fulfill({ json: { linked: true } }));
  await turnOn();
  await expect(page.getByRole("alert")).toContainText("ustawieniach telefonu");
  await phone.setResults({ requestPermissions: { receive: "granted" } });
  await turnOn();
  await expect.poll(phone.calls).toContain("register");
  await phone.emit("registration", { value: "token" });
  await expect(page.getByText("Powiadomienia włączone.")).toBeVisible();
  await page.getByRole("button", { name: "Przetestuj na tym telefonie" }).click();
  await expect(page.getByText("Dostawca nie przyjął testu.")).toBeVisible();
});

test("the phone app shows a banner while it is offline", async ({ page, school }) => {
  const phone = await startPhone(page, school);
  await page.goto("/start");
  const banner = page.getByText("Brak internetu · nowe dane i zapisy będą dostępne po połączeniu.");
  await phone.emit("networkStatusChange", { connected: false });
  await expect(banner).toBeVisible();
  await phone.emit("networkStatusChange", { connected: true });
  await expect(banner).toHaveCount(0);
  await page.context().setOffline(true);
  await expect(banner).toBeVisible();
  await page.context().setOffline(false);
  await expect(banner).toHaveCount(0);
});
