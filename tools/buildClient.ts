import { createHash } from "node:crypto";
import {
  existsSync,
  mkdirSync,
  readdirSync,
  readFileSync,
  renameSync,
  rmSync,
  statSync,
  utimesSync,
  writeFileSync,
} from "node:fs";
import { dirname, join } from "node:path";
import { clientSettings } from "./clientSettings";

const sources = [
  "src",
  "tools",
  "public",
  "service/publicOrigin.ts",
  "service/files/qrPicture.ts",
  "index.html",
  "vite.config.ts",
  "package-lock.json",
];
const digestFile = ".cache/client-sources";
const hour = 3_600_000;
const day = 24 * hour;

/** Builds the client into `dist/`, unless its sources are the same as for the last build. */
export default async function buildClient(): Promise<void> {
  const digest = sourceDigest();
  if (
    existsSync("dist/index.html") &&
    existsSync(digestFile) &&
    readFileSync(digestFile, "utf8") === digest
  )
    return;

  console.log("Building the client…");
  // Import the bundler only now, as the last build is usually still up to date.
  const [{ build }, { keepSizeBudgets }] = await Promise.all([
    import("vite"),
    import("./sizeBudgets"),
  ]);
  const outDir = `.cache/build-${process.pid}`;
  mkdirSync(outDir, { recursive: true });
  try {
    await build({ logLevel: "warn", plugins: [keepSizeBudgets()], build: { outDir } });
    publish(outDir);
  } finally {
    rmSync(outDir, { recursive: true, force: true });
  }
  writeFileSync(digestFile, digest);
}

function sourceDigest(): string {
  const hash = createHash("sha256").update(JSON.stringify(clientSettings));
  for (const file of sources.flatMap(filesIn)) hash.update(file).update(readFileSync(file));
  return hash.digest("hex");
}

/**
 * Moves the files into `dist` one by one, with `index.html` last. Replaced files stay for a day, so
 * that a tab that is already open can still load its screens.
 */
export function publish(outDir: string, dist = "dist"): void {
  const page = join(dist, "index.html");
  const lastBuild = existsSync(page) ? statSync(page).mtimeMs : 0;
  const files = filesIn(outDir).map((file) => file.slice(outDir.length + 1));
  for (const file of files.filter((file) => file !== "index.html").concat("index.html")) {
    mkdirSync(dirname(join(dist, file)), { recursive: true });
    renameSync(join(outDir, file), join(dist, file));
  }
  // The day begins now, not when the file was built. The next build must not begin it again.
  const replacedAt = (Date.now() - 2 * hour) / 1000;
  for (const file of filesIn(dist)) {
    if (files.includes(file.slice(dist.length + 1))) continue;
    const { mtimeMs } = statSync(file);
    if (mtimeMs > lastBuild - hour) utimesSync(file, replacedAt, replacedAt);
    else if (Date.now() - mtimeMs > day) rmSync(file);
  }
}

function filesIn(path: string): string[] {
  if (!statSync(path).isDirectory()) return [path];
  return readdirSync(path)
    .sort()
    .flatMap((name) => filesIn(`${path}/${name}`));
}
