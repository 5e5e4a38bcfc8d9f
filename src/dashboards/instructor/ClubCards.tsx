import { Link } from "react-router";
import { Meter } from "../charts/Meter";
import { DashboardPanel } from "../pieces/DashboardPanel";
import { clubWeekdayName } from "./clubDays";
import { attendanceTone } from "./clubFigures";
import type { InstructorClub } from "./instructorDashboard";
import "./ClubCards.css";

export function ClubCards({ clubs }: { clubs: readonly InstructorClub[] }) {
  return (
    <DashboardPanel className="card my-clubs" title="Moje zajęcia" icon="Palette" to="/app/clubs">
      {clubs.length ? (
        <ul className="club-cards">
          {clubs.map((club) => (
            <li key={club.id}>
              <ClubCard club={club} />
            </li>
          ))}
        </ul>
      ) : (
        <p className="lead">
          Nie prowadzisz jeszcze żadnych zajęć. Administrator szkoły przypisuje prowadzących w
          module Zajęcia dodatkowe.
        </p>
      )}
    </DashboardPanel>
  );
}

function ClubCard({ club }: { club: InstructorClub }) {
  const { title, kind, weekday, start, end, room } = club;
  const { enrolled, capacity, waitlist, attendanceRate } = club;
  return (
    <Link to="/app/clubs">
      <b translate="no">{title}</b>
      <span>
        <span>{kind}</span>
        {` · ${clubWeekdayName(weekday)} ${start}–${end}`}
        {room && (
          <>
            {" · "}
            <span>{room}</span>
          </>
        )}
      </span>
      <span>
        {capacity ? `${enrolled} / ${capacity} uczestników` : `${enrolled} uczestników`}
        {waitlist > 0 && (
          <>
            {" · "}
            <span>{`${waitlist} na liście rezerwowej`}</span>
          </>
        )}
      </span>
      {attendanceRate !== null && (
        <span className="club-rate">
          <Meter
            value={attendanceRate}
            tone={attendanceTone(attendanceRate)}
            label={`Frekwencja ${title}`}
          />
          <small>{`Frekwencja ${attendanceRate}%`}</small>
        </span>
      )}
    </Link>
  );
}
