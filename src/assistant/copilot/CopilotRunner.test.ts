import { expect, it, vi } from "vitest";
import { ApiError } from "../../core/api/apiError";
import { countSentWrite } from "../../core/api/sentWrites";
import type { Material } from "../../journal/records/recordRules";
import type { MaterialRecord } from "../../teaching/MaterialRecord";
import type { AiGenerationRequest, AiGenerationStatus } from "../generation/materialGeneration";
import type { AssistantChatRequest, AssistantConfig } from "../protocol/assistantClient";
import type { AssistantChatResult } from "../protocol/readAssistantStream";
import { CopilotRunner, canPrepare, type SaveDraftRequest } from "./CopilotRunner";
import { type CopilotWork, newWork } from "./copilotWork";

const config: AssistantConfig = {
  appName: "Szkoła",
  voice: { enabled: false },
  actions: false,
  greeting: "",
};

const reply: AssistantChatResult = {
  text: "1. Porównaj 1/2 i 2/3.",
  conversationId: "c1",
  requestId: "r1",
  finishReason: "stop",
  provider: "local",
  cloudUsed: false,
  actions: [],
};

const classes = [{ id: "5a", name: "5a", grade: 5, teacherId: "", year: "" }];

const data: Material = {
  title: "Ułamki",
  subject: "Matematyka",
  type: "Kartkówka",
  level: "Łatwy",
  content: "1. Ile to 1/2 z 8?",
  sourceAttribution: "Z biblioteki",
  answerKey: "1. 4",
  rubric: "Razem: 1 pkt.",
  teacherNotes: "Rysujcie.",
  variant: "A",
  duration: 10,
  questions: [],
  aiGenerated: true,
};

const material: MaterialRecord = {
  id: "m1",
  classId: "5a",
  studentId: "",
  ownerId: "",
  status: "DRAFT",
  version: 3,
  createdAt: "",
  data,
};

const lost = new ApiError("Nie udało się połączyć.");
const refused = (status: number) => new ApiError("Nie.", status);

interface Case {
  work?: Partial<CopilotWork>;
  /** The server's responses to each status check, each request and each save. */
  found?: (AiGenerationStatus | Error | undefined)[];
  generated?: (MaterialRecord | Error)[];
  saved?: ({ id: string; version: number } | Error)[];
  chatReply?: Partial<AssistantChatResult>;
}

const next = <T>(responses: (T | Error)[], count: number): T => {
  const response = responses[count];
  if (response instanceof Error) throw response;
  return response as T;
};

async function open({ work, found = [], generated = [], saved = [], chatReply }: Case = {}) {
  const checkedIds: string[] = [];
  const requests: AiGenerationRequest[] = [];
  const writes: (SaveDraftRequest & { id?: string })[] = [];
  const chats: AssistantChatRequest[] = [];
  const start = newWork("5a");
  const runner = new CopilotRunner({
    work: { ...start, brief: { ...start.brief, topic: " Ułamki " }, ...work },
    client: {
      config: async () => config,
      async chat(request) {
        chats.push(request);
        return { ...reply, ...chatReply };
      },
      rate: async () => {},
    },
    requests: {
      loadStatus: async () => ({
        selectedProvider: "tavenor",
        local: { reachable: true, qualityAccepted: false },
        capabilities: [{ id: "structured-output", available: true }],
      }),
      loadAccess: async () => ({ enabled: true, allowed: true }),
      async findGeneration(id) {
        checkedIds.push(id);
        return next(found, checkedIds.length - 1);
      },
      async generate(request) {
        requests.push(request);
        return next(generated, requests.length - 1);
      },
      async saveDraft(id, write) {
        writes.push({ id, ...write });
        countSentWrite();
        return next(saved, writes.length - 1);
      },
    },
  });
  await runner.checkAvailability();
  return { runner, checkedIds, requests, writes, chats, prepare: () => runner.prepare(classes) };
}

it.each<[string, Case, boolean]>([
  ["no connection", { generated: [lost] }, true],
  ["a request that is still running", { generated: [refused(409)] }, true],
  ["a gateway timeout", { generated: [refused(504)] }, true],
  ["a rejected request", { generated: [refused(422)] }, false],
  ["a failed check of the last attempt", { found: [refused(500)] }, true],
  ["a last attempt that is still running", { found: [{ state: "PENDING" }] }, true],
  ["a last attempt that has failed", { found: [{ state: "FAILED" }] }, false],
])(
  "after %s, keeps the request only if the server may still finish it",
  async (_why, responses, isPending) => {
    const { runner, prepare } = await open(responses);
    await prepare();
    expect(runner.view()).toMatchObject({ isPreparing: false, proposalCount: 0 });
    expect(runner.view().error).not.toBe("");
    expect(runner.view().pending !== undefined).toBe(isPending);
  },
);

it("finds the generated material whose response was lost, even after a failed check", async () => {
  const { runner, checkedIds, requests, prepare } = await open({
    found: [undefined, refused(503), { ...material, state: "COMPLETE" }],
    generated: [lost],
  });
  await prepare();
  runner.changeBrief({ topic: "Coś innego" });
  await prepare();
  await prepare();
  expect(requests).toHaveLength(1);
  expect(requests[0]).toMatchObject({ requestId: checkedIds[0], chapter: "Ułamki", duration: 15 });
  expect(new Set(checkedIds).size).toBe(1);
  expect(runner.view()).toMatchObject({
    pending: undefined,
    stored: { id: "m1", version: 3 },
    brief: { level: "Łatwy", minutes: "10" },
    sheet: { answerKey: "1. 4" },
  });
});

it("shows that the preparation was stopped, and keeps the teacher's text", async () => {
  const { runner } = await open({ generated: [lost] });
  runner.edit({ content: "Moje zadanie" });
  const prepared = runner.prepare(classes);
  runner.stop();
  await prepared;
  expect(runner.view().error).toContain("Przygotowywanie zostało przerwane.");
  expect(runner.view().sheet.content).toBe("Moje zadanie");
  expect(runner.hasUnsavedSheet()).toBe(true);
});

it("sends the brief as one message, and leaves the answer key to the teacher", async () => {
  const { runner, chats, prepare } = await open();
  runner.edit({ answerKey: "stary klucz" });
  runner.changeBrief({ mode: "note" });
  await prepare();
  expect(chats[0]?.message).toMatch(
    /sprawdzenia\. Format: Kartkówka\. Przedmiot: Matematyka\. Poziom klasy: 5\. Czas: 15 minut\. Liczba zadań\/etapów: 5\. Trudność: Standard\. Temat i moje wskazówki: Ułamki\. Przygotuj/,
  );
  expect(runner.view().sheet).toMatchObject({
    title: "Kartkówka: Ułamki",
    content: reply.text,
    answerKey: "",
  });
  expect(runner.hasUnsavedSheet(), "it is not saved anywhere yet").toBe(true);
});

it.each([{ finishReason: "length" }, { text: " " }])(
  "rejects an incomplete response: %j",
  async (chatReply) => {
    const { runner, prepare } = await open({ chatReply });
    runner.changeBrief({ mode: "note" });
    await prepare();
    expect(runner.view().error).toContain("Propozycja jest niekompletna.");
    expect(runner.view().sheet.content).toBe("");
  },
);

it("saves the fields that the editor does not show, and copies a draft for another class", async () => {
  const { runner, writes, prepare } = await open({
    // The mark that the text is from the AI does not depend on the server's record.
    generated: [{ ...material, data: { ...data, aiGenerated: false } }],
    saved: [
      { id: "m1", version: 4 },
      { id: "m2", version: 1 },
    ],
  });
  await prepare();
  expect(runner.hasUnsavedSheet()).toBe(false);
  runner.edit({ title: " Ułamki w kuchni " });
  expect(await runner.save(), "unchecked").toBeUndefined();
  runner.confirm(true);
  expect(await runner.save()).toBe("m1");
  expect(writes[0]).toMatchObject({
    id: "m1",
    version: 3,
    data: { ...data, title: "Ułamki w kuchni" },
  });
  runner.copy();
  runner.changeBrief({ classId: "5b" });
  runner.confirm(true);
  expect(await runner.save()).toBe("m2");
  expect(writes[1]).toMatchObject({ id: undefined, classId: "5b", data: { aiGenerated: true } });
});

it("creates only one draft, even if responses are lost and the text changes", async () => {
  const { runner, writes } = await open({
    saved: [lost, { id: "m1", version: 1 }, lost, refused(409)],
  });
  const save = async (content: string) => {
    runner.edit({ title: "Moje", content });
    runner.confirm(true);
    return runner.save();
  };
  expect(await save("pierwsza")).toBeUndefined();
  expect(await save("druga")).toBeUndefined();
  expect(writes.map(({ id, version, data }) => [id, version, data.content])).toEqual([
    [undefined, undefined, "pierwsza"],
    [undefined, undefined, "pierwsza"],
    ["m1", 1, "druga"],
  ]);
  expect(writes[1]?.requestId).toBe(writes[0]?.requestId);
  expect(writes[0]?.data).toMatchObject({
    aiGenerated: false,
    teacherNotes: "Materiał autorski nauczyciela.",
  });
  // A colleague has changed the draft meanwhile: keep their version.
  expect(await save("druga")).toBeUndefined();
  expect(runner.view().needsCopy).toBe(true);
  expect(writes).toHaveLength(4);
});

it("can save the text as a copy if someone else has changed the draft", async () => {
  const { runner, writes } = await open({
    work: { stored: { id: "m1", version: 3 } },
    saved: [refused(409), { id: "m2", version: 1 }],
  });
  runner.edit({ title: "Moje", content: "Zadanie" });
  runner.confirm(true);
  expect(await runner.save()).toBeUndefined();
  expect(runner.view()).toMatchObject({ needsCopy: true, sheet: { content: "Zadanie" } });
  runner.copy();
  runner.confirm(true);
  expect(await runner.save()).toBe("m2");
  expect(writes[1]).toMatchObject({ id: undefined, classId: "5a", data: { content: "Zadanie" } });
  expect(runner.view()).toMatchObject({ needsCopy: false, saveError: "" });
});

it("can ask for the result of a lost request while no provider is available", async () => {
  const { runner, prepare } = await open({ generated: [lost] });
  expect(canPrepare({ ...runner.view(), status: undefined })).toBe(false);
  await prepare();
  expect(canPrepare({ ...runner.view(), status: undefined })).toBe(true);
});

it("corrects numbers only after typing, and needs a new confirmation once the level changes", async () => {
  const { runner } = await open();
  runner.changeBrief({ minutes: "2" });
  expect(runner.view().brief.minutes).toBe("2");
  runner.confirm(true);
  runner.changeBrief({ minutes: "200", count: "" });
  runner.correctNumbers();
  expect(runner.view()).toMatchObject({ brief: { minutes: "180", count: "1" }, isConfirmed: true });
  runner.changeBrief({ level: "Łatwy" });
  expect(runner.view().isConfirmed).toBe(false);
});

it("ignores generated material that arrives after the screen was closed", async () => {
  const { runner } = await open({ generated: [material] });
  const close = runner.open();
  await vi.waitFor(() => expect(runner.view().config).toBeDefined());
  const prepared = runner.prepare(classes);
  close();
  await prepared;
  expect(runner.view()).toMatchObject({ proposalCount: 0, sheet: { content: "" } });
});
