import { afterAll, expect, it } from "vitest";
import { classIdOf } from "../demo/ids";
import { openSchool, type Visitor } from "../testing/openSchool";

const school = openSchool();
afterAll(school.close);

const [teacher, parent, pupil, director, otherTeacher] = await Promise.all(
  ["teacher", "parent", "student", "director", "greta.jablonka"].map(school.as),
);
if (!teacher || !parent || !pupil || !director || !otherTeacher) throw new Error("missing account");

async function announce(from: Visitor, data: object, className?: "5a") {
  const text = { title: "Wyjście do kina", content: "Zbiórka o 8:15.", requireAck: true };
  const classId = className && classIdOf(className);
  const response = await from.post("/records/announcements", {
    classId,
    data: { ...text, ...data },
  });
  return { record: response.body, path: `/records/announcements/${response.body.id}` };
}

const findNotice = async (person: Visitor, id: string) =>
  (await person.get("/notifications")).body.items.find(({ link }: { link: string }) =>
    link.endsWith(id),
  );

it("asks the parents of a class to confirm, and shows the teacher which of them have done so", async () => {
  const { path, record } = await announce(teacher, { audience: "Rodzice" }, "5a");
  expect((await parent.get(`${path}/ack`)).body).toEqual({
    required: true,
    expected: true,
    acknowledged: false,
    ackedAt: "",
    canSeeReport: false,
  });
  expect((await findNotice(parent, record.id)).ack).toEqual({
    recordId: record.id,
    acknowledged: false,
    isCut: false,
  });
  const summaryRow = async (person: Visitor) =>
    (await person.get("/records/announcements/ack-summary")).body.items.find(
      ({ recordId }: { recordId: string }) => recordId === record.id,
    );
  expect(await summaryRow(teacher)).toMatchObject({ acknowledged: 0, expected: 26 });

  const { ackedAt } = (await parent.post(`${path}/ack`)).body;
  expect((await parent.post(`${path}/ack`)).body).toEqual({ ackedAt });
  expect((await parent.get(`${path}/ack`)).body).toMatchObject({ acknowledged: true, ackedAt });
  const notice = await findNotice(parent, record.id);
  expect(notice.ack.acknowledged).toBe(true);
  expect(notice.readAt).not.toBe("");

  const report = (await teacher.get(`${path}/acks`)).body;
  expect(report).toMatchObject({
    acknowledged: 1,
    expected: 26,
    byRole: [{ role: "PARENT", acknowledged: 1, expected: 26 }],
  });
  // Readers who have not confirmed yet come first.
  expect(report.people.map((person: { ackedAt: string }) => person.ackedAt)).toEqual([
    ...Array(25).fill(""),
    ackedAt,
  ]);
  expect(await summaryRow(director)).toMatchObject({ acknowledged: 1 });
});

it("neither asks nor notifies users outside the audience", async () => {
  const { path, record } = await announce(teacher, { audience: "Rodzice" }, "5a");
  expect((await parent.get(`${path}/acks`)).status).toBe(403);
  for (const person of [pupil, otherTeacher])
    expect((await person.get(`${path}/ack`)).status).toBe(404);
  expect((await director.get(`${path}/ack`)).body).toMatchObject({
    expected: false,
    canSeeReport: true,
  });
  expect((await director.post(`${path}/ack`)).status).toBe(403);
  for (const person of [pupil, otherTeacher, teacher]) {
    expect(await findNotice(person, record.id)).toBeUndefined();
  }
});

it("updates the notifications when an announcement is corrected or withdrawn", async () => {
  const { path, record } = await announce(director, { audience: "Rodzice" });
  await parent.post(`${path}/ack`);
  const reason = "Poprawka";
  const correct = (version: number, data: object) =>
    director.send("PATCH", path, { version, reason, data: { ...record.data, ...data } });

  // The text differs only in its punctuation, so the parent need not confirm it again.
  const audience = "Wszyscy";
  expect((await correct(1, { audience, content: "Zbiórka, o 8:15!" })).status).toBe(200);
  expect((await findNotice(parent, record.id)).ack.acknowledged).toBe(true);
  expect(await findNotice(teacher, record.id)).toMatchObject({ title: "Wyjście do kina" });

  await correct(2, { audience, requireAck: false });
  await correct(3, { audience, content: `Zbiórka o 8:15${"!".repeat(250)}` });
  expect((await findNotice(parent, record.id)).ack).toMatchObject({
    acknowledged: true,
    isCut: true,
  });

  // The text was not for parents for a while, so the notification is a new one.
  await correct(4, { audience: "Uczniowie" });
  await correct(5, { audience });
  await parent.post(`${path}/ack`);
  expect((await findNotice(parent, record.id)).ack.acknowledged).toBe(true);

  // Nobody has read the new text, and the notification shows only its beginning.
  const content = "Zbiórka o 8:45 przy szatni. ".repeat(9);
  await correct(6, { audience, content });
  expect(await findNotice(parent, record.id)).toMatchObject({
    readAt: "",
    ack: { acknowledged: false, isCut: true },
  });
  expect((await parent.get(`${path}/ack`)).body.acknowledged).toBe(false);
  expect((await director.get(`${path}/acks`)).body.acknowledged).toBe(0);

  await director.send("DELETE", path, { version: 7, reason });
  for (const person of [parent, teacher]) {
    expect(await findNotice(person, record.id)).toBeUndefined();
  }
});
