import { readdirSync, readFileSync } from "node:fs";
import { join } from "node:path";
import type { Page } from "@playwright/test";
import { codeAt, codeStep } from "../service/auth/oneTimeCode";
import { makeLink } from "../service/auth/recoveryRoutes";
import type { Store } from "../service/store/openStore";
import { demoSignIn, type Person } from "../tools/localSchool";
import { startPhone } from "./phone";
import {
  blockStorage,
  disruptRequests,
  expect,
  phoneSize,
  signInWithPassword,
  test,
} from "./school";

const { schoolCode, email, studentId, pin } = demoSignIn;

/** The menu entries under "TWÓJ DZIEŃ". */
const dayEntries = {
  teachingStaff:
    "Start, Zadania organizacyjne, Powiadomienia, Poproś o pomoc, Centrum możliwości, Studio rozmowy, Zespół VovazEzozer, Pracownia lekcji, Plan tygodnia, Rozwój ucznia, Dziennik lekcyjny, Dziennik ocen, Zestawienia klasyfikacji, Rok i dokumenty, Oceny, Frekwencja, Zadania, Kalendarz, Wycieczki i zgody, Wiadomości, Konsultacje",
  specialist:
    "Start, Zadania organizacyjne, Powiadomienia, Poproś o pomoc, Centrum możliwości, Studio rozmowy, Zespół VovazEzozer, Plan tygodnia, Rozwój ucznia, Dziennik lekcyjny, Oceny, Frekwencja, Zadania, Kalendarz, Wycieczki i zgody, Wiadomości, Konsultacje",
  family:
    "Start, Powiadomienia, Poproś o pomoc, Centrum możliwości, Studio rozmowy, Zespół VovazEzozer, Plan tygodnia, Rozwój ucznia, Dziennik lekcyjny, Dziennik ocen, Zestawienia klasyfikacji, Rok i dokumenty, Oceny, Frekwencja, Zadania, Kalendarz, Wycieczki i zgody, Wiadomości, Konsultacje",
};
/** The menu entries under "ODKRYWAJ I UCZ SIĘ". */
const learningEntries = {
  teachingStaff:
    "Codzienna nauka, Velta AI, Materiały, Sprawdziany online, Bank pytań, Pracownia oceniania, Pomoc w lekcji, Karty odpowiedzi, VeltaProject, Praca zespołów, Zajęcia dodatkowe",
  others: "Velta AI, Materiały, VeltaProject, Praca zespołów, Zajęcia dodatkowe",
};

/** The menu of each person: its headings with their entries. */
const menus: { people: Person[]; menu: string[] }[] = [
  {
    people: ["school_admin", "director", "vice_director"],
    menu: [
      `TWÓJ DZIEŃ: ${dayEntries.teachingStaff}`,
      `ODKRYWAJ I UCZ SIĘ: ${learningEntries.teachingStaff}`,
      "SZKOŁA: Klasy i uczniowie, Ogłoszenia, Usprawiedliwienia, Zastępstwa, Uwagi i pochwały, Dokumenty szkoły, Wzory dokumentów, Rozkłady materiału, Dyżury, Raporty, Dziennik specjalisty, Bezpieczeństwo, Zgody, Sekretariat, Sieci szkół, Konta i uprawnienia, Import i eksport, Historia zmian, Ustawienia szkoły, Pomoc i zgłoszenia, Połączenia AI, Mój pakiet, Twoja opinia, Mój profil",
    ],
  },
  {
    people: ["teacher"],
    menu: [
      `TWÓJ DZIEŃ: ${dayEntries.teachingStaff}`,
      `ODKRYWAJ I UCZ SIĘ: ${learningEntries.teachingStaff}`,
      "SZKOŁA: Klasy i uczniowie, Ogłoszenia, Usprawiedliwienia, Zastępstwa, Uwagi i pochwały, Dokumenty szkoły, Wzory dokumentów, Rozkłady materiału, Dyżury, Raporty, Zgody, Pomoc i zgłoszenia, Mój pakiet, Twoja opinia, Mój profil",
    ],
  },
  {
    people: ["counselor", "psychologist", "pedagogue"],
    menu: [
      `TWÓJ DZIEŃ: ${dayEntries.specialist}`,
      `ODKRYWAJ I UCZ SIĘ: ${learningEntries.others}`,
      "SZKOŁA: Ogłoszenia, Usprawiedliwienia, Zastępstwa, Uwagi i pochwały, Dokumenty szkoły, Wzory dokumentów, Dziennik specjalisty, Bezpieczeństwo, Zgody, Pomoc i zgłoszenia, Mój pakiet, Twoja opinia, Mój profil",
    ],
  },
  {
    people: ["it_admin"],
    menu: [
      "TWÓJ DZIEŃ: Start, Zadania organizacyjne, Powiadomienia, Poproś o pomoc, Centrum możliwości, Studio rozmowy, Zespół VovazEzozer, Plan tygodnia, Dziennik lekcyjny, Oceny, Frekwencja, Zadania, Kalendarz, Wycieczki i zgody, Wiadomości",
      `ODKRYWAJ I UCZ SIĘ: ${learningEntries.others}`,
      "SZKOŁA: Ogłoszenia, Usprawiedliwienia, Zastępstwa, Uwagi i pochwały, Dokumenty szkoły, Wzory dokumentów, Zgody, Pomoc i zgłoszenia, Mój pakiet, Twoja opinia, Mój profil",
    ],
  },
  {
    people: ["parent"],
    menu: [
      `TWÓJ DZIEŃ: ${dayEntries.family}`,
      "ODKRYWAJ I UCZ SIĘ: Codzienna nauka, Velta AI, Materiały, Sprawdziany online, VeltaProject, Praca zespołów, Zajęcia dodatkowe",
      "SZKOŁA: Ogłoszenia, Usprawiedliwienia, Zastępstwa, Uwagi i pochwały, Dokumenty szkoły, Wzory dokumentów, Zgody, Pomoc i zgłoszenia, Mój pakiet, Twoja opinia, Mój profil",
    ],
  },
  {
    people: ["student"],
    menu: [
      `TWÓJ DZIEŃ: ${dayEntries.family}`,
      "ODKRYWAJ I UCZ SIĘ: Codzienna nauka, Velta AI, VeltaQuest, DazirOdur, Materiały, Sprawdziany online, VeltaProject, Praca zespołów, Zajęcia dodatkowe",
      "SZKOŁA: Ogłoszenia, Usprawiedliwienia, Zastępstwa, Uwagi i pochwały, Dokumenty szkoły, Wzory dokumentów, Zgody, Pomoc i zgłoszenia, Mój pakiet, Mój profil",
    ],
  },
  {
    people: ["super_admin", "corvanta_admin"],
    menu: [
      "TWÓJ DZIEŃ: Start, Powiadomienia, Poproś o pomoc, Centrum możliwości, Studio rozmowy, Zespół VovazEzozer, Plan tygodnia, Dziennik lekcyjny, Oceny, Frekwencja, Zadania, Kalendarz, Wycieczki i zgody, Wiadomości",
      `ODKRYWAJ I UCZ SIĘ: ${learningEntries.others}`,
      "SZKOŁA: Ogłoszenia, Usprawiedliwienia, Zastępstwa, Uwagi i pochwały, Dokumenty szkoły, Wzory dokumentów, Zgody, Sieci szkół, Pomoc i zgłoszenia, Mój pakiet, Panel Corvanta, Firma i płatności, Opinie, Mój profil",
    ],
  },
  {
    people: ["district_admin"],
    menu: [
      "TWÓJ DZIEŃ: Start, Powiadomienia",
      "SZKOŁA: Sieci szkół, Pomoc i zgłoszenia, Mój profil",
    ],
  },
  {
    people: ["instructor"],
    menu: [
      "TWÓJ DZIEŃ: Start, Zadania organizacyjne, Powiadomienia, Zajęcia dodatkowe, Wiadomości, Poproś o pomoc",
      "SZKOŁA: Ogłoszenia, Dokumenty szkoły, Wzory dokumentów, Pomoc i zgłoszenia, Twoja opinia, Mój profil",
    ],
  },
];

for (const { people, menu } of menus) {
  for (const person of people) {
    test(`${person} signs in, sees their menu and signs out`, async ({ page, school }) => {
      const menuArea = page.getByRole("navigation", { name: "Menu szkoły" });
      const entries = menuArea.getByRole("heading").or(menuArea.getByRole("link"));
      const signOut = page.getByRole("button", { name: "Wyloguj" });

      await test.step("on a wide screen", async () => {
        await enter(page, school.store, person);
        await expect(entries).toHaveText(menu.join(", ").split(/[:,] /));
        await signOut.click();
        await expect(page).toHaveURL("/logowanie");
      });

      await test.step("on a narrow screen", async () => {
        await page.setViewportSize(phoneSize);
        await enter(page, school.store, person);
        await expect(page.getByRole("navigation", { name: "Skróty", exact: true })).toBeVisible();
        await expect(entries).toHaveCount(0);
        await page.getByRole("button", { name: "Otwórz menu" }).click();
        await expect(entries).toHaveText(menu.join(", ").split(/[:,] /));
        await signOut.click();
        await expect(page).toHaveURL("/logowanie");
        await page.goto("/app");
        await expect(page).toHaveURL("/logowanie");
      });
    });
  }
}

test("a wrong password or PIN shows an error, and is kept until the next one is typed", async ({
  page,
}) => {
  await page.goto("/logowanie");
  await signInWithPassword(page, "teacher", "nie-to-haslo");
  await expect(page.getByRole("alert")).toHaveText(/Nieprawidłowy kod szkoły, e-mail lub hasło/);
  await expect(page.getByLabel("E-mail", { exact: true })).toHaveValue(email("teacher"));
  const passwordField = page.getByLabel("Hasło", { exact: true });
  await expect(passwordField).toHaveValue("nie-to-haslo");
  await passwordField.press("Enter");
  await page.keyboard.type("tez-nie");
  await expect(passwordField).toHaveValue("tez-nie");

  await page.getByRole("button", { name: "PIN ucznia" }).click();
  await expect(page.getByRole("alert")).toHaveCount(0);
  await page.getByLabel("Kod szkoły lub konta").fill(schoolCode);
  await page.getByLabel("Kod ucznia").fill(studentId);
  await page.getByLabel("Twój PIN").fill("00000000");
  await page.getByRole("button", { name: "Wejdź do swojej szkoły" }).click();
  await expect(page.getByRole("alert")).toHaveText(/Nieprawidłowy kod szkoły, kod ucznia lub PIN/);
  await expect(page.getByLabel("Kod ucznia")).toHaveValue(studentId);
  await page.getByLabel("Twój PIN").click();
  await page.keyboard.type(pin);
  await page.keyboard.press("Enter");
  await expect(page).toHaveURL("/app");
});

for (const language of ["", "/en"]) {
  test(`${language}/logowanie can be used before the client has loaded`, async ({ page }) => {
    const open = async () => {
      let release = () => {};
      const released = new Promise<void>((resolve) => {
        release = resolve;
      });
      await page.unrouteAll();
      await page.route(/\/client-[^/]*\.js$/, async (route) => {
        await released;
        await route.continue();
      });
      await page.goto(`${language}/logowanie`, { waitUntil: "commit" });
      return release;
    };
    const field = (name: string) => page.locator(`[name=${name}]`);
    /** All parts of the card with their positions. */
    const card = () =>
      page.locator(".sign-in-card").evaluate(async (element) => {
        await document.fonts.ready;
        return [...element.querySelectorAll("*")].map((part) => {
          const { x, y, width, height } = part.getBoundingClientRect();
          return [
            part.tagName,
            part.textContent,
            part.getAttribute("placeholder"),
            x,
            y,
            width,
            height,
          ];
        });
      });

    let release = await open();
    await field("email").fill("ktos@demo.example");
    const before = await card();
    release();
    // The prerendered page has this attribute until the client takes over.
    await expect(page.locator(":root")).not.toHaveAttribute("data-picture");
    expect(await card(), "nothing moves").toEqual(before);
    await expect(field("email")).toHaveValue("ktos@demo.example");
    await expect(field("email")).toBeFocused();

    release = await open();
    await field("schoolCode").fill(schoolCode);
    await field("email").fill(email("teacher"));
    await field("password").fill(demoSignIn.password);
    await field("password").press("Enter");
    await expect(
      page.locator("[data-picture] [aria-busy=true]"),
      "the pressed button shows that it is busy",
    ).toBeVisible();
    release();
    await expect(page).toHaveURL(`${language}/app`);
  });
}

test("a pupil's link fills in the codes, also after switching tabs", async ({ page }) => {
  await page.goto("/logowanie?school=DEMO&student=abc");
  const code = page.getByLabel("Kod ucznia");
  await expect(code).toHaveValue("abc");
  await code.fill("xyz");
  await page.getByRole("button", { name: "E-mail i hasło" }).click();
  await expect(page.getByLabel("Kod szkoły lub konta")).toHaveValue("DEMO");
  await page.getByRole("button", { name: "PIN ucznia" }).click();
  await expect(code).toHaveValue("abc");
  await expect(page.getByLabel("Twój PIN")).toHaveValue("");
});

for (const [cause, disruption, message] of [
  ["a server error", 500, "Serwer nie zwrócił poprawnej odpowiedzi."],
  ["an unreachable server", "unreachable", "Nie udało się połączyć. Spróbuj ponownie za chwilę."],
  ["a lost response", "lost response", "Nie udało się połączyć. Spróbuj ponownie za chwilę."],
] as const) {
  test(`${cause} shows an error, and a retry signs in`, async ({ page }) => {
    await page.goto("/logowanie");
    const endFailure = await disruptRequests(page, "/auth/login", disruption);
    await signInWithPassword(page, "teacher");
    await expect(page.getByRole("alert")).toHaveText(message);
    await endFailure();
    await page.getByRole("button", { name: "Wejdź do swojej szkoły" }).click();
    await expect(page).toHaveURL("/app");
  });
}

test("signing in while offline shows an error, and a retry signs in", async ({ page, context }) => {
  await page.goto("/logowanie");
  const submit = page.getByRole("button", { name: "Wejdź do swojej szkoły" });
  await submit.waitFor();
  await context.setOffline(true);
  await signInWithPassword(page, "teacher");
  await expect(page.getByRole("alert")).toHaveText(/Jesteś offline/);
  await context.setOffline(false);
  await submit.click();
  await expect(page).toHaveURL("/app");
});

/** Returns a function that returns how often the page has tried to sign in. */
function countSignIns(page: Page): () => number {
  let requests = 0;
  page.on("request", (request) => {
    if (request.url().endsWith("/auth/login")) requests += 1;
  });
  return () => requests;
}

test("holding Enter sends a wrong password only once", async ({ page }) => {
  await page.goto("/logowanie");
  const requests = countSignIns(page);
  await signInWithPassword(page, "teacher", "nie-to-haslo");
  await expect(page.getByRole("alert")).toBeVisible();
  await page.getByLabel("Hasło", { exact: true }).focus();
  for (let count = 0; count < 3; count += 1) {
    await page.keyboard.down("Enter");
    await expect(page.getByRole("button", { name: "Wejdź do swojej szkoły" })).toBeEnabled();
  }
  await page.keyboard.up("Enter");
  await signInWithPassword(page, "teacher");
  await expect(page).toHaveURL("/app");
  expect(requests()).toBe(3);
});

test("a slow sign-in sends only one request", async ({ page }) => {
  await page.goto("/logowanie");
  const requests = countSignIns(page);
  const endDisruption = await disruptRequests(page, "/auth/login", "delayed request");
  await signInWithPassword(page, "teacher");
  await expect(page.getByRole("button", { name: "Loguję…" })).toBeDisabled();
  await page.getByLabel("Hasło", { exact: true }).press("Enter");
  await endDisruption();
  await expect(page).toHaveURL("/app");
  expect(requests()).toBe(1);
});

test("a wrong one-time code can be corrected, and the user can switch to another account", async ({
  page,
  school,
}) => {
  removeAuthenticator(school.store, "school_admin");
  await page.goto("/logowanie");
  await signInWithPassword(page, "school_admin");
  await page.getByRole("button", { name: "Skonfiguruj uwierzytelnianie" }).click();
  const qrCode = page.getByRole("img", { name: "Kod konfiguracji uwierzytelniania" });
  await expect(qrCode).toBeVisible();

  const secret = await page.locator("code").innerText();
  const wrong = String((Number(codeAt(secret, codeStep())) + 1) % 1_000_000).padStart(6, "0");
  await page.getByLabel("Kod jednorazowy").fill(wrong);
  await page.getByRole("button", { name: "Potwierdź" }).click();
  await expect(page.getByRole("alert")).toHaveText(/Kod jest nieprawidłowy/);
  await expect(page.getByLabel("Kod jednorazowy")).toHaveValue(wrong);
  await expect(qrCode).toBeVisible();

  await page.goto("/app");
  await expect(page, "no access until the code is confirmed").toHaveURL("/logowanie");

  await signInWithPassword(page, "school_admin");
  await disruptRequests(page, "/auth/logout", "unreachable");
  await page.getByRole("button", { name: "Zaloguj się na inne konto" }).click();
  await expect(page.getByRole("button", { name: "Wejdź do swojej szkoły" })).toBeVisible();
});

test("a browser that blocks cookies can't sign in, and the form says why", async ({ page }) => {
  const browser = await page.context().newCDPSession(page);
  await browser.send("Emulation.setDocumentCookieDisabled", { disabled: true });
  await page.goto("/logowanie");
  await signInWithPassword(page, "teacher");
  await expect(page.getByRole("alert")).toHaveText(/^Przeglądarka blokuje pliki cookie/);
  await expect(page.getByLabel("E-mail", { exact: true })).not.toHaveValue("");
});

test("signing in and out works while the browser blocks storage", async ({ page }) => {
  await blockStorage(page);
  await page.goto("/logowanie");
  await signInWithPassword(page, "teacher");
  await expect(page).toHaveURL("/app");
  await page.getByRole("button", { name: "Wyloguj" }).click();
  await expect(page).toHaveURL("/logowanie");
});

test.describe("one-time links", () => {
  test.use({ ownSchool: true });

  test("a forgotten password can be replaced with a link from an email", async ({
    page,
    school,
  }) => {
    const confirm = page.getByRole("button", { name: "Potwierdź" });
    const requestLink = async (address: string) => {
      await page.goto("/odzyskaj");
      await page.getByLabel("Kod szkoły lub konta").fill(schoolCode);
      await page.getByLabel("E-mail").fill(address);
      await page.getByRole("button", { name: "Wyślij link" }).click();
      return page.locator(".success").innerText();
    };
    const responseText = await requestLink("nikt@demo.example");
    expect(
      await requestLink(email("teacher")),
      "the response must not reveal who has an account",
    ).toBe(responseText);

    const [mail, ...others] = mailsOf(school.store);
    expect(others).toEqual([]);
    const link = new URL(/http\S+/.exec(mail ?? "")?.[0] ?? "");
    await page.goto(link.pathname + link.search);
    await page.getByLabel("Nowe hasło").fill("nowe-haslo-2027");
    await page.getByLabel("Powtórz hasło").fill("inne-haslo-2027");
    await confirm.click();
    await expect(page.getByRole("alert")).toHaveText("Hasła muszą być identyczne.");
    await page.getByLabel("Powtórz hasło").fill("nowe-haslo-2027");
    await confirm.click();
    await expect(page).toHaveURL("/app");
    await page.goBack();
    await expect(page, "the token is not in the browser history").toHaveURL("/odzyskaj");

    await page.goto(link.pathname + link.search);
    await page.getByLabel("Nowe hasło").fill("trzecie-haslo-2027");
    await page.getByLabel("Powtórz hasło").fill("trzecie-haslo-2027");
    await confirm.click();
    await expect(page.getByRole("alert")).toHaveText(/już użyty. Jeśli przed chwilą ustawiono/);

    await page.goto("/logowanie");
    await signInWithPassword(page, "teacher");
    await expect(page.getByRole("alert")).toHaveText(/Nieprawidłowy/);
    await page.getByLabel("Hasło", { exact: true }).fill("nowe-haslo-2027");
    await page.getByRole("button", { name: "Wejdź do swojej szkoły" }).click();
    await expect(page).toHaveURL("/app");
  });

  test("a sign-in link still works after the phone failed to store the session", async ({
    page,
    school,
  }) => {
    const phone = await startPhone(page, school, { internalSetItem: "Brak miejsca" });
    await page.goto(makeLink(school.store, "magic", account(school.store, "teacher")));
    const confirm = page.getByRole("button", { name: "Potwierdź" });
    await confirm.click();
    await expect(page.getByRole("alert")).toHaveText(/Telefon nie pozwolił zapisać logowania/);
    await phone.setResults({ internalSetItem: {} });
    await confirm.click();
    await expect(page).toHaveURL("/app");
  });

  test("a sign-in link still asks for the second factor", async ({ page, school }) => {
    await page.goto(makeLink(school.store, "magic", account(school.store, "school_admin")));
    await page.getByRole("button", { name: "Potwierdź" }).click();
    await expect(page).toHaveURL("/logowanie");
    await confirmByAuthenticator(page);
    await expect(page).toHaveURL("/app");
  });
});

/** Signs in with the form, and with an authenticator if one is required. */
async function enter(page: Page, store: Store, person: Person): Promise<void> {
  if (person === "student") {
    await page.goto(`/logowanie?school=${schoolCode}&student=${studentId}`);
    // As the pupil's card shows it.
    await page.getByLabel("Twój PIN").pressSequentially(pin.replace(/(?=.{4}$)/, " "));
    await page.getByRole("button", { name: "Wejdź do swojej szkoły" }).click();
  } else {
    removeAuthenticator(store, person);
    await page.goto("/logowanie");
    await signInWithPassword(page, person);
    if (person === "school_admin") await confirmByAuthenticator(page);
  }
  await expect(page).toHaveURL("/app");
}

async function confirmByAuthenticator(page: Page): Promise<void> {
  await page.getByRole("button", { name: "Skonfiguruj uwierzytelnianie" }).click();
  const secret = await page.locator("code").innerText();
  // As most authenticators show it.
  const code = codeAt(secret, codeStep()).replace(/(?=.{3}$)/, " ");
  await page.getByLabel("Kod jednorazowy").fill(code);
  await page.getByRole("button", { name: "Potwierdź" }).click();
}

/**
 * Removes the account's second factor, so that the test can set it up again: each code is valid for
 * one sign-in only.
 */
function removeAuthenticator(store: Store, person: Person): void {
  const user = account(store, person);
  if (user) store.people.saveUser({ ...user, mfaSecret: "", mfaStep: 0 });
}

function account({ people }: Store, person: Person) {
  const school = people.schoolByCode(schoolCode);
  return school && people.userByEmail(school.id, email(person));
}

function mailsOf({ mails }: Store): string[] {
  const folder = mails.folder();
  return readdirSync(folder).map((name) => readFileSync(join(folder, name), "utf8"));
}
