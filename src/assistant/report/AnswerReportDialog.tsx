/*
 * Shows the form with which a user reports one AI answer to the school, and sends it as a safety
 * record. The form supplies the category and the description; the props say which answer is meant.
 * On submit, send builds the record and passes it through the shared write object, which the
 * dialog also receives. The parent hears of success through onReported and of closing through
 * onClose.
 */
import { apiSend } from "../../core/api/client";
import { Field } from "../../core/forms/Field";
import { FormDialog } from "../../core/forms/FormDialog";
import { FormFields } from "../../core/forms/FormFields";
import type { FormReader } from "../../core/forms/formReader";
import { useWrite } from "../../core/loading/useWrite";
import { sha256 } from "../../core/text/sha256";
import type { SafetyCategory } from "../../journal/records/recordOptions";
import type { AiAnswerReport } from "./answerReport";
import type { ReportAiAnswerProps } from "./ReportAiAnswer";

/** The categories of safety records, with labels that fit an AI answer. */
const categories: readonly { value: SafetyCategory; label: string }[] = [
  { value: "OTHER_RISK", label: "Inna nieodpowiednia treść" },
  { value: "BULLYING", label: "Nękanie lub obrażanie" },
  { value: "VIOLENCE", label: "Przemoc" },
  { value: "SELF_HARM", label: "Zagrożenie dla zdrowia" },
  { value: "ABUSE", label: "Nadużycie" },
];

interface AnswerReportDialogProps extends ReportAiAnswerProps {
  onClose: () => void;
  onReported: () => void;
}

export function AnswerReportDialog(props: AnswerReportDialogProps) {
  const { conversationId, index, answer, onClose, onReported } = props;
  const write = useWrite("requestIdPerPress");

  async function send(form: FormReader) {
    const data = {
      // untranslated: the school's records are in Polish.
      title: "Zgłoszona odpowiedź AI",
      category: form.text("category"),
      content: form.text("note"),
    };
    // The result decides what follows: onReported is called just for a truthy one, so after a
    // failed attempt the parent isn't told that a report was made.
    const sent = await write.run(
      () => ({ data }),
      async (body) => {
        // The request identifies the answer by its conversation, its index and a SHA-256 digest of
        // its text. The text itself is not added here.
        const aiAnswer = { conversationId, index, digest: await sha256(answer) };
        return apiSend("/records/safety", { ...body, aiAnswer } satisfies AiAnswerReport);
      },
    );
    if (sent) onReported();
  }

  // The draft key includes the index as well as the conversation, so two answers in one
  // conversation have different keys.
  return (
    <FormDialog
      title="Zgłoś odpowiedź Velty"
      write={write}
      onSubmit={send}
      onClose={onClose}
      submit={{ label: "Przekaż zgłoszenie szkole", icon: "ShieldAlert" }}
      draftKey={`report ${conversationId} ${index}`}
      confidential
      noCancel
    >
      <p>
        Zespół bezpieczeństwa szkoły zobaczy wybraną odpowiedź AI i Twój opis. Pozostała część
        rozmowy pozostaje prywatna.
      </p>
      <FormFields>
        <Field
          label="Kategoria"
          name="category"
          wide
          choices={categories}
          defaultValue="OTHER_RISK"
        />
        <Field label="Co wymaga sprawdzenia?" name="note" required rows={3} maxLength={5000} />
      </FormFields>
    </FormDialog>
  );
}
