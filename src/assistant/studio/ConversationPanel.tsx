/*
 * Draws the written side of the studio from one conversation object. The tab, messages and error
 * come from `view`, and user actions go back through `runner`. The log shows the transcript only
 * on the conversation tab and once there are messages; otherwise it offers suggestions, and
 * choosing one fills the input field without sending it.
 */
import { ErrorNotice } from "../../core/kit/ErrorNotice";
import { Icon } from "../../core/kit/Icon";
import { Tabs } from "../../core/kit/Tabs";
import { useSchool } from "../../core/school/SchoolContext";
import { useScrollToEnd } from "../log/useScrollToEnd";
import { SafetyHandOff } from "../tutor/SafetyHandOff";
import { StudioForm } from "./StudioForm";
import { StudioSuggestions } from "./StudioSuggestions";
import { Transcript } from "./Transcript";
import type { StudioConversation } from "./useConversation";
import "../log/AssistantLog.css";

/** The conversation or suggestions, and a field for the next message or command. */
export function ConversationPanel({ conversation }: { conversation: StudioConversation }) {
  // The runner's methods are arrow functions bound to the instance, so they can be passed on as
  // bare callbacks.
  const { runner, view, studio, safetyAnswer } = conversation;
  const { tab, transcript, error } = view;
  // This covers only the conversation model. The voice service has its own flag, `canReadAloud`,
  // so the two messages can differ.
  const { configured } = useSchool().b.ai;
  // The string changes with the number of messages: an answered question turns "0" into "2".
  const log = useScrollToEnd(`${transcript.length}`);

  return (
    <section className="card ai-conversation studio-conversation">
      <Tabs
        label="Tryb studia"
        tabs={{ conversation: "Rozmowa", commands: "Polecenia" }}
        value={tab}
        onValue={runner.openTab}
      />
      <p className="muted studio-availability">
        <Icon name={configured ? "Check" : "KeyRound"} size={18} />
        {configured ? "Model rozmowy skonfigurowany" : "Rozmowa AI czeka na klucz"}
        <span>
          {studio.canReadAloud
            ? "Usługa własnego głosu jest skonfigurowana."
            : "Dwie polskie próbki są gotowe. Odczyt nowych odpowiedzi wymaga połączenia usługi głosu."}
        </span>
      </p>
      <div ref={log} className="ai-log studio-log" aria-live="polite">
        {tab === "conversation" && transcript.length ? (
          <Transcript conversation={conversation} />
        ) : (
          <StudioSuggestions tab={tab} onChoose={runner.setText} />
        )}
      </div>
      <SafetyHandOff answer={safetyAnswer} messages={transcript} />
      <footer className="studio-write">
        <ErrorNotice error={error || studio.error} />
        <StudioForm conversation={conversation} />
      </footer>
    </section>
  );
}
