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
import { useHandOver } from "./useHandOver";
import { useKeyboardFollows } from "./useKeyboardFollows";
import { useOpenConversation } from "./useOpenConversation";
import "./MessagesCentrePage.css";

/** The user's conversations and group messages. */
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
  const [group, setGroup] = useState<Group>({ audience: "CLASS_PARENTS", classId: "" });
  const conversation = useRef<HTMLElement>(null);
  useKeyboardFollows(place.openId, conversation);

  const [dialog, setDialog] = useState<{ form: string; over: string; sought: string }>();
  function openDialog(form: string, sought = "") {
    const [first, ...others] = b.classes;
    if (form.startsWith(groupMessageForm) && first && !others.length && !group.classId) {
      setGroup({ ...group, classId: first.id });
    }
    setDialog({ form, over: place.openId, sought });
  }
  const closeDialog = () => setDialog(undefined);
  // A notification can open its conversation from within a dialog. The dialog closes, and its text
  // stays stored.
  if (dialog && dialog.over !== place.openId) closeDialog();
  const shownDialog = useRef(dialog);
  shownDialog.current = dialog;

  useHandOver(
    ({ mode }) => (mode === "GROUP" && sendsToGroups ? groupMessageForm : newConversationForm),
    openDialog,
  );

  const isNewConversation = dialog?.form.startsWith(newConversationForm);
  // `keepLast` shows the old contacts while they reload for the next new message.
  const contacts = useLoad<{ items: Contact[] }>(isNewConversation ? "/contacts" : undefined, {
    onFailure: "keep",
    keepLast: true,
  });

  function openThread(threadId: string, within?: boolean) {
    list.leaveGroups();
    place.open("thread", threadId, within);
  }

  /**
   * Confirms that a message was sent. Calls `show` only if the user is still where they sent it.
   */
  function sent(notice: string, isHere: boolean, show: () => void) {
    if (!conversation.current) return;
    if (isHere) show();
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
            className={sendsToGroups ? "button primary by-icon" : "button primary"}
            onClick={() => openDialog(newConversationForm)}
          >
            <Icon name="Pencil" size={18} />
            Nowa wiadomość
          </button>
          {sendsToGroups && (
            <button
              type="button"
              className="button by-icon"
              onClick={() => openDialog(groupMessageForm)}
            >
              <Icon name="Users" size={18} />
              Wiadomość do grupy
            </button>
          )}
        </div>
      </TwoLineHead>
      <ErrorNotice error={list.error} />
      <div className={place.openId ? "card messages open" : "card messages"}>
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
              onSent={(isOpen) => sent("Wiadomość wysłana.", isOpen, list.leaveGroups)}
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
                onClick={() => openDialog(newConversationForm)}
              >
                Napisz wiadomość
              </button>
            </div>
          )}
        </section>
      </div>

      {dialog && isNewConversation && (
        <NewConversationDialog
          key={dialog.form}
          form={dialog.form}
          contacts={contacts}
          sought={dialog.sought}
          onClose={closeDialog}
          onSent={(threadId) =>
            sent("Wiadomość wysłana.", shownDialog.current !== undefined, () => {
              closeDialog();
              if (threadId) openThread(threadId);
            })
          }
        />
      )}
      {dialog && !isNewConversation && (
        <GroupMessageDialog
          key={dialog.form}
          form={dialog.form}
          group={group}
          onGroup={setGroup}
          onClose={closeDialog}
          onArrived={() => sent("Wiadomość wysłana.", true, closeDialog)}
          onSent={({ broadcastId, recipients }) => {
            const notice = `Wiadomość grupowa wysłana: ${recipients} ${personWord(recipients)}.`;
            sent(notice, shownDialog.current !== undefined, () => {
              closeDialog();
              place.open("broadcast", broadcastId);
            });
          }}
        />
      )}
    </>
  );
}
