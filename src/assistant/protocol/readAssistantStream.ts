/*
 * Turns the event stream of one answer into a single result, calling the hooks along the way.
 * readText decodes the bytes and passes the pieces to the parser, which calls handleEvent for each
 * event; that function gathers text and actions in variables shared with the outer function. The
 * first "done" or "error" settles the outcome and stops the reading. The outcome is judged after
 * the parser has ended: an error is thrown, "done" gives the result, and a stream with neither
 * counts as interrupted, even if text has arrived.
 */
import { createEventStreamParser, type ServerSentEvent } from "../../core/api/eventStream";
import { isObject } from "../../core/isObject";
import { isUuid } from "../../core/text/uuid";
import { type AssistantActionCall, validateActionCall } from "./checks";
import { AssistantError, readFailure } from "./errors";
import { assistantErrorMessage, assistantMessages } from "./messages";
import { type AssistantProvider, normaliseAssistantProvider } from "./providers";

interface Completion {
  provider: AssistantProvider;
  cloudUsed: boolean;
  requestId?: string;
}

export interface AssistantChatResult extends Completion {
  conversationId?: string;
  finishReason: string;
  text: string;
  actions: AssistantActionCall[];
}

/** Called while the response is still arriving. */
export interface AssistantStreamHooks {
  onDelta?: (text: string) => void;
  onAction?: (call: AssistantActionCall) => void;
  onDone?: (completion: Completion) => void;
}

/** Reads the response to one turn. Ignores everything after the first `done` or `error` event. */
export async function readAssistantStream(
  response: Response,
  { onDelta, onAction, onDone }: AssistantStreamHooks = {},
): Promise<AssistantChatResult> {
  const actions: AssistantActionCall[] = [];
  let text = "";
  let done: Omit<AssistantChatResult, "text" | "actions"> | undefined;
  let failure: AssistantError | undefined;
  const isOver = () => done !== undefined || failure !== undefined;

  function handleEvent({ event, data }: ServerSentEvent): void {
    // One piece can hold several events, so those after the end still get here although reading is
    // about to stop.
    const value = isOver() ? undefined : objectIn(data);
    if (!value) return;
    if (event === "delta" && typeof value.text === "string") {
      text += value.text;
      onDelta?.(value.text);
    } else if (event === "action") {
      const call = validateActionCall(value);
      if (!call) return;
      actions.push(call);
      onAction?.(call);
    } else if (event === "done") {
      const { conversationId, finishReason } = value;
      const completion = completionOf(value);
      done = {
        ...completion,
        ...(typeof conversationId === "string" && { conversationId }),
        finishReason: typeof finishReason === "string" ? finishReason : "stop",
      };
      onDone?.(completion);
    } else if (event === "error") failure = failureOf(value, response.status);
  }

  const parser = createEventStreamParser(handleEvent);
  await readText(response, (piece) => {
    parser.push(piece);
    return !isOver();
  });
  // Must come before the checks below, because it can still deliver a final "done" or "error" that
  // had no blank line after it.
  parser.end();
  if (failure) throw failure;
  if (done) return { ...done, text, actions };
  throw new AssistantError(502, "STREAM_INTERRUPTED", assistantMessages.interrupted);
}

function objectIn(data: string): Record<string, unknown> | undefined {
  try {
    const value: unknown = JSON.parse(data);
    return isObject(value) ? value : undefined;
  } catch {
    return undefined;
  }
}

function completionOf({ provider, cloudUsed, requestId }: Record<string, unknown>): Completion {
  const known = normaliseAssistantProvider(provider);
  // A cloud provider sets cloudUsed even if the server sent false. An unknown provider has become
  // "local" by now, so there the server's flag decides.
  return {
    provider: known,
    cloudUsed: cloudUsed === true || known !== "local",
    ...(isUuid(requestId) && { requestId: requestId.toLowerCase() }),
  };
}

function failureOf(value: Record<string, unknown>, status: number): AssistantError {
  // The default message is worked out from the code already settled on its left. MODEL_BUSY with a
  // blank message therefore gets the text for "busy".
  const { code = "ASSISTANT_ERROR", message = assistantErrorMessage(code) } = readFailure(value);
  return new AssistantError(code === "ASSISTANT_DISABLED" ? 403 : status, code, message);
}

/** Passes on the body as it arrives, until `take` returns false. */
async function readText(response: Response, take: (piece: string) => boolean): Promise<void> {
  // Without a body there is nothing to read in pieces, so the text is passed on in one go.
  if (!response.body) return void take(await response.text());
  const reader = response.body.getReader();
  const decoder = new TextDecoder();
  try {
    for (;;) {
      const { value, done } = await reader.read();
      // In stream mode the decoder holds back an incomplete character until its other bytes
      // arrive. The last call, without a value, turns that mode off and flushes what is left.
      const wantsMore = take(decoder.decode(value, { stream: !done }));
      if (done) return;
      if (wantsMore) continue;
      // The rest is not needed.
      void reader.cancel().catch(() => {});
      return;
    }
  } finally {
    // Also runs when a read fails, so the body doesn't stay locked.
    reader.releaseLock();
  }
}
