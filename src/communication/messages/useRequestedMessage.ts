import { useEffect, useEffectEvent } from "react";
import { useLocation, useNavigate } from "react-router";
import { hasKeptInput, prefillForm, unsentForms } from "../../core/forms/keptInput";
import { useSchool } from "../../core/school/SchoolContext";
import { groupMessageDraftKey } from "./GroupMessageDialog";
import { type MessageDraft, parseMessageDraft } from "./messageDraft";
import { newConversationDraftKey } from "./NewConversationDialog";

/**
 * Opens the message form that another screen has requested, with its prepared message. After a
 * reload, it opens that form again. `draftKeyFor` returns the key under which the form stores the
 * message.
 */
export function useRequestedMessage(
  draftKeyFor: (draft: MessageDraft) => string,
  open: (draftKey: string) => void,
): void {
  const userId = useSchool().b.user.id;
  const { state, search } = useLocation();
  const navigate = useNavigate();
  const chooseKey = useEffectEvent(draftKeyFor);
  const openForm = useEffectEvent(open);

  useEffect(() => {
    const interrupted = interruptedDraftKey(userId);
    if (interrupted) openForm(interrupted);
  }, [userId]);

  useEffect(() => {
    const draft = parseMessageDraft(state);
    if (!draft) return;
    const defaultKey = chooseKey(draft);
    // If there is already an unsent message, keep it and use a separate form for the new one.
    const draftKey = hasKeptInput(userId, defaultKey)
      ? `${defaultKey} ${crypto.randomUUID()}`
      : defaultKey;
    prefillForm(userId, draftKey, { subject: draft.subject, body: draft.body });
    openForm(draftKey);
    // Removes the state, so that going back or reloading does not open the message again.
    navigate({ search }, { replace: true, state: null });
  }, [state, search, navigate, userId]);
}

/**
 * The key of an unsent message from another screen, if a reload or the end of the session has
 * closed its form.
 */
const interruptedDraftKey = (userId: string): string | undefined =>
  [newConversationDraftKey, groupMessageDraftKey]
    .flatMap((key) => unsentForms.read(userId, key).map(({ id }) => `${key} ${id}`))
    .at(-1);
