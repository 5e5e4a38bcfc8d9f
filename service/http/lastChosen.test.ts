import { expect, it } from "vitest";
import type { Bootstrap } from "../../src/core/school/bootstrap";
import { classIdOf } from "../demo/ids";
import { openSchool, type Visitor } from "../testing/openSchool";

const described = async (who: Visitor): Promise<Bootstrap> => (await who.get("/bootstrap")).body;
const namesOf = (entries: readonly { name: string }[]) => entries.map(({ name }) => name);

it("lists first the class that staff last saved for, before that their own", async () => {
  const { as } = openSchool();
  const teacher = await as("teacher");
  const classes = async (who = teacher) => namesOf((await described(who)).classes);
  expect(await classes()).toEqual(["5a", "4a", "7b"]);

  const { students } = await described(teacher);
  const classId = classIdOf("7b");
  const studentId = students.find(({ classIds }) => classIds.includes(classId))?.id;
  const data = { title: "Brawo", type: "Pochwała", description: "Za pomoc", day: "2026-12-01" };
  const note = { classId, studentId, data };
  expect((await teacher.post("/records/notes", { ...note, studentId: "" })).status).toBe(400);
  expect(await classes(), "a refused note is none").toEqual(["5a", "4a", "7b"]);
  expect((await teacher.post("/records/notes", note)).status).toBe(200);
  expect(await classes()).toEqual(["7b", "4a", "5a"]);
  expect(await classes(await as("director"))).toEqual(["4a", "5a", "7b"]);
});

it("goes on with the child that a parent last asked about", async () => {
  const { as } = openSchool();
  const parent = await as("parent");
  const shown = async () => (await parent.get("/dashboard/parent")).body.child.id;
  const [first, second] = (await described(parent)).children;
  expect(await shown()).toBe(first?.id);

  for (const path of [
    `/dashboard/parent?studentId=${second?.id}`,
    `/practice?studentId=${first?.id}`,
    `/school/student-progress/${second?.id}`,
  ]) {
    const id = path.includes(String(first?.id)) ? first?.id : second?.id;
    expect((await parent.get(path)).status).toBe(200);
    expect(await shown()).toBe(id);
    expect((await described(parent)).childId).toBe(id);
  }
  const stranger = (await described(await as("teacher"))).students.at(-1)?.id;
  expect((await parent.get(`/dashboard/parent?studentId=${stranger}`)).status).toBe(403);
  expect(await shown()).toBe(second?.id);
});
