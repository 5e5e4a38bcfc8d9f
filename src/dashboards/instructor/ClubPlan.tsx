import { roomText } from "../../core/school/roomText";
import { DashboardPanel } from "../pieces/DashboardPanel";
import { clubDayLabel } from "./clubDays";
import type { InstructorSession } from "./instructorDashboard";
import "./ClubRows.css";

interface ClubPlanProps {
  sessions: readonly InstructorSession[];
  today: string;
}

export function ClubPlan({ sessions, today }: ClubPlanProps) {
  return (
    <DashboardPanel className="card" title="Plan na dwa tygodnie" icon="CalendarRange">
      {sessions.length ? (
        <ul className="club-rows">
          {sessions.map((session) => (
            <PlannedMeeting
              key={`${session.clubId} ${session.day}`}
              session={session}
              today={today}
            />
          ))}
        </ul>
      ) : (
        <p className="lead">Brak zajęć w najbliższych dwóch tygodniach.</p>
      )}
    </DashboardPanel>
  );
}

function PlannedMeeting({ session, today }: { session: InstructorSession; today: string }) {
  const { day, start, end, title, room, cancelled, participants } = session;
  return (
    <li className={cancelled ? "off" : day === today ? "today" : undefined}>
      <span className="club-time">
        <b>{start}</b>
        {`–${end}`}
      </span>
      <div>
        <b translate="no">{title}</b>
        <small>
          <span>{clubDayLabel(day, today)}</span>
          {room && (
            <span>
              {" · "}
              {roomText(room)}
            </span>
          )}
        </small>
      </div>
      <span className="badge">{cancelled ? "Odwołane" : `${participants} os.`}</span>
    </li>
  );
}
