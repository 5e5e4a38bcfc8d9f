/*
 * Builds the start page from a greeting, a welcome banner, a role-dependent section and a grid of
 * cards. The user's role and name come from the school context, and most cards read their own
 * data, so the page hands them nothing. The date is the exception: it is read once here and passed
 * to the schedule.
 */
import { Icon } from "../../core/kit/Icon";
import { PageHead } from "../../core/school/PageHead";
import { leadershipRoles, type Role } from "../../core/school/roles";
import { useSchool } from "../../core/school/SchoolContext";
import { firstName } from "../../core/text/personName";
import { longDay } from "../../core/time/dates";
import { useToday } from "../../core/time/useToday";
import { RoleWelcomeHero } from "../launcher/RoleWelcomeHero";
import { AssignmentsCard } from "./AssignmentsCard";
import { ClassesCard } from "./ClassesCard";
import { DiscoverFigures } from "./DiscoverFigures";
import { PupilAdventure } from "./PupilAdventure";
import { QuickSteps } from "./QuickSteps";
import { ScheduleCard } from "./ScheduleCard";
import { UpdatesCard } from "./UpdatesCard";
import { VeltaOffer } from "./VeltaOffer";
import "./DiscoverPage.css";

/** An overview of the user's school day, with links to start from. */
export function DiscoverPage() {
  // Pupils get `PupilAdventure` in place of the figures, so the record lists behind
  // `DiscoverFigures` aren't requested by that component for them.
  const { role, name } = useSchool().b.user;
  // The date badge and `ScheduleCard` use this same value, so they can't show different days
  // around midnight.
  const today = useToday();
  return (
    <>
      <PageHead
        title={
          <>
            {role === "STUDENT" ? "Cześć," : "Dzień dobry,"}{" "}
            <span translate="no">{firstName(name)}</span>!
          </>
        }
        text={lead(role)}
      >
        <time className="badge day-pill" dateTime={today}>
          <Icon name="CalendarDays" size={18} />
          {longDay(today)}
        </time>
      </PageHead>
      <RoleWelcomeHero />
      {role === "STUDENT" ? <PupilAdventure /> : <DiscoverFigures />}
      <div className="discover">
        <ScheduleCard today={today} />
        <VeltaOffer />
        <UpdatesCard />
        <ClassesCard />
        <AssignmentsCard />
        <QuickSteps />
      </div>
    </>
  );
}

/**
 * Picks the sentence under the greeting. Pupils and parents have their own, leadership has
 * another, and the last one serves every remaining role, so a new role gets a text without a
 * change here.
 */
function lead(role: Role): string {
  if (role === "STUDENT") return "Co dzisiaj odkryjemy? Wybierz swój pierwszy krok.";
  if (role === "PARENT") return "Małe postępy, ważne odkrycia. Jesteś blisko.";
  return leadershipRoles.includes(role)
    ? "Pełniejszy obraz szkoły. Więcej miejsca na rozwój."
    : "Dobry dzień zaczyna się od dobrego planu.";
}
