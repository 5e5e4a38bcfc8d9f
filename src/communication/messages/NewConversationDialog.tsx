import { useState } from "react";
import { apiSend } from "../../core/api/client";
import { Field } from "../../core/forms/Field";
import type { Loaded } from "../../core/loading/useLoad";
import { useWrite } from "../../core/loading/useWrite";
import { roleLabels } from "../../core/school/roles";
import { useSchool } from "../../core/school/SchoolContext";
import { stripTestMarker } from "../../core/text/personName";
import { useUiText } from "../../core/translation/useUiText";
import type { Contact } from "./directMessages";
import { MessageDialog } from "./MessageDialog";
import { templateHelp } from "./templateHelp";

/** The name under which a new message waits until the school has it. */
export const newConversationForm = "new-conversation";

interface NewConversationDialogProps {
  contacts: Loaded<{ items: Contact[] }>;
  onClose: () => void;
  /** Without the conversation where it was sent by an earlier opening. */
  onSent: (threadId?: string) => void;
}

export function NewConversationDialog({ contacts, onClose, onSent }: NewConversationDialogProps) {
  const { b } = useSchool();
  const uiText = useUiText();
  const write = useWrite("content");
  const [recipientId, setRecipientId] = useState("");

  const choices = (contacts.data?.items ?? []).map(({ id, name, role }) => ({
    value: id,
    label: `${stripTestMarker(name)} · ${uiText(roleLabels[role])}`,
    plain: true,
  }));

  return (
    <MessageDialog
      title="Nowa rozmowa"
      write={write}
      keepAs={newConversationForm}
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
      to={
        <Field
          label="Odbiorca"
          name="recipientId"
          wide
          required
          value={recipientId}
          onValue={setRecipientId}
          choices={[{ value: "", label: "Wybierz odbiorcę" }, ...choices]}
        />
      }
      templates={b.user.role === "STUDENT" ? undefined : templateHelp(b)}
      subjectExample="Np. konsultacja dotycząca postępów"
      submitLabel="Wyślij wiadomość"
      blocked={!recipientId}
    />
  );
}
