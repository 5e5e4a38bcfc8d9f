import { beforeEach, expect, it, vi } from "vitest";
import type { AssistantChatRequest, AssistantConfig } from "../protocol/assistantClient";
import { AssistantError } from "../protocol/errors";
import type { AssistantChatResult, AssistantStreamHooks } from "../protocol/readAssistantStream";
import { AssistantTalk } from "./AssistantTalk";
import { type AssistantActionDefinition, registerAction } from "./pageActions";

const id = "0b8f2b0e-6a3c-4f1e-9d55-0a4c7c2f9e11";
const config: AssistantConfig = {
  appName: "Szkoła",
  voice: { enabled: false },
  actions: true,
  greeting: "Dzień dobry!",
  feedback: { enabled: true, allowReports: true },
};
const call = (name: string) => ({ id: "1", name, arguments: { to: "oceny" } });

type Reply = Partial<AssistantChatResult> | AssistantError | "never";

let stored: Map<string, string>;
beforeEach(() => {
  stored = new Map();
  vi.stubGlobal("sessionStorage", {
    getItem: (key: string) => stored.get(key) ?? null,
    setItem: (key: string, value: string) => stored.set(key, value),
  });
  return () => vi.unstubAllGlobals();
});

/** A conversation with these replies in order; each may arrive in pieces. */
function talkWith(replies: Reply[], actions: Record<string, AssistantActionDefinition> = {}) {
  const sent: AssistantChatRequest[] = [];
  let deliver: (piece: string) => void = () => {};
  const client = {
    config: async () => config,
    chat: (
      request: AssistantChatRequest,
      { signal, onDelta }: AssistantStreamHooks & { signal?: AbortSignal } = {},
    ) => {
      sent.push(request);
      deliver = (piece) => onDelta?.(piece);
      return new Promise<AssistantChatResult>((resolve, reject) => {
        signal?.addEventListener("abort", () => reject(new AssistantError(0, "ABORTED", "")));
        const reply = replies.shift() ?? {};
        if (reply instanceof Error) reject(reply);
        else if (reply !== "never") {
          resolve({
            provider: "local",
            cloudUsed: false,
            finishReason: "stop",
            text: "",
            actions: [],
            ...reply,
          });
        }
      });
    },
    rate: vi.fn(async () => {}),
    report: vi.fn(async () => {}),
  };
  const store = { context: { route: "/app" }, actions: new Map() };
  for (const [name, definition] of Object.entries(actions)) {
    registerAction(store, name, definition);
  }
  const voice = { beginQuestion() {}, startFeed: () => undefined, stop: vi.fn() };
  const start = { client, store, voice, storageKey: "talk", onChange() {} };
  const talk = new AssistantTalk(start);
  const shown = () =>
    talk.items.map((item) =>
      item.kind === "ask" ? `? ${item.label}` : `${item.kind}: ${item.text}`,
    );
  const card = () => talk.items.findLast((item) => item.kind === "ask");
  return { talk, sent, shown, card, client, start, deliver: (piece: string) => deliver(piece) };
}

it("remembers a conversation, and goes on with it after a reload", async () => {
  const first = talkWith([
    { text: "Od 5.", conversationId: id, requestId: id, provider: "openai", cloudUsed: true },
  ]);
  await first.talk.send("  Od czego zacząć? ");
  expect(first.sent[0]).toMatchObject({ message: "Od czego zacząć?", context: { route: "/app" } });
  const answer = first.talk.items[1];
  if (answer?.kind === "ask" || !answer?.entry) throw new Error("no answer");
  await first.talk.rate(answer.entry, -1);

  const next = talkWith([]);
  expect(next.shown()).toEqual(["user: Od czego zacząć?", "assistant: Od 5."]);
  expect(next.talk.items[1]).toMatchObject({
    entry: { cloud: "openai", requestId: id, rating: -1 },
  });
  await next.talk.send("Dalej");
  expect(next.sent[0]?.conversationId).toBe(id);
  expect(next.shown().at(-1)).toBe("assistant: Brak odpowiedzi.");
});

it("keeps the words that came before an answer was stopped or lost", async () => {
  const { talk, shown, deliver } = talkWith([
    "never",
    new AssistantError(404, "CONVERSATION_NOT_FOUND", "Nie ma."),
  ]);
  const turn = talk.send("Co dalej?");
  expect(talk.send("Jeszcze jedno"), "one question at a time").toBeUndefined();
  await vi.waitFor(() => {
    deliver("Najpierw ");
    expect(shown()).toContain("assistant: Najpierw ");
  });
  talk.stop();
  await turn;
  expect([talk.busy, ...shown()]).toEqual([undefined, "user: Co dalej?", "assistant: Najpierw "]);

  await talk.send("A potem?");
  expect(shown().slice(2)).toEqual(["user: A potem?", "error: Nie ma."]);
  expect(JSON.parse(stored.get("talk") ?? "")).toMatchObject({ conversationId: null });
  expect(talk.send("a".repeat(4001))).toBeUndefined();
  expect(shown().at(-1)).toContain("4000");
});

it("asks before it acts, and tells the assistant once what came of it", async () => {
  const open = vi.fn(() => ({ summary: "Otwarto oceny." }));
  const { talk, sent, shown, card } = talkWith(
    [
      { actions: [call("open"), call("quiet"), call("broken"), call("gone")] },
      { text: "Już.", actions: [call("quiet")] },
      { text: "Dobrze." },
    ],
    {
      open: { handler: open, label: () => "Otwórz oceny" },
      quiet: { handler: () => 7, confirm: false, label: () => "Cicho" },
      broken: { handler: () => Promise.reject("Nie."), confirm: false, label: () => "Zepsuj" },
    },
  );
  const turn = talk.send("Pokaż oceny");
  await vi.waitFor(() => expect(card()).toBeDefined());
  expect([talk.busy, open.mock.calls.length]).toEqual(["action", 0]);
  card()?.answer(true);
  await turn;
  expect(shown()).toEqual([
    "user: Pokaż oceny",
    "? Otwórz oceny",
    "note: Wykonano: Otwórz oceny",
    "note: Wykonano: Cicho",
    "error: Nie udało się wykonać: Zepsuj",
    "error: Odrzucono nieznaną akcję: gone",
    "assistant: Już.",
    "note: Wykonano: Cicho",
  ]);
  expect(sent[1]).toMatchObject({
    message: "Kontynuuj.",
    actionResults: [
      { name: "open", ok: true, summary: "Otwarto oceny." },
      { name: "quiet", ok: true, summary: "Wykonano." },
      { name: "broken", ok: false, summary: "Błąd: Nie." },
      { name: "gone", ok: false },
    ],
  });
  expect(sent, "the second answer's results wait for a question").toHaveLength(2);
  await talk.send("Dziękuję");
  expect(sent[2]?.actionResults).toMatchObject([{ name: "quiet", ok: true }]);
});

it.each<[string, Reply]>([
  ["an answer", "never"],
  ["a question card", { actions: [call("open"), call("open")] }],
])("leaves nothing of %s to the next person", async (_what, reply) => {
  const handler = vi.fn();
  const { talk, sent, client, deliver } = talkWith([{ text: "Tak.", requestId: id }, reply], {
    open: { handler },
  });
  await talk.send("Pierwsze");
  const [, answer] = talk.items;
  const turn = talk.send("Drugie");
  await vi.waitFor(() => expect(sent).toHaveLength(2));
  await new Promise((resolve) => setTimeout(resolve));
  talk.end();
  stored.clear();

  deliver("Późne słowa");
  await turn;
  if (answer?.kind === "ask" || !answer?.entry) throw new Error("no answer");
  await talk.rate(answer.entry, 1);
  await talk.report(answer.entry, { kind: "other", consent: true });
  expect(client.report).toHaveBeenCalled();
  expect(talk.send("Trzecie")).toBeUndefined();
  expect([stored.size, talk.items.length, sent.length, handler.mock.calls.length]).toEqual([
    0, 0, 2, 0,
  ]);
});

it("begins a new conversation in the middle of a question", async () => {
  const { talk, card, shown, sent } = talkWith([{ actions: [call("open")] }], {
    open: { handler: () => "" },
  });
  const turn = talk.send("Otwórz");
  await vi.waitFor(() => expect(card()).toBeDefined());
  talk.startOver();
  await turn;
  expect([talk.busy, ...shown()]).toEqual([undefined, "assistant: Dzień dobry!"]);
  expect(sent).toHaveLength(1);
  expect(JSON.parse(stored.get("talk") ?? "")).toEqual({ conversationId: null, history: [] });
});

it("is switched off by the school, and on again", async () => {
  const { talk, client, shown } = talkWith([new AssistantError(403, "ASSISTANT_DISABLED", "")]);
  await talk.send("Halo?");
  expect(shown().at(-1)).toBe("error: Asystent AI jest wyłączony w tej aplikacji.");
  expect(talk.send("Halo?")).toBeUndefined();
  const asked = vi.spyOn(client, "config");
  await talk.settings.refreshWhenOld();
  expect(asked).not.toHaveBeenCalled();
  vi.setSystemTime(Date.now() + 60_000);
  await talk.settings.refreshWhenOld();
  vi.useRealTimers();
  expect(talk.settings.isDisabled).toBe(false);
});

it("tells a pupil why it may not answer, and takes the next question", async () => {
  const reason = "Na rozmowy musi się zgodzić rodzic.";
  const { talk, shown } = talkWith([new AssistantError(403, "PUPIL_NOT_ALLOWED", reason), {}]);
  await talk.send("Halo?");
  expect(shown().at(-1)).toBe(`error: ${reason}`);
  expect(talk.settings.isDisabled).toBe(false);
});

it("offers no more ratings once the school refuses one", async () => {
  const { talk, client, shown } = talkWith([{ text: "Tak.", requestId: id }]);
  await talk.send("Czy?");
  client.rate.mockRejectedValueOnce(new AssistantError(403, "FEEDBACK_DISABLED", "Wyłączone."));
  const entry = { role: "assistant", text: "Tak.", requestId: id } as const;
  await expect(talk.rate(entry, 1)).rejects.toBeInstanceOf(AssistantError);
  expect(entry).not.toHaveProperty("rating");
  expect(shown().at(-1), "the row that said so before is hidden").toBe("error: Wyłączone.");
  expect(talk.settings.config?.feedback).toEqual({ enabled: false, allowReports: false });
});
