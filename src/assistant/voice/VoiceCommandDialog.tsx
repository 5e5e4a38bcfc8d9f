import { useEffect, useRef, useState } from "react";
import { useNavigate } from "react-router";
import { errorText } from "../../core/api/apiError";
import { Field } from "../../core/forms/Field";
import { ErrorNotice } from "../../core/kit/ErrorNotice";
import { Modal } from "../../core/kit/Modal";
import { useAction } from "../../core/loading/useAction";
import { useLoad } from "../../core/loading/useLoad";
import {
  type Listening,
  listenToSpeech,
  maySupportSpeech,
  speechCapabilities,
} from "../../core/phone/speech";
import { useUiText } from "../../core/translation/useUiText";
import { useUiWord } from "../../core/translation/useUiWord";
import { stopWhenHidden } from "../companions/stopWhenHidden";
import { materialDraftState } from "../materialDraft";
import { CommandPreview } from "./CommandPreview";
import { DeviceSpeech } from "./DeviceSpeech";
import { MicrophoneSection } from "./MicrophoneSection";
import { COMMAND_LIMIT, type VoiceCommand } from "./parseVoiceCommand";
import { loadVoiceCapability, type VoiceCapability, voicePermissionPath } from "./voiceCapability";
import "./VoiceCommandDialog.css";

const examples = ["Co mam dziś?", "Otwórz zadania", "Otwórz codzienną naukę"];

interface VoiceCommandDialogProps {
  text: string;
  onText: (text: string) => void;
  onClose: () => void;
}

/** The user speaks or types a command, checks it, and runs it with a separate button. */
export function VoiceCommandDialog({ text, onText, onClose }: VoiceCommandDialogProps) {
  const navigate = useNavigate();
  const uiText = useUiText();
  const { data, error, loading, change } = useLoad<VoiceCapability>(voicePermissionPath, {
    read: loadVoiceCapability,
  });
  /** Runs one request to the phone's speech recognition at a time. */
  const speechAction = useAction();
  const [isListening, setListening] = useState(false);
  const listening = useRef<Listening>(undefined);
  const stop = () => listening.current?.stop();
  useEffect(() => stopWhenHidden({ stop: () => listening.current?.stop() }), []);

  const listen = () =>
    speechAction.run(async () => {
      setListening(true);
      try {
        listening.current = listenToSpeech();
        const said = await listening.current.said;
        if (said) onText(said);
      } catch (failure) {
        throw new Error(errorText(failure) || "Rozpoznawanie mowy jest niedostępne.");
      } finally {
        setListening(false);
      }
    });

  async function checkAgain() {
    const checked = await speechAction.run(speechCapabilities);
    if (checked) change((capability) => ({ ...capability, ...checked.result }));
  }

  function run({ path, draft }: VoiceCommand) {
    stop();
    onClose();
    navigate(path, draft && { state: materialDraftState(draft) });
    onText("");
  }

  return (
    <Modal title="Powiedz, co chcesz zrobić" onClose={onClose}>
      <div className="modal-body">
        <MicrophoneSection
          capability={data}
          isLoading={loading}
          isListening={isListening}
          onListen={listen}
          onStop={stop}
        />
        <ErrorNotice error={speechAction.error || error} />
        <div className="voice-input">
          <Field
            label="Twoje polecenie"
            rows={3}
            maxLength={COMMAND_LIMIT}
            // A button elsewhere has the same Polish text, but another English one.
            placeholder={useUiWord("Otwórz plan lekcji", "Otwórz mój plan lekcji")}
            value={text}
            onValue={onText}
          />
          <div className="voice-examples">
            {examples.map((example) => (
              <button
                key={example}
                type="button"
                className="button"
                onClick={() => onText(uiText(example))}
              >
                {example}
              </button>
            ))}
          </div>
        </div>
        <CommandPreview text={text} disabled={isListening} onRun={run} />
        {maySupportSpeech && data && (
          <DeviceSpeech capability={data} speechAction={speechAction} onCheckAgain={checkAgain} />
        )}
      </div>
      <p className="muted voice-foot">
        VovazEzozer nie zapisuje nagrania ani historii tych poleceń. Mikrofon działa tylko po
        naciśnięciu przycisku.
      </p>
    </Modal>
  );
}
