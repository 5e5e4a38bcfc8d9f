import { useEffect, useRef } from "react";
import { useLocation, useNavigate } from "react-router";
import { leaveInForm } from "../../core/forms/keptInput";
import { useSchool } from "../../core/school/SchoolContext";
import { type MessageDraft, parseMessageDraft } from "./messageDraft";
import { newConversationForm } from "./NewConversationDialog";
import { soughtRecipient } from "./writeTo";

/**
 * Calls `open` with the form that another screen wants: for a message that it has prepared, or for
 * whomever it names. `formOf` names the form for which a draft is meant.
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
    const { formOf, open } = latest.current;
    const draft = parseMessageDraft(state);
    const sought = soughtRecipient(state);
    if (draft) {
      const form = formOf(draft);
      const { subject, body } = draft;
      // A ready-made message that was used before has nothing to do with this text.
      leaveInForm(userId, form, { subject, body, template: "null" });
      open(form);
    } else if (sought) {
      // What was typed for somebody else waits here still, and must not go to them unnoticed.
      leaveInForm(userId, newConversationForm, { recipientId: "" });
      open(newConversationForm, sought);
    } else return;
    // Going back or loading the page anew must not bring it again.
    navigate({ search }, { replace: true, state: null });
  }, [state, search, navigate, userId]);
}
