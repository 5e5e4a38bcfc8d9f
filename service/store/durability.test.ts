import { spawn } from "node:child_process";
import { mkdtempSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { afterAll, expect, it, onTestFinished } from "vitest";
import { openStore } from "./openStore";

const folder = mkdtempSync(join(tmpdir(), "vovazezozer-"));
afterAll(() => rmSync(folder, { recursive: true }));

/** Writes tickets in an endless loop, and prints each id once the store has confirmed the write. */
const writer = `
  import { openSchool } from "./service/testing/openSchool.ts";
  const school = openSchool(process.argv[1]);
  const teacher = await school.as("teacher");
  const data = { title: "Zapis", category: "Pytanie", content: "Czy to przetrwa?" };
  for (;;) console.log((await teacher.post("/records/tickets", { data })).body.id);
`;

it("keeps every confirmed write when the process is killed", async () => {
  const file = join(folder, "school.sqlite");
  const nodeArguments = ["--import", "tsx", "--input-type=module", "--eval", writer, file];
  const service = spawn(process.execPath, nodeArguments, { stdio: ["ignore", "pipe", "inherit"] });
  onTestFinished(() => void service.kill("SIGKILL"));
  let printed = "";
  for await (const text of service.stdout.setEncoding("utf8")) {
    printed += text;
    if (printed.split("\n").length > 50) service.kill("SIGKILL");
  }

  const confirmed = printed.split("\n").slice(0, -1);
  expect(confirmed.length).toBeGreaterThanOrEqual(50);
  const store = openStore(file);
  const school = store.people.schoolByCode("DEMO");
  const kept = new Set(store.records.list(school?.id ?? "", "tickets").map(({ id }) => id));
  expect(confirmed.filter((id) => !kept.has(id))).toEqual([]);
  store.close();
});
