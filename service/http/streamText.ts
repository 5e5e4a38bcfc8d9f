import { setImmediate } from "node:timers/promises";
import type { HttpBindings } from "@hono/node-server";
import type { Context } from "hono";
import { logError } from "./runSafely";

/** Joins short texts to parts of about this length. */
export function* joinTexts(texts: Iterable<string>, length = 50_000): Generator<string> {
  let joined = "";
  for (const text of texts) {
    joined += text;
    if (joined.length < length) continue;
    yield joined;
    joined = "";
  }
  if (joined) yield joined;
}

/**
 * Sends a long text in parts. Each is composed once the client has taken the one before, and other
 * requests are handled in between. If composing fails, the connection breaks off, so that the
 * client can't mistake the first parts for the whole text.
 */
export function streamText(
  http: Context,
  parts: Generator<string> | AsyncGenerator<string>,
): ReadableStream<Uint8Array> {
  const encoder = new TextEncoder();
  let hasClientLeft = false;
  return new ReadableStream({
    async pull(stream) {
      await setImmediate();
      try {
        const { value, done } = await parts.next();
        if (hasClientLeft) return;
        if (done) stream.close();
        else stream.enqueue(encoder.encode(value));
      } catch (error) {
        logError(`${http.req.method} ${http.req.path}`, error);
        const { outgoing }: Partial<HttpBindings> = http.env;
        if (!outgoing) throw error;
        // The HTTP library would log the whole error, and end a short response as if it was complete.
        outgoing.destroy();
        stream.close();
      }
    },
    async cancel() {
      hasClientLeft = true;
      await parts.return(undefined);
    },
  });
}
