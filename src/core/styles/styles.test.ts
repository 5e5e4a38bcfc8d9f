import { dirname, join } from "node:path/posix";
import { expect, it } from "vitest";

const styles = import.meta.glob<string>("/src/**/*.css", {
  query: "?raw",
  import: "default",
  eager: true,
});
const components = import.meta.glob<string>("/src/**/*.tsx", {
  query: "?raw",
  import: "default",
  eager: true,
});

/** A pattern for brackets with everything inside them. */
const brackets = String.raw`\((?:[^()]|\((?:[^()]|\([^()]*\))*\))*\)`;
const withoutComments = (style: string) => style.replace(/\/\*.*?\*\//gs, "");

/** For each class name, the folders of the components that use it. Skips names with variables. */
const foldersByClass = new Map<string, Set<string>>();
/** For each folder, the folders that its components import from. */
const imports = new Map<string, Set<string>>();
for (const [file, text] of Object.entries(components)) {
  const folder = dirname(file);
  const value = /className=("[^"]*"|\{(?:[^{}]|\{(?:[^{}]|\{[^{}]*\})*\})*\})/g;
  for (const [, given = ""] of text.matchAll(value)) {
    for (const [, words = ""] of given.matchAll(/["`]([^"`]*)["`]/g)) {
      for (const word of words.replace(/\S*\$\{[^}]*\}\S*/g, "").split(/\s+/)) {
        foldersByClass.set(word, (foldersByClass.get(word) ?? new Set()).add(folder));
      }
    }
  }
  const imported = [...text.matchAll(/(?:from|import) "(\..*?)"/g)].map(([, path = ""]) =>
    dirname(join(folder, path)),
  );
  imports.set(folder, new Set([...(imports.get(folder) ?? []), ...imported]));
}

/** The selectors of all rules, each with its parents. */
function selectorsOf(style: string): string[] {
  const open: string[] = [];
  const found = new Set<string>();
  for (const [, text = "", delimiter] of withoutComments(style).matchAll(/([^{};]*)([{};])/g)) {
    if (delimiter === "{") open.push(text.trim());
    else if (text.trim() && !open.some((head) => /^@(keyframes|font-face)/.test(head))) {
      found.add(open.filter((head) => !head.startsWith("@")).join(" "));
    }
    if (delimiter === "}") open.pop();
  }
  return [...found].flatMap((selector) =>
    (selector.match(new RegExp(`(?:[^(),]|${brackets})+`, "g")) ?? []).map((one) => one.trim()),
  );
}

// A screen's styles stay loaded when the user opens another screen, so they must not apply there.
// Exceptions: core and frame have styles for all screens, and the assistant's are in a shadow tree.
it("applies styles only in their own folder and in folders that import from it", () => {
  const reaching = Object.entries(styles)
    .filter(([file]) => !/^\/src\/(core|frame|assistant\/floatingAssistant)\//.test(file))
    .flatMap(([file, style]) => {
      const folder = dirname(file);
      /** Whether a folder is this one or inside it. */
      const isInside = (other: string) => `${other}/`.startsWith(`${folder}/`);
      /** Whether only this folder, and folders that import from it, use the class. */
      const isOwn = (name: string) =>
        [...(foldersByClass.get(name) ?? [])].every(
          (usingFolder) =>
            isInside(usingFolder) || [...(imports.get(usingFolder) ?? [])].some(isInside),
        );
      return selectorsOf(style)
        .filter((selector) => {
          const names = selector
            .replace(new RegExp(`:not${brackets}`, "g"), "")
            .matchAll(/\.([a-z][\w-]*)/gi);
          return ![...names].some(([, name = ""]) => isOwn(name));
        })
        .map((selector) => `${file}: ${selector}`);
    });
  expect(reaching, "add a class that only these components have").toEqual([]);
});

/** A selector with `:has()` whose last part matches any element, such as `.page:has(.note) > *`. */
const relatesToAll = new RegExp(
  String.raw`[^{},;]*:has${brackets}(?:[^{},()]|${brackets})*[\s>~+](?:\*|:(?!is\())[^{},]*`,
  "g",
);

const printRules = /@media print \{(?:[^{}]|\{[^{}]*\})*\}/g;

// With one such rule, the browser restyles the whole page whenever an element is added. Rules for
// print don't count: on the screen, browsers leave them out.
it("has no rule with :has() that applies to any element", () => {
  const all = Object.entries(styles).flatMap(([file, style]) =>
    [...withoutComments(style).replace(printRules, "").matchAll(relatesToAll)].map(([rule]) => [
      file,
      rule.trim(),
    ]),
  );
  expect(all).toEqual([]);
});
