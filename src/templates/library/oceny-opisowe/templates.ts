/*
 * Builds the "oceny-opisowe" template set when the module loads, by turning every area and level
 * into a phrase sheet and adding the hand-written reports at the end.
 */
import { templatesOf } from "../templatesOf";
import { assessmentPhraseSheet } from "./assessmentPhraseSheet";
import { knowledgeAreas } from "./knowledgeAreas";
import { reports } from "./reports";
import { skillAreas } from "./skillAreas";

/**
 * The order here is the order of sheets within each area. With "as const" a level keeps its
 * literal type; without it, it would widen to string. A new level also needs its own phrases and
 * next entries in the areas.
 */
const levels = ["pelny", "dobry", "wsparcie"] as const;

/**
 * flatMap merges the three sheets made for each area into one flat list; a plain map would leave
 * an array of arrays. Knowledge areas come first, then skill areas, each area's levels staying
 * together. The seven skill areas give 7 × 3 = 21 calls, starting with "plastyczna" at pelny,
 * dobry and wsparcie before "techniczna" begins.
 */
const phraseSheets = [...knowledgeAreas, ...skillAreas].flatMap((area) =>
  levels.map((level) => assessmentPhraseSheet(area, level)),
);

/**
 * Both lists are spread into one new array, so the source arrays stay unchanged and the two
 * reports follow all the phrase sheets.
 */
export const templates = templatesOf("oceny-opisowe", [...phraseSheets, ...reports]);
