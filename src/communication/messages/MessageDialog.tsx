import { Form } from "../../core/forms/Form";
import { Modal } from "../../core/kit/Modal";
import type { Write } from "../../core/loading/useWrite";
import { MessageDialogContent, type MessageDialogContentProps } from "./MessageDialogContent";
import "./MessageDialog.css";

interface MessageDialogProps extends MessageDialogContentProps {
  title: string;
  write: Write;
  /** The key under which the unsent text is stored. */
  draftKey: string;
  /**
   * Whether the dialog closes without a question if there is unsent text. Only possible if the user
   * can open the same text again with a button of the page.
   */
  closesSilently: boolean;
  onClose: () => void;
  /**
   * Called once the message is sent, if the user left the page during sending and opened the dialog
   * again.
   */
  onFoundSaved: () => void;
  onSubmit: (message: { subject: string; body: string }) => void;
}

/** The dialog for a new message. */
export function MessageDialog(props: MessageDialogProps) {
  const { title, write, draftKey, closesSilently, onClose, onFoundSaved, onSubmit, ...content } =
    props;
  return (
    <Modal title={title} onClose={() => write.busy || onClose()}>
      <Form
        write={write}
        draftKey={draftKey}
        closesSilently={closesSilently}
        onFoundSaved={onFoundSaved}
        onSubmit={(form) =>
          onSubmit({ subject: form.text("subject").trim(), body: form.text("body").trim() })
        }
      >
        <MessageDialogContent {...content} />
      </Form>
    </Modal>
  );
}
