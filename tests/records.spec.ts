import { randomUUID } from "node:crypto";
import type { Locator, Page } from "@playwright/test";
import { classIdOf, demoSchoolId } from "../service/demo/ids";
import { foldLetters } from "../src/core/search/searchText";
import { type RecordKindKey, recordKinds } from "../src/journal/records/recordKinds";
import { demoSignIn, type LocalSchool, type Person } from "../tools/localSchool";
import { settled } from "../tools/settled";
import { newRecord } from "./newRecord";
import {
  blockStorage,
  disruptRequests,
  expect,
  menu,
  phoneSize,
  press,
  signalSchoolChange,
  signInWithPassword,
  test,
} from "./school";

const row = (page: Page, text: string) => page.getByRole("row").filter({ hasText: text });
const dialog = (page: Page) => page.getByRole("dialog").last();
const open = async (page: Page, text: string) => row(page, text).getByText("Otwórz").click();

const gradeData = {
  subject: "Matematyka",
  value: "4−",
  category: "Sprawdzian",
  weight: 3,
  description: "Ułamki",
  day: "2026-11-12",
};
const newGrade = (school: LocalSchool, description: string) =>
  newRecord(school, {
    kind: "grades",
    studentId: demoSignIn.studentId,
    data: { ...gradeData, description },
  });
const newTicket = (school: LocalSchool, title: string) =>
  newRecord(school, {
    kind: "tickets",
    classId: "",
    status: "OPEN",
    data: { title, category: "Problem", content: "Nie działa." },
  });

test("a pupil submits work for an assignment and reads the teacher's feedback", async ({
  openAs,
  school,
}) => {
  const assignment = newRecord(school, {
    kind: "assignments",
    data: {
      title: "Wiersz o zimie",
      subject: "Język polski",
      instructions: "Napisz cztery wersy.",
      due: "2026-12-20",
      points: 10,
      materialId: "",
    },
  });
  const pupil = await openAs("student", `/app/assignments?open=${assignment.id}`);
  await press(pupil, "Oddaj pracę");
  await expect(pupil).toHaveURL(/submissions$/);
  await expect(pupil.getByLabel("Zadanie", { exact: true })).toHaveValue(assignment.id);
  await pupil.getByLabel("Twoja praca").fill("Śnieg skrzypi jak stary parkiet");
  await press(pupil, "Zapisz wpis");
  await expect(pupil.getByText("Wpis został zapisany.")).toBeVisible();

  const teacher = await openAs("teacher", "/app/submissions?q=skrzypi");
  await open(teacher, "parkiet");
  await expect(dialog(teacher)).toContainText("Wiersz o zimie");
  await press(teacher, "Sprawdzony");
  await teacher.getByLabel("Informacja zwrotna dla ucznia").fill("Piękne porównanie!");
  await teacher.getByLabel("Liczba punktów").fill("9.5");
  // Scrolling over the field must not change the number.
  await teacher.getByLabel("Liczba punktów").hover();
  await teacher.mouse.wheel(0, 40);
  await press(teacher, "Potwierdź decyzję");
  await expect(teacher.getByText("Decyzja została zapisana.")).toBeVisible();
  const opener = row(teacher, "parkiet").getByRole("button", { name: "Otwórz" });
  await expect(opener, "focus returns to the row's button").toBeFocused();

  await pupil.reload();
  await expect(pupil.getByRole("dialog"), "the prefilled form opens only once").toHaveCount(0);
  await open(pupil, "parkiet");
  await expect(dialog(pupil)).toContainText("Piękne porównanie!");
  await expect(dialog(pupil)).toContainText("9,5 pkt");
  await expect(dialog(pupil).getByRole("button", { name: "Edytuj" })).toHaveCount(0);
  await expect(dialog(pupil).getByRole("button", { name: "Historia" })).toHaveCount(0);
});

test("feedback is kept if the pupil changes the work, and is cleared once the list shows that it was saved", async ({
  openAs,
  school,
}) => {
  const { studentId } = demoSignIn;
  const [assignment] = school.store.records.list(demoSchoolId, "assignments");
  const data = { assignmentId: assignment?.id, answer: "Mgła nad łąką", attachmentId: "" };
  const work = newRecord(school, { kind: "submissions", studentId, data });
  const page = await openAs("teacher", "/app/submissions?q=mgla");
  const feedback = page.getByLabel("Informacja zwrotna dla ucznia");
  const review = async () => {
    await open(page, "łąką");
    await press(page, "Sprawdzony");
  };
  const changeWork = (version: number, answer: string) =>
    school.store.records.save(
      { ...work, version, data: { ...data, answer } } as typeof work,
      "Uczeń",
      "",
    );

  await review();
  await feedback.fill("Dodaj dźwięki.");
  await page.getByLabel("Liczba punktów").fill("4");
  changeWork(2, "Mgła szeleści nad łąką");
  await press(page, "Potwierdź decyzję");
  await expect(dialog(page)).toContainText("Twoja treść poczeka");
  await press(page, "Anuluj");
  await open(page, "szeleści");
  await press(page, "Sprawdzony");
  await expect(feedback).toHaveValue("Dodaj dźwięki.");

  const reconnect = await disruptRequests(
    page,
    `/records/submissions/${work.id}/transition`,
    "lost response",
  );
  await press(page, "Potwierdź decyzję");
  await expect(page.getByText("Decyzja mogła zostać zapisana.")).toBeVisible();
  await reconnect();
  await press(page, "Sprawdź aktualną listę");
  await expect(row(page, "szeleści")).toContainText("Sprawdzony");
  changeWork(4, "Mgła szepcze nad łąką");
  await signalSchoolChange(page);
  await expect(row(page, "szepcze")).toBeVisible();
  await review();
  await expect(feedback, "the form for a second review is empty").toHaveValue("");
});

test("work can be submitted while the browser blocks storage", async ({ page, signIn, school }) => {
  const assignment = newRecord(school, {
    kind: "assignments",
    data: {
      title: "Zielnik",
      subject: "Przyroda",
      instructions: "Zbierz pięć liści.",
      due: "2026-12-20",
      points: 5,
      materialId: "",
    },
  });
  await blockStorage(page);
  await signIn(page, "student");
  await page.goto(`/app/assignments?open=${assignment.id}`);
  await press(page, "Oddaj pracę");
  await expect(page.getByLabel("Zadanie", { exact: true })).toHaveValue(assignment.id);
});

for (const outcome of ["lost response", "unreachable", 408, 503] as const) {
  test(`a save with the outcome "${outcome}" creates one record after a retry`, async ({
    openAs,
  }) => {
    const title = `Drukarka, odpowiedź ${outcome}`;
    const page = await openAs("teacher", "/app/tickets");
    await press(page, "Dodaj zgłoszenie");
    await page.getByLabel("Temat").fill(title);
    await page.getByLabel("Opis").fill("Nie drukuje.");
    const endDisruption = await disruptRequests(page, "/records/tickets", outcome);
    await page.getByLabel("Temat").press("Enter");

    await expect(page.getByText("Sprawdzamy potwierdzenie zapisu")).toBeVisible();
    await expect(page.getByLabel("Temat")).toBeDisabled();
    await expect(page.getByRole("button", { name: "Ponów tę samą operację" })).toBeFocused();
    await press(page, "Anuluj");
    await expect(dialog(page).getByRole("alert")).toContainText("Zapis mógł dotrzeć do szkoły.");

    await endDisruption();
    await press(page, "Ponów tę samą operację");
    await expect(page.getByText("Wpis został zapisany.")).toBeVisible();
    await expect(row(page, title)).toHaveCount(1);
  });
}

test("an unsent record can still be sent if an older one has the same content", async ({
  openAs,
}) => {
  const title = "Brak kredy w sali 8";
  const page = await openAs("teacher", "/app/tickets");
  const write = async () => {
    await press(page, "Dodaj zgłoszenie");
    await page.getByLabel("Temat").fill(title);
    await page.getByLabel("Opis").fill("Ani jednej.");
    await press(page, "Zapisz wpis");
  };
  await write();
  await expect(row(page, title)).toHaveCount(1);
  const reconnect = await disruptRequests(page, "/records/tickets", "unreachable");
  await write();
  await expect(dialog(page).getByRole("alert")).toBeVisible();
  await reconnect();
  await press(page, "Sprawdź listę bez ponawiania");
  await expect(row(page, title)).toHaveCount(1);
  await press(page, "Dokończ wysyłanie");
  await press(page, "Ponów tę samą operację");
  await expect(row(page, title)).toHaveCount(2);
});

test("an invalid field is marked, and the input is kept", async ({ openAs }) => {
  const page = await openAs("teacher", "/app/tickets");
  await press(page, "Dodaj zgłoszenie");
  await page.getByLabel("Temat").fill("   ");
  await page.getByLabel("Opis").fill("Proszę o nową tablicę.");
  await press(page, "Zapisz wpis");
  const error = dialog(page).getByRole("alert");
  await expect(error).toContainText("Sprawdź zaznaczone pola formularza.");
  await expect(error).toContainText("Nie wszystkie dane są prawidłowe.");
  await expect(page.getByLabel("Temat")).toBeFocused();
  await expect(page.getByLabel("Temat")).toHaveAccessibleDescription("Sprawdź pole: temat.");

  await page.getByLabel("Temat").fill("Tablica w sali 7");
  await press(page, "Zapisz wpis");
  await open(page, "Tablica w sali 7");
  await expect(dialog(page)).toContainText("Proszę o nową tablicę.");
});

test("an edit saves only the changed fields, and is rejected if the record has a newer version", async ({
  openAs,
  school,
}) => {
  const { id, schoolId } = newGrade(school, "Poprawka z ułamków");
  const address = `/app/grades?open=${id}`;
  const [first, second] = [await openAs("teacher", address), await openAs("director", address)];
  for (const page of [first, second]) {
    await press(page, "Edytuj");
    await expect(page.getByLabel("Ocena", { exact: true })).toHaveValue("4−");
    await page.getByLabel("Waga").fill("5");
    await page.getByLabel("Powód zmiany").fill("Inna waga");
  }
  await press(first, "Zapisz wpis");
  await expect(first.getByText("Wpis został zapisany.")).toBeVisible();
  const stored = () => school.store.records.find(schoolId, id);
  expect(stored()?.data).toEqual({
    ...gradeData,
    description: "Poprawka z ułamków",
    weight: 5,
  });

  await press(second, "Zapisz wpis");
  await expect(dialog(second).getByRole("alert")).toBeVisible();
  await expect(second.getByLabel("Waga")).toBeEnabled();
  expect(stored()?.version).toBe(2);
});

test("a withdrawn consent is no longer shown as active", async ({ openAs }) => {
  const page = await openAs("parent", "/app/consents");
  const consents = page.getByRole("row", { name: "Wizerunek" });
  await consents.filter({ hasText: "Aktywny" }).getByRole("button", { name: "Otwórz" }).click();
  await press(page, "Edytuj");
  await page.getByLabel("Wyrażam zgodę").uncheck();
  await page.getByLabel("Powód zmiany").fill("Zmiana zdania");
  await press(page, "Zapisz wpis");
  await expect(consents.filter({ hasText: "Brak zgody" })).toHaveCount(2);
});

test("the form for the next grade keeps what the pupils have in common", async ({
  openAs,
  school,
}) => {
  const page = await openAs("teacher", "/app/grades");
  const field = (name: string) => page.getByLabel(name, { exact: true });
  const expectAddButtonFocused = () =>
    expect(page.getByRole("button", { name: "Dodaj ocenę" })).toBeFocused();
  const keptValues = { Przedmiot: "Muzyka", Kategoria: "Odpowiedź", Waga: "2", Data: "2026-11-20" };
  const description = "Śpiew w kanonie";

  await press(page, "Dodaj ocenę");
  await field("Klasa").selectOption({ index: 1 });
  const classId = await field("Klasa").inputValue();
  await field("Uczeń").selectOption({ index: 1 });
  await field("Przedmiot").selectOption(keptValues.Przedmiot);
  await field("Kategoria").selectOption(keptValues.Kategoria);
  await field("Waga").fill(keptValues.Waga);
  await field("Data").fill(keptValues.Data);
  await field("Opis / informacja zwrotna").fill(description);
  await page.keyboard.press("Control+Enter");
  await expect(field("Ocena"), "the grade is required and not preselected").toBeFocused();
  await page.keyboard.press("5");
  await page.keyboard.press("Control+Enter");
  await expectAddButtonFocused();

  await page.keyboard.press("Enter");
  await expect(field("Uczeń")).toBeFocused();
  await page.keyboard.press("Escape");
  await expect(
    page.getByRole("dialog"),
    "closes without a confirmation, as nothing was typed",
  ).toHaveCount(0);

  await page.keyboard.press("Enter");
  for (const [name, value] of Object.entries({
    ...keptValues,
    Klasa: classId,
    Uczeń: "",
    Ocena: "",
    "Opis / informacja zwrotna": "",
  })) {
    await expect(field(name)).toHaveValue(value);
  }
  const names = await field("Uczeń").getByRole("option").allInnerTexts();
  const name = names[2] ?? "";
  const [surname = "", firstName = ""] = name.split(" ");
  for (const [typed, found] of [
    [surname, name],
    [firstName, name],
    [`${surname}owski`, "Wybierz ucznia"],
  ] as const) {
    // Repeated, since on a busy machine the pause between two letters can start a new search.
    await expect(async () => {
      await field("Uczeń").selectOption("");
      await field("Uczeń").pressSequentially(foldLetters(typed));
      await expect(field("Uczeń").locator(":checked")).toHaveText(found);
    }, `typing ${typed} selects ${found}`).toPass();
  }
  await field("Uczeń").selectOption({ index: 2 });
  await field("Opis / informacja zwrotna").fill(description);
  await page.reload();
  await press(page, "Dodaj ocenę");
  for (const [name, value] of Object.entries({ ...keptValues, Klasa: classId, Ocena: "" })) {
    await expect(field(name), "the fields survive a reload").toHaveValue(value);
  }
  await expect(field("Uczeń")).not.toHaveValue("");
  await field("Ocena").selectOption("4");
  await field("Ocena").press("3");
  await expect(field("Ocena"), "a typed 3 is not the 3+ after the 4").toHaveValue("3");
  await field("Ocena").selectOption("3+");
  await press(page, "Zapisz wpis");
  await expectAddButtonFocused();
  const [second, first] = school.store.records.list(demoSchoolId, "grades");
  expect(second).toMatchObject({ classId, data: { ...first?.data, description, value: "3+" } });
  expect(second?.studentId).not.toBe(first?.studentId);

  await menu(page).getByRole("link", { name: "Kalendarz" }).click();
  await press(page, recordKinds.events.addLabel);
  await expect(field("Klasa"), "the class is the first field").toBeFocused();
  await expect(field("Klasa")).toHaveValue(classId);
});

test.describe("grades for a class of 26 need fewer than 280 presses, and slow saves mix nothing up", () => {
  test.use({ ownSchool: true });
  const description = "Ułamki, cz. 1";

  for (const device of ["mouse", "keyboard"] as const) {
    test(`by ${device}`, async ({ openAs, school }) => {
      test.slow();
      const page = await openAs("teacher", "/app");
      await menu(page).getByRole("link", { name: "Dziennik ocen" }).click();
      await page.getByLabel("Przedmiot").selectOption("Muzyka");
      await page.getByRole("main").focus();
      const field = (name: string) => page.getByLabel(name, { exact: true });
      const [pupil, grade] = [field("Uczeń"), field("Ocena")];
      let presses = 0;
      const keys = async (...names: string[]) => {
        for (const name of names) {
          presses += name.split("+").length;
          await page.keyboard.press(name);
        }
      };
      const click = async (target: Locator) => {
        presses += 1;
        await target.click();
      };
      /** Two presses: one opens the list, one chooses the option. */
      const choose = async (field: Locator, index: number) => {
        presses += 2;
        await field.selectOption({ index });
      };
      /**
       * Presses the first letter until the pupil's name is selected. For a Polish letter, it
       * selects the name before and moves down.
       */
      const typeName = async (index: number): Promise<void> => {
        const names = await pupil.getByRole("option").allInnerTexts();
        const letter = names[index]?.charAt(0) ?? "";
        if (/[A-Z]/.test(letter)) {
          do await keys(letter.toLowerCase());
          while ((await pupil.evaluate((list: HTMLSelectElement) => list.selectedIndex)) !== index);
        } else {
          await typeName(index - 1);
          await keys("ArrowDown");
        }
      };

      const add = page.getByRole("button", { name: "Dodaj ocenę" });
      if (device === "mouse") {
        await click(page.getByRole("link", { name: "Wpisywanie i korekta ocen" }));
      } else {
        await keys("Tab", "Tab", "Enter");
        await add.waitFor();
        await expect(page.getByRole("main")).toBeFocused();
        await keys("Tab", "Tab");
      }
      await page.route("**/records/grades", async (route) => {
        if (route.request().method() === "POST") await new Promise((end) => setTimeout(end, 500));
        await route.continue();
      });

      const given: [string, string][] = [];
      for (let index = 1; index <= 26; index++) {
        if (device === "mouse") {
          await click(add);
        } else {
          await expect(add, "the last form has closed").toBeFocused();
          await keys("Enter");
        }
        await expect(pupil).toBeFocused();
        await expect(pupil).toHaveValue("");
        const value = 1 + (index % 6);
        if (device === "mouse") {
          await choose(pupil, index);
          await choose(grade, value);
          await click(field("Opis / informacja zwrotna"));
        } else {
          await typeName(index);
          await keys("Enter", `${value}`, "Enter");
        }
        given.push([await pupil.inputValue(), `${value}`]);
        if (index === 1) {
          presses += description.length;
          await page.keyboard.type(description);
          await keys("Control+a", "Control+c");
        } else {
          await keys("Control+v");
        }
        if (device === "mouse") await click(page.getByRole("button", { name: "Zapisz wpis" }));
        else await keys("Control+Enter");
      }
      await expect(add, "no further form opens by itself").toBeFocused();
      expect(presses).toBeLessThan(280);

      const graded = school.store.records
        .list(demoSchoolId, "grades")
        .filter(({ data }) => data.subject === "Muzyka" && data.description === description);
      const saved = graded.map(({ studentId, data }) => [studentId, data.value]);
      expect(saved.reverse()).toEqual(given);
    });
  }
});

for (const [key, label] of [
  ["Enter", "Uczeń"],
  ["Control+k", "Szukaj w VovazEzozer"],
] as const) {
  test(`the end of a name that was typed during a slow save is ignored until ${key}`, async ({
    openAs,
  }) => {
    const page = await openAs("teacher", "/app/grades");
    await press(page, "Dodaj ocenę");
    await complete(page);
    const endDisruption = await disruptRequests(page, "/records/grades", "delayed response");
    await expect(page.getByRole("button", { name: "Zapisz wpis" })).toBeEnabled();
    await page.keyboard.press("Control+Enter");
    await expect(page.getByText("Zapisuję…")).toBeVisible();
    // In the page itself, since the keys must follow each other fast.
    const typing = await page.evaluateHandle(() => {
      let timeStamp = performance.now();
      const press = (key: string) => {
        const event = new KeyboardEvent("keydown", { key, bubbles: true, cancelable: true });
        // On a busy machine, the page may stand still for seconds between two keys.
        timeStamp += 20;
        Object.defineProperty(event, "timeStamp", { value: timeStamp });
        return document.activeElement?.dispatchEvent(event) ?? false;
      };
      press("a");
      const pressesSpace = new Promise<boolean>((resolve) => {
        const timer = setInterval(() => {
          press("a");
          if (document.querySelector("dialog")) return;
          clearInterval(timer);
          resolve(press(" "));
        }, 20);
      });
      return { pressesSpace };
    });
    await endDisruption();
    expect(await typing.evaluate(({ pressesSpace }) => pressesSpace)).toBe(false);

    await expect(page.getByRole("button", { name: "Dodaj ocenę" })).toBeFocused();
    await page.keyboard.press(key);
    const field = page.getByLabel(label, { exact: true });
    await expect(field).toBeFocused();
    await page.keyboard.type("s");
    await expect(field).toHaveValue(/./);
  });
}

test("a field can be corrected right after a rejected save, even if Enter was pressed twice", async ({
  openAs,
}) => {
  const page = await openAs("teacher", "/app/grades");
  await press(page, "Dodaj ocenę");
  await complete(page);
  let reject = () => {};
  const isRejected = new Promise<void>((resolve) => {
    reject = resolve;
  });
  await page.route("**/records/grades", async (route) => {
    await isRejected;
    await route.fulfill({ status: 400, json: { error: "Popraw opis." } });
  });
  const description = page.getByLabel("Opis / informacja zwrotna");
  await description.press("Control+Enter");
  await expect(page.getByText("Zapisuję…")).toBeVisible();
  await page.keyboard.press("Enter");
  reject();
  await expect(description).toBeEnabled();
  await expect(description).toBeFocused();
  await page.keyboard.type(" po poprawce");
  await expect(description).toHaveValue("Przykład po poprawce");
});

test("an edit that was continued after signing in again keeps others' changes", async ({
  openAs,
  school,
}) => {
  const record = newGrade(school, "Zegar słoneczny");
  const page = await openAs("teacher", "/app/grades?q=zegar");
  const edit = async () => {
    await open(page, "Zegar");
    await press(page, "Edytuj");
  };
  await edit();
  await page.getByLabel("Waga").fill("5");
  await page.getByLabel("Powód zmiany").fill("Inna waga");
  await page.context().clearCookies();
  await press(page, "Zapisz wpis");
  await expect(page.getByText("Sesja wygasła.")).toBeVisible();
  await press(page, "Zaloguj się");
  await expect(page).toHaveURL("/logowanie");

  const description = "Zegar wodny";
  const changed = { ...record, version: 2, data: { ...record.data, description } };
  school.store.records.save(changed, "Test", "");
  await signInWithPassword(page, "teacher");
  await page.getByRole("link", { name: "Oceny", exact: true }).click();
  await page.getByLabel("Szukaj wpisów").fill("zegar");
  await edit();
  await expect(page.getByLabel("Waga")).toHaveValue("5");
  await press(page, "Zapisz wpis");
  await expect(page.getByText("Wpis został zapisany.")).toBeVisible();
  const stored = school.store.records.find(record.schoolId, record.id);
  expect(stored?.data).toMatchObject({ description, weight: 5 });
});

test("a record opened right after saving shows its new version", async ({ openAs, school }) => {
  newTicket(school, "Skrzypiące drzwi");
  const page = await openAs("director", "/app/tickets?q=skrzypiace");
  await open(page, "Skrzypiące drzwi");
  await press(page, "Edytuj");
  await page.getByLabel("Opis").fill("Już naoliwione.");
  await page.getByLabel("Powód zmiany").fill("Nowy opis");
  const endDisruption = await disruptRequests(page, "/records/tickets", "delayed request");
  await press(page, "Zapisz wpis");
  await expect(page.getByText("Wpis został zapisany.")).toBeVisible();
  await open(page, "Skrzypiące drzwi");
  await expect(dialog(page)).toContainText("Wczytuję");
  await endDisruption();
  await expect(dialog(page)).toContainText("Już naoliwione.");
  await expect(dialog(page)).toContainText("Wersja 2");
});

test("a selection is kept when another field changes, as long as it is still available", async ({
  openAs,
}) => {
  const page = await openAs("director", "/app/substitutions");
  await press(page, "Dodaj zastępstwo");
  const field = (name: string) => page.getByLabel(name, { exact: true });
  const [chosenClass, lesson, teacher] = [
    "Klasa",
    "Identyfikator lekcji",
    "Nauczyciel zastępujący",
  ];
  await expect(field(lesson).getByRole("option").nth(1)).toBeAttached();
  await field(lesson).selectOption({ index: 1 });
  await expect(field(teacher), "nobody is preselected").toHaveValue("");
  await page.getByLabel("Odwołana lekcja").check();
  await expect(field(teacher), "a cancelled lesson needs no substitute").not.toHaveValue("");
  await page.getByLabel("Odwołana lekcja").uncheck();
  await field(teacher).selectOption({ index: 3 });
  const substitute = await field(teacher).inputValue();
  await field(chosenClass).selectOption({ index: 1 });
  await expect(field(teacher)).toHaveValue(substitute);
  await expect(field(lesson), "cleared, as the lesson belongs to another class").toHaveValue("");
});

test("an entry for an earlier lesson gets the day of that lesson", async ({ openAs, school }) => {
  const data = { title: "Pola figur", subject: "Matematyka", day: "2026-11-17", start: "08:00" };
  const { id, classId, schoolId } = newRecord(school, { data });
  const sameDay = newRecord(school, { data: { ...data, title: "Obwody figur" } });
  const page = await openAs("teacher", "/app/attendance");
  await press(page, "Dodaj obecność");
  await page.getByLabel("Klasa", { exact: true }).selectOption(classId);
  await page.getByLabel("Uczeń", { exact: true }).selectOption(demoSignIn.studentId);
  await page.getByLabel("Identyfikator lekcji").selectOption(sameDay.id);
  await page.getByLabel("Data", { exact: true }).fill("2026-11-18");
  await page.getByLabel("Identyfikator lekcji").selectOption(id);
  await expect(page.getByLabel("Data", { exact: true })).toHaveValue(data.day);
  await press(page, "Zapisz wpis");
  await expect(page.getByText("Wpis został zapisany.")).toBeVisible();
  const [newest] = school.store.records.list(schoolId, "attendance");
  expect(newest?.data).toMatchObject({ lessonId: id, day: data.day });

  // An archived lesson is no longer loaded, but its entry can still be edited.
  const lesson = school.store.records.find(schoolId, id);
  if (!newest || !lesson) throw new Error("The entry or its lesson is missing.");
  const otherDay = newRecord(school, { data: { ...data, day: "2026-11-19" } });
  school.store.records.save({ ...lesson, archived: true, version: 2 }, "Test", "");
  await page.goto(`/app/attendance?open=${newest.id}`);
  await press(page, "Edytuj");
  await page.getByLabel("Identyfikator lekcji").selectOption(otherDay.id);
  await expect(page.getByLabel("Data", { exact: true })).toHaveValue("2026-11-19");
  await page.getByLabel("Identyfikator lekcji").selectOption(id);
  await expect(page.getByLabel("Data", { exact: true })).toHaveValue(data.day);
});

test("an address opens its record and sets the filters only once", async ({ openAs, school }) => {
  const { id, studentId } = newGrade(school, "Jedyna taka ocena");
  const address = `/app/grades?open=${id}&student=${studentId}&q=jedyna`;
  const page = await openAs("teacher", address);
  await expect(dialog(page)).toContainText("Jedyna taka ocena");
  await press(page, "Zamknij");
  await page.getByLabel("Szukaj wpisów").fill("");
  await page.getByLabel("Filtr ucznia").selectOption("Wszyscy uczniowie");

  const reloaded = page.waitForResponse(/\/records\/grades$/);
  await signalSchoolChange(page);
  await reloaded;
  await expect(page.getByLabel("Szukaj wpisów")).toHaveValue("");
  await expect(page.getByLabel("Filtr ucznia")).toHaveValue("");
  await expect(page.getByRole("dialog")).toHaveCount(0);

  await page.goto(address);
  await expect(dialog(page)).toContainText("Jedyna taka ocena");
});

test("unknown filters in the address are ignored", async ({ openAs }) => {
  const page = await openAs("director", "/app/tickets?class=5a&student=5a");
  await expect(page.getByRole("row").nth(1)).toBeVisible();
});

test("editing an announcement for the whole school does not assign it to a class", async ({
  openAs,
  school,
}) => {
  const data = { title: "Apel w piątek", content: "O 9:00.", audience: "Wszyscy" };
  const { id, schoolId } = newRecord(school, { kind: "announcements", classId: "", data });
  const page = await openAs("director", `/app/announcements?open=${id}`);
  await press(page, "Edytuj");
  await expect(page.getByLabel("Klasa", { exact: true })).toHaveCount(0);
  await page.getByLabel("Treść").fill("O 10:00.");
  await page.getByLabel("Powód zmiany").fill("Inna godzina");
  await press(page, "Zapisz wpis");
  await expect(page.getByText("Wpis został zapisany.")).toBeVisible();
  const stored = school.store.records.find(schoolId, id);
  expect(stored).toMatchObject({ classId: "", data: { content: "O 10:00." } });
});

test("a curriculum outline shows its library topics in their order", async ({ openAs, school }) => {
  const topics = ["Mieszko I", "Bolesław Chrobry"];
  const libraryTopics = topics.map((title, index) => ({ id: `historia-klasa-${index}`, title }));
  const data = { title: "Historia 5a", subject: "Historia", objectives: "Cele", hours: 60 };
  const { id } = newRecord(school, { kind: "curriculum", data: { ...data, libraryTopics } });
  const page = await openAs("teacher", `/app/curriculum?open=${id}`);
  await expect(dialog(page).getByRole("listitem")).toHaveText(topics);
});

test("several changes during a load cause only one more request", async ({ openAs }) => {
  const page = await openAs("teacher", "/app/events");
  await settled(page);
  let requestCount = 0;
  page.on("request", (request) => {
    if (request.url().endsWith("/records/events")) requestCount += 1;
  });
  const endDisruption = await disruptRequests(page, "/records/events", "delayed request");
  for (let event = 0; event < 4; event++) await signalSchoolChange(page);
  await expect(page.getByRole("row").nth(1), "the rows stay visible during the load").toBeVisible();
  const last = page.waitForResponse(() => requestCount === 2);
  await endDisruption();
  await last;
  await settled(page);
  expect(requestCount).toBe(2);
});

test("a history that loads late does not open over another record", async ({ openAs, school }) => {
  const slowTicket = newTicket(school, "Powolna historia");
  newTicket(school, "Inne zgłoszenie");
  const page = await openAs("director", "/app/tickets");
  const endDisruption = await disruptRequests(
    page,
    `/records/tickets/${slowTicket.id}/history`,
    "delayed request",
  );
  await page.getByLabel("Szukaj wpisów").fill("powolna");
  await open(page, "Powolna historia");
  const history = page.getByRole("dialog", { name: "Historia zmian" });
  await press(page, "Historia");
  await press(page, "Archiwizuj");
  await endDisruption();
  await expect(dialog(page)).toContainText("Archiwizuj wpis");
  await expect(history, "the history does not open over the archive dialog").toHaveCount(0);
  await press(page, "Anuluj");

  const releaseHistory = await disruptRequests(
    page,
    `/records/tickets/${slowTicket.id}/history`,
    "delayed request",
  );
  await open(page, "Powolna historia");
  await press(page, "Historia");
  await press(page, "Zamknij");
  await page.getByLabel("Szukaj wpisów").fill("inne");
  await open(page, "Inne zgłoszenie");
  await releaseHistory();
  await expect(history).toHaveCount(0);
  await press(page, "Historia");
  await expect(history).toContainText("Wersja 1");
});

test("archiving the only row of the last page shows the page before it", async ({
  openAs,
  school,
}) => {
  for (let number = 1; number <= 13; number++) newTicket(school, `Krzesło numer ${number}`);
  const page = await openAs("director", "/app/tickets?q=krzeslo");
  await press(page, "Następna strona");
  await expect(page.getByText("Strona 2 z 2")).toBeVisible();
  await expect(page.getByRole("button", { name: "Poprzednia strona" })).toBeFocused();
  await open(page, "Krzesło");
  await press(page, "Archiwizuj");
  await page.getByLabel("Powód archiwizacji").fill("Naprawione");
  await press(page, "Potwierdź decyzję");
  await expect(page.getByText("Strona 1 z 1")).toBeVisible();
  await expect(row(page, "Krzesło")).toHaveCount(12);
  await expect(row(page, "Krzesło").first()).toBeFocused();
});

test("after archiving the only match, focus is on what replaces the list", async ({
  openAs,
  school,
}) => {
  const page = await openAs("director", "/app/tickets?q=drabina");
  const empty = page.locator(".empty", { hasText: "Wyczyść i pokaż wszystko" });
  async function archive(title: string, reloadsFirst: boolean) {
    const { id } = newTicket(school, title);
    await signalSchoolChange(page);
    await open(page, title);
    await press(page, "Archiwizuj");
    await page.getByLabel("Powód archiwizacji").fill("Naprawione");
    const endDisruption = reloadsFirst
      ? await disruptRequests(page, `/records/tickets/${id}`, "delayed response")
      : undefined;
    await press(page, "Potwierdź decyzję");
    await expect(row(page, title)).toHaveCount(0);
    await endDisruption?.();
    await expect(empty).toBeFocused();
  }
  await archive("Drabina w sali", false);
  // The live stream can report the change before the response arrives.
  await archive("Drabina na strychu", true);
});

/** Fills the fields that are still required. */
async function complete(page: Page) {
  await expect(dialog(page).getByText("Wczytuję wpisy…")).toHaveCount(0);
  // The form never requires a place, but the server does for duties.
  for (const place of await page.getByLabel("Miejsce").all()) await place.fill("Korytarz");
  // The first teacher on the list may have another lesson at that time. The server then rejects the
  // substitution, unless the lesson is cancelled.
  for (const box of await page.getByLabel("Odwołana lekcja").all()) await box.check();
  const invalidFields = dialog(page).locator("fieldset :is(input, select, textarea):invalid");
  while (await invalidFields.count()) {
    const field = invalidFields.first();
    const isChoice = await field.evaluate((element) => element.matches("select"));
    if (isChoice) await field.selectOption({ index: 1 });
    else await field.fill("Przykład");
  }
}

const editors: [Person, RecordKindKey[]][] = [
  ["teacher", ["lessons", "grades", "attendance", "assignments", "materials", "events"]],
  ["teacher", ["notes", "announcements", "projects", "projectwork", "curriculum", "tickets"]],
  ["director", ["substitutions", "consents", "safety", "documents", "duties", "register"]],
  ["psychologist", ["specialist"]],
  ["student", ["submissions"]],
];
for (const [person, kinds] of editors) {
  test(`${person} adds and corrects ${kinds.join(", ")}`, async ({ openAs }) => {
    test.slow();
    const page = await openAs(person, "/app/profile");
    for (const kind of kinds) {
      await page.goto(`/app/${kind}`);
      await expect(page.getByRole("row").nth(1)).toBeVisible();
      const count = Number.parseInt(await page.getByText(/^\d+ wpisów$/).innerText(), 10);
      await press(page, recordKinds[kind].addLabel);
      await complete(page);
      await press(page, "Zapisz wpis");
      await expect(page.getByText(`${count + 1} wpisów`), kind).toBeVisible();

      await page.getByRole("row").nth(1).getByText("Otwórz").click();
      await press(page, "Edytuj");
      await complete(page);
      await press(page, "Zapisz wpis");
      await expect(page.getByRole("dialog"), kind).toHaveCount(0);
      await page.getByRole("row").nth(1).getByText("Otwórz").click();
      await expect(dialog(page)).toContainText("Wersja 2");
    }
  });
}

test("on a phone the next page of a list starts at its first row", async ({ openAs }) => {
  const page = await openAs("director", "/app/attendance");
  await page.setViewportSize(phoneSize);
  await press(page, "Następna strona");
  await expect(page.getByText(/^Strona 2/)).toBeAttached();
  await expect(page.getByRole("row").nth(1), "the first row is visible").toBeInViewport();
});

test("a role without access to a module sees an error", async ({ openAs }) => {
  const page = await openAs("parent", "/app/register");
  await expect(page.getByRole("alert")).toHaveText("Nie masz dostępu do tego modułu.");
});

test("homework from a material of last year goes to the class that the teacher chooses", async ({
  openAs,
  school,
}) => {
  const { people, records } = school.store;
  const classId = randomUUID();
  const teacherId = school.userOf("teacher").id;
  const lastYear = { name: "4a", grade: 4, teacherId, year: "2025/2026" };
  people.saveClass({ id: classId, schoolId: demoSchoolId, ...lastYear });
  people.joinClass(classId, teacherId);
  const title = "Ułamki na osi";
  const texts = { title, subject: "Matematyka", content: "Zaznacz 1/2.", sourceAttribution: "—" };
  const type = { type: "Karta pracy", level: "Standard", questions: [] };
  const material = { kind: "materials", status: "PUBLISHED", ownerId: teacherId } as const;
  const { id } = newRecord(school, { ...material, classId, data: { ...texts, ...type } });

  const page = await openAs("teacher", `/app/materials?open=${id}`);
  await press(page, "Wyślij jako zadanie");
  const chosenClass = dialog(page).getByLabel("Klasa");
  await expect(chosenClass.getByRole("option", { name: "2025/2026" })).toHaveCount(0);
  await press(page, "Wyślij klasie");
  await expect(chosenClass, "no class is preselected").toBeFocused();
  await chosenClass.selectOption({ label: "5a" });
  await press(page, "Wyślij klasie");
  await expect(page.getByText("Zadanie zostało wysłane klasie.")).toBeVisible();
  const sent = records.list(demoSchoolId, "assignments").find(({ data }) => data.title === title);
  expect(sent?.classId).toBe(classIdOf("5a"));
});
