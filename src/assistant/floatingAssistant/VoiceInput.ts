import { RecordingError, recordSound, type SoundRecording } from "../../core/sound/recordSound";
import type { AssistantClient } from "../protocol/assistantClient";
import { assistantLimits } from "../protocol/limits";
import { type AssistantConversation, assistantErrorText } from "./AssistantConversation";
import { voiceTexts as texts } from "./texts";

const types = ["audio/webm;codecs=opus", "audio/webm", "audio/ogg;codecs=opus", "audio/mp4"];

interface VoiceInputOptions {
  client: Pick<AssistantClient, "transcribe">;
  conversation: Pick<AssistantConversation, "busy" | "note" | "fail">;
  /** Receives the recognised text. */
  onText: (text: string) => void;
  /** Called when recording starts or stops, or when there is a message to show. */
  onChange: (status: string) => void;
}

/** Turns the user's speech into a question. */
export class VoiceInput {
  isRecording = false;
  readonly #options: VoiceInputOptions;
  readonly #lifetime = new AbortController();
  #recording: SoundRecording | undefined;

  constructor(options: VoiceInputOptions) {
    this.#options = options;
  }

  async toggle(): Promise<void> {
    const { conversation } = this.#options;
    if (this.#recording) return this.stop();
    if (conversation.busy) return;
    try {
      const sound = await this.#record();
      if (!sound?.size) return;
      if (sound.size > assistantLimits.audioBytes) conversation.fail(texts.tooLong);
      else await this.#transcribe(sound);
    } catch (failure) {
      if (this.#lifetime.signal.aborted) return;
      this.#options.onChange("");
      const isRecordingError = failure instanceof RecordingError;
      conversation.fail(
        isRecordingError ? texts.failures[failure.reason] : assistantErrorText(failure),
      );
    }
  }

  /** Uses what was recorded so far. */
  stop(): void {
    this.#recording?.stop();
  }

  /** Stops recording, and ignores the text of a recording that was already sent. */
  discard(): void {
    this.#lifetime.abort();
    this.#recording?.discard();
  }

  async #record(): Promise<Blob | undefined> {
    const { onChange } = this.#options;
    const { signal } = this.#lifetime;
    this.#recording = recordSound({
      types,
      maxBytes: assistantLimits.audioBytes,
      onStart: () => {
        this.isRecording = true;
        onChange(texts.recording);
      },
    });
    try {
      return await this.#recording.sound;
    } finally {
      this.#recording = undefined;
      this.isRecording = false;
      if (!signal.aborted) onChange("");
    }
  }

  async #transcribe(sound: Blob): Promise<void> {
    const { client, conversation, onText, onChange } = this.#options;
    const { signal } = this.#lifetime;
    onChange(texts.transcribing);
    const type = sound.type.split(";")[0]?.trim() || "audio/webm";
    const text = (await client.transcribe(sound, type, { signal })).trim();
    if (signal.aborted) return;
    onChange("");
    if (text) onText(text);
    else conversation.note(texts.nothingHeard);
  }
}
