import { type ReplyAnswer, replyLimits } from "../../business/lead";
import { apiPath } from "../../core/api/apiPath";
import { apiSend } from "../../core/api/client";
import { Field } from "../../core/forms/Field";
import { Form } from "../../core/forms/Form";
import { FormError } from "../../core/forms/FormError";
import { FormFields } from "../../core/forms/FormFields";
import type { FormReader } from "../../core/forms/formReader";
import { SubmitButton } from "../../core/forms/SubmitButton";
import { useSaves } from "../../core/forms/useSaves";
import type { Write } from "../../core/loading/useWrite";
import { useUiWord } from "../../core/translation/useUiWord";

interface LeadReplyFormProps {
  leadId: string;
  write: Write;
  /** Without the answer where the form was left before it came. */
  onSent: (answer?: ReplyAnswer) => void;
}

/** A reply waits with the case that it belongs to, until the service has surely stored it. */
export function LeadReplyForm({ leadId, write, onSent }: LeadReplyFormProps) {
  async function send(form: FormReader) {
    const done = await write.run(
      // A repeated reply goes to whom it was written to.
      () => ({ leadId, message: form.text("message").trim() }),
      ({ leadId, ...reply }) => apiSend<ReplyAnswer>(apiPath`/contact/${leadId}/reply`, reply),
    );
    if (done) onSent(done.answer);
  }

  return (
    <Form
      write={write}
      onSubmit={send}
      keepAs={`lead-reply ${leadId}`}
      waits
      onArrived={() => onSent()}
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

/** Empty again once the reply is stored. */
function ReplyField() {
  const saves = useSaves();
  const label = useUiWord("Odpowiedź", "Treść odpowiedzi");
  return (
    <Field
      key={saves}
      label={label}
      name="message"
      rows={5}
      required
      minLength={replyLimits.min}
      maxLength={replyLimits.max}
    />
  );
}
