import { useEffect, useEffectEvent } from "react";
import { useLocation, useNavigate } from "react-router";
import { hasKeptInput, prefillForm, unsentForms } from "../../core/forms/keptInput";
import { useSchool } from "../../core/school/SchoolContext";
import { groupMessageFormKey } from "./GroupMessageDialog";
import { type MessageDraft, parseMessageDraft } from "./messageDraft";
import { newConversationFormKey } from "./NewConversationDialog";
import { requestedRecipient } from "./writeTo";

/**
 * Opens the message form that another screen has requested, with a prepared message or with the
 * recipient's name. After a reload, it opens that form again. `formKeyFor` returns the key of the
 * form for a draft.
 */
export function useRequestedMessage(
  formKeyFor: (draft: MessageDraft) => string,
  open: (formKey: string, recipientName?: string) => void,
): void {
  const userId = useSchool().b.user.id;
  const { state, search } = useLocation();
  const navigate = useNavigate();
  const chooseForm = useEffectEvent(formKeyFor);
  const openForm = useEffectEvent(open);

  useEffect(() => {
    const interrupted = interruptedFormKey(userId);
    if (interrupted) openForm(interrupted);
  }, [userId]);

  useEffect(() => {
    const draft = parseMessageDraft(state);
    const recipientName = requestedRecipient(state);
    if (!draft && !recipientName) return;
    const defaultKey = draft ? chooseForm(draft) : newConversationFormKey;
    // If there is already an unsent message, keep it and use a separate form for the new one.
    const formKey = hasKeptInput(userId, defaultKey)
      ? `${defaultKey} ${crypto.randomUUID()}`
      : defaultKey;
    if (draft) prefillForm(userId, formKey, { subject: draft.subject, body: draft.body });
    openForm(formKey, recipientName);
    // Removes the state, so that going back or reloading does not open the message again.
    navigate({ search }, { replace: true, state: null });
  }, [state, search, navigate, userId]);
}

/** The form of a message from another screen that was interrupted by a reload or the end of the session. */
const interruptedFormKey = (userId: string): string | undefined =>
  [newConversationFormKey, groupMessageFormKey]
    .flatMap((key) => unsentForms.read(userId, key).map(({ id }) => `${key} ${id}`))
    .at(-1);
