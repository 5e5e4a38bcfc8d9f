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

const group = String.raw`\((?:[^()]|\((?:[^()]|\([^()]*\))*\))*\)`;
const withoutComments = (style: string) => style.replace(/\/\*.*?\*\//gs, "");

/** Each class name with the folders whose components use it, without names built from variables. */
const users = new Map<string, Set<string>>();
/** Each folder with the folders that its components import from. */
const imports = new Map<string, Set<string>>();
for (const [file, text] of Object.entries(components)) {
  const folder = dirname(file);
  const value = /className=("[^"]*"|\{(?:[^{}]|\{(?:[^{}]|\{[^{}]*\})*\})*\})/g;
  for (const [, given = ""] of text.matchAll(value)) {
    for (const [, words = ""] of given.matchAll(/["`]([^"`]*)["`]/g)) {
      for (const word of words.replace(/\S*\$\{[^}]*\}\S*/g, "").split(/\s+/)) {
        users.set(word, (users.get(word) ?? new Set()).add(folder));
      }
    }
  }
  const taken = [...text.matchAll(/(?:from|import) "(\..*?)"/g)].map(([, path = ""]) =>
    dirname(join(folder, path)),
  );
  imports.set(folder, new Set([...(imports.get(folder) ?? []), ...taken]));
}

/** The selectors of all rules, each with its parents. */
function selectorsOf(style: string): string[] {
  const open: string[] = [];
  const found = new Set<string>();
  for (const [, text = "", sign] of withoutComments(style).matchAll(/([^{};]*)([{};])/g)) {
    if (sign === "{") open.push(text.trim());
    else if (text.trim() && !open.some((head) => /^@(keyframes|font-face)/.test(head))) {
      found.add(open.filter((head) => !head.startsWith("@")).join(" "));
    }
    if (sign === "}") open.pop();
  }
  return [...found].flatMap((selector) =>
    (selector.match(new RegExp(`(?:[^(),]|${group})+`, "g")) ?? []).map((one) => one.trim()),
  );
}

// A screen's styles stay loaded when the user opens another screen. Exceptions: the frame's are
// always loaded, and the assistant's are in a shadow tree.
it("applies styles only in their own folder and in folders that import from it", () => {
  const reaching = Object.entries(styles)
    .filter(([file]) => !/^\/src\/(core|frame|assistant\/element)\//.test(file))
    .flatMap(([file, style]) => {
      const folder = dirname(file);
      const isNear = (other: string) => `${other}/`.startsWith(`${folder}/`);
      const isOwn = (name: string) =>
        [...(users.get(name) ?? [])].every(
          (user) => isNear(user) || [...(imports.get(user) ?? [])].some(isNear),
        );
      return selectorsOf(style)
        .filter((selector) => {
          const names = selector
            .replace(new RegExp(`:not${group}`, "g"), "")
            .matchAll(/\.([a-z][\w-]*)/gi);
          return ![...names].some(([, name = ""]) => isOwn(name));
        })
        .map((selector) => `${file}: ${selector}`);
    });
  expect(reaching, "add a class that only these components have").toEqual([]);
});

/** A `:has()` selector that ends in any element: `.page:has(.note) > *`. */
const relatesToAll = new RegExp(
  String.raw`[^{},;]*:has${group}(?:[^{},()]|${group})*[\s>~+](?:\*|:(?!is\())[^{},]*`,
  "g",
);

// With one such rule, the browser restyles the whole page whenever an element is added.
it("has no rule with :has() that applies to any element", () => {
  const all = Object.entries(styles).flatMap(([file, style]) =>
    [...withoutComments(style).matchAll(relatesToAll)].map(([rule]) => [file, rule.trim()]),
  );
  expect(all).toEqual([]);
});
