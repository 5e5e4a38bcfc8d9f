import { createHash, randomUUID } from "node:crypto";
import { afterAll, beforeAll, describe, expect, it, vi } from "vitest";
import type { Bootstrap } from "../../../src/core/school/bootstrap";
import type { PromotionChoice, SchoolYearCycle } from "../../../src/journal/year/schoolYear";
import { demoFamilies } from "../../demo/families";
import { classIdOf, demoSchoolId, staffIdOf } from "../../demo/ids";
import { openSchool, type Visitor } from "../../testing/openSchool";
import { publishAnnualResults } from "../../testing/publishAnnualResults";
import { publicationsIn, statementsIn } from "../classification/statementStore";
import { yearsIn } from "./yearStore";

const school = openSchool();
afterAll(school.close);

const [family] = demoFamilies;
const [child = { id: "", name: "" }, sibling = child] = family?.children ?? [];
const reason = "Uchwała rady pedagogicznej z czerwca";

let head: Visitor;
let teacher: Visitor;
let parent: Visitor;
let year: string;
let path: string;

beforeAll(async () => {
  [head, teacher, parent] = await Promise.all([
    school.as("director"),
    school.as("teacher"),
    school.as("parent"),
  ]);
  const { school: ownSchool }: Bootstrap = (await head.get("/bootstrap")).body;
  year = ownSchool.settings.year;
  const { items } = (await head.get("/school-years")).body;
  const id =
    items.find((item: { year: string }) => item.year === year)?.id ??
    (await head.post("/school-years", { year })).body.id;
  path = `/school-years/${id}`;
});

const readYear = async (): Promise<SchoolYearCycle> => (await head.get(path)).body;

async function decide(studentId: string, decision: PromotionChoice, change: object = {}) {
  const { version: cycleVersion, decisions } = await readYear();
  const version = decisions.find((one) => one.studentId === studentId)?.version ?? 0;
  const body = { cycleVersion, version, studentId, decision, reason, ...change };
  return head.send("PUT", `${path}/decision`, body);
}

async function postToYear(name: string, change: object = {}) {
  const { version } = await readYear();
  return head.post(`${path}/${name}`, { version, reason, ...change });
}

const close = (change: object = {}) =>
  postToYear("close", { councilReference: "Uchwała 9", acknowledge: true, ...change });

const titles = async (person: Visitor): Promise<string[]> =>
  (await person.get("/notifications")).body.items.map(({ title }: { title: string }) => title);

describe("a school year", () => {
  it("can't be closed until each class has complete published results", async () => {
    const before = await readYear();
    expect(before).toMatchObject({ ready: false, missingDecisions: before.students.length });
    expect((await close()).body.code).toBe("INCOMPLETE");

    publishAnnualResults(school.store);
    const { classes } = await readYear();
    expect(classes.map(({ issue }) => issue)).toEqual(classes.map(() => "Publikacja do wyboru"));
    const [first, second] = classes;
    const choose = async (classId?: string, periodId?: string) =>
      head.send("PUT", `${path}/classification`, {
        version: (await readYear()).version,
        classId,
        periodId,
        reason,
      });
    expect(
      (await choose(first?.id, second?.choices[0]?.id)).status,
      "a statement of another class",
    ).toBe(400);
    for (const { id, choices } of classes) await choose(id, choices[0]?.id);
    expect((await readYear()).classes.every(({ ready }) => ready)).toBe(true);

    // A pupil who joined after the publication is not in it.
    const { people } = school.store;
    const newcomer = { id: randomUUID(), name: "Nowy Uczeń", email: "" };
    const [anyPupil] = people.usersOf(demoSchoolId).filter(({ role }) => role === "STUDENT");
    if (anyPupil) people.saveUser({ ...anyPupil, ...newcomer });
    people.joinClass(first?.id ?? "", newcomer.id);
    expect((await readYear()).classes[0]).toMatchObject({
      ready: false,
      issue: "Publikacja bez całej klasy",
    });
    people.leaveClass(first?.id ?? "", newcomer.id);
  });

  it("rejects outdated decisions, and needs new ones when results change", async () => {
    expect((await decide(child.id, "DEFERRED")).status).toBe(200);
    expect((await decide(child.id, "PROMOTED", { version: 0 })).body.code).toBe("CONFLICT");
    expect((await decide(child.id, "PROMOTED", { reason: "krótko" })).status).toBe(400);
    expect((await decide(randomUUID(), "PROMOTED")).status).toBe(404);
    expect((await decide(child.id, "PROMOTED")).status).toBe(200);
    const savedDecision = async () =>
      (await readYear()).decisions.find(({ studentId }) => studentId === child.id);
    expect(await savedDecision()).toMatchObject({
      decision: "PROMOTED",
      confirmed: true,
      version: 2,
    });

    const statement = statementsIn(school.store)
      .list(demoSchoolId)
      .find(({ data }) => data.type === "ANNUAL" && data.year === year && data.className === "5a");
    const publications = publicationsIn(school.store);
    const [published] = publications.list(demoSchoolId, statement?.id);
    if (!statement || !published) throw new Error("no annual results");
    const corrected = structuredClone(published.data);
    const grade = corrected.students.find(({ id }) => id === child.id)?.subjects[0];
    if (grade) grade.value = "5";
    publications.add(demoSchoolId, statement.id, { ...corrected, sequence: 2 });
    expect(await savedDecision()).toMatchObject({ confirmed: false });
    await decide(child.id, "PROMOTED");
    expect(await savedDecision()).toMatchObject({ confirmed: true });
  });

  it("archives its data with a digest when it is closed, and locks its journal and final grades", async () => {
    for (const { id } of (await readYear()).students) {
      if (id !== child.id) await decide(id, id === sibling.id ? "REPEAT" : "PROMOTED");
    }
    expect(await readYear()).toMatchObject({ ready: true, missingDecisions: 0 });
    expect((await close({ acknowledge: false })).status).toBe(400);
    expect((await close({ version: 1 })).body.code).toBe("CONFLICT");
    const [note] = (await teacher.get("/records/notes")).body.items;
    const { records } = school.store;
    const { partsWithArchived } = records;
    let lateChange: ReturnType<typeof teacher.send> | undefined;
    vi.spyOn(records, "partsWithArchived").mockImplementationOnce((...list) => {
      lateChange = teacher.send("PATCH", `/records/notes/${note.id}`, { ...note, reason });
      return partsWithArchived(...list);
    });
    expect((await close()).status).toBe(200);
    expect((await lateChange)?.body.code, "the archive would miss it").toMatch(/^YEAR_CLOS/);
    expect((await titles(parent))[0]).toBe("Alicja: informacja roczna do pobrania");

    const [archive] = (await readYear()).archives;
    const { text, body } = await head.get(`${path}/archives/${archive?.id}.json`);
    expect(createHash("sha256").update(text).digest("hex")).toBe(archive?.sha256);
    expect(body).toMatchObject({ year, sequence: 1, councilReference: "Uchwała 9", previous: "" });
    expect(body.decisions).toHaveLength((await readYear()).students.length);
    expect(body.journal.attendance.length).toBeGreaterThan(100);
    expect((await teacher.get(`${path}/archives/${archive?.id}.json`)).status).toBe(403);

    const [grade] = (await teacher.get("/records/grades")).body.items;
    const refused = await Promise.all([
      teacher.send("PATCH", `/records/grades/${grade.id}`, { ...grade, reason }),
      teacher.post("/records/grades", {
        classId: classIdOf("5a"),
        studentId: child.id,
        data: { ...grade.data, improvesGradeId: undefined },
      }),
      parent.post("/records/excuses", {
        classId: classIdOf("5a"),
        studentId: child.id,
        data: { from: "2026-10-01", to: "2026-10-01", reason: "Choroba dziecka" },
      }),
      ...statementsIn(school.store)
        .list(demoSchoolId)
        .filter(({ data }) => data.year === year && data.status === "PUBLISHED")
        .map(({ id, version }) =>
          head.post(`/classification/${id}/decision`, { version, status: "DRAFT", reason }),
        ),
    ]);
    expect(refused.map(({ body }) => body.code)).toEqual(refused.map(() => "YEAR_CLOSED"));
    expect((await decide(child.id, "REPEAT")).body.code).toBe("YEAR_CLOSED");
  });

  it("registers each document number once, and shows documents only to the pupil's family", async () => {
    const certificate = {
      studentId: child.id,
      number: "SP/412",
      templateReference: "MEN-I/14",
      issueDate: "2027-06-25",
      externalDocumentReference: "Księga, poz. 412",
      signedExternally: true,
    };
    expect((await postToYear("certificates", certificate)).status).toBe(200);
    const [notice] = (await parent.get("/notifications")).body.items;
    expect(notice.link).toBe(`/app/school-years?year=${path.split("/").at(-1)}`);
    const again = { ...certificate, studentId: sibling.id, number: "sp/412" };
    expect((await postToYear("certificates", again)).body.issues[0].path).toBe("number");

    const [registered] = (await parent.get(`${path}/my-documents`)).body.items;
    expect(registered).toMatchObject({ number: "SP/412", status: "ISSUED" });
    const otherParent = await school.as("marcin.borowka");
    expect((await otherParent.get(`${path}/my-documents`)).body.items).toEqual([]);

    const voiding = { version: registered.version, reason: "Błędna data urodzenia na druku" };
    const address = `${path}/certificates/${registered.id}/void`;
    expect((await parent.post(address, voiding)).status).toBe(403);
    expect((await head.post(address, voiding)).status).toBe(200);
    expect((await head.post(address, voiding)).body.code).toBe("CONFLICT");
    const [voided] = (await parent.get(`${path}/my-documents`)).body.items;
    expect(voided.status).toBe("VOIDED");
  });

  it("gives a family only the reports of its own children", async () => {
    const report = await parent.get(`${path}/students/${child.id}.pdf`);
    expect([report.status, report.text.slice(0, 5)]).toEqual([200, "%PDF-"]);
    const other = demoFamilies[1]?.children[0]?.id;
    expect((await parent.get(`${path}/students/${other}.pdf`)).status).toBe(404);
    expect((await teacher.get(`${path}/students/${child.id}.pdf`)).status).toBe(403);
  });

  it("creates next year's classes, with each pupil in only one of them", async () => {
    const first = Number(year.slice(5));
    const nextYear = `${first}/${first + 1}`;
    const plan = (name: string, students: string[], change: object = {}) => ({
      key: randomUUID(),
      name,
      grade: 6,
      teacherId: staffIdOf("teacher"),
      students,
      ...change,
    });
    const rollOver = (classes: object[], change: object = {}) =>
      postToYear("rollover", {
        nextYear,
        classes,
        activateYear: false,
        acknowledge: true,
        ...change,
      });
    const otherPupil = (await readYear()).students.find(
      ({ id }) => id !== child.id && id !== sibling.id,
    )?.id;

    for (const [classes, change, issue] of [
      [[plan("6a", [child.id]), plan("6b", [child.id])], {}, "classes.1.students"],
      [[plan("6a", []), plan("6a", [])], {}, "classes.1.name"],
      [[plan("6a", [randomUUID()])], {}, "classes.0.students"],
      [[plan("6a", [], { teacherId: staffIdOf("instructor") })], {}, "classes.0.teacherId"],
      [[plan("6a", [])], { nextYear: year }, "nextYear"],
    ] as const) {
      expect((await rollOver([...classes], change)).body.issues?.[0].path).toBe(issue);
    }
    const years = yearsIn(school.store);
    const closed = { year: nextYear, status: "CLOSED" as const, statements: {}, steps: [] };
    const { id } = years.add(demoSchoolId, "", closed);
    expect((await rollOver([plan("6a", [])])).body.code, "the next year is closed").toBe(
      "YEAR_CLOSED",
    );
    years.remove(demoSchoolId, id);

    expect((await rollOver([plan("6a", [child.id]), plan("5a", [sibling.id])])).status).toBe(200);
    const readBootstrap = async (): Promise<Bootstrap> => (await parent.get("/bootstrap")).body;
    const { classes, school: ownSchool, children } = await readBootstrap();
    expect(ownSchool.settings.year).toBe(year);
    expect(classes.map(({ name }) => name)).toEqual(
      expect.arrayContaining(["5a", `6a · ${nextYear}`, `5a · ${nextYear}`]),
    );
    const { classIds = [] } = children.find(({ id }) => id === child.id) ?? {};
    expect(classIds, "the current year's class comes first").toEqual([
      classIdOf("5a"),
      expect.any(String),
    ]);
    expect((await titles(teacher))[0]).toBe("Wychowawstwo klasy 5a");

    const later = await rollOver([plan("6c", [child.id])]);
    expect(later.body.issues[0].path, "the pupil already has a class").toBe("classes.0.students");
    const active = await rollOver([plan("6c", otherPupil ? [otherPupil] : [])], {
      activateYear: true,
    });
    expect(active.status).toBe(200);
    const after = await readBootstrap();
    expect(after.school.settings.year).toBe(nextYear);
    expect(after.classes[0]?.name).toBe("5a");
  });

  it("keeps its data when it is reopened, and adds another archive when it is closed again", async () => {
    const before = await readYear();
    expect((await postToYear("reopen", { reason: "Błędna ocena" })).status).toBe(400);
    expect((await postToYear("reopen", { reason: `${reason} 2027` })).status).toBe(200);
    // A pupil has left the school over the summer.
    const { people } = school.store;
    const leaver = people.user(sibling.id);
    if (leaver) people.saveUser({ ...leaver, active: false });
    const open = await readYear();
    expect(open).toMatchObject({ status: "OPEN", ready: true, archives: before.archives });
    expect(open.students).toHaveLength(before.students.length);
    expect((await close()).status).toBe(200);
    const { archives } = await readYear();
    expect(archives.map(({ sequence }) => sequence)).toEqual([2, 1]);
    const { body } = await head.get(`${path}/archives/${archives[0]?.id}.json`);
    expect(body.previous).toBe(archives[1]?.sha256);
  });

  it("can be managed only by school leaders", async () => {
    for (const person of [teacher, parent]) {
      expect((await person.get(path)).status).toBe(403);
      for (const name of ["close", "reopen", "certificates", "rollover"]) {
        expect((await person.post(`${path}/${name}`, {})).status).toBe(403);
      }
      expect((await person.post("/school-years", { year: "2040/2041" })).status).toBe(403);
    }
    expect((await head.post("/school-years", { year })).body.issues[0].path).toBe("year");
    expect((await head.post("/school-years", { year: "2040/2042" })).status).toBe(400);
  });
});
