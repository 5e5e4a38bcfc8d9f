import { useDeferredValue, useMemo, useState } from "react";
import { useDropSavedInput } from "../../core/forms/useDropSavedInput";
import { Icon } from "../../core/kit/Icon";
import { LoadedPart } from "../../core/lists/LoadedPart";
import { useFilters } from "../../core/lists/useFilters";
import { useLoad } from "../../core/loading/useLoad";
import { PageHead } from "../../core/school/PageHead";
import { teachingStaffRoles } from "../../core/school/roles";
import { useSchool } from "../../core/school/SchoolContext";
import { addDays, weekStart } from "../../core/time/dates";
import { useToday } from "../../core/time/useToday";
import { SchoolCalendarCard } from "../calendar/SchoolCalendarCard";
import { schoolVoivodeship } from "../calendar/schoolCalendar";
import { LessonChangeDialog } from "./LessonChangeDialog";
import { LessonSeriesDialog, seriesDraftKey } from "./LessonSeriesDialog";
import { PlannerBar } from "./PlannerBar";
import { PlannerIntro } from "./PlannerIntro";
import { PlannerItemDialog } from "./PlannerItemDialog";
import { lessonsTaughtBy, type PlannerDialog, type PlannerWeek } from "./plannerWeek";
import { containsSentSeries } from "./seriesInput";
import { WeekGrid } from "./WeekGrid";
import "./WeekPlannerPage.css";

/** The timetable, events and deadlines of a week, from Monday to Sunday. */
export function WeekPlannerPage() {
  const { b } = useSchool();
  const { filters, change } = useFilters<{ day: string; classId: string; onlyMine: boolean }>({
    // A phone shows this day, a wide screen its week. Empty means today, so that a reload tomorrow
    // shows the new day.
    day: "",
    classId: "",
    onlyMine: false,
  });
  const { classId, onlyMine } = filters;
  const today = useToday();
  const day = filters.day || today;
  const setDay = (day: string) => change({ day: day === today ? "" : day });
  const [dialog, setDialog] = useState<PlannerDialog>();
  const teaches = teachingStaffRoles.includes(b.user.role);
  const voivodeship = schoolVoivodeship(b.school.settings);

  const monday = weekStart(day);
  const query = new URLSearchParams({ from: monday, to: addDays(monday, 6) });
  if (classId) query.set("classId", classId);
  const loaded = useLoad<PlannerWeek>(`/planner?${query}`, { on: ["vs:school"] });
  useDropSavedInput(
    loaded.data,
    (week, draftKey, body) => draftKey === seriesDraftKey && containsSentSeries(week, body),
  );
  // Deferred, so that the checkbox changes at once, even if a large school has many lessons to
  // render.
  const showsMine = useDeferredValue(onlyMine);
  const week = useMemo(
    () => (loaded.data && showsMine ? lessonsTaughtBy(loaded.data, b.user.id) : loaded.data),
    [loaded.data, showsMine, b.user.id],
  );

  function closeDialog() {
    setDialog(undefined);
    // Reload even if the user only closed the dialog: the response may have been lost after the
    // server saved the change.
    void loaded.reload();
  }

  return (
    <>
      <PageHead title="Plan tygodnia" text="Lekcje, zmiany i terminy w jednym miejscu.">
        {teaches && (
          <button
            type="button"
            className="button primary icon-on-phone"
            onClick={() => setDialog({ shows: "series" })}
          >
            <Icon name="Repeat2" size={18} />
            Dodaj cykl lekcji
          </button>
        )}
      </PageHead>
      <div className="plan-top">
        <PlannerIntro />
        <PlannerBar
          day={day}
          onDay={setDay}
          classId={classId}
          onClass={(classId) => change({ classId })}
          mine={teaches ? { on: onlyMine, change: (onlyMine) => change({ onlyMine }) } : undefined}
        />
      </div>
      {loaded.error ? (
        // Shows the error and, if nothing has loaded yet, a retry button.
        <LoadedPart from={loaded}>{() => null}</LoadedPart>
      ) : (
        <WeekGrid
          day={day}
          onDay={setDay}
          week={week}
          voivodeship={voivodeship}
          onOpen={setDialog}
        />
      )}
      <SchoolCalendarCard voivodeship={voivodeship} />
      <p className="muted">
        Plan pokazuje opublikowane wpisy organizacyjne szkoły. „Moje lekcje” filtruje prowadzącego,
        a terminy zadań i wydarzeń pozostają widoczne dla wybranych klas.
      </p>
      {dialog?.shows === "series" && (
        <LessonSeriesDialog onClose={closeDialog} onSaved={closeDialog} />
      )}
      {dialog?.shows === "change" && (
        <LessonChangeDialog lesson={dialog.lesson} onClose={closeDialog} onSaved={closeDialog} />
      )}
      {dialog?.shows === "item" && (
        <PlannerItemDialog item={dialog.item} onClose={() => setDialog(undefined)} />
      )}
    </>
  );
}
