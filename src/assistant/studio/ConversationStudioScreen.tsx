/*
 * Lays out the voice studio around one conversation object. The stage, the panel, the voice
 * options and the settings dialog all receive that object, so they act on the same runner. The
 * dialog exists only while it is open.
 */
import { useState } from "react";
import { Icon } from "../../core/kit/Icon";
import { PageHead } from "../../core/school/PageHead";
import { ConversationPanel } from "./ConversationPanel";
import { StudioSettingsDialog } from "./StudioSettingsDialog";
import { StudioStage } from "./StudioStage";
import { useConversation } from "./useConversation";
import { VoiceOptions } from "./VoiceOptions";
import "./ConversationStudioScreen.css";

/** Lets users talk with the assistant by voice or in writing, and choose a character. */
export function ConversationStudioScreen() {
  const conversation = useConversation();
  // Can be called without the runner, because it is an arrow function bound to the instance.
  const { stop } = conversation.runner;
  const [isSettingsOpen, setSettingsOpen] = useState(false);
  const showSettings = (isOpen: boolean) => {
    // Runs on opening and on closing, so any recording, speech or pending turn ends first. It also
    // turns `listensAgain` off, so the microphone doesn't reopen by itself afterwards.
    stop();
    setSettingsOpen(isOpen);
  };

  return (
    <>
      <PageHead
        overline="VELTA LIVE · TWOJA PRZESTRZEŃ ROZMOWY"
        title="Porozmawiajmy po polsku"
        text="Wybierz postać i głos. Zapytaj, posłuchaj albo przejdź do działania."
      >
        <button type="button" className="button icon-on-phone" onClick={() => showSettings(true)}>
          <Icon name="SlidersHorizontal" size={20} />
          Postać i głos
        </button>
      </PageHead>
      <div className="studio-columns">
        <StudioStage conversation={conversation} />
        <ConversationPanel conversation={conversation} />
      </div>
      <VoiceOptions conversation={conversation} />
      {isSettingsOpen && (
        <StudioSettingsDialog conversation={conversation} onClose={() => showSettings(false)} />
      )}
    </>
  );
}
