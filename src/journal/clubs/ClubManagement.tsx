import { apiPath } from "../../core/api/apiPath";
import { apiSend } from "../../core/api/client";
import { Field } from "../../core/forms/Field";
import { Icon } from "../../core/kit/Icon";
import { confirmLeave } from "../../core/unsaved/leaving";
import { clubTransitionLabels, type FullClub } from "./club";
import { type ClubReason, isValidReason } from "./clubReason";
import { clubTransitions } from "./clubTransitions";
import type { ClubAction } from "./useClubAction";

interface ClubManagementProps {
  club: FullClub;
  reason: ClubReason;
  action: ClubAction;
  onEdit: () => void;
}

/** The buttons that change a club or its status. */
export function ClubManagement({ club, reason, action, onEdit }: ClubManagementProps) {
  const { runClubAction, busy } = action;
  const { id, version, status } = club;
  return (
    <section className="club-manage">
      <h3>Zarządzanie zajęciami</h3>
      {status !== "ARCHIVED" && (
        <button
          type="button"
          className="button"
          disabled={busy}
          onClick={async () => {
            if (await confirmLeave()) onEdit();
          }}
        >
          <Icon name="Pencil" size={18} />
          Edytuj zajęcia
        </button>
      )}
      <Field label="Powód zmiany stanu" maxLength={300} {...reason} />
      {clubTransitions(club).map((transition) => (
        <button
          key={transition}
          type="button"
          className="button"
          disabled={busy || (transition === "CANCEL" && !isValidReason(reason.value))}
          onClick={async () => {
            const body = { version, action: transition, reason: reason.value };
            const isDone = await runClubAction(
              () => apiSend(apiPath`/clubs/${id}/transition`, body),
              "Stan zajęć został zapisany.",
            );
            if (isDone) reason.onValue("");
          }}
        >
          {clubTransitionLabels[transition]}
        </button>
      ))}
    </section>
  );
}
