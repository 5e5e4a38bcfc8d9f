import type { ReactNode } from "react";
import { CancelButton } from "../kit/CancelButton";
import { Icon } from "../kit/Icon";
import { Modal } from "../kit/Modal";
import { NoClassNotice } from "../school/NoClassNotice";
import { ConflictNotice } from "./ConflictNotice";
import { Form } from "./Form";
import type { FormWrite } from "./FormContext";
import { FormError } from "./FormError";
import type { FormReader } from "./formReader";
import type { DraftOptions } from "./keptInput";
import { SubmitButton } from "./SubmitButton";
import { useIgnoreLateKeys } from "./useIgnoreLateKeys";

interface FormDialogProps extends DraftOptions {
  title: string;
  /** Don't translate the title: it is user text, or already translated. */
  plainTitle?: boolean;
  write: FormWrite;
  onSubmit: (form: FormReader) => void;
  onClose: () => void;
  submit: React.ComponentProps<typeof SubmitButton>;
  /**
   * The texts for a write whose outcome is unknown. Required with the `useWrite` policy
   * `lockUntilKnown`.
   */
  unknown?: UnknownOutcome;
  /**
   * Called when the user leaves to check the list while the outcome is unknown; by default the
   * dialog just closes.
   */
  onCheck?: () => void;
  wide?: boolean;
  /** Without fields: a short question. */
  brief?: boolean;
  /** A text before the error message if fields are marked as invalid. */
  markedFieldsHint?: string;
  /** Hides "Anuluj". */
  noCancel?: boolean;
  children: ReactNode;
}

export interface UnknownOutcome {
  title?: string;
  text: string;
  /** The label of the button that leaves the dialog anyway. */
  leave: string;
  /** The error if the user tries to close the dialog in any other way. */
  refusal: string;
}

/** A dialog with one form. The user can't close it during a write; unsent input is kept. */
export function FormDialog(props: FormDialogProps) {
  const { title, plainTitle, wide, brief, onClose, submit, unknown, ...rest } = props;
  const { onCheck = onClose, markedFieldsHint, noCancel, children, ...form } = rest;
  const { write } = form;

  useIgnoreLateKeys(write.busy);

  function close() {
    if (write.busy) return;
    if (write.pending && unknown) write.showError(unknown.refusal);
    else onClose();
  }

  return (
    <Modal title={title} plainTitle={plainTitle} onClose={close} wide={wide} brief={brief}>
      <Form onEarlierWriteDone={onClose} {...form}>
        <div className="modal-body">
          <ConflictNotice />
          {form.needsClass && <NoClassNotice error={form.needsClass} />}
          {children}
          {unknown && write.pending && !write.busy && (
            <div className="note">
              <Icon name="RefreshCw" />
              <div>
                {unknown.title && <b>{unknown.title}</b>}
                <p>{unknown.text}</p>
                <button type="button" className="button text" onClick={onCheck}>
                  {unknown.leave}
                </button>
              </div>
            </div>
          )}
          <FormError markedFieldsHint={markedFieldsHint} />
        </div>
        <footer className="modal-foot">
          {!noCancel && <CancelButton disabled={write.busy} />}
          <SubmitButton {...submit} />
        </footer>
      </Form>
    </Modal>
  );
}
