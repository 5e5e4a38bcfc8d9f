import { ClientAiPolicyPanel } from "../../assistant/connections/ClientAiPolicyPanel";
import { Modal } from "../../core/kit/Modal";
import { StatusBadge } from "../../core/kit/StatusBadge";
import { DataTable } from "../../core/lists/DataTable";
import type { ClientAiUse, PlatformClientDetail } from "./platform";
import "./ClientDetailDialog.css";

interface ClientDetailDialogProps {
  detail: PlatformClientDetail;
  onClose: () => void;
}

/** One client's status, use of AI and AI settings. */
export function ClientDetailDialog({ detail, onClose }: ClientDetailDialogProps) {
  const { id, name, code, account_type, status } = detail.school;
  return (
    <Modal title={name} plainTitle wide onClose={onClose}>
      <div className="modal-body client-detail">
        <p className="client-state">
          <StatusBadge value={account_type} />
          <StatusBadge value={status} />
          <b translate="no">{code}</b>
        </p>
        <details open={detail.usage.length > 0}>
          <summary>Zużycie AI</summary>
          {detail.usage.length ? (
            <UsageTable usage={detail.usage} />
          ) : (
            <p className="muted">Ten klient nie pytał jeszcze AI o nic.</p>
          )}
        </details>
        <ClientAiPolicyPanel schoolId={id} />
      </div>
    </Modal>
  );
}

function UsageTable({ usage }: { usage: readonly ClientAiUse[] }) {
  return (
    <DataTable head={["Operacja", "Status", "Zapytania", "Tokeny"]}>
      {usage.map(({ task, status, count, inputTokens, outputTokens }) => (
        <tr key={`${task} ${status}`}>
          <td>{task}</td>
          <td translate="no">{status}</td>
          <td className="figure">{count}</td>
          <td className="figure">{Number(inputTokens) + Number(outputTokens)}</td>
        </tr>
      ))}
    </DataTable>
  );
}
