import { expect, it, vi } from "vitest";
import type { AssistantChatRequest, AssistantConfig } from "../protocol/assistantClient";
import { AssistantError } from "../protocol/errors";
import type { AssistantChatResult } from "../protocol/readAssistantStream";
import type { AssistantAccess } from "../schoolAssistant";
import { ChatRunner } from "./ChatRunner";

const config: AssistantConfig = {
  appName: "Szkoła",
  voice: { enabled: false },
  actions: false,
  greeting: "",
  feedback: { enabled: true, allowReports: false },
};

const reply: AssistantChatResult = {
  text: "Co już wiesz?",
  conversationId: "c1",
  requestId: "r1",
  finishReason: "stop",
  provider: "local",
  cloudUsed: false,
  actions: [],
};

interface Case {
  access?: AssistantAccess;
  /** The result of each question in order. */
  replies?: (Partial<AssistantChatResult> | Error)[];
}

/** Opens a conversation whose access check is done. */
async function open({ access = { enabled: true, allowed: true }, replies = [{}] }: Case = {}) {
  const sent: AssistantChatRequest[] = [];
  const rate = vi.fn(async () => {});
  let network = Promise.resolve();
  const runner = new ChatRunner({
    loadAccess: async () => access,
    client: {
      async config() {
        await network;
        return config;
      },
      async chat(request) {
        const next = replies[sent.length];
        sent.push(request);
        if (next instanceof Error) throw next;
        return { ...reply, ...next };
      },
      rate,
    },
  });
  await runner.checkAccess();
  /** Delays every later question until the returned function is called. */
  const delayNetwork = () => {
    let release = () => {};
    network = new Promise((resolve) => {
      release = resolve;
    });
    return release;
  };
  return { runner, sent, rate, delayNetwork };
}

it("continues one conversation until the user starts a new topic", async () => {
  const { runner, sent } = await open({ replies: [{}, {}, {}] });
  await runner.ask(" Ułamki ");
  await runner.ask("A dalej?");
  runner.startOver();
  await runner.ask("Wiersz");
  expect(sent.map(({ message, conversationId }) => [message, conversationId])).toEqual([
    ["Ułamki", undefined],
    ["A dalej?", "c1"],
    ["Wiersz", undefined],
  ]);
  expect(runner.view().turns).toHaveLength(1);
});

it.each<[string, Partial<AssistantChatResult> | Error, string, boolean]>([
  [
    "an incomplete response",
    { finishReason: "length" },
    "Odpowiedź jest niekompletna. Spróbuj krótszego pytania.",
    true,
  ],
  [
    "a stopped response",
    new AssistantError(0, "ABORTED", "Przerwano."),
    "Rozmowa została przerwana. Możesz poprawić pytanie.",
    true,
  ],
  [
    "a disabled assistant",
    new AssistantError(403, "ASSISTANT_DISABLED", "Wyłączony."),
    "Wyłączony.",
    false,
  ],
  [
    "a missing parental consent",
    new AssistantError(403, "PUPIL_NOT_ALLOWED", "Brak zgody."),
    "Brak zgody.",
    false,
  ],
])("keeps the question and shows the reason after %s", async (_how, result, error, isReady) => {
  const { runner } = await open({ replies: [result] });
  expect(await runner.ask("Ułamki")).toBe(false);
  const view = runner.view();
  expect(view).toMatchObject({ error, turns: [], isAsking: false });
  expect(view.config !== undefined).toBe(isReady);
  runner.startOver();
  expect(runner.view().error).toBe(isReady ? "" : error);
});

it("starts a new conversation if the server no longer has the old one", async () => {
  const gone = new AssistantError(404, "CONVERSATION_NOT_FOUND", "Nie ma jej.");
  const { runner, sent } = await open({ replies: [{}, gone, {}] });
  for (const question of ["1", "2", "2"]) await runner.ask(question);
  expect(sent.map(({ conversationId }) => conversationId)).toEqual([undefined, "c1", undefined]);
});

it("stops immediately, even while the network is still busy", async () => {
  const { runner, sent, delayNetwork } = await open();
  const release = delayNetwork();
  const asking = runner.ask("Ułamki");
  runner.stop();
  const error = "Rozmowa została przerwana. Możesz poprawić pytanie.";
  expect(runner.view()).toMatchObject({ error, isAsking: false });
  release();
  expect(await asking).toBe(false);
  expect(sent).toEqual([]);
});

it("ignores a response that arrives after the screen was closed", async () => {
  const { runner } = await open();
  const close = runner.open();
  await vi.waitFor(() => expect(runner.view().config).toBeDefined());
  const asking = runner.ask("Ułamki");
  close();
  expect(await asking).toBe(false);
  expect(runner.view().turns).toEqual([]);
});

it("shows why access was refused, and sends only one rating at a time", async () => {
  const refusal = { enabled: true, allowed: false, message: "Poczekaj na zgodę rodzica." };
  const refused = await open({ access: refusal });
  expect(refused.runner.view()).toMatchObject({ config: undefined, error: refusal.message });

  const { runner, rate } = await open();
  await runner.ask("Ułamki");
  const [turn] = runner.view().turns;
  if (!turn) throw new Error("no turn");
  expect(await Promise.all([runner.rate(turn, 1), runner.rate(turn, -1)])).toEqual([true, false]);
  expect(rate).toHaveBeenCalledOnce();
  expect(runner.view().turns[0]?.rating).toBe(1);
});
