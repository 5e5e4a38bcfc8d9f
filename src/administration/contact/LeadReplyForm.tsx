import { leadReplyLimits, type ReplyResponse } from "../../business/lead";
import { apiPath } from "../../core/api/apiPath";
import { apiSend } from "../../core/api/client";
import { Field } from "../../core/forms/Field";
import { Form } from "../../core/forms/Form";
import { FormError } from "../../core/forms/FormError";
import { FormFields } from "../../core/forms/FormFields";
import type { FormReader } from "../../core/forms/formReader";
import { SubmitButton } from "../../core/forms/SubmitButton";
import { useSaveCount } from "../../core/forms/useSaveCount";
import type { Write } from "../../core/loading/useWrite";
import { useUiWord } from "../../core/translation/useUiWord";

interface LeadReplyFormProps {
  leadId: string;
  write: Write;
  /** Called without a response if the user left the form before it came. */
  onSent: (response?: ReplyResponse) => void;
}

/** Keeps an unsent reply as a draft for its lead until the server has certainly stored it. */
export function LeadReplyForm({ leadId, write, onSent }: LeadReplyFormProps) {
  async function send(form: FormReader) {
    const done = await write.run(
      // A retry goes to the person for whom the reply was written.
      () => ({ leadId, message: form.text("message").trim() }),
      ({ leadId, ...reply }) => apiSend<ReplyResponse>(apiPath`/contact/${leadId}/reply`, reply),
    );
    if (done) onSent(done.result);
  }

  return (
    <Form
      write={write}
      onSubmit={send}
      draftKey={`lead-reply ${leadId}`}
      closesSilently
      onEarlierWriteDone={() => onSent()}
    >
      <FormFields>
        <ReplyField />
      </FormFields>
      <FormError />
      <SubmitButton
        label="Zapisz i dodaj do kolejki wysyłki"
        icon="Send"
        againLabel="Ponów tę samą odpowiedź"
      />
    </Form>
  );
}

/** Cleared once the reply is stored. */
function ReplyField() {
  const saves = useSaveCount();
  // The usual translation of "Odpowiedź" is "Oral answer", a category of grades.
  const label = useUiWord("Odpowiedź", "Treść odpowiedzi");
  return (
    <Field
      key={saves}
      label={label}
      name="message"
      rows={5}
      required
      minLength={leadReplyLimits.min}
      maxLength={leadReplyLimits.max}
    />
  );
}
