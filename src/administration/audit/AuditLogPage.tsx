import { withDefaults } from "../../core/api/withDefaults";
import { DataTable } from "../../core/lists/DataTable";
import { LoadedList } from "../../core/lists/LoadedList";
import { useLoad } from "../../core/loading/useLoad";
import { PageHead } from "../../core/school/PageHead";
import type { AuditEntry } from "./auditEntry";
import "./AuditLogPage.css";

interface AuditLog {
  items: AuditEntry[];
}

const addDefaults = (response: AuditLog) =>
  withDefaults<AuditLog>(
    { items: [{ createdAt: "", actor: "", action: "", entityId: "" }] },
    response,
  );

/** The log of changes at the school and who made them. */
export function AuditLogPage() {
  const log = useLoad<AuditLog>("/audit", { addDefaults });
  return (
    <>
      <PageHead title="Historia zmian" text="Nieedytowalny rejestr czynności i ich autorów." />
      <section className="card audit-log">
        <LoadedList from={log} items={log.data?.items ?? []}>
          {(items) => (
            <DataTable caption="Historia zmian" head={["Data", "Autor", "Czynność", "Wpis"]}>
              {items.map(({ id, createdAt, actor, action, entityId }) => (
                <tr key={id}>
                  <td translate="no">{createdAt}</td>
                  <td>{actor ? <b translate="no">{actor}</b> : "System"}</td>
                  <td translate="no">{action}</td>
                  <td translate="no" className="side">
                    <code>{entityId.slice(0, 12)}</code>
                  </td>
                </tr>
              ))}
            </DataTable>
          )}
        </LoadedList>
      </section>
    </>
  );
}
