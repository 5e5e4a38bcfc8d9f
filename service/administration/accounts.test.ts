import { afterAll, expect, it } from "vitest";
import type { SchoolAccount } from "../../src/administration/accounts/schoolAccount";
import { demoFamilies } from "../demo/families";
import { classIdOf, demoSchoolId, staffIdOf } from "../demo/ids";
import { qrPicture } from "../files/qrPicture";
import { publicOrigin } from "../publicOrigin";
import { openSchool } from "../testing/openSchool";

const school = openSchool();
afterAll(school.close);
const { people } = school.store;

const account = { name: "Ewa Lipa", classIds: [], childIds: [], birthYear: null };
let accountCount = 0;
const newAccount = (changed: object = {}) => ({
  ...account,
  email: `ewa.lipa.${++accountCount}@demo.example`,
  password: "dwanascie-znakow",
  role: "TEACHER",
  ...changed,
});
const pupilId = demoFamilies[1]?.children[0]?.id ?? "";

async function accountOf(id: string): Promise<SchoolAccount | undefined> {
  const { body } = await (await school.as("director")).get("/users");
  return body.items.find((one: SchoolAccount) => one.id === id);
}

it("creates a teacher's account that can sign in and sees only the chosen classes", async () => {
  const director = await school.as("director");
  const classIds = [classIdOf("5a")];
  const input = newAccount({ classIds });
  const { id } = (await director.post("/users", input)).body;
  const teacher = school.visitor();
  const { email, password } = input;
  expect((await teacher.post("/auth/login", { schoolCode: "DEMO", email, password })).status).toBe(
    200,
  );
  const { classes } = (await teacher.get("/bootstrap")).body;
  expect(classes.map((one: { name: string }) => one.name)).toEqual(["5a"]);
  const again = async (changed: object) =>
    (await director.post("/users", { ...input, ...changed })).body;
  expect(await again({}), "sent again after a lost response").toEqual({ id });
  for (const changed of [{ name: "Ewa Lipiec" }, { password: "zgadywane-haslo" }]) {
    expect((await again(changed)).issues[0].path).toBe("email");
  }

  const disabled = { ...account, classIds, active: false };
  expect((await director.send("PATCH", `/users/${id}`, disabled)).status).toBe(200);
  expect((await teacher.get("/bootstrap")).status, "signed out at once").toBe(401);
  expect(await accountOf(id)).toMatchObject({ active: false, classIds });
});

it.each([
  ["a platform operator", { role: "SUPER_ADMIN" }, "role"],
  ["a school authority", { role: "DISTRICT_ADMIN" }, "role"],
  ["a short password", { password: "jedenascie1" }, "password"],
  ["a name that contains a message", { name: "Ewa Lipa\n\nhttp://obcy.example" }, "name"],
  ["an incomplete e-mail address", { email: "ewa@demo" }, "email"],
  ["a class of another school", { classIds: [crypto.randomUUID()] }, "classIds"],
  ["a child who is a teacher", { role: "PARENT", childIds: [staffIdOf("teacher")] }, "childIds"],
  ["a pupil with a birth year in the future", { role: "STUDENT", birthYear: 2090 }, "birthYear"],
  ["another school", { schoolId: "other" }, "schoolId"],
])("rejects a new account: %s", async (_what, changed, path) => {
  const count = people.usersOf(demoSchoolId).length;
  const response = await (await school.as("director")).post("/users", newAccount(changed));
  expect([response.status, response.body.issues[0].path]).toEqual([400, path]);
  expect(people.usersOf(demoSchoolId)).toHaveLength(count);
});

it("lets only school leaders manage accounts, and only those of their own school", async () => {
  const demo = people.school(demoSchoolId);
  const operator = people.user(staffIdOf("super_admin"));
  if (!demo || !operator) throw new Error("The demo school lacks its people.");
  people.saveSchool({ ...demo, id: "other", code: "OTHER" });
  people.saveUser({ ...operator, id: crypto.randomUUID(), schoolId: "other", role: "STUDENT" });
  const stranger = people.usersOf("other")[0]?.id;
  const director = await school.as("director");
  for (const [id, status] of [
    [staffIdOf("super_admin"), 403],
    [staffIdOf("district_admin"), 403],
    [stranger, 404],
  ]) {
    const change = { ...account, active: true };
    expect((await director.send("PATCH", `/users/${id}`, change)).status).toBe(status);
    expect((await director.post(`/users/${id}/pin`)).status).toBe(status);
  }
  for (const outsider of ["teacher", "parent", "super_admin"]) {
    const visitor = await school.as(outsider);
    expect((await visitor.get("/users")).status).toBe(403);
    expect((await visitor.post("/users", newAccount())).status).toBe(403);
    expect((await visitor.post(`/users/${pupilId}/pin`)).status).toBe(403);
  }
});

it("issues a login card whose PIN replaces the previous one", async () => {
  const director = await school.as("director");
  const issue = async () => (await director.post(`/users/${pupilId}/pin`)).body;
  const pupil = await school.asPupil({ id: pupilId });
  const enter = ({ pin }: { pin: string }) =>
    school.visitor().post("/auth/pin", { schoolCode: "DEMO", studentId: pupilId, pin });
  const lost = await issue();
  for (let guess = 0; guess < 10; guess++) await enter({ pin: "to nie PIN" });
  expect((await enter(lost)).status, "too many wrong tries").toBe(429);
  const cards = [lost, await issue()];
  expect((await pupil.get("/auth/me")).status, "signed in by an old PIN").toBe(401);
  const path = `/logowanie?school=DEMO&student=${pupilId}`;
  expect(cards[1]).toEqual({
    url: `http://localhost${path}`,
    pin: expect.stringMatching(/^\d{8}$/),
    qr: qrPicture(`${publicOrigin}${path}`),
  });
  const responses = await Promise.all(cards.map(enter));
  expect(responses.map(({ status }) => status)).toEqual([400, 200]);
  expect((await director.post(`/users/${staffIdOf("teacher")}/pin`)).status).toBe(409);
});

it("refuses to disable the last active school leader", async () => {
  const director = await school.as("director");
  const disable = (key: string) =>
    director.send("PATCH", `/users/${staffIdOf(key)}`, { ...account, active: false });
  expect((await disable("school_admin")).status).toBe(200);
  expect((await disable("vice_director")).status).toBe(200);
  expect((await disable("director")).body.code).toBe("LAST_LEADER");
  expect((await director.get("/users")).status).toBe(200);
});

it.each([
  ["a name that the year already has", { name: "5A" }, "name"],
  ["an invalid school year", { year: "2026/2029" }, "year"],
  ["a parent as the form tutor", { teacherId: demoFamilies[0]?.parent.id }, "teacherId"],
])("creates no class with %s", async (_what, changed, path) => {
  const { year } = people.school(demoSchoolId)?.settings ?? {};
  const input = { name: "1c", year, grade: 1, teacherId: staffIdOf("teacher"), ...changed };
  const response = await (await school.as("director")).post("/classes", input);
  expect([response.status, response.body.issues[0].path]).toEqual([400, path]);
});
