import { type Dispatch, type SetStateAction, useEffect, useRef, useState } from "react";
import { errorText } from "../../core/api/apiError";
import { Icon } from "../../core/kit/Icon";
import { isNativeApp } from "../../core/phone/platform";
import { RecordingError, recordSound, type SoundRecording } from "../../core/sound/recordSound";
import { type AiChatResponse, explainPhoto, mediaLimit, transcribeQuestion } from "./tutor";

interface TutorMediaComposerProps {
  disabled: boolean;
  /** Called when recording or sending starts and ends. */
  onBusy: (busy: boolean) => void;
  /** The typed text. A spoken question replaces it, unless the user changes it meanwhile. */
  text: string;
  onText: Dispatch<SetStateAction<string>>;
  onPhotoAnswer: (answer: AiChatResponse) => void;
  onError: (error: string) => void;
}

const recordingTypes = ["audio/webm;codecs=opus", "audio/mp4", "audio/webm"];

const recordingFailures = {
  unsupported: "Nagrywanie nie jest dostępne na tym urządzeniu. Możesz wpisać pytanie.",
  refused: "Nie udało się włączyć mikrofonu. Sprawdź uprawnienia urządzenia.",
  broken: "Nie udało się włączyć mikrofonu. Sprawdź uprawnienia urządzenia.",
};

/** Two more ways to ask: with a photo of the task, or by voice. */
export function TutorMediaComposer(props: TutorMediaComposerProps) {
  const { disabled, onBusy, text, onText, onPhotoAnswer, onError } = props;
  const [state, setState] = useState<"idle" | "permission" | "recording" | "processing">("idle");
  const recording = useRef<SoundRecording>(undefined);
  const fileInput = useRef<HTMLInputElement>(null);
  const isMounted = useRef(true);

  useEffect(() => {
    isMounted.current = true;
    return () => {
      isMounted.current = false;
      // Discard the recording if the user leaves.
      recording.current?.discard();
    };
  }, []);

  function changeState(next: typeof state) {
    setState(next);
    onBusy(next !== "idle");
  }

  /** Runs `work`, then calls the function that it returns, which shows the result on the screen. */
  async function process(work: () => Promise<() => void>) {
    onError("");
    try {
      const show = await work();
      if (isMounted.current) show();
    } catch (failure) {
      if (isMounted.current) onError(messageOf(failure));
    } finally {
      if (isMounted.current) changeState("idle");
    }
  }

  const sendPhoto = (photo: Blob) =>
    process(async () => {
      if (photo.size > mediaLimit) throw new Error("Wybierz zdjęcie do 8 MB.");
      changeState("processing");
      const answer = await explainPhoto(photo);
      return () => onPhotoAnswer(answer);
    });

  async function choosePhoto() {
    if (!isNativeApp) return fileInput.current?.click();
    try {
      const { takePhoto } = await import("../../core/phone/takePhoto");
      const photo = await takePhoto({
        choice: {
          promptLabelHeader: "Pokaż zadanie Velcie",
          promptLabelPhoto: "Wybierz zdjęcie",
          promptLabelPicture: "Zrób zdjęcie",
        },
        quality: 85,
        width: 1600,
        height: 1600,
      });
      if (photo && isMounted.current) await sendPhoto(photo);
    } catch {
      onError("Nie udało się odczytać zdjęcia. Sprawdź uprawnienia aparatu.");
    }
  }

  const record = () =>
    process(async () => {
      const newRecording = recordSound({
        types: recordingTypes,
        maxBytes: mediaLimit,
        onStart: () => changeState("recording"),
      });
      recording.current = newRecording;
      // Not busy yet: the user can still type until the device allows the microphone.
      setState("permission");
      const sound = await newRecording.sound.finally(() => {
        recording.current = undefined;
      });
      if (!sound?.size) return () => {};
      changeState("processing");
      if (sound.size > mediaLimit) {
        throw new Error("Nagranie jest za długie. Nagraj krótszą wypowiedź.");
      }
      const { text: said } = await transcribeQuestion(sound);
      // Keep text that was typed meanwhile, and all text if nothing was recognised.
      return () =>
        said.trim() && onText((typed) => (typed === text ? said : `${typed.trimEnd()} ${said}`));
    });

  const isRecording = state === "recording";
  const isProcessing = state === "processing";
  return (
    <div className="tutor-media">
      <button
        type="button"
        className="tone-sky"
        disabled={disabled || state !== "idle"}
        onClick={choosePhoto}
      >
        <Icon name="Camera" />
        {isProcessing ? "Przetwarzam…" : "Pokaż zadanie"}
      </button>
      <input
        ref={fileInput}
        type="file"
        accept="image/jpeg,image/png,image/webp"
        capture="environment"
        hidden
        aria-label="Pokaż zadanie"
        onChange={({ currentTarget }) => {
          const [photo] = currentTarget.files ?? [];
          // Otherwise choosing the same photo again triggers no change event.
          currentTarget.value = "";
          if (photo) void sendPhoto(photo);
        }}
      />
      <button
        type="button"
        className="tone-violet"
        disabled={(disabled && !isRecording) || isProcessing}
        onClick={() => (recording.current ? recording.current.stop() : record())}
      >
        <Icon name={isRecording ? "Square" : "Mic"} />
        {isRecording ? "Zatrzymaj nagranie" : "Powiedz pytanie"}
      </button>
      <small>
        {isRecording
          ? "Nagrywanie · maks. 60 sekund"
          : "Zdjęcie i głos wymagają zgody i konfiguracji AI."}
      </small>
    </div>
  );
}

const messageOf = (failure: unknown) =>
  failure instanceof RecordingError ? recordingFailures[failure.reason] : errorText(failure);
