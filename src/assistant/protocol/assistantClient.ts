import { isObject } from "../../core/isObject";
import {
  type AssistantReportKind,
  validateAssistantRating,
  validateAssistantReport,
} from "./checks";
import { AssistantError, assistantErrorFromResponse, toAssistantError } from "./errors";
import { assistantMessages } from "./messages";
import {
  type AssistantChatResult,
  type AssistantStreamHooks,
  readAssistantStream,
} from "./readAssistantStream";

type HeaderMap = Record<string, string>;

interface ClientOptions {
  /** The base address of the assistant's API. */
  endpoint: string;
  /** A function is called before each request. */
  headers?: HeaderMap | (() => HeaderMap | Promise<HeaderMap>);
  /** Defaults to the page's `fetch` at the time of each request. */
  fetch?: typeof fetch;
  credentials?: RequestCredentials;
}

export interface AssistantConfig {
  appName: string;
  voice: { enabled: boolean; defaultVoice?: string };
  /** The server accepts declarations of the page's actions. */
  actions: boolean;
  greeting: string;
  cloudNotice?: string;
  feedback?: { enabled: boolean; allowReports: boolean };
}

/** An action that the page can run for the assistant. */
export interface AssistantActionDeclaration {
  name: string;
  description: string;
  /** A JSON schema of the arguments. */
  parameters: object;
}

export interface AssistantActionResult {
  name: string;
  ok: boolean;
  summary: string;
}

export interface AssistantChatRequest {
  message: string;
  conversationId?: string;
  context?: object;
  actions?: readonly AssistantActionDeclaration[];
  actionResults?: readonly AssistantActionResult[];
}

export interface AssistantReportInput {
  requestId: string;
  kind: AssistantReportKind;
  note?: string;
  /** The user allows the administrator to read the question and its response. */
  consent: boolean;
}

interface Abortable {
  signal?: AbortSignal;
}

export type AssistantClient = ReturnType<typeof createAssistantClient>;

const json = { "content-type": "application/json" };
const acceptJson = { accept: "application/json" };

/**
 * The client for the assistant's API. Every error is an `AssistantError`. No request is retried.
 */
export function createAssistantClient(options: ClientOptions) {
  const { endpoint, headers = {}, credentials = "same-origin" } = options;
  if (!endpoint) throw new Error("endpoint is required");
  const base = endpoint.replace(/\/+$/, "");

  async function request(path: string, init: RequestInit & { headers: HeaderMap }) {
    const given = typeof headers === "function" ? await headers() : headers;
    const send = options.fetch ?? globalThis.fetch;
    const response = await send(`${base}${path}`, {
      ...init,
      credentials,
      headers: mergeHeaders(given, init.headers),
    });
    if (!response.ok) throw await assistantErrorFromResponse(response);
    return response;
  }

  const post = (path: string, body: object, { signal }: Abortable, accept = acceptJson.accept) =>
    request(path, {
      method: "POST",
      body: JSON.stringify(body),
      signal,
      headers: { ...json, accept },
    });

  /** For requests whose response has no content to read. */
  async function submit(path: string, body: object, options: Abortable): Promise<void> {
    const text = await (await post(path, body, options)).text();
    // A hotel network may return its sign-in page here, and then nothing was saved.
    if (text.trimStart().startsWith("<")) throw invalidResponse();
  }

  return {
    config: (): Promise<AssistantConfig> =>
      convertErrors(undefined, async () => {
        const response = await request("/config", { method: "GET", headers: acceptJson });
        return readConfig(await response.json());
      }),

    chat: (
      { message, conversationId, context, actions, actionResults }: AssistantChatRequest,
      { signal, ...hooks }: Abortable & AssistantStreamHooks = {},
    ): Promise<AssistantChatResult> =>
      convertErrors(signal, async () => {
        const body = {
          message,
          ...(conversationId && { conversationId }),
          ...(context && { context }),
          ...(actions?.length && { actions }),
          ...(actionResults?.length && { actionResults }),
        };
        return readAssistantStream(
          await post("/chat", body, { signal }, "text/event-stream"),
          hooks,
        );
      }),

    rate: (requestId: string, rating: number, { signal }: Abortable = {}): Promise<void> =>
      convertErrors(signal, async () => {
        const body = validated(() => validateAssistantRating({ requestId, rating }));
        await submit("/ratings", body, { signal });
      }),

    report: (input: AssistantReportInput, { signal }: Abortable = {}): Promise<void> =>
      convertErrors(signal, async () => {
        const { consent, ...report } = isObject(input) ? input : { consent: false };
        const body = validated(() => validateAssistantReport({ ...report, includeText: consent }));
        await submit("/reports", body, { signal });
      }),

    /** Returns a WAV file. */
    speech: (text: string, voice?: string, { signal }: Abortable = {}): Promise<ArrayBuffer> =>
      convertErrors(signal, async () => {
        const body = { text, ...(voice && { voice }) };
        return (await post("/speech", body, { signal }, "audio/wav")).arrayBuffer();
      }),

    transcribe: (audio: Blob, type: string, { signal }: Abortable = {}): Promise<string> =>
      convertErrors(signal, async () => {
        const response = await request("/transcribe", {
          method: "POST",
          body: audio,
          signal,
          headers: { "content-type": type, ...acceptJson },
        });
        const body: unknown = await response.json();
        if (isObject(body) && typeof body.text === "string") return body.text;
        throw invalidResponse();
      }),
  };
}

/** The `own` headers replace given ones, whatever the case of their names. */
function mergeHeaders(given: HeaderMap, own: HeaderMap): HeaderMap {
  const names = Object.keys(own);
  const others = Object.entries(given).filter(([name]) => !names.includes(name.toLowerCase()));
  return { ...Object.fromEntries(others), ...own };
}

function validated<Body>(check: () => Body): Body {
  try {
    return check();
  } catch (failure) {
    throw toAssistantError(failure);
  }
}

const isAbortError = (failure: unknown) =>
  failure instanceof Error && (failure.name === "AbortError" || failure.name === "TimeoutError");

/** Converts every error of a request, or of reading its response, to an `AssistantError`. */
async function convertErrors<Result>(
  signal: AbortSignal | undefined,
  work: () => Promise<Result>,
): Promise<Result> {
  try {
    return await work();
  } catch (failure) {
    if (failure instanceof AssistantError) throw failure;
    if (signal?.aborted || isAbortError(failure)) {
      throw new AssistantError(0, "ABORTED", assistantMessages.aborted);
    }
    throw new AssistantError(0, "NETWORK", assistantMessages.network);
  }
}

const invalidResponse = () =>
  new AssistantError(502, "PROTOCOL_ERROR", assistantMessages.unavailable);

const MAX_NOTICE = 300;

function readConfig(body: unknown): AssistantConfig {
  if (!isObject(body) || typeof body.appName !== "string" || !isObject(body.voice)) {
    throw invalidResponse();
  }
  const { appName, voice, actions, greeting, cloudNotice, feedback } = body;
  const { defaultVoice } = voice;
  const isNotice =
    typeof cloudNotice === "string" &&
    cloudNotice.trim() !== "" &&
    cloudNotice.length <= MAX_NOTICE;
  return {
    appName,
    voice: {
      enabled: voice.enabled === true,
      ...(typeof defaultVoice === "string" && { defaultVoice }),
    },
    actions: actions === true,
    greeting: typeof greeting === "string" ? greeting : "",
    ...(isNotice && { cloudNotice }),
    ...(isObject(feedback) && {
      feedback: {
        enabled: feedback.enabled === true,
        allowReports: feedback.enabled === true && feedback.allowReports === true,
      },
    }),
  };
}
