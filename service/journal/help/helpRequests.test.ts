import { afterAll, expect, it } from "vitest";
import { leadershipRoles, specialistRoles } from "../../../src/core/school/roles";
import { demoSchoolId } from "../../demo/ids";
import { openSchool } from "../../testing/openSchool";

const school = openSchool();
afterAll(school.close);

const report = {
  title: "Proszę o rozmowę",
  category: "BULLYING",
  content: "Ktoś zabiera mi plecak po lekcjach.",
  resolution: "",
};
const requestId = "11111111-1111-4111-8111-111111111111";

it("shows users only their own reports, without the school's notes", async () => {
  const pupil = await school.as("student");
  const sent = await pupil.post("/records/safety", { requestId, data: report });
  const again = await pupil.post("/records/safety", { requestId, data: report });
  expect(again.body.id).toBe(sent.body.id);

  const pedagogue = await school.as("pedagogue");
  const step = { version: 1, status: "IN_PROGRESS", comment: "Rozmowa z klasą w piątek." };
  await pedagogue.post(`/records/safety/${sent.body.id}/transition`, step);

  const own = (await pupil.get("/records/safety/mine")).body.items;
  expect(own.filter(({ title }: { title: string }) => title === report.title)).toHaveLength(1);
  const { createdAt } = sent.body;
  expect(own[0]).toEqual({
    id: sent.body.id,
    title: report.title,
    status: "IN_PROGRESS",
    createdAt,
  });
  const others = (await (await school.as("parent")).get("/records/safety/mine")).body.items;
  expect(others.map(({ id }: { id: string }) => id)).not.toContain(sent.body.id);
});

it("rejects a report if no one at the school can receive it", async () => {
  const pupil = await school.as("student");
  const { people, records } = school.store;
  const team = people
    .usersOf(demoSchoolId)
    .filter(({ role }) => [...leadershipRoles, ...specialistRoles].includes(role));
  for (const member of team) people.saveUser({ ...member, active: false });

  const count = records.list(demoSchoolId, "safety").length;
  const refused = await pupil.post("/records/safety", { data: report });
  expect(refused).toMatchObject({
    status: 503,
    body: { code: "SAFETY_CONTACT_NOT_CONFIGURED" },
  });
  expect(records.list(demoSchoolId, "safety")).toHaveLength(count);
});
