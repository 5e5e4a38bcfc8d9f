import { randomUUID } from "node:crypto";
import { afterAll, beforeAll, expect, it } from "vitest";
import { addDays, warsawToday, weekday } from "../../../src/core/time/dates";
import type { Club, ClubDetails, ClubSheetEntry } from "../../../src/journal/clubs/club";
import type { ClubInput } from "../../../src/journal/clubs/clubRules";
import { pupilsOf } from "../../demo/families";
import { classIdOf, staffIdOf } from "../../demo/ids";
import { openSchool, type Visitor } from "../../testing/openSchool";

const school = openSchool();
afterAll(school.close);

const visitors: Record<string, Visitor> = {};
beforeAll(async () => {
  const names = ["director", "teacher", "instructor", "parent", "student", "marcin.borowka"];
  for (const name of [...names, "joanna.wierszyk"]) visitors[name] = await school.as(name);
});
const as = (name: string) => visitors[name] as Visitor;

const pupil = (className: "4a" | "5a" | "7b", surname: string) =>
  pupilsOf(className).find(({ name }) => name.endsWith(surname))?.id ?? "";
const antoni = pupil("5a", "Skowronek");
const alicja = pupil("7b", "Skowronek");
const maria = pupil("5a", "Borówka");

const today = warsawToday();
const input: ClubInput = {
  title: "Teatr po lekcjach",
  kind: "Koło zainteresowań",
  description: "Przygotowujemy wiosenne przedstawienie.",
  teacherId: staffIdOf("instructor"),
  room: "12",
  // Clubs don't meet on days off, which are never Sundays. So the tests pass on every date.
  weekday: 7,
  start: "14:00",
  end: "15:00",
  dateFrom: addDays(today, -60),
  dateTo: addDays(today, 60),
  classIds: [classIdOf("5a")],
  grades: [],
  capacity: null,
  feeAmount: null,
  feeNote: "",
  enrollmentOpen: true,
};

const create = async (change: Partial<ClubInput> = {}): Promise<string> =>
  (await as("director").post("/clubs", { ...input, ...change })).body.id;
const read = async (name: string, id: string): Promise<ClubDetails> =>
  (await as(name).get(`/clubs/${id}`)).body;
const enroll = (name: string, id: string, studentId: string, requestId = randomUUID()) =>
  as(name).post(`/clubs/${id}/enrollments`, { studentId, requestId });

async function decide(name: string, id: string, action: string, who = antoni, change = {}) {
  const { participants = [] } = await read("director", id);
  const found = participants.find(({ name }) => name === nameOf(who));
  return as(name).post(`/clubs/${id}/enrollments/${found?.enrollmentId}/decision`, {
    version: found?.version,
    action,
    reason: "",
    ...change,
  });
}
const nameOf = (id: string) =>
  [...pupilsOf("5a"), ...pupilsOf("7b")].find((one) => one.id === id)?.name;
const notificationTitles = async (name: string): Promise<string[]> =>
  (await as(name).get("/notifications")).body.items.map(({ title }: { title: string }) => title);
const participantsOf = async (id: string) =>
  (await read("director", id)).participants?.map(
    ({ name, status, position = 0 }) => `${name} ${status} ${position}`,
  );

it("gives a pupil a place, or one on the waiting list, once a guardian confirms the request", async () => {
  const id = await create({ capacity: 1 });
  expect((await enroll("student", id, antoni)).status).toBe(200);
  expect((await read("parent", id)).club.my).toMatchObject([
    { name: "Antoni Skowronek", enrollment: { status: "REQUESTED" }, canCancel: false },
    { name: "Alicja Skowronek", eligible: false, canEnroll: false },
  ]);
  expect((await notificationTitles("parent"))[0]).toBe("Antoni: prośba o udział w zajęciach");
  expect((await decide("student", id, "CONFIRM")).status).toBe(403);

  // A request reserves no place: the first pupil to be enrolled gets it.
  expect((await enroll("marcin.borowka", id, maria)).status).toBe(200);
  expect((await decide("parent", id, "CONFIRM")).status).toBe(200);
  expect(await participantsOf(id)).toEqual([
    "Maria Borówka ENROLLED 0",
    "Antoni Skowronek WAITLIST 1",
  ]);
  expect((await read("parent", id)).club).toMatchObject({ free: 0, enrolled: 1, waitlist: 1 });

  expect((await decide("marcin.borowka", id, "CANCEL", maria)).status).toBe(200);
  expect(await participantsOf(id)).toEqual(["Antoni Skowronek ENROLLED 0"]);
  expect((await notificationTitles("parent"))[0]).toBe("Antoni: zwolniło się miejsce na zajęciach");
  // Pupils can't give up their own place.
  expect((await decide("student", id, "CANCEL")).status).toBe(403);
});

it("fills new places from the waiting list in its order", async () => {
  const id = await create({ capacity: 1, classIds: [] });
  const queue = [maria, antoni, alicja];
  await enroll("director", id, pupil("4a", "Borówka"));
  for (const who of queue) await enroll("director", id, who);
  const { club } = await read("director", id);
  const change = { ...input, classIds: [], version: club.version, reason: "" };
  const sent = { ...change, capacity: 3 };
  expect((await as("director").send("PATCH", `/clubs/${id}`, sent)).status).toBe(200);
  expect(await participantsOf(id)).toEqual([
    "Maria Borówka ENROLLED 0",
    "Mikołaj Borówka ENROLLED 0",
    "Antoni Skowronek ENROLLED 0",
    "Alicja Skowronek WAITLIST 1",
  ]);
  // Repeating the same change isn't a conflict, but a different one is.
  expect((await as("director").send("PATCH", `/clubs/${id}`, sent)).status).toBe(200);
  const late = await as("director").send("PATCH", `/clubs/${id}`, { ...sent, capacity: 4 });
  expect(late.body.code).toBe("CONFLICT");
});

it("creates a club and enrols a pupil only once if the request is repeated", async () => {
  const requestId = randomUUID();
  const first = await as("director").post("/clubs", { ...input, requestId });
  const again = await as("director").post("/clubs", { ...input, requestId });
  expect(again.body).toEqual(first.body);
  const { id } = first.body;

  await enroll("parent", id, antoni, requestId);
  expect((await enroll("parent", id, antoni, requestId)).status).toBe(200);
  const { participants = [] } = await read("director", id);
  expect(participants).toHaveLength(1);
  const path = `/clubs/${id}/enrollments/${participants[0]?.enrollmentId}/decision`;
  const body = { version: 1, action: "CANCEL", reason: "" };
  const responses = [await as("parent").post(path, body), await as("parent").post(path, body)];
  expect(responses.map(({ status }) => status)).toEqual([200, 200]);

  // The first response is outdated, so the repeated request enrols the pupil again.
  await enroll("parent", id, antoni, requestId);
  expect((await read("parent", id)).club.my[0]).toMatchObject({
    enrollment: { status: "ENROLLED" },
  });
});

it("shows families only their own children, and only clubs that these may join", async () => {
  const id = await create();
  await enroll("parent", id, antoni);
  await enroll("marcin.borowka", id, maria);
  const seen = await read("marcin.borowka", id);
  expect(JSON.stringify(seen)).not.toContain("Skowronek");
  expect(seen.participants).toBeUndefined();

  expect((await enroll("marcin.borowka", id, antoni)).status).toBe(404);
  expect((await decide("marcin.borowka", id, "CANCEL")).status).toBe(404);
  for (const path of ["candidates", `attendance?day=${today}`]) {
    expect((await as("parent").get(`/clubs/${id}/${path}`)).status).toBe(403);
    expect((await as("teacher").get(`/clubs/${id}/${path}`)).status).toBe(403);
  }
  const ofOtherClass = await create({ classIds: [classIdOf("4a")] });
  expect((await as("student").get(`/clubs/${ofOtherClass}`)).status).toBe(404);
  expect((await enroll("parent", ofOtherClass, antoni)).status).toBe(404);
  const { items } = (await as("parent").get("/clubs?scope=all")).body;
  expect(items.map((club: Club) => club.id)).not.toContain(ofOtherClass);
});

it("accepts attendance only from the day of the meeting on", async () => {
  const id = await create();
  await enroll("parent", id, antoni);
  await enroll("marcin.borowka", id, maria);
  const { occurrences } = await read("instructor", id);
  const days = occurrences.map(({ day }) => day);
  expect(new Set(days.map(weekday))).toEqual(new Set([7]));
  expect([
    (days[0] ?? "") >= addDays(today, -35),
    (days.at(-1) ?? "") <= addDays(today, 70),
  ]).toEqual([true, true]);
  const pastDay = days.findLast((day) => day <= today) ?? "";
  const futureDay = days.find((day) => day > today) ?? "";
  const sheetOf = async (day: string) =>
    (await as("instructor").get(`/clubs/${id}/attendance?day=${day}`)).body;
  expect((await sheetOf(futureDay)).canEdit).toBe(false);
  const { canEdit, entries } = await sheetOf(pastDay);
  expect([canEdit, entries.map(({ name }: ClubSheetEntry) => name)]).toEqual([
    true,
    ["Maria Borówka", "Antoni Skowronek"],
  ]);

  const entry = { studentId: antoni, version: 0, status: "ABSENT", minutes: 20, note: "Choroba" };
  const save = (change: object, day = pastDay) =>
    as("instructor").send("PUT", `/clubs/${id}/attendance`, {
      day,
      entries: [{ ...entry, ...change }],
    });
  const responses = [
    await save({}),
    await save({}),
    await save({ status: "LATE" }),
    await save({ status: "LATE", version: 1 }),
    await save({}, futureDay),
    await save({ studentId: alicja }),
  ];
  expect(responses.map(({ status }) => status)).toEqual([200, 200, 409, 200, 409, 400]);
  const absences = (await notificationTitles("parent")).filter((title) =>
    title.includes("nieobecność na zajęciach"),
  );
  expect(absences).toHaveLength(1);
  const { attendance, ...rest } = await read("parent", id);
  expect(attendance).toEqual([
    {
      studentId: antoni,
      name: "Antoni Skowronek",
      day: pastDay,
      status: "LATE",
      minutes: 20,
      note: "Choroba",
    },
  ]);
  expect(rest.participants).toBeUndefined();
  await save({ version: 2 });
  expect((await sheetOf(pastDay)).entries[1]).toMatchObject({
    status: "ABSENT",
    minutes: 0,
    version: 3,
  });
});

it("cancels a single meeting, also in the planner, and restores it", async () => {
  const id = await create();
  await enroll("parent", id, antoni);
  const day = (await read("parent", id)).club.next;
  const change = (body: object) =>
    as("instructor").post(`/clubs/${id}/occurrences`, { day, ...body });
  expect((await change({ action: "CANCEL", reason: " a " })).status).toBe(400);
  await change({ action: "CANCEL", reason: "Choroba prowadzącego" });
  expect((await read("parent", id)).club.next).toBe(addDays(day, 7));
  expect((await notificationTitles("parent"))[0]).toBe("Antoni: odwołany termin zajęć");
  const week = await as("parent").get(`/planner?from=${day}&to=${day}&classId=`);
  const planned = { clubId: id, cancelled: true, room: "12" };
  expect(week.body.clubs).toContainEqual(expect.objectContaining(planned));
  await change({ action: "RESTORE", reason: "" });
  expect((await read("parent", id)).club.next).toBe(day);
});

it("plans a meeting on the last possible date", async () => {
  const last = "9999-12-31";
  const id = await create({ weekday: weekday(last), dateFrom: last, dateTo: last });
  const { body } = await as("director").get(`/planner?from=${last}&to=${last}&classId=`);
  expect(body.clubs).toMatchObject([{ clubId: id, day: last }]);
  expect((await read("director", id)).club.next).toBe(last);
});

it.each<[string, string, Partial<ClubInput>, string]>([
  ["an end before the start", "director", { end: "13:00" }, "end"],
  [
    "no meeting in its period",
    "director",
    { dateFrom: today, dateTo: today, weekday: (weekday(today) % 7) + 1 },
    "dateTo",
  ],
  ["a pupil as its leader", "director", { teacherId: antoni }, "teacherId"],
  ["another leader than the teacher who creates it", "teacher", {}, "teacherId"],
  [
    "all classes if a teacher creates it",
    "teacher",
    { teacherId: staffIdOf("teacher"), classIds: [] },
    "classIds",
  ],
  [
    "an unknown class",
    "teacher",
    { teacherId: staffIdOf("teacher"), classIds: [antoni] },
    "classIds",
  ],
  ["501 places", "director", { capacity: 501 }, "capacity"],
])("rejects a club with %s", async (_what, name, change, path) => {
  const { status, body } = await as(name).post("/clubs", { ...input, ...change });
  expect([status, body.issues[0].path]).toEqual([400, path]);
});

it("rejects a status that the club's current one doesn't allow", async () => {
  const id = await create();
  await enroll("parent", id, antoni);
  const move = async (action: string, reason = "") =>
    (
      await as("instructor").post(`/clubs/${id}/transition`, {
        version: (await read("instructor", id)).club.version,
        action,
        reason,
      })
    ).status;
  expect(await move("ARCHIVE")).toBe(409);
  expect(await move("CLOSE_ENROLLMENT")).toBe(200);
  expect((await enroll("marcin.borowka", id, maria)).body.code).toBe("ENROLLMENT_CLOSED");
  expect(await move("CANCEL", "ab")).toBe(400);
  expect(await move("CANCEL", "Remont sali")).toBe(200);
  expect((await notificationTitles("parent"))[0]).toBe("Antoni: odwołane zajęcia dodatkowe");
  expect(await move("REACTIVATE")).toBe(200);
  expect(await move("CANCEL", "Remont sali")).toBe(200);
  expect(await move("ARCHIVE")).toBe(200);
  expect(await move("REACTIVATE")).toBe(409);
  const scopes = ["current", "past", "all"].map(async (scope) =>
    (await as("parent").get(`/clubs?scope=${scope}`)).body.items.some(
      (club: Club) => club.id === id,
    ),
  );
  expect(await Promise.all(scopes)).toEqual([false, true, true]);
});

it("shows older records as clubs, and converts them when they are first changed", async () => {
  const data = {
    title: "Popołudnie z szachami",
    type: "Świetlica",
    day: today,
    start: "14:00",
    end: "16:30",
    description: "Gry, herbata i spokojny koniec dnia.",
    teacherId: staffIdOf("urszula.paprotka"),
  };
  const { id } = (await as("director").post("/records/clubs", { classId: classIdOf("5a"), data }))
    .body;
  const older = (await read("director", id)).club;
  expect(older).toMatchObject({ kind: "Świetlica", weekday: weekday(today), capacity: null });
  expect((await enroll("parent", id, antoni)).status).toBe(200);
  const close = { version: 1, action: "CLOSE_ENROLLMENT", reason: "" };
  expect((await as("director").post(`/clubs/${id}/transition`, close)).status).toBe(200);
  expect((await read("parent", id)).club).toMatchObject({ enrollmentOpen: false, enrolled: 1 });
});

it("considers only a pupil's classes of the current year", async () => {
  const { people } = school.store;
  const former = people.schoolClass(classIdOf("4a"));
  if (!former) throw new Error("no class");
  const id = randomUUID();
  people.saveClass({ ...former, id, year: "2020/2021" });
  people.joinClass(id, antoni);
  const [forLevel, forAll] = [
    await create({ classIds: [], grades: [4] }),
    await create({ classIds: [] }),
  ];
  expect((await enroll("director", forLevel, antoni)).status).toBe(400);
  await enroll("director", forAll, antoni);
  expect((await read("director", forAll)).participants).toMatchObject([{ classNames: ["5a"] }]);
});
