import { useEffect, useRef } from "react";
import type { LeadDetail, ReplyResponse } from "../../business/lead";
import { apiPath } from "../../core/api/apiPath";
import { apiSend } from "../../core/api/client";
import { scrollMotion } from "../../core/kit/scrollMotion";
import { useFocusAfterRemoval } from "../../core/lists/useFocusAfterRemoval";
import type { Action } from "../../core/loading/useAction";
import type { Write } from "../../core/loading/useWrite";
import { NoTranslate } from "../../core/translation/NoTranslate";
import { LeadReplyForm } from "./LeadReplyForm";
import "./LeadCase.css";

interface LeadCaseProps {
  detail: LeadDetail;
  /** Another case is loading and will replace this one. */
  isLeaving: boolean;
  reply: Write;
  change: Action;
  /** The result of the last reply. */
  outcome: string;
  onOutcome: (text: string) => void;
  onChanged: () => Promise<void>;
}

/** One person's request with all replies. */
export function LeadCase(props: LeadCaseProps) {
  const { detail, isLeaving, reply, change, outcome, onOutcome, onChanged } = props;
  const { id, reference, name, email, school, message, status, version } = detail.lead;
  const isClosed = status === "CLOSED";
  // Next to an error, the success message of an earlier reply would seem to be about this one.
  const visibleOutcome = reply.busy || reply.error ? "" : outcome;
  const card = useRef<HTMLElement>(null);
  useFocusAfterRemoval();

  // On a phone the case opens below the whole list, so scroll to it.
  useEffect(() => {
    const { top = 0 } = card.current?.getBoundingClientRect() ?? {};
    if (top > innerHeight * 0.66) card.current?.scrollIntoView({ behavior: scrollMotion() });
  }, []);

  async function toggleStatus() {
    const body = { version, status: isClosed ? "NEW" : "CLOSED" };
    const path = apiPath`/contact/${id}/status`;
    if (await change.run(() => apiSend(path, body, "PUT"))) await onChanged();
  }

  async function finishReply(response?: ReplyResponse) {
    if (response) onOutcome(outcomeOf(response));
    await onChanged();
  }

  return (
    <article ref={card} className="card lead-case" inert={isLeaving}>
      <h2 translate="no">{reference}</h2>
      <p className="lead-from">
        <NoTranslate>
          <b>{name}</b> · {email}
        </NoTranslate>{" "}
        · <span translate="no">{school}</span>
      </p>
      <p className="written request" translate="no">
        {message}
      </p>
      {detail.replies.map((one) => (
        <blockquote key={one.id} translate="no">
          <p className="written">{one.message}</p>
          <footer>{one.createdAt}</footer>
        </blockquote>
      ))}
      <div className="lead-end">
        <p className="muted">
          Retencja rozpoczyna się po zamknięciu sprawy. Otwarte zgłoszenia pozostają dostępne.
        </p>
        <button
          key={isClosed ? "reopen" : "close"}
          type="button"
          className="button"
          disabled={change.busy || reply.busy || reply.pending}
          onClick={toggleStatus}
        >
          {isClosed ? "Otwórz ponownie" : "Zamknij sprawę"}
        </button>
      </div>
      {!isClosed && <LeadReplyForm leadId={id} write={reply} onSent={finishReply} />}
      <p role="status" className={visibleOutcome && "success"}>
        {visibleOutcome}
      </p>
    </article>
  );
}

const outcomeOf = ({ delivery }: ReplyResponse) =>
  delivery === "WAITING_SMTP_CONFIGURATION"
    ? "Odpowiedź zapisana. Wysyłka oczekuje na konfigurację SMTP."
    : "Odpowiedź dodana do kolejki. Doręczenie wymaga potwierdzenia serwera poczty.";
