/** One change in the school's log. */
export interface AuditEntry {
  id: string;
  createdAt: string;
  /** Empty if the server made the change by itself. */
  actor: string;
  action: string;
  entityId: string;
}
