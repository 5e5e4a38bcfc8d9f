// Runs every `npm run` command. It first installs missing packages, so it is plain JavaScript and
// starts with only Node's own modules.
import { execSync } from "node:child_process";
import { existsSync, readFileSync } from "node:fs";
import { fileURLToPath } from "node:url";

const [, , command] = process.argv;
process.chdir(fileURLToPath(new URL("..", import.meta.url)));

install();
const { register } = await import("tsx/esm/api");
register();
await import(`./${command}.ts`);

function install() {
  const missing = !existsSync("node_modules/.package-lock.json");
  if (!missing && isCurrent()) return;
  console.log("Installing packages…");
  const how = missing ? "ci" : "install --no-save";
  try {
    execSync(`npm ${how} --no-audit --no-fund --loglevel=error`, {
      stdio: ["ignore", "pipe", "inherit"],
    });
  } catch {
    console.error("The packages could not be installed; see npm's message above.");
    process.exit(1);
  }
}

/** Whether every package that this machine needs is installed in the version of the lock file. */
function isCurrent() {
  const wanted = packagesOf("package-lock.json");
  const installed = packagesOf("node_modules/.package-lock.json");
  return Object.entries(wanted).every(
    ([path, { version, optional }]) =>
      path === "" || installed[path]?.version === version || (optional && !installed[path]),
  );
}

function packagesOf(file) {
  return JSON.parse(readFileSync(file, "utf8")).packages;
}
