import { IconChip, type Tone } from "../../core/kit/IconChip";
import type { IconName } from "../../core/kit/iconRegistry";
import { LoadedList } from "../../core/lists/LoadedList";
import { useLoad } from "../../core/loading/useLoad";
import { leadershipRoles } from "../../core/school/roles";
import { useSchool } from "../../core/school/SchoolContext";
import { addDays, shortDay } from "../../core/time/dates";
import type { PlannerWeek } from "../../journal/planner/plannerWeek";
import { DashboardPanel } from "../pieces/DashboardPanel";
import { DiscoverRow } from "./DiscoverRow";

const firstLook = { icon: "Calculator", tone: "blue" } as const;
/** The icons and colours belong to the rows, whatever the subject is. */
const looks: readonly { icon: IconName; tone: Tone }[] = [
  firstLook,
  { icon: "BookOpen", tone: "orange" },
  { icon: "Languages", tone: "violet" },
  { icon: "Users", tone: "mint" },
];

/** The first lessons from today on, including those that are already over. */
export function ScheduleCard({ today }: { today: string }) {
  const { user, classes } = useSchool().b;
  const week = useLoad<PlannerWeek>(`/planner?from=${today}&to=${addDays(today, 7)}`);
  const lessons = (week.data?.lessons ?? []).filter(({ cancelled }) => !cancelled);
  const isLeader = leadershipRoles.includes(user.role);

  return (
    <DashboardPanel
      className="card discover-card schedule"
      title={isLeader ? "Najbliższe zajęcia" : "Dziś i w najbliższych dniach"}
      action="Cały plan"
      to="/app/lessons"
    >
      <LoadedList
        from={week}
        items={lessons.slice(0, looks.length)}
        empty="Spokojny kalendarz"
        emptyText="Nie masz zaplanowanych nadchodzących zajęć."
        hidesError
      >
        {(next) => (
          <ul>
            {next.map(({ id, classId, data }, index) => {
              const { icon, tone } = looks[index] ?? firstLook;
              const className = classes.find((entry) => entry.id === classId)?.name ?? "";
              return (
                <DiscoverRow key={id} to="/app/lessons" endIcon="ChevronRight">
                  <span className="row-time">
                    <b>{data.start}</b>
                    <small>{shortDay(data.day)}</small>
                  </span>
                  <IconChip name={icon} tone={tone} />
                  <span className="row-text">
                    <b>{data.subject}</b>
                    <small translate="no">{`${className} · ${data.title}`}</small>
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
