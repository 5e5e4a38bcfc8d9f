import { Avatar } from "../../core/kit/Avatar";
import { Icon } from "../../core/kit/Icon";
import { useSchool } from "../../core/school/SchoolContext";
import { warsawToday } from "../../core/time/dates";
import { ClubTime } from "./ClubTime";
import { type Club, clubStateLabels } from "./club";
import { EnrollmentLabel, enrollmentTones } from "./EnrollmentLabel";
import { SeatBar } from "./SeatBar";
import "./ClubRow.css";

interface ClubRowProps {
  club: Club;
  onOpen: () => void;
}

/**
 * One club: title, time and leader, free places, the user's children, and the button that opens it.
 */
export function ClubRow({ club, onOpen }: ClubRowProps) {
  const { user } = useSchool().b;
  const { kind, status, title, description, teacher, room, dateFrom, dateTo, next } = club;
  const { capacity, free, waitlist, my } = club;
  const joined = my.flatMap(({ enrollment, ...pupil }) =>
    enrollment ? { ...pupil, enrollment } : [],
  );
  const isRequested =
    user.role === "PARENT" && joined.some(({ enrollment }) => enrollment.status === "REQUESTED");
  // A leader whose club meets today most likely wants to take attendance.
  const isToday = teacher.id === user.id && next === warsawToday();
  const isHighlighted = isRequested || isToday;
  const classNames = [
    "club",
    isHighlighted && "highlighted",
    isToday && "today",
    status !== "ACTIVE" && "off",
  ];

  return (
    <li className={classNames.filter(Boolean).join(" ")}>
      <div className="club-what">
        <p className="club-kind">
          <b>{kind}</b>
          {" · "}
          <span>{clubStateLabels[status]}</span>
        </p>
        <h2 id={`club-${club.id}`} translate="no">
          {title}
        </h2>
        <p translate="no">{description}</p>
      </div>
      <ul className="club-when">
        <li>
          <Icon name="CalendarDays" size={18} />
          <ClubTime club={club} />
        </li>
        <li>
          <Icon name="User" size={18} />
          <span translate="no">{teacher.name}</span>
        </li>
        {room && (
          <li>
            <Icon name="MapPin" size={18} />
            <span>{room}</span>
          </li>
        )}
      </ul>
      <p className="club-period">
        <span>{`${dateFrom} – ${dateTo}`}</span>
        {next && (
          <span>
            <i>{" · "}</i>
            {"Najbliższy termin: "}
            <b>{next}</b>
          </span>
        )}
      </p>
      <p className={free ? "club-places free" : "club-places"}>
        {capacity === null ? (
          "Bez limitu miejsc"
        ) : (
          <>
            <b>{free}</b>
            {` wolnych z ${capacity}`}
            <SeatBar capacity={capacity} free={free} />
          </>
        )}
        {waitlist > 0 && (
          <small>
            <i>{" · "}</i>
            {`${waitlist} na liście rezerwowej`}
          </small>
        )}
      </p>
      <div className="club-actions">
        <button
          type="button"
          className={isHighlighted ? "button primary" : "button text"}
          aria-describedby={`club-${club.id}`}
          onClick={onOpen}
        >
          Szczegóły i zapisy
          <Icon name="ArrowRight" size={18} />
        </button>
        {joined.length > 0 && (
          <ul className="club-own">
            {joined.map(({ studentId, name, enrollment }) => (
              <li key={studentId} className={enrollmentTones[enrollment.status]}>
                <Avatar name={name} />
                <p>
                  <b translate="no">{name}</b>
                  <i>{" · "}</i>
                  <EnrollmentLabel {...enrollment} />
                </p>
              </li>
            ))}
          </ul>
        )}
      </div>
    </li>
  );
}
