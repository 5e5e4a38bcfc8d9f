import { useState } from "react";
import { apiPath } from "../../core/api/apiPath";
import { Avatar } from "../../core/kit/Avatar";
import { LoadedPart } from "../../core/lists/LoadedPart";
import { awaitedText } from "../../core/loading/awaitedText";
import { useLoad } from "../../core/loading/useLoad";
import { roleLabels } from "../../core/school/roles";
import { ownEntry } from "../../core/text/ownEntry";
import { stripTestMarker } from "../../core/text/personName";
import { plural } from "../../core/text/plural";
import { formatShortTimestamp } from "../../core/time/dates";
import { useUiWord } from "../../core/translation/useUiWord";
import { ConversationHead } from "./ConversationHead";
import { type BroadcastRecipient, type BroadcastRecord, broadcastCaption } from "./groupMessages";
import { Receipt } from "./Receipt";
import { ScrollArea } from "./ScrollArea";
import "./BroadcastDetail.css";

interface BroadcastDetailProps {
  id: string;
  onOpenThread: (threadId: string) => void;
  onBack: () => void;
}

/** A group message with all its recipients, and whether each has read it or replied. */
export function BroadcastDetail({ id, onOpenThread, onBack }: BroadcastDetailProps) {
  const broadcast = useLoad<BroadcastRecord>(apiPath`/messages/broadcasts/${id}`, {
    on: ["vs:messages", "visible"],
    onFailure: "keep",
  });
  const { data } = broadcast;
  return (
    <>
      <ConversationHead backLabel="Wróć do listy" onBack={onBack}>
        <div>
          {data ? <h2 translate="no">{data.subject}</h2> : <h2>Wiadomość grupowa</h2>}
          <p>
            {awaitedText(
              broadcast,
              (data) => `${broadcastCaption(data)} · ${formatShortTimestamp(data.createdAt)}`,
            )}
          </p>
        </div>
      </ConversationHead>
      <LoadedPart from={broadcast}>
        {(data) => <BroadcastReport {...data} onOpenThread={onOpenThread} />}
      </LoadedPart>
    </>
  );
}

interface BroadcastReportProps extends Pick<BroadcastRecord, "body" | "people"> {
  onOpenThread: (threadId: string) => void;
}

function BroadcastReport({ body, people, onOpenThread }: BroadcastReportProps) {
  const totals = [
    [people.length, plural(people.length, "odbiorca", "odbiorców", "odbiorców")],
    [people.filter(({ readAt }) => readAt).length, "przeczytało"],
    [people.filter(({ replied }) => replied).length, "odpowiedziało"],
  ] as const;
  // People who have not read the message come first, since they may need a reminder. Later reads
  // don't move anyone: the next press could otherwise open another person's conversation.
  const [readBefore] = useState(() =>
    people.filter(({ readAt }) => readAt).map((p) => p.messageId),
  );
  const wasRead = ({ messageId }: BroadcastRecipient) => Number(readBefore.includes(messageId));
  const unreadFirst = [...people].sort((a, b) => wasRead(a) - wasRead(b));
  return (
    <ScrollArea label="Wiadomość i odbiorcy">
      <ul className="broadcast-totals" aria-label="Podsumowanie wysyłki">
        {totals.map(([count, label]) => (
          <li key={label}>
            <b>{count}</b> {label}
          </li>
        ))}
      </ul>
      <article className="bubble own">
        <p translate="no">{body}</p>
      </article>
      <h3>Odbiorcy</h3>
      <ul className="broadcast-recipients">
        {unreadFirst.map((person) => (
          <Recipient key={person.messageId} person={person} onOpenThread={onOpenThread} />
        ))}
      </ul>
    </ScrollArea>
  );
}

interface RecipientProps {
  person: BroadcastRecipient;
  onOpenThread: (threadId: string) => void;
}

function Recipient({ person, onOpenThread }: RecipientProps) {
  const name = stripTestMarker(person.name);
  // Here "Odpowiedź" means that the recipient has replied, so its English differs.
  const replyLabel = useUiWord("Odpowiedź", "Odpowiedź na wiadomość");
  return (
    <li>
      <Avatar name={name} initials />
      <div>
        <b translate="no">{name}</b>
        <small>
          {ownEntry(roleLabels, person.role) ?? person.role}
          {person.children && <span translate="no">{` · ${person.children.join(", ")}`}</span>}
        </small>
      </div>
      <Receipt isRead={Boolean(person.readAt)} unreadLabel="Nieprzeczytana" />
      {person.replied && <span className="badge good">{replyLabel}</span>}
      <button
        type="button"
        className={person.replied ? "button text" : "button text quiet"}
        aria-label={`Otwórz rozmowę: ${name}`}
        onClick={() => onOpenThread(person.threadId)}
      >
        Otwórz rozmowę
      </button>
    </li>
  );
}
