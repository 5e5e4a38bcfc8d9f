import { disruptRequests, expect, press, test } from "./school";

test.use({ ownSchool: true });

test("a reply is saved once even if the response is lost, and for the right person", async ({
  openAs,
}) => {
  const page = await openAs("super_admin", "/app/commerce");
  await page.getByRole("tab", { name: "Kontakt i odpowiedzi" }).click();
  const rowOf = (number: string) => page.getByRole("button", { name: new RegExp(number) });
  const open = page.getByRole("article");
  const text = open.getByLabel("Odpowiedź");
  await rowOf("0418").click();
  await expect(open).toContainText("Katarzyna Listek");

  // While another case loads, the open one can't be used, so that a reply can't go to the wrong
  // person.
  const release = await disruptRequests(page, /\/contact\/[\w-]+$/, "late");
  await rowOf("0417").click();
  await expect(open).toHaveAttribute("inert");
  await release();
  await expect(open).toContainText("Tomasz Jeżyk");

  await text.fill("Tak, jedno konto wystarczy.");
  const sent: string[] = [];
  page.on("request", (request) => {
    if (request.url().endsWith("/reply")) sent.push(request.url() + request.postData());
  });
  const endFailure = await disruptRequests(page, /\/reply$/, "unanswered");
  await press(page, "Zapisz i dodaj do kolejki wysyłki");
  await expect(open.getByRole("alert")).toBeVisible();
  await expect(text).toBeDisabled();
  await expect(rowOf("0418")).toBeDisabled();
  await expect(open.getByRole("button", { name: "Zamknij sprawę" })).toBeDisabled();
  await endFailure();
  await press(page, "Ponów tę samą odpowiedź");
  await expect(open.getByRole("status")).toContainText("Wysyłka oczekuje na konfigurację SMTP.");
  expect(sent).toHaveLength(2);
  expect(sent[1]).toBe(sent[0]);
  await expect(open.getByText("Tak, jedno konto wystarczy.")).toHaveCount(1);
  await expect(text).toHaveValue("");
  await expect(open.getByRole("alert")).toBeHidden();

  await press(page, "Zamknij sprawę");
  await expect(text).toBeHidden();
  await press(page, "Otwórz ponownie");
  await expect(text).toBeVisible();
});

test("if a case can't be loaded, the previous one and its reply stay open", async ({ openAs }) => {
  const page = await openAs("super_admin", "/app/commerce");
  await page.getByRole("tab", { name: "Kontakt i odpowiedzi" }).click();
  const rowOf = (number: string) => page.getByRole("button", { name: new RegExp(number) });
  const open = page.getByRole("article");
  await rowOf("0418").click();
  await expect(open).toContainText("Katarzyna Listek");

  const reconnect = await disruptRequests(page, /\/contact\/[\w-]+(\/reply)?$/, "unreachable");
  await rowOf("0417").click();
  await expect(page.getByRole("alert")).toBeVisible();
  await expect(rowOf("0418")).toHaveAttribute("aria-current");
  await expect(rowOf("0417")).not.toHaveAttribute("aria-current");
  await open.getByLabel("Odpowiedź").fill("Pani Katarzyno, zapraszamy.");
  await press(page, "Zapisz i dodaj do kolejki wysyłki");
  await expect(open.getByRole("alert")).toBeVisible();
  await reconnect();
  await page.evaluate(() => dispatchEvent(new Event("online")));
  await press(page, "Ponów tę samą odpowiedź");
  await expect(open.getByRole("status")).toContainText("Odpowiedź zapisana");
  await expect(open).toContainText("Katarzyna Listek");
  await expect(open.getByText("Pani Katarzyno, zapraszamy.")).toBeVisible();
});

test("the demo administrator can't see contact requests", async ({ openAs }) => {
  const page = await openAs("corvanta_admin", "/app/commerce");
  const asked: string[] = [];
  page.on("request", (request) => asked.push(new URL(request.url()).pathname));
  await page.getByRole("tab", { name: "Kontakt i odpowiedzi" }).click();
  await expect(page.getByText("Izolowany administrator TEST nie ma dostępu")).toBeVisible();
  expect(asked.filter((path) => path.includes("/contact"))).toEqual([]);
});
