import { useEffect } from "react";
import type { ModeratedReview } from "../../business/reviews/review";
import { wasRefused } from "../../core/api/apiError";
import { apiPath } from "../../core/api/apiPath";
import { apiSend } from "../../core/api/client";
import { ConflictNotice } from "../../core/forms/ConflictNotice";
import { Field } from "../../core/forms/Field";
import { Form } from "../../core/forms/Form";
import { FormError } from "../../core/forms/FormError";
import { FormFields } from "../../core/forms/FormFields";
import type { FormReader } from "../../core/forms/formReader";
import { SubmitButton } from "../../core/forms/SubmitButton";
import { useWrite, type Write } from "../../core/loading/useWrite";
import type { Moderate } from "./ReviewModerationPage";
import { hasSentReply, reviewReplyLimits } from "./reviewApi";
import "./TeamReplyForm.css";

interface TeamReplyFormProps {
  review: ModeratedReview;
  moderate: Moderate;
  onSaved: () => void;
  onCancel: () => void;
}

const focusReply = (container: HTMLElement | null) => container?.querySelector("textarea")?.focus();

/** The team's public reply to a review. */
export function TeamReplyForm({ review, moderate, onSaved, onCancel }: TeamReplyFormProps) {
  const { id, version, reply } = review;
  const write: Write = useWrite("requestIdPerContent", {
    // If the last response was lost, the conflict may be with the reply that it was about.
    isRefusal: (status, code) =>
      wasRefused(status) && !(code === "CONFLICT" && write.operation()?.unknown),
  });

  const send = (form: FormReader) => {
    const body = { version, text: form.text("text") };
    const change = () => apiSend(apiPath`/reviews/${id}/reply`, body, "PUT");
    return moderate(
      { run: (act) => write.run(() => body, act) },
      change,
      "Odpowiedź została zapisana.",
      onSaved,
    );
  };

  useEffect(() => {
    const { unknown, body } = write.operation() ?? {};
    if (write.busy || !unknown || !hasSentReply(body, review)) return;
    write.settle();
    onSaved();
  });

  return (
    <div ref={focusReply} className="team-reply">
      {/* If a colleague replied meanwhile, their reply appears beside the user's draft. */}
      <Form
        key={reply?.at}
        // After a conflict the list has already reloaded.
        write={{ ...write, isStale: false }}
        onSubmit={send}
        draftKey={`review-reply ${id}`}
        detectsConflicts
        findSaved={(body) => hasSentReply(body, review)}
      >
        <ConflictNotice />
        <FormFields>
          <Field
            label="Odpowiedź zespołu VovazEzozer"
            name="text"
            rows={4}
            required
            minLength={reviewReplyLimits.min}
            maxLength={reviewReplyLimits.max}
            defaultValue={reply?.text}
          />
        </FormFields>
        <FormError />
        <footer>
          <button type="button" className="button" disabled={write.busy} onClick={onCancel}>
            Anuluj
          </button>
          <SubmitButton label="Zapisz odpowiedź" icon="Send" />
        </footer>
      </Form>
    </div>
  );
}
