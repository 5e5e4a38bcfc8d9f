import { Icon } from "../../core/kit/Icon";
import { FoldedFilters } from "../../core/lists/FoldedFilters";
import { notificationCategories } from "./notificationCategories";
import { notificationCategoryIds } from "./notificationPreferences";
import type { NotificationFilters } from "./useNotificationList";
import "./tones.css";
import "./NotificationFilterBar.css";

interface NotificationFilterBarProps {
  filters: NotificationFilters;
  onFilter: (changed: Partial<NotificationFilters>) => void;
  unread: number;
}

const views = [
  { view: "all", label: "Wszystkie", icon: "Inbox" },
  { view: "unread", label: "Nieprzeczytane", icon: "Mail" },
  { view: "archive", label: "Archiwum", icon: "FolderOpen" },
] as const;

/** The filters of the inbox. */
export function NotificationFilterBar(props: NotificationFilterBarProps) {
  const { filters, onFilter, unread } = props;
  const { view, category, priority } = filters;
  const isUrgentOnly = priority === "urgent";
  return (
    <section className="notice-filters" aria-labelledby="notice-filters">
      <h2 id="notice-filters">Twoje informacje</h2>
      <div className="notice-views">
        {views.map((one) => (
          <button
            key={one.view}
            type="button"
            aria-pressed={one.view === view}
            onClick={() => onFilter({ view: one.view })}
          >
            <Icon name={one.icon} size={19} />
            {one.label}
            {one.view === "unread" && (
              <span className={unread ? "count" : "count none"}>{unread}</span>
            )}
          </button>
        ))}
      </div>
      <FoldedFilters icon="Layers" isChosen={isUrgentOnly || category !== "all"}>
        <button
          type="button"
          className="urgent-only"
          aria-pressed={isUrgentOnly}
          onClick={() => onFilter({ priority: isUrgentOnly ? "all" : "urgent" })}
        >
          <Icon name="ShieldAlert" size={19} />
          Tylko pilne
        </button>
        <div className="notice-topics">
          <h3>Temat</h3>
          <button
            type="button"
            aria-pressed={category === "all"}
            onClick={() => onFilter({ category: "all" })}
          >
            <Icon name="Layers" size={19} />
            <span>Wszystkie tematy</span>
          </button>
          {notificationCategoryIds.map((id) => {
            const { label, icon, tone } = notificationCategories[id];
            return (
              <button
                key={id}
                type="button"
                className={`tone-${tone}`}
                aria-pressed={id === category}
                onClick={() => onFilter({ category: id })}
              >
                <Icon name={icon} size={19} />
                <span>{label}</span>
              </button>
            );
          })}
        </div>
      </FoldedFilters>
    </section>
  );
}
