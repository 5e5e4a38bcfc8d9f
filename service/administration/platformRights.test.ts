import { afterAll, expect, it } from "vitest";
import { allRoles, platformAdminRoles } from "../../src/core/school/roles";
import { demoSchoolId } from "../demo/ids";
import { openSchool } from "../testing/openSchool";
import { unexpectedResponses } from "../testing/unexpectedResponses";

const school = openSchool();
afterAll(school.close);

/** All endpoints for operators, read from the router, so that new ones are tested, too. */
const operatorEndpoints = school.app.routes.filter(({ path }) =>
  /^\/api\/v1\/(platform|commerce|contact|distribution)(\/|$)/.test(path),
);

const others = allRoles.filter((role) => !platformAdminRoles.includes(role));

it.each(others)("rejects all requests of the role %s to the platform's endpoints", async (role) => {
  const user = school.store.people.usersOf(demoSchoolId).find((one) => one.role === role);
  // Without a pending second factor, which would block every request anyway.
  const who = school.signedIn(user && { ...user, mfaRequired: false });
  expect((await who.get("/bootstrap")).body.user.role).toBe(role);
  expect(operatorEndpoints.length).toBeGreaterThan(30);
  expect(await unexpectedResponses(403, who, operatorEndpoints)).toEqual([]);
});

it("rejects all requests of visitors, and hides contact requests from operators who may only manage test schools", async () => {
  expect(await unexpectedResponses(401, school.visitor(), operatorEndpoints)).toEqual([]);
  const contactEndpoints = operatorEndpoints.filter(({ path }) =>
    /\/(contact|leads)(\/|$)/.test(path),
  );
  expect(contactEndpoints).toHaveLength(5);
  const testOperator = await school.as("corvanta_admin");
  expect(await unexpectedResponses(403, testOperator, contactEndpoints)).toEqual([]);
});
