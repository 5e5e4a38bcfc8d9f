import { randomUUID } from "node:crypto";
import { afterAll, beforeAll, expect, it } from "vitest";
import type {
  ScanResponse,
  SheetDetail,
  SheetResult,
} from "../../../src/teaching/sheets/answerSheet";
import type { SheetSetSummary } from "../../../src/teaching/sheets/sheetSet";
import { demoSheetId } from "../../demo/answerSheets";
import { classIdOf } from "../../demo/ids";
import { openSchool, type Visitor } from "../../testing/openSchool";

const school = openSchool();
afterAll(school.close);

let teacher: Visitor;
let colleague: Visitor;
let parent: Visitor;
beforeAll(async () => {
  teacher = await school.as("teacher");
  colleague = await school.as("joanna.wierszyk");
  parent = await school.as("parent");
});

const classId = classIdOf("5a");
const sets = async (query: string): Promise<SheetSetSummary[]> =>
  (await teacher.get(`/paper/sets?${query}`)).body.items;
const detailOf = async (id: string): Promise<SheetDetail> =>
  (await teacher.get(`/paper/sheets/${id}`)).body;

async function createSheet(title = "Ułamki zwykłe", more = {}) {
  const set = (await sets("source=LIBRARY")).find((one) => one.title === title);
  const source = { kind: "library", id: set?.id, variant: "A", digest: set?.digest, ...more };
  return teacher.post("/paper/sheets", { classId, category: "Sprawdzian", source });
}

/** A form with a photo, different for each name. With other first bytes, the file is no photo. */
function photo(name: string, start = [0xff, 0xd8, 0xff]): FormData {
  const form = new FormData();
  const bytes = new Uint8Array([...start, ...new TextEncoder().encode(name)]);
  form.set("image", new File([bytes], "karta.jpg", { type: "image/jpeg" }));
  return form;
}

it("rejects families", async () => {
  for (const path of ["/paper/sets", "/paper/sheets", `/paper/sheets/${demoSheetId}`]) {
    expect((await parent.get(path)).status).toBe(403);
  }
});

it("tells which sets fit on a sheet, and rejects the others", async () => {
  const library = await sets("source=LIBRARY");
  const refused = library.filter(({ printable }) => !printable).map((set) => set.closedCount);
  // No closed question, one too many, and a question with too many options.
  expect(refused).toEqual(expect.arrayContaining([0, 41, 6]));
  expect(library.some(({ closedCount, printable }) => printable && closedCount === 40)).toBe(true);
  for (const title of ["Powtórka z ułamków przed końcem roku", "Kontynenty i oceany"]) {
    expect((await createSheet(title)).status).toBe(400);
  }
  expect((await sets("source=LIBRARY&grade=8")).length).toBeLessThan(library.length);
  expect((await sets("source=BANK&q=pitagorasa")).length).toBe(4);
  expect((await createSheet("Ułamki zwykłe", { digest: "inny" })).status).toBe(409);
});

it("creates a sheet from a teacher's material, and rejects extra points that are not a number", async () => {
  const { items } = (await teacher.get("/records/materials")).body;
  const material = items.find(
    ({ data, ...record }: { data: { questions: unknown[] }; classId: string }) =>
      data.questions.length > 0 && record.classId === classId,
  );
  const source = { kind: "material", id: material.id, version: material.version };
  const body = { classId, category: "Kartkówka", source };
  const refused = await teacher.post("/paper/sheets", { ...body, extraMaxPoints: null });
  expect([refused.status, refused.body.issues[0].path]).toEqual([400, "extraMaxPoints"]);
  expect((await teacher.post("/paper/sheets", { ...body, extraMaxPoints: 0 })).status).toBe(200);
  const { id } = (await teacher.post("/paper/sheets", { ...body, extraMaxPoints: 6.5 })).body;
  const { sheet } = await detailOf(id);
  expect(sheet).toMatchObject({ structured: false, extraMax: 6.5 });
  expect(sheet.questionCount).toBe(material.data.questions.length);
});

it("prints each part as a PDF, and exports the results as CSV", async () => {
  for (const part of ["all", "sheet", "test"]) {
    const path = `/paper/sheets/${demoSheetId}/pdf?part=${part}&copies=2`;
    expect((await teacher.get(path)).text.slice(0, 5)).toBe("%PDF-");
  }
  const { text } = await teacher.get(`/paper/sheets/${demoSheetId}/results.csv`);
  expect(text.split("\r\n")).toHaveLength(15);
});

/** Everything that the teacher has to decide on a new photo of a sheet. */
const decisions = ({ rows, open }: SheetResult, studentId: string) => ({
  corrections: Object.fromEntries(rows.map(({ row, correct }) => [row, [correct]])),
  openPoints: Object.fromEntries(open.map(({ n, max }) => [n, max])),
  studentId,
});

const gradesOf = async (studentId: string, description: string) =>
  (await teacher.get("/records/grades")).body.items.filter(
    (grade: { studentId: string; data: { description: string } }) =>
      grade.studentId === studentId && grade.data.description === description,
  );

it("adds one grade for a photographed sheet, even if the requests are repeated", async () => {
  const { id } = (await createSheet()).body;
  const scan = async (name: string): Promise<ScanResponse> =>
    (await teacher.post(`/paper/sheets/${id}/scan`, photo(name))).body;
  const first = await scan("pierwsza");
  expect(first).toMatchObject({ duplicate: false, warnings: ["QR_MISSING"] });
  expect(first.preview).toMatch(/^data:image\/jpeg;base64,/);
  expect(first.result.rows.every(({ state }) => state === "UNCERTAIN")).toBe(true);
  const again = await scan("pierwsza");
  expect([again.duplicate, again.result.id]).toEqual([true, first.result.id]);
  const second = await scan("druga");
  expect(second.duplicate).toBe(false);
  expect((await teacher.post(`/paper/sheets/${id}/scan`, photo("tekst", []))).status).toBe(400);

  const { roster } = await detailOf(id);
  const studentId = roster[3]?.id ?? "";
  const path = `/paper/results/${first.result.id}`;
  const corrections = { version: first.result.version, ...decisions(first.result, studentId) };
  const description = "Karta odpowiedzi: próba";
  const grade = {
    studentId,
    value: "6",
    weight: 3,
    category: "Sprawdzian",
    day: "2026-10-05",
    description,
    confirm: true,
    requestId: randomUUID(),
  };
  const early = await teacher.post(`${path}/grade`, { ...grade, version: first.result.version });
  expect([early.status, early.body.code]).toEqual([409, "UNSETTLED"]);

  // Repeat both requests, as after two lost responses.
  for (const _attempt of [1, 2]) {
    const { result } = (await teacher.send("PATCH", path, corrections)).body;
    expect(result).toMatchObject({ score: 20, percent: 100, suggestedGrade: "6", studentId });
    const saved = await teacher.post(`${path}/grade`, { ...grade, version: result.version });
    expect(saved.status).toBe(200);
  }
  expect(await gradesOf(studentId, description)).toHaveLength(1);

  const other = { ...corrections, corrections: { 1: [] } };
  expect((await teacher.send("PATCH", path, other)).body.code).toBe("ALREADY_GRADED");
  const next = { ...grade, requestId: randomUUID(), version: 99 };
  expect((await teacher.post(`${path}/grade`, next)).body.code).toBe("ALREADY_GRADED");

  // Another photo of the same paper can't be graded until the first grade is deleted.
  const secondPath = `/paper/results/${second.result.id}`;
  await teacher.send("PATCH", secondPath, { ...corrections, version: 1 });
  const gradeSecondPhoto = () => teacher.post(`${secondPath}/grade`, { ...next, version: 2 });
  const refused = await gradeSecondPhoto();
  expect([refused.status, refused.body.issues[0].path]).toEqual([400, "studentId"]);
  const [wrong] = await gradesOf(studentId, description);
  await teacher.send("DELETE", `/records/grades/${wrong.id}`, { version: 1, reason: "Pomyłka" });
  const { results } = await detailOf(id);
  expect(results.find((result) => result.id === first.result.id)?.status).toBe("DRAFT");
  expect((await gradeSecondPhoto()).status).toBe(200);
});

it("lets only the author and leaders grade, and rejects outdated corrections", async () => {
  const { id } = (await createSheet()).body;
  const { result } = (await teacher.post(`/paper/sheets/${id}/scan`, photo("obca"))).body;
  const path = `/paper/results/${result.id}`;
  const seen = await colleague.get(`/paper/sheets/${id}`);
  expect(seen.body.canGrade).toBe(false);
  expect((await colleague.post(`${path}/grade`)).status).toBe(403);

  const change = (version: number, points: number) =>
    teacher.send("PATCH", path, { version, openPoints: { 13: points } });
  expect((await change(1, 2.5)).status).toBe(200);
  expect((await change(1, 3)).status).toBe(409);
  expect((await change(1, 2.5)).body.result.version).toBe(2);
  expect((await change(2, 5)).status).toBe(400);
});
