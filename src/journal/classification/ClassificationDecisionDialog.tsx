import { apiPath } from "../../core/api/apiPath";
import { apiSend } from "../../core/api/client";
import { Field } from "../../core/forms/Field";
import { FormDialog } from "../../core/forms/FormDialog";
import { FormFields } from "../../core/forms/FormFields";
import type { FormReader } from "../../core/forms/formReader";
import type { ClassificationStatus } from "./classificationStatement";
import { type StatementDialogProps, useStatementWrite } from "./useStatementWrite";

const statusTexts: Record<ClassificationStatus, { title: string; text: string }> = {
  REVIEW: {
    title: "Przekazanie do zatwierdzenia",
    text: "Sprawdzamy potwierdzenie wszystkich ocen. W tym etapie arkusz nie przyjmuje zmian nauczycieli.",
  },
  PUBLISHED: {
    title: "Publikacja dla uczniów i rodziców",
    text: "Publikacja utworzy zachowaną wersję zestawienia i powiadomi powiązane rodziny. Nie zmieni ocen automatycznie.",
  },
  DRAFT: {
    title: "Powrót do przygotowania",
    text: "Poprzednie publikacje pozostaną w historii. Nowe zmiany będą widoczne rodzinom dopiero po ponownym zatwierdzeniu i publikacji.",
  },
};

interface ClassificationDecisionDialogProps extends StatementDialogProps {
  target: ClassificationStatus;
}

export function ClassificationDecisionDialog(props: ClassificationDecisionDialogProps) {
  const { statement, target, onSaved } = props;
  const { id, version, className } = statement;
  const { title, text } = statusTexts[target];
  const { write, dialog } = useStatementWrite(target, props);

  async function decide(form: FormReader) {
    const saved = await write.run(
      () => ({
        version,
        status: target,
        reason: form.text("reason"),
        councilReference: form.text("councilReference"),
      }),
      (body) => apiSend(apiPath`/classification/${id}/decision`, body),
    );
    if (saved) onSaved();
  }

  return (
    <FormDialog {...dialog} title={title} onSubmit={decide}>
      <p>
        <b translate="no">{`${className} · ${statement.title}`}</b>
      </p>
      <p>{text}</p>
      <FormFields>
        <Field
          label="Uzasadnienie"
          name="reason"
          rows={4}
          required
          minLength={5}
          maxLength={1000}
        />
        {target === "PUBLISHED" && (
          <Field
            label="Odniesienie do zatwierdzenia przez szkołę / protokołu rady"
            name="councilReference"
            wide
            required
            minLength={3}
            maxLength={200}
          />
        )}
      </FormFields>
    </FormDialog>
  );
}
