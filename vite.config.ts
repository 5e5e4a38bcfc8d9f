import react from "@vitejs/plugin-react";
import { defineConfig } from "vitest/config";
import { assistantScript } from "./tools/assistantScript.ts";
import { settingsInCode } from "./tools/clientSettings.ts";
import { codeSplitting } from "./tools/codeSplitting.ts";
import { compileHints } from "./tools/compileHints.ts";
import { downloadQr } from "./tools/downloadQr.ts";
import { firstPictures } from "./tools/firstPicture/firstPictures.ts";
import { keepShortWords } from "./tools/keepShortWords.ts";
import { preloadClient } from "./tools/preloadClient.ts";
import { searchEngineFiles } from "./tools/searchEngineFiles.ts";
import { englishParts } from "./tools/texts/englishParts.ts";

export default defineConfig({
  plugins: [
    react(),
    keepShortWords(),
    englishParts(),
    preloadClient(),
    firstPictures(),
    compileHints(),
    assistantScript(),
    downloadQr(),
    searchEngineFiles(),
  ],
  define: settingsInCode,
  build: {
    target: "es2023",
    assetsInlineLimit: 0,
    // The companions' library alone is larger than usual; budgets of our own watch what visits download.
    chunkSizeWarningLimit: 1000,
    rolldownOptions: {
      output: {
        codeSplitting,
        // A shared file would carry the names of all screens that share it, and the first file names
        // every other.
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
        // Each of its tests opens a school of its own, so they can share what was loaded.
        test: { name: "service", include: ["service/**/*.test.ts"], isolate: false },
      },
      { extends: true, test: { name: "client", include: ["{src,tools}/**/*.test.ts"] } },
    ],
    pool: "threads",
    setupFiles: "tools/testClock.ts",
    // The saved document carries its style.
    css: true,
    // A busy machine needs its time to open a school.
    testTimeout: 120_000,
  },
});
