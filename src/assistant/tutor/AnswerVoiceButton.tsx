import { useEffect, useRef, useState } from "react";
import { errorText } from "../../core/api/apiError";
import { Icon } from "../../core/kit/Icon";
import type { PlayedSound } from "../../core/sound/playSound";
import { createSoundPlayer } from "../../core/sound/soundPlayer";
import { loadAnswerSpeech } from "./tutor";

interface AnswerVoiceButtonProps {
  conversationId: string;
  /** The answer's index among the messages of its conversation. */
  index: number;
}

const UNPLAYABLE = "Nie udało się odtworzyć głosu na tym urządzeniu. Spróbuj ponownie.";

/** The last sound that any of these buttons played. Only one plays at a time. */
let currentSound: PlayedSound | undefined;

/** Reads one answer aloud; a second click stops it. */
export function AnswerVoiceButton({ conversationId, index }: AnswerVoiceButtonProps) {
  const [isPreparing, setPreparing] = useState(false);
  const [error, setError] = useState("");
  const ownSound = useRef<PlayedSound>(undefined);
  const request = useRef(new AbortController());

  useEffect(() => {
    const controller = new AbortController();
    request.current = controller;
    return () => {
      controller.abort();
      ownSound.current?.stop();
    };
  }, []);

  async function press() {
    if (ownSound.current) return ownSound.current.stop();
    const { signal } = request.current;
    const player = createSoundPlayer();
    player.unlock();
    setPreparing(true);
    setError("");
    try {
      const sound = await loadAnswerSpeech(conversationId, index, signal);
      // Don't play an answer that is no longer on the screen.
      if (signal.aborted) return;
      currentSound?.stop();
      const playing = player.play(sound);
      currentSound = playing;
      ownSound.current = playing;
      void playing.ended.then(() => {
        ownSound.current = undefined;
      });
      await playing.started.catch(() => {
        if (currentSound === playing) throw new Error(UNPLAYABLE);
      });
    } catch (failure) {
      if (!signal.aborted) setError(errorText(failure));
    } finally {
      setPreparing(false);
    }
  }

  return (
    <span className="tutor-voice">
      <button type="button" disabled={isPreparing} onClick={press}>
        <Icon name="Volume2" size={17} />
        {isPreparing ? "Przygotowuję głos…" : "Posłuchaj · głos AI"}
      </button>
      {error && <small role="alert">{error}</small>}
    </span>
  );
}
