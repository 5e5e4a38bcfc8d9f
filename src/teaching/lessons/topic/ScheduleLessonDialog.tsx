import { useState } from "react";
import { apiPath } from "../../../core/api/apiPath";
import { apiSend } from "../../../core/api/client";
import { Field } from "../../../core/forms/Field";
import { FormDialog } from "../../../core/forms/FormDialog";
import { FormFields } from "../../../core/forms/FormFields";
import type { FormReader } from "../../../core/forms/formReader";
import { useWrite } from "../../../core/loading/useWrite";
import type { SchoolClass } from "../../../core/school/bootstrap";
import { classesThisYear } from "../../../core/school/classesThisYear";
import { useSchool } from "../../../core/school/SchoolContext";
import { warsawToday } from "../../../core/time/dates";
import { isDayOff, schoolVoivodeship } from "../../../journal/calendar/schoolCalendar";
import { classAndLevelChoices } from "../classAndLevelChoices";
import type { LibraryTopic } from "../libraryTopic";
import { SavedDialog } from "../SavedDialog";
import { type LessonModeId, lessonModeLabel } from "../scenario/lessonModes";
import { useTopicDraftKey } from "./useTopicDraftKey";

interface ScheduleLessonDialogProps {
  topic: LibraryTopic;
  mode: LessonModeId;
  /** The class that the page was opened for, if any. */
  schoolClass: SchoolClass | undefined;
  onClose: () => void;
}

const dialogTitle = "Zaplanuj w dzienniku";

/** Adds a lesson on the topic, with its plan, to the register of a class. */
export function ScheduleLessonDialog(props: ScheduleLessonDialogProps) {
  const { topic, mode, schoolClass, onClose } = props;
  const { b, toast } = useSchool();
  const suggested =
    schoolClass ?? classesThisYear(b).find(({ grade }) => topic.grades.includes(grade));
  const [classId, setClassId] = useState(suggested?.id ?? "");
  const [day, setDay] = useState(() => warsawToday());
  const [savedId, setSavedId] = useState("");
  const draftKey = useTopicDraftKey(`schedule ${topic.topicId}`, schoolClass);
  const write = useWrite("requestIdPerContent");
  const chosen = b.classes.find(({ id }) => id === classId);
  const isFitting = chosen !== undefined && topic.grades.includes(chosen.grade);

  async function save({ text }: FormReader) {
    const saved = await write.run(
      () => ({
        classId,
        day,
        mode,
        start: text("start"),
        end: text("end"),
        room: text("room").trim(),
      }),
      (body) =>
        apiSend<{ id: string }>(
          apiPath`/assessment/library/topics/${topic.topicId}/schedule`,
          body,
        ),
    );
    if (!saved) return;
    setSavedId(saved.result.id);
    toast("Lekcja została zaplanowana w dzienniku.");
  }

  if (savedId) {
    return (
      <SavedDialog
        title={dialogTitle}
        to={`/app/lessons?${new URLSearchParams({ open: savedId })}`}
        link="Otwórz lekcję"
        onClose={onClose}
      >
        Zapisano lekcję wraz ze scenariuszem. Ponowienie zapisu nie tworzy drugiego wpisu.
      </SavedDialog>
    );
  }
  return (
    <FormDialog
      title={dialogTitle}
      write={write}
      onSubmit={save}
      onClose={onClose}
      draftKey={draftKey}
      needsClass="Nie masz przypisanej klasy. Poproś dyrekcję o przypisanie do klasy, aby planować lekcje."
      submit={{ label: "Zapisz lekcję", icon: "CalendarPlus", blocked: !isFitting }}
    >
      <div>
        <b>{topic.title}</b>
        <p className="muted">{`${topic.subject} · ${lessonModeLabel(mode)}`}</p>
      </div>
      <FormFields>
        <Field
          name="classId"
          label="Klasa"
          required
          choices={[{ value: "", label: "Wybierz klasę" }, ...classAndLevelChoices(b.classes)]}
          value={classId}
          onValue={setClassId}
        />
        <Field
          data-initial-focus
          name="day"
          label="Data lekcji"
          type="date"
          required
          min={warsawToday()}
          value={day}
          onValue={setDay}
          hint={isDayOff(day, schoolVoivodeship(b.school.settings)) && "Dzień wolny od zajęć"}
        />
        {chosen && !isFitting && (
          <p className="note wide">Wybierz klasę na poziomie tego scenariusza.</p>
        )}
        <Field name="start" label="Od" type="time" required defaultValue="08:00" />
        <Field name="end" label="Do" type="time" required defaultValue="08:45" />
        <Field name="room" label="Sala" maxLength={50} />
      </FormFields>
      <p className="muted">
        Prowadzącym jest zalogowany nauczyciel przypisany do klasy. System sprawdzi kolizje klasy,
        sali i nauczyciela. Plan 45 minut dostosuj do faktycznej długości zajęć; zapis nie zadaje
        pracy domowej i nie publikuje klucza odpowiedzi.
      </p>
    </FormDialog>
  );
}
