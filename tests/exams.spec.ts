import type { Page } from "@playwright/test";
import { demoExamId } from "../service/demo/exams";
import { demoSignIn } from "../tools/localSchool";
import { settled } from "../tools/settled";
import {
  disruptRequests,
  expect,
  menu,
  phoneSize,
  press,
  signalSchoolChange,
  test,
} from "./school";

const choose = (page: Page, answer: string) => page.getByText(answer, { exact: true }).click();
const dialog = (page: Page) => page.getByRole("dialog");

test.use({ ownSchool: true });

test("an exam is planned, taken on a bad network and graded once", async ({ openAs, school }) => {
  const teacher = await openAs("teacher", "/app/exams");
  await press(teacher, "Zaplanuj sprawdzian");
  await dialog(teacher).getByLabel("Tytuł").fill("Ułamki na czas");
  await press(teacher, "Zaplanuj dla klasy");
  await expect(teacher.getByRole("heading", { name: "Ułamki na czas" })).toBeVisible();
  const path = `/exams/${new URL(teacher.url()).searchParams.get("open")}`;
  const address = `/app/exams${new URL(teacher.url()).search}`;

  // The attempt starts, but the response is lost: the dialog must not hide the questions.
  const pupil = await openAs("student", address);
  await pupil.setViewportSize(phoneSize);
  await press(pupil, "Rozpocznij sprawdzian");
  const endDisruption = await disruptRequests(pupil, `${path}/start`, "lost response");
  await press(pupil, "Potwierdzam i zaczynam");
  await expect(pupil.getByRole("timer", { name: "Pozostały czas" })).toContainText("29:");
  await expect(dialog(pupil)).toHaveCount(0);
  await expect(pupil.getByRole("region", { name: "Sprawdzian rozpoczęty" })).toBeFocused();
  await endDisruption();

  await choose(pupil, "5/6");
  await expect(pupil.getByText("Zapis potwierdzony")).toBeVisible();
  const reconnectPupil = await disruptRequests(pupil, `${path}/attempt`, "lost response");
  await choose(pupil, "1 1/4");
  await expect(pupil.getByText("Zapis wymaga ponowienia")).toBeInViewport();
  // On a phone held sideways, this stays visible, too.
  await pupil.setViewportSize({ width: 740, height: 300 });
  await pupil.getByRole("radio").last().focus();
  await expect(pupil.getByText("Zapis wymaga ponowienia")).toBeInViewport();
  await expect(pupil.getByRole("timer", { name: "Pozostały czas" })).toBeInViewport();
  await pupil.setViewportSize(phoneSize);
  await reconnectPupil();
  await press(pupil, "Ponów zapis odpowiedzi");
  await expect(pupil.getByText("Zapis potwierdzony")).toBeVisible();

  // The pupil closes the page and opens it again.
  await pupil.reload();
  await expect(pupil.getByText("2/5 odpowiedzi")).toBeVisible();
  await expect(pupil.getByRole("radio", { name: "1 1/4" })).toBeChecked();
  await press(pupil, "Oddaj pracę");
  await expect(dialog(pupil)).toContainText("Odpowiedzi: 2/5. Pozostały pytania bez odpowiedzi.");
  await press(pupil, "Potwierdzam oddanie");
  await expect(pupil.getByRole("region", { name: "Praca oddana" })).toBeFocused();

  const parent = await openAs("parent", address);
  await expect(parent.getByRole("region", { name: "Praca oddana" })).toContainText(
    "Wynik zostanie pokazany po decyzji nauczyciela.",
  );
  for (const decision of ["Zakończ sprawdzian", "Udostępnij wyniki"]) {
    await press(teacher, decision);
    await dialog(teacher).getByLabel("Informacja do historii decyzji").fill("Koniec lekcji");
    await press(teacher, "Zatwierdź decyzję");
    await expect(dialog(teacher)).toHaveCount(0);
  }
  await expect(parent.getByText("4/10 pkt (część wyboru)")).toBeVisible();

  await press(teacher, "Zatwierdź ocenę");
  await expect(dialog(teacher).getByLabel("Ocena")).toHaveValue("2");
  await dialog(teacher).getByLabel("Ocena").press("2");
  await expect(dialog(teacher).getByLabel("Ocena"), "a typed 2 is the proposal").toHaveValue("2");
  await dialog(teacher).getByLabel("Informacja zwrotna").fill("Powtórz wspólny mianownik.");
  const reconnectTeacher = await disruptRequests(teacher, `${path}/grade`, "lost response");
  await press(teacher, "Zatwierdzam wpis do dziennika");
  await expect(dialog(teacher).getByRole("alert")).toBeVisible();
  await reconnectTeacher();
  await signalSchoolChange(teacher);
  await press(teacher, "Zatwierdzam wpis do dziennika");
  // A link has replaced the button that opened the dialog.
  await expect(teacher.getByRole("row").filter({ hasText: "Wpisana do dziennika" })).toBeFocused();
  const user = school.store.people.userByEmail(
    school.store.people.schoolByCode("DEMO")?.id ?? "",
    "student@demo.example",
  );
  const grades = school.store.records.list(user?.schoolId ?? "", "grades", user?.id);
  expect(grades.filter(({ data }) => data.description.startsWith("Powtórz wspólny"))).toHaveLength(
    1,
  );
});

test("an exam goes on while the browser translates the page", async ({ openAs }) => {
  const pupil = await openAs("student", `/app/exams?open=${demoExamId("mat-ulamki")}`);
  await press(pupil, "Rozpocznij sprawdzian");
  await press(pupil, "Potwierdzam i zaczynam");
  const timer = pupil.getByRole("timer", { name: "Pozostały czas" });
  for (const [browser, answer] of [
    ["Chrome", "8/12"],
    ["Edge", "5/6"],
  ] as const) {
    await pupil.reload();
    await expect(pupil.getByRole("radio").first()).toBeEnabled();
    await pupil.evaluate(translateTexts, browser);
    const time = await timer.innerText();
    await choose(pupil, answer);
    await expect(timer).not.toContainText(time);
    await expect(pupil.getByText("Zapis potwierdzony")).toBeVisible();
  }
});

/**
 * Runs in the page. Does to its texts, and later to new ones, what a browser's translation does:
 * Chrome replaces them with `<font>` elements, Edge moves them into such elements.
 */
function translateTexts(browser: "Chrome" | "Edge") {
  function translate() {
    const walker = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
    const texts: Text[] = [];
    while (walker.nextNode()) texts.push(walker.currentNode as Text);
    for (const text of texts) {
      if (text.parentElement?.localName === "font") continue;
      const font = document.createElement("font");
      text.before(font);
      if (browser === "Edge") font.append(text);
      else {
        font.textContent = text.data;
        text.remove();
      }
    }
  }
  translate();
  new MutationObserver(() => setTimeout(translate)).observe(document.body, {
    characterData: true,
    childList: true,
    subtree: true,
  });
}

test("leaving an exam with unsaved answers asks for confirmation", async ({ page: pupil }) => {
  const { schoolCode: school, studentId: student, pin } = demoSignIn;
  await pupil.goto(`/logowanie?${new URLSearchParams({ school, student })}`);
  await pupil.getByLabel("Twój PIN").fill(pin);
  await press(pupil, "Wejdź do swojej szkoły");
  await expect(pupil).toHaveURL("/app");
  await settled(pupil);
  await pupil.goto(`/app/exams?open=${demoExamId("mat-ulamki")}`);
  await press(pupil, "Rozpocznij sprawdzian");
  await press(pupil, "Potwierdzam i zaczynam");
  await expect(pupil.getByRole("radio").first()).toBeEnabled();
  await pupil.goBack();
  await settled(pupil);
  await expect(pupil, "Back does not sign in again").toHaveURL("/app");
  await pupil.goForward();
  await expect(pupil.getByRole("radio").first()).toBeEnabled();
  await pupil.context().setOffline(true);
  await pupil.getByRole("radio").first().check({ force: true });
  await expect(pupil.getByText("Zapis wymaga ponowienia")).toBeVisible();
  await press(pupil, "Wszystkie sprawdziany");
  await press(pupil, "Wróć do pisania");
  await pupil.context().setOffline(false);
  await press(pupil, "Wczytaj zapis serwera");
  await dialog(pupil).getByRole("button", { name: "Wczytaj zapis serwera" }).click();
  await expect(pupil.getByText("0/5 odpowiedzi")).toBeVisible();

  await test.step("after the session has ended, the same pupil returns to the answers", async () => {
    await pupil.context().clearCookies();
    await pupil.getByRole("radio").nth(1).check({ force: true });
    await press(pupil, "Zaloguj się");
    await pupil.getByLabel("Twój PIN").fill(demoSignIn.pin);
    await press(pupil, "Wejdź do swojej szkoły");
    await expect(pupil.getByRole("radio").nth(1)).toBeChecked();
    await expect(pupil.getByText("Zapis potwierdzony")).toBeVisible();
  });
  await press(pupil, "Wszystkie sprawdziany");
  await expect(pupil.getByRole("heading", { name: "Twój sprawdzian." })).toBeVisible();
});

test("the next form preselects the class of the last saved exam or predicted grade", async ({
  openAs,
}) => {
  const page = await openAs("teacher", "/app/exams");
  const go = (name: string) => menu(page).getByRole("link", { name, exact: true }).click();
  const preselectedClass = async () => {
    await go("Plan tygodnia");
    await press(page, "Dodaj cykl lekcji");
    const chosen = dialog(page).getByLabel("Klasa").locator("option:checked");
    await expect(chosen).not.toBeEmpty();
    const name = await chosen.textContent();
    await press(page, "Anuluj");
    return name;
  };
  await expect.poll(preselectedClass).toBe("5a");

  await go("Sprawdziany online");
  await press(page, "Zaplanuj sprawdzian");
  await dialog(page)
    .getByRole("combobox")
    .first()
    .selectOption("Prędkość, droga, czas: quiz · 4 pytań wyboru");
  await press(page, "Zaplanuj dla klasy");
  await expect(dialog(page)).toBeHidden();
  await expect.poll(preselectedClass).toBe("7b");

  await go("Dziennik ocen");
  await page.getByLabel("Klasa").selectOption("4a");
  await press(page, "Dodaj ocenę przewidywaną");
  await dialog(page).getByLabel("Uczeń").selectOption({ index: 1 });
  await dialog(page).getByLabel("Przedmiot").selectOption("Matematyka");
  await dialog(page).getByLabel("Ocena przewidywana").selectOption("5");
  await press(page, "Przekaż rodzicom");
  await expect(dialog(page)).toBeHidden();
  await expect.poll(preselectedClass).toBe("4a");
});

test("Enter in a select field does not submit the form for a new exam", async ({ openAs }) => {
  const teacher = await openAs("teacher", "/app/exams");
  await press(teacher, "Zaplanuj sprawdzian");
  await dialog(teacher).getByLabel("Zatwierdzony materiał").press("u");
  await teacher.keyboard.press("Enter");
  await expect(dialog(teacher).getByLabel("Tytuł")).toBeFocused();
});

test("a head changes the school's grade scale and restores the default", async ({ openAs }) => {
  const head = await openAs("director", "/app/exams");
  await press(head, "Skala ocen");
  const threshold = (row: number) => dialog(head).getByLabel(`Próg procentowy w wierszu ${row}`);
  await threshold(2).fill("96");
  await press(head, "Zapisz skalę");
  await expect(dialog(head).getByRole("alert")).toContainText("może wystąpić tylko raz");
  await threshold(2).fill("");
  await threshold(2).pressSequentially("84.5");
  await press(head, "Zapisz skalę");
  await expect(dialog(head).getByText("Szkoła korzysta z własnej skali.")).toBeVisible();
  await press(head, "Przywróć domyślną skalę");
  await expect(threshold(2)).toHaveValue("85");
  await press(head, "Anuluj");
  await expect(dialog(head)).toHaveCount(0);
});
