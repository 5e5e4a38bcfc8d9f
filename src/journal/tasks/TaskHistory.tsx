/*
 * Shows the status changes of a task with their notes, in the order received.
 */
import { type SchoolTaskUpdate, schoolTaskStateLabels } from "./schoolTasks";

export function TaskHistory({ updates }: { updates: readonly SchoolTaskUpdate[] }) {
  // Avoids an empty list element when the task has no updates yet.
  if (!updates.length) return null;
  return (
    <ol className="task-history">
      {updates.map(({ version, state, actorName, note }) => (
        <li key={version} className={state.toLowerCase()}>
          <b>{schoolTaskStateLabels[state]}</b>
          <small translate="no">{actorName}</small>
          <p className="written" translate="no">
            {note}
          </p>
        </li>
      ))}
    </ol>
  );
}
