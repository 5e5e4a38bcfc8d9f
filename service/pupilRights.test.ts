import { afterAll, expect, it } from "vitest";
import { openSchool } from "./testing/openSchool";
import { unexpectedResponses } from "./testing/unexpectedResponses";

const school = openSchool();
afterAll(school.close);

// Paths without `/api` are under `/api/v1`.

const openToPupils = [
  "DELETE /account-deletion",
  "DELETE /ai/conversations/:id",
  "DELETE /reviews/mine",
  "PATCH /profile",
  "POST /account-deletion",
  "POST /ai/chat",
  "POST /ai/speech",
  "POST /ai/transcribe",
  "POST /ai/vision",
  "POST /api/ai-assistant/chat",
  "POST /api/ai-assistant/ratings",
  "POST /api/ai-assistant/reports",
  "POST /api/ai-assistant/transcribe",
  "POST /clubs/:id/enrollments",
  "POST /exams/:id/attempt",
  "POST /exams/:id/start",
  "POST /learning/:id/answer",
  "POST /messages",
  "POST /messages/threads/:id/read",
  "POST /notifications/read-all",
  "POST /notifications/state",
  "POST /practice",
  "POST /practice/:id/answer",
  "POST /practice/:id/hint",
  "POST /public/account-deletion/cancel",
  "POST /public/account-deletion/cancel-token",
  "POST /public/leads",
  "POST /public/register",
  "POST /public/verify-email",
  "POST /push/probes",
  "POST /push/probes/:id/confirm",
  "POST /push/register",
  "POST /quiz/:id",
  "POST /records/announcements/:id/ack",
  "POST /studio/speech",
  "PUT /me/avatar",
  "PUT /messages/threads/:id/contact",
  "PUT /notifications/preferences",
  "PUT /studio/preferences",
];

/**
 * The rights depend on the item, so these endpoints look for it first, and an unknown one is a 404.
 * Their own tests must show that they reject the wrong people.
 */
const rightsDependOnItem = [
  "DELETE /records/:kind/:id",
  "PATCH /clubs/:id",
  "PATCH /paper/results/:id",
  "PATCH /records/:kind/:id",
  "POST /assessment/rubric",
  "POST /clubs/:id/enrollments/:enrollmentId/decision",
  "POST /clubs/:id/occurrences",
  "POST /clubs/:id/transition",
  "POST /consultations/:id/decision",
  "POST /exams/:id/grade",
  "POST /exams/:id/manage",
  "POST /paper/results/:id/grade",
  "POST /records/:kind",
  "POST /records/:kind/:id/transition",
  "PUT /classification/:id/entry",
  "PUT /clubs/:id/attendance",
];

it("rejects a pupil's writes to all endpoints that are not listed above", async () => {
  // Everyone may sign in and out, and signing out would end the pupil's session here.
  const writes = school.app.routes.filter(
    ({ method, path }) => !["ALL", "GET"].includes(method) && !path.includes("/auth/"),
  );
  const notRejected = await unexpectedResponses(403, await school.as("student"), writes);
  expect(
    notRejected.map(({ endpoint }) => endpoint.replace("/api/v1", "")).sort(),
    "For a new endpoint: call `call.allow` first, or add the endpoint to one of the lists",
  ).toEqual([...openToPupils, ...rightsDependOnItem].sort());
});
