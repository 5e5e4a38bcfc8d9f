import { afterAll, expect, it } from "vitest";
import type { InstructorDashboardData } from "../../../src/dashboards/instructor/instructorDashboard";
import { openSchool } from "../../testing/openSchool";

const school = openSchool();
afterAll(school.close);

it("asks for the attendance of a meeting until it is saved", async () => {
  const instructor = await school.as("instructor");
  const read = async (): Promise<InstructorDashboardData> =>
    (await instructor.get("/dashboard/instructor")).body;
  const before = await read();
  const [missing, ...others] = before.toMark;
  const club = before.clubs.find(({ id }) => id === missing?.clubId);
  expect(club).toMatchObject({ title: missing?.title, enrolled: 12 });
  const path = `/clubs/${missing?.clubId}/attendance`;
  const sheet = (await instructor.get(`${path}?day=${missing?.day}`)).body;
  const entries = sheet.entries.map(
    ({ studentId, version }: { studentId: string; version: number }) => ({
      studentId,
      version,
      status: "ABSENT",
      minutes: 0,
      note: "",
    }),
  );
  expect((await instructor.send("PUT", path, { day: missing?.day, entries })).status).toBe(200);
  const after = await read();
  expect(after.toMark).toEqual(others);
  expect(after.clubs.find(({ id }) => id === club?.id)?.attendanceRate).toBeLessThan(
    club?.attendanceRate ?? 0,
  );
});

it("is open only to instructors", async () => {
  const statuses = ["teacher", "parent", "director"].map(async (account) => {
    const visitor = await school.as(account);
    return (await visitor.get("/dashboard/instructor")).status;
  });
  expect(await Promise.all(statuses)).toEqual([403, 403, 403]);
});
