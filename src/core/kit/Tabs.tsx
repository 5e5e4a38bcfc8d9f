import { Icon } from "./Icon";
import type { IconName } from "./iconRegistry";
import "./Tabs.css";

interface TabsProps<Key extends string> {
  /** The accessible name. */
  label: string;
  /** Leave out the views that the user may not see. */
  tabs: Partial<Record<Key, string>>;
  icons?: Partial<Record<Key, IconName>>;
  /** A short mark beside one label, and the id of the element that explains it. */
  mark?: { on: Key; text: string; describedBy: string };
  value: Key;
  onValue: (key: Key) => void;
  disabled?: boolean;
}

/** Switches between a few views of the same content. For tabs with panels, use `TabList`. */
export function Tabs<Key extends string>(props: TabsProps<Key>) {
  const { label, tabs, icons, mark, value, onValue, disabled } = props;
  return (
    <fieldset className="tabs" aria-label={label} disabled={disabled}>
      {(Object.keys(tabs) as Key[]).map((key) => (
        <button
          key={key}
          type="button"
          value={key}
          aria-pressed={key === value}
          aria-describedby={mark?.on === key ? mark.describedBy : undefined}
          onClick={() => onValue(key)}
        >
          {icons?.[key] && <Icon name={icons[key]} size={18} />}
          {tabs[key]}
          {mark?.on === key && <small aria-hidden="true">{mark.text}</small>}
        </button>
      ))}
    </fieldset>
  );
}
