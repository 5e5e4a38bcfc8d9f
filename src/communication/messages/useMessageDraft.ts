import { useEffect, useRef } from "react";
import { useLocation, useNavigate } from "react-router";
import { leaveInForm } from "../../core/forms/keptInput";
import { useSchool } from "../../core/school/SchoolContext";
import { type MessageDraft, parseMessageDraft } from "./messageDraft";

/**
 * Fills a form with the message that another screen has handed over, and then calls `open`.
 * `formOf` names the form for which a draft is meant.
 */
export function useMessageDraft(
  formOf: (draft: MessageDraft) => string,
  open: (form: string) => void,
): void {
  const userId = useSchool().b.user.id;
  const { state, search } = useLocation();
  const navigate = useNavigate();
  const latest = useRef({ formOf, open });
  latest.current = { formOf, open };

  useEffect(() => {
    const draft = parseMessageDraft(state);
    if (!draft) return;
    const form = latest.current.formOf(draft);
    const { subject, body } = draft;
    // A ready-made message that was used before has nothing to do with this text.
    leaveInForm(userId, form, { subject, body, template: "null" });
    latest.current.open(form);
    // Going back or loading the page anew must not bring the draft again.
    navigate({ search }, { replace: true, state: null });
  }, [state, search, navigate, userId]);
}
