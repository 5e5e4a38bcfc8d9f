import react from "@vitejs/plugin-react";
import { defineConfig } from "vitest/config";
import { codeSplitting } from "./tools/codeSplitting.ts";
import { compileHints } from "./tools/compileHints.ts";
import { signInPicture } from "./tools/firstPicture/signInPicture.ts";
import { preloadClient } from "./tools/preloadClient.ts";
import { englishParts } from "./tools/texts/englishParts.ts";

export default defineConfig({
  plugins: [react(), englishParts(), preloadClient(), signInPicture(), compileHints()],
  define: {
    "import.meta.env.VITE_PUBLIC_ORIGIN": JSON.stringify(
      process.env.VITE_PUBLIC_ORIGIN ?? "https://app.vovazezozer.example",
    ),
  },
  build: {
    target: "es2023",
    assetsInlineLimit: 0,
    rolldownOptions: {
      output: {
        codeSplitting,
        // A shared file would carry the names of all screens that share it.
        chunkFileNames: ({ name }) => `assets/${name.split("~")[0]}-[hash].js`,
      },
    },
  },
  test: {
    include: ["{src,service,tools}/**/*.test.ts"],
    pool: "threads",
    setupFiles: "tools/testClock.ts",
    // The saved document carries its style.
    css: true,
    // Passwords are hashed slowly on purpose, and more so on a busy machine.
    testTimeout: 30_000,
  },
});
