import { useEffect, useRef, useState } from "react";
import { errorText } from "../../core/api/apiError";
import { Icon } from "../../core/kit/Icon";
import { latePlayer } from "../../core/sound/latePlayer";
import type { PlayedSound } from "../../core/sound/playSound";
import { speakAnswer } from "./tutor";

interface AnswerVoiceButtonProps {
  conversationId: string;
  /** The response's index among the messages of its conversation. */
  index: number;
}

const UNPLAYABLE = "Nie udało się odtworzyć głosu na tym urządzeniu. Spróbuj ponownie.";

/** Only one response is played at a time. */
let speaking: PlayedSound | undefined;

/** Reads one response aloud; a second click stops it. */
export function AnswerVoiceButton({ conversationId, index }: AnswerVoiceButtonProps) {
  const [isPreparing, setPreparing] = useState(false);
  const [error, setError] = useState("");
  const played = useRef<PlayedSound>(undefined);
  const leaving = useRef(new AbortController());

  useEffect(() => {
    const closed = new AbortController();
    leaving.current = closed;
    return () => {
      closed.abort();
      played.current?.stop();
    };
  }, []);

  async function press() {
    if (played.current) return played.current.stop();
    const { signal } = leaving.current;
    const player = latePlayer();
    player.unlock();
    setPreparing(true);
    setError("");
    try {
      const sound = await speakAnswer(conversationId, index, signal);
      // Don't play a response that is no longer on the screen.
      if (signal.aborted) return;
      speaking?.stop();
      const own = player.play(sound);
      speaking = own;
      played.current = own;
      void own.ended.then(() => {
        played.current = undefined;
      });
      await own.started.catch(() => {
        if (speaking === own) throw new Error(UNPLAYABLE);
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
