/*
 * Checks the secrecy of exam questions twice: first the rule alone, with fixed times, then its
 * effect on the material list, search, quiz page and PDF export that a pupil and a parent request.
 * The second test plans a real exam and takes it through opening, closing and release, so its
 * steps build on each other.
 */
import { afterAll, afterEach, expect, it, vi } from "vitest";
import { pupilsOf } from "../../demo/families";
import { demoId } from "../../demo/seeded";
import { openSchool } from "../../testing/openSchool";
import { hasSecretQuestions } from "./secretMaterialIds";

const school = openSchool();
afterAll(school.close);
// Restores the real clock even if the test that fakes it fails halfway.
afterEach(() => vi.useRealTimers());

it.each<[string, string, Partial<Parameters<typeof hasSecretQuestions>[0]>, boolean]>([
  ["a minute before it opens", "07:59", {}, false],
  ["when it opens", "08:00", {}, true],
  ["after it was closed", "12:00", { status: "CLOSED" }, true],
  ["after its results were released", "12:00", { status: "CLOSED", resultsReleased: true }, false],
  ["after it was cancelled", "12:00", { status: "CANCELLED" }, false],
])("tells whether an exam's questions are secret: %s", (_case, time, change, isSecret) => {
  // The change from the table is spread last below, so it overrides these values. An empty change
  // leaves a scheduled exam.
  const planned = { status: "SCHEDULED", resultsReleased: false } as const;
  const exam = { ...planned, opensAt: "2026-12-10T08:00:00Z", ...change };
  expect(hasSecretQuestions(exam, Date.parse(`2026-12-10T${time}Z`))).toBe(isSecret);
});

it("hides a material and its quiz from families while an exam uses them", async () => {
  const id = demoId("materials:Dodawanie ułamków: szybki quiz");
  const teacher = await school.as("teacher");
  const families = [await school.asPupil(pupilsOf("5a")[0]), await school.as("parent")];
  const { version } = (await teacher.get("/records/materials")).body.items.find(
    (item: { id: string }) => item.id === id,
  );
  const opensAt = new Date(Date.now() + 600_000).toISOString();
  const closesAt = new Date(Date.now() + 3_600_000).toISOString();
  const plan = { materialId: id, materialVersion: version, title: "Ułamki", duration: 30 };
  const exam = await teacher.post("/exams", { ...plan, opensAt, closesAt });
  const address = `/exams/${exam.body.id}`;

  /** Counts the responses in which a family can still see the material or its quiz. */
  async function countVisible() {
    const search = `/search?q=${encodeURIComponent("Dodawanie ułamków")}`;
    const lists = families.flatMap((person) => [
      person.get("/records/materials"),
      person.get(search),
    ]);
    const pages = families.flatMap((person) => [
      person.get(`/quiz/${id}`),
      person.get(`/export/record/${id}.pdf`),
    ]);
    // A list answers with or without the material, so look for its id in the text. A page about
    // the material itself is judged by its status.
    const listed = (await Promise.all(lists)).filter(({ text }) => text.includes(id));
    const opened = (await Promise.all(pages)).filter(({ status }) => status === 200);
    return listed.length + opened.length;
  }
  const visibleBefore = await countVisible();
  // Two people with two lists and two pages each make 8. If something were hidden already, the
  // zeros below would prove little.
  expect(visibleBefore).toBe(8);
  // Moves the clock 11 minutes ahead, past the opening in 10 minutes but well before the end in
  // 60. Only Date is faked, so real timers keep running for the requests.
  vi.useFakeTimers({ toFake: ["Date"], now: Date.now() + 660_000 });
  expect(await countVisible()).toBe(0);
  expect((await teacher.get(`/quiz/${id}`)).status).toBe(200);

  // The first round counts while the exam is open, the second after it was closed. Only the
  // release ends the secrecy.
  for (const action of ["CLOSE", "RELEASE"]) {
    expect(await countVisible()).toBe(0);
    // manageExam refuses an outdated version, so read the current one before each action.
    const { exam } = (await teacher.get(address)).body;
    await teacher.post(`${address}/manage`, { version: exam.version, action, reason: "Koniec" });
  }
  expect(await countVisible()).toBe(visibleBefore);
});
