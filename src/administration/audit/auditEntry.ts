/** One change, as the school's log keeps it. */
export interface AuditEntry {
  id: string;
  createdAt: string;
  /** Empty for what the school's service did by itself. */
  actor: string;
  action: string;
  entityId: string;
}
