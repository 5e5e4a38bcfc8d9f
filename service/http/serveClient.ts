import { existsSync } from "node:fs";
import { join } from "node:path";
import { serveStatic } from "@hono/node-server/serve-static";
import type { Hono } from "hono";

const CACHE_FOR_A_YEAR = "public, max-age=31536000, immutable";

/** Serves the built client. Paths that aren't files get its `index.html`, except in `/assets`. */
export function serveClient(app: Hono, folder: string): void {
  if (!existsSync(join(folder, "index.html"))) return;
  const files = serveStatic({
    root: folder,
    onFound: (path, http) => {
      // Only the built assets get a new name when their content changes.
      const isHashed = path.startsWith(join(folder, "assets"));
      http.header("Cache-Control", isHashed ? CACHE_FOR_A_YEAR : "no-cache");
      // `serveStatic` does not know this type, and Safari plays no file of unknown type.
      if (path.endsWith(".wav")) http.header("Content-Type", "audio/wav");
    },
  });
  app.get("*", files);
  // After an update, an open page must see that its script is gone, not get an HTML page in its
  // place.
  app.get("/assets/*", (http) => http.text("Nie ma takiego pliku.", 404));
  app.get("*", serveStatic({ root: folder, path: "index.html", onFound: setNoCache }));
}

const setNoCache: NonNullable<Parameters<typeof serveStatic>[0]>["onFound"] = (_path, http) => {
  http.header("Cache-Control", "no-cache");
};
