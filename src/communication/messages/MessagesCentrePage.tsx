import { useRef, useState } from "react";
import { useDropSavedInput } from "../../core/forms/useDropSavedInput";
import { ErrorNotice } from "../../core/kit/ErrorNotice";
import { Icon } from "../../core/kit/Icon";
import { ActionLock } from "../../core/loading/ActionLock";
import { useLoad } from "../../core/loading/useLoad";
import { teachingStaffRoles } from "../../core/school/roles";
import { useSchool } from "../../core/school/SchoolContext";
import { announce } from "../../core/school/schoolEvents";
import { TwoLineHead } from "../../core/school/TwoLineHead";
import { useLatest } from "../../core/useLatest";
import { BroadcastDetail } from "./BroadcastDetail";
import { Conversation } from "./Conversation";
import { ConversationList } from "./ConversationList";
import type { Contact } from "./directMessages";
import {
  GroupMessageDialog,
  groupMessageDraftKey,
  type RecipientGroup,
} from "./GroupMessageDialog";
import { personWord } from "./groupMessages";
import { MessagesArt } from "./MessagesArt";
import { NewConversationDialog, newConversationDraftKey } from "./NewConversationDialog";
import { threadsEndingWith } from "./threadPage";
import { useConversationFocus } from "./useConversationFocus";
import { useConversationList } from "./useConversationList";
import { useOpenConversation } from "./useOpenConversation";
import { useRequestedMessage } from "./useRequestedMessage";
import "./MessagesCentrePage.css";

/** The user's conversations and group messages. */
export function MessagesCentrePage() {
  return (
    <ActionLock>
      <MessagesCentre />
    </ActionLock>
  );
}

function MessagesCentre() {
  const { b, toast } = useSchool();
  const sendsToGroups = teachingStaffRoles.includes(b.user.role);
  const selection = useOpenConversation();
  const list = useConversationList(sendsToGroups, selection.broadcastId);
  const [group, setGroup] = useState<RecipientGroup>({ audience: "CLASS_PARENTS", classId: "" });
  const conversation = useRef<HTMLElement>(null);
  useConversationFocus(selection.openId, conversation);

  const [dialog, setDialog] = useState<{
    draftKey: string;
    /** The `openId` of `selection` when the dialog opened. */
    openId: string;
  }>();
  function openDialog(draftKey: string) {
    const onlyClass = b.classes.length === 1 ? b.classes[0] : undefined;
    if (draftKey.startsWith(groupMessageDraftKey) && onlyClass && !group.classId) {
      setGroup({ ...group, classId: onlyClass.id });
    }
    setDialog({ draftKey, openId: selection.openId });
  }
  const closeDialog = () => setDialog(undefined);
  // A notification can open another conversation while a dialog is open. Then the dialog closes,
  // and its text stays stored.
  if (dialog && dialog.openId !== selection.openId) closeDialog();
  const shownDialog = useLatest(dialog);

  useRequestedMessage(
    ({ mode }) =>
      mode === "GROUP" && sendsToGroups ? groupMessageDraftKey : newConversationDraftKey,
    openDialog,
  );

  const isNewConversation = dialog && isNewMessage(dialog.draftKey);
  // `keepLast` shows the old contacts while they reload for the next new message.
  const contacts = useLoad<{ items: Contact[] }>(
    isNewConversation ? "/contacts#new" : selection.threadId ? "/contacts" : undefined,
    { onFailure: "keep", keepLast: true },
  );

  // After a reload, the list shows whether a message has arrived whose response was lost.
  useDropSavedInput(
    list.newest,
    (threads, draftKey, sent) =>
      isNewMessage(draftKey) && threadsEndingWith(sent, threads, b.user.id),
    (draftKeys) => draftKeys.some(isNewMessage) && toast("Wiadomość wysłana."),
  );

  function openThread(threadId: string, fromBroadcast?: boolean) {
    list.showConversations();
    selection.open("thread", threadId, fromBroadcast);
  }

  /**
   * Confirms that a message was sent, unless the user has left the page. Calls `show` only if they
   * are still where they sent it.
   */
  function confirmSent(notice: string, isHere: boolean, show: () => void) {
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
            className={sendsToGroups ? "button primary icon-on-phone" : "button primary"}
            onClick={() => openDialog(newConversationDraftKey)}
          >
            <Icon name="Pencil" size={18} />
            Nowa wiadomość
          </button>
          {sendsToGroups && (
            <button
              type="button"
              className="button icon-on-phone"
              onClick={() => openDialog(groupMessageDraftKey)}
            >
              <Icon name="Users" size={18} />
              Wiadomość do grupy
            </button>
          )}
        </div>
      </TwoLineHead>
      <ErrorNotice error={list.error} />
      <div className={selection.openId ? "card messages open" : "card messages"}>
        <ConversationList list={list} selection={selection} sendsToGroups={sendsToGroups} />
        <section
          ref={conversation}
          className="conversation"
          aria-label="Treść rozmowy"
          tabIndex={-1}
        >
          {selection.threadId ? (
            <Conversation
              key={selection.threadId}
              threadId={selection.threadId}
              row={list.threads.data?.items.find((row) => row.thread_id === selection.threadId)}
              contacts={contacts.data?.items}
              onBack={selection.close}
              onSent={(isOpen) => confirmSent("Wiadomość wysłana.", isOpen, list.showConversations)}
            />
          ) : selection.broadcastId ? (
            <BroadcastDetail
              key={selection.broadcastId}
              id={selection.broadcastId}
              onBack={selection.close}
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
                onClick={() => openDialog(newConversationDraftKey)}
              >
                Napisz wiadomość
              </button>
            </div>
          )}
        </section>
      </div>

      {dialog && isNewConversation && (
        <NewConversationDialog
          key={dialog.draftKey}
          draftKey={dialog.draftKey}
          contacts={contacts}
          threads={list.newest}
          onClose={closeDialog}
          onSent={(threadId) =>
            confirmSent("Wiadomość wysłana.", shownDialog.current !== undefined, () => {
              closeDialog();
              if (threadId) openThread(threadId);
            })
          }
        />
      )}
      {dialog && !isNewConversation && (
        <GroupMessageDialog
          key={dialog.draftKey}
          draftKey={dialog.draftKey}
          group={group}
          onGroup={setGroup}
          onClose={closeDialog}
          onFoundSent={() => confirmSent("Wiadomość wysłana.", true, closeDialog)}
          onSent={({ broadcastId, recipients }) => {
            const notice = `Wiadomość grupowa wysłana: ${recipients} ${personWord(recipients)}.`;
            confirmSent(notice, shownDialog.current !== undefined, () => {
              closeDialog();
              list.setView("group");
              selection.open("broadcast", broadcastId);
            });
          }}
        />
      )}
    </>
  );
}

const isNewMessage = (draftKey: string) => draftKey.startsWith(newConversationDraftKey);
