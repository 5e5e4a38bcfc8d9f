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
  /** Absent while it loads; what the calendar knows shows at once. */
  week: PlannerWeek | undefined;
  v: Voivodeship | undefined;
  onOpen: (dialog: PlannerDialog) => void;
}

/**
 * Seven days beside each other, or one at a time where there is no room for more. A large school's
 * week holds hundreds of lessons, and a dialog that opens above draws none of them again.
 */
export const WeekGrid = memo(function WeekGrid(props: WeekGridProps) {
  const { day, onDay, week, v, onOpen } = props;
  const days = [0, 1, 2, 3, 4, 5, 6].map((from) => addDays(weekStart(day), from));
  const today = useToday();
  const plan = useRef<HTMLDivElement>(null);
  const grid = useRef<HTMLDivElement>(null);

  function show(next: string) {
    onDay(next);
    // Whoever has read a day to its end begins the next one at the top.
    if (plan.current && plan.current.getBoundingClientRect().top < 0) plan.current.scrollIntoView();
  }
  useWeekGestures(grid, (by) => show(addDays(day, by)));
  return (
    <div ref={plan} className="plan" aria-busy={!week}>
      <DayTabs days={days} today={today} week={week} v={v} value={day} onValue={show} />
      <div ref={grid} className="plan-week">
        {days.map((one) => (
          <PlannerDayCell
            key={one}
            day={one}
            isToday={one === today}
            isShown={one === day}
            plan={week && plannerDay(week, one)}
            v={v}
            onOpen={onOpen}
          />
        ))}
        {!week && <LoadingState />}
      </div>
    </div>
  );
});
