/*
 * Tests the path of an assistant's answer from raw bytes to a result or an error, along with the
 * checks on what the user sends back. The small tables cover the choice of messages, the event
 * stream parser and the validation of reports and action names. The chat cases run twice, once
 * with the client that the application uses and once with the client taken out of the built
 * script, so that the two can't drift apart unnoticed. In them a stubbed global fetch supplies the
 * responses; the last test passes its own fetch to the client instead.
 */
import { runInThisContext } from "node:vm";
import { afterEach, describe, expect, it, vi } from "vitest";
import { buildAssistantScript } from "../../../tools/assistantScript";
import { createEventStreamParser, type ServerSentEvent } from "../../core/api/eventStream";
import { type AssistantClient, createAssistantClient } from "./assistantClient";
import { validateActionCall, validateAssistantReport } from "./checks";
import type { AssistantError } from "./errors";
import { assistantErrorMessage, assistantMessages as texts } from "./messages";

const id = "0b8f2b0e-6a3c-4f1e-9d55-0a4c7c2f9e11";

// The rows sit where one lookup gives way to the next. RATE_LIMITED has an exact entry, while
// RATE_LIMIT_DAY falls through to the quota pattern. HTTP_504 matches by its status alone, and
// MODEL_DISABLED with 200 by its code alone. The name "constructor" exists on every plain object,
// so it would go wrong if the table of codes were read without regard to inherited properties.
it.each<[code: string, status: number, message: keyof typeof texts]>([
  ["RATE_LIMITED", 429, "rateLimited"],
  ["RATE_LIMIT_DAY", 429, "quota"],
  ["SCHOOL_QUOTA_USED", 400, "quota"],
  ["VOICE_DISABLED", 403, "voiceDisabled"],
  ["FEEDBACK_DISABLED", 403, "feedbackDisabled"],
  ["MODEL_DISABLED", 200, "unavailable"],
  ["UPSTREAM_TIMEOUT", 502, "timeout"],
  ["HTTP_504", 504, "timeout"],
  ["HTTP_401", 401, "unavailable"],
  ["LOGIN_REQUIRED", 401, "login"],
  ["HTTP_413", 413, "tooLarge"],
  ["HTTP_429", 429, "quota"],
  ["HTTP_422", 422, "invalid"],
  ["constructor", 0, "generic"],
])("has a message for %s with the status %i: %s", (code, status, message) =>
  expect(assistantErrorMessage(code, status)).toBe(texts[message]),
);

// The first row cuts a line end between its two characters. If the parser took them for two line
// ends, the blank line between would split the data into two events, "a" and "b", instead of
// "a\nb". An id with a null character is ignored, so the earlier id 1 stays in force.
it.each<[string, string[], Partial<ServerSentEvent>[]]>([
  ["a line end cut in two", ["data: a\r", "\ndata: b\r\n\r\n"], [{ data: "a\nb" }]],
  ["a lone carriage return", ["data: a\r\rdata: b\n\n"], [{ data: "a" }, { data: "b" }]],
  ["one space after the colon", ["data:a\ndata: b\ndata:  c\n\n"], [{ data: "a\nb\n c" }]],
  [
    "a last event without its blank line",
    ["event: done\ndata: {}"],
    [{ event: "done", data: "{}" }],
  ],
  ["an event without data", ["event: done\n\ndata: a\n\n"], [{ event: "message", data: "a" }]],
  [
    "an id, which also applies to the next event",
    ["id: 1\ndata: a\n\nid: \0\ndata: b\n\n"],
    [
      { id: "1", data: "a" },
      { id: "1", data: "b" },
    ],
  ],
  ["comments and other fields", [": still here\nretry: 5\nEvent: x\ndata: a\n\n"], [{ data: "a" }]],
])("reads %s", (_what, pieces, expected) => {
  const events: ServerSentEvent[] = [];
  const parser = createEventStreamParser((event) => events.push(event));
  for (const piece of pieces) parser.push(piece);
  // Ending the parser must hand over an event that still waits for its blank line, as in the row
  // with "event: done".
  parser.end();
  // Compares just the fields that a row lists, so a row can leave out the event name or the id.
  expect(events).toMatchObject(expected);
});

/** A response whose bytes arrive in pieces of this size. */
function streamed(text: string, size = 7): Response {
  // Cutting bytes instead of characters makes it possible to split one character: the balloon in
  // the test below takes four bytes in UTF-8.
  const bytes = new TextEncoder().encode(text);
  return new Response(
    new ReadableStream({
      start(controller) {
        for (let at = 0; at < bytes.length; at += size) {
          controller.enqueue(bytes.slice(at, at + size));
        }
        controller.close();
      },
    }),
  );
}

/**
 * JSON.stringify escapes line breaks inside strings, so the data stays on one line and the blank
 * line ends the event.
 */
const event = (name: string, data: unknown) => `event: ${name}\ndata: ${JSON.stringify(data)}\n\n`;

/** The client inside the floating assistant's script. */
async function scriptClient(): Promise<AssistantClient> {
  const elements: (new () => { api: AssistantClient })[] = [];
  // Stands in for the parts of a page that the script uses. The define function keeps the
  // element's class in the array instead of registering it, and each attribute reads "/api/", the
  // endpoint that the other client has too.
  const page = {
    HTMLElement: class {
      getAttribute = () => "/api/";
    },
    customElements: {
      get() {},
      define: (_name: string, element: (typeof elements)[number]) => elements.push(element),
    },
    window: { dispatchEvent() {} },
  };
  // The stubs have to be global, because runInThisContext gives the script the global object but
  // not the variables of this function.
  for (const [name, value] of Object.entries(page)) vi.stubGlobal(name, value);
  runInThisContext(await buildAssistantScript());
  // A class keeps the base it was defined with, so the element can still be constructed after the
  // stubs are gone.
  vi.unstubAllGlobals();
  const [Element] = elements;
  if (!Element) throw new Error("The script defines no element.");
  return new Element().api;
}

// The script's client is awaited here, at the top level, because the table must be complete when
// the tests are collected.
describe.each([
  ["the application", createAssistantClient({ endpoint: "/api/" })],
  ["the floating assistant", await scriptClient()],
])("%s", (_where, client) => {
  function chat(response: Response | Error, signal?: AbortSignal) {
    const deltas: string[] = [];
    // Both clients were created before this stub, so they must look up the global fetch when a
    // request starts. An Error in place of a response makes fetch reject.
    vi.stubGlobal("fetch", async () => {
      if (response instanceof Error) throw response;
      return response.clone();
    });
    const turn = client.chat({ message: "?" }, { signal, onDelta: (text) => deltas.push(text) });
    return { turn, deltas };
  }

  afterEach(() => void vi.unstubAllGlobals());

  it("joins a streamed response, even if a character is split between two chunks", async () => {
    const call = { id: "1", name: "openScreen", arguments: { to: "oceny" } };
    // Malformed and late events must leave no trace: a delta without text, an action whose
    // arguments are an array, and the delta and error that follow "done".
    const stream = [
      event("delta", { text: "Brawo 🎈" }),
      event("delta", { text: "!" }),
      event("delta", {}),
      event("action", call),
      event("action", { ...call, arguments: [] }),
      event("done", {
        conversationId: "c",
        provider: "openai",
        cloudUsed: false,
        requestId: id.toUpperCase(),
      }),
      event("delta", { text: "za późno" }),
      event("error", { code: "BUSY" }),
    ];
    // Size 1 splits every character of several bytes. Size 4096 holds the whole stream, so "done"
    // and the events after it arrive in a single read, and stopping the reading is not enough to
    // drop them.
    for (const size of [1, 5, 4096]) {
      const { turn, deltas } = chat(streamed(stream.join(""), size));
      expect(await turn).toEqual({
        text: "Brawo 🎈!",
        actions: [call],
        conversationId: "c",
        finishReason: "stop",
        provider: "openai",
        // OpenAI always runs in the cloud, whatever the server says.
        cloudUsed: true,
        requestId: id,
      });
      // The hook runs once for each delta event with text, however the bytes were cut.
      expect(deltas).toEqual(["Brawo 🎈", "!"]);
    }
  });

  // Errors inside a stream keep the response's status, here 200, except ASSISTANT_DISABLED, which
  // becomes 403. The code "oops" is refused for its small letters and the message of 301
  // characters for being one too long, so both fall back to defaults.
  it.each<[string, Response | Error, Pick<AssistantError, "status" | "code" | "message">]>([
    [
      "a stream that breaks off",
      streamed(event("delta", { text: "Zacz" })),
      { status: 502, code: "STREAM_INTERRUPTED", message: texts.interrupted },
    ],
    [
      "an error within the stream",
      streamed(event("error", { code: "ASSISTANT_DISABLED" })),
      { status: 403, code: "ASSISTANT_DISABLED", message: texts.ASSISTANT_DISABLED },
    ],
    [
      "an error with an invalid code",
      streamed(event("error", { code: "oops", message: "x".repeat(301) })),
      { status: 200, code: "ASSISTANT_ERROR", message: texts.generic },
    ],
    [
      "an error without a message",
      streamed(event("error", { code: "MODEL_BUSY", message: " " })),
      { status: 200, code: "MODEL_BUSY", message: texts.busy },
    ],
    [
      "a refusal in the server's own words",
      Response.json({ error: { code: "SCHOOL_CLOSED", message: "Szkoła śpi." } }, { status: 403 }),
      { status: 403, code: "SCHOOL_CLOSED", message: "Szkoła śpi." },
    ],
    [
      "an HTML page in place of JSON",
      new Response("<h1>Bad gateway</h1>", { status: 502 }),
      { status: 502, code: "HTTP_502", message: texts.unavailable },
    ],
    [
      "no connection",
      new TypeError("Failed to fetch"),
      { status: 0, code: "NETWORK", message: texts.network },
    ],
    [
      "a request that took too long",
      new DOMException("", "TimeoutError"),
      { status: 0, code: "ABORTED", message: texts.aborted },
    ],
  ])("fails on %s", async (_what, response, expected) => {
    // If the turn succeeded, its result would land here and fail the match below, so the test
    // can't pass by accident.
    const failure = await chat(response).turn.catch((error) => error);
    expect(failure).toMatchObject({ name: "AssistantError", ...expected });
  });

  it("reports a cancelled request as stopped, not as a network error", async () => {
    const stop = new AbortController();
    // On abort the body fails with an ordinary error, as a lost connection would. Just the signal
    // tells the client that the user stopped it.
    const body = new ReadableStream({
      start: (controller) =>
        stop.signal.addEventListener("abort", () => controller.error(new Error("reset"))),
    });
    const { turn } = chat(new Response(body), stop.signal);
    // Aborts in a later task, when the request is already under way.
    setTimeout(() => stop.abort());
    await expect(turn).rejects.toMatchObject({ status: 0, code: "ABORTED" });
  });
});

// A string is the code of the expected error; an object is the expected result.
it.each<[string, object, string | object]>([
  [
    "missing consent comes before other errors",
    { requestId: "?", includeText: false },
    "CONSENT_REQUIRED",
  ],
  ["an invalid id", { requestId: "?", includeText: true }, "INVALID_REQUEST_ID"],
  ["an unknown kind", { requestId: id, kind: "rude", includeText: true }, "INVALID_KIND"],
  [
    "a long note, even of blanks",
    { requestId: id, kind: "other", includeText: true, note: " ".repeat(501) },
    "INVALID_NOTE",
  ],
  [
    "a note of blanks",
    { requestId: id.toUpperCase(), kind: "wrong", includeText: true, note: "  " },
    { requestId: id, kind: "wrong", includeText: true },
  ],
])("checks a report: %s", (_why, input, expected) => {
  const check = () => validateAssistantReport(input);
  if (typeof expected === "string") {
    expect(check).toThrow(expect.objectContaining({ code: expected }));
  } else expect(check()).toEqual(expected);
});

// The third name has 65 characters, one more than the pattern allows.
it.each(["1step", "_step", "a".repeat(65), "open screen", ""])(
  "ignores an action named %j",
  (name) => expect(validateActionCall({ id: "1", name, arguments: {} })).toBeUndefined(),
);

it("does not send an invalid rating, and sends each header only once", async () => {
  // An empty object is enough here: the rating calls must not reach fetch, and the config call has
  // to reject such an answer.
  const fetch = vi.fn(
    async (_url: string | URL | Request, _init?: RequestInit) => new Response("{}"),
  );
  // The extra slashes must not show in the address, which is expected to be "/api/config".
  const client = createAssistantClient({
    endpoint: "/api///",
    // "Accept" differs from the client's own "accept" only in case. Headers ignore case, so
    // sending both would join the two values into one header.
    headers: async () => ({ Accept: "text/html", "X-CSRF-Token": "1" }),
    fetch,
  });
  await expect(client.rate("?", 1)).rejects.toMatchObject({
    status: 0,
    code: "INVALID_REQUEST_ID",
  });
  await expect(client.rate(id, 0)).rejects.toMatchObject({ code: "INVALID_RATING" });
  expect(fetch).not.toHaveBeenCalled();
  // A config without information about voice is not from our server.
  await expect(client.config()).rejects.toMatchObject({ status: 502, code: "PROTOCOL_ERROR" });
  expect(fetch.mock.calls[0]).toMatchObject([
    "/api/config",
    { headers: { accept: "application/json", "X-CSRF-Token": "1" } },
  ]);
  // The match above tolerates extra keys, so the absence of the capitalised one needs its own
  // check.
  expect(fetch.mock.calls[0]?.[1]?.headers).not.toHaveProperty("Accept");
});
