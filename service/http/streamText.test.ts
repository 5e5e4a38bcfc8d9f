import { setImmediate } from "node:timers/promises";
import { type Context, Hono } from "hono";
import { compress } from "hono/compress";
import { afterEach, expect, it, vi } from "vitest";
import { listen } from "../listen";
import { streamText } from "./streamText";

afterEach(() => vi.restoreAllMocks());

it.each([
  ["at once", 0, "gzip"],
  ["at once, uncompressed", 0, "identity"],
  ["after some parts", 50, "gzip"],
  ["after some parts, uncompressed", 50, "identity"],
])("a text that fails %s never looks complete", async (_when, count, encoding) => {
  function* parts() {
    for (let part = 0; part < count; part++) yield crypto.randomUUID().repeat(300);
    throw new TypeError("Jan Kowalski");
  }
  const app = new Hono();
  app.use(compress());
  app.get("/file", (http) => {
    const headers = { "Content-Type": "application/xml" };
    return new Response(streamText(http, parts()), { headers });
  });
  const log = vi.spyOn(console, "error").mockImplementation(() => {});
  const { port, close } = await listen(app, 0);
  const headers = { "Accept-Encoding": encoding };
  const file = fetch(`http://127.0.0.1:${port}/file`, { headers }).then((response) =>
    response.text(),
  );
  await expect(file).rejects.toThrow();
  close();
  expect(log.mock.calls, "the log has no data from the error's message").toEqual([
    [expect.stringMatching(/^GET \/file: TypeError \(service\/[^ ]+\)$/)],
  ]);
});

it("logs no error if the client goes away before the end", async () => {
  const log = vi.spyOn(console, "error").mockImplementation(() => {});
  const http = { req: { method: "GET", path: "/file" }, env: {} } as Context;
  async function* parts() {
    yield "A";
    void reader.cancel();
    yield "B";
  }
  const stream = streamText(http, parts());
  const reader = stream.getReader();
  await reader.read();
  await reader.closed;
  await setImmediate();
  expect(log).not.toHaveBeenCalled();
});
