import { resolve } from "node:path";
import { Hono } from "hono";
import { compress } from "hono/compress";
import { build } from "vite";
import { securityHeaders } from "../../service/http/securityHeaders";
import { serveClient } from "../../service/http/serveClient";
import { listen } from "../../service/listen";

/** Builds a page that only starts the framework, and serves it in the same way as the client. */
export async function serveEmptyPage(): Promise<{ address: string; stop: () => void }> {
  const outDir = resolve(".cache/empty-page");
  await build({
    root: "tools/bench/emptyPage",
    configFile: false,
    logLevel: "warn",
    build: { outDir, emptyOutDir: true },
  });
  const app = new Hono();
  // Some of them make the browser start a new process for the page, which takes a while.
  app.use(securityHeaders);
  app.use(compress());
  serveClient(app, outDir);
  const { port, close } = await listen(app, 0);
  return { address: `http://localhost:${port}`, stop: close };
}
