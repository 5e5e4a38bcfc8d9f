import { useState } from "react";
import type { InboxRow, LeadDetail } from "../../business/lead";
import { apiPath } from "../../core/api/apiPath";
import { withDefaults } from "../../core/api/withDefaults";
import { EmptyState } from "../../core/kit/EmptyState";
import { ErrorNotice } from "../../core/kit/ErrorNotice";
import { Icon } from "../../core/kit/Icon";
import { LoadedList } from "../../core/lists/LoadedList";
import { useAction } from "../../core/loading/useAction";
import { useLoad } from "../../core/loading/useLoad";
import { useWrite } from "../../core/loading/useWrite";
import { InboxTable } from "./InboxTable";
import { LeadCase } from "./LeadCase";
import "./ContactInboxPanel.css";

/** Messages from the contact form. `live` is true only for the platform's owner. */
export function ContactInboxPanel({ live }: { live: boolean }) {
  if (live) return <ContactInbox />;
  return (
    <section className="card contact-closed">
      <h2>Obsługa kontaktów</h2>
      <p>
        Publiczne zgłoszenia są dostępne wyłącznie właścicielowi. Izolowany administrator TEST nie
        ma dostępu do danych osób kontaktujących się z firmą.
      </p>
    </section>
  );
}

const addInboxDefaults = (response: { items: InboxRow[] }) =>
  withDefaults<{ items: InboxRow[] }>({ items: [{ name: "", email: "" }] }, response);

const addDetailDefaults = (response: LeadDetail) =>
  withDefaults<LeadDetail>(
    { lead: { name: "", message: "" }, replies: [{ message: "" }] },
    response,
  );

/**
 * Only these statuses mean that the reply was not stored; after any other failure it may have been.
 */
const isRefusal = (status: number) => status === 400 || status === 422;

function ContactInbox() {
  const inbox = useLoad<{ items: InboxRow[] }>("/contact", {
    addDefaults: addInboxDefaults,
    onFailure: "keep",
  });
  const [caseId, setCaseId] = useState<string>();
  const shownCase = useLoad<LeadDetail>(caseId && apiPath`/contact/${caseId}`, {
    addDefaults: addDetailDefaults,
    onFailure: "keep",
    keepLast: true,
    // A case that failed to load must not replace the open one once the network is back.
    holdReloads: true,
  });
  const reply = useWrite("lockUntilKnown", { isRefusal });
  const change = useAction();
  const [outcome, setOutcome] = useState("");
  const detail = shownCase.data;
  const openId = shownCase.busy ? caseId : detail?.lead.id;
  const isLocked = reply.busy || reply.pending || change.busy;

  const load = (id: string) => {
    if (id === caseId) return shownCase.reload();
    setCaseId(id);
    return undefined;
  };

  function open(id: string) {
    if (isLocked) return;
    reply.showError("");
    change.showError("");
    setOutcome("");
    void load(id);
  }

  return (
    <div className="contact-inbox">
      <section className="card inbox">
        <header>
          <h2>Kontakt i odpowiedzi</h2>
          <p className="muted">
            Odpowiedź trafia do trwałej kolejki SMTP. Dane z formularza nie zmieniają adresu nadawcy
            skonfigurowanego przez właściciela.
          </p>
          <ErrorNotice error={change.error || shownCase.error} />
          <button
            type="button"
            className="button text"
            disabled={reply.busy || change.busy}
            onClick={() => {
              void inbox.reload();
              // The server rejects changes to a case that is out of date.
              if (openId && !reply.pending) void load(openId);
            }}
          >
            <Icon name="RefreshCw" size={18} />
            Odśwież zgłoszenia
          </button>
        </header>
        <LoadedList
          from={inbox}
          items={inbox.data?.items ?? []}
          empty="Nikt jeszcze nie napisał"
          emptyText="Zgłoszenia z formularza kontaktowego pojawią się w tym miejscu."
        >
          {(items) => (
            <InboxTable items={items} openId={openId} isLocked={isLocked} onOpen={open} />
          )}
        </LoadedList>
      </section>
      {detail ? (
        <LeadCase
          key={detail.lead.id}
          detail={detail}
          // Text typed now must not be sent to the person whose case opens next.
          isLeaving={shownCase.busy && detail.lead.id !== caseId}
          reply={reply}
          change={change}
          outcome={outcome}
          onOutcome={setOutcome}
          onChanged={async () => {
            await Promise.all([load(detail.lead.id), inbox.reload()]);
          }}
        />
      ) : (
        inbox.data?.items.length !== 0 && (
          <div className="card no-case">
            <EmptyState
              icon="Mail"
              title="Wybierz zgłoszenie"
              text="Tu przeczytasz całą wiadomość i odpiszesz."
            />
          </div>
        )
      )}
    </div>
  );
}
