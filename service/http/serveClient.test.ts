import { mkdtempSync, writeFileSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { Hono } from "hono";
import { expect, it } from "vitest";
import { listen } from "../listen";
import { serveClient } from "./serveClient";

it.each([
  ["a sound with its type, without which Safari does not play it", "/voice.wav", 200, "audio/wav"],
  ["the client's page for one of its addresses", "/app/grades", 200, "text/html; charset=utf-8"],
  [
    "a 404 for a script from an earlier build, not the client's page",
    "/assets/old.js",
    404,
    "text/plain; charset=UTF-8",
  ],
])("serves %s", async (_what, path, status, type) => {
  const folder = mkdtempSync(join(tmpdir(), "client-"));
  writeFileSync(join(folder, "index.html"), "<div id=root></div>");
  writeFileSync(join(folder, "voice.wav"), "RIFF");
  const app = new Hono();
  serveClient(app, folder);
  const server = await listen(app, 0);
  const response = await fetch(`http://localhost:${server.port}${path}`);
  server.close();
  expect([response.status, response.headers.get("Content-Type")]).toEqual([status, type]);
});
