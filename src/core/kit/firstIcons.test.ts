import { readFileSync } from "node:fs";
import { parseSync } from "oxc-parser";
import { expect, it } from "vitest";
import { resolveImport } from "../../../tools/texts/englishIndex";
import { firstIcons } from "./firstIcons";
import { iconRegistry } from "./iconRegistry";

/** The file and everything that it imports statically. */
function withImports(file: string, found = new Set<string>()): Set<string> {
  if (found.has(file)) return found;
  found.add(file);
  const { module } = parseSync(file, readFileSync(file, "utf8"));
  for (const { entries, moduleRequest } of module.staticImports) {
    const isNeeded = !entries.length || entries.some(({ isType }) => !isType);
    const source = isNeeded && resolveImport(file, moduleRequest.value);
    if (source) withImports(source, found);
  }
  return found;
}

it("has every icon of the sign-in page and of the views that can replace a screen, such as an error", () => {
  const code = ["src/Client.tsx", "src/sign-in/LoginPage.tsx"]
    .flatMap((file) => [...withImports(file)])
    .map((file) => readFileSync(file, "utf8"))
    .join();
  const named = Object.keys(iconRegistry).filter((name) => code.includes(`"${name}"`));
  expect(named).toContain("School");
  expect(named.filter((name) => !Object.hasOwn(firstIcons, name))).toEqual([]);
});
