import { useState } from "react";
import { apiSend } from "../../core/api/client";
import type { Loaded } from "../../core/loading/useLoad";
import { useWrite } from "../../core/loading/useWrite";
import { useSchool } from "../../core/school/SchoolContext";
import type { Contact, ThreadSummary } from "./directMessages";
import { MessageDialog } from "./MessageDialog";
import { RecipientField } from "./RecipientField";
import { templatePickerData } from "./templatePickerData";
import { threadsEndingWith } from "./threadPage";

/** The key under which an unsent new message is stored. */
export const newConversationDraftKey = "new-conversation";

interface NewConversationDialogProps {
  /**
   * `newConversationDraftKey`, or a separate key if another screen has opened the dialog while
   * there was already an unsent message.
   */
  draftKey: string;
  contacts: Loaded<{ items: Contact[] }>;
  /** The newest conversations; undefined until they have loaded. */
  threads: readonly ThreadSummary[] | undefined;
  onClose: () => void;
  /** Called without `threadId` if the message turns out to have been sent earlier. */
  onSent: (threadId?: string) => void;
}

export function NewConversationDialog(props: NewConversationDialogProps) {
  const { draftKey, contacts, threads, onClose, onSent } = props;
  const { b } = useSchool();
  const write = useWrite("requestIdPerContent");
  const [recipientId, setRecipientId] = useState("");

  /** An unsent message may have a recipient who is no longer a contact. */
  const isContact = contacts.data?.items.some(({ id }) => id === recipientId) ?? false;

  return (
    <MessageDialog
      title="Nowa rozmowa"
      write={write}
      draftKey={draftKey}
      closesSilently={draftKey === newConversationDraftKey}
      findSaved={(sent) => threads && threadsEndingWith(sent, threads, b.user.id)}
      onClose={onClose}
      onFoundSent={onSent}
      onSubmit={async (message) => {
        const sent = await write.run(
          () => ({ recipientId, ...message }),
          (body) => apiSend<{ threadId: string }>("/messages", body),
        );
        if (sent) onSent(sent.result.threadId);
      }}
      error={contacts.error}
      intro="Wybierz osobę, z którą możesz kontaktować się w swojej szkole."
      to={<RecipientField contacts={contacts} value={recipientId} onValue={setRecipientId} />}
      templates={b.user.role === "STUDENT" ? undefined : templatePickerData(b)}
      subjectExample="Np. konsultacja dotycząca postępów"
      submitLabel="Wyślij wiadomość"
      blocked={!isContact}
    />
  );
}
