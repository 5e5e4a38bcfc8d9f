/*
 * Checks the learning spaces that teachers and families open for themselves, from registration to
 * daily use. All tests run against one school server, and those that need a space register it
 * under an address of their own, which keeps their groups and pupils apart. registerSpace must run
 * before signIn, because it confirms the mailed link and returns the code that the login needs.
 */
import { afterAll, expect, it } from "vitest";
import type { AccountType } from "../../src/core/school/bootstrap";
import { linkMailedTo } from "../testing/linkMailedTo";
import { newGrade } from "../testing/newGrade";
import { openSchool } from "../testing/openSchool";
import { startExam } from "../testing/startExam";

const school = openSchool();
afterAll(school.close);

const password = "jesienne-liscie-2026";
const form = { name: "Maria Sowa", email: "maria@sowa.example", password, terms: true };

/** Registers with the link from the mail, and returns the code of the new space. */
async function registerSpace(accountType: AccountType, email: string): Promise<string> {
  const visitor = school.visitor();
  await visitor.post("/public/register", { ...form, email, accountType });
  // The token exists only in the mail, so the registration above has to be sent before this line
  // can find a link.
  const token = linkMailedTo(school.store, email).searchParams.get("token");
  return (await visitor.post("/public/verify-email", { token })).body.schoolCode;
}

/**
 * Each call opens a new visitor, so a teacher and a pupil can stay signed in side by side. The
 * check inside makes a failed login stop the test here and not at some later request.
 */
async function signIn(schoolCode: string, email: string) {
  const person = school.visitor();
  expect((await person.post("/auth/login", { schoolCode, email, password })).status).toBe(200);
  return person;
}

/**
 * A complete, valid pupil that the tests vary. Several tests reuse this address, which works
 * because accounts are looked up within one school and each test adds the pupil to a new space.
 */
const pupil = {
  name: "Ida Sowa",
  email: "ida@sowa.example",
  password,
  classId: null,
  birthYear: 2015,
  guardianConfirmed: true,
};

it("creates one space for a confirmed address, even after repeated registrations and confirmations", async () => {
  const visitor = school.visitor();
  const body = { ...form, accountType: "TEACHER" };
  const links = [];
  // Both registrations are sent before any confirmation, so two links to the same address are open
  // at once.
  for (let attempt = 0; attempt < 2; attempt++) {
    expect((await visitor.post("/public/register", body)).status).toBe(200);
    links.push(linkMailedTo(school.store, form.email).searchParams.get("token"));
  }
  // Counted after the registrations, so the difference at the end comes from the confirmations
  // alone.
  const before = school.store.people.schools().length;
  const responses = [];
  // The first link is opened twice and then the second one once. All three must lead to the same
  // space.
  for (const token of [links[0], links[0], links[1]]) {
    responses.push((await visitor.post("/public/verify-email", { token })).body);
  }
  // Without this check, the comparison below would also pass if all three confirmations failed in
  // the same way.
  expect(responses[0].schoolCode).toMatch(/^[A-Z2-9]{4}-[A-Z2-9]{4}$/);
  expect(responses).toEqual(Array(3).fill(responses[0]));
  expect(school.store.people.schools()).toHaveLength(before + 1);
});

// Each row spoils one field of an otherwise valid form, and its last value names the field that
// the answer must point to.
it.each([
  ["a short password", { password: "za-krotkie" }, "password"],
  ["terms that are not accepted", { terms: false }, "terms"],
  ["the account type of a school", { accountType: "SCHOOL" }, "accountType"],
  ["an incomplete e-mail address", { email: "maria" }, "email"],
])("rejects a registration with %s", async (_what, change, path) => {
  const body = { ...form, accountType: "FAMILY", ...change };
  const response = await school.visitor().post("/public/register", body);
  // toMatchObject compares the length of arrays too, so there must be exactly one issue.
  expect(response).toMatchObject({ status: 400, body: { issues: [{ path }] } });
});

// A missing token and an unknown one get the same code, so the page can treat both as a dead link.
it.each([null, "nieznany"])("rejects the confirmation token %s", async (token) => {
  const response = await school.visitor().post("/public/verify-email", { token });
  expect(response).toMatchObject({ status: 400, body: { code: "DEAD_LINK" } });
});

it("lets a teacher without a school use groups, grades, tests and messages", async () => {
  const email = "nauczycielka@sowa.example";
  const code = await registerSpace("TEACHER", email);
  const teacher = await signIn(code, email);
  expect((await teacher.get("/bootstrap")).body).toMatchObject({
    user: { role: "TEACHER" },
    entitlements: { accountType: "TEACHER", isOwner: true },
  });

  // Pupils added before the first group join it.
  expect((await teacher.post("/workspace/children", pupil)).status).toBe(200);
  await teacher.post("/workspace/groups", { name: "Matematyka", grade: 5 });
  // A repeated request after a lost response creates no second group.
  for (const _ of [1, 2]) await teacher.post("/workspace/groups", { name: "Fizyka", grade: 7 });
  const { classes, students } = (await teacher.get("/workspace")).body;
  const classId = classes.find(({ name }: { name: string }) => name === "Matematyka").id;
  // Three requests were sent, and the repeated "Fizyka" must not count.
  expect(classes).toHaveLength(2);
  // The pupil was added with classId null. Finding them in "Matematyka" shows that the first group
  // took them in and that the second one didn't move them.
  expect(students).toMatchObject([{ name: "Ida Sowa", class_id: classId, birth_year: 2015 }]);
  const [{ id: studentId }] = students;
  const graded = await teacher.post("/records/grades", { classId, studentId, data: newGrade });
  expect(graded.status).toBe(200);

  const exam = await startExam(teacher, classId);
  const ida = await signIn(code, pupil.email);
  expect((await ida.post(`${exam}/start`)).status).toBe(200);
  // The test takes the pupil's first contact without checking who it is. The thread on the
  // teacher's list at the end proves that it was the teacher.
  const [contact] = (await ida.get("/contacts")).body.items;
  const message = { recipientId: contact.id, subject: "Pytanie", body: "Kiedy następna lekcja?" };
  expect((await ida.post("/messages", message)).status).toBe(200);
  expect((await teacher.get("/messages/threads")).body.items).toHaveLength(1);
});

it("makes the parent the guardian of their children, and shows a child only their own data", async () => {
  const email = "mama@sowa.example";
  const code = await registerSpace("FAMILY", email);
  const parent = await signIn(code, email);
  await parent.post("/workspace/groups", { name: "Dom", grade: 3 });
  const [{ id: classId }] = (await parent.get("/workspace")).body.classes;
  for (const name of ["Ida", "Jan"]) {
    const child = { ...pupil, name, email: `${name}@sowa.example`, classId };
    expect((await parent.post("/workspace/children", child)).status).toBe(200);
  }
  expect((await parent.get("/bootstrap")).body.children).toHaveLength(2);
  expect((await parent.get("/contacts")).body.items).toHaveLength(2);

  const ida = await signIn(code, "ida@sowa.example");
  // The parent sees two children, but Ida's own list must hold her alone, without Jan.
  expect((await ida.get("/workspace")).body.students).toMatchObject([{ name: "Ida" }]);
  expect((await ida.get("/contacts")).body.items).toHaveLength(1);
  expect((await ida.post("/workspace/groups", { name: "Moja", grade: 3 })).status).toBe(403);
});

// The pupil already exists when the changed data is sent. The rows with Jan's address would
// otherwise make a new account, so their 400 comes from the other field they change.
it.each([
  ["another child's e-mail address", { name: "Jan Sowa" }, 400],
  ["another password for the same child", { password: "zgadywane-haslo" }, 400],
  ["the same data after a lost response", {}, 200],
  ["another teacher's group", { email: "jan@sowa.example", classId: "5a" }, 400],
  ["a birth year in the future", { email: "jan@sowa.example", birthYear: 2027 }, 400],
  [
    "a missing confirmation by the guardian",
    { email: "jan@sowa.example", guardianConfirmed: false },
    400,
  ],
])("creates no second account with %s", async (what, change, status) => {
  const email = `${what.replaceAll(/\W/g, "")}@sowa.example`;
  const teacher = await signIn(await registerSpace("TEACHER", email), email);
  await teacher.post("/workspace/children", pupil);
  const response = await teacher.post("/workspace/children", { ...pupil, ...change });
  expect(response.status).toBe(status);
  // The count must stay at one in every row, including the one that answers 200, where the repeat
  // finds the account it made before.
  expect((await teacher.get("/workspace")).body.students).toHaveLength(1);
});

it("offers no tickets, which only a school's staff would answer", async () => {
  const owner = await signIn(await registerSpace("FAMILY", "t@sowa.example"), "t@sowa.example");
  expect((await owner.get("/bootstrap")).body.permissions).not.toContain("tickets");
  // A parent in a school does have this permission. That shows the name is right, so the check
  // above can't pass just because of a misspelling.
  const parent = await school.as("parent");
  expect((await parent.get("/bootstrap")).body.permissions).toContain("tickets");
});

it("enables a child's disabled account again, with the new password and group", async () => {
  const email = "tata@sowa.example";
  const code = await registerSpace("FAMILY", email);
  const parent = await signIn(code, email);
  for (const name of ["Dom", "Obóz"]) await parent.post("/workspace/groups", { name, grade: 3 });
  // The child starts in one group and is later added to the other, so the final check can tell a
  // new group from a kept one.
  const [{ id: home }, { id: camp }] = (await parent.get("/workspace")).body.classes;
  await parent.post("/workspace/children", { ...pupil, classId: home });
  const ida = await signIn(code, pupil.email);
  await ida.post("/account-deletion", { password, confirm: true });
  const [request] = (await parent.get("/account-deletion/requests")).body.items;
  const approve = { decision: "APPROVE", version: request.version };
  await parent.post(`/account-deletion/requests/${request.id}/decision`, approve);
  // After the approval the pupil is gone from the list, although the account still exists and
  // holds the address.
  expect((await parent.get("/workspace")).body.students).toEqual([]);

  const next = { ...pupil, password: "wiosenne-liscie-2027", birthYear: 2014, classId: camp };
  const other = { ...next, name: "Iga Sowa" };
  // Another name with the same address must fail. This has to be tried while the account is still
  // disabled, so it comes before the request that enables it.
  expect((await parent.post("/workspace/children", other)).status).toBe(400);
  expect((await parent.post("/workspace/children", next)).status).toBe(200);
  const [child, ...more] = (await parent.get("/workspace")).body.students;
  expect(more).toEqual([]);
  expect(child).toMatchObject({ name: "Ida Sowa", class_id: camp, birth_year: 2014 });
  // Signing in with the new password shows that the old hash was replaced and the account is
  // active.
  const login = { schoolCode: code, email: pupil.email, password: next.password };
  expect((await school.visitor().post("/auth/login", login)).status).toBe(200);
});

// This teacher belongs to an ordinary school. Reading is refused because of the school's account
// type, and adding a pupil because the teacher isn't the owner.
it("rejects users of a school, whose leaders manage its classes and accounts", async () => {
  const teacher = await school.as("teacher");
  expect((await teacher.get("/workspace")).status).toBe(403);
  expect((await teacher.post("/workspace/children", pupil)).status).toBe(403);
});
