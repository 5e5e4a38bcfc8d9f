import { afterAll, expect, it } from "vitest";
import type { Role } from "../../../src/core/school/roles";
import { recordKindKeys } from "../../../src/journal/records/recordKindKeys";
import { recordKinds } from "../../../src/journal/records/recordKinds";
import type { SchoolRecord } from "../../../src/journal/records/schoolRecord";
import { demoFamilies } from "../../demo/families";
import { classIdOf, demoSchoolId, staffIdOf } from "../../demo/ids";
import { visibleTo } from "../../rights";
import { newGrade } from "../../testing/newGrade";
import { openSchool } from "../../testing/openSchool";
import { mayRead } from "./recordRights";

const school = openSchool();
afterAll(school.close);

const [child, sibling] = demoFamilies[0]?.children ?? [];
const childIds = [child?.id, sibling?.id];

async function list(account: string, kind: string): Promise<SchoolRecord[]> {
  const person = await school.as(account);
  return (await person.get(`/records/${kind}`)).body.items;
}

const setOf = (items: SchoolRecord[], key: "classId" | "studentId" | "status" | "ownerId") =>
  [...new Set(items.map((item) => item[key]))].sort();

it.each<[Lowercase<Role>, number, number, number]>([
  ["director", 3, 78, 0],
  ["teacher", 3, 78, 0],
  ["psychologist", 3, 78, 0],
  ["parent", 2, 2, 2],
  ["student", 1, 1, 0],
  ["it_admin", 0, 0, 0],
  ["district_admin", 0, 0, 0],
])("shows %s %i classes, %i pupils and %i children", async (account, classes, pupils, children) => {
  const { body } = await (await school.as(account)).get("/bootstrap");
  expect(body.classes).toHaveLength(classes);
  expect(body.students).toHaveLength(pupils);
  expect(body.children).toHaveLength(children);
});

/** The kinds of records about one pupil, except excuses, which are sorted differently. */
const pupilRecordKinds = recordKindKeys.filter(
  (kind) => recordKinds[kind].studentScoped && kind !== "excuses",
);

it.each(["director", "teacher", "greta.jablonka", "psychologist", "it_admin", "parent", "student"])(
  "lists for %s all pupil records that they may read, newest first",
  async (account) => {
    const { people, records } = school.store;
    const user = people.userByEmail(demoSchoolId, `${account}@demo.example`);
    if (!user) throw new Error(`The demo school has no ${account}.`);
    const visible = visibleTo(school.store, user);
    const ids = (items: readonly { id: string }[]) => items.map(({ id }) => id);
    for (const kind of pupilRecordKinds.filter((kind) =>
      recordKinds[kind].read.includes(user.role),
    )) {
      const all = records.list(demoSchoolId, kind);
      const readable = all.filter((record) => mayRead(user, visible, record));
      expect(ids(await list(account, kind)), kind).toEqual(ids(readable));
    }
  },
);

it("shows a teacher only the grades of their own class", async () => {
  expect(setOf(await list("greta.jablonka", "grades"), "classId")).toEqual([classIdOf("7b")]);
});

it("shows families only the records of their own children", async () => {
  for (const kind of ["grades", "attendance", "submissions", "notes", "consents"]) {
    expect(setOf(await list("student", kind), "studentId")).toEqual([child?.id]);
    for (const id of setOf(await list("parent", kind), "studentId")) expect(childIds).toContain(id);
  }
});

it("shows families published materials without their solutions", async () => {
  expect(setOf(await list("teacher", "materials"), "status")).toContain("DRAFT");
  const materials = await list("student", "materials");
  expect(setOf(materials, "status")).toEqual(["PUBLISHED"]);
  const text = JSON.stringify(materials);
  expect(text).toContain('"prompt"');
  expect(text).not.toMatch(/"(answerKey|rubric|teacherNotes|correct|explanation)"/);
});

it("hides announcements and documents for staff from families", async () => {
  const audiences = async (account: string) =>
    new Set((await list(account, "announcements")).map(({ data }) => data.audience));
  expect(await audiences("parent")).toEqual(new Set(["Wszyscy", "Rodzice"]));
  expect(await audiences("student")).not.toContain("Pracownicy");
  expect(await audiences("teacher")).toContain("Pracownicy");
  expect((await list("parent", "documents")).map(({ data }) => data.audience)).not.toContain(
    "Pracownicy",
  );
});

it("shows questions and tickets only to their authors and to the staff in charge", async () => {
  expect(setOf(await list("director", "questionbank"), "ownerId").length).toBeGreaterThan(2);
  expect(setOf(await list("teacher", "questionbank"), "ownerId")).toEqual([staffIdOf("teacher")]);
  expect(setOf(await list("parent", "tickets"), "ownerId")).toEqual([demoFamilies[0]?.parent.id]);
  expect(setOf(await list("it_admin", "tickets"), "ownerId").length).toBeGreaterThan(2);
});

it.each([
  ["parent", "specialist"],
  ["teacher", "specialist"],
  ["teacher", "safety"],
  ["student", "safety"],
  ["student", "curriculum"],
  ["teacher", "register"],
])("hides from %s all records of the kind %s", async (account, kind) => {
  const person = await school.as(account);
  expect((await person.get(`/records/${kind}`)).status).toBe(403);
  const [record] = await list("director", kind);
  expect((await person.get(`/records/${kind}/${record?.id}/history`)).status).not.toBe(200);
});

const grade = { ...newGrade, day: "2026-10-05" };
const consent = {
  type: "Wizerunek",
  version: "1.0",
  accepted: false,
  legalBasis: "Zgoda",
  description: "Zdjęcia",
};
const otherPupil = demoFamilies[1]?.children[1];

it.each([
  ["rejects a parent's grade", "parent", "grades", "5a", child?.id, grade, 403],
  ["rejects a grade in another class", "greta.jablonka", "grades", "5a", child?.id, grade, 400],
  ["rejects a pupil of another class", "teacher", "grades", "7b", child?.id, grade, 400],
  ["rejects another family's consent", "parent", "consents", "5a", otherPupil?.id, consent, 400],
  ["accepts a parent's own consent", "parent", "consents", "5a", child?.id, consent, 200],
  ["accepts a grade from a teacher of the class", "teacher", "grades", "5a", child?.id, grade, 200],
])("%s", async (_what, account, kind, className, studentId, data, status) => {
  const person = await school.as(account);
  const body = { classId: classIdOf(className), studentId, data };
  expect((await person.post(`/records/${kind}`, body)).status).toBe(status);
});

it("lets only school leaders change an announcement for the whole school", async () => {
  const [record] = (await list("teacher", "announcements")).filter(({ classId }) => !classId);
  const path = `/records/announcements/${record?.id}`;
  const change = { version: 1, reason: "Nowa treść", data: { ...record?.data, title: "Zmiana" } };
  expect((await (await school.as("teacher")).send("PATCH", path, change)).status).toBe(403);
  expect((await (await school.as("director")).send("PATCH", path, change)).status).toBe(200);
});

it("accepts a pupil's safety report, and notifies only the staff in charge", async () => {
  const pupil = await school.as("student");
  const data = { title: "Proszę o rozmowę", category: "OTHER_RISK", content: "Boję się przerw." };
  const { body } = await pupil.post("/records/safety", { data });
  expect(body.status).toBe("OPEN");
  const { notifications } = (await (await school.as("pedagogue")).get("/bootstrap")).body;
  expect(notifications[0]).toMatchObject({
    priority: "URGENT",
    link: `/app/safety?open=${body.id}`,
  });
  const others = (await (await school.as("teacher")).get("/bootstrap")).body.notifications;
  expect(JSON.stringify(others)).not.toContain(body.id);
});
