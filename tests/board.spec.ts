import { demoSchoolId } from "../service/demo/ids";
import { demoId } from "../service/demo/seeded";
import { isKind } from "../service/store/records";
import { disruptRequests, expect, phoneSize, press, test } from "./school";

const material = demoId("materials:Ułamki w kuchni");

// These tests close boards that other tests need open.
test.use({ ownSchool: true });

test("a teacher changes slides on a phone, and the board follows", async ({
  openAs,
  browser,
  school,
}) => {
  const remote = await openAs("teacher", `/app/materials?open=${material}`);
  await remote.setViewportSize(phoneSize);
  await remote.getByRole("link", { name: "Pokaż na tablicy" }).click();
  // A colleague adds a slide after the teacher's phone has loaded the materials.
  await expect(remote.getByLabel("Zatwierdzony materiał")).toHaveValue(material);
  const record = school.store.records.find(demoSchoolId, material);
  if (!record || !isKind(record, "materials")) throw new Error("no material");
  const data = { ...record.data, content: `${record.data.content}\n---\nPraca domowa` };
  school.store.records.save({ ...record, data, version: record.version + 1 }, "Test", "");
  await press(remote, "Uruchom na tablicy");
  await expect(remote.getByRole("button", { name: "Następny" })).toBeInViewport({ ratio: 1 });
  await expect(remote.getByRole("button", { name: "Poprzedni" })).toBeDisabled();
  await expect(remote.locator(".remote"), "not a button").toBeFocused();

  const link = new URL(await remote.getByLabel("Link do otwarcia na tablicy").inputValue());
  const boardId = link.pathname.replace("/tablica/", "");
  const board = await browser.newPage({ baseURL: school.address });
  await board.clock.install();
  const nextPoll = () => board.clock.runFor(2500);
  await board.goto(link.pathname + link.search);
  await expect(board.getByText("Kto zjadł więcej?")).toBeVisible();

  await press(remote, "Następny");
  await expect(remote.getByText("2 / 6")).toBeVisible();
  await nextPoll();
  await expect(board.getByText("Licznik mówi, ile części bierzemy.")).toBeVisible();

  await test.step("a failed poll keeps the slide on the board", async () => {
    const reconnect = await disruptRequests(board, `/board-view/${boardId}`, "unreachable");
    await nextPoll();
    await expect(board.getByRole("alert")).toContainText("Nie udało się połączyć.");
    await expect(board.getByText("Licznik mówi, ile części bierzemy.")).toBeVisible();
    await reconnect();
    await nextPoll();
    await expect(board.getByRole("alert")).toBeHidden();
  });

  await test.step("on a bad network the phone never shows another slide than the board", async () => {
    const path = `/boards/${boardId}`;
    const release = await disruptRequests(remote, path, "delayed request");
    await press(remote, "Następny");
    await expect(remote.getByRole("button", { name: "Zamknij tablicę" })).toBeDisabled();
    await release();
    await expect(remote.getByText("3 / 6")).toBeVisible();

    const reconnect = await disruptRequests(remote, path, "unreachable");
    await press(remote, "Następny");
    await expect(remote.getByRole("alert")).toBeInViewport({ ratio: 1 });
    await expect(remote.getByText("3 / 6")).toBeVisible();
    await reconnect();

    const endDisruption = await disruptRequests(remote, path, "lost response");
    await press(remote, "Następny");
    await expect(remote.getByText("4 / 6"), "the board already shows this slide").toBeVisible();
    await expect(remote.getByRole("alert")).toBeHidden();
    await endDisruption();
  });

  await press(remote, "Zamknij tablicę");
  await expect(remote.getByText("4 / 6")).toBeHidden();
  await nextPoll();
  await expect(board.getByText("Ta tablica jest już zamknięta.")).toBeVisible();
  await expect(board.getByText("Czekolada")).toBeHidden();
  await board.context().close();
});

test("a board is created once even if loading it fails", async ({ openAs }) => {
  const page = await openAs("teacher", `/app/board?material=${material}`);
  let boardRequests = 0;
  page.on("request", (sent) => {
    if (sent.method() === "POST" && sent.url().endsWith("/boards")) boardRequests += 1;
  });
  const reconnect = await disruptRequests(page, /\/board-view\//, "unreachable");
  await press(page, "Uruchom na tablicy");
  await expect(page.getByRole("alert")).toBeVisible();
  await reconnect();
  await press(page, "Uruchom na tablicy");
  await expect(page.getByRole("button", { name: "Zamknij tablicę" })).toBeVisible();
  expect(boardRequests).toBe(1);
});

test("a teacher closes an open board from the list", async ({ openAs }) => {
  const page = await openAs("teacher", "/app/board");
  const row = page.getByRole("listitem").filter({ hasText: "Kąty w trójkącie: karta pracy" });
  await expect(row).toContainText("slajd 1 · ACTIVE");
  await row.getByRole("button", { name: "Zamknij" }).click();
  await expect(row).toContainText("CLOSED");
  await press(page, "Uruchom na tablicy");
  await expect(page.getByText("Wybierz materiał z listy.")).toBeVisible();
});
