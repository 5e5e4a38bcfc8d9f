/*
 * Shows one trip with its plan, costs and consents, and passes each action to the caller through a
 * callback. The user's role and `calledOff` decide together what appears: staff can edit a trip
 * and fetch its participants until it is called off, while the history stays available to
 * everyone. The consent part takes the place of a plain note only when the trip needs consent and
 * still stands.
 */
import { Icon } from "../../core/kit/Icon";
import { teachingStaffRoles } from "../../core/school/roles";
import { useSchool } from "../../core/school/SchoolContext";
import { formatMoney } from "../../core/text/formatMoney";
import { formatDay } from "../../core/time/dates";
import { NoTranslate } from "../../core/translation/NoTranslate";
import { TripConsents } from "./TripConsents";
import { DepartureFact, ReturnFact, TripFact } from "./TripFacts";
import { awaitsDecision, type Trip, type TripParticipant } from "./trips";
import "./TripCard.css";

interface TripCardProps {
  trip: Trip;
  /** Whether a link has opened this trip. */
  isOpen: boolean;
  /** Whether a history or a file is loading. */
  busy: boolean;
  onEdit: () => void;
  /**
   * Passed on to the consent list, so it can fire only while that list is shown.
   */
  onDecide: (pupil: TripParticipant) => void;
  onHistory: () => void;
  onParticipants: () => void;
}

export function TripCard(props: TripCardProps) {
  const { trip, isOpen, busy, onEdit, onDecide, onHistory, onParticipants } = props;
  const { id, classId, version, data, participants, calledOff } = trip;
  const { b } = useSchool();
  // Links the footer buttons to the heading. Their labels are the same on every card, so a screen
  // reader needs the title to tell them apart.
  const titleId = `title-${id}`;
  const isStaff = teachingStaffRoles.includes(b.user.role);
  // A class that is not in the user's list gives an empty name, and the line then shows only the
  // version.
  const className = b.classes.find((entry) => entry.id === classId)?.name ?? "";
  // One undecided participant is enough to give the date its warning style.
  const hasPendingDecision = participants.some(awaitsDecision);

  // filter(Boolean) drops the classes whose condition is false: a closed card of a cancelled trip
  // gets "card trip called-off". The large number is the last two characters of the day, so
  // 2026-10-05 shows 05. An empty or zero cost reads as free of charge. In the note, cancellation
  // is tested first, so a cancelled trip never claims that consent is not collected.
  return (
    <article
      id={`trip-${id}`}
      className={["card trip", isOpen && "open", calledOff && "called-off"]
        .filter(Boolean)
        .join(" ")}
    >
      <header>
        <time className={hasPendingDecision ? "trip-day warn" : "trip-day"} dateTime={data.day}>
          <b>{data.day.slice(-2)}</b>
          {formatDay(data.day, { month: "short" })}
        </time>
        <div>
          <p className="eyebrow">
            <NoTranslate>{className}</NoTranslate>
            {` · WERSJA ${version}`}
          </p>
          <h2 id={titleId} translate="no">
            {data.title}
          </h2>
          <p className="trip-place">
            <Icon name="MapPin" size={17} />
            {data.location ? (
              <NoTranslate>{data.location}</NoTranslate>
            ) : (
              "Organizator uzupełni miejsce"
            )}
          </p>
        </div>
        {calledOff && <span className="badge bad">Odwołana</span>}
        {isStaff && !calledOff && (
          <button
            type="button"
            className="icon-button"
            aria-label={`Edytuj ${data.title}`}
            onClick={onEdit}
          >
            <Icon name="Pencil" size={18} />
          </button>
        )}
      </header>
      <div className="trip-plan">
        <p className="written" translate="no">
          {data.description}
        </p>
        <dl className="trip-facts">
          <DepartureFact trip={data} />
          <ReturnFact trip={data} />
          <TripFact icon="Wallet" label="Koszt udziału">
            {data.cost ? formatMoney(data.cost) : "Bez opłaty"}
          </TripFact>
          {data.organizerPhone && (
            <TripFact icon="Phone" label="Organizator">
              <NoTranslate>{data.organizerPhone}</NoTranslate>
            </TripFact>
          )}
        </dl>
        {data.consentRequired && !calledOff ? (
          <TripConsents trip={trip} onDecide={onDecide} />
        ) : (
          <p className="note info">
            <Icon name="Info" />
            {calledOff
              ? "Szkoła odwołała tę wycieczkę. Podjęte decyzje opiekunów pozostają w historii."
              : "Organizator nie zbiera zgód przez aplikację. Szczegóły ustal ze szkołą."}
          </p>
        )}
      </div>
      <footer>
        <button
          type="button"
          className="button text"
          aria-describedby={titleId}
          disabled={busy}
          onClick={onHistory}
        >
          <Icon name="History" size={18} />
          Historia decyzji
        </button>
        {isStaff && !calledOff && (
          <button
            type="button"
            className="button text"
            aria-describedby={titleId}
            disabled={busy}
            onClick={onParticipants}
          >
            <Icon name="Download" size={18} />
            Lista uczestników
          </button>
        )}
      </footer>
    </article>
  );
}
