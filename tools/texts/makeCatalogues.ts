import { createHash } from "node:crypto";
import { polishOrder } from "../../src/core/text/polishOrder.ts";
import type { Catalogue } from "../../src/core/translation/createTranslator";
import type { Pair } from "./readPairs";

/**
 * The client's two catalogues, with one key for each Polish text. The Polish catalogue is sorted by
 * text, the English one by key.
 */
export function makeCatalogues(pairs: readonly Pick<Pair, "polish" | "english">[]): {
  polish: Catalogue;
  english: Catalogue;
} {
  const texts = new Map(pairs.map(({ polish, english }) => [polish, english]));
  const rows = [...texts].map(([polish, english]) => ({ key: keyOf(polish), polish, english }));
  const byText = rows.toSorted((one, other) => polishOrder(one.polish, other.polish));
  const byKey = rows.toSorted((one, other) => (one.key < other.key ? -1 : 1));
  return {
    polish: Object.fromEntries(byText.map(({ key, polish }) => [key, polish])),
    english: Object.fromEntries(byKey.map(({ key, english }) => [key, english])),
  };
}

const keyOf = (polish: string) =>
  `ui_${createHash("sha256").update(polish).digest("hex").slice(0, 16)}`;
