/*
 * Lets a user report one sponsored item by choosing a reason, then replaces the form with a
 * confirmation in the same modal. `SponsorSpotlight` mounts it with the reported item and counts
 * that as being busy, so the rotation stands still until `onClose`.
 */
import { useState } from "react";
import { apiPath } from "../../core/api/apiPath";
import { apiSend } from "../../core/api/client";
import { Field } from "../../core/forms/Field";
import { Form } from "../../core/forms/Form";
import { FormError } from "../../core/forms/FormError";
import { FormFields } from "../../core/forms/FormFields";
import type { FormReader } from "../../core/forms/formReader";
import { choicesFrom } from "../../core/forms/Options";
import { SubmitButton } from "../../core/forms/SubmitButton";
import { focusOnMount } from "../../core/kit/focusOnMount";
import { Modal } from "../../core/kit/Modal";
import { useAction } from "../../core/loading/useAction";
import { type SponsoredItem, sponsorReportReasons } from "./sponsoredItem";

interface SponsorReportDialogProps {
  item: SponsoredItem;
  onClose: () => void;
}

/** Reports a problem with a sponsored material to the platform's operators. */
export function SponsorReportDialog({ item, onClose }: SponsorReportDialogProps) {
  // The version is sent along with the reason, so the report points at the content the user saw
  // even if the campaign is edited before an operator reads it.
  const { id, version, title } = item;
  const write = useAction();
  // Nothing sets this back to false: another report needs the dialog to be mounted again.
  const [isSent, setSent] = useState(false);

  async function send(form: FormReader) {
    const body = { version, category: form.text("category") };
    // The confirmation appears only if `run` reports success. Otherwise the form stays in place
    // with the chosen reason, and the user can send it again.
    if (await write.run(() => apiSend(apiPath`/sponsors/${id}/report`, body))) setSent(true);
  }

  const about = <b translate="no">{title}</b>;
  // Sending removes the form together with the button that had the focus. The confirmation
  // therefore takes the focus when it mounts, and `tabIndex={-1}` is what lets a paragraph receive
  // it from code.
  return (
    <Modal title="Zgłoś reklamę" brief onClose={onClose}>
      {isSent ? (
        <div className="modal-body">
          {about}
          <p ref={focusOnMount} role="status" tabIndex={-1}>
            Zgłoszenie trafiło do moderacji.
          </p>
        </div>
      ) : (
        <Form write={write} onSubmit={send} draftKey={`sponsor report ${id}`} closesSilently>
          <div className="modal-body">
            {about}
            <FormFields>
              <Field
                label="Powód"
                name="category"
                choices={choicesFrom(sponsorReportReasons)}
                wide
              />
            </FormFields>
            <FormError />
          </div>
          <footer className="modal-foot">
            <SubmitButton label="Wyślij zgłoszenie" icon="Send" busyLabel="Wysyłam…" />
          </footer>
        </Form>
      )}
    </Modal>
  );
}
