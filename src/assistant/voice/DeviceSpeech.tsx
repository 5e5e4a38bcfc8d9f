import { useState } from "react";
import type { Action } from "../../core/loading/useAction";
import { phonePlatform } from "../../core/phone/platform";
import { requestPolishSpeech } from "../../core/phone/speech";
import type { SpeechCapabilities } from "../../core/phone/veltaSpeech";
import { useSchool } from "../../core/school/SchoolContext";
import type { VoiceCapability } from "./voiceCapability";

const states: Record<NonNullable<SpeechCapabilities["languageStatus"]>, string> = {
  ready: "Pakiet gotowy do rozpoznawania offline.",
  missing: "Pakiet wymaga pobrania.",
  pending: "System zaplanował pobranie pakietu.",
  unsupported: "Ta usługa nie udostępnia polskiego pakietu offline.",
  unavailable: "Brak usługi rozpoznawania na urządzeniu.",
  unknown: "System nie potwierdził dostępności polskiego pakietu.",
};

interface DeviceSpeechProps {
  capability: VoiceCapability;
  /** Runs one request to the phone's speech recognition at a time. */
  speechAction: Action;
  onCheckAgain: () => void;
}

/** Shows whether the phone can recognise Polish speech, with a button to install the language. */
export function DeviceSpeech({ capability, speechAction, onCheckAgain }: DeviceSpeechProps) {
  const { role } = useSchool().b.user;
  const [isRequested, setRequested] = useState(false);
  const mayRequest = phonePlatform === "android" && role !== "STUDENT" && capability.canDownload;

  async function request() {
    setRequested(false);
    if (await speechAction.run(requestPolishSpeech)) setRequested(true);
  }

  return (
    <section className="voice-device">
      <h3>Język polski na urządzeniu</h3>
      <p>{states[capability.languageStatus ?? "unknown"]}</p>
      <button
        type="button"
        className="button text"
        disabled={speechAction.busy}
        onClick={() => {
          setRequested(false);
          onCheckAgain();
        }}
      >
        Sprawdź ponownie
      </button>
      {mayRequest && (
        <button type="button" className="button" disabled={speechAction.busy} onClick={request}>
          Poproś system o polski pakiet
        </button>
      )}
      {isRequested && (
        <p role="status">
          Prośba wysłana do systemu. Pobieranie może wymagać internetu i osobnego zatwierdzenia. Po
          zakończeniu sprawdź ponownie.
        </p>
      )}
    </section>
  );
}
