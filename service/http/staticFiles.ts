import { existsSync } from "node:fs";
import { join } from "node:path";
import { serveStatic } from "@hono/node-server/serve-static";
import type { Hono } from "hono";

const YEAR = "public, max-age=31536000, immutable";

/** Serves the built client; its router answers every address that is no file. */
export function serveClient(app: Hono, folder: string): void {
  if (!existsSync(join(folder, "index.html"))) return;
  const files = serveStatic({
    root: folder,
    onFound: (path, http) => {
      // The names of the built assets change with their content, all others stay.
      const hashed = path.startsWith(join(folder, "assets"));
      http.header("Cache-Control", hashed ? YEAR : "no-cache");
      // The table of types behind `serveStatic` lacks this one, and Safari plays no unknown type.
      if (path.endsWith(".wav")) http.header("Content-Type", "audio/wav");
    },
  });
  app.get("*", files);
  // A page left open over an update must see that its script is gone, not get a page in its place.
  app.get("/assets/*", (http) => http.text("Nie ma takiego pliku.", 404));
  app.get("*", serveStatic({ root: folder, path: "index.html", onFound: neverCached }));
}

const neverCached: NonNullable<Parameters<typeof serveStatic>[0]>["onFound"] = (_path, http) => {
  http.header("Cache-Control", "no-cache");
};
