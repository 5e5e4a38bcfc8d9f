import { IconChip, type Tone } from "../../core/kit/IconChip";
import type { IconName } from "../../core/kit/iconRegistry";
import { LoadedList } from "../../core/lists/LoadedList";
import { cutText } from "../../core/text/cutText";
import { useRecordList } from "../../journal/records/useRecordList";
import { DashboardPanel } from "../pieces/DashboardPanel";
import { DiscoverRow } from "./DiscoverRow";

const firstLook = { icon: "Megaphone", tone: "mint" } as const;
/** The icon and colour of each row. They depend on its position, not on the announcement. */
const looks: readonly { icon: IconName; tone: Tone }[] = [
  firstLook,
  { icon: "CalendarDays", tone: "violet" },
  { icon: "Info", tone: "orange" },
];

const PREVIEW_LENGTH = 85;

export function UpdatesCard() {
  const announcements = useRecordList("announcements");
  return (
    <DashboardPanel
      className="card discover-card"
      title="Szkoła na bieżąco"
      action="Wszystkie"
      to="/app/announcements"
    >
      <LoadedList
        from={announcements}
        items={announcements.items.slice(0, looks.length)}
        empty="Brak nowych ogłoszeń"
        hidesError
      >
        {(newest) => (
          <ul>
            {newest.map(({ id, data }, index) => {
              const { icon, tone } = looks[index] ?? firstLook;
              return (
                <DiscoverRow key={id} to="/app/announcements">
                  <IconChip name={icon} tone={tone} size={19} />
                  <span className="row-text" translate="no">
                    <b>{data.title}</b>
                    <small>{`${cutText(data.content, PREVIEW_LENGTH)}…`}</small>
                  </span>
                </DiscoverRow>
              );
            })}
          </ul>
        )}
      </LoadedList>
    </DashboardPanel>
  );
}
