/*
 * Records the user's speech, has it transcribed and hands over the recognised text. One `toggle`
 * call carries the whole job: it waits for the sound, checks its size and sends it. A second
 * `toggle` while recording merely stops the recorder, and the first call, still waiting, goes on
 * with the sound. `discard` aborts a shared signal, which also cancels a transcription under way
 * and keeps its result and errors from the user. Progress and failures reach the page through
 * `onChange` and `talk`.
 */
import { RecordingError, recordSound, type SoundRecording } from "../../core/sound/recordSound";
import type { AssistantClient } from "../protocol/assistantClient";
import { assistantLimits } from "../protocol/limits";
import { type AssistantTalk, assistantErrorText } from "./AssistantTalk";
import { voiceTexts as texts } from "./texts";

const types = ["audio/webm;codecs=opus", "audio/webm", "audio/ogg;codecs=opus", "audio/mp4"];

interface VoiceInputStart {
  client: Pick<AssistantClient, "transcribe">;
  talk: Pick<AssistantTalk, "busy" | "note" | "fail">;
  /** Receives the recognised text. */
  onText: (text: string) => void;
  /** Called when recording starts or stops, or when there is a message to show. */
  onChange: (status: string) => void;
}

/** Turns the user's speech into a question. */
export class VoiceInput {
  /**
   * Turns true when the recorder reports its start, so it can still be false while `#recording` is
   * already set.
   */
  isRecording = false;
  readonly #start: VoiceInputStart;
  /**
   * Lasts as long as the object. An aborted controller can't be reset, so after `discard` a later
   * transcription would begin with an aborted signal.
   */
  readonly #life = new AbortController();
  /**
   * Set from the request to record until its sound settles; `toggle` uses it to tell a stop from a
   * start.
   */
  #recording: SoundRecording | undefined;

  constructor(start: VoiceInputStart) {
    this.#start = start;
  }

  async toggle(): Promise<void> {
    const { talk } = this.#start;
    // Comes before the busy check, so a running recording can be stopped whatever the talk is
    // doing.
    if (this.#recording) return this.stop();
    if (talk.busy) return;
    try {
      const sound = await this.#record();
      // No sound, or one of zero bytes, ends here without a message.
      if (!sound?.size) return;
      // A recording of exactly `audioBytes` is still sent.
      if (sound.size > assistantLimits.audioBytes) talk.fail(texts.tooLong);
      else await this.#transcribe(sound);
    } catch (failure) {
      // Aborting makes the pending request reject, and a user who has left should not get an error
      // for it.
      if (this.#life.signal.aborted) return;
      // When `transcribe` throws, its "transcribing" status is still on show, so clear it before
      // the failure appears.
      this.#start.onChange("");
      const isRecorder = failure instanceof RecordingError;
      talk.fail(isRecorder ? texts.failures[failure.reason] : assistantErrorText(failure));
    }
  }

  /** Uses what was recorded so far. */
  stop(): void {
    this.#recording?.stop();
  }

  /** The user has left, so don't send the recording. */
  discard(): void {
    this.#life.abort();
    this.#recording?.discard();
  }

  async #record(): Promise<Blob | undefined> {
    const { onChange } = this.#start;
    const { signal } = this.#life;
    this.#recording = recordSound({
      types,
      maxBytes: assistantLimits.audioBytes,
      onStart: () => {
        this.isRecording = true;
        onChange(texts.recording);
      },
    });
    try {
      // The `await` matters: a plain return would run `finally` at once and clear `#recording`,
      // leaving `stop` and `discard` nothing to act on.
      return await this.#recording.sound;
    } finally {
      this.#recording = undefined;
      this.isRecording = false;
      if (!signal.aborted) onChange("");
    }
  }

  async #transcribe(sound: Blob): Promise<void> {
    const { client, talk, onText, onChange } = this.#start;
    const { signal } = this.#life;
    onChange(texts.transcribing);
    // Drops the codec: "audio/webm;codecs=opus" becomes "audio/webm". A blob without a type gives
    // an empty string, which `||` replaces as well.
    const type = sound.type.split(";")[0]?.trim() || "audio/webm";
    const text = (await client.transcribe(sound, type, { signal })).trim();
    // `discard` may have been called while the answer was on its way.
    if (signal.aborted) return;
    onChange("");
    // The text is already trimmed, so an answer of blanks alone counts as nothing heard.
    if (text) onText(text);
    else talk.note(texts.nothingHeard);
  }
}
