import { type ScreenKey, screenLabels } from "../src/frame/appScreenLabels";
import type { HistoryAction } from "./http/api";

/** The text of an entry in the school's history: the screen, and what the user did there. */
export const inHistory = (screen: ScreenKey, change: string): string =>
  `${screenLabels[screen].label} · ${change}`;

/**
 * The text of an entry about a record. Returns false for a safety report, which gets no entry: a
 * reported head would see who asked for help.
 */
export const recordHistoryText = (kind: string, change: string): string | false =>
  kind !== "safety" && inHistory(kind as ScreenKey, change);

/** The `history` option of an endpoint whose path contains the record kind. */
export const kindHistory =
  (change: string): HistoryAction<"kind"> =>
  ({ kind }) =>
    recordHistoryText(kind, change);

/** The screen names with which an entry can begin. */
export const historyScreens = Object.values(screenLabels).map(({ label }) => label);
