import type { Page } from "@playwright/test";
import { disruptRequests, expect, test } from "./school";

const task = (page: Page, title: string) => page.getByRole("link", { name: title });
const noteField = (page: Page) => page.getByLabel("Notatka o realizacji");

test("a head assigns a task once, and the teacher completes it", async ({ openAs }) => {
  const head = await openAs("director", "/app/operations");
  await head.getByRole("button", { name: "Przydziel zadanie" }).click();
  const form = head.getByRole("dialog");
  await form.getByLabel("Tytuł").fill("Plakat o czytaniu");
  await form.getByLabel("Opis i oczekiwany rezultat").fill("Plakat na drzwi biblioteki.");
  await form.getByLabel("Osoba odpowiedzialna").selectOption("Marta Poranek");
  await form.getByLabel("Termin").fill("2099-01-08");
  const endDisruption = await disruptRequests(head, "/school-tasks", "lost response");
  await form.getByRole("button", { name: "Przydziel zadanie" }).click();
  await expect(form.getByRole("alert")).toBeVisible();
  await endDisruption();
  await form.getByRole("button", { name: "Ponów tę samą operację" }).click();
  await expect(form).toBeHidden();
  await expect(task(head, "Plakat o czytaniu")).toHaveCount(1);

  const teacher = await openAs("teacher", "/app/operations");
  await task(teacher, "Plakat o czytaniu").click();
  await expect(teacher.getByLabel("Nowy status").getByRole("option")).toHaveText([
    "Wybierz status",
    "W realizacji",
    "Wykonane",
  ]);
  await teacher.getByLabel("Nowy status").selectOption("Wykonane");
  await noteField(teacher).fill("Wisi od rana.");

  // The head changes the status first: the teacher's note must survive that.
  await task(head, "Plakat o czytaniu").click();
  await head.getByLabel("Nowy status").selectOption("W realizacji");
  await noteField(head).fill("Drukarnia potwierdziła.");
  await head.getByRole("button", { name: "Zapisz realizację" }).click();
  await expect(head.getByRole("dialog").getByText("Drukarnia potwierdziła.")).toBeVisible();
  await expect(noteField(head)).toHaveValue("");

  await teacher.getByRole("button", { name: "Zapisz realizację" }).click();
  await expect(teacher.getByRole("alert")).toBeVisible();
  await teacher.getByRole("button", { name: "Odśwież szczegóły" }).click();
  await expect(teacher.getByText("Drukarnia potwierdziła.")).toBeVisible();
  await expect(noteField(teacher)).toHaveValue("Wisi od rana.");
  await teacher.getByRole("button", { name: "Zapisz realizację" }).click();
  await expect(teacher.getByText("Wisi od rana.")).toBeVisible();
  await expect(noteField(teacher), "a completed task has no next status").toHaveCount(0);
  await teacher.getByRole("button", { name: "Zamknij" }).click();
  await expect(teacher).toHaveURL("/app/operations");
  await expect(task(teacher, "Plakat o czytaniu")).toHaveCount(0);
});

test("a page of tasks that no longer exists is replaced by the last one", async ({ openAs }) => {
  const page = await openAs("director", "/app/operations");
  await page.getByLabel("Status").selectOption("Wszystkie");
  const pages = page.getByRole("navigation", { name: "Strony zadań" });
  await expect(pages).toContainText("Strona 1 z");
  await page.route("**/school-tasks?state=all&page=2", async (route) => {
    const response = await route.fetch();
    await route.fulfill({ response, json: { ...(await response.json()), items: [], pages: 1 } });
  });
  // The first page stays visible until the response arrives.
  const firstPageReloaded = page.waitForResponse("**/school-tasks?state=all&page=1");
  await pages.getByRole("button", { name: "Następna" }).click();
  await firstPageReloaded;
  await expect(pages).toContainText("Strona 1 z");
  await expect(task(page, "Próbna ewakuacja")).toBeVisible();
});
