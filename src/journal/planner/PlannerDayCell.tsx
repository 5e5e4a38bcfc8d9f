import { useDeferredValue } from "react";
import { shortDay, weekday, weekdayShortLabels } from "../../core/time/dates";
import { SchoolCalendarDayChips } from "../calendar/SchoolCalendarDayChips";
import { isDayOff } from "../calendar/schoolCalendar";
import type { Voivodeship } from "../calendar/voivodeships";
import { ClubMeetingCard } from "./ClubMeetingCard";
import { ExamCard } from "./ExamCard";
import { LessonCard } from "./LessonCard";
import { PlannerItemButton } from "./PlannerItemButton";
import type { PlannerDay, PlannerDialog } from "./plannerWeek";

interface PlannerDayCellProps {
  day: string;
  isToday: boolean;
  /** Whether to show this day on screens with room for only one. */
  isShown: boolean;
  /** Undefined while it loads. */
  plan: PlannerDay | undefined;
  voivodeship: Voivodeship | undefined;
  onOpen: (dialog: PlannerDialog) => void;
}

/** Even a tall screen shows at most this many lessons of a day without scrolling. */
const MAX_VISIBLE_LESSONS = 10;

export function PlannerDayCell(props: PlannerDayCellProps) {
  const { day, isToday, isShown, plan, voivodeship, onOpen } = props;
  const hasPlan = plan !== undefined;
  // The other lessons render right after the first paint.
  const showsAllLessons = useDeferredValue(hasPlan, false);
  const isOff = isDayOff(day, voivodeship);
  const isEmpty = plan && Object.values(plan).every((items) => items.length === 0);
  const eventsAndAssignments = plan ? [...plan.events, ...plan.assignments] : [];
  const classNames = [
    "plan-day",
    isToday && "today",
    isShown && "shown",
    isOff && "off",
    isEmpty && weekday(day) > 5 && "weekend",
  ];
  return (
    <section
      className={classNames.filter(Boolean).join(" ")}
      aria-current={isToday ? "date" : undefined}
      aria-busy={(hasPlan && !showsAllLessons) || undefined}
    >
      <header>
        <h2>{weekdayShortLabels[weekday(day) - 1]}</h2>
        <span>{shortDay(day)}</span>
        {isToday && <em>Dziś</em>}
      </header>
      <SchoolCalendarDayChips day={day} voivodeship={voivodeship} />
      {plan?.exams.map((exam) => (
        <ExamCard key={exam.id} exam={exam} day={day} />
      ))}
      {plan?.clubs.map((meeting) => (
        <ClubMeetingCard key={meeting.clubId} meeting={meeting} />
      ))}
      {plan?.lessons.slice(0, showsAllLessons ? undefined : MAX_VISIBLE_LESSONS).map((lesson) => (
        <LessonCard key={lesson.id} lesson={lesson} onOpen={onOpen} />
      ))}
      {eventsAndAssignments.length > 0 && (
        <div className="plan-events">
          {eventsAndAssignments.map((item) => (
            <PlannerItemButton key={item.id} item={item} onOpen={onOpen} />
          ))}
        </div>
      )}
      {isEmpty && <p className="plan-nothing">{isOff ? "Dzień wolny od zajęć" : "Brak wpisów"}</p>}
    </section>
  );
}
