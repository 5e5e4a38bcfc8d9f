import type { Page } from "@playwright/test";

const firstNames = ["Anna", "Antoni", "Bartłomiej", "Hanna", "Jan", "Katarzyna", "Łucja", "Zofia"];
const surnames = ["Borkowska", "Dąbrowski", "Grzegorzewska", "Kowalski", "Nowak", "Wiśniewska"];

/** Fakes many pupils in classes of thirty, for this page only. */
export async function servePupils(page: Page, count: number): Promise<void> {
  const students = Array.from({ length: count }, (_, number) => ({
    id: `pupil-${number}`,
    name: `${firstNames[number % firstNames.length]} ${surnames[number % surnames.length]}`,
    classIds: [`class-${Math.floor(number / 30)}`],
  }));
  const classes = Array.from({ length: Math.ceil(count / 30) }, (_, number) => ({
    id: `class-${number}`,
    name: `${(number % 8) + 1}${"abcdefghijklm"[Math.floor(number / 8)]}`,
    grade: (number % 8) + 1,
    teacherId: "",
  }));
  await page.route("**/api/v1/bootstrap", async (route) => {
    const record = await (await route.fetch()).json();
    await route.fulfill({ json: { ...record, classes, students } });
  });
}
