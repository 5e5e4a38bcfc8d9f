import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { demoFamilies } from "../demo/families";
import { classIdOf, demoSchoolId, staffIdOf } from "../demo/ids";
import { newGrade } from "../testing/newGrade";
import { openSchool, type Visitor } from "../testing/openSchool";

beforeEach(() => vi.useFakeTimers({ toFake: ["setInterval", "clearInterval"] }));
afterEach(() => vi.useRealTimers());

const question = { title: "Pytanie", category: "Pytanie", content: "Gdzie jest klucz?" };

it("sends an event after each change, and one when the session has ended", async () => {
  const school = openSchool();
  const phone = school.visitor();
  const credentials = { schoolCode: "DEMO", email: "teacher@demo.example" };
  const { body } = await phone.send(
    "POST",
    "/auth/login",
    { ...credentials, password: school.password },
    { "X-VovazEzozer-Native": "1" },
  );
  const headers = { Authorization: `Bearer ${body.token}` };
  const stream = await school.app.request("/api/v1/live", { headers });
  const reader = stream.body?.pipeThrough(new TextDecoderStream()).getReader();
  const next = async () => (await reader?.read())?.value;
  const first = await next();
  const refreshEvent =
    /^event: refresh\ndata: {"notifications":(\d+),"notificationCount":(\d+)}\n\n$/;
  const [, unread, count] = refreshEvent.exec(first ?? "")?.map(Number) ?? [];

  await (await school.as("teacher")).post("/records/tickets", { data: question });
  expect(await next()).toBe(first);
  const parent = await school.as("parent");
  const message = { recipientId: staffIdOf("teacher"), subject: "Pytanie", body: "Gdzie klucz?" };
  await parent.post("/messages", message);
  const counts = { notifications: Number(unread) + 1, notificationCount: Number(count) + 1 };
  expect(await next()).toBe(`event: refresh\ndata: ${JSON.stringify(counts)}\n\n`);

  vi.advanceTimersByTime(15_000);
  expect(await next()).toMatch(/^:/);

  // A failed check of the session is logged, and the stream goes on.
  const log = vi.spyOn(console, "error").mockImplementation(() => {});
  vi.spyOn(school.store.sessions, "find").mockImplementationOnce(() => {
    throw new Error("the disk is gone");
  });
  expect(() => vi.advanceTimersByTime(15_000)).not.toThrow();
  expect(log).toHaveBeenCalledOnce();

  school.store.sessions.endAll(staffIdOf("teacher"));
  expect(await next()).toBe("event: expired\n\n");
  expect(await next()).toBeUndefined();
  school.close();
});

const familyOf4a = demoFamilies.find(({ children }) =>
  children.every(({ className }) => className === "4a"),
);
/** A parent without a child in 5a. */
const stranger = familyOf4a?.parent.email.split("@")[0] ?? "";
const watchers = [
  "director",
  "it_admin",
  "teacher",
  "greta.jablonka",
  "parent",
  "student",
  stranger,
];

/**
 * Opens the live stream of each watcher. The returned function lists the accounts that received an
 * event since the last call. An event reloads the user's screen.
 */
async function watch(school: ReturnType<typeof openSchool>) {
  const streams = await Promise.all(
    watchers.map(async (account) => {
      const { body } = await (await school.as(account)).fetch("/api/v1/live");
      return { account, frames: body?.pipeThrough(new TextDecoderStream()).getReader() };
    }),
  );
  return async () => {
    vi.advanceTimersByTime(15_000);
    const reloaded: string[] = [];
    for (const { account, frames } of streams) {
      // Events come before the next heartbeat.
      for (;;) {
        const { value = ":" } = (await frames?.read()) ?? {};
        if (value.startsWith(":")) break;
        if (!reloaded.includes(account)) reloaded.push(account);
      }
    }
    return reloaded;
  };
}

const pupil = { classId: classIdOf("5a"), studentId: demoFamilies[0]?.children[0]?.id };

it("reloads the screens of users who own a record or may read it, before or after its change", async () => {
  const school = openSchool();
  const [director, teacher, parent] = await Promise.all(
    ["director", "teacher", "parent"].map(school.as),
  );
  const accountsReloaded = await watch(school);
  // Each stream starts with an event. Skip it.
  await accountsReloaded();
  const send = async (who: Visitor | undefined, path: string, body: object, method = "POST") => {
    const response = await who?.send(method, `/records/${path}`, body);
    expect(response?.status).toBe(200);
    return { id: response?.body.id, reloaded: await accountsReloaded() };
  };

  const readersOfPupil = ["director", "teacher", "parent", "student"];
  const grade = await send(teacher, "grades", { ...pupil, data: newGrade });
  expect(grade.reloaded).toEqual(readersOfPupil);

  const ticket = { data: question };
  expect((await send(await school.as(stranger), "tickets", ticket)).reloaded).toEqual([
    "director",
    "it_admin",
    stranger,
  ]);

  const days = { from: "2026-12-09", to: "2026-12-09", reason: "Wizyta u lekarza" };
  const excuse = await send(parent, "excuses", { ...pupil, data: days });
  const accepted = { version: 1, status: "ACCEPTED", comment: "" };
  expect((await send(teacher, `excuses/${excuse.id}/transition`, accepted)).reloaded).toEqual(
    readersOfPupil,
  );

  const data = { title: "Wyjścia", type: "Procedura", content: "Na zgodę.", audience: "Wszyscy" };
  const document = await send(director, "documents", { data });
  const forStaff = { reason: "Poprawka", data: { ...data, audience: "Pracownicy" } };
  const change = (version: number) =>
    send(director, `documents/${document.id}`, { version, ...forStaff }, "PATCH");
  expect((await change(1)).reloaded).toEqual(watchers);
  expect((await change(2)).reloaded).toEqual(["director", "it_admin", "teacher", "greta.jablonka"]);

  const { records } = school.store;
  const [lesson] = records.listOf(demoSchoolId, "lessons", "class", [pupil.classId]);
  const { id = "", version = 0, data: planned } = lesson ?? {};
  const substitute = staffIdOf("greta.jablonka");
  const substitution = {
    lessonId: id,
    teacherId: substitute,
    room: "",
    reason: "",
    cancelled: false,
  };
  if (lesson) {
    const stored = { ...lesson, id: "substitution", kind: "substitutions", version: 1 } as const;
    records.save({ ...stored, data: substitution }, "", "");
  }
  const notes = { version, reason: "Dla zastępcy", data: { ...planned, notes: "Zadanie 7" } };
  expect((await send(director, `lessons/${id}`, notes, "PATCH")).reloaded).toContain(
    "greta.jablonka",
  );

  // The user's current rights count, not those at the start of the stream.
  const { people } = school.store;
  const itAdmin = people.userByEmail(demoSchoolId, "it_admin@demo.example");
  if (itAdmin) people.saveUser({ ...itAdmin, role: "TEACHER" });
  expect((await send(parent, "tickets", ticket)).reloaded).toEqual(["director", "parent"]);
  school.close();
});
