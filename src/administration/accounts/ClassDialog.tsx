import { apiSend } from "../../core/api/client";
import { Field } from "../../core/forms/Field";
import { FormDialog } from "../../core/forms/FormDialog";
import { FormFields } from "../../core/forms/FormFields";
import type { FormReader } from "../../core/forms/formReader";
import { namedChoices } from "../../core/forms/Options";
import { useAction } from "../../core/loading/useAction";
import { teachingStaffRoles } from "../../core/school/roles";
import { useSchool } from "../../core/school/SchoolContext";
import { HIGHEST_LEVEL, useClassLevel } from "./useClassLevel";

interface ClassDialogProps {
  onClose: () => void;
  /** Called once the school's data has been reloaded with the new class. */
  onCreated: (classId: string) => void;
}

export function ClassDialog({ onClose, onCreated }: ClassDialogProps) {
  const { b, refresh, toast } = useSchool();
  const write = useAction();
  const { level, changeLevel, suggestLevel } = useClassLevel();
  const teachers = b.staff.filter(({ role }) => teachingStaffRoles.includes(role));

  async function create(form: FormReader) {
    const body = {
      name: form.text("name"),
      year: form.text("year"),
      grade: Number(form.text("grade")),
      teacherId: form.text("teacherId"),
    };
    const created = await write.run(() => apiSend<{ id: string }>("/classes", body));
    if (!created) return;
    // Close before the reload: a second press would create the class again.
    onClose();
    toast("Klasa została utworzona.");
    await refresh();
    onCreated(created.result.id);
  }

  return (
    <FormDialog
      title="Nowa klasa"
      write={write}
      onSubmit={create}
      onClose={onClose}
      draftKey="class new"
      submit={{ label: "Utwórz klasę", icon: "Plus" }}
      noCancel
    >
      <FormFields>
        <Field
          label="Nazwa klasy"
          name="name"
          placeholder="Np. 2A"
          required
          maxLength={40}
          onValue={suggestLevel}
        />
        <Field
          label="Rok szkolny"
          name="year"
          required
          pattern="\d{4}/\d{4}"
          defaultValue={b.school.settings.year}
        />
        <Field
          label="Poziom klasy"
          name="grade"
          type="number"
          min={0}
          max={HIGHEST_LEVEL}
          value={level}
          onValue={changeLevel}
        />
        <Field
          label="Wychowawca"
          name="teacherId"
          required
          choices={[{ value: "", label: "Wybierz nauczyciela" }, ...namedChoices(teachers)]}
          hint={
            teachers.length < 2 &&
            "Najpierw dodaj konta nauczycieli. Wychowawcę zmienisz dopiero w nowym roku szkolnym."
          }
        />
      </FormFields>
    </FormDialog>
  );
}
