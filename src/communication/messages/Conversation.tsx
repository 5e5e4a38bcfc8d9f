import { useDeferredValue, useState } from "react";
import { apiPath } from "../../core/api/apiPath";
import { apiJson, apiSend } from "../../core/api/client";
import { Avatar } from "../../core/kit/Avatar";
import { ErrorNotice } from "../../core/kit/ErrorNotice";
import { Icon } from "../../core/kit/Icon";
import { LoadingState } from "../../core/kit/LoadingState";
import { RetryButton } from "../../core/kit/RetryButton";
import { scrollMotion } from "../../core/kit/scrollMotion";
import { useFocusAfterRemoval } from "../../core/lists/useFocusAfterRemoval";
import { useActionLock } from "../../core/loading/ActionLock";
import { useAction } from "../../core/loading/useAction";
import { useLoad } from "../../core/loading/useLoad";
import { useWrite } from "../../core/loading/useWrite";
import { roleLabels } from "../../core/school/roles";
import { useSchool } from "../../core/school/SchoolContext";
import { announce } from "../../core/school/schoolEvents";
import { stripTestMarker } from "../../core/text/personName";
import { BlockContactDialog } from "./BlockContactDialog";
import { ConversationHead } from "./ConversationHead";
import type { Contact, ThreadSummary } from "./directMessages";
import { MessageBubble } from "./MessageBubble";
import { ReplyForm } from "./ReplyForm";
import { ReportDialog } from "./ReportDialog";
import { ScrollArea } from "./ScrollArea";
import { otherParty, type ThreadPage, withEarlier, withNewest } from "./threadPage";
import { useIsVisible } from "./useIsVisible";
import { useMarkRead } from "./useMarkRead";
import { useStickToBottom } from "./useStickToBottom";
import "./Conversation.css";

interface ConversationProps {
  threadId: string;
  /** The conversation's entry in the list. The heading uses it until the messages have loaded. */
  row?: ThreadSummary;
  contacts?: readonly Contact[];
  onBack: () => void;
  /** `isOpen` tells whether the user still has this conversation open. */
  onSent: (isOpen: boolean) => void;
}

/** One conversation. Give it a `key`, so that a late response never appears in another one. */
export function Conversation(props: ConversationProps) {
  const { threadId, row, contacts, onBack, onSent } = props;
  const { user } = useSchool().b;
  const path = apiPath`/messages/threads/${threadId}`;
  const thread = useLoad<ThreadPage>(path, {
    on: ["vs:messages", "visible"],
    onFailure: "keep",
    merge: withNewest,
  });
  const reply = useWrite("requestIdPerContent", { ignoredKeys: ["replyTo"] });
  const earlier = useAction();
  const blocking = useAction();
  const { isActionRunning } = useActionLock();
  const [isBlockDialogOpen, setBlockDialogOpen] = useState(false);
  const [reportedId, setReportedId] = useState("");

  const messages = thread.data?.items ?? noMessages;
  const area = useStickToBottom(messages, user.id);
  const [end, isEndVisible] = useIsVisible<HTMLSpanElement>();
  const { hasUnread, error: readError } = useMarkRead(path, messages, isEndVisible);
  const latest = messages.at(-1);
  const headMessage = latest ?? row;
  const { id: partnerId, name: partner } = headMessage ? otherParty(headMessage, user.id) : nobody;
  const contact = contacts?.find(({ id }) => id === partnerId);
  // Screen readers announce only messages that arrive later, not the first ones.
  const isLog = useDeferredValue(latest !== undefined);
  const { own: hasBlocked = false, unavailable = false } = thread.data?.contact ?? {};
  useFocusAfterRemoval();

  function goToEnd() {
    // The button disappears, so focus moves to the messages, where the keyboard can scroll.
    area.current?.focus({ preventScroll: true });
    end.current?.scrollIntoView({ block: "end", behavior: scrollMotion() });
  }

  const loadEarlier = () =>
    earlier.run(async () => {
      const first = messages[0]?.id ?? "";
      const page = await apiJson<ThreadPage>(`${path}?${new URLSearchParams({ before: first })}`);
      thread.change((shown) => withEarlier(shown, page, first));
    });

  const setBlocked = (blocked: boolean) =>
    blocking.run(async () => {
      await apiSend(`${path}/contact`, { blocked }, "PUT");
      setBlockDialogOpen(false);
      announce("vs:messages");
    });

  return (
    <>
      <ConversationHead backLabel="Wróć do rozmów" onBack={onBack}>
        <Avatar name={partner ?? "N"} initials />
        <div>
          {partner === undefined ? (
            <h2>Rozmowa</h2>
          ) : (
            <h2 translate="no">{stripTestMarker(partner)}</h2>
          )}
          {/* Tells apart people with the same name. The space keeps the line until it is known. */}
          <small>
            {contact ? roleLabels[contact.role] : "\u00a0"}
            {contact?.children && <span translate="no">{` · ${contact.children.join(", ")}`}</span>}
          </small>
          {headMessage && (
            <p>
              <Icon name="LockKeyhole" size={14} />
              <span translate="no">{headMessage.subject}</span>
            </p>
          )}
        </div>
        {latest && (
          <button
            key={hasBlocked ? "unblock" : "block"}
            type="button"
            className="button text quiet"
            disabled={isActionRunning}
            onClick={() => (hasBlocked ? setBlocked(false) : setBlockDialogOpen(true))}
          >
            {hasBlocked ? "Odblokuj kontakt" : "Zablokuj kontakt"}
          </button>
        )}
      </ConversationHead>
      <ErrorNotice
        error={reply.error || blocking.error || earlier.error || readError || thread.error}
      />
      {thread.error && !thread.data && (
        <div className="empty">
          <RetryButton onRetry={thread.reload} />
        </div>
      )}
      <ScrollArea ref={area} label="Wiadomości" isLog={isLog}>
        {thread.loading && <LoadingState />}
        {thread.data?.hasMore && (
          <button
            type="button"
            className="button text"
            disabled={isActionRunning || thread.busy}
            onClick={loadEarlier}
          >
            Wcześniejsze wiadomości
          </button>
        )}
        {messages.map((message) => (
          <MessageBubble
            key={message.id}
            message={message}
            isOwn={message.sender_id === user.id}
            onReport={() => setReportedId(message.id)}
          />
        ))}
        <span ref={end} className="bubbles-end" />
      </ScrollArea>
      {isEndVisible === false && hasUnread && (
        <div className="new-message">
          <button type="button" className="button primary" onClick={goToEnd}>
            <Icon name="ArrowDown" size={18} />
            Nowa wiadomość
          </button>
        </div>
      )}
      {latest &&
        (unavailable ? (
          <p className="note">
            Wiadomości bezpośrednie są niedostępne. Komunikaty grupowe szkoły nadal są dostarczane.
          </p>
        ) : (
          <ReplyForm
            threadId={threadId}
            messages={messages}
            latest={latest}
            write={reply}
            onSent={() => onSent(area.current !== null)}
          />
        ))}

      {isBlockDialogOpen && (
        <BlockContactDialog
          error={blocking.error}
          onClose={() => setBlockDialogOpen(false)}
          onConfirm={() => setBlocked(true)}
        />
      )}
      {reportedId && <ReportDialog messageId={reportedId} onClose={() => setReportedId("")} />}
    </>
  );
}

const noMessages: never[] = [];
const nobody = { id: undefined, name: undefined };
