import { afterAll, expect, it } from "vitest";
import { sha256 } from "../store/sha256";
import { openSchool } from "../testing/openSchool";

const school = openSchool();
afterAll(school.close);

it("shows the safety team only the reported answer, even after its conversation is deleted", async () => {
  const parent = await school.as("parent");
  const head = await school.as("director");
  const teacher = await school.as("teacher");
  const question = { message: "Jak pomóc przy ułamkach?", mode: "parent" };
  const { reply, answerIndex, conversationId } = (await parent.post("/ai/chat", question)).body;
  const report = async (person = parent, text = reply, index = answerIndex) =>
    person.post("/records/safety", {
      aiAnswer: { conversationId, index, digest: sha256(text) },
      data: { title: "Zgłoszona odpowiedź AI", category: "OTHER_RISK", content: "Niemiłe" },
    });

  expect((await report(parent, `${reply} `)).status).toBe(409);
  expect((await report(parent, question.message, 0)).status, "the user's own words").toBe(404);
  expect((await report(teacher)).status, "another user's conversation").toBe(404);
  const { status, body } = await report();
  expect(status).toBe(200);

  await parent.send("DELETE", `/ai/conversations/${conversationId}`);
  const evidence = `/records/safety/${body.id}/ai-evidence`;
  expect((await head.get(evidence)).body).toEqual({ answer: reply });
  expect((await head.get("/records/safety")).text).not.toContain(JSON.stringify(reply));
  expect((await teacher.get(evidence)).status).toBe(404);
  expect((await parent.get(evidence)).status).toBe(404);

  const plain = { data: { title: "Proszę", category: "ABUSE", content: "o rozmowę" } };
  const other = (await parent.post("/records/safety", plain)).body.id;
  expect((await head.get(`/records/safety/${other}/ai-evidence`)).status).toBe(404);
});
