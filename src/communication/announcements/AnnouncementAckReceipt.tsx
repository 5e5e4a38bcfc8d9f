import { useState } from "react";
import { apiPath } from "../../core/api/apiPath";
import { apiSend } from "../../core/api/client";
import { ErrorNotice } from "../../core/kit/ErrorNotice";
import { Icon } from "../../core/kit/Icon";
import { useAction } from "../../core/loading/useAction";
import { useLoad } from "../../core/loading/useLoad";
import { announce } from "../../core/school/schoolEvents";
import { formatShortTimestamp } from "../../core/time/dates";
import { AckProgressBar } from "./AckProgressBar";
import { AckReportDialog } from "./AckReportDialog";
import type { AnnouncementAckReport, AnnouncementAckStatus } from "./acknowledgements";
import "./AnnouncementAckReceipt.css";

/** What an announcement asks of its reader, and shows its author; nothing where it asks nothing. */
export function AnnouncementAckReceipt({ recordId }: { recordId: string }) {
  const path = apiPath`/records/announcements/${recordId}`;
  const kept = { on: ["vs:school"], onFailure: "keep" } as const;
  const status = useLoad<AnnouncementAckStatus>(`${path}/ack`, kept);
  const { required, expected, acknowledged, ackedAt, canSeeReport } = status.data ?? {};
  const report = useLoad<AnnouncementAckReport>(
    required && canSeeReport ? `${path}/acks` : undefined,
    kept,
  );
  const { busy, error, run } = useAction();
  /** What the last confirmation answered, for as long as the status is not loaded again. */
  const [confirmedAt, setConfirmedAt] = useState<string>();
  const [isReportOpen, setReportOpen] = useState(false);
  const isConfirmed = acknowledged || confirmedAt !== undefined;
  const stamp = ackedAt || confirmedAt;

  async function confirm() {
    const sent = await run(() => apiSend<{ ackedAt: string }>(`${path}/ack`, {}));
    if (!sent) return;
    setConfirmedAt(sent.answer.ackedAt);
    announce("vs:notifications");
  }

  return (
    <>
      <ErrorNotice error={error || status.error || report.error} />
      {required && expected && isConfirmed && (
        <p className="ack-done" role="status">
          <Icon name="CheckCheck" size={19} />
          {stamp
            ? `Potwierdzono przeczytanie · ${formatShortTimestamp(stamp)}`
            : "Potwierdzono przeczytanie"}
        </p>
      )}
      {required && expected && !isConfirmed && (
        <div className="ack-confirm">
          <button type="button" className="button primary" disabled={busy} onClick={confirm}>
            <Icon name="Check" size={18} />
            {busy ? "Zapisuję…" : "Potwierdzam przeczytanie"}
          </button>
        </div>
      )}
      {report.data && (
        <div className="ack-receipt">
          <AckProgressBar {...report.data} />
          <button type="button" className="button text" onClick={() => setReportOpen(true)}>
            Pokaż, kto potwierdził
          </button>
        </div>
      )}
      {isReportOpen && <AckReportDialog recordId={recordId} onClose={() => setReportOpen(false)} />}
    </>
  );
}
