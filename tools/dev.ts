import { spawn } from "node:child_process";
import { fileURLToPath } from "node:url";
import { createServer } from "vite";
import { chosenPort, freePort } from "./freePort";

const port = await chosenPort();
const servicePort = await freePort();

const tsx = fileURLToPath(import.meta.resolve("tsx/cli"));
const watch = [tsx, "watch", "--clear-screen=false", "service/main.ts"];
const service = spawn(process.execPath, watch, {
  env: { ...process.env, PORT: String(servicePort) },
  stdio: ["inherit", "pipe", "inherit"],
});
process.once("exit", () => service.kill());
for (const signal of ["SIGINT", "SIGTERM"]) process.once(signal, () => process.exit());

// The address to open is the one with the live client in front.
service.stdout.on("data", (text) =>
  process.stdout.write(String(text).replaceAll(`localhost:${servicePort}`, `localhost:${port}`)),
);

const client = await createServer({
  clearScreen: false,
  logLevel: "warn",
  server: { port, strictPort: true, proxy: { "/api": `http://localhost:${servicePort}` } },
});
await client.listen();
