import { execFileSync } from "node:child_process";
import { accessSync, constants } from "node:fs";
import { delimiter, join } from "node:path";

const names = ["chromium", "chromium-browser", "google-chrome", "google-chrome-stable"];

/** The Chromium that pictures and journeys use; where Debian's packages are at hand, it is installed. */
export function chromiumPath(): string {
  const found = process.env.CHROMIUM || onPath(names);
  if (found) return found;
  if (process.getuid?.() === 0 && onPath(["apt-get"])) {
    console.log("Installing Chromium from the system's packages…");
    apt("update");
    apt("install", "--yes", "--no-install-recommends", "chromium");
    const installed = onPath(names);
    if (installed) return installed;
  }
  throw new Error(
    "Chromium is missing. Install Chromium or Google Chrome, or tell where it is: CHROMIUM=/path/to/chromium npm test",
  );
}

function apt(...command: string[]): void {
  const env = { ...process.env, DEBIAN_FRONTEND: "noninteractive" };
  execFileSync("apt-get", ["--quiet", ...command], { env, stdio: ["ignore", "ignore", "inherit"] });
}

function onPath(programs: string[]): string | undefined {
  const folders = (process.env.PATH ?? "").split(delimiter);
  return programs.flatMap((name) => folders.map((folder) => join(folder, name))).find(isProgram);
}

function isProgram(path: string): boolean {
  try {
    accessSync(path, constants.X_OK);
    return true;
  } catch {
    return false;
  }
}
