import react from "@vitejs/plugin-react";
import { defineConfig } from "vitest/config";

export default defineConfig({
  plugins: [react()],
  define: {
    "import.meta.env.VITE_PUBLIC_ORIGIN": JSON.stringify(
      process.env.VITE_PUBLIC_ORIGIN ?? "https://app.vovazezozer.example",
    ),
  },
  build: { target: "es2023", assetsInlineLimit: 0 },
  test: { include: ["{src,service,tools}/**/*.test.ts"] },
});
