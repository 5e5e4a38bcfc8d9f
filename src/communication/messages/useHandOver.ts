import { useEffect, useRef } from "react";
import { useLocation, useNavigate } from "react-router";
import { hasKeptInput, leaveInForm, waitingForms } from "../../core/forms/keptInput";
import { useSchool } from "../../core/school/SchoolContext";
import { groupMessageForm } from "./GroupMessageDialog";
import { type MessageDraft, parseMessageDraft } from "./messageDraft";
import { newConversationForm } from "./NewConversationDialog";
import { soughtRecipient } from "./writeTo";

/**
 * Calls `open` with the form that another screen has requested, for a prepared message or for a
 * named person. `formOf` returns the form for a draft.
 */
export function useHandOver(
  formOf: (draft: MessageDraft) => string,
  open: (form: string, sought?: string) => void,
): void {
  const userId = useSchool().b.user.id;
  const { state, search } = useLocation();
  const navigate = useNavigate();
  const latest = useRef({ formOf, open });
  latest.current = { formOf, open };

  useEffect(() => {
    const interrupted = interruptedForm(userId);
    if (interrupted) latest.current.open(interrupted);
  }, [userId]);

  useEffect(() => {
    const { formOf, open } = latest.current;
    const draft = parseMessageDraft(state);
    const sought = soughtRecipient(state);
    if (!draft && !sought) return;
    const usual = draft ? formOf(draft) : newConversationForm;
    // If there is already an unsent message, keep it and use a separate form for the new one.
    const form = hasKeptInput(userId, usual) ? `${usual} ${crypto.randomUUID()}` : usual;
    if (draft) leaveInForm(userId, form, { subject: draft.subject, body: draft.body });
    open(form, sought);
    // Removes the state, so that going back or reloading does not open the message again.
    navigate({ search }, { replace: true, state: null });
  }, [state, search, navigate, userId]);
}

/** A message from another screen that was interrupted by a reload or the end of the session. */
const interruptedForm = (userId: string): string | undefined =>
  [newConversationForm, groupMessageForm]
    .flatMap((of) => waitingForms.read(userId, of).map(({ id }) => `${of} ${id}`))
    .at(-1);
