import { randomUUID } from "node:crypto";
import { afterAll, beforeAll, describe, expect, it } from "vitest";
import type { Bootstrap } from "../../src/core/school/bootstrap";
import type { PredictedGrade } from "../../src/journal/grades/predictedGrades";
import { demoSchoolId, staffIdOf } from "../demo/ids";
import { openSchool, type Visitor } from "../testing/openSchool";

const school = openSchool();
afterAll(school.close);

let teacher: Visitor;
let parent: Visitor;
let pupil: Visitor;
/** A predicted grade for the demo parent's child, who is in the demo teacher's class. */
let grade: Record<string, string>;

beforeAll(async () => {
  [teacher, parent, pupil] = await Promise.all([
    school.as("teacher"),
    school.as("parent"),
    school.as("student"),
  ]);
  const { user }: Bootstrap = (await pupil.get("/bootstrap")).body;
  grade = {
    classId: user.classIds[0] ?? "",
    studentId: user.id,
    period: "ANNUAL",
    subject: "Historia",
    value: "3",
    comment: "",
    deadline: "",
  };
});

async function seenBy(person: Visitor): Promise<PredictedGrade | undefined> {
  const { items }: { items: PredictedGrade[] } = (await person.get("/proposed-grades")).body;
  return items.find(
    ({ studentId, subject, period }) =>
      studentId === grade.studentId && subject === "Historia" && period === "ANNUAL",
  );
}

const publish = (change: object = {}) =>
  teacher.post("/proposed-grades", { ...grade, ...change, requestId: randomUUID() });

const statusOf = async (response: Promise<{ status: number }>) => (await response).status;

describe("a predicted grade", () => {
  it("reaches the family, is confirmed, and loses the confirmation when it changes", async () => {
    expect(await statusOf(publish())).toBe(200);
    const published = await seenBy(parent);
    expect(published).toMatchObject({ value: "3", acknowledgedByMe: false, version: 1 });

    const confirm = (version?: number) =>
      parent.post(`/proposed-grades/${published?.id}/acknowledge`, { version });
    expect(await statusOf(confirm(1))).toBe(200);
    expect(await statusOf(confirm(1))).toBe(200);
    expect(await seenBy(parent)).toMatchObject({ acknowledgedByMe: true });
    expect((await seenBy(teacher))?.acknowledgements).toHaveLength(1);

    // Publishing the same grade again changes nothing. Another value replaces the first.
    await publish();
    expect((await seenBy(teacher))?.acknowledgements).toHaveLength(1);
    await publish({ value: "4" });
    expect(await seenBy(teacher)).toMatchObject({
      id: published?.id,
      value: "4",
      acknowledgements: [],
    });
    expect(await statusOf(confirm(1)), "an outdated version can't be confirmed").toBe(409);

    const inbox: Bootstrap = (await parent.get("/bootstrap")).body;
    expect(inbox.notifications.slice(0, 2).map(({ title }) => title)).toEqual([
      "Antoni: zmieniona ocena przewidywana: 4",
      "Antoni: ocena przewidywana: 3",
    ]);
  });

  it("is replaced after a change of class, but never by the next year's", async () => {
    const { people } = school.store;
    const teacherId = staffIdOf("teacher");
    const joinNewClass = (name: string, year: string) => {
      const id = randomUUID();
      people.saveClass({ id, schoolId: demoSchoolId, name, grade: 6, teacherId, year });
      for (const member of [teacherId, grade.studentId ?? ""]) people.joinClass(id, member);
      return id;
    };
    const year = people.schoolClass(grade.classId ?? "")?.year ?? "";
    await publish({ subject: "Etyka", value: "2" });
    await publish({ subject: "Etyka", value: "3", classId: joinNewClass("6x", year) });
    await publish({ subject: "Etyka", value: "4", classId: joinNewClass("7x", "2099/2100") });
    const { items }: { items: PredictedGrade[] } = (await parent.get("/proposed-grades")).body;
    const values = items.flatMap(({ subject, value }) => (subject === "Etyka" ? [value] : []));
    expect(values).toEqual(["4", "3"]);
  });

  it("is hidden from the family once it is withdrawn, which needs a reason", async () => {
    await publish({ value: "5" });
    const { id, version = 0 } = (await seenBy(teacher)) ?? {};
    const withdraw = (body: object) => teacher.post(`/proposed-grades/${id}/withdraw`, body);
    expect(await statusOf(withdraw({ version, reason: "ups" }))).toBe(400);
    expect(await statusOf(withdraw({ version: version - 1, reason: "Pomyłka ucznia" }))).toBe(409);
    expect(await statusOf(withdraw({ version, reason: "Pomyłka ucznia" }))).toBe(200);
    expect(await seenBy(parent)).toBeUndefined();
    expect(await seenBy(teacher)).toMatchObject({ status: "WITHDRAWN" });
    const late = parent.post(`/proposed-grades/${id}/acknowledge`, { version: version + 1 });
    expect(await statusOf(late)).toBe(404);
  });

  it.each([
    ["a number as a behaviour grade", { subject: "Zachowanie", value: "5" }, "value"],
    ["a grade with a plus", { value: "4+" }, "value"],
    ["a day that does not exist", { deadline: "2026-02-30" }, "deadline"],
    ["an unknown pupil", { studentId: randomUUID() }, "studentId"],
    ["an unknown class", { classId: randomUUID() }, "classId"],
    ["an unknown field", { status: "PUBLISHED" }, "status"],
  ])("is rejected: %s", async (_why, change, path) => {
    const { status, body } = await publish(change);
    expect([status, body.issues?.[0]?.path]).toEqual([400, path]);
  });

  it("can be entered only by teaching staff, and confirmed only by the pupil's own parents", async () => {
    await publish({ value: "6" });
    const { id, version } = (await seenBy(teacher)) ?? {};
    for (const person of [parent, pupil, await school.as("pedagogue")]) {
      expect(await statusOf(person.post("/proposed-grades", grade))).toBe(403);
      expect(await statusOf(person.post(`/proposed-grades/${id}/withdraw`, {}))).toBe(403);
    }
    const confirm = (person: Visitor) =>
      statusOf(person.post(`/proposed-grades/${id}/acknowledge`, { version }));
    expect(await confirm(pupil)).toBe(403);
    const otherParent = await school.as("marcin.borowka");
    expect(await confirm(otherParent)).toBe(404);
    expect(await seenBy(otherParent)).toBeUndefined();
    expect(await seenBy(pupil)).toMatchObject({ value: "6" });
  });
});
