import { readFileSync } from "node:fs";
import { createRequire } from "node:module";
import type { Page } from "@playwright/test";
import { type Node, parseSync } from "oxc-parser";

/**
 * Removes the functions and properties that Safari 16.4 lacks from the pages that open from now on,
 * so that a test also finds them in packages, which the type check skips. The types of that check
 * say which ones the browser had then.
 */
export const removeNewerFeatures = (page: Page) =>
  page.addInitScript(({ members, statics }) => {
    const keepOnly = (owner: object, names: readonly string[]) => {
      for (const name of Object.getOwnPropertyNames(owner)) {
        // Where a property cannot be deleted, `Reflect.deleteProperty` returns false; `delete`
        // would throw in strict code and end the script.
        if (!names.includes(name)) Reflect.deleteProperty(owner, name);
      }
    };
    for (const [name, declared] of Object.entries(members)) {
      const type = Reflect.get(window, name);
      // Many declared interfaces only describe plain data and have no constructor on `window`.
      if (typeof type !== "function") continue;
      keepOnly(type.prototype, ["constructor", ...declared]);
      keepOnly(type, ["length", "name", ...(statics[name] ?? [])]);
    }
    // The last owner has no name of its own here: two steps up from an array iterator is the
    // prototype that the iterators of maps and sets share too.
    const newerInLanguage: [object, string[]][] = [
      [Array, ["fromAsync"]],
      [Map, ["groupBy"]],
      [Object, ["groupBy"]],
      [Promise, ["try", "withResolvers"]],
      [Set.prototype, ["difference", "intersection", "isSubsetOf", "isSupersetOf", "union"]],
      [
        Object.getPrototypeOf(Object.getPrototypeOf([].values())),
        ["drop", "every", "filter", "find", "flatMap", "forEach", "map", "some", "take", "toArray"],
      ],
    ];
    for (const [owner, names] of newerInLanguage) {
      for (const name of names) Reflect.deleteProperty(owner, name);
    }
  }, readDomTypes());

/** The declared names of each browser object: `members` of its instances and its own `statics`. */
function readDomTypes() {
  const own = new Map<string, string[]>();
  const parents = new Map<string, string[]>();
  const statics: Record<string, string[]> = {};
  // Appends, because one interface can be declared several times.
  const add = (map: Map<string, string[]>, name: string, names: string[]) =>
    map.set(name, [...(map.get(name) ?? []), ...names]);

  for (const file of ["index.d.ts", "iterable.d.ts"]) {
    const path = createRequire(import.meta.url).resolve(`@typescript/lib-dom/${file}`);
    for (const node of parseSync(path, readFileSync(path, "utf8")).program.body) {
      if (node.type === "TSInterfaceDeclaration") {
        add(own, node.id.name, keysOf(node.body.body));
        add(
          parents,
          node.id.name,
          node.extends.map(({ expression }) => nameOf(expression)),
        );
      } else if (node.type === "VariableDeclaration") {
        for (const { id } of node.declarations) {
          const type = id.typeAnnotation?.typeAnnotation;
          if (type?.type === "TSTypeLiteral") statics[nameOf(id)] = keysOf(type.members);
        }
      }
    }
  }
  // Includes inherited names, since browsers put some on the inheriting prototype: `querySelector`
  // is declared in `ParentNode` but sits on `Document.prototype`.
  const membersOf = (name: string): string[] => [
    ...(own.get(name) ?? []),
    ...(parents.get(name) ?? []).flatMap(membersOf),
  ];
  const members = Object.fromEntries([...own.keys()].map((name) => [name, membersOf(name)]));
  return { members, statics };
}

const nameOf = (node: Node): string => (node.type === "Identifier" ? node.name : "");

const keysOf = (members: readonly Node[]): string[] =>
  members.flatMap((member) => ("key" in member && member.key ? [nameOf(member.key)] : []));
