import { CheckField } from "../../core/forms/CheckField";
import { Field } from "../../core/forms/Field";
import { namedChoices } from "../../core/forms/Options";
import { Icon } from "../../core/kit/Icon";
import { FoldedFilters } from "../../core/lists/FoldedFilters";
import { useSchool } from "../../core/school/SchoolContext";
import { addDays, localToday } from "../../core/time/dates";
import { WeekField } from "./WeekField";

interface PlannerBarProps {
  day: string;
  onDay: (day: string) => void;
  classId: string;
  onClass: (classId: string) => void;
  /** Only for teachers: whether only their own lessons are shown. */
  mine?: { on: boolean; change: (on: boolean) => void };
}

/** Selects the week, the class, and whether only the teacher's own lessons are shown. */
export function PlannerBar({ day, onDay, classId, onClass, mine }: PlannerBarProps) {
  const { b } = useSchool();
  return (
    <div className="card plan-bar">
      <div className="plan-week-picker">
        <button
          type="button"
          className="icon-button"
          aria-label="Poprzedni tydzień"
          onClick={() => onDay(addDays(day, -7))}
        >
          <Icon name="ChevronLeft" />
        </button>
        <WeekField day={day} onDay={onDay} />
        <button
          type="button"
          className="icon-button"
          aria-label="Następny tydzień"
          onClick={() => onDay(addDays(day, 7))}
        >
          <Icon name="ChevronRight" />
        </button>
        <button type="button" className="button" onClick={() => onDay(localToday())}>
          Dzisiaj
        </button>
      </div>
      <FoldedFilters isChosen={classId !== "" || mine?.on === true}>
        <Field
          label="Klasa"
          choices={[{ value: "", label: "Wszystkie moje klasy" }, ...namedChoices(b.classes)]}
          value={classId}
          onValue={onClass}
        />
        {mine && <CheckField label="Moje lekcje" checked={mine.on} onChecked={mine.change} />}
      </FoldedFilters>
    </div>
  );
}
