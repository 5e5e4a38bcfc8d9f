import { Icon } from "../../core/kit/Icon";
import type { IconName } from "../../core/kit/iconRegistry";
import { moveInTabs } from "../../core/kit/moveInTabs";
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

interface ParentTabsProps {
  value: ParentTab;
  onValue: (tab: ParentTab) => void;
}

export function ParentTabs({ value, onValue }: ParentTabsProps) {
  return (
    <div
      className="tabs parent-tabs"
      role="tablist"
      aria-label="Widok pulpitu"
      onKeyDown={moveInTabs}
    >
      {parentDashboardTabs.map(({ key, label, icon }) => (
        <button
          key={key}
          type="button"
          role="tab"
          id={tabId(key)}
          aria-controls={`fd-panel-${key}`}
          aria-selected={key === value}
          tabIndex={key === value ? 0 : -1}
          onClick={() => onValue(key)}
        >
          <Icon name={icon} size={18} />
          {label}
        </button>
      ))}
    </div>
  );
}
