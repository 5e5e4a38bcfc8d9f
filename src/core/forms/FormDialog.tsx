import type { ReactNode } from "react";
import { Icon } from "../kit/Icon";
import { Modal } from "../kit/Modal";
import { Form } from "./Form";
import type { FormWrite } from "./FormContext";
import { FormError } from "./FormError";
import type { FormReader } from "./formReader";
import { SubmitButton } from "./SubmitButton";

interface FormDialogProps {
  title: string;
  write: FormWrite;
  onSubmit: (form: FormReader) => void;
  onClose: () => void;
  submit: React.ComponentProps<typeof SubmitButton>;
  /** Needed with the policy `held`: the words for a write whose outcome is unknown. */
  unknown?: UnknownOutcome;
  wide?: boolean;
  /** Without "Anuluj" beside the submit button. */
  noCancel?: boolean;
  children: ReactNode;
}

export interface UnknownOutcome {
  title?: string;
  text: string;
  /** The button that leaves the dialog all the same. */
  leave: string;
  /** Answers every other wish to close. */
  refusal: string;
}

/** A dialog with one form: it stays open until its write is done, and keeps what was typed. */
export function FormDialog(props: FormDialogProps) {
  const { title, write, onSubmit, onClose, submit, unknown, wide, noCancel, children } = props;

  function close() {
    if (write.busy) return;
    if (write.pending && unknown) write.showError(unknown.refusal);
    else onClose();
  }

  return (
    <Modal title={title} onClose={close} wide={wide}>
      <Form write={write} onSubmit={onSubmit}>
        <div className="modal-body">
          {children}
          {unknown && write.pending && !write.busy && (
            <div className="note">
              <Icon name="RefreshCw" />
              <div>
                {unknown.title && <b>{unknown.title}</b>}
                <p>{unknown.text}</p>
                <button type="button" className="button text" onClick={onClose}>
                  {unknown.leave}
                </button>
              </div>
            </div>
          )}
          <FormError />
        </div>
        <footer className="modal-foot">
          {!noCancel && (
            <button type="button" className="button" onClick={close} disabled={write.busy}>
              Anuluj
            </button>
          )}
          <SubmitButton {...submit} />
        </footer>
      </Form>
    </Modal>
  );
}
