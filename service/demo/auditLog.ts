import { recordHistoryText } from "../history";
import type { Store } from "../store/openStore";
import type { DemoRecord } from "./demoContext";
import { demoSchoolId } from "./ids";

const ENTRIES = 150;

/** Adds log entries for the newest generated records. */
export function addAuditLog({ audit, people }: Store, records: readonly DemoRecord[]): void {
  // Records that a user added at the same time, such as the grades of a class, get only one entry.
  // Submissions get none: there are so many that they could fill the whole log.
  const changes = new Map(
    records
      .filter(({ kind }) => kind !== "submissions")
      .map((record) => [`${record.ownerId} ${record.kind} ${record.createdAt}`, record]),
  );
  for (const { id, kind, ownerId, createdAt } of [...changes.values()].slice(-ENTRIES)) {
    const action = recordHistoryText(kind, "dodano");
    if (!action) continue;
    audit.add(demoSchoolId, { actor: people.nameOf(ownerId), action, entityId: id }, createdAt);
  }
}
