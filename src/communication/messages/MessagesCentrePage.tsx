import { useRef, useState } from "react";
import { ErrorNotice } from "../../core/kit/ErrorNotice";
import { Icon } from "../../core/kit/Icon";
import { OneAtATime } from "../../core/loading/OneAtATime";
import { useLoad } from "../../core/loading/useLoad";
import { teachingStaffRoles } from "../../core/school/roles";
import { useSchool } from "../../core/school/SchoolContext";
import { announce } from "../../core/school/schoolEvents";
import { TwoLineHead } from "../../core/school/TwoLineHead";
import { BroadcastDetail } from "./BroadcastDetail";
import { Conversation } from "./Conversation";
import { ConversationList } from "./ConversationList";
import type { Contact } from "./directMessages";
import { type Group, GroupMessageDialog, groupMessageForm } from "./GroupMessageDialog";
import { personWord } from "./groupMessages";
import { MessagesArt } from "./MessagesArt";
import { NewConversationDialog, newConversationForm } from "./NewConversationDialog";
import { useConversationList } from "./useConversationList";
import { useKeyboardFollows } from "./useKeyboardFollows";
import { useMessageDraft } from "./useMessageDraft";
import { useOpenConversation } from "./useOpenConversation";
import "./MessagesCentrePage.css";

/** Everything that people at the school write to each other. */
export function MessagesCentrePage() {
  return (
    <OneAtATime>
      <MessagesCentre />
    </OneAtATime>
  );
}

function MessagesCentre() {
  const { b, toast } = useSchool();
  const sendsToGroups = teachingStaffRoles.includes(b.user.role);
  const place = useOpenConversation();
  const list = useConversationList(sendsToGroups, place.broadcastId);
  const [dialog, setDialog] = useState<string>();
  const [group, setGroup] = useState<Group>({ audience: "CLASS_PARENTS", classId: "" });
  const conversation = useRef<HTMLElement>(null);
  useKeyboardFollows(place.threadId || place.broadcastId, conversation);
  useMessageDraft(
    ({ mode }) => (mode === "GROUP" && sendsToGroups ? groupMessageForm : newConversationForm),
    setDialog,
  );

  // The choice of people stays while it is brought up to date for the next opening.
  const contacts = useLoad<{ items: Contact[] }>(
    dialog === newConversationForm ? "/contacts" : undefined,
    {
      onFailure: "keep",
      keepLast: true,
    },
  );

  function leaveGroups() {
    if (list.view === "group") list.show("all");
  }

  function openThread(threadId: string, within?: boolean) {
    leaveGroups();
    place.open("thread", threadId, within);
  }

  /** Shows what was sent, unless its sender has gone to another screen meanwhile. */
  function sent(show: () => unknown, notice: string) {
    if (!conversation.current) return;
    show();
    announce("vs:messages");
    toast(notice);
  }

  return (
    <>
      <TwoLineHead
        overline="ROZMOWA ZACZYNA SIĘ OD KONTAKTU"
        title={["Bliżej szkoły.", "Bliżej siebie."]}
        text="Wiadomości, odpowiedzi i ustalenia w jednym miejscu. Z zachowaniem kontaktów przypisanych do Twojej roli."
      >
        <MessagesArt />
        <div className="page-actions">
          <button
            type="button"
            className="button primary"
            onClick={() => setDialog(newConversationForm)}
          >
            <Icon name="Pencil" size={18} />
            Nowa wiadomość
          </button>
          {sendsToGroups && (
            <button type="button" className="button" onClick={() => setDialog(groupMessageForm)}>
              <Icon name="Users" size={18} />
              Wiadomość do grupy
            </button>
          )}
        </div>
      </TwoLineHead>
      <ErrorNotice error={list.error} />
      <div className={place.isOpen ? "card messages open" : "card messages"}>
        <ConversationList list={list} place={place} sendsToGroups={sendsToGroups} />
        <section
          ref={conversation}
          className="conversation"
          aria-label="Treść rozmowy"
          tabIndex={-1}
        >
          {place.threadId ? (
            <Conversation
              key={place.threadId}
              threadId={place.threadId}
              row={list.threads.data?.items.find((row) => row.thread_id === place.threadId)}
              onBack={place.close}
              onSent={(isOpen) => sent(() => isOpen && leaveGroups(), "Wiadomość wysłana.")}
            />
          ) : place.broadcastId ? (
            <BroadcastDetail
              key={place.broadcastId}
              id={place.broadcastId}
              onBack={place.close}
              onOpenThread={(threadId) => openThread(threadId, true)}
            />
          ) : (
            <div className="empty">
              <Icon name="MessagesSquare" size={42} />
              <h2>Dobra współpraca zaczyna się od rozmowy</h2>
              <p>Wybierz temat z listy albo rozpocznij nowy kontakt ze szkołą.</p>
              <button
                type="button"
                className="button"
                onClick={() => setDialog(newConversationForm)}
              >
                Napisz wiadomość
              </button>
            </div>
          )}
        </section>
      </div>

      {dialog === newConversationForm && (
        <NewConversationDialog
          contacts={contacts}
          onClose={() => setDialog(undefined)}
          onSent={(threadId) =>
            sent(() => {
              setDialog(undefined);
              if (threadId) openThread(threadId);
            }, "Wiadomość wysłana.")
          }
        />
      )}
      {dialog === groupMessageForm && (
        <GroupMessageDialog
          start={group}
          onClose={() => setDialog(undefined)}
          onArrived={() => sent(() => setDialog(undefined), "Wiadomość wysłana.")}
          onSent={({ broadcastId, recipients }, to) =>
            sent(
              () => {
                setDialog(undefined);
                setGroup(to);
                place.open("broadcast", broadcastId);
              },
              `Wiadomość grupowa wysłana: ${recipients} ${personWord(recipients)}.`,
            )
          }
        />
      )}
    </>
  );
}
