import { useEffect, useRef } from "react";
import { useLocation, useNavigate } from "react-router";
import { hasKeptInput, leaveInForm, waitingForms } from "../../core/forms/keptInput";
import { useSchool } from "../../core/school/SchoolContext";
import { groupMessageForm } from "./GroupMessageDialog";
import { type MessageDraft, parseMessageDraft } from "./messageDraft";
import { newConversationForm } from "./NewConversationDialog";
import { soughtRecipient } from "./writeTo";

/**
 * Calls `open` with the form that another screen wants: for a message that it has prepared, or for
 * the person it names. `formOf` names the form for which a draft is meant.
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
    // The message that waits there has its own recipient and text, and is not finished yet.
    const form = hasKeptInput(userId, usual) ? `${usual} ${crypto.randomUUID()}` : usual;
    if (draft) leaveInForm(userId, form, { subject: draft.subject, body: draft.body });
    open(form, sought);
    // Going back or loading the page anew must not bring it again.
    navigate({ search }, { replace: true, state: null });
  }, [state, search, navigate, userId]);
}

/** A message of another screen that a reload or the end of a sign-in has interrupted. */
const interruptedForm = (userId: string): string | undefined =>
  [newConversationForm, groupMessageForm]
    .flatMap((of) => waitingForms.read(userId, of).map(({ id }) => `${of} ${id}`))
    .at(-1);
