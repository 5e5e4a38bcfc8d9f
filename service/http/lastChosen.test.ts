import { expect, it } from "vitest";
import type { Bootstrap } from "../../src/core/school/bootstrap";
import { classIdOf } from "../demo/ids";
import { openSchool, type Visitor } from "../testing/openSchool";

const bootstrapOf = async (who: Visitor): Promise<Bootstrap> => (await who.get("/bootstrap")).body;
const namesOf = (entries: readonly { name: string }[]) => entries.map(({ name }) => name);

it("starts the class list with a teacher's own class, and later with the class they last worked with", async () => {
  const { as } = openSchool();
  const teacher = await as("teacher");
  const classes = async (who = teacher) => namesOf((await bootstrapOf(who)).classes);
  expect(await classes()).toEqual(["5a", "4a", "7b"]);

  const { students } = await bootstrapOf(teacher);
  const classId = classIdOf("7b");
  const studentId = students.find(({ classIds }) => classIds.includes(classId))?.id;
  const data = { title: "Brawo", type: "Pochwała", description: "Za pomoc", day: "2026-12-01" };
  const note = { classId, studentId, data };
  expect((await teacher.post("/records/notes", { ...note, studentId: "" })).status).toBe(400);
  expect(await classes(), "a rejected note changes nothing").toEqual(["5a", "4a", "7b"]);
  expect((await teacher.post("/records/notes", note)).status).toBe(200);
  expect(await classes()).toEqual(["7b", "4a", "5a"]);
  expect(await classes(await as("director"))).toEqual(["4a", "5a", "7b"]);
});

it("shows a parent the child whose data they opened last", async () => {
  const { as } = openSchool();
  const parent = await as("parent");
  const shown = async () => (await parent.get("/dashboard/parent")).body.child.id;
  const [first, second] = (await bootstrapOf(parent)).children;
  expect(await shown()).toBe(first?.id);

  for (const [path, child] of [
    ["/dashboard/parent?studentId=", second],
    ["/practice?studentId=", first],
    ["/school/student-progress/", second],
  ] as const) {
    expect((await parent.get(path + child?.id)).status).toBe(200);
    expect(await shown()).toBe(child?.id);
    expect((await bootstrapOf(parent)).childId).toBe(child?.id);
  }
  const stranger = (await bootstrapOf(await as("teacher"))).students.at(-1)?.id;
  expect((await parent.get(`/dashboard/parent?studentId=${stranger}`)).status).toBe(403);
  expect(await shown()).toBe(second?.id);
});
