import { type ScreenKey, screenLabels } from "../src/frame/appScreenLabels";
import type { InHistory } from "./http/api";

/** What a school's history calls a change: the screen that it belongs to, and what was done there. */
export const inHistory = (screen: ScreenKey, change: string): string =>
  `${screenLabels[screen].label} · ${change}`;

/** The same for a record. Without safety reports: a reported head would see who has asked for help. */
export const recordHistory = (kind: string, change: string): string | false =>
  kind !== "safety" && inHistory(kind as ScreenKey, change);

/** The same for an address with a record kind in it. */
export const kindHistory =
  (change: string): InHistory<"kind"> =>
  ({ kind }) =>
    recordHistory(kind, change);

/** The screen names that an entry may begin with. */
export const historyScreens = Object.values(screenLabels).map(({ label }) => label);
