import { DataTable } from "../../core/lists/DataTable";
import { type SharingInvitation, sharingStateLabel } from "./networks";

interface OwnSharingCardProps {
  invitations: readonly SharingInvitation[];
  onDecide: (invitation: SharingInvitation) => void;
}

/** The organizations that ask for the school's figures, and what the school has decided. */
export function OwnSharingCard({ invitations, onDecide }: OwnSharingCardProps) {
  return (
    <section className="card network">
      <header>
        <h2>Udostępnianie przez Twoją szkołę</h2>
      </header>
      <DataTable head={["Organizacja", "Zakres i podstawa", "Status", "Decyzja szkoły"]}>
        {invitations.map((invitation) => (
          <tr key={invitation.organizationId}>
            <td>
              <b translate="no">{invitation.name}</b>
            </td>
            <td className="wide">
              <span translate="no">{invitation.reason}</span>
              <small>Tylko zbiorcze dane szkoły</small>
            </td>
            <td className="side">
              <span className={`badge ${tones[invitation.status]}`}>
                {sharingStateLabel(invitation.status)}
              </span>
            </td>
            <td className="wide">
              <button type="button" className="button" onClick={() => onDecide(invitation)}>
                {invitation.status === "ACTIVE"
                  ? "Zmień / cofnij dostęp"
                  : "Zweryfikuj zaproszenie"}
              </button>
            </td>
          </tr>
        ))}
      </DataTable>
    </section>
  );
}

const tones = { ACTIVE: "good", PENDING: "warn", REVOKED: "" };
