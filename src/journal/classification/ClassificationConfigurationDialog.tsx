import { apiPath } from "../../core/api/apiPath";
import { apiSend } from "../../core/api/client";
import { CheckField } from "../../core/forms/CheckField";
import { Field } from "../../core/forms/Field";
import { FormDialog } from "../../core/forms/FormDialog";
import { FormFields } from "../../core/forms/FormFields";
import type { FormReader } from "../../core/forms/formReader";
import { useSchool } from "../../core/school/SchoolContext";
import { ClassificationSubjectsEditor } from "./ClassificationSubjectsEditor";
import { type StatementDialogProps, useStatementWrite } from "./useStatementWrite";

export function ClassificationConfigurationDialog(props: StatementDialogProps) {
  const { statement, onSaved } = props;
  const { id, version, classId, className, subjects } = statement;
  const { refresh } = useSchool();
  const { write, dialog } = useStatementWrite("configuration", props);

  async function save(form: FormReader) {
    const saved = await write.run(
      () => ({
        version,
        subjects: JSON.parse(form.text("subjects")),
        refreshRoster: form.checked("refreshRoster"),
        reason: form.text("reason"),
      }),
      (body) => apiSend(apiPath`/classification/${id}/configuration`, body, "PUT"),
    );
    if (!saved) return;
    // The sheet compares its pupils with the class, which may have changed, too.
    void refresh();
    onSaved();
  }

  return (
    <FormDialog {...dialog} wide title="Skład i przydziały zestawienia" onSubmit={save}>
      <p>
        <b translate="no">{`${className} · ${statement.title}`}</b>
      </p>
      <FormFields>
        <ClassificationSubjectsEditor initial={subjects} classId={classId} />
        <CheckField label="Pobierz aktualny skład klasy" name="refreshRoster" />
        <Field
          label="Uzasadnienie"
          name="reason"
          rows={3}
          required
          minLength={5}
          maxLength={1000}
        />
      </FormFields>
      <p className="note">
        Zmiana przydziałów lub składu cofnie potwierdzenia ocen. Nauczyciele sprawdzą je ponownie.
        Poprzednie publikacje pozostają zachowane.
      </p>
    </FormDialog>
  );
}
