/*
 * Runs the grade scale endpoints against one school whose state carries over from request to
 * request, so the order matters: the final null is what removes the scale saved earlier.
 */
import { afterAll, expect, it } from "vitest";
import { defaultGradeScale } from "../../../src/teaching/exams/gradeScale";
import { openSchool } from "../../testing/openSchool";

const school = openSchool();
afterAll(school.close);
const address = "/assessment/grade-scale";

it("lets school leaders save the school's own scale, and return to the default", async () => {
  const [head, teacher] = [await school.as("director"), await school.as("teacher")];
  const standard = { scale: defaultGradeScale, custom: false };
  expect((await teacher.get(address)).body).toEqual(standard);

  const scale = [
    { min: 50, grade: "zal." },
    { min: 0, grade: "nzal." },
  ];
  const saved = { scale, custom: true };
  expect((await head.send("PUT", address, { scale })).body).toEqual(saved);
  expect((await teacher.get(address)).body).toEqual(saved);

  // The body is the same one that succeeds for the director below, so the 403 can only come from
  // the role.
  expect((await teacher.send("PUT", address, { scale: null })).status).toBe(403);
  const refused = await head.send("PUT", address, { scale: [{ min: 0, grade: "1" }] });
  expect(refused.status).toBe(400);
  expect((await head.send("PUT", address, { scale: null })).body).toEqual(standard);
});
