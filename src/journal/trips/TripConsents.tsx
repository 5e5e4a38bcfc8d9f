/*
 * Lists the participants of a trip with the state of each consent, and adapts to three kinds of
 * user. Staff get totals, a bar and the undecided pupils first. Parents get a button for each
 * child, which hands that pupil to the caller. Other roles see the plain list.
 */
import { Avatar } from "../../core/kit/Avatar";
import { Icon } from "../../core/kit/Icon";
import { StackedBar } from "../../core/kit/StackedBar";
import { useLocale } from "../../core/locale/LocaleProvider";
import { teachingStaffRoles } from "../../core/school/roles";
import { useSchool } from "../../core/school/SchoolContext";
import { ownEntry } from "../../core/text/ownEntry";
import { awaitsDecision, type Trip, type TripParticipant, tripConsentStateLabels } from "./trips";
import "./TripConsents.css";

interface TripConsentsProps {
  trip: Trip;
  onDecide: (pupil: TripParticipant) => void;
}

/** The parents' decisions. Parents also get a button to decide. */
export function TripConsents({ trip, onDecide }: TripConsentsProps) {
  // The totals are taken from the trip as given and are not counted from `participants` here.
  const { data, counts, participants } = trip;
  const { role } = useSchool().b.user;
  // untranslated: the shared translation of "Do" is "To", as in a time range.
  const until = useLocale() === "en" ? "By" : "Do";
  // Also decides the order below. If Ala has accepted, Jan is undecided and Ewa has declined,
  // staff see Jan, Ala, Ewa: the two filters keep the given order within each group.
  const isStaff = teachingStaffRoles.includes(role);
  // Staff see missing decisions first. A family has few children, so their order stays.
  const shown = isStaff
    ? [
        ...participants.filter(awaitsDecision),
        ...participants.filter((participant) => !awaitsDecision(participant)),
      ]
    : participants;

  // Without a consent deadline, the day of the trip is shown as the limit. Parents keep the button
  // after deciding, so they can change their answer, and it only loses its emphasis. The ids join
  // trip and pupil, because the same pupil may appear on several cards of one page.
  return (
    <section className="consents">
      <header>
        <h3>
          <Icon name="ShieldCheck" size={19} />
          Zgody opiekunów
        </h3>
        <span className="muted" translate="no">
          {`${until} ${data.consentDeadline || data.day}`}
        </span>
        {isStaff && (
          <>
            <p className="totals">
              <span className="good">
                <b>{counts.accepted}</b> zgód
              </span>
              <span className="warn">
                <b>{counts.pending}</b> do decyzji
              </span>
              <span className="bad">
                <b>{counts.declined}</b> bez zgody
              </span>
            </p>
            <StackedBar good={counts.accepted} warn={counts.pending} bad={counts.declined} />
          </>
        )}
      </header>
      <ul className="pupils">
        {shown.map((pupil) => (
          <li key={pupil.id} className={toneOf(pupil)}>
            <Avatar name={pupil.name} />
            <p>
              <b id={`${trip.id}-${pupil.id}`} translate="no">
                {pupil.name}
              </b>
              <small>{ownEntry(tripConsentStateLabels, pupil.status)}</small>
            </p>
            {role === "PARENT" && (
              <button
                type="button"
                className={awaitsDecision(pupil) ? "button primary" : "button"}
                aria-describedby={`${trip.id}-${pupil.id}`}
                onClick={() => onDecide(pupil)}
              >
                Moja decyzja
              </button>
            )}
          </li>
        ))}
      </ul>
    </section>
  );
}

function toneOf(pupil: TripParticipant): "warn" | "good" | "bad" {
  // Must be tested first. A pupil who still has to decide would otherwise be coloured by status,
  // and anything but ACCEPTED counts as "bad".
  if (awaitsDecision(pupil)) return "warn";
  return pupil.status === "ACCEPTED" ? "good" : "bad";
}
