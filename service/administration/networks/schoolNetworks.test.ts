import { afterAll, expect, it } from "vitest";
import type {
  NetworkOverview,
  NetworkSchool,
  OrganizationDetail,
} from "../../../src/administration/networks/networks";
import { demoId } from "../../demo/seeded";
import { openSchool, type Visitor } from "../../testing/openSchool";

const school = openSchool();
afterAll(school.close);

const town = `/organizations/${demoId("organization:town")}`;
const reason = "Porozumienie z organem prowadzącym";
const overview = async (who: Visitor): Promise<NetworkOverview> =>
  (await who.get("/organizations")).body;
const detail = async (who: Visitor, path = town): Promise<OrganizationDetail> =>
  (await who.get(path)).body;
const find = ({ schools }: OrganizationDetail, code: string): NetworkSchool | undefined =>
  schools.find((one) => one.code === code);

it("shows a school authority only the totals of schools that share them", async () => {
  const authority = await school.as("district_admin");
  expect(await overview(authority)).toMatchObject({
    items: [{ isTest: true }],
    canManage: false,
  });
  const shown = await detail(authority);
  expect(find(shown, "DEMO")).toMatchObject({ students: 78, classes: 3 });
  expect(find(shown, "DEMO")?.attendance).toBeGreaterThan(80);
  expect(find(shown, "OLSZYNA")).toMatchObject({ students: 19, attendance: null });
  for (const code of ["ZALESIE", "ZSTMILO"]) {
    expect(Object.keys(find(shown, code) ?? {})).toEqual(["id", "name", "code", "status"]);
  }
  expect(shown).toMatchObject({ operators: [], availableSchools: [], availableOperators: [] });
  expect((await (await school.as("teacher")).get("/organizations")).status).toBe(403);
  expect((await (await school.as("director")).get(town)).status).toBe(404);
});

it("lets only the school's own leaders decide about sharing", async () => {
  const head = await school.as("director");
  const own = async () => (await overview(head)).invitations.find(({ name }) => /Gmina/.test(name));
  const decide = (change: object, who = head) =>
    who.post(`${town}/school-decision`, { reason, acknowledge: true, ...change });
  expect(await own()).toMatchObject({ status: "ACTIVE", version: 1 });
  const revoke = { status: "REVOKED", version: 1 };
  const manager = await school.as("super_admin");
  expect((await decide(revoke, manager)).status).toBe(403);
  expect((await decide({ ...revoke, acknowledge: false })).status).toBe(400);
  expect((await decide({ ...revoke, reason: "          " })).status).toBe(400);
  expect((await decide(revoke)).status).toBe(200);
  expect((await decide({ status: "ACTIVE", version: 1 })).body.code).toBe("CONFLICT");
  const authority = await school.as("district_admin");
  expect(find(await detail(authority), "DEMO")).not.toHaveProperty("students");
  expect((await decide({ status: "ACTIVE", version: 2 })).status).toBe(200);
});

it("lets platform operators invite schools, and give and remove a user's access", async () => {
  const manager = await school.as("super_admin");
  const { body } = await manager.post("/organizations", { name: "Powiat", isTest: true });
  const path = `/organizations/${body.id}`;
  const { availableSchools, availableOperators } = await detail(manager, path);
  const schoolId = availableSchools.find(({ code }) => code === "DEMO")?.id;
  const invite = () => manager.post(`${path}/schools`, { schoolId, reason });
  expect((await invite()).status).toBe(200);
  expect((await invite()).body.issues[0].path).toBe("schoolId");
  const head = await school.as("director");
  expect((await overview(head)).invitations.at(-1)).toMatchObject({ status: "PENDING", reason });
  expect((await head.post(`${path}/schools`, { schoolId, reason })).status).toBe(403);

  const [candidate] = availableOperators;
  const setAccess = (active: boolean, version: number) =>
    manager.send("PUT", `${path}/operators/${candidate?.id}`, { active, version, reason });
  const authority = await school.as("district_admin");
  expect((await authority.get(path)).status).toBe(404);
  expect((await setAccess(true, 0)).status).toBe(200);
  expect(await detail(authority, path)).toMatchObject({ schools: [{ status: "PENDING" }] });
  expect((await setAccess(false, 0)).body.code).toBe("CONFLICT");
  expect((await setAccess(false, 1)).status).toBe(200);
  expect((await authority.get(path)).status).toBe(404);

  const account = {
    schoolId,
    name: "Ewa Most",
    email: "ewa@powiat.example",
    password: "x".repeat(12),
  };
  const created = await manager.post(`${path}/operator-accounts`, {
    ...account,
    reason,
    acknowledge: true,
  });
  expect(created.status).toBe(200);
  expect((await detail(manager, path)).operators).toMatchObject([
    { active: false, version: 2 },
    { name: "Ewa Most", active: true, version: 1 },
  ]);
  const { email, password } = account;
  const signIn = await school
    .visitor()
    .post("/auth/login", { schoolCode: "DEMO", email, password });
  expect(signIn.body).toMatchObject({ mfaRequired: true, mfaEnrolled: false });
});

it("hides real organizations from platform operators who may only manage test schools", async () => {
  const [owner, testOperator] = [await school.as("super_admin"), await school.as("corvanta_admin")];
  const real = await owner.post("/organizations", { name: "Prawdziwa", isTest: false });
  expect((await testOperator.get(`/organizations/${real.body.id}`)).status).toBe(404);
  const refused = await testOperator.post("/organizations", { name: "Prawdziwa", isTest: false });
  expect(refused.body.issues[0].path).toBe("isTest");
});
