import { expect, test } from "./school";

// The browser of these tests is English, so without help it would drop the comma.
test("a number keeps its decimal comma if a phone's keyboard sends it as a whole", async ({
  openAs,
}) => {
  const page = await openAs("teacher", "/app/trips");
  const browser = await page.context().newCDPSession(page);
  await page.getByRole("button", { name: "Zaplanuj wycieczkę" }).click();
  const cost = page.getByRole("dialog").getByLabel("Koszt udziału (zł)");
  const text = "5,50";
  const ends = {
    "the keyboard confirms the number": () => browser.send("Input.insertText", { text }),
    "the user leaves the field before": () => page.keyboard.press("Tab"),
  };
  for (const [name, end] of Object.entries(ends)) {
    await cost.fill("4");
    await cost.press("End");
    // The number grows in the field, but the keyboard has not confirmed it yet.
    for (let caret = 1; caret <= text.length; caret++) {
      const typed = { text: text.slice(0, caret), selectionStart: caret, selectionEnd: caret };
      await browser.send("Input.imeSetComposition", typed);
    }
    await end();
    await expect(cost, name).toHaveValue("45.50");
  }
});
