import { afterAll, expect, it } from "vitest";
import type { NotificationItem } from "../../../src/core/school/bootstrap";
import { addDays, warsawToday } from "../../../src/core/time/dates";
import type { ListedTask } from "../../../src/journal/tasks/schoolTasks";
import { demoSchoolId, staffIdOf } from "../../demo/ids";
import { openSchool } from "../../testing/openSchool";
import { remindOfTasks } from "./remindOfTasks";

const school = openSchool();
afterAll(school.close);

const today = warsawToday();
const task = {
  title: "Klucze do pracowni",
  description: "Zamów trzy komplety kluczy.",
  assigneeId: staffIdOf("teacher"),
  due: addDays(today, 3),
  priority: "NORMAL",
};

async function assign(changed: object = {}): Promise<string> {
  return (await (await school.as("director")).post("/school-tasks", { ...task, ...changed })).body
    .id;
}

const titles = (response: { body: { items: { title: string }[] } }) =>
  response.body.items.map(({ title }) => title);

it("notifies the assignee and the head of each other's changes, and rejects changes that the task's state forbids", async () => {
  const director = await school.as("director");
  const teacher = await school.as("teacher");
  const id = await assign();
  const path = `/school-tasks/${id}`;
  const notifications: NotificationItem[] = (await teacher.get("/notifications")).body.items;
  expect(notifications[0]).toMatchObject({
    title: "Nowe zadanie organizacyjne",
    link: `/app/operations?open=${id}`,
  });

  const step = { version: 1, state: "DONE", note: "Klucze są w sekretariacie." };
  const requestId = "11111111-1111-4111-8111-111111111111";
  await teacher.post(`${path}/state`, { ...step, requestId });
  const again = await teacher.post(`${path}/state`, { ...step, requestId });
  expect(again.body).toMatchObject({
    canManage: false,
    task: { state: "DONE", version: 2, assigneeName: "Marta Poranek" },
    updates: [{ version: 2, state: "DONE", actorName: "Marta Poranek", note: step.note }],
  });
  expect(titles(await director.get("/notifications"))[0]).toBe("Zadanie organizacyjne wykonane");

  const reopen = { version: 2, state: "OPEN", note: "Brakuje listy odbioru." };
  expect((await teacher.post(`${path}/state`, reopen)).body.code).toBe("TRANSITION");
  const edit = { ...task, title: "Klucze i lista", version: 2 };
  expect((await director.send("PUT", path, edit)).body.code).toBe("TRANSITION");
  expect((await director.post(`${path}/state`, { ...reopen, version: 1 })).status).toBe(409);
  expect((await director.post(`${path}/state`, reopen)).body.updates).toHaveLength(2);
  const edited = await director.send("PUT", path, { ...edit, version: 3 });
  expect(edited.body.task).toMatchObject({ title: "Klucze i lista", version: 4 });
});

it("shows staff only their own tasks, and families none", async () => {
  const id = await assign({ assigneeId: staffIdOf("it_admin") });
  const teacher = await school.as("teacher");
  const step = { version: 1, state: "DONE", note: "Gotowe." };
  expect((await teacher.get(`/school-tasks/${id}`)).status).toBe(404);
  expect((await teacher.post(`/school-tasks/${id}/state`, step)).status).toBe(404);
  expect((await teacher.post("/school-tasks", task)).status).toBe(403);
  const own: ListedTask[] = (await teacher.get("/school-tasks?state=all")).body.items;
  expect(new Set(own.map(({ assigneeName }) => assigneeName))).toEqual(new Set(["Marta Poranek"]));
  for (const family of ["parent", "student"]) {
    expect((await (await school.as(family)).get("/school-tasks")).status).toBe(403);
  }
});

it.each([
  ["due", { due: addDays(today, -1) }],
  ["assigneeId", { assigneeId: demoSchoolId }],
  ["title", { title: " ab " }],
  ["state", { state: "DONE" }],
])("rejects a task with a wrong %s", async (path, changed) => {
  const director = await school.as("director");
  const { status, body } = await director.post("/school-tasks", { ...task, ...changed });
  expect([status, body.issues[0].path]).toEqual([400, path]);
});

it("counts the tasks of all pages, and lists the most urgent first", async () => {
  const director = await school.as("director");
  const all = (await director.get("/school-tasks?state=all&page=2")).body;
  const active = (await director.get("/school-tasks?state=active&page=99")).body;
  expect(active).toMatchObject({ items: [], page: 99, today });
  expect(all.counts.done + all.counts.open + all.counts.inProgress).toBeGreaterThan(12);
  expect(all.items.length).toBeGreaterThan(0);
  const { items } = (await director.get("/school-tasks")).body;
  const days = items.map(({ due }: ListedTask) => due);
  expect(days).toEqual([...days].sort());
  expect(days[0] < today).toBe(true);
});

it("reminds the assignee once, in the morning of the day before the due date", async () => {
  const day = addDays(today, 40);
  const morning = new Date(`${addDays(day, -1)}T09:00:00Z`);
  const night = new Date(`${addDays(day, -1)}T02:00:00Z`);
  await assign({ due: day });
  const remind = (moment: Date) => remindOfTasks(school.store, demoSchoolId, moment);
  expect(remind(night)).toEqual([]);
  expect(remind(morning)).toEqual([staffIdOf("teacher")]);
  expect(remind(morning)).toEqual([]);
});
