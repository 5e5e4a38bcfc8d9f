import { useState } from "react";
import { apiPath } from "../../core/api/apiPath";
import { apiSend } from "../../core/api/client";
import { CheckField } from "../../core/forms/CheckField";
import { Field } from "../../core/forms/Field";
import { FormDialog } from "../../core/forms/FormDialog";
import { FormFields } from "../../core/forms/FormFields";
import type { FormReader } from "../../core/forms/formReader";
import { choicesFrom } from "../../core/forms/Options";
import { useUiText } from "../../core/translation/useUiText";
import {
  type ClassificationResult,
  gradeChoices,
  minDescriptionLength,
} from "./classificationStatement";
import type { SheetCell } from "./sheetCells";
import { type StatementDialogProps, useStatementWrite } from "./useStatementWrite";

const resultLabels: Record<ClassificationResult, string> = {
  GRADE: "Ocena",
  NOT_CLASSIFIED: "Nieklasyfikowany",
  EXEMPT: "Zwolniony",
};

type ClassificationEntryDialogProps = SheetCell & StatementDialogProps;

export function ClassificationEntryDialog(props: ClassificationEntryDialogProps) {
  const { statement, pupil, subject, entry, onSaved } = props;
  const uiText = useUiText();
  const { write, dialog } = useStatementWrite(`entry ${pupil.id} ${subject.id}`, props);
  const [result, setResult] = useState<ClassificationResult>(entry?.result ?? "GRADE");
  const grades = gradeChoices(result, subject.mode);

  async function save(form: FormReader) {
    const saved = await write.run(
      () => ({
        periodVersion: statement.version,
        version: entry?.version ?? 0,
        studentId: pupil.id,
        subjectId: subject.id,
        result,
        value: form.text("value"),
        description: form.text("description"),
        confirmed: form.checked("confirmed"),
      }),
      (body) => apiSend(apiPath`/classification/${statement.id}/entry`, body, "PUT"),
    );
    if (saved) onSaved();
  }

  return (
    <FormDialog
      {...dialog}
      title={`${pupil.name} · ${uiText(subject.name)}`}
      plainTitle
      onSubmit={save}
    >
      <FormFields>
        <Field
          label="Rodzaj wpisu"
          name="result"
          choices={choicesFrom(resultLabels)}
          value={result}
          onValue={setResult}
        />
        {grades.length > 0 && (
          <Field
            label="Ocena"
            name="value"
            required
            choices={[{ value: "", label: "Wybierz ocenę" }, ...grades]}
            defaultValue={entry?.value}
          />
        )}
        <Field
          label={result === "GRADE" && !grades.length ? "Ocena opisowa" : "Opis / podstawa decyzji"}
          name="description"
          rows={6}
          required={!grades.length}
          minLength={grades.length ? undefined : minDescriptionLength}
          maxLength={6000}
          defaultValue={entry?.description}
        />
        <CheckField
          label="Potwierdzam wpis jako nauczyciel tego przedmiotu"
          name="confirmed"
          defaultChecked={entry?.confirmed}
        />
      </FormFields>
    </FormDialog>
  );
}
