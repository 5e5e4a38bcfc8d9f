import { randomUUID } from "node:crypto";
import { afterAll, expect, it, vi } from "vitest";
import type { AiChatResponse, AiConversation } from "../../src/assistant/tutor/tutor";
import { openSchool, type Visitor } from "../testing/openSchool";

const school = openSchool();
afterAll(school.close);

const ask = async (person: Visitor, message: string, conversationId?: string) => {
  const response = await person.post("/ai/chat", { conversationId, message, mode: "parent" });
  return response.body as AiChatResponse;
};

it("shows a conversation only to its owner, and deletes it with the responses stored for repeated requests", async () => {
  const [parent, head] = [await school.as("parent"), await school.as("director")];
  const first = await ask(parent, "Jak pomóc przy ułamkach?");
  expect(first.answerIndex).toBe(1);
  const next = await ask(parent, "A jutro?", first.conversationId);
  expect(next).toMatchObject({ answerIndex: 3, conversationId: first.conversationId });

  const path = `/ai/conversations/${first.conversationId}`;
  const conversation: AiConversation = (await parent.get(path)).body;
  expect(conversation.messages.map(({ role }) => role).join(" ")).toBe(
    "user assistant user assistant",
  );
  expect((await head.get(path)).status).toBe(404);
  expect((await head.send("DELETE", path)).status).toBe(404);
  expect((await head.get("/ai/conversations")).body.items).toEqual([]);

  const speech = { conversationId: first.conversationId, messageIndex: 1 };
  const sound = await parent.post("/ai/speech", speech);
  expect(sound.headers.get("Content-Type")).toBe("audio/wav");
  expect((await parent.post("/ai/speech", { ...speech, messageIndex: 0 })).status).toBe(404);

  const requestId = randomUUID();
  const question = { requestId, conversationId: first.conversationId, message: "A pojutrze?" };
  const send = () => parent.post("/ai/chat", { ...question, mode: "parent" });
  expect((await send()).body).toEqual((await send()).body);
  const { id: userId } = (await parent.get("/auth/me")).body.user;
  const storedResponse = () =>
    school.store.operations.find(userId, "POST /api/v1/ai/chat", requestId);
  expect(storedResponse()?.answer).toContain("reply");

  await parent.send("DELETE", path);
  expect((await parent.get("/ai/conversations")).body.items).toEqual([]);
  expect(storedResponse()).toBeUndefined();
});

it("tells a user in distress where to find help, and stores nothing", async () => {
  const parent = await school.as("parent");
  const storeResponse = vi.spyOn(school.store.operations, "add");
  const message = "Boję się, że ktoś mnie krzywdzi";
  const sent = { requestId: randomUUID(), message, mode: "parent" };
  const response: AiChatResponse = (await parent.post("/ai/chat", sent)).body;
  expect(storeResponse).not.toHaveBeenCalled();
  expect(response).toMatchObject({ safety: true, conversationId: "" });
  expect(response.reply).toContain("112");
  expect((await parent.get("/ai/conversations")).body.items).toEqual([]);
});

it("accepts a photo, and rejects other files", async () => {
  const parent = await school.as("parent");
  const send = (bytes: number[]) => {
    const form = new FormData();
    form.append("image", new Blob([new Uint8Array(bytes)], { type: "image/jpeg" }), "zadanie.jpg");
    return parent.post("/ai/vision", form);
  };
  expect((await send([0xff, 0xd8, 0xff, 0xe0])).status).toBe(200);
  expect((await send([0x25, 0x50, 0x44, 0x46])).status).toBe(400);
});

it("summarizes a child's results and suggests an exercise, only to the child's own parent", async () => {
  const parent = await school.as("parent");
  const { children } = (await parent.get("/bootstrap")).body;
  const { body } = await parent.post("/ai/parent-summary", { studentId: children[1].id });
  expect(body.reply).toContain(children[1].name);
  expect(body.reply).toMatch(/średnia \d.*Frekwencja: \d.*Porozmawiajcie: /s);
  const head = await school.as("director");
  const { students } = (await head.get("/bootstrap")).body;
  const own = children.map(({ id }: { id: string }) => id);
  const stranger = students.find(({ id }: { id: string }) => !own.includes(id));
  expect((await parent.post("/ai/parent-summary", { studentId: stranger.id })).status).toBe(403);
});
