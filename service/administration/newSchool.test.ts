import { afterAll, expect, it } from "vitest";
import { addDays, warsawToday } from "../../src/core/time/dates";
import { recordDefault } from "../../src/journal/records/recordDefaults";
import { recordFields } from "../../src/journal/records/recordFields";
import { hashSecret } from "../auth/secrets";
import { remindOfTasks } from "../journal/tasks/remindOfTasks";
import { openSchool, type Visitor } from "../testing/openSchool";
import { startExam } from "../testing/startExam";
import { addMember } from "./addMember";
import { createSpace } from "./createSpace";

const service = openSchool();
afterAll(service.close);

const password = "dwanascie-znakow";

/** A school with no users except its head. */
const school = createSpace(service.store, { name: "Szkoła nr 7", accountType: "SCHOOL" });
addMember(service.store, {
  schoolId: school.id,
  role: "DIRECTOR",
  name: "Helena Nowa",
  email: "helena@nowa.example",
  passwordHash: hashSecret(password),
});

async function signIn(email: string): Promise<Visitor> {
  const visitor = service.visitor();
  const response = await visitor.post("/auth/login", { schoolCode: school.code, email, password });
  expect(response.status).toBe(200);
  return visitor;
}

async function send(visitor: Visitor, path: string, body: object) {
  const response = await visitor.post(path, body);
  expect(response.status, `${path} ${response.text}`).toBe(200);
  return response.body;
}

it("lets a new school use grades, messages, the assistant, tests and tasks", async () => {
  const head = await signIn("helena@nowa.example");
  const account = (role: string, name: string, more: object) => {
    const email = `${role.toLowerCase()}@nowa.example`;
    const rest = { classIds: [], childIds: [], birthYear: null, ...more };
    return send(head, "/users", { name, email, password, role, ...rest });
  };
  const teacher = await account("TEACHER", "Tomasz Nowy", {});
  const { id: classId } = await send(head, "/classes", {
    name: "4a",
    year: school.settings.year,
    grade: 4,
    teacherId: teacher.id,
  });
  const pupil = await account("STUDENT", "Ula Nowak", { classIds: [classId] });
  await account("PARENT", "Paweł Nowak", { childIds: [pupil.id] });

  const [teacherClient, parentClient, pupilClient] = await Promise.all(
    ["teacher", "parent", "student"].map((who) => signIn(`${who}@nowa.example`)),
  );
  if (!teacherClient || !parentClient || !pupilClient)
    throw new Error("Someone could not sign in.");
  await send(teacherClient, "/records/grades", {
    classId,
    studentId: pupil.id,
    data: {
      value: "5",
      subject: "Matematyka",
      category: "Odpowiedź",
      weight: 1,
      description: "Tabliczka mnożenia",
      day: warsawToday(),
    },
  });
  expect((await parentClient.get("/records/grades")).body.items).toHaveLength(1);

  await send(parentClient, "/messages", {
    recipientId: teacher.id,
    subject: "Pierwszy dzień",
    body: "Dzień dobry!",
  });
  expect((await teacherClient.get("/messages/threads")).body.items).toHaveLength(1);

  const whyNoAi = async () => (await pupilClient.get("/assistant/access")).body.message;
  expect(await whyNoAi()).toMatch(/nie potwierdziła jeszcze zasad/);
  const { settings } = (await head.get("/ai/config")).body;
  await head.send("PUT", "/ai/config", {
    settings: { ...settings, minorProcessingApproved: true },
  });
  expect(await whyNoAi()).toMatch(/może tylko dyrekcja szkoły/);
  const pupilData = { name: "Ula Nowak", classIds: [classId], childIds: [], birthYear: 2015 };
  await head.send("PATCH", `/users/${pupil.id}`, { ...pupilData, active: true });
  expect(await whyNoAi()).toMatch(/musi się zgodzić Twój rodzic/);
  const { body: bootstrap } = await parentClient.get("/bootstrap");
  const defaults = recordFields.consents
    .filter(({ key }) => ["legalBasis", "description", "version"].includes(key))
    .map((field) => [field.key, recordDefault(field, bootstrap)]);
  await send(parentClient, "/records/consents", {
    classId,
    studentId: pupil.id,
    data: {
      type: "Asystent AI — informacja o modelach",
      accepted: true,
      ...Object.fromEntries(defaults),
    },
  });
  expect((await pupilClient.get("/assistant/access")).body.allowed).toBe(true);

  const exam = await startExam(teacherClient, classId);
  await send(pupilClient, `${exam}/start`, {});
  expect((await pupilClient.get(exam)).body.questions).toHaveLength(1);

  await send(head, "/school-tasks", {
    title: "Pierwszy dzwonek",
    description: "Sprawdź, czy dzwoni.",
    assigneeId: teacher.id,
    due: addDays(warsawToday(), 1),
    priority: "NORMAL",
  });
  expect(remindOfTasks(service.store, school.id)).toEqual([teacher.id]);
});
