import { useState } from "react";
import { apiSend } from "../../core/api/client";
import type { Loaded } from "../../core/loading/useLoad";
import { useWrite } from "../../core/loading/useWrite";
import { useSchool } from "../../core/school/SchoolContext";
import type { Contact } from "./directMessages";
import { MessageDialog } from "./MessageDialog";
import { RecipientField } from "./RecipientField";
import { templateHelp } from "./templateHelp";

/** The name under which a new message waits until the school has it. */
export const newConversationForm = "new-conversation";

interface NewConversationDialogProps {
  /** The name of this message's form: the usual one, or that of a message from another screen. */
  form: string;
  contacts: Loaded<{ items: Contact[] }>;
  /** What the search for the recipient starts with. */
  sought: string;
  onClose: () => void;
  /** Without the conversation where it was sent by an earlier opening. */
  onSent: (threadId?: string) => void;
}

export function NewConversationDialog(props: NewConversationDialogProps) {
  const { form, contacts, sought, onClose, onSent } = props;
  const { b } = useSchool();
  const write = useWrite("content");
  const [recipientId, setRecipientId] = useState("");

  /** Who was chosen earlier may be no contact any more. */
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
