import type { KeyboardEvent } from "react";
import { ownEntry } from "../text/ownEntry";

/** Where a key leads from a place; the ends meet. */
const steps: Readonly<Record<string, (place: number) => number>> = {
  ArrowLeft: (place) => place - 1,
  ArrowRight: (place) => place + 1,
  Home: () => 0,
  End: () => -1,
};

/** Leads the keyboard through the tabs of a tab list, and opens the one that it reaches. */
export function moveInTabs(event: KeyboardEvent<HTMLElement>): void {
  const tabs = [...event.currentTarget.querySelectorAll<HTMLElement>("[role=tab]")];
  const place = tabs.findIndex((tab) => tab.contains(event.target as Node));
  const next = ownEntry(steps, event.key)?.(place);
  if (next === undefined) return;
  event.preventDefault();
  const tab = tabs.at(next % tabs.length);
  tab?.click();
  tab?.focus();
}
