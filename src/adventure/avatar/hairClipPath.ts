import { ownEntry } from "../../core/text/ownEntry";
import type { AvatarConfig } from "./avatarConfig";

/** Where hair shows with each hat: inside the hat and below its brim, never above the hat. */
const areaByHat: Record<string, string> = {
  cap: hatArea(63, "C60 56 77 43 100 43C123 43 139 55 137"),
  beanie: hatArea(62, "C61 57 77 45 100 45C123 45 139 57 138"),
  helmet: hatArea(60, "C56 53 73 38 100 38C127 38 144 53 140"),
  explorer: hatArea(63, "L71 64C70 48 75 38 100 41C125 38 130 48 129 64L137"),
  beret: hatArea(63, "C62 60 72 50 98 48C120 45 135 50 137.5 68L138"),
  graduate: hatArea(63, "L69 60H131L137"),
};

/** Where hair shows under the kerchief, whose option is called "scarf". */
const kerchiefArea =
  "M100 39C62 39 50 70 52 102C54 130 60 144 70 154H130C140 144 146 130 148 102C150 70 138 39 100 39Z";

/** Thick hair also shows on both sides of the hat. */
const fullHair = "M20 200V120L50 96C50 80 58 68 73 68H127C142 68 150 80 150 96L180 120V200Z";

/** Hair that shows beside a hat because the brim does not cover it. */
const besideHat: Record<string, string> = {
  afro: fullHair,
  bob: fullHair,
  long: fullHair,
  wavy: fullHair,
  // The ponytail comes out from under the brim in a curve.
  ponytail: "M137 79C152 79 162 87 166 104L172 130H137Z",
};

const EMPTY_PATH = "M0 0Z";

/** The clip path of the hair; undefined if nothing covers it. */
export function hairClipPath({ hair, headwear }: AvatarConfig, layer: "back" | "front") {
  if (headwear === "scarf") return layer === "back" ? kerchiefArea : EMPTY_PATH;
  const area = ownEntry(areaByHat, headwear);
  return area && area + (ownEntry(besideHat, hair) ?? "");
}

/**
 * The brim is at y = 80, and `left` is the x of its left end. `crown` is the path from there over
 * the hat to the x of the brim's right end. Below the brim, the hair gets wider, as if the hat
 * pressed it down.
 */
function hatArea(left: number, crown: string) {
  return `M0 200V130L30 116C40 108 47 106 49 98C50 88 54 80 ${left} 80${crown} 80C146 80 150 88 151 98C153 106 160 108 170 116L200 130V200Z`;
}
