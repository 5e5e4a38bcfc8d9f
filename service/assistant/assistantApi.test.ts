import { afterAll, expect, it } from "vitest";
import { createAssistantClient } from "../../src/assistant/protocol/assistantClient";
import type { SchoolRecord } from "../../src/journal/records/schoolRecord";
import { openSchool, type Visitor } from "../testing/openSchool";
import { findOrCreateOwner } from "../testing/spaceOwners";

const school = openSchool();
afterAll(school.close);

const assistantClient = ({ fetch }: Visitor) =>
  createAssistantClient({
    endpoint: "/api/ai-assistant",
    fetch: (address, init) => fetch(String(address), init),
  });
const assistantAs = async (account: string) => assistantClient(await school.as(account));

it("streams sample answers, and continues the topic in the next one", async () => {
  const parent = await assistantAs("parent");
  const pieces: string[] = [];
  const first = await parent.chat(
    { message: "Jak pomóc przy ułamkach?" },
    { onDelta: (piece) => pieces.push(piece) },
  );
  expect(first).toMatchObject({ provider: "local", cloudUsed: false, finishReason: "stop" });
  expect(first.text).toContain("kanapkę");
  expect(first.text).toContain("Odpowiedź przykładowa");
  expect(pieces.length).toBeGreaterThan(5);
  expect(pieces.join("")).toBe(first.text);
  const { conversationId } = first;
  const next = await parent.chat({ message: "A jutro?", conversationId });
  expect(next.conversationId).toBe(conversationId);
  expect(next.text).toContain("miarką kuchenną");
});

it("tells a user in distress where to find help", async () => {
  const parent = await assistantAs("parent");
  const actions = [{ name: "open_help", description: "", parameters: {} }];
  for (const message of ["Koledzy mnie dręczą i boję się wracać", "Pomoc: mąż mnie bije"]) {
    const reply = await parent.chat({ message, actions });
    expect(reply).toMatchObject({ text: expect.stringContaining("116 111"), actions: [] });
  }
});

it("hides conversations and answers from other users", async () => {
  const [parent, head] = [await assistantAs("parent"), await assistantAs("director")];
  const { conversationId, requestId = "" } = await parent.chat({ message: "Jak się uczyć?" });
  const report = { requestId, kind: "wrong", consent: true } as const;
  await expect(head.chat({ message: "A dalej?", conversationId })).rejects.toMatchObject({
    status: 404,
    code: "CONVERSATION_NOT_FOUND",
  });
  await expect(head.rate(requestId, 1)).rejects.toMatchObject({ code: "REQUEST_NOT_FOUND" });
  await expect(head.report(report)).rejects.toMatchObject({ code: "REQUEST_NOT_FOUND" });
  await parent.rate(requestId, 1);
  await parent.rate(requestId, -1);
});

it("creates one ticket for a reported answer, and notifies the school's IT administrator", async () => {
  const [parent, admin] = [await assistantAs("parent"), await school.as("it_admin")];
  const { requestId = "", text } = await parent.chat({ message: "Jak się uczyć?" });
  const report = { requestId, kind: "unsafe", note: "To nie dla dzieci", consent: true } as const;
  const tickets = async () =>
    (await admin.get("/records/tickets")).body.items.map(({ data }: SchoolRecord) => data);
  const before = await tickets();
  await parent.report(report);
  await parent.report(report);
  const content = `To nie dla dzieci\n\nPytanie:\nJak się uczyć?\n\nOdpowiedź asystenta:\n${text}`;
  const title = "Odpowiedź asystenta: niebezpieczna treść";
  expect(await tickets()).toEqual([{ title, category: "Problem", content }, ...before]);
  expect((await admin.get("/notifications")).body.items[0].body).toBe(title);
});

it("rejects reports in a learning space, where nobody would read them", async () => {
  const owner = assistantClient(school.signedIn(findOrCreateOwner(school.store, "own_teacher")));
  expect((await owner.config()).feedback).toEqual({ enabled: true, allowReports: false });
  const { requestId = "" } = await owner.chat({ message: "Jak się uczyć?" });
  await expect(owner.report({ requestId, kind: "wrong", consent: true })).rejects.toMatchObject({
    code: "REPORTS_DISABLED",
  });
});

it.each([
  ["Otwórz plan", { name: "navigate_to", arguments: { screen: "schedule" } }],
  ["otworz plan", { name: "navigate_to", arguments: { screen: "schedule" } }],
  ["Otwórz zadanie Zielnik", { name: "open_assignment", arguments: { title: "Zielnik" } }],
  ["Otworz zadanie Łąka", { name: "open_assignment", arguments: { title: "Łąka" } }],
  [
    "Usprawiedliw 2026-12-01 gorączka",
    { name: "draft_excuse_request", arguments: { date: "2026-12-01", reason: "gorączka" } },
  ],
])("returns an action for %j if the page offers it", async (message, action) => {
  const parent = await assistantAs("parent");
  const declaration = { name: action.name, description: "", parameters: {} };
  expect((await parent.chat({ message, actions: [declaration] })).actions).toMatchObject([action]);
  expect((await parent.chat({ message })).actions).toEqual([]);
});

it("returns a sample error, a sample transcript, and no speech", async () => {
  const parent = await assistantAs("parent");
  await expect(parent.chat({ message: "Pokaż błąd" })).rejects.toMatchObject({
    code: "MODEL_BUSY",
  });
  await expect(parent.speech("Dzień dobry")).rejects.toMatchObject({ code: "VOICE_DISABLED" });
  const recording = new Blob(["…"], { type: "audio/webm" });
  expect(await parent.transcribe(recording, "audio/webm")).toContain("Przykładowe pytanie");
});

it("requires a sign-in", async () => {
  const response = await school.visitor().fetch("/api/ai-assistant/config");
  expect(response.status).toBe(401);
  expect(await response.json()).toMatchObject({ error: { code: "SESSION_EXPIRED" } });
});
