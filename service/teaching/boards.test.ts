import { afterAll, beforeAll, expect, it, vi } from "vitest";
import { demoId } from "../demo/seeded";
import { openSchool, type Visitor } from "../testing/openSchool";

const school = openSchool();
afterAll(school.close);

const materialId = demoId("materials:Ułamki w kuchni");

let teacher: Visitor;
beforeAll(async () => {
  teacher = await school.as("teacher");
});

async function start(person = teacher) {
  const { body } = await person.post("/boards", { materialId });
  const { pathname, searchParams } = new URL(body.url, "http://school");
  const id: string = body.id;
  expect(pathname).toBe(`/tablica/${id}`);
  const update = (slide: number, status = "ACTIVE") =>
    person.send("PATCH", `/boards/${id}`, { slide, status });
  // Nobody is signed in on a classroom computer.
  const see = (key = searchParams.get("key")) =>
    school.visitor().get(`/board-view/${id}?key=${key}`);
  return { id, update, see };
}

it("shows anyone with the link only the slide that the teacher has chosen", async () => {
  const { id, update, see } = await start();
  expect((await see()).body).toMatchObject({ slide: 0, total: 5 });
  await update(2);
  expect((await see()).body).toEqual({
    title: "Ułamki w kuchni",
    content:
      "Slajd 3 · wspólny przykład\nCzekolada ma 12 kostek.\nZosia zjadła 1/3.\nIle kostek zostało?",
    slide: 2,
    total: 5,
  });
  // A 401 would sign out a teacher who opens the link.
  expect((await see("")).status).toBe(403);
  expect((await see("x")).status).toBe(403);
  const { items } = (await teacher.get("/boards")).body;
  expect(items).toContainEqual({ id, material_id: materialId, slide: 2, status: "ACTIVE" });
});

it("keeps a closed board closed when a delayed slide change arrives", async () => {
  const { id, update, see } = await start();
  await update(1);
  expect((await update(1, "CLOSED")).status).toBe(200);
  expect((await update(2)).status).toBe(409);
  expect((await see()).status).toBe(403);
  expect((await update(1, "CLOSED")).status, "a repeated close").toBe(200);
  const { items } = (await teacher.get("/boards")).body;
  expect(items).toContainEqual({ id, material_id: materialId, slide: 1, status: "CLOSED" });
});

it("closes a board after eight hours", async () => {
  vi.useFakeTimers({ toFake: ["Date"] });
  const { update, see } = await start();
  vi.advanceTimersByTime(8 * 3_600_000 - 1);
  expect((await see()).status).toBe(200);
  vi.advanceTimersByTime(1);
  expect((await see()).status).toBe(403);
  expect((await update(1)).status).toBe(409);
  vi.useRealTimers();
});

it("lets only the teacher who started a board change the slide, and shows only approved materials", async () => {
  const { id, update } = await start();
  for (const slide of [-1, 5, 0.5]) expect((await update(slide)).status, `${slide}`).toBe(400);
  const director = await school.as("director");
  const moved = await director.send("PATCH", `/boards/${id}`, { slide: 1, status: "ACTIVE" });
  expect(moved.status).toBe(404);
  const parent = await school.as("parent");
  expect((await parent.post("/boards", { materialId })).status).toBe(403);
  expect((await parent.get("/boards")).status).toBe(403);
  const inReview = demoId("materials:Sprawdzian: działania na ułamkach");
  expect((await teacher.post("/boards", { materialId: inReview })).status).toBe(400);
});
