import { expect, it } from "vitest";

const styles = import.meta.glob<string>("/src/**/*.css", {
  query: "?raw",
  import: "default",
  eager: true,
});

/** The classes that a style dresses wherever they stand: `.skills { … }`. */
const dressedIn = (style: string): string[] =>
  [...style.replace(/\/\*.*?\*\//gs, "").matchAll(/(?<=^|[;{}])([^;{}]+)\{/g)]
    .map(([, selector = ""]) => selector.trim())
    .filter((selector) => /^\.[\w-]+(\s*,\s*\.[\w-]+)*$/.test(selector))
    .flatMap((selector) => selector.split(/\s*,\s*/));

// The styles of a screen stay when its user goes on to the next one.
it("dresses each class in one folder alone", () => {
  const folders = new Map<string, Set<string>>();
  for (const [file, style] of Object.entries(styles)) {
    const folder = file.slice(0, file.lastIndexOf("/"));
    for (const name of dressedIn(style)) {
      folders.set(name, (folders.get(name) ?? new Set()).add(folder));
    }
  }
  expect([...folders].filter(([, found]) => found.size > 1)).toEqual([]);
});

/** A relation of a style that ends in any element: `.page:has(.note) > *`. */
const group = String.raw`\((?:[^()]|\((?:[^()]|\([^()]*\))*\))*\)`;
const relatesToAll = new RegExp(
  String.raw`[^{},;]*:has${group}(?:[^{},()]|${group})*[\s>~+](?:\*|:(?!is\())[^{},]*`,
  "g",
);

// One such rule, and the browser works out the whole page's style anew whenever something is added.
it("names what a related element changes", () => {
  const all = Object.entries(styles).flatMap(([file, style]) =>
    [...style.replace(/\/\*.*?\*\//gs, "").matchAll(relatesToAll)].map(([rule]) => [
      file,
      rule.trim(),
    ]),
  );
  expect(all).toEqual([]);
});
