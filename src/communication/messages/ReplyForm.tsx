import { useId, useRef, useState } from "react";
import { apiSend } from "../../core/api/client";
import { Form } from "../../core/forms/Form";
import { SubmitButton } from "../../core/forms/SubmitButton";
import type { Write } from "../../core/loading/useWrite";
import { useSchool } from "../../core/school/SchoolContext";
import { formatNumber } from "../../core/text/formatNumber";
import { useUiWord } from "../../core/translation/useUiWord";
import { type DirectMessage, messageBodyLimit } from "./directMessages";
import { hasReply, isReply, otherParty } from "./threadPage";
import "./ReplyForm.css";

/** The key under which an unsent reply is stored. */
export const replyDraftKey = (threadId: string) => `reply ${threadId}`;

interface ReplyFormProps {
  threadId: string;
  messages: readonly DirectMessage[];
  /** The message that the user replies to. */
  latest: DirectMessage;
  /** `Conversation` shows its error. */
  write: Write;
  onSent: () => void;
}

export function ReplyForm({ threadId, messages, latest, write, onSent }: ReplyFormProps) {
  const { user } = useSchool().b;
  const id = useId();
  // "Odpowiedź" means both "answer" and "reply". Here it must be "reply" in English.
  const label = useUiWord("Twoja odpowiedź", "Twoja odpowiedź na wiadomość");
  const field = useRef<HTMLTextAreaElement>(null);
  const [text, setText] = useState("");
  /** The ID of the message that the last sent reply was for. */
  const lastReplyTo = useRef("");

  function finish() {
    setText("");
    onSent();
  }

  async function send() {
    const body = text.trim();
    if (!body) return;
    // The button is about to be disabled and would lose focus.
    if (document.activeElement instanceof HTMLButtonElement) field.current?.focus();
    const { id: replyTo, subject } = latest;
    const recipientId = otherParty(latest, user.id).id;
    const sent = await write.run(
      () => ({ recipientId, subject, body, replyTo }),
      (message) => apiSend("/messages", message),
    );
    if (!sent) return;
    lastReplyTo.current = replyTo;
    finish();
  }

  function isInConversation(sent: object): boolean {
    // An earlier reply to the same message may have had the same text.
    const isNew = isReply(sent) && sent.replyTo !== lastReplyTo.current;
    return isNew && hasReply(messages, sent, user.id);
  }

  return (
    <Form
      write={write}
      onSubmit={send}
      draftKey={replyDraftKey(threadId)}
      closesSilently
      findSaved={isInConversation}
      onEarlierWriteDone={finish}
      onFoundSaved={finish}
    >
      <fieldset className="reply">
        <label htmlFor={id}>{label}</label>
        <span className="muted">
          {`${formatNumber(text.length, 0)} / 12 000 · Ctrl+Enter wysyła`}
        </span>
        <textarea
          ref={field}
          id={id}
          name="body"
          rows={1}
          maxLength={messageBodyLimit}
          placeholder="Napisz odpowiedź…"
          value={text}
          // `readOnly` keeps focus. With `disabled`, a phone would close its keyboard and open it
          // again after each reply.
          readOnly={write.busy}
          onChange={(event) => setText(event.target.value)}
        />
        <SubmitButton
          label="Wyślij odpowiedź"
          icon="Send"
          busyLabel="Wysyłanie…"
          blocked={!text.trim()}
          keepsFocus
        />
      </fieldset>
    </Form>
  );
}
