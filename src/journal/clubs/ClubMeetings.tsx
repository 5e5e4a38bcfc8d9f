import { useRef, useState } from "react";
import { apiPath } from "../../core/api/apiPath";
import { apiSend } from "../../core/api/client";
import { Field } from "../../core/forms/Field";
import { useSchool } from "../../core/school/SchoolContext";
import { warsawToday } from "../../core/time/dates";
import { confirmLeave } from "../../core/unsaved/leaving";
import { ClubRoll } from "./ClubRoll";
import { chooseMeeting } from "./chooseMeeting";
import type { ClubOccurrence, FullClub } from "./club";
import { type ClubReason, isValidReason } from "./clubReason";
import type { ClubAction } from "./useClubAction";

interface ClubMeetingsProps {
  club: FullClub;
  occurrences: readonly ClubOccurrence[];
  /** The date on which the server sent the club. */
  today: string;
  reason: ClubReason;
  action: ClubAction;
}

/** The meetings of a club. Its managers can also take attendance and change a meeting. */
export function ClubMeetings(props: ClubMeetingsProps) {
  const { club, occurrences, today, reason, action } = props;
  const { user } = useSchool().b;
  // Chosen once: the selected meeting must not change as time passes.
  const [chosen, setChosen] = useState(() => chooseMeeting(occurrences, "", today)?.day ?? "");
  const section = useRef<HTMLElement>(null);
  const meeting = chooseMeeting(occurrences, chosen, today);
  const canChange =
    club.canManage && club.status === "ACTIVE" && meeting && meeting.day >= warsawToday();

  return (
    <section ref={section} className="club-days">
      <header>
        <h3>Terminy zajęć</h3>
        {meeting && (
          <Field
            label="Termin"
            choices={occurrences.map(({ day, cancelled }) => ({
              value: day,
              label: cancelled ? `${day} · odwołane` : day,
            }))}
            value={meeting.day}
            onValue={async (day) => {
              // Unsaved attendance belongs to the old meeting, so ask before leaving it.
              if (section.current && (await confirmLeave(section.current))) setChosen(day);
            }}
          />
        )}
      </header>
      {!meeting && (
        <p className="muted">
          Brak terminów w zakresie pięciu tygodni wstecz i dziesięciu tygodni naprzód.
        </p>
      )}
      {meeting?.reason && (
        <p className="note" translate="no">
          {meeting.reason}
        </p>
      )}
      {club.canManage && meeting && (
        <ClubRoll
          key={meeting.day}
          clubId={club.id}
          day={meeting.day}
          isLeader={club.teacher.id === user.id}
          action={action}
        />
      )}
      {canChange && (
        <ChangeMeeting clubId={club.id} meeting={meeting} reason={reason} action={action} />
      )}
    </section>
  );
}

interface ChangeMeetingProps {
  clubId: string;
  meeting: ClubOccurrence;
  reason: ClubReason;
  action: ClubAction;
}

function ChangeMeeting({ clubId, meeting, reason, action }: ChangeMeetingProps) {
  const { day, cancelled } = meeting;
  return (
    <div className="club-change">
      <Field
        label="Powód zmiany terminu"
        placeholder="Np. nieobecność prowadzącego"
        maxLength={300}
        {...reason}
      />
      <button
        key={cancelled ? "restore" : "cancel"}
        type="button"
        className="button"
        disabled={action.busy || (!cancelled && !isValidReason(reason.value))}
        onClick={async () => {
          const body = { day, action: cancelled ? "RESTORE" : "CANCEL", reason: reason.value };
          const isDone = await action.runClubAction(
            () => apiSend(apiPath`/clubs/${clubId}/occurrences`, body),
            "Termin został zaktualizowany. Uczestnicy otrzymali powiadomienie.",
          );
          if (isDone) reason.onValue("");
        }}
      >
        {cancelled ? "Przywróć ten termin" : "Odwołaj ten termin"}
      </button>
    </div>
  );
}
