import { useRef, useState } from "react";
import { createRoot } from "react-dom/client";
import type { CompanionSpeech } from "../src/assistant/companions/companionSpeech";
import CompanionScene from "../src/assistant/companions/scene/CompanionScene";
import style from "../src/assistant/companions/scene/CompanionScene.css?inline";
import { wavFile } from "../src/core/sound/wavFile";

const silence = URL.createObjectURL(new Blob([wavFile(new Uint8Array(30 * 8000), 8000, 1)]));

/** A page with only a 3D companion, and buttons that make it speak or show its whole body. */
function Companion() {
  const [fullBody, setFullBody] = useState(false);
  const speech = useRef<CompanionSpeech>(undefined);

  const speak = () => {
    const audio = new Audio(silence);
    speech.current = { audio, cues: [{ start: 0, end: 30, target: "viseme_aa" }] };
    audio.play();
  };
  const stop = () => {
    speech.current?.audio.pause();
    speech.current = undefined;
  };

  return (
    <>
      <style>{style}</style>
      <button type="button" onClick={() => setFullBody(true)}>
        Cała postać
      </button>
      <button type="button" onClick={speak}>
        Mów
      </button>
      <button type="button" onClick={stop}>
        Dość
      </button>
      <div style={{ width: 300, height: 300 }}>
        <CompanionScene id="olek" gesture="Greet" fullBody={fullBody} speech={speech} />
      </div>
    </>
  );
}

createRoot(document.body).render(<Companion />);
