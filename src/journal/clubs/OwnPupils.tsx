import { Avatar } from "../../core/kit/Avatar";
import { useSchool } from "../../core/school/SchoolContext";
import type { ClubOwnPupil } from "./club";
import { EnrollmentLabel, enrollmentTones } from "./EnrollmentLabel";
import type { ClubAction } from "./useClubAction";

interface OwnPupilsProps {
  pupils: readonly ClubOwnPupil[];
  action: ClubAction;
}

/**
 * The enrolment status of a parent's children, or of the pupil who is signed in, with the buttons
 * that change it.
 */
export function OwnPupils({ pupils, action: { enroll, decide, busy } }: OwnPupilsProps) {
  const { role } = useSchool().b.user;
  return (
    <section className="club-kids">
      <h3>Udział dziecka</h3>
      <ul>
        {pupils.map(({ studentId, name, enrollment, eligible, canEnroll, canCancel }) => {
          const isRequested = enrollment?.status === "REQUESTED";
          const nameId = `own-${studentId}`;
          const tone = enrollment
            ? enrollmentTones[enrollment.status]
            : canEnroll
              ? "can-enroll"
              : "";
          return (
            <li key={studentId} className={tone}>
              <Avatar name={name} />
              <p>
                <b id={nameId} translate="no">
                  {name}
                </b>
                {enrollment ? (
                  <EnrollmentLabel {...enrollment} />
                ) : (
                  <span>{eligible ? "Może dołączyć" : "Poza klasą lub poziomem zajęć"}</span>
                )}
              </p>
              {canEnroll && (
                <button
                  type="button"
                  className="button primary"
                  disabled={busy}
                  aria-describedby={nameId}
                  onClick={() => enroll(studentId)}
                >
                  {role === "STUDENT" ? "Poproś opiekuna o zapis" : "Zapisz dziecko"}
                </button>
              )}
              {enrollment && isRequested && role === "PARENT" && (
                <div className="club-decision">
                  <button
                    type="button"
                    className="button primary"
                    disabled={busy}
                    aria-describedby={nameId}
                    onClick={() => decide(enrollment, "CONFIRM")}
                  >
                    Potwierdź udział
                  </button>
                  <button
                    type="button"
                    className="button"
                    disabled={busy}
                    aria-describedby={nameId}
                    onClick={() => decide(enrollment, "DECLINE")}
                  >
                    Odrzuć prośbę
                  </button>
                </div>
              )}
              {enrollment && canCancel && (
                <button
                  type="button"
                  className="button text quiet"
                  disabled={busy}
                  aria-describedby={nameId}
                  onClick={() => decide(enrollment, "CANCEL")}
                >
                  {isRequested ? "Wycofaj prośbę" : "Zrezygnuj z udziału"}
                </button>
              )}
            </li>
          );
        })}
      </ul>
    </section>
  );
}
