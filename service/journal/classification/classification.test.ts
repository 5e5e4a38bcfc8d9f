import { createHash, randomUUID } from "node:crypto";
import { afterAll, beforeAll, describe, expect, it } from "vitest";
import type { Bootstrap } from "../../../src/core/school/bootstrap";
import type {
  ClassificationStatement,
  GradingMode,
} from "../../../src/journal/classification/classificationStatement";
import { demoFamilies } from "../../demo/families";
import { classIdOf, staffIdOf } from "../../demo/ids";
import { openSchool, type Visitor } from "../../testing/openSchool";

const school = openSchool();
afterAll(school.close);

const [family] = demoFamilies;
const child = family?.children[0] ?? { id: "", name: "" };
const classId = classIdOf("5a");

let head: Visitor;
let teacher: Visitor;
let parent: Visitor;
let year: string;

beforeAll(async () => {
  [head, teacher, parent] = await Promise.all([
    school.as("director"),
    school.as("teacher"),
    school.as("parent"),
  ]);
  const { school: own }: Bootstrap = (await head.get("/bootstrap")).body;
  year = own.settings.year;
});

const subject = (name = "Matematyka", mode: GradingMode = "NUMERIC", by = "teacher") => ({
  id: randomUUID(),
  name,
  mode,
  teacherId: staffIdOf(by),
});

const newStatement = (change: object = {}) => ({
  classId,
  title: "Klasyfikacja 5a",
  year,
  type: "MIDYEAR",
  from: `${year.slice(0, 4)}-09-01`,
  to: `${year.slice(5)}-01-31`,
  subjects: [subject()],
  requestId: randomUUID(),
  ...change,
});

async function create(change: object = {}): Promise<string> {
  const { status, body } = await head.post("/classification", newStatement(change));
  if (status !== 200) throw new Error(body.error);
  return body.id;
}

const read = async (person: Visitor, id: string): Promise<ClassificationStatement> =>
  (await person.get(`/classification/${id}`)).body;

async function write(id: string, change: object = {}, by = teacher) {
  const { version, subjects } = await read(head, id);
  return by.send("PUT", `/classification/${id}/entry`, {
    periodVersion: version,
    version: 0,
    studentId: child.id,
    subjectId: subjects[0]?.id,
    result: "GRADE",
    value: "4",
    description: "",
    confirmed: true,
    requestId: randomUUID(),
    ...change,
  });
}

async function fill(id: string): Promise<void> {
  const { roster } = await read(head, id);
  for (const pupil of roster) await write(id, { studentId: pupil.id });
}

async function decide(id: string, status: string, change: object = {}) {
  const { version } = await read(head, id);
  return head.post(`/classification/${id}/decision`, {
    version,
    status,
    reason: "Rada pedagogiczna",
    councilReference: status === "PUBLISHED" ? "Uchwała 3" : "",
    requestId: randomUUID(),
    ...change,
  });
}

const titles = async (person: Visitor): Promise<string[]> =>
  (await person.get("/notifications")).body.items.map(({ title }: { title: string }) => title);

describe("a classification statement", () => {
  it("is published once all grades are confirmed, and later changes don't affect that publication", async () => {
    const id = await create();
    const { roster, missing, canManage } = await read(head, id);
    expect([missing, canManage]).toEqual([roster.length, true]);
    expect((await parent.get(`/classification/${id}`)).status).toBe(404);

    await write(id, { confirmed: false });
    expect((await read(teacher, id)).missing, "an unconfirmed grade counts as missing").toBe(
      roster.length,
    );
    expect((await decide(id, "REVIEW")).body.code).toBe("INCOMPLETE");
    for (const pupil of roster) {
      await write(id, { studentId: pupil.id, version: pupil.id === child.id ? 1 : 0 });
    }
    expect((await titles(head))[0]).toBe("Komplet potwierdzonych ocen");
    expect((await decide(id, "PUBLISHED")).body.code, "the review can't be skipped").toBe(
      "TRANSITION",
    );
    expect((await decide(id, "REVIEW")).status).toBe(200);
    expect((await write(id, { version: 2, value: "1" })).body.code).toBe("SHEET_LOCKED");
    expect((await decide(id, "PUBLISHED")).status).toBe(200);

    const published = await read(parent, id);
    expect(published).toMatchObject({ subjects: [], roster: [], entries: [], canManage: false });
    expect(published.publications).toHaveLength(1);
    expect((await titles(parent))[0]).toBe("Antoni: wyniki klasyfikacji");

    await decide(id, "DRAFT");
    expect((await write(id, { version: 2, value: "5" })).status).toBe(200);
    expect((await read(parent, id)).publications).toEqual(published.publications);
    await decide(id, "REVIEW");
    await decide(id, "PUBLISHED");
    const { publications } = await read(parent, id);
    const grades = publications.map(({ sequence, snapshot: { students } }) => [
      sequence,
      students[0]?.subjects[0]?.value,
    ]);
    expect(grades).toEqual([
      [2, "5"],
      [1, "4"],
    ]);
    expect(publications[1]).toEqual(published.publications[0]);
  });

  it("gives each user a file with the pupils that they may see, and its digest", async () => {
    const id = await create();
    await fill(id);
    await decide(id, "REVIEW");
    await decide(id, "PUBLISHED");
    const digests = new Set<string>();
    const neighbour = await school.as("marcin.borowka");
    for (const [person, pupils] of [
      [parent, [child.name]],
      [neighbour, ["Maria Borówka"]],
      [teacher, (await read(head, id)).roster.map(({ name }) => name)],
    ] as const) {
      const [publication] = (await read(person, id)).publications;
      const path = `/classification/${id}/publications/${publication?.id}.json`;
      const { text, body } = await person.get(path);
      expect(createHash("sha256").update(text).digest("hex")).toBe(publication?.sha256);
      expect(body).toEqual(publication?.snapshot);
      expect(body.students.map(({ name }: { name: string }) => name)).toEqual(pupils);
      digests.add(publication?.sha256 ?? "");
    }
    expect(digests.size).toBe(3);

    const [publication] = (await read(head, id)).publications;
    const path = `/classification/${id}/publications/${publication?.id}.json`;
    // A parent and a teacher of other classes.
    for (const name of ["karolina.poziomka", "igor.magnesik"]) {
      const stranger = await school.as(name);
      expect((await stranger.get(path)).status, name).toBe(404);
      const listed = (await stranger.get("/classification")).body.items;
      expect(listed.map((item: { id: string }) => item.id)).not.toContain(id);
    }
  });

  it("needs new confirmations when its subjects or pupils change", async () => {
    const id = await create();
    await fill(id);
    const { version, subjects, roster } = await read(head, id);
    const configure = (change: object) =>
      head.send("PUT", `/classification/${id}/configuration`, {
        version,
        subjects,
        refreshRoster: false,
        reason: "Nowy przydział",
        ...change,
      });
    await configure({ refreshRoster: true });
    expect(await read(head, id), "the same pupils don't count as a change").toMatchObject({
      missing: 0,
      version,
    });

    const { people } = school.store;
    people.leaveClass(classId, child.id);
    await configure({ refreshRoster: true });
    const smaller = await read(head, id);
    expect(smaller.roster).toHaveLength(roster.length - 1);
    expect(smaller.missing).toBe(roster.length - 1);
    expect(smaller.entries).toHaveLength(roster.length - 1);
    expect((await titles(teacher))[0]).toBe("Potwierdź oceny ponownie");
    expect((await configure({})).body.code).toBe("CONFLICT");
    people.joinClass(classId, child.id);
  });

  it("is created once if the request is repeated", async () => {
    const body = newStatement({ title: "Raz" });
    const [first, again] = [
      await head.post("/classification", body),
      await head.post("/classification", body),
    ];
    expect(again.body).toEqual(first.body);
    const { items } = (await head.get("/classification")).body;
    expect(items.filter(({ title }: { title: string }) => title === "Raz")).toHaveLength(1);
  });

  it.each<[string, object, string]>([
    ["years that are not consecutive", { year: "2026/2028" }, "year"],
    [
      "another year than its class",
      { year: "2036/2037", from: "2036-09-01", to: "2037-01-31" },
      "year",
    ],
    ["a period before the year", { from: "2020-08-31" }, "from"],
    ["a period after the year", { to: "2099-09-01" }, "to"],
    ["no subject", { subjects: [] }, "subjects"],
    ["a subject twice", { subjects: [subject("Łacina"), subject("łacina ")] }, "subjects.1.name"],
    [
      "a teacher of other classes",
      { subjects: [subject("Fizyka", "NUMERIC", "igor.magnesik")] },
      "subjects.0.teacherId",
    ],
    ["a blank title", { title: "  " }, "title"],
    ["an unknown field", { status: "PUBLISHED" }, "status"],
  ])("is rejected with %s", async (_what, change, path) => {
    const { status, body } = await head.post("/classification", newStatement(change));
    expect([status, body.issues?.[0]?.path]).toEqual([400, path]);
  });

  it("can be created and changed only by school leaders", async () => {
    const id = await create();
    for (const person of [teacher, parent]) {
      expect((await person.post("/classification", newStatement())).status).toBe(403);
      expect((await person.post(`/classification/${id}/decision`, {})).status).toBe(403);
      expect((await person.send("PUT", `/classification/${id}/configuration`, {})).status).toBe(
        403,
      );
    }
    expect(await read(teacher, id)).toMatchObject({ canManage: false });
    expect((await decide(id, "REVIEW", { version: 9 })).body.code).toBe("CONFLICT");
  });
});

describe("an entry", () => {
  const description = "Czyta płynnie i chętnie.";

  it.each<[string, GradingMode, object, string | undefined]>([
    ["a whole grade", "NUMERIC", { value: "6" }, undefined],
    ["a grade with a plus", "NUMERIC", { value: "4+" }, "value"],
    ["no grade", "NUMERIC", { value: "" }, "value"],
    ["a behaviour grade", "BEHAVIOUR", { value: "wzorowe" }, undefined],
    ["a number for behaviour", "BEHAVIOUR", { value: "5" }, "value"],
    ["a description", "DESCRIPTIVE", { value: "", description }, undefined],
    [
      "a description that is too short",
      "DESCRIPTIVE",
      { value: "", description: "Dobrze" },
      "description",
    ],
    ["an exemption", "NUMERIC", { result: "EXEMPT", value: "", description }, undefined],
    ["an exemption without a reason", "NUMERIC", { result: "EXEMPT", value: "" }, "description"],
    ["an exemption with a grade", "NUMERIC", { result: "EXEMPT", description }, "value"],
  ])("is checked by the grading mode of its subject: %s", async (_what, mode, change, path) => {
    const id = await create({ subjects: [subject("Przedmiot", mode)] });
    const { status, body } = await write(id, change);
    expect([status, body.issues?.[0]?.path]).toEqual([path ? 400 : 200, path]);
  });

  it("can be written only by the subject's teacher, and can't overwrite a newer version", async () => {
    const id = await create();
    expect((await write(id, {}, head)).status, "not even by the head").toBe(403);
    expect((await write(id)).status).toBe(200);
    expect((await write(id)).body.code).toBe("CONFLICT");
    expect((await write(id, { version: 1, periodVersion: 2 })).body.code).toBe("CONFLICT");
    expect((await write(id, { studentId: randomUUID() })).status).toBe(404);
  });
});
