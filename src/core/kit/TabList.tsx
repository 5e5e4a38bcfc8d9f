import { Icon } from "./Icon";
import type { IconName } from "./iconRegistry";
import { moveInTabs } from "./moveInTabs";
import "./Tabs.css";

interface TabListProps<Key extends string> {
  /** The accessible name. */
  label: string;
  tabs: Record<Key, string>;
  icons?: Record<Key, IconName>;
  /** The number of entries in each panel. */
  counts?: Partial<Record<Key, number>>;
  value: Key;
  onValue: (key: Key) => void;
  /** The prefix for the ids of the tabs and of the panel. Spread `tabPanel` on the panel. */
  id: string;
}

/** Tabs that open one of a screen's areas in the panel below. */
export function TabList<Key extends string>(props: TabListProps<Key>) {
  const { label, tabs, icons, counts, value, onValue, id } = props;
  return (
    <div className="tabs" role="tablist" aria-label={label} onKeyDown={moveInTabs}>
      {(Object.keys(tabs) as Key[]).map((key) => (
        <button
          key={key}
          id={tabId(id, key)}
          type="button"
          role="tab"
          aria-selected={key === value}
          aria-controls={panelId(id, key)}
          tabIndex={key === value ? 0 : -1}
          onClick={() => onValue(key)}
        >
          {icons && <Icon name={icons[key]} size={18} />}
          {tabs[key]}
          {counts?.[key] !== undefined && <small>{counts[key]}</small>}
        </button>
      ))}
    </div>
  );
}

/** The attributes of the panel that belongs to the open tab. */
export const tabPanel = (id: string, value: string) => ({
  id: panelId(id, value),
  role: "tabpanel",
  "aria-labelledby": tabId(id, value),
});

export const tabId = (id: string, key: string) => `${id}-tab-${key}`;
const panelId = (id: string, key: string) => `${id}-panel-${key}`;
