import { spawnSync } from "node:child_process";
import { accessSync, constants } from "node:fs";
import { delimiter, join } from "node:path";

/** Opens no windows, so it takes only a quarter of a full browser's time. */
const headlessShell = "chromium-headless-shell";
const fullBrowsers = ["chromium", "chromium-browser", "google-chrome", "google-chrome-stable"];

/**
 * The path of the Chromium for pictures and browser tests. If it is missing, this installs it, but
 * only as root and with `apt-get`. Use `full` for tests that go back to an earlier page, since the
 * headless shell keeps no pages in memory.
 */
export function chromiumPath(kind?: "full"): string {
  const programs =
    kind === "full" ? [...fullBrowsers, headlessShell] : [headlessShell, ...fullBrowsers];
  const path = process.env.CHROMIUM || onPath(programs) || install();
  if (path) return path;
  throw new Error(
    "Chromium is missing. Install Chromium or Google Chrome, or set its path: CHROMIUM=/path/to/chromium",
  );
}

function install(): string | undefined {
  if (process.getuid?.() !== 0 || !onPath(["apt-get"])) return undefined;
  console.log("Installing Chromium from the system's packages…");
  const apt = (...command: string[]) =>
    spawnSync("apt-get", ["--yes", "--no-install-recommends", ...command], {
      env: { ...process.env, DEBIAN_FRONTEND: "noninteractive" },
      stdio: "ignore",
    }).status === 0;
  apt("update");
  const isInstalled = [headlessShell, "chromium"].some((name) => apt("install", name));
  return isInstalled ? onPath([headlessShell, ...fullBrowsers]) : undefined;
}

function onPath(names: string[]): string | undefined {
  const folders = (process.env.PATH ?? "").split(delimiter);
  return names.flatMap((name) => folders.map((folder) => join(folder, name))).find(isProgram);
}

function isProgram(path: string): boolean {
  try {
    accessSync(path, constants.X_OK);
    return true;
  } catch {
    return false;
  }
}
