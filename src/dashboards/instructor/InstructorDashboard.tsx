import { Avatar } from "../../core/kit/Avatar";
import { useLoad } from "../../core/loading/useLoad";
import { useLocalizedPath } from "../../core/loading/useLocalizedPath";
import { useSchool } from "../../core/school/SchoolContext";
import { firstName } from "../../core/text/personName";
import { useWarsawToday } from "../../core/time/useToday";
import { PanelPlaceholders } from "../pieces/PanelPlaceholders";
import { StatTile } from "../pieces/StatTile";
import { addInstructorDefaults } from "./addInstructorDefaults";
import { ClubCards } from "./ClubCards";
import { ClubNotifications } from "./ClubNotifications";
import { ClubPlan } from "./ClubPlan";
import { clubFigures, nextSession } from "./clubFigures";
import type { InstructorDashboardData } from "./instructorDashboard";
import { MissingAttendance } from "./MissingAttendance";
import { NextClubMeeting } from "./NextClubMeeting";
import "./InstructorDashboard.css";

/** The start page of people who lead clubs. */
export function InstructorDashboard() {
  // The date after `#` isn't sent. When it changes, the data reloads, in case the page stays open
  // overnight.
  const path = useLocalizedPath(`/dashboard/instructor#${useWarsawToday()}`);
  const dashboard = useLoad<InstructorDashboardData>(path, {
    onFailure: "keep",
    keepLast: true,
    addDefaults: addInstructorDefaults,
  });
  if (dashboard.data) return <InstructorPanels data={dashboard.data} />;
  return (
    <section className="clubs-start" aria-busy={dashboard.loading}>
      <PanelPlaceholders
        from={dashboard}
        rows={[
          [1, 60],
          [4, 90],
          [2, 220],
        ]}
      />
    </section>
  );
}

function InstructorPanels({ data }: { data: InstructorDashboardData }) {
  const { today, clubs, sessions, toMark, notifications } = data;
  const { participants, waiting, attendance } = clubFigures(clubs);
  return (
    <div className="clubs-start">
      <InstructorGreeting />
      <div className="stat-tiles">
        <StatTile
          icon="Palette"
          tone="violet"
          label="Moje zajęcia"
          value={clubs.length}
          to="/app/clubs"
        />
        <StatTile icon="Users" tone="blue" label="Uczestnicy" value={participants} />
        <StatTile
          icon="ClipboardCheck"
          tone="mint"
          label="Frekwencja (30 dni)"
          value={attendance ?? "—"}
          suffix={attendance === null ? undefined : "%"}
        />
        <StatTile
          icon="Inbox"
          tone="orange"
          label="Zgłoszenia i lista rezerwowa"
          value={waiting}
          to="/app/clubs"
        />
      </div>
      <NextClubMeeting session={nextSession(sessions)} today={today} />
      <MissingAttendance meetings={toMark} today={today} />
      <ClubCards clubs={clubs} />
      <ClubPlan sessions={sessions} today={today} />
      <ClubNotifications notifications={notifications} />
    </div>
  );
}

function InstructorGreeting() {
  const { user, school } = useSchool().b;
  const first = firstName(user.name);
  return (
    <header className="instructor-greeting">
      <Avatar name={first || "P"} />
      <div>
        <h1>
          {"Dzień dobry, "}
          <span translate="no">{first}</span>!
        </h1>
        <p className="lead">
          <span>Prowadzący zajęcia</span>
          {" · "}
          <span translate="no">{school.name}</span>
        </p>
      </div>
      <p className="instructor-motto" aria-hidden="true">
        Pasja rośnie z każdym spotkaniem!
      </p>
    </header>
  );
}
