/*
 * Reads translation tables from their source code instead of importing them, which gives each pair
 * its file and line. `pairFiles` finds the tables and `readPairs` parses one of them. Anything
 * other than plain string pairs stops the reading with an error.
 */
import { readFileSync } from "node:fs";
import { type Expression, parseSync } from "oxc-parser";
import { normalizeUiText } from "../../src/core/translation/normalizeUiText.ts";
import { sourceFiles } from "./sourceFiles.ts";

/** A Polish text and its translation, from an `english.ts`. */
export interface Pair {
  polish: string;
  english: string;
  file: string;
  line: number;
}

/**
 * The client needs the server's texts too: when the user changes the language, it translates those
 * that it has loaded in Polish.
 */
const folders = ["src", "service"];

/**
 * The folders are relative, so this works only from the project root.
 */
export const pairFiles = () => sourceFiles(folders, /\/english\.ts$/);

export function readPairs(file: string): Pair[] {
  const source = readFileSync(file, "utf8");
  const { program, errors } = parseSync(file, source);
  if (errors[0]) throw new Error(`${file}: ${errors[0].message}`);
  // The first exported variable set directly to an object literal is used; later ones are ignored.
  const table = program.body
    .flatMap((statement) =>
      statement.type === "ExportNamedDeclaration" &&
      statement.declaration?.type === "VariableDeclaration"
        ? statement.declaration.declarations
        : [],
    )
    .map(({ init }) => init)
    .find((init) => init?.type === "ObjectExpression");
  if (!table) throw new Error(`${file}: the texts must be in one exported object`);

  // Properties are read one by one, so a repeated key gives two pairs instead of the last one
  // winning.
  return table.properties.map((property) => {
    const line = source.slice(0, property.start).split("\n").length;
    if (property.type !== "Property") throw new Error(`${file}:${line}: not a pair of texts`);
    const { key, value } = property;
    const polish = key.type === "Identifier" ? key.name : textOf(key as Expression);
    const english = textOf(value);
    // An empty string passes, since only undefined marks a wrong node.
    if (polish === undefined || english === undefined) {
      throw new Error(`${file}:${line}: not a pair of texts`);
    }
    return { polish: normalizeUiText(polish), english: normalizeUiText(english), file, line };
  });
}

function textOf(node: Expression): string | undefined {
  return node.type === "Literal" && typeof node.value === "string" ? node.value : undefined;
}
