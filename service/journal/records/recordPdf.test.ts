import { afterAll, expect, it } from "vitest";
import type { SchoolRecord } from "../../../src/journal/records/schoolRecord";
import { openSchool } from "../../testing/openSchool";

const school = openSchool();
afterAll(school.close);

it("prints a material for its readers and the answer key only for teachers", async () => {
  const teacher = await school.as("teacher");
  const parent = await school.as("parent");
  const material: SchoolRecord = (await parent.get("/records/materials")).body.items[0];
  const path = `/export/record/${material.id}.pdf`;

  for (const [reader, address, status] of [
    [teacher, path, 200],
    [teacher, `${path}?key=1`, 200],
    [parent, path, 200],
    [parent, `${path}?key=1`, 403],
    [parent, "/export/record/missing.pdf", 404],
    [teacher, path.replace(".pdf", ".html"), 404],
  ] as const) {
    const response = await reader.get(address);
    expect(response.status, address).toBe(status);
    const type = status === 200 ? "application/pdf" : "application/json";
    expect(response.headers.get("Content-Type")).toContain(type);
  }

  const { classId, data } = (await teacher.get("/records/materials")).body.items[0];
  const print = async (content: string) => {
    const body = { classId, data: { ...data, content } };
    const { id } = (await teacher.post("/records/materials", body)).body;
    return teacher.get(`/export/record/${id}.pdf`);
  };
  // A very long word, which takes pdfkit minutes unless the server adds places to break it.
  expect((await print("a".repeat(30_000))).status).toBe(200);
  // Signs that the usual font lacks.
  expect((await print("Jeśli α ∥ β, to…")).text).toContain("DejaVuSans");

  const archive = { version: material.version, reason: "Nieaktualny" };
  await teacher.send("DELETE", `/records/materials/${material.id}`, archive);
  expect((await parent.get(path)).status).toBe(404);
});
