import { recordHistory } from "../history";
import type { Store } from "../store/openStore";
import type { DemoRecord } from "./demoContext";
import { demoSchoolId } from "./ids";

const ENTRIES = 150;

/** Adds the log entries for the newest generated records. Later changes by users follow them. */
export function addAuditLog({ audit, people }: Store, records: readonly DemoRecord[]): void {
  // Records for a whole class with the same time count as one change. Submissions are left out,
  // since in the holidays they would hide everything else.
  const changes = new Map(
    records
      .filter(({ kind }) => kind !== "submissions")
      .map((record) => [`${record.ownerId} ${record.kind} ${record.createdAt}`, record]),
  );
  for (const { id, kind, ownerId, createdAt } of [...changes.values()].slice(-ENTRIES)) {
    const action = recordHistory(kind, "dodano");
    if (!action) continue;
    audit.add(demoSchoolId, { actor: people.nameOf(ownerId), action, entityId: id }, createdAt);
  }
}
