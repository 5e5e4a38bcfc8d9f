import { apiPath } from "../../core/api/apiPath";
import { EmptyState } from "../../core/kit/EmptyState";
import { Icon } from "../../core/kit/Icon";
import { Modal } from "../../core/kit/Modal";
import { LoadedPart } from "../../core/lists/LoadedPart";
import { useLoad } from "../../core/loading/useLoad";
import { roleLabels } from "../../core/school/roles";
import { ownEntry } from "../../core/text/ownEntry";
import { stripTestMarker } from "../../core/text/personName";
import { formatShortTimestamp } from "../../core/time/dates";
import { AckProgressBar } from "./AckProgressBar";
import type { AnnouncementAckReport } from "./acknowledgements";
import { audienceLabel } from "./announcementAudiences";
import "./AckReportDialog.css";

interface AckReportDialogProps {
  recordId: string;
  onClose: () => void;
}

/** Lists who has confirmed an announcement and who has not. */
export function AckReportDialog({ recordId, onClose }: AckReportDialogProps) {
  const report = useLoad<AnnouncementAckReport>(apiPath`/records/announcements/${recordId}/acks`);
  return (
    <Modal wide title="Potwierdzenia przeczytania" onClose={onClose}>
      <div className="modal-body">
        <LoadedPart from={report}>{(data) => <AckReport {...data} />}</LoadedPart>
      </div>
    </Modal>
  );
}

const roleLabel = (role: string) => ownEntry(roleLabels, role) ?? role;

function AckReport(report: AnnouncementAckReport) {
  const { title, audience, byRole, people } = report;
  return (
    <>
      <p className="ack-about">
        <b translate="no">{title}</b>
        <span>{audienceLabel(audience)}</span>
      </p>
      <AckProgressBar {...report} />
      {byRole.length > 1 && (
        <ul className="ack-roles">
          {byRole.map(({ role, acknowledged, expected }) => (
            <li key={role} className={acknowledged < expected ? "waiting" : undefined}>
              <span>{roleLabel(role)}</span>
              <b>
                {acknowledged} z {expected}
              </b>
            </li>
          ))}
        </ul>
      )}
      {people.length === 0 && (
        <EmptyState
          title="Brak adresatów"
          text="To ogłoszenie nie ma jeszcze odbiorców w wybranej grupie."
        />
      )}
      <ul className="ack-people">
        {people.map(({ id, name, role, ackedAt }) => (
          <li key={id} className={ackedAt ? undefined : "waiting"}>
            <div>
              <b translate="no">{stripTestMarker(name)}</b> <small>{roleLabel(role)}</small>
            </div>
            <span>
              <Icon name={ackedAt ? "CheckCheck" : "Clock"} size={16} />
              {ackedAt ? `Potwierdzono ${formatShortTimestamp(ackedAt)}` : "Oczekuje"}
            </span>
          </li>
        ))}
      </ul>
    </>
  );
}
