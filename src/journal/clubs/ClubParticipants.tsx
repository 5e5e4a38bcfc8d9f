import { useState } from "react";
import { Field } from "../../core/forms/Field";
import type { Loaded } from "../../core/loading/useLoad";
import { surnameFirst } from "../../core/school/surnameFirst";
import type { ClubCandidate, ClubParticipant, FullClub } from "./club";
import { EnrollmentLabel, enrollmentTones } from "./EnrollmentLabel";
import type { ClubAction } from "./useClubAction";

interface ClubParticipantsProps {
  club: FullClub;
  participants: readonly ClubParticipant[];
  candidates: Loaded<{ items: ClubCandidate[] }>;
  action: ClubAction;
}

/** The club's requests, participants and waiting list, for its managers. */
export function ClubParticipants(props: ClubParticipantsProps) {
  const { club, participants, candidates, action } = props;
  const { decide, busy } = action;
  // The rows keep their order while the dialog is open, and new ones come last: if a row moved, the
  // next press could remove another pupil.
  const [order, setOrder] = useState<readonly ReturnType<typeof idOf>[]>([]);
  const added = participants.map(idOf).filter((id) => !order.includes(id));
  if (added.length) setOrder([...order, ...added]);
  const rows = order.flatMap((id) => participants.find((one) => idOf(one) === id) ?? []);
  return (
    <section className="club-people">
      <h3>Uczestnicy i kolejka</h3>
      {rows.length ? (
        <ul>
          {rows.map((participant) => {
            const { name, classNames, status, position, attendance } = participant;
            const isRequested = status === "REQUESTED";
            const id = idOf(participant);
            const nameId = `participant-${id}`;
            return (
              <li key={id} className={enrollmentTones[status]}>
                <p>
                  <b id={nameId} translate="no">
                    {name}
                  </b>{" "}
                  <small>
                    <span translate="no">{`${classNames.join(", ")} · `}</span>
                    <EnrollmentLabel status={status} position={position} />
                  </small>
                  <small>
                    {`Obecnych: ${attendance.present} · spóźnień: ${attendance.late} · nieobecnych: ${attendance.absent}`}
                  </small>
                </p>
                {club.canManage && (
                  <div className="club-decision">
                    {isRequested && (
                      <button
                        type="button"
                        className="button"
                        disabled={busy}
                        aria-describedby={nameId}
                        onClick={() => decide(participant, "CONFIRM")}
                      >
                        Potwierdź zgłoszenie
                      </button>
                    )}
                    <button
                      type="button"
                      className="button text quiet"
                      disabled={busy}
                      aria-describedby={nameId}
                      onClick={() => decide(participant, isRequested ? "DECLINE" : "CANCEL")}
                    >
                      {isRequested ? "Odrzuć" : "Anuluj zapis"}
                    </button>
                  </div>
                )}
              </li>
            );
          })}
        </ul>
      ) : (
        <p className="muted">Nie ma jeszcze uczestników ani zgłoszeń.</p>
      )}
      {club.canManage && club.status === "ACTIVE" && !club.ended && (
        <AddPupil candidates={candidates.data?.items ?? []} action={action} />
      )}
    </section>
  );
}

const idOf = ({ enrollmentId, id }: ClubParticipant) => enrollmentId ?? id;

interface AddPupilProps {
  candidates: readonly ClubCandidate[];
  action: ClubAction;
}

function AddPupil({ candidates, action: { enroll, busy } }: AddPupilProps) {
  const [chosen, setChosen] = useState("");
  // Someone else may have added this pupil meanwhile.
  const studentId = candidates.some(({ id }) => id === chosen) ? chosen : "";
  return (
    <div className="club-add">
      <Field
        label="Dodaj uprawnionego ucznia"
        required
        choices={[
          { value: "", label: "Wybierz ucznia" },
          ...surnameFirst(candidates).map(({ id, name, classes }) => ({
            value: id,
            label: `${name} · ${classes}`,
            untranslated: true,
          })),
        ]}
        value={studentId}
        onValue={setChosen}
      />
      <button
        type="button"
        className="button"
        disabled={busy || !studentId}
        onClick={() => enroll(studentId)}
      >
        Zapisz na zajęcia
      </button>
      <p className="muted">
        Zapis przez prowadzącego wymaga ustalenia udziału z opiekunem zgodnie z zasadami szkoły.
      </p>
    </div>
  );
}
