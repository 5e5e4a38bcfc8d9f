import { Form } from "../../core/forms/Form";
import { Modal } from "../../core/kit/Modal";
import type { Write } from "../../core/loading/useWrite";
import { Letter, type LetterProps } from "./Letter";
import "./MessageDialog.css";

interface MessageDialogProps extends LetterProps {
  title: string;
  write: Write;
  /** The name under which the text waits until the school has it. */
  keepAs: string;
  /** Only the button's own form is opened again at any time, so closing any other one asks. */
  waits: boolean;
  onClose: () => void;
  /** It was sent before the screen was left, and the school has it now. */
  onArrived: () => void;
  onSubmit: (letter: { subject: string; body: string }) => void;
}

/** A new message: to whom it goes, a ready-made text where one helps, and the letter itself. */
export function MessageDialog(props: MessageDialogProps) {
  const { title, write, keepAs, waits, onClose, onArrived, onSubmit, ...letter } = props;
  return (
    <Modal title={title} onClose={() => write.busy || onClose()}>
      <Form
        write={write}
        keepAs={keepAs}
        waits={waits}
        onArrived={onArrived}
        onSubmit={(form) =>
          onSubmit({ subject: form.text("subject").trim(), body: form.text("body").trim() })
        }
      >
        <Letter {...letter} />
      </Form>
    </Modal>
  );
}
