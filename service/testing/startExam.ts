import type { Visitor } from "./openSchool";

/** Creates a material for a class and starts an online exam with it. Returns the exam's path. */
export async function startExam(teacher: Visitor, classId: string): Promise<string> {
  const send = async (path: string, body: object) => {
    const response = await teacher.post(path, body);
    if (response.status !== 200) throw new Error(`${path}: ${response.text}`);
    return response.body;
  };
  const question = {
    id: "1",
    prompt: "Ile to 1/2 + 1/2?",
    options: ["1", "2"],
    correct: 0,
    explanation: "Dwie połowy to całość.",
    points: 1,
  };
  const data = {
    title: "Ułamki",
    subject: "Matematyka",
    type: "Sprawdzian",
    level: "Standard",
    content: "Wybierz odpowiedź.",
    questions: [question],
  };
  const { id: materialId } = await send("/records/materials", { classId, data });
  const path = `/records/materials/${materialId}/transition`;
  await send(path, { version: 1, status: "REVIEW" });
  await send(path, { version: 2, status: "APPROVED" });
  const exam = await send("/exams", {
    materialId,
    materialVersion: 3,
    title: "Ułamki",
    opensAt: new Date(Date.now() - 60_000).toISOString(),
    closesAt: new Date(Date.now() + 3_600_000).toISOString(),
    duration: 10,
  });
  return `/exams/${exam.id}`;
}
