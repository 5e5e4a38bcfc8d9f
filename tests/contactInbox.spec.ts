import { disruptRequests, expect, press, test } from "./school";

test.use({ ownSchool: true });

test("a reply goes to the right person and is saved once even if the response is lost", async ({
  openAs,
}) => {
  const page = await openAs("super_admin", "/app/commerce");
  await page.getByRole("tab", { name: "Kontakt i odpowiedzi" }).click();
  const rowOf = (number: string) => page.getByRole("button", { name: new RegExp(number) });
  const openCase = page.getByRole("article");
  const replyField = openCase.getByLabel("Odpowiedź");
  await rowOf("0418").click();
  await expect(openCase).toContainText("Katarzyna Listek");

  // While another case loads, the open one can't be used, so that a reply can't go to the wrong
  // person.
  const release = await disruptRequests(page, /\/contact\/[\w-]+$/, "delayed response");
  await rowOf("0417").click();
  await expect(openCase).toHaveAttribute("inert");
  await release();
  await expect(openCase).toContainText("Tomasz Jeżyk");

  await replyField.fill("Tak, jedno konto wystarczy.");
  const sent: string[] = [];
  page.on("request", (request) => {
    if (request.url().endsWith("/reply")) sent.push(request.url() + request.postData());
  });
  const endFailure = await disruptRequests(page, /\/reply$/, "lost response");
  await press(page, "Zapisz i dodaj do kolejki wysyłki");
  await expect(openCase.getByRole("alert")).toBeVisible();
  await expect(replyField).toBeDisabled();
  await expect(rowOf("0418")).toBeDisabled();
  await expect(openCase.getByRole("button", { name: "Zamknij sprawę" })).toBeDisabled();
  await endFailure();
  await press(page, "Ponów tę samą odpowiedź");
  await expect(openCase.getByRole("status")).toContainText(
    "Wysyłka oczekuje na konfigurację SMTP.",
  );
  expect(sent).toHaveLength(2);
  expect(sent[1]).toBe(sent[0]);
  await expect(openCase.getByText("Tak, jedno konto wystarczy.")).toHaveCount(1);
  await expect(replyField).toHaveValue("");
  await expect(openCase.getByRole("alert")).toBeHidden();

  await press(page, "Zamknij sprawę");
  await expect(replyField).toBeHidden();
  await press(page, "Otwórz ponownie");
  await expect(replyField).toBeVisible();
});

test("if a case can't be loaded, the previous one and its reply stay open", async ({ openAs }) => {
  const page = await openAs("super_admin", "/app/commerce");
  await page.getByRole("tab", { name: "Kontakt i odpowiedzi" }).click();
  const rowOf = (number: string) => page.getByRole("button", { name: new RegExp(number) });
  const openCase = page.getByRole("article");
  await rowOf("0418").click();
  await expect(openCase).toContainText("Katarzyna Listek");

  const reconnect = await disruptRequests(page, /\/contact\/[\w-]+(\/reply)?$/, "unreachable");
  await rowOf("0417").click();
  await expect(page.getByRole("alert")).toBeVisible();
  await expect(rowOf("0418")).toHaveAttribute("aria-current");
  await expect(rowOf("0417")).not.toHaveAttribute("aria-current");
  await openCase.getByLabel("Odpowiedź").fill("Pani Katarzyno, zapraszamy.");
  await press(page, "Zapisz i dodaj do kolejki wysyłki");
  await expect(openCase.getByRole("alert")).toBeVisible();
  await reconnect();
  // Once the network is back, the case that failed to load must not replace the open one.
  await page.evaluate(() => dispatchEvent(new Event("online")));
  await press(page, "Ponów tę samą odpowiedź");
  await expect(openCase.getByRole("status")).toContainText("Odpowiedź zapisana");
  await expect(openCase).toContainText("Katarzyna Listek");
  await expect(openCase.getByText("Pani Katarzyno, zapraszamy.")).toBeVisible();
});

test("an operator who may only manage test schools can't see contact requests", async ({
  openAs,
}) => {
  const page = await openAs("corvanta_admin", "/app/commerce");
  const requestedPaths: string[] = [];
  page.on("request", (request) => requestedPaths.push(new URL(request.url()).pathname));
  await page.getByRole("tab", { name: "Kontakt i odpowiedzi" }).click();
  await expect(page.getByText("Izolowany administrator TEST nie ma dostępu")).toBeVisible();
  expect(requestedPaths.filter((path) => path.includes("/contact"))).toEqual([]);
});
