import { beforeEach, expect, it, vi } from "vitest";
import type { AssistantChatRequest, AssistantConfig } from "../protocol/assistantClient";
import { AssistantError } from "../protocol/errors";
import type { AssistantChatResult, AssistantStreamHooks } from "../protocol/readAssistantStream";
import { AssistantConversation } from "./AssistantConversation";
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
function conversationWith(
  replies: Reply[],
  actions: Record<string, AssistantActionDefinition> = {},
) {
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
  const options = { client, store, voice, storageKey: "talk", onChange() {} };
  const conversation = new AssistantConversation(options);
  const messages = () =>
    conversation.items.map((item) =>
      item.kind === "ask" ? `? ${item.label}` : `${item.kind}: ${item.text}`,
    );
  const card = () => conversation.items.findLast((item) => item.kind === "ask");
  return {
    conversation,
    sent,
    messages,
    card,
    client,
    options,
    deliver: (piece: string) => deliver(piece),
  };
}

it("restores a conversation after a reload and continues it", async () => {
  const first = conversationWith([
    { text: "Od 5.", conversationId: id, requestId: id, provider: "openai", cloudUsed: true },
  ]);
  await first.conversation.send("  Od czego zacząć? ");
  expect(first.sent[0]).toMatchObject({ message: "Od czego zacząć?", context: { route: "/app" } });
  const response = first.conversation.items[1];
  if (response?.kind === "ask" || !response?.entry) throw new Error("no response");
  await first.conversation.rate(response.entry, -1);

  const next = conversationWith([]);
  expect(next.messages()).toEqual(["user: Od czego zacząć?", "assistant: Od 5."]);
  expect(next.conversation.items[1]).toMatchObject({
    entry: { cloud: "openai", requestId: id, rating: -1 },
  });
  await next.conversation.send("Dalej");
  expect(next.sent[0]?.conversationId).toBe(id);
  expect(next.messages().at(-1)).toBe("assistant: Brak odpowiedzi.");
});

it("keeps the part of a response that arrived before the user stopped it", async () => {
  const { conversation, messages, deliver } = conversationWith([
    "never",
    new AssistantError(404, "CONVERSATION_NOT_FOUND", "Nie ma."),
  ]);
  const turn = conversation.send("Co dalej?");
  expect(conversation.send("Jeszcze jedno"), "one question at a time").toBeUndefined();
  await vi.waitFor(() => {
    deliver("Najpierw ");
    expect(messages()).toContain("assistant: Najpierw ");
  });
  conversation.stop();
  await turn;
  expect([conversation.busy, ...messages()]).toEqual([
    undefined,
    "user: Co dalej?",
    "assistant: Najpierw ",
  ]);

  await conversation.send("A potem?");
  expect(messages().slice(2)).toEqual(["user: A potem?", "error: Nie ma."]);
  expect(JSON.parse(stored.get("talk") ?? "")).toMatchObject({ conversationId: null });
  expect(conversation.send("a".repeat(4001))).toBeUndefined();
  expect(messages().at(-1)).toContain("4000");
});

it("offers a question again whose answer was lost in a reload", async () => {
  const lost = conversationWith(["never"]);
  void lost.conversation.send("Od czego zacząć?");
  await vi.waitFor(() => expect(lost.sent).toHaveLength(1));
  const interrupted = "error: Połączenie z asystentem zostało przerwane.";
  const next = conversationWith([{ text: "Od 5." }]);
  expect(next.messages()).toEqual(["user: Od czego zacząć?", interrupted]);
  expect(next.conversation.lostQuestion).toBe("Od czego zacząć?");
  await next.conversation.send("Od czego zacząć?");
  expect(conversationWith([]).conversation.lostQuestion).toBeUndefined();

  const stopped = conversationWith(["never"]);
  const turn = stopped.conversation.send("Nieważne");
  stopped.conversation.stop();
  await turn;
  expect(conversationWith([]).messages().at(-1)).toBe("user: Nieważne");

  // Firefox ends the request before it leaves the page, and the first words are kept.
  const cut = conversationWith([]);
  const failure = new AssistantError(0, "NETWORK", "Brak połączenia.");
  vi.spyOn(cut.client, "chat").mockImplementation(async (_request, { onDelta } = {}) => {
    onDelta?.("Najpierw");
    throw failure;
  });
  await cut.conversation.send("Co dalej?");
  const { conversation, messages } = conversationWith([]);
  expect(conversation.lostQuestion).toBe("Co dalej?");
  expect(messages().slice(-2)).toEqual(["assistant: Najpierw", interrupted]);
});

it("asks before it runs an action, and sends the results to the assistant once", async () => {
  const open = vi.fn(() => ({ summary: "Otwarto oceny." }));
  const { conversation, sent, messages, card } = conversationWith(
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
  const turn = conversation.send("Pokaż oceny");
  await vi.waitFor(() => expect(card()).toBeDefined());
  expect([conversation.busy, open.mock.calls.length]).toEqual(["action", 0]);
  card()?.answer(true);
  await turn;
  expect(messages()).toEqual([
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
  expect(sent, "the results for the second response are sent with the next question").toHaveLength(
    2,
  );
  await conversation.send("Dziękuję");
  expect(sent[2]?.actionResults).toMatchObject([{ name: "quiet", ok: true }]);
});

it.each<[string, Reply]>([
  ["a response", "never"],
  ["a request for permission", { actions: [call("open"), call("open")] }],
])("discards %s that is pending when the user signs out", async (_what, reply) => {
  const handler = vi.fn();
  const { conversation, sent, client, deliver } = conversationWith(
    [{ text: "Tak.", requestId: id }, reply],
    {
      open: { handler },
    },
  );
  await conversation.send("Pierwsze");
  const [, response] = conversation.items;
  const turn = conversation.send("Drugie");
  await vi.waitFor(() => expect(sent).toHaveLength(2));
  await new Promise((resolve) => setTimeout(resolve));
  conversation.end();
  stored.clear();

  deliver("Późne słowa");
  await turn;
  if (response?.kind === "ask" || !response?.entry) throw new Error("no response");
  await conversation.rate(response.entry, 1);
  await conversation.report(response.entry, { kind: "other", consent: true });
  expect(client.report).toHaveBeenCalled();
  expect(conversation.send("Trzecie")).toBeUndefined();
  expect([stored.size, conversation.items.length, sent.length, handler.mock.calls.length]).toEqual([
    0, 0, 2, 0,
  ]);
});

it("starts a new conversation while an action waits for permission", async () => {
  const { conversation, card, messages, sent } = conversationWith([{ actions: [call("open")] }], {
    open: { handler: () => "" },
  });
  const turn = conversation.send("Otwórz");
  await vi.waitFor(() => expect(card()).toBeDefined());
  conversation.startOver();
  await turn;
  expect([conversation.busy, ...messages()]).toEqual([undefined, "assistant: Dzień dobry!"]);
  expect(sent).toHaveLength(1);
  expect(JSON.parse(stored.get("talk") ?? "")).toEqual({ conversationId: null, history: [] });
});

it("takes no questions while the school has switched the assistant off", async () => {
  const { conversation, client, messages } = conversationWith([
    new AssistantError(403, "ASSISTANT_DISABLED", ""),
  ]);
  await conversation.send("Halo?");
  expect(messages().at(-1)).toBe("error: Asystent AI jest wyłączony w tej aplikacji.");
  expect(conversation.send("Halo?")).toBeUndefined();
  const loadConfig = vi.spyOn(client, "config");
  await conversation.settings.refreshWhenOld();
  expect(loadConfig).not.toHaveBeenCalled();
  vi.setSystemTime(Date.now() + 60_000);
  await conversation.settings.refreshWhenOld();
  vi.useRealTimers();
  expect(conversation.settings.isDisabled).toBe(false);
});

it("shows a pupil why the assistant is not allowed, and still takes the next question", async () => {
  const reason = "Na rozmowy musi się zgodzić rodzic.";
  const { conversation, messages } = conversationWith([
    new AssistantError(403, "PUPIL_NOT_ALLOWED", reason),
    {},
  ]);
  await conversation.send("Halo?");
  expect(messages().at(-1)).toBe(`error: ${reason}`);
  expect(conversation.settings.isDisabled).toBe(false);
});

it("switches ratings off once the server rejects one as disabled", async () => {
  const { conversation, client, messages } = conversationWith([{ text: "Tak.", requestId: id }]);
  await conversation.send("Czy?");
  client.rate.mockRejectedValueOnce(new AssistantError(403, "FEEDBACK_DISABLED", "Wyłączone."));
  const entry = { role: "assistant", text: "Tak.", requestId: id } as const;
  await expect(conversation.rate(entry, 1)).rejects.toBeInstanceOf(AssistantError);
  expect(entry).not.toHaveProperty("rating");
  expect(messages().at(-1), "shown in the log, since the rating row is hidden").toBe(
    "error: Wyłączone.",
  );
  expect(conversation.settings.config?.feedback).toEqual({ enabled: false, allowReports: false });
});
