import { readFileSync } from "node:fs";
import { compareTexts } from "./texts/compareTexts";
import { findTexts } from "./texts/findTexts";
import { pairFiles, readPairs } from "./texts/readPairs";
import { sourceFiles } from "./texts/sourceFiles";

/** The document templates. A separate test checks that their texts have translations. */
const library = "src/templates/library/";

const sources = sourceFiles(["src", "service"], /(?<!\.test|\.d|\/english)\.tsx?$/).map((file) => ({
  file,
  // The server translates its own messages, and its tests check that they have translations.
  isScreen: file.startsWith("src/") && !file.startsWith(library),
  ...findTexts(file, readFileSync(file, "utf8")),
}));
const page = {
  file: "index.html",
  isScreen: true,
  ...findTexts(
    // Not a real file: the name makes `findTexts` read the HTML title as JSX.
    "title.tsx",
    readFileSync("index.html", "utf8").match(/<title>.*<\/title>/)?.[0] ?? "",
  ),
};
const problems = compareTexts([page, ...sources], pairFiles().flatMap(readPairs));

for (const { title, lines } of problems) {
  console.log([title, ...lines.map((line) => `  ${line}`), ""].join("\n"));
}
if (problems.length) process.exitCode = 1;
else console.log("Every text has its English.");
