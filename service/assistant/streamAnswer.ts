import { randomUUID } from "node:crypto";
import { setTimeout as wait } from "node:timers/promises";
import type { Context } from "hono";
import { streamText } from "../http/streamText";

interface StreamedAnswer {
  text: string;
  /** The action that the page should run. */
  action?: { name: string; arguments: object };
  conversationId: string;
  requestId: string;
}

/** Milliseconds between two parts. The message "Odpowiedz powoli" asks for the slow pace. */
const pace = { usual: 25, slow: 600 };

/** The message "Pokaż błąd" causes this error, as an overloaded model would. */
const failure = { code: "MODEL_BUSY", message: "Asystent jest teraz zajęty, spróbuj za chwilę." };

export const willFail = (question: string) => /^pokaż błąd/i.test(question);

/** Sends an answer in small parts, as an AI model does. */
export function streamAnswer(http: Context, question: string, answer: StreamedAnswer): Response {
  const { text, action, conversationId, requestId } = answer;
  const fails = willFail(question);
  const delay = /^odpowiedz powoli/i.test(question) ? pace.slow : pace.usual;

  async function* events(): AsyncGenerator<string> {
    const event = (name: string, data: object) =>
      `event: ${name}\ndata: ${JSON.stringify(data)}\n\n`;
    for (const piece of text.match(/\S+\s*\S*\s*/g) ?? []) {
      yield event("delta", { text: piece });
      await wait(delay);
      if (fails) return yield event("error", failure);
    }
    if (action) yield event("action", { id: randomUUID(), ...action });
    yield event("done", {
      conversationId,
      requestId,
      finishReason: "stop",
      provider: "local",
      cloudUsed: false,
    });
  }

  const headers = { "Content-Type": "text/event-stream" };
  return new Response(streamText(http, events()), { headers });
}
