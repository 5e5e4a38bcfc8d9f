import { Icon } from "./Icon";
import type { IconName } from "./iconRegistry";
import { moveInTabs } from "./moveInTabs";
import "./Tabs.css";

interface TabListProps<Key extends string> {
  /** The accessible name. */
  label: string;
  tabs: Record<Key, string>;
  icons?: Record<Key, IconName>;
  value: Key;
  onValue: (key: Key) => void;
  /** The id of the panel, which gets `tabPanel`. */
  panel: string;
}

/** Opens one of a screen's areas in the panel below. */
export function TabList<Key extends string>(props: TabListProps<Key>) {
  const { label, tabs, icons, value, onValue, panel } = props;
  return (
    <div className="tabs" role="tablist" aria-label={label} onKeyDown={moveInTabs}>
      {(Object.keys(tabs) as Key[]).map((key) => (
        <button
          key={key}
          id={tabId(panel, key)}
          type="button"
          role="tab"
          aria-selected={key === value}
          aria-controls={panel}
          tabIndex={key === value ? 0 : -1}
          onClick={() => onValue(key)}
        >
          {icons && <Icon name={icons[key]} size={18} />}
          {tabs[key]}
        </button>
      ))}
    </div>
  );
}

/** What makes an element the panel of a tab list. */
export const tabPanel = (panel: string, value: string) => ({
  id: panel,
  role: "tabpanel",
  "aria-labelledby": tabId(panel, value),
});

const tabId = (panel: string, key: string) => `${panel}-${key}`;
