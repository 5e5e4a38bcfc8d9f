import { Link } from "react-router";
import { EmptyState } from "../../core/kit/EmptyState";
import { IconChip } from "../../core/kit/IconChip";
import { useSchool } from "../../core/school/SchoolContext";
import { ownEntry } from "../../core/text/ownEntry";
import { HubPanel } from "./HubPanel";
import type { AssignmentChildState, OverviewAssignment } from "./schoolOverview";

const stateLabels: Record<AssignmentChildState, string> = {
  MISSING: "Do wykonania",
  ACTIVE: "Oddano",
  REVIEWED: "Sprawdzone",
};

export function HubAssignments({ assignments }: { assignments: readonly OverviewAssignment[] }) {
  return (
    <HubPanel
      overline="NAJBLIŻSZE TERMINY"
      title="Zadania do zaplanowania"
      action="Wszystkie"
      to="/app/assignments"
    >
      {assignments.length ? (
        <ul className="hub-rows">
          {assignments.map((assignment) => (
            <AssignmentRow key={assignment.id} assignment={assignment} />
          ))}
        </ul>
      ) : (
        <EmptyState
          title="Spokojny plan"
          text="W tym zakresie nie ma zadań z terminem w najbliższym tygodniu lub z ostatnich 30 dni."
        />
      )}
    </HubPanel>
  );
}

function AssignmentRow({ assignment }: { assignment: OverviewAssignment }) {
  const { classes } = useSchool().b;
  const { id, classId, data, overdue, progress, children } = assignment;
  const className = classes.find((entry) => entry.id === classId)?.name;
  return (
    <li>
      <div className="hub-row">
        <IconChip name="NotebookPen" tone={overdue ? "orange" : "blue"} size={20} />
        <div>
          <Link to={`/app/assignments?open=${encodeURIComponent(id)}`} translate="no">
            {data.title}
          </Link>
          <small>{[data.subject, className, data.due].filter(Boolean).join(" · ")}</small>
          <div className="hub-chips">
            {countStates(children).map(([status, count]) => (
              <span key={status} className={`badge ${status === "MISSING" ? "warn" : "good"}`}>
                {ownEntry(stateLabels, status)}
                {children.length > 1 && <b>{count}</b>}
              </span>
            ))}
            {overdue && progress.submitted < progress.total && (
              <span className="badge warn">Po terminie</span>
            )}
          </div>
        </div>
      </div>
    </li>
  );
}

/**
 * Counts the pupils with each status, always in the same order. One badge for each of thirty pupils
 * would be unreadable.
 */
function countStates(children: OverviewAssignment["children"]): [AssignmentChildState, number][] {
  const counts = new Map<AssignmentChildState, number>();
  for (const { status } of children) counts.set(status, (counts.get(status) ?? 0) + 1);
  const order = Object.keys(stateLabels);
  return [...counts].sort(([one], [other]) => order.indexOf(one) - order.indexOf(other));
}
