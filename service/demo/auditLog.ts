import { recordHistory } from "../history";
import type { Store } from "../store/openStore";
import type { DemoRecord } from "./composer";
import { demoSchoolId } from "./ids";

const ENTRIES = 150;

/** The log that the school's newest records would have left; what people do follows it. */
export function addAuditLog({ audit, people }: Store, records: readonly DemoRecord[]): void {
  // What is entered for a whole class at one moment is one change. The homework of a holiday would
  // hide all others.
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
