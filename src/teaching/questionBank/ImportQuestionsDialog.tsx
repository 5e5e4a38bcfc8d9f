import { apiSend } from "../../core/api/client";
import { Field } from "../../core/forms/Field";
import { FormDialog } from "../../core/forms/FormDialog";
import { FormFields } from "../../core/forms/FormFields";
import type { FormReader } from "../../core/forms/formReader";
import { useWrite } from "../../core/loading/useWrite";
import { reloadAfterConflict } from "../../core/school/reloadAfterConflict";
import type { MaterialRecord } from "../MaterialRecord";
import { hasImportableQuestions } from "./bankRules";

interface ImportQuestionsDialogProps {
  materials: readonly MaterialRecord[];
  onClose: () => void;
  onDone: () => void;
}

export function ImportQuestionsDialog({ materials, onClose, onDone }: ImportQuestionsDialogProps) {
  const write = useWrite("requestIdPerContent");
  const choices = materials
    .filter(hasImportableQuestions)
    .map(({ id, data }) => ({ value: id, label: data.title, untranslated: true }));

  async function submit(form: FormReader) {
    const materialId = form.text("material");
    const version = materials.find(({ id }) => id === materialId)?.version;
    const done = await write.run(
      () => ({ materialId, version, topic: form.text("topic") }),
      (body) => apiSend("/assessment/bank/import", body).catch(reloadAfterConflict),
    );
    if (done) onDone();
  }

  return (
    <FormDialog
      title="Import pytań z materiału"
      write={write}
      onSubmit={submit}
      onClose={onClose}
      draftKey="questionbank-import"
      submit={{ label: "Importuj pytania", icon: "Files" }}
    >
      <p>
        Wybierz zatwierdzony materiał zawierający pytania quizowe. Import tworzy niezależne kopie
        pytań.
      </p>
      <FormFields>
        <Field
          wide
          name="material"
          label="Materiał"
          required
          choices={[{ value: "", label: "Wybierz materiał" }, ...choices]}
        />
        <Field wide name="topic" label="Dział / temat" required minLength={2} maxLength={160} />
      </FormFields>
    </FormDialog>
  );
}
