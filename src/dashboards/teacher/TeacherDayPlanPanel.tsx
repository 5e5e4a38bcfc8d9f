import { Link } from "react-router";
import { EmptyState } from "../../core/kit/EmptyState";
import { Icon } from "../../core/kit/Icon";
import { useSchool } from "../../core/school/SchoolContext";
import { longDay } from "../../core/time/dates";
import { DashboardPanel } from "../pieces/DashboardPanel";
import { lessonStates } from "./lessonStates";
import { TeacherLessonRow } from "./TeacherLessonRow";
import type { TeacherPlan } from "./teacherDashboard";
import "./TeacherDayPlanPanel.css";

interface TeacherDayPlanPanelProps {
  plan: TeacherPlan;
  today: string;
  /** The time in Poland, as "08:05". */
  clock: string;
}

/** The day's lessons, with the current or next one highlighted. */
export function TeacherDayPlanPanel({ plan, today, clock }: TeacherDayPlanPanelProps) {
  const { day, isToday, lessons } = plan;
  const { classes, entitlements } = useSchool().b;
  const isOver = day !== "" && day < today;
  return (
    <DashboardPanel
      className={isToday ? "card day-plan todays on-tab-start" : "card day-plan on-tab-start"}
      title={isOver ? longDay(day) : isToday || !day ? "Dziś w planie" : "Najbliższe lekcje"}
      action="Zobacz cały plan"
      to="/app/planner"
    >
      {day && !isToday && !isOver && (
        <p className="next-day">
          <Icon name="CalendarDays" size={18} />
          <span>
            Dziś nie masz lekcji. Następny dzień: <b>{longDay(day)}</b>
          </span>
        </p>
      )}
      {lessons.length ? (
        <ol className="day-lessons">
          {lessonStates(plan, today, clock).map((state, index) => (
            <TeacherLessonRow key={state.lesson.id} state={state} index={index} />
          ))}
        </ol>
      ) : entitlements.isOwner && !classes.length ? (
        <EmptyState
          icon="Users"
          title="Pierwsza klasa przed Wami"
          text="Najpierw dodaj grupę, a potem konta."
        >
          <Link className="button primary" to="/app/workspace">
            <Icon name="Users" size={18} />
            Nowa grupa
          </Link>
        </EmptyState>
      ) : (
        <EmptyState
          icon="CalendarRange"
          title="Brak lekcji w planie"
          text="Na dziś i na najbliższe dwa tygodnie nie masz zaplanowanych lekcji. Dodaj zajęcia w planie tygodnia."
        >
          <Link className="button" to="/app/planner">
            <Icon name="CalendarPlus" size={18} />
            Otwórz plan
          </Link>
        </EmptyState>
      )}
    </DashboardPanel>
  );
}
