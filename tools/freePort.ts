import { createServer } from "node:net";

/** Answers the wanted port, or any free one for 0; fails when the wanted one is taken. */
export function freePort(wanted = 0): Promise<number> {
  return new Promise((resolve, reject) => {
    const probe = createServer();
    probe.once("error", reject);
    probe.listen(wanted, "127.0.0.1", () => {
      const place = probe.address();
      probe.close(() => resolve(typeof place === "object" && place ? place.port : wanted));
    });
  });
}

/** The port that people open; ends the program with a plain word when another one has it. */
export async function chosenPort(): Promise<number> {
  const port = Number(process.env.PORT || 5180);
  try {
    return await freePort(port);
  } catch {
    console.error(`Port ${port} is in use. Stop what uses it, or choose another: PORT=${port + 1}`);
    process.exit(1);
  }
}
