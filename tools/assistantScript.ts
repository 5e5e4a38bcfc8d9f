import { build, type Plugin, type Rolldown } from "vite";

const fileName = "corvanta-assistant.js";

/** Builds the floating assistant separately, as one script that any page can load. */
export function assistantScript(): Plugin {
  return {
    name: "assistant-script",
    configureServer({ middlewares }) {
      middlewares.use(`/${fileName}`, async (_request, response, next) => {
        try {
          response.setHeader("Content-Type", "text/javascript");
          response.end(await buildAssistantScript());
        } catch (failure) {
          next(failure);
        }
      });
    },
    async generateBundle() {
      this.emitFile({ type: "asset", fileName, source: await buildAssistantScript() });
    },
  };
}

export async function buildAssistantScript(): Promise<string> {
  const built = await build({
    configFile: false,
    logLevel: "error",
    publicDir: false,
    build: {
      write: false,
      target: "es2023",
      rolldownOptions: {
        input: "src/assistant/floatingAssistant/main.ts",
        output: { format: "iife" },
      },
    },
  });
  const [{ output }] = [built].flat() as [Rolldown.RolldownOutput];
  return output[0].code;
}
