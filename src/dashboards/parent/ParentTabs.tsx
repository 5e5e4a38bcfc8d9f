import type { KeyboardEvent } from "react";
import { useRef } from "react";
import { Icon } from "../../core/kit/Icon";
import type { IconName } from "../../core/kit/iconRegistry";
import { ownEntry } from "../../core/text/ownEntry";
import "./ParentTabs.css";

export type ParentTab = "summary" | "activity" | "achievements";

const parentDashboardTabs: readonly { key: ParentTab; label: string; icon: IconName }[] = [
  { key: "summary", label: "Podsumowanie", icon: "House" },
  { key: "activity", label: "Aktywność", icon: "History" },
  { key: "achievements", label: "Osiągnięcia", icon: "Award" },
];

const tabId = (tab: ParentTab) => `fd-tab-${tab}`;

/** Whoever comes from far down the page begins the new view at its top, the keyboard with them. */
export const showTab = (tab: ParentTab) => document.getElementById(tabId(tab))?.focus();

const last = parentDashboardTabs.length - 1;

/** Where each key leads from a place; the ends meet. */
const moves: Readonly<Record<string, (place: number) => number>> = {
  ArrowRight: (place) => (place === last ? 0 : place + 1),
  ArrowLeft: (place) => (place === 0 ? last : place - 1),
  Home: () => 0,
  End: () => last,
};

interface ParentTabsProps {
  value: ParentTab;
  onValue: (tab: ParentTab) => void;
}

export function ParentTabs({ value, onValue }: ParentTabsProps) {
  const buttons = useRef<(HTMLButtonElement | null)[]>([]);
  const move = (event: KeyboardEvent, place: number) => {
    const next = ownEntry(moves, event.key)?.(place);
    const tab = next === undefined ? undefined : parentDashboardTabs[next];
    if (next === undefined || !tab) return;
    event.preventDefault();
    onValue(tab.key);
    buttons.current[next]?.focus();
  };
  return (
    <div className="tabs parent-tabs" role="tablist" aria-label="Widok pulpitu">
      {parentDashboardTabs.map(({ key, label, icon }, place) => (
        <button
          key={key}
          ref={(button) => {
            buttons.current[place] = button;
          }}
          type="button"
          role="tab"
          id={tabId(key)}
          aria-controls={`fd-panel-${key}`}
          aria-selected={key === value}
          tabIndex={key === value ? 0 : -1}
          onClick={() => onValue(key)}
          onKeyDown={(event) => move(event, place)}
        >
          <Icon name={icon} size={18} />
          {label}
        </button>
      ))}
    </div>
  );
}
