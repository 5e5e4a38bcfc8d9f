import { build, type Rolldown } from "vite";
import { englishParts } from "../tools/texts/englishParts";

/** Builds the script of a page that renders one part of the client. */
export async function buildPage(entry: string): Promise<string> {
  const built = await build({
    configFile: false,
    logLevel: "error",
    plugins: [englishParts()],
    define: {
      "process.env.NODE_ENV": '"production"',
      "import.meta.env.VITE_PUBLIC_ORIGIN": '"https://app.vovazezozer.example"',
    },
    build: { write: false, lib: { entry, formats: ["iife"], name: "page" } },
  });
  const [{ output }] = [built].flat() as [Rolldown.RolldownOutput];
  return output[0].code;
}
