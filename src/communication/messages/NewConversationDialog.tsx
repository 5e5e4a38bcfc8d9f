import { useState } from "react";
import { apiSend } from "../../core/api/client";
import type { Loaded } from "../../core/loading/useLoad";
import { useWrite } from "../../core/loading/useWrite";
import { useSchool } from "../../core/school/SchoolContext";
import type { Contact } from "./directMessages";
import { MessageDialog } from "./MessageDialog";
import { RecipientField } from "./RecipientField";
import { templateHelp } from "./templateHelp";

/** The name under which an unsent new message is stored. */
export const newConversationForm = "new-conversation";

interface NewConversationDialogProps {
  /**
   * The name under which this message is stored: the usual one, or a separate one for a message
   * from another screen.
   */
  form: string;
  contacts: Loaded<{ items: Contact[] }>;
  /** The initial search text for the recipient. */
  sought: string;
  onClose: () => void;
  /** Without `threadId` if the message had been sent before the dialog was opened again. */
  onSent: (threadId?: string) => void;
}

export function NewConversationDialog(props: NewConversationDialogProps) {
  const { form, contacts, sought, onClose, onSent } = props;
  const { b } = useSchool();
  const write = useWrite("content");
  const [recipientId, setRecipientId] = useState("");

  /** The stored recipient may no longer be a contact. */
  const isContact = contacts.data?.items.some(({ id }) => id === recipientId) ?? false;

  return (
    <MessageDialog
      title="Nowa rozmowa"
      write={write}
      keepAs={form}
      waits={form === newConversationForm}
      onClose={onClose}
      onArrived={onSent}
      onSubmit={async (letter) => {
        const sent = await write.run(
          () => ({ recipientId, ...letter }),
          (body) => apiSend<{ threadId: string }>("/messages", body),
        );
        if (sent) onSent(sent.answer.threadId);
      }}
      error={contacts.error}
      intro="Wybierz osobę, z którą możesz kontaktować się w swojej szkole."
      to={<RecipientField {...{ contacts, sought }} value={recipientId} onValue={setRecipientId} />}
      templates={b.user.role === "STUDENT" ? undefined : templateHelp(b)}
      subjectExample="Np. konsultacja dotycząca postępów"
      submitLabel="Wyślij wiadomość"
      blocked={!isContact}
    />
  );
}
