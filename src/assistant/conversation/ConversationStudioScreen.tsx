/*
 * Puts the talk studio together around one shared `talk` object, which the stage, the
 * conversation, the voice options and the settings dialog all receive, so they act on the same
 * conversation. The screen's own state is only whether the dialog is open. Opening and closing
 * both pass through `choose`, which halts the running turn first.
 */
import { useState } from "react";
import { Icon } from "../../core/kit/Icon";
import { PageHead } from "../../core/school/PageHead";
import { StudioSettingsDialog } from "./StudioSettingsDialog";
import { StudioStage } from "./StudioStage";
import { StudioTalk } from "./StudioTalk";
import { useTalk } from "./useTalk";
import { VoiceOptions } from "./VoiceOptions";
import "./ConversationStudioScreen.css";

/** Lets users talk with the assistant by voice or in writing, and choose a character. */
export function ConversationStudioScreen() {
  const talk = useTalk();
  // `stop` can be taken off the runner because it is an arrow function held in a field, so it
  // keeps its `this`.
  const { stop } = talk.runner;
  const [isChoosing, setChoosing] = useState(false);
  const choose = (isOpen: boolean) => {
    // Stopping comes first so that no recording, request or sound runs on behind the dialog or
    // carries on with the old voice after it closes. It also turns off the microphone's automatic
    // reopening. The transcript and typed text stay: a question still awaiting its answer remains
    // in the input field, because the runner clears it only when an answer is taken.
    stop();
    setChoosing(isOpen);
  };

  return (
    <>
      <PageHead
        overline="VELTA LIVE · TWOJA PRZESTRZEŃ ROZMOWY"
        title="Porozmawiajmy po polsku"
        text="Wybierz postać i głos. Zapytaj, posłuchaj albo przejdź do działania."
      >
        <button type="button" className="button by-icon" onClick={() => choose(true)}>
          <Icon name="SlidersHorizontal" size={20} />
          Postać i głos
        </button>
      </PageHead>
      <div className="talk-studio">
        <StudioStage talk={talk} />
        <StudioTalk talk={talk} />
      </div>
      <VoiceOptions talk={talk} />
      {isChoosing && <StudioSettingsDialog talk={talk} onClose={() => choose(false)} />}
    </>
  );
}
