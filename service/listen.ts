import { createAdaptorServer } from "@hono/node-server";
import type { Hono } from "hono";

/** Answers requests on the loopback address only; port 0 takes any free one. */
export function listen(app: Hono, port: number) {
  const server = createAdaptorServer({ fetch: app.fetch });
  return new Promise<{ port: number; close: () => void }>((resolve, reject) => {
    server.once("error", reject);
    server.listen(port, "127.0.0.1", () => {
      const address = server.address();
      const close = () => {
        server.close();
        // Live streams would keep the server, and with it the process, open for ever.
        if ("closeAllConnections" in server) server.closeAllConnections();
      };
      resolve({ port: typeof address === "object" && address ? address.port : port, close });
    });
  });
}
