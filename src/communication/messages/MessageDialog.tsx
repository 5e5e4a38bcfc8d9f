import { Form } from "../../core/forms/Form";
import type { DraftOptions } from "../../core/forms/keptInput";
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
  /** Looks for the message on the server, after a lost response. */
  findSaved?: DraftOptions["findSaved"];
  onClose: () => void;
  /**
   * Called once the message turns out to be sent: the response was lost, or the user left the page
   * during sending and opened the dialog again.
   */
  onFoundSent: () => void;
  onSubmit: (message: { subject: string; body: string }) => void;
}

/** The dialog for a new message. */
export function MessageDialog(props: MessageDialogProps) {
  const { title, write, draftKey, closesSilently, findSaved, ...others } = props;
  const { onClose, onFoundSent, onSubmit, ...content } = others;
  return (
    <Modal title={title} onClose={() => write.busy || onClose()}>
      <Form
        write={write}
        draftKey={draftKey}
        closesSilently={closesSilently}
        findSaved={findSaved}
        onEarlierWriteDone={onFoundSent}
        onFoundSaved={onFoundSent}
        onSubmit={(form) =>
          onSubmit({ subject: form.text("subject").trim(), body: form.text("body").trim() })
        }
      >
        <MessageDialogContent {...content} />
      </Form>
    </Modal>
  );
}
