import { memo, useRef } from "react";
import { LoadingState } from "../../core/kit/LoadingState";
import { addDays, weekStart } from "../../core/time/dates";
import { useToday } from "../../core/time/useToday";
import type { Voivodeship } from "../calendar/voivodeships";
import { DayTabs } from "./DayTabs";
import { PlannerDayCell } from "./PlannerDayCell";
import { type PlannerDialog, type PlannerWeek, plannerDay } from "./plannerWeek";
import { useWeekGestures } from "./useWeekGestures";
import "./WeekGrid.css";

interface WeekGridProps {
  day: string;
  onDay: (day: string) => void;
  /** Undefined while it loads. The national calendar's entries show at once. */
  week: PlannerWeek | undefined;
  voivodeship: Voivodeship | undefined;
  onOpen: (dialog: PlannerDialog) => void;
}

/**
 * Seven days side by side, or one at a time on narrow screens. Memoised, because a large school's
 * week has hundreds of lessons that must not render again when a dialog opens.
 */
export const WeekGrid = memo(function WeekGrid(props: WeekGridProps) {
  const { day, onDay, week, voivodeship, onOpen } = props;
  const days = [0, 1, 2, 3, 4, 5, 6].map((offset) => addDays(weekStart(day), offset));
  const today = useToday();
  const plan = useRef<HTMLDivElement>(null);
  const grid = useRef<HTMLDivElement>(null);

  function show(next: string) {
    onDay(next);
    // If the user has scrolled down, the next day starts at its top.
    if (plan.current && plan.current.getBoundingClientRect().top < 0) plan.current.scrollIntoView();
  }
  useWeekGestures(grid, (by) => show(addDays(day, by)));
  return (
    <div ref={plan} className="plan" aria-busy={!week}>
      <DayTabs
        days={days}
        today={today}
        week={week}
        voivodeship={voivodeship}
        value={day}
        onValue={show}
      />
      <div ref={grid} className="plan-week">
        {days.map((one) => (
          <PlannerDayCell
            key={one}
            day={one}
            isToday={one === today}
            isShown={one === day}
            plan={week && plannerDay(week, one)}
            voivodeship={voivodeship}
            onOpen={onOpen}
          />
        ))}
        {!week && <LoadingState />}
      </div>
    </div>
  );
});
