/*
 * Shows a few assignments on the start page, with a link to the full list. The role decides both
 * the title and the order: teaching staff see what was added last, others keep the order of the
 * loaded list. `LoadedList` receives the whole record list for its state and only the shortened
 * one as items. Each item becomes a `DiscoverRow`, and all of them lead to the same page, not to
 * the single assignment.
 */
import { IconChip } from "../../core/kit/IconChip";
import { StatusBadge } from "../../core/kit/StatusBadge";
import { LoadedList } from "../../core/lists/LoadedList";
import { teachingStaffRoles } from "../../core/school/roles";
import { useSchool } from "../../core/school/SchoolContext";
import { formatDay } from "../../core/time/dates";
import { useRecordList } from "../../journal/records/useRecordList";
import { DashboardPanel } from "../pieces/DashboardPanel";
import { DiscoverRow } from "./DiscoverRow";

/**
 * The cut is made after sorting, so teaching staff get the three newest of all loaded assignments,
 * not the first three put in a new order.
 */
const SHOWN = 3;

export function AssignmentsCard() {
  const { role } = useSchool().b.user;
  const assignments = useRecordList("assignments");
  // `toSorted` returns a new array, so the list held by `useRecordList` keeps its order for other
  // users of it.
  const isTeaching = teachingStaffRoles.includes(role);
  // The server puts the next due dates first, but teachers see the newest assignments first.
  const shown = isTeaching ? assignments.items.toSorted(latestFirst) : assignments.items;
  return (
    <DashboardPanel
      className="card discover-card"
      title={isTeaching ? "Ostatnie zadania" : "Twoje zadania"}
      action="Wszystkie"
      to="/app/assignments"
    >
      <LoadedList from={assignments} items={shown.slice(0, SHOWN)} hidesError>
        {(rows) => (
          <ul>
            {rows.map(({ id, data }) => (
              <DiscoverRow key={id} to="/app/assignments">
                <IconChip name="ClipboardList" tone="violet" />
                <span className="row-text">
                  <b translate="no">{data.title}</b>
                  <small>
                    {data.subject}
                    {data.due && (
                      <>
                        {" · "}
                        <span>do</span>
                        {"\u00a0"}
                        {formatDay(data.due)}
                      </>
                    )}
                  </small>
                </span>
                <StatusBadge value="Do wykonania" />
              </DiscoverRow>
            ))}
          </ul>
        )}
      </LoadedList>
    </DashboardPanel>
  );
}

/**
 * Compares the dates as text, which matches the order in time as long as all of them have the same
 * format, starting with the year. Swapping the arguments would put the oldest first.
 */
const latestFirst = (one: { createdAt: string }, other: { createdAt: string }) =>
  other.createdAt.localeCompare(one.createdAt);
