import { useEffect, useRef } from "react";
import { apiPath } from "../../core/api/apiPath";
import { unsentWork } from "../../core/api/unsentWork";
import { useDropSavedInput } from "../../core/forms/useDropSavedInput";
import { ErrorNotice } from "../../core/kit/ErrorNotice";
import { Modal } from "../../core/kit/Modal";
import { LoadedPart } from "../../core/lists/LoadedPart";
import { useLoad } from "../../core/loading/useLoad";
import { useKeptState } from "../../core/unsaved/useKeptState";
import { ClubHistory } from "./ClubHistory";
import { ClubManagement } from "./ClubManagement";
import { ClubMeetings } from "./ClubMeetings";
import { ClubParticipants } from "./ClubParticipants";
import { ClubSummary } from "./ClubSummary";
import {
  type ClubCandidate,
  type ClubDetails,
  clubDraftKey,
  type FullClub,
  hasClubChanges,
} from "./club";
import { type ClubRequestIds, forgetSavedEnrollments } from "./clubRequestIds";
import { OwnPupils } from "./OwnPupils";
import { useClubAction } from "./useClubAction";
import "./ClubDialog.css";

interface ClubDialogProps {
  clubId: string;
  clubRequestIds: ClubRequestIds;
  onClose: () => void;
  onEdit: (club: FullClub) => void;
}

const reasons = unsentWork<{ text: string }>({ storedAs: "club-reasons" });

/** One club: its summary first, then the parts that this user needs. */
export function ClubDialog({ clubId, clubRequestIds, onClose, onEdit }: ClubDialogProps) {
  const path = apiPath`/clubs/${clubId}`;
  const details = useLoad<ClubDetails>(path, { on: ["vs:school"], onFailure: "keep" });
  const club = details.data?.club;
  const candidates = useLoad<{ items: ClubCandidate[] }>(
    club?.canManage ? `${path}/candidates` : undefined,
    { on: ["vs:school"], onFailure: "keep" },
  );
  const action = useClubAction(clubId, clubRequestIds, details.reload);
  const body = useRef<HTMLDivElement>(null);
  // Two forms need a reason, and they share this text.
  const [typed, setTyped] = useKeptState(reasons, clubId, { within: body });
  const reason = {
    value: typed?.text ?? "",
    onValue: (text: string) => setTyped(text ? { text } : undefined),
  };

  // Only one error at a time: offline, several requests fail at once.
  const error = action.error || (club && details.error);

  // Remove the edit form's unsent input if the club already has its changes. The club list has too
  // few fields to check this.
  useDropSavedInput(
    club,
    (club, draftKey, sent) => draftKey === clubDraftKey(club) && hasClubChanges(sent, club),
  );
  useEffect(() => {
    if (details.data) forgetSavedEnrollments(clubRequestIds, details.data, candidates.data?.items);
  }, [clubRequestIds, details.data, candidates.data]);

  return (
    <Modal
      title={club?.title ?? "Szczegóły zajęć"}
      plainTitle={club !== undefined}
      onClose={() => action.mayClose() && onClose()}
    >
      <div ref={body} className="modal-body">
        {error && (
          <div className="club-error">
            <ErrorNotice error={error} />
          </div>
        )}
        <LoadedPart from={details} hidesReloadError>
          {({ club, participants, attendance, occurrences, today }) => (
            <div className={club.canManage ? "club-card managed" : "club-card"}>
              <ClubSummary club={club} />
              {club.my.length > 0 && <OwnPupils pupils={club.my} action={action} />}
              {participants && (
                <ClubParticipants
                  club={club}
                  participants={participants}
                  candidates={candidates}
                  action={action}
                />
              )}
              <ClubMeetings
                club={club}
                occurrences={occurrences}
                today={today}
                reason={reason}
                action={action}
              />
              {attendance && <ClubHistory entries={attendance} />}
              {club.canManage && (
                <ClubManagement
                  club={club}
                  reason={reason}
                  action={action}
                  onEdit={() => onEdit(club)}
                />
              )}
            </div>
          )}
        </LoadedPart>
      </div>
    </Modal>
  );
}
