import { useEffect, useId, useRef, useState } from "react";
import { apiSend } from "../../core/api/client";
import { Form } from "../../core/forms/Form";
import { SubmitButton } from "../../core/forms/SubmitButton";
import type { Write } from "../../core/loading/useWrite";
import { useSchool } from "../../core/school/SchoolContext";
import { formatNumber } from "../../core/text/formatNumber";
import { type DirectMessage, messageBodyLimit } from "./directMessages";
import { hasReply, isReply, otherParty } from "./threadPage";
import "./ReplyForm.css";

/** The name under which a reply waits until the school has it. */
export const replyForm = (threadId: string) => `reply ${threadId}`;

interface ReplyFormProps {
  threadId: string;
  messages: readonly DirectMessage[];
  /** The message that is answered. */
  latest: DirectMessage;
  /** Its error stands above the conversation. */
  write: Write;
  onSent: () => void;
}

export function ReplyForm({ threadId, messages, latest, write, onSent }: ReplyFormProps) {
  const { user } = useSchool().b;
  const id = useId();
  const field = useRef<HTMLTextAreaElement>(null);
  const [text, setText] = useState("");
  /** What the last reply that surely arrived was an answer to. */
  const answered = useRef("");

  function finish(replyTo: string) {
    answered.current = replyTo;
    setText("");
    onSent();
  }

  async function send() {
    const body = text.trim();
    if (!body) return;
    // The button locks, and the keyboard with it.
    if (document.activeElement instanceof HTMLButtonElement) field.current?.focus();
    const { id: replyTo, subject } = latest;
    const recipientId = otherParty(latest, user.id).id;
    const sent = await write.run(
      () => ({ recipientId, subject, body, replyTo }),
      (message) => apiSend("/messages", message),
    );
    if (sent) finish(replyTo);
  }

  // The answer was lost, and the conversation has brought the reply all the same.
  useEffect(() => {
    const { unknown, body } = write.operation() ?? {};
    if (write.busy || !unknown || !isReply(body)) return;
    // The same words may have answered the same message before.
    if (body.replyTo === answered.current || !hasReply(messages, body, user.id)) return;
    write.settle();
    finish(body.replyTo);
  });

  return (
    <Form
      write={write}
      onSubmit={send}
      keepAs={replyForm(threadId)}
      waits
      onArrived={() => {
        setText("");
        onSent();
      }}
    >
      <fieldset className="reply">
        <label htmlFor={id}>Twoja odpowiedź</label>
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
          // Locked without losing the keyboard, which a phone would close and open with each reply.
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
