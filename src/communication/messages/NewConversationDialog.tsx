import { useState } from "react";
import { apiSend } from "../../core/api/client";
import type { Loaded } from "../../core/loading/useLoad";
import { useWrite } from "../../core/loading/useWrite";
import { useSchool } from "../../core/school/SchoolContext";
import type { Contact } from "./directMessages";
import { MessageDialog } from "./MessageDialog";
import { RecipientField } from "./RecipientField";
import { templatePickerData } from "./templatePickerData";

/** The name under which an unsent new message is stored. */
export const newConversationFormKey = "new-conversation";

interface NewConversationDialogProps {
  /**
   * The name under which this message is stored: the usual one, or a separate one for a message
   * from another screen.
   */
  formKey: string;
  contacts: Loaded<{ items: Contact[] }>;
  /** The recipient whom another screen has named; empty if there is none. */
  recipientName: string;
  onClose: () => void;
  /** Without `threadId` if the message had been sent before the dialog was opened again. */
  onSent: (threadId?: string) => void;
}

export function NewConversationDialog(props: NewConversationDialogProps) {
  const { formKey, contacts, recipientName, onClose, onSent } = props;
  const { b } = useSchool();
  const write = useWrite("content");
  const [recipientId, setRecipientId] = useState("");

  /** The stored recipient may no longer be a contact. */
  const isContact = contacts.data?.items.some(({ id }) => id === recipientId) ?? false;

  return (
    <MessageDialog
      title="Nowa rozmowa"
      write={write}
      draftKey={formKey}
      closesSilently={formKey === newConversationFormKey}
      onClose={onClose}
      onArrived={onSent}
      onSubmit={async (message) => {
        const sent = await write.run(
          () => ({ recipientId, ...message }),
          (body) => apiSend<{ threadId: string }>("/messages", body),
        );
        if (sent) onSent(sent.result.threadId);
      }}
      error={contacts.error}
      intro="Wybierz osobę, z którą możesz kontaktować się w swojej szkole."
      to={
        <RecipientField
          contacts={contacts}
          initialSearch={recipientName}
          value={recipientId}
          onValue={setRecipientId}
        />
      }
      templates={b.user.role === "STUDENT" ? undefined : templatePickerData(b)}
      subjectExample="Np. konsultacja dotycząca postępów"
      submitLabel="Wyślij wiadomość"
      blocked={!isContact}
    />
  );
}
