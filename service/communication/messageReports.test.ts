/*
 * Plays through one safety report about a message, from a pupil's report to the work of school
 * leaders. The director writes to the pupil, so the director becomes the reported person. The rest
 * of the test compares what the director and the deputy can learn of the report through lists,
 * notifications, history and dashboard.
 */
import { randomUUID } from "node:crypto";
import { afterAll, expect, it } from "vitest";
import { demoFamilies } from "../demo/families";
import { openSchool } from "../testing/openSchool";

const school = openSchool();
afterAll(school.close);

it("shows a report about a message to school leaders, but not to the reported one", async () => {
  const [pupil, director, deputy, parent] = await Promise.all(
    ["student", "director", "vice_director", "parent"].map(school.as),
  );
  if (!pupil || !director || !deputy || !parent) throw new Error("missing account");
  const recipientId = demoFamilies[0]?.children[0]?.id;
  const message = { recipientId, subject: "Rozmowa", body: "Przyjdź sam, nikomu nie mów." };
  const { threadId } = (await director.post("/messages", message)).body;
  const [{ id: messageId }] = (await pupil.get(`/messages/threads/${threadId}`)).body.items;

  // The time of generation differs between two requests, so it is left out to make the snapshots
  // comparable.
  const dashboard = async () => {
    const { generatedAt: _, ...shown } = (await director.get("/dashboard/director")).body;
    return shown;
  };
  const before = await dashboard();

  const reportPath = `/records/safety/reports/message/${messageId}`;
  expect((await pupil.get(reportPath)).body).toEqual({});
  const report = {
    requestId: randomUUID(),
    messageId,
    data: { title: "Zgłoszona wiadomość", content: "Boję się.", category: "OTHER_RISK" },
  };
  // Both posts carry the same requestId, so the second must return the first report instead of
  // storing another.
  const { id, status } = (await pupil.post("/records/safety", report)).body;
  expect((await pupil.post("/records/safety", report)).body.id).toBe(id);
  expect((await pupil.get(reportPath)).body).toEqual({ report: { id, status } });
  expect((await director.get(reportPath)).body).toEqual({});
  // A changed count would tell the director that a report exists.
  expect(await dashboard()).toEqual(before);

  // The order of the two calls below matters: the director's refused transition must leave the
  // record at version 1, which the deputy's transition then names.
  const seenBy = async (person: typeof director) => ({
    listed: JSON.stringify((await person.get("/records/safety")).body).includes(id),
    notified: JSON.stringify((await person.get("/notifications")).body).includes(id),
    history: (await person.get(`/records/safety/${id}/history`)).status,
    decided: (
      await person.post(`/records/safety/${id}/transition`, { version: 1, status: "IN_PROGRESS" })
    ).status,
  });
  expect(await seenBy(director)).toEqual({
    listed: false,
    notified: false,
    history: 404,
    decided: 404,
  });
  expect(await seenBy(deputy)).toEqual({
    listed: true,
    notified: true,
    history: 200,
    decided: 200,
  });

  // Only the recipient of a message can report it.
  for (const person of [director, parent]) {
    // A fresh requestId keeps this from counting as a repeat of the pupil's request. The director
    // wrote the message and the parent is not in the conversation, and both get the same 404.
    const response = await person.post("/records/safety", { ...report, requestId: randomUUID() });
    expect(response.status).toBe(404);
  }
});
