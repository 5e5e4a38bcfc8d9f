import { type ClubOwnPupil, clubStateLabels } from "./club";

type Enrollment = NonNullable<ClubOwnPupil["enrollment"]>;

/** A pupil's enrolment status, with the place on the waiting list. */
export function EnrollmentLabel({ status, position }: Pick<Enrollment, "status" | "position">) {
  return (
    <span className="enrollment">
      <span>{clubStateLabels[status]}</span>
      {position && ` · pozycja ${position}`}
    </span>
  );
}

// untranslated: names of styles
export const enrollmentTones = { REQUESTED: "warn", ENROLLED: "good", WAITLIST: "queue" };
