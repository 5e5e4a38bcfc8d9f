import react from "@vitejs/plugin-react";
import { defineConfig } from "vitest/config";
import { addNoBreakSpaces } from "./tools/addNoBreakSpaces.ts";
import { assistantScript } from "./tools/assistantScript.ts";
import { settingsInCode } from "./tools/clientSettings.ts";
import { codeSplitting } from "./tools/codeSplitting.ts";
import { compileHints } from "./tools/compileHints.ts";
import { downloadQr } from "./tools/downloadQr.ts";
import { minifyFirstScript } from "./tools/minifyFirstScript.ts";
import { preloadClient } from "./tools/preloadClient.ts";
import { prerenderPages } from "./tools/prerender/prerenderPages.ts";
import { searchEngineFiles } from "./tools/searchEngineFiles.ts";
import { englishParts } from "./tools/texts/englishParts.ts";

export default defineConfig({
  plugins: [
    react(),
    addNoBreakSpaces(),
    englishParts(),
    minifyFirstScript(),
    preloadClient(),
    prerenderPages(),
    compileHints(),
    assistantScript(),
    downloadQr(),
    searchEngineFiles(),
  ],
  define: settingsInCode,
  build: {
    target: "es2023",
    assetsInlineLimit: 0,
    // The 3D library alone is larger than the default limit. `tools/sizeBudgets.ts` checks what a
    // page loads.
    chunkSizeWarningLimit: 1000,
    rolldownOptions: {
      output: {
        codeSplitting,
        // By default a shared file is named after all screens that share it. The main file contains
        // the names of all others, so keep them short.
        chunkFileNames: ({ name }) => `assets/${name.split("~")[0]}-[hash].js`,
        assetFileNames: ({ names: [name = ""] }) =>
          `assets/${name.replace(/(~.*)?\.\w+$/, "")}-[hash][extname]`,
      },
    },
  },
  test: {
    projects: [
      {
        extends: true,
        // Each test starts its own server, so test files can share loaded modules.
        test: { name: "service", include: ["service/**/*.test.ts"], isolate: false },
      },
      { extends: true, test: { name: "client", include: ["{src,tools}/**/*.test.ts"] } },
    ],
    pool: "threads",
    setupFiles: "tools/testClock.ts",
    // Saved documents contain their styles, and tests check them.
    css: true,
    // Starting a server takes long on a busy machine.
    testTimeout: 120_000,
  },
});
