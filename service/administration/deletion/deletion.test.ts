import { afterAll, expect, it, vi } from "vitest";
import { codeAt, codeStep } from "../../auth/oneTimeCode";
import { hashSecret } from "../../auth/secrets";
import { demoFamilies } from "../../demo/families";
import { demoSchoolId } from "../../demo/ids";
import { linkMailedTo } from "../../testing/linkMailedTo";
import { newGrade } from "../../testing/newGrade";
import { openSchool } from "../../testing/openSchool";
import { findOrCreateOwner, type OwnerName } from "../../testing/spaceOwners";
import { addMember } from "../addMember";
import { createSpace } from "../createSpace";
import { deletionsIn, latestDeletion } from "./deletionStore";
import { eraseSpaces } from "./eraseSpaces";

const { store, ...school } = openSchool();
afterAll(school.close);

const { password } = school;
const passwordHash = hashSecret(password);
const form = { password, confirm: true };

/** Returns the owner of a space in which one pupil is already disabled, and its other users. */
function spaceOf(person: OwnerName) {
  const owner = { ...findOrCreateOwner(store, person), passwordHash, active: true };
  store.people.saveUser(owner);
  const [disabledPupil, ...others] = store.people
    .usersOf(owner.schoolId)
    .filter(({ id }) => id !== owner.id);
  if (!disabledPupil) throw new Error("no pupil");
  store.people.saveUser({ ...disabledPupil, active: false });
  for (const other of others) store.people.saveUser({ ...other, active: true });
  const code = store.people.school(owner.schoolId)?.code ?? "";
  const active = () =>
    store.people.usersOf(owner.schoolId).flatMap(({ id, active }) => (active ? [id] : []));
  return { owner, others, code, active, visitor: school.signedIn(owner) };
}

it("disables the whole space of an owner, and restores it by the mailed link", async () => {
  const { owner, others, active, visitor } = spaceOf("own_teacher");
  const state = (await visitor.get("/account-deletion")).body;
  expect(state).toMatchObject({ kind: "PERSONAL", protected: false, members: 1, graceDays: 14 });

  const response = await visitor.post("/account-deletion", form);
  expect(response.body).toMatchObject({ status: "SCHEDULED", emailSent: true });
  // All tests run on 10 December 2026.
  expect(response.body.eraseAfter.slice(0, 10)).toBe("2026-12-24");
  expect(active()).toEqual([]);
  expect((await visitor.get("/auth/me")).status).toBe(401);

  const token = linkMailedTo(store, owner.email).searchParams.get("anuluj");
  const cancel = () => school.visitor().post("/public/account-deletion/cancel-token", { token });
  const first = await cancel();
  expect(first.status).toBe(200);
  expect(active()).toEqual([owner.id, ...others.map(({ id }) => id)]);
  // Repeat the request, as after a lost response.
  expect((await cancel()).body).toEqual(first.body);

  // The space is deleted again, so the link of the first deletion no longer works.
  await school.signedIn(owner).post("/account-deletion", form);
  expect((await cancel()).body.code).toBe("DEAD_LINK");
  expect(active()).toEqual([]);
});

it("restores a space by password and one-time code, and limits wrong tries", async () => {
  const { owner, code, active, visitor } = spaceOf("own_parent");
  const mfaSecret = "GEZDGNBVGY3TQOJQGEZDGNBVGY3TQOJQ";
  store.people.saveUser({ ...owner, mfaSecret });
  const start = codeStep();
  const otp = (step: number) => codeAt(mfaSecret, start + step);
  expect((await visitor.post("/account-deletion", form)).body.code).toBe("OTP_REQUIRED");
  expect((await visitor.post("/account-deletion", { ...form, otp: otp(0) })).status).toBe(200);

  const account = { schoolCode: code, email: owner.email, password };
  const cancel = (change: object) =>
    school.visitor().post("/public/account-deletion/cancel", { ...account, ...change });
  expect(await cancel({ password: "inne-dlugie-haslo" })).toMatchObject({ status: 403 });
  expect((await cancel({})).body.code).toBe("OTP_REQUIRED");
  expect((await cancel({ otp: otp(0) })).body.code).toBe("WRONG_CODE");
  const right = await cancel({ otp: otp(1) });
  expect(right.status).toBe(200);
  expect((await cancel({ otp: otp(1) })).body).toEqual(right.body);
  expect(active()).toHaveLength(2);

  for (let guess = 0; guess < 10; guess++) await cancel({ password: `haslo-numer-${guess}` });
  expect((await cancel({})).status).toBe(429);
  expect((await school.visitor().post("/auth/login", account)).status).toBe(429);
});

it("erases personal data after the last day, but keeps records and paid orders", async () => {
  const { owner, others, visitor } = spaceOf("own_teacher");
  const [pupil] = others;
  const classId = store.people.classesOf(owner.schoolId)[0]?.id;
  const grade = await visitor.post("/records/grades", {
    classId,
    studentId: pupil?.id,
    data: newGrade,
  });
  expect(grade.status).toBe(200);
  const message = { recipientId: pupil?.id, subject: "Brawo", body: "Piękna praca!" };
  expect((await visitor.post("/messages", message)).status).toBe(200);
  for (const status of ["COMPLETED", "PENDING"]) {
    store.collection("orders").add(owner.schoolId, owner.id, { status });
  }
  await visitor.post("/account-deletion", { ...form, reason: "Maria wraca do szkoły" });
  const token = linkMailedTo(store, owner.email).searchParams.get("anuluj");

  const people = () => JSON.stringify(store.people.usersOf(owner.schoolId));
  eraseSpaces(store);
  expect(people()).toContain("Maria Sowa");
  const deletion = latestDeletion(store, owner);
  if (!deletion) throw new Error("no deletion");
  const eraseAfter = new Date(Date.now() - 1000).toISOString();
  deletionsIn(store).update(owner.schoolId, deletion, { ...deletion.data, eraseAfter });
  const late = await school.visitor().post("/public/account-deletion/cancel-token", { token });
  expect(late.status).toBe(400);
  eraseSpaces(store);
  // No names, e-mail addresses or password hashes are left. A hash contains a colon.
  expect(people()).not.toMatch(/Maria|Wilga|example|\w:\w{9}/);
  expect(store.people.school(owner.schoolId)?.name).toBe("");
  expect(store.collection("threads").list(owner.schoolId)).toEqual([]);
  expect(store.collection("orders").list(owner.schoolId)).toMatchObject([
    { data: { status: "COMPLETED" } },
  ]);
  expect(store.records.find(owner.schoolId, grade.body.id)?.data).toMatchObject({ value: "5" });
  expect(JSON.stringify(store.collection("accountDeletions").list(owner.schoolId))).not.toContain(
    "Maria",
  );
  // Users of other schools are not affected.
  expect((await (await school.as("teacher")).get("/auth/me")).status).toBe(200);
});

it("asks the school leaders to decide about a school account", async () => {
  const parent = await school.as("parent");
  expect((await parent.post("/account-deletion", { ...form, password: "zle" })).status).toBe(403);
  const sent = await parent.post("/account-deletion", { ...form, reason: "Przeprowadzka" });
  expect(sent.body).toMatchObject({ status: "PENDING_SCHOOL", eraseAfter: "" });
  // A repeated request after a lost response creates no second one.
  expect((await parent.post("/account-deletion", form)).body).toEqual(sent.body);

  const director = await school.as("director");
  const list = async () => (await director.get("/account-deletion/requests")).body.items;
  const [request, ...more] = await list();
  expect(more).toEqual([]);
  expect(request).toMatchObject({ status: "PENDING_SCHOOL", reason: "Przeprowadzka", version: 1 });
  const path = `/account-deletion/requests/${request.id}/decision`;
  expect((await parent.post(path, { decision: "APPROVE", version: 1 })).status).toBe(403);
  const blank = { decision: "REJECT", version: 1, note: "  " };
  expect((await director.post(path, blank)).body.issues).toMatchObject([{ path: "note" }]);
  expect((await director.post(path, { ...blank, note: "Porozmawiajmy." })).status).toBe(200);
  expect((await director.post(path, { decision: "APPROVE", version: 1 })).status).toBe(409);
  expect((await parent.get("/account-deletion")).body.request).toMatchObject({
    status: "REJECTED",
    decisionNote: "Porozmawiajmy.",
  });

  await parent.post("/account-deletion", form);
  expect((await parent.send("DELETE", "/account-deletion")).status).toBe(200);
  expect((await parent.send("DELETE", "/account-deletion")).status).toBe(200);
  await parent.post("/account-deletion", form);
  const [again] = await list();
  const approve = { decision: "APPROVE", version: again.version };
  const listener = vi.fn();
  const stop = school.hub.listen(listener);
  expect(
    (await director.post(`/account-deletion/requests/${again.id}/decision`, approve)).status,
  ).toBe(200);
  stop();
  expect(listener, "open lists of accounts reload").toHaveBeenCalledWith({
    schoolId: demoSchoolId,
  });
  expect((await parent.get("/auth/me")).status).toBe(401);
});

it.each([
  ["sends a test school's requests to all platform operators", true, [true, true, 409]],
  [
    "hides a real school's requests from operators who may only manage test schools",
    false,
    [false, false, 404],
  ],
])("%s", async (name, isTest, expected) => {
  const { id: schoolId } = createSpace(store, { name, accountType: "SCHOOL", isTest });
  // A school's last leader can't delete their account, so the deputy needs a head beside them.
  const [, deputy] = (["DIRECTOR", "VICE_DIRECTOR"] as const).map((role) =>
    addMember(store, { schoolId, role, name, email: `${role}@x.example`, passwordHash }),
  );
  await school.signedIn(deputy).post("/account-deletion", form);
  const [request] = deletionsIn(store).list(schoolId);
  /**
   * Whether the operator sees the request, whether they are notified, and the status of their
   * decision.
   */
  const stateFor = async (account: string) => {
    const operator = await school.as(account);
    const { items } = (await operator.get("/account-deletion/requests")).body;
    const notices = (await operator.get("/notifications")).text;
    const path = `/account-deletion/requests/${request?.id}/decision`;
    // An outdated version, so that the request stays open for the next operator.
    const { status } = await operator.post(path, { decision: "APPROVE", version: 0 });
    const isListed = items.some(({ id }: { id: string }) => id === request?.id);
    return [isListed, notices.includes(`${request?.id}`), status];
  };
  expect(await stateFor("super_admin")).toEqual([true, true, 409]);
  expect(await stateFor("corvanta_admin")).toEqual(expected);
});

it("lets a pupil confirm with the PIN, and protects the last school leader", async () => {
  const pupil = await school.asPupil(demoFamilies[0]?.children[0]);
  expect((await pupil.get("/account-deletion")).body).toMatchObject({ pinAllowed: true });
  expect(
    (await pupil.post("/account-deletion", { password: "20262026", confirm: true })).status,
  ).toBe(200);

  const operator = await school.as("super_admin");
  const state = async (account: string) =>
    (await (await school.as(account)).get("/account-deletion")).body;
  expect(await state("super_admin")).toMatchObject({ protected: true, review: { allowed: true } });
  expect(await state("vice_director")).toMatchObject({ protected: false, routedTo: "PLATFORM" });

  await (await school.as("vice_director")).post("/account-deletion", form);
  const [request] = (await operator.get("/account-deletion/requests")).body.items;
  for (const account of ["director", "school_admin"]) {
    const leader = store.people.userByEmail(demoSchoolId, `${account}@demo.example`);
    if (leader) store.people.saveUser({ ...leader, active: false });
  }
  expect(await state("vice_director")).toMatchObject({ protected: true });
  const path = `/account-deletion/requests/${request.id}/decision`;
  const response = await operator.post(path, { decision: "APPROVE", version: request.version });
  expect(response).toMatchObject({ status: 409, body: { code: "LAST_LEADER" } });
});
