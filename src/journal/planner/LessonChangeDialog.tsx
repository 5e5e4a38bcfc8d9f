import { apiPath } from "../../core/api/apiPath";
import { apiSend } from "../../core/api/client";
import { CheckField } from "../../core/forms/CheckField";
import { Field } from "../../core/forms/Field";
import { FormDialog } from "../../core/forms/FormDialog";
import { FormFields } from "../../core/forms/FormFields";
import type { FormReader } from "../../core/forms/formReader";
import { useWrite } from "../../core/loading/useWrite";
import { useSchool } from "../../core/school/SchoolContext";
import { teacherChoices } from "../../core/school/teacherChoices";
import { teachersOf } from "../../core/school/teachersOf";
import type { PlannerLesson } from "./plannerWeek";

interface LessonChangeDialogProps {
  lesson: PlannerLesson;
  onClose: () => void;
  onSaved: () => void;
}

/** Changes the teacher or room of one lesson, or cancels it. */
export function LessonChangeDialog({ lesson, onClose, onSaved }: LessonChangeDialogProps) {
  const { b, toast } = useSchool();
  const { classId, data, substitution, cancelled } = lesson;
  const write = useWrite("requestIdPerContent", { classId });

  async function submit(form: FormReader) {
    const change = {
      lessonId: lesson.id,
      teacherId: form.text("teacherId"),
      room: form.text("room"),
      reason: form.text("reason"),
      cancelled: form.checked("cancelled"),
    };
    const saved = await (substitution
      ? write.run(
          () => ({
            data: change,
            version: substitution.version,
            // untranslated: saved in the lesson's history
            reason: "Aktualizacja organizacji zajęć",
          }),
          (body) => apiSend(apiPath`/records/substitutions/${substitution.id}`, body, "PATCH"),
        )
      : write.run(
          () => ({ classId, data: change }),
          (body) => apiSend("/records/substitutions", body),
        ));
    if (!saved) return;
    toast("Plan został zaktualizowany.");
    onSaved();
  }

  return (
    <FormDialog
      title={`Zmiana: ${data.subject}`}
      write={write}
      onSubmit={submit}
      onClose={onClose}
      draftKey={`lesson-change ${lesson.id}`}
      detectsConflicts
      submit={{ label: "Zapisz zmianę" }}
    >
      <p>{`${data.day} · ${data.start}–${data.end}`}</p>
      <FormFields>
        <Field
          name="teacherId"
          label="Nauczyciel"
          required
          choices={teacherChoices(teachersOf(classId, b.staff), data.teacherId, b.staff)}
          defaultValue={data.teacherId}
        />
        <Field name="room" label="Sala" maxLength={50} defaultValue={data.room} />
        <Field
          name="reason"
          label="Informacja o zmianie"
          rows={3}
          required
          maxLength={1000}
          defaultValue={substitution?.data.reason}
        />
        <CheckField name="cancelled" label="Odwołaj lekcję" defaultChecked={cancelled} />
      </FormFields>
      <p className="muted">
        Prowadzący musi mieć dostęp do klasy. Przypisania zmienisz w panelu kont i uprawnień.
      </p>
    </FormDialog>
  );
}
