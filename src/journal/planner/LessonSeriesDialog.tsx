import { useRef, useState } from "react";
import { apiSend } from "../../core/api/client";
import { Field } from "../../core/forms/Field";
import { FormDialog, type UnknownOutcome } from "../../core/forms/FormDialog";
import { FormFields } from "../../core/forms/FormFields";
import type { FormReader } from "../../core/forms/formReader";
import { namedChoices } from "../../core/forms/Options";
import { useAction } from "../../core/loading/useAction";
import { useWrite } from "../../core/loading/useWrite";
import { useSchool } from "../../core/school/SchoolContext";
import { schoolSubjectList } from "../../core/school/subjects";
import { teachersOf } from "../../core/school/teachersOf";
import { localToday } from "../../core/time/dates";
import type { SeriesPreview } from "./lessonSeries";
import { SeriesPreviewSection } from "./SeriesPreviewSection";
import { readSeries, type SeriesInput } from "./seriesInput";
import { WeekdayBoxes } from "./WeekdayBoxes";

const unknownOutcome: UnknownOutcome = {
  title: "Sprawdzamy potwierdzenie zapisu",
  text: "Lekcje mogły już trafić do planu. Ponowienie niczego nie podwoi.",
  leave: "Sprawdź plan bez ponawiania",
  refusal: "Lekcje mogły już trafić do planu. Ponów tę samą operację albo sprawdź plan.",
};

/** The name under which the form's unsent input is stored. */
export const seriesDraftKey = "lesson-series";

interface LessonSeriesDialogProps {
  onClose: () => void;
  onSaved: () => void;
}

/**
 * Creates all lessons of a series at once, after a preview that shows conflicts with the timetable.
 */
export function LessonSeriesDialog({ onClose, onSaved }: LessonSeriesDialogProps) {
  const { b, toast } = useSchool();
  const [classId, setClassId] = useState(b.classes[0]?.id ?? "");
  const [exclude, setExclude] = useState("");
  const [dayCount, setDayCount] = useState(1);
  const [preview, setPreview] = useState<SeriesPreview & { series: SeriesInput }>();
  const save = useWrite("lockUntilKnown", { classId });
  const check = useAction();
  /** Counts the user's changes, so that the preview of an earlier version is ignored. */
  const changes = useRef(0);

  function formChanged() {
    changes.current++;
    setPreview(undefined);
  }

  async function submit(form: FormReader) {
    // A save with an unknown outcome locks the whole form, so this press repeats it.
    if (save.pending) return saveSeries();
    save.showError("");
    const series = readSeries(form);
    const changesAtSubmit = changes.current;
    const checked = await check.run(() =>
      apiSend<SeriesPreview>("/planner/series/preview", series),
    );
    if (changesAtSubmit !== changes.current) return;
    setPreview(checked && { ...checked.result, series });
  }

  async function saveSeries() {
    const saved = await save.run(
      () => ({ series: preview?.series, fingerprint: preview?.fingerprint }),
      (body) => apiSend<{ count: number }>("/planner/series", body),
    );
    if (saved) {
      toast(`Zapisano ${saved.result.count} lekcji.`);
      onSaved();
    } else if (!save.operation()) {
      // The server has rejected the series, so the preview may be outdated.
      setPreview(undefined);
    }
  }

  return (
    <FormDialog
      wide
      title="Cykl lekcji"
      write={{
        ...save,
        error: save.error || check.error,
        issues: check.issues.length ? check.issues : save.issues,
      }}
      onSubmit={submit}
      onClose={onClose}
      draftKey={seriesDraftKey}
      unknown={unknownOutcome}
      needsClass
      submit={{
        label: "Sprawdź podgląd cyklu",
        icon: "CalendarDays",
        blocked: check.busy || dayCount === 0,
        secondary: preview !== undefined && !save.pending,
      }}
    >
      <p>Najpierw sprawdź daty i kolizje. Zapis obejmie wszystkie lekcje razem.</p>
      <div onInput={formChanged}>
        <FormFields>
          <Field
            name="classId"
            label="Klasa"
            required
            choices={namedChoices(b.classes)}
            value={classId}
            onValue={setClassId}
          />
          <Field
            name="teacherId"
            label="Prowadzący"
            required
            choices={[
              { value: "", label: "Wybierz nauczyciela" },
              ...namedChoices(teachersOf(classId, b.staff)),
            ]}
            defaultValue={b.user.id}
          />
          <Field
            name="subject"
            label="Przedmiot"
            required
            choices={[{ value: "", label: "Wybierz przedmiot" }, ...schoolSubjectList]}
          />
          <Field name="room" label="Sala" maxLength={50} />
          <Field name="title" label="Temat cyklu" wide required minLength={2} maxLength={200} />
          <Field name="from" label="Od dnia" type="date" required defaultValue={localToday()} />
          <Field
            name="to"
            label="Do dnia (maks. 90 dni)"
            type="date"
            required
            defaultValue={localToday(28)}
          />
          <Field name="start" label="Od godziny" type="time" required defaultValue="08:00" />
          <Field name="end" label="Do godziny" type="time" required defaultValue="08:45" />
          <WeekdayBoxes onCount={setDayCount} />
          <Field
            name="exclude"
            label="Pomiń daty (np. 2026-11-11, 2026-11-12)"
            placeholder="Daty świąt, wycieczek lub przerw"
            wide
            value={exclude}
            onValue={setExclude}
          />
        </FormFields>
      </div>
      {preview && (
        <SeriesPreviewSection
          preview={preview}
          busy={check.busy || save.busy || save.pending}
          onSkip={(days) => setExclude([...preview.series.exclude, ...days].join(", "))}
          onSave={saveSeries}
        />
      )}
    </FormDialog>
  );
}
