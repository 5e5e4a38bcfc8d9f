import { spawn } from "node:child_process";
import { fileURLToPath } from "node:url";
import { createServer } from "vite";
import { freePort } from "./freePort";

const port = Number(process.env.PORT || 5180);
const servicePort = await freePort();

const client = await createServer({
  clearScreen: false,
  logLevel: "warn",
  server: { port, strictPort: true, proxy: { "/api": `http://localhost:${servicePort}` } },
});
try {
  await client.listen();
} catch (error) {
  console.error(error instanceof Error ? error.message : error);
  process.exit(1);
}

const tsx = fileURLToPath(import.meta.resolve("tsx/cli"));
const service = spawn(process.execPath, [tsx, "watch", "--clear-screen=false", "service/main.ts"], {
  env: {
    ...process.env,
    PORT: String(servicePort),
    SCHOOL_ORIGIN: `http://localhost:${port}`,
  },
  stdio: "inherit",
});
process.once("exit", () => service.kill());
for (const signal of ["SIGINT", "SIGTERM"]) process.once(signal, () => process.exit());
