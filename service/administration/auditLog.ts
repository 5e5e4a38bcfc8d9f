import type { AuditEntry } from "../../src/administration/audit/auditEntry";
import { leadershipRoles } from "../../src/core/school/roles";
import { warsawDateTime } from "../../src/core/time/dates";
import type { ApiModule } from "../http/api";

const MAX_ENTRIES = 500;

/** Who changed what at the school, newest first. The log is read-only. */
export const auditLog: ApiModule = (api) => {
  api.get("/audit", (call): { items: AuditEntry[] } => {
    call.allow(leadershipRoles);
    const entries = call.store.audit.newest(call.school.id, MAX_ENTRIES);
    return {
      items: entries.map(({ id, createdAt, actor, action, entityId }) => ({
        id: String(id),
        createdAt: warsawDateTime(new Date(createdAt)),
        actor,
        action: call.translate(action),
        entityId,
      })),
    };
  });
};
