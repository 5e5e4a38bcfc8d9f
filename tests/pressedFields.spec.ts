import { demoId } from "../service/demo/seeded";
import { settled } from "../tools/settled";
import { expect, test } from "./school";

// Otherwise the mouse would be on an option of the new list, and its release would choose it.
test("a list that could cover its select opens only when the mouse is released", async ({
  openAs,
}) => {
  const page = await openAs("teacher", "/app/grades");
  await settled(page);
  for (const [name, opensOnPress] of [
    ["Filtr klasy", true],
    ["Filtr ucznia", false],
  ] as const) {
    const select = page.getByLabel(name);
    const isOpen = () => select.evaluate((element) => element.matches(":open"));
    await select.hover();
    await page.mouse.down();
    expect(await isOpen(), name).toBe(opensOnPress);
    await page.mouse.up();
    expect(await isOpen(), name).toBe(true);
    await page.keyboard.press("Escape");
  }
});

const quiz = `/app/quiz/${demoId("materials:Dodawanie ułamków: szybki quiz")}`;

for (const [person, address, role, name] of [
  ["teacher", "/app/attendance-session", "combobox", /^Obecność: /],
  ["student", quiz, "radio", /./],
  ["director", "/app/settings", "checkbox", "Włącz AI"],
] as const) {
  test(`pressing a ${role} low in the window does not scroll the page`, async ({ openAs }) => {
    const page = await openAs(person, address);
    await page.setViewportSize({ width: 1000, height: 450 });
    await settled(page);
    const field = page.getByRole(role, { name }).last();
    const { x, y } = await field.evaluate((element) => {
      const target = element.closest("label") ?? element;
      target.scrollIntoView({ block: "end", behavior: "instant" });
      // Lower than the browser would scroll a field that gets focus.
      scrollBy({ top: -50, behavior: "instant" });
      const { left, top, width, height } = target.getBoundingClientRect();
      return { x: left + width / 2, y: top + height / 2 };
    });
    const position = await page.evaluate(() => scrollY);
    await page.mouse.click(x, y);
    await expect(field).toBeFocused();
    expect(await page.evaluate(() => scrollY)).toBe(position);
  });
}
