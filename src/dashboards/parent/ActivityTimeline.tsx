import { Icon } from "../../core/kit/Icon";
import { IconChip, type Tone } from "../../core/kit/IconChip";
import type { IconName } from "../../core/kit/iconRegistry";
import { groupBy } from "../../core/lists/groupBy";
import { ownEntry } from "../../core/text/ownEntry";
import { addDays, longDay } from "../../core/time/dates";
import { ScreenLink } from "../pieces/ScreenLink";
import type { ParentActivity } from "./parentDashboard";
import "./ParentEntry.css";

const activityKindIcons: Readonly<Record<string, { icon: IconName; tone: Tone }>> = {
  grade: { icon: "GraduationCap", tone: "violet" },
  mission: { icon: "Trophy", tone: "orange" },
  practice: { icon: "Footprints", tone: "mint" },
  submission: { icon: "FileCheck", tone: "blue" },
  attendance: { icon: "CalendarX", tone: "pink" },
};

interface ActivityTimelineProps {
  activity: readonly ParentActivity[];
  today: string;
}

export function ActivityTimeline({ activity, today }: ActivityTimelineProps) {
  if (!activity.length) {
    return <p className="lead">W ostatnich 14 dniach nie było ocen, ćwiczeń ani misji.</p>;
  }
  return (
    <div className="parent-timeline">
      {[...groupBy(activity, (entry) => entry.day)].map(([day, entries]) => (
        <section key={day}>
          <h3>{dayHeading(day, today)}</h3>
          <ul>
            {entries.map((entry, index) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: two grades of a day may have the same text.
              <li key={index}>
                <TimelineEntry entry={entry} />
              </li>
            ))}
          </ul>
        </section>
      ))}
    </div>
  );
}

function TimelineEntry({ entry: { kind, title, detail, to } }: { entry: ParentActivity }) {
  const { icon, tone } = ownEntry(activityKindIcons, kind) ?? { icon: "Circle", tone: "blue" };
  return (
    <ScreenLink className="parent-entry" to={to} ending={<Icon name="ChevronRight" size={17} />}>
      <IconChip name={icon} tone={tone} size={19} />
      <div translate="no">
        <b>{title}</b>
        {detail && <small>{detail}</small>}
      </div>
    </ScreenLink>
  );
}

function dayHeading(day: string, today: string): string {
  if (day === today) return "Dzisiaj";
  if (day === addDays(today, -1)) return "Wczoraj";
  return longDay(day);
}
