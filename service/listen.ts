import { createAdaptorServer } from "@hono/node-server";
import type { Hono } from "hono";

/** Listens on the loopback address only. Port 0 takes any free port. */
export function listen(app: Hono, port: number) {
  const server = createAdaptorServer({ fetch: app.fetch });
  return new Promise<{ port: number; close: () => void }>((resolve, reject) => {
    server.once("error", reject);
    server.listen(port, "127.0.0.1", () => {
      const address = server.address();
      const close = () => {
        server.close();
        // Otherwise, live streams would keep the server and its process running forever.
        if ("closeAllConnections" in server) server.closeAllConnections();
      };
      resolve({ port: typeof address === "object" && address ? address.port : port, close });
    });
  });
}
