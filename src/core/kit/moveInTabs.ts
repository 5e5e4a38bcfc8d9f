import type { KeyboardEvent } from "react";
import { ownEntry } from "../text/ownEntry";

/** The index of the tab that each key moves to. It wraps around at both ends. */
const targets: Readonly<Record<string, (index: number) => number>> = {
  ArrowLeft: (index) => index - 1,
  ArrowRight: (index) => index + 1,
  Home: () => 0,
  End: () => -1,
};

/** Moves focus between the tabs of a tab list and opens the focused one. */
export function moveInTabs(event: KeyboardEvent<HTMLElement>): void {
  const tabs = [...event.currentTarget.querySelectorAll<HTMLElement>("[role=tab]")];
  const index = tabs.findIndex((tab) => tab.contains(event.target as Node));
  const next = ownEntry(targets, event.key)?.(index);
  if (next === undefined) return;
  event.preventDefault();
  const tab = tabs.at(next % tabs.length);
  tab?.click();
  tab?.focus();
}
