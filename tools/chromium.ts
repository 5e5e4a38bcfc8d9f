import { spawnSync } from "node:child_process";
import { accessSync, constants } from "node:fs";
import { delimiter, join } from "node:path";
import type { LaunchOptions } from "@playwright/test";

/** Opens no windows, so it takes only a quarter of a full browser's time. */
const headlessShell = "chromium-headless-shell";
const fullBrowsers = ["chromium", "chromium-browser", "google-chrome", "google-chrome-stable"];

/**
 * The launch options that choose the browser for pictures and browser tests. If there is none on the
 * `PATH`, this installs Chromium, but only as root and with `apt-get`. Use `full` for tests that go
 * back to an earlier page, since the headless shell keeps no pages in memory.
 */
export function installedBrowser(kind?: "full"): Pick<LaunchOptions, "executablePath" | "channel"> {
  const programs =
    kind === "full" ? [...fullBrowsers, headlessShell] : [headlessShell, ...fullBrowsers];
  const executablePath = process.env.CHROMIUM || onPath(programs) || install();
  // On Macs and on Windows, Google Chrome is not on the `PATH`, but Playwright finds it.
  return executablePath ? { executablePath } : { channel: "chrome" };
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
