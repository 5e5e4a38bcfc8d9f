import { useState } from "react";
import { apiPath } from "../../core/api/apiPath";
import { apiSend } from "../../core/api/client";
import { ErrorNotice } from "../../core/kit/ErrorNotice";
import { focusUnlessElsewhere } from "../../core/kit/focusOnMount";
import { Icon } from "../../core/kit/Icon";
import { useAction } from "../../core/loading/useAction";
import { useLoad } from "../../core/loading/useLoad";
import { announce } from "../../core/school/schoolEvents";
import { formatShortTimestamp } from "../../core/time/dates";
import { AckProgressBar } from "./AckProgressBar";
import { AckReportDialog } from "./AckReportDialog";
import type { AnnouncementAckReport, AnnouncementAckStatus } from "./acknowledgements";
import "./AnnouncementAckReceipt.css";

/**
 * Lets the recipients confirm an announcement. Its author and the school's leaders also see who has
 * confirmed it. Renders nothing if the announcement needs no confirmation.
 */
export function AnnouncementAckReceipt({ recordId }: { recordId: string }) {
  const path = apiPath`/records/announcements/${recordId}`;
  const loadOptions = { on: ["vs:school"], onFailure: "keep" } as const;
  const status = useLoad<AnnouncementAckStatus>(`${path}/ack`, loadOptions);
  const { required, expected, acknowledged, ackedAt, canSeeReport } = status.data ?? {};
  const report = useLoad<AnnouncementAckReport>(
    required && canSeeReport ? `${path}/acks` : undefined,
    loadOptions,
  );
  const { busy, error, run } = useAction();
  const [isReportOpen, setReportOpen] = useState(false);

  async function confirm() {
    const sent = await run(() => apiSend<{ ackedAt: string }>(`${path}/ack`, {}));
    if (!sent) return;
    const { ackedAt } = sent.result;
    status.change((shown) => ({ ...shown, acknowledged: true, ackedAt }));
    announce("vs:notifications");
  }

  return (
    <>
      <ErrorNotice error={error || status.error || report.error} />
      {required && expected && acknowledged && (
        <p ref={focusUnlessElsewhere} className="ack-done" role="status" tabIndex={-1}>
          <Icon name="CheckCheck" size={19} />
          {ackedAt
            ? `Potwierdzono przeczytanie · ${formatShortTimestamp(ackedAt)}`
            : "Potwierdzono przeczytanie"}
        </p>
      )}
      {required && expected && !acknowledged && (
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
