import { z } from "zod";
import { isoDate, uuidString } from "../../../src/core/school/fieldRules";
import { allStaffRoles, leadershipRoles } from "../../../src/core/school/roles";
import { polishOrder } from "../../../src/core/text/polishOrder";
import { warsawToday } from "../../../src/core/time/dates";
import {
  earliestDue,
  isActive,
  isOverdue,
  nextTaskStates,
  type SchoolTask,
  type SchoolTaskDetail,
  type SchoolTaskList,
  schoolTaskPriorities,
  schoolTaskStates,
  taskFilters,
} from "../../../src/journal/tasks/schoolTasks";
import { notifyAll } from "../../communication/notify";
import { inHistory } from "../../history";
import type { ApiModule } from "../../http/api";
import type { Call } from "../../http/call";
import { Refusal } from "../../http/refusal";
import { noticeOfNewTask, noticeOfStep, noticesOfChangedTask } from "./taskNotices";
import { type TaskDocument, tasksIn } from "./taskStore";

const PAGE_SIZE = 12;

const text = (min: number, max: number) => z.string().trim().min(min).max(max);

const taskInput = z.strictObject({
  title: text(3, 200),
  description: text(10, 4000),
  assigneeId: uuidString,
  due: isoDate,
  priority: z.enum(schoolTaskPriorities),
});
const version = z.number().int().positive();
const changeInput = taskInput.extend({ version });
const stepInput = z.strictObject({ version, state: z.enum(schoolTaskStates), note: text(3, 2000) });

/** Organisational tasks: school leaders assign them, and staff report their progress. */
export const schoolTasks: ApiModule = (api) => {
  api.get("/school-tasks", listTasks);

  api.post(
    "/school-tasks",
    { history: inHistory("operations", "dodano"), activity: "tasks" },
    (call) => {
      call.allow(leadershipRoles);
      const data = call.read(taskInput);
      checkInput(call, data, earliestDue());
      const stored = { ...data, state: "OPEN" as const, updates: [] };
      const task = tasksIn(call.store).add(call.school.id, call.user.id, stored);
      notifyAll(call, [noticeOfNewTask(task)]);
      call.reloadScreens();
      return { id: task.id };
    },
  );

  api.get("/school-tasks/:id", (call): SchoolTaskDetail => describe(call, findTask(call)));

  api.put(
    "/school-tasks/:id",
    { history: inHistory("operations", "zmieniono"), activity: "tasks" },
    (call): SchoolTaskDetail => {
      const task = findTask(call);
      call.allow(leadershipRoles);
      if (!isActive(task.data)) throw stateChanged();
      const { version, ...data } = call.read(changeInput);
      checkInput(call, data, earliestDue(task.data), task.data.assigneeId);
      const changed = save(call, task, { ...task.data, ...data }, version);
      notifyAll(call, noticesOfChangedTask(changed, task));
      return describe(call, changed);
    },
  );

  api.post(
    "/school-tasks/:id/state",
    { history: inHistory("operations", "zmieniono"), activity: "tasks" },
    (call): SchoolTaskDetail => {
      const task = findTask(call);
      const { version, state, note } = call.read(stepInput);
      if (version !== task.version) throw Refusal.stale();
      if (!nextTaskStates(task.data, manages(call)).includes(state)) throw stateChanged();
      const update = { version: version + 1, state, actorName: call.user.name, note };
      const data = { ...task.data, state, updates: [...task.data.updates, update] };
      const changed = save(call, task, data, version);
      notifyAll(call, [noticeOfStep(changed)]);
      return describe(call, changed);
    },
  );
};

const stateChanged = () =>
  new Refusal(409, "Zadanie jest już w innym stanie. Odśwież szczegóły.", "TRANSITION");

const manages = ({ user }: Call) => leadershipRoles.includes(user.role);

function save(call: Call, task: TaskDocument, data: TaskDocument["data"], version: number) {
  call.reloadScreens();
  return tasksIn(call.store).update(call.school.id, task, data, version);
}

function listTasks(call: Call): SchoolTaskList {
  call.allow(allStaffRoles);
  const today = warsawToday();
  const all = visibleTasks(call);
  const count = (fits: (task: TaskDocument["data"]) => boolean) =>
    all.filter(({ data }) => fits(data)).length;

  const filter = z.enum(taskFilters).catch("active").parse(call.query("state"));
  const page = z.coerce.number().int().positive().catch(1).parse(call.query("page"));
  const found = all.filter(({ data }) =>
    filter === "active" ? isActive(data) : filter === "all" || data.state === filter,
  );
  return {
    counts: {
      open: count(({ state }) => state === "OPEN"),
      inProgress: count(({ state }) => state === "IN_PROGRESS"),
      overdue: count((task) => isOverdue(task, today)),
      done: count(({ state }) => state === "DONE"),
    },
    items: found
      .sort(byUrgency)
      .slice((page - 1) * PAGE_SIZE, page * PAGE_SIZE)
      .map((task) => {
        const { description, assigneeId, version, ...item } = show(call, task);
        return item;
      }),
    canManage: manages(call),
    page,
    pages: Math.ceil(found.length / PAGE_SIZE),
    today,
    staff: assignees(call).map(({ id, name }) => ({ id, name })),
  };
}

/** First active tasks, the nearest due date at the top, then finished ones, the latest first. */
function byUrgency({ data: one }: TaskDocument, { data: other }: TaskDocument): number {
  const activeFirst = Number(isActive(other)) - Number(isActive(one));
  const byDue = one.due.localeCompare(other.due);
  return activeFirst || (isActive(one) ? byDue : -byDue);
}

/** School leaders see all tasks, other staff only those assigned to them. */
const visibleTasks = (call: Call): TaskDocument[] =>
  tasksIn(call.store)
    .list(call.school.id)
    .filter((task) => mayRead(call, task));

const mayRead = (call: Call, { data }: TaskDocument) =>
  manages(call) || data.assigneeId === call.user.id;

function findTask(call: Call<"id">): TaskDocument {
  call.allow(allStaffRoles);
  const task = tasksIn(call.store).find(call.school.id, call.params.id);
  if (!task || !mayRead(call, task)) throw Refusal.notFound();
  return task;
}

function describe(call: Call, task: TaskDocument): SchoolTaskDetail {
  return { task: show(call, task), canManage: manages(call), updates: task.data.updates };
}

function show({ store }: Call, { id, version, data }: TaskDocument): SchoolTask {
  const { updates, ...task } = data;
  return { ...task, id, version, assigneeName: store.people.nameOf(data.assigneeId) };
}

const assignees = ({ store, school }: Call) =>
  store.people
    .usersOf(school.id)
    .filter(({ active, role }) => active && allStaffRoles.includes(role))
    .sort((one, other) => polishOrder(one.name, other.name));

function checkInput(
  call: Call,
  { assigneeId, due }: z.output<typeof taskInput>,
  earliest: string,
  currentAssigneeId?: string,
): void {
  const isKnown =
    assigneeId === currentAssigneeId || assignees(call).some(({ id }) => id === assigneeId);
  if (!isKnown) throw Refusal.field("assigneeId", "Wybierz pracownika z listy.");
  if (due < earliest) throw Refusal.field("due", "Termin nie może być wcześniejszy niż dzisiaj.");
}
