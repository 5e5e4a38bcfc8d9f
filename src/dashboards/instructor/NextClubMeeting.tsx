import { Link } from "react-router";
import { Icon } from "../../core/kit/Icon";
import { MascotIllustration } from "../../core/kit/MascotIllustration";
import { roomText } from "../../core/school/roomText";
import { clubDayLabel } from "./clubDays";
import type { InstructorSession } from "./instructorDashboard";
import "./NextClubMeeting.css";

interface NextClubMeetingProps {
  session: InstructorSession | undefined;
  today: string;
}

export function NextClubMeeting({ session, today }: NextClubMeetingProps) {
  return (
    <section className="card next-club">
      {session ? (
        <div>
          <h2>
            <Icon name="CalendarCheck" size={20} />
            Najbliższe zajęcia
          </h2>
          <p className="next-club-details">
            <b translate="no">{session.title}</b>
            <span className="next-club-dot"> · </span>
            <span>{clubDayLabel(session.day, today)}</span>
            {`, ${session.start}–${session.end}`}
            {session.room && (
              <span>
                {" · "}
                {roomText(session.room)}
              </span>
            )}
          </p>
          <p>
            {`${session.participants} uczestników. Po zajęciach zaznacz obecność jednym kliknięciem.`}
          </p>
          <div className="next-club-actions">
            <Link className="button primary" to="/app/clubs">
              Otwórz zajęcia
            </Link>
            <Link className="button" to="/app/messages">
              Napisz do rodziców
            </Link>
          </div>
        </div>
      ) : (
        <div>
          <h2 className="next-club-none">
            <Icon name="CalendarCheck" size={22} />
            Brak zaplanowanych zajęć
          </h2>
          <p>Gdy szkoła przypisze Ci zajęcia, pojawią się tutaj razem z listą uczestników.</p>
        </div>
      )}
      <MascotIllustration />
    </section>
  );
}
