import { useState } from "react";
import { flushSync } from "react-dom";
import { ErrorNotice } from "../../core/kit/ErrorNotice";
import { Icon } from "../../core/kit/Icon";
import { useAction } from "../../core/loading/useAction";
import { useLoad } from "../../core/loading/useLoad";
import { useWrite } from "../../core/loading/useWrite";
import { useSchool } from "../../core/school/SchoolContext";
import { useScrollToEnd } from "../log/useScrollToEnd";
import { useSuggestion } from "../log/useSuggestion";
import { useUnsentQuestion } from "../log/useUnsentQuestion";
import { DeleteConversationDialog } from "./DeleteConversationDialog";
import { SafetyHandOff } from "./SafetyHandOff";
import { TutorForm } from "./TutorForm";
import { TutorHistory } from "./TutorHistory";
import { TutorMediaComposer } from "./TutorMediaComposer";
import { TutorMessages } from "./TutorMessages";
import {
  type AiChatRequest,
  type AiChatResponse,
  type AiConversation,
  type AiConversationSummary,
  askVelta,
  chatModeOf,
  loadConversation,
} from "./tutor";
import { useSafetyAnswer } from "./useSafetyAnswer";
import "../log/AssistantLog.css";
import "./TutorChatPanel.css";

/** A new conversation has no id until the first answer arrives. */
const newConversation: AiConversation = { id: "", messages: [] };

/**
 * Private conversations in which Velta explains things, after a typed or spoken question or a
 * photo.
 */
export function TutorChatPanel() {
  const { id: userId, role } = useSchool().b.user;
  const history = useLoad<{ items: AiConversationSummary[] }>("/ai/conversations", {
    onFailure: "keep",
    on: ["vs:conversations"],
  });
  const [{ id, messages }, setConversation] = useState(newConversation);
  const [safetyAnswer, setSafetyAnswer] = useSafetyAnswer("tutor", userId);
  const { text, setText, waitFor } = useUnsentQuestion("tutor");
  const { fieldId, suggest } = useSuggestion(setText);
  const [isDeleting, setDeleting] = useState(false);
  const [mediaError, setMediaError] = useState("");
  const [isMediaBusy, setMediaBusy] = useState(false);
  const write = useWrite("requestIdPerPress");
  const [asked, setAsked] = useState("");
  const opening = useAction();
  // The answer belongs to the open conversation, so the user can't switch until it arrives.
  const busy = write.busy || opening.busy || isMediaBusy;
  const log = useScrollToEnd(`${id} ${messages.length} ${write.busy}`);

  function clearErrors() {
    write.showError("");
    opening.showError("");
    setMediaError("");
  }

  function show(conversation: AiConversation) {
    setConversation(conversation);
    clearErrors();
  }

  /** Also hides the link for asking an adult for help: it belongs to the earlier conversation. */
  function switchTo(conversation: AiConversation) {
    show(conversation);
    setSafetyAnswer("");
  }

  async function send() {
    const message = text.trim();
    if (!message) return;
    clearErrors();
    setAsked(message);
    const sent = await write.run(
      (): AiChatRequest => ({
        ...(id && { conversationId: id }),
        message,
        mode: chatModeOf(role),
      }),
      (body) => waitFor(text, askVelta(body)),
    );
    if (!sent) return;
    const { reply, answerIndex = null, conversationId, safety } = sent.result;
    setConversation({
      id: safety ? id : conversationId,
      messages: [
        ...messages,
        { role: "user", content: message },
        { role: "assistant", content: reply, answerIndex },
      ],
    });
    if (safety) setSafetyAnswer(reply);
  }

  async function choose(chosen: string) {
    clearErrors();
    const loaded = await opening.run(() => loadConversation(chosen));
    if (loaded) switchTo(loaded.result);
    // The user may have deleted it on another device.
    else void history.reload();
  }

  function showPhotoAnswer({ reply, conversationId }: AiChatResponse) {
    show({
      id: conversationId,
      messages: [
        // untranslated: the same text as in the server's history.
        { role: "user", content: "Pokaż zadanie ze zdjęcia" },
        { role: "assistant", content: reply },
      ],
    });
  }

  return (
    <div className="tutor">
      <TutorHistory
        items={history.data?.items ?? []}
        openId={id}
        disabled={busy}
        onNew={() => switchTo(newConversation)}
        onOpen={choose}
      />
      <section className="card ai-conversation tutor-chat">
        <header>
          <span className="tutor-face">
            <Icon name="Bot" />
          </span>
          <div>
            <h2 translate="no">Velta</h2>
            <p>Asystent AI · pomagam zrozumieć</p>
          </div>
          {id && (
            <button
              type="button"
              className="icon-button"
              aria-label="Usuń tę rozmowę"
              disabled={busy}
              onClick={() => setDeleting(true)}
            >
              <Icon name="Trash2" size={19} />
            </button>
          )}
        </header>
        <div ref={log} className="ai-log tutor-log" aria-live="polite" tabIndex={-1}>
          <TutorMessages
            conversationId={id}
            messages={messages}
            asked={write.busy ? asked : undefined}
            onSuggestion={suggest}
          />
        </div>
        <SafetyHandOff answer={safetyAnswer} messages={messages} />
        <footer>
          <ErrorNotice error={mediaError || write.error || opening.error || history.error} />
          <TutorMediaComposer
            disabled={write.busy || opening.busy}
            onBusy={setMediaBusy}
            text={text}
            onText={setText}
            onPhotoAnswer={showPhotoAnswer}
            onError={setMediaError}
          />
          <TutorForm id={fieldId} text={text} busy={busy} onText={setText} onSend={send} />
        </footer>
      </section>
      {isDeleting && (
        <DeleteConversationDialog
          id={id}
          onClose={() => setDeleting(false)}
          onDeleted={() => {
            flushSync(() => {
              setDeleting(false);
              show(newConversation);
            });
            // The button that opened the dialog no longer exists.
            log.current?.focus({ preventScroll: true });
          }}
        />
      )}
    </div>
  );
}
