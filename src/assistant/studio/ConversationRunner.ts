import { ApiError, errorText, wasRefused } from "../../core/api/apiError";
import type { Listening } from "../../core/phone/speech";
import type { SoundPlayer } from "../../core/sound/soundPlayer";
import { SOUND_REFUSED } from "../companions/CompanionRunner";
import type { CompanionSpeech, VoiceCue } from "../companions/companionSpeech";
import { studioVoice } from "../preferences/studioVoices";
import { TurnRunner } from "../TurnRunner";
import type { AiChatMessage, AiChatMode, AiChatRequest, AiChatResponse } from "../tutor/tutor";
import { type SpeechRequest, type SpokenReply, soundOf, type VoiceSettings } from "./studioSpeech";

export type StudioTab = "conversation" | "commands";

export interface ConversationView {
  tab: StudioTab;
  phase: "idle" | "listening" | "thinking" | "speaking";
  /** The text in the input field. */
  text: string;
  error: string;
  /** Tells the user what is happening, or what to do next. */
  caption: string;
  /** The assistant's words that are being read aloud. */
  spoken: string;
  conversationId: string;
  transcript: readonly AiChatMessage[];
  /** New responses are read aloud. */
  readsAloud: boolean;
  /** The microphone opens by itself after a response was read aloud. */
  listensAgain: boolean;
  /** The 3D companion for the user's role replaces the chosen character. */
  showsCompanion: boolean;
}

/** Settings that may change while a request is running. */
export interface ConversationSettings {
  mode: AiChatMode;
  /** The voice of the character that the user has chosen. */
  characterVoice: VoiceSettings;
  /** The voice of the 3D companion. */
  companionVoice: VoiceSettings;
  /** The server can read responses aloud. */
  canSpeak: boolean;
  /** The device supports speech recognition, and it is allowed. */
  canHear: boolean;
}

interface PendingQuestion {
  text: string;
  response: Promise<unknown>;
}

interface ConversationRunnerOptions {
  /** The unsent text from the last visit. */
  text: string;
  settings: () => ConversationSettings;
  /** Continues even if the user stops waiting: a response that offers help must arrive. */
  ask: (request: AiChatRequest) => Promise<AiChatResponse>;
  speak: (request: SpeechRequest, signal: AbortSignal) => Promise<SpokenReply>;
  listen: () => Listening;
  player: SoundPlayer;
}

const MAX_LISTENING = 20_000;

const STOPPED = "Zatrzymano. Mikrofon jest wyłączony.";
export const READ_SUPPORT = "Przeczytaj informację o wsparciu.";
const YOUR_TURN = "Twoja kolej.";
const ANSWER_OR_WRITE = "Twoja kolej. Możesz odpowiedzieć głosem lub napisać.";
const NOT_SENT = "Wiadomość nie została wysłana. Możesz spróbować ponownie.";
const UNCONFIRMED = "Nie wiadomo, czy wiadomość dotarła. Możesz wysłać ją ponownie.";
const UNPLAYABLE = "Nie udało się odtworzyć dźwięku. Tekst pozostaje dostępny.";

/**
 * One conversation by voice and in writing. It is in one phase at a time, such as listening or
 * speaking. Each new phase aborts the current one, whose late results are ignored.
 */
export class ConversationRunner extends TurnRunner<ConversationView> {
  /** The companion on the screen reads this in every frame. */
  readonly speech: { current: CompanionSpeech | undefined } = { current: undefined };
  readonly #options: ConversationRunnerOptions;
  /** Stops the current recording or sound. */
  #stopMedia = () => {};
  #pending: PendingQuestion | undefined;

  constructor(options: ConversationRunnerOptions) {
    super({
      tab: "conversation",
      phase: "idle",
      text: options.text,
      error: "",
      caption: "Wybierz głos i zacznij od swojego pytania.",
      spoken: "",
      conversationId: "",
      transcript: [],
      readsAloud: true,
      listensAgain: false,
      showsCompanion: false,
    });
    this.#options = options;
  }

  readonly setText = (text: string): void => this.show({ text });

  /** The question in the field, if it has been sent and the user is waiting for its response. */
  pendingQuestion(): PendingQuestion | undefined {
    return this.#pending?.text === this.view().text ? this.#pending : undefined;
  }

  readonly setListensAgain = (listensAgain: boolean): void => this.show({ listensAgain });

  /** `listensAgain` needs reading aloud, so it is turned off as well. */
  readonly setReadsAloud = (readsAloud: boolean): void =>
    this.show({ readsAloud, ...(!readsAloud && { listensAgain: false }) });

  readonly stop = (): void => this.#becomeIdle(STOPPED, { listensAgain: false });

  readonly openTab = (tab: StudioTab): void => {
    this.stop();
    this.show({ tab, error: "" });
  };

  /** Switches between the chosen character and the 3D companion, and starts a new conversation. */
  readonly setShowsCompanion = (showsCompanion: boolean): void => {
    this.stop();
    this.show({ showsCompanion, conversationId: "", transcript: [], error: "" });
  };

  readonly send = async (): Promise<void> => {
    const { text, phase, conversationId, showsCompanion } = this.view();
    const message = text.trim();
    if (!message || phase === "thinking") return;
    const { isCurrent } = this.#startPhase("thinking", "Velta przygotowuje odpowiedź…");
    if (this.#willReadAloud()) this.#options.player.unlock();
    try {
      const { mode } = this.#options.settings();
      const request = { ...(conversationId && { conversationId }), message, mode };
      const pending = this.#options.ask({ ...request, companion: showsCompanion });
      this.#pending = { text, response: pending };
      const response = await pending;
      if (isCurrent()) this.#showResponse(response, text);
    } catch (failure) {
      if (!isCurrent()) return;
      const { status = 0 } = failure instanceof ApiError ? failure : {};
      this.#becomeIdle(wasRefused(status) ? NOT_SENT : UNCONFIRMED, {
        error: errorText(failure),
        listensAgain: false,
        // The conversation was deleted elsewhere, so the next question starts a new one.
        ...(status === 404 && { conversationId: "" }),
      });
    }
  };

  /** Reads a response of the open conversation again. */
  readonly readAgain = (messageIndex: number): Promise<void> => {
    this.#options.player.unlock();
    return this.#read(messageIndex);
  };

  async #read(messageIndex: number, isNew = false): Promise<void> {
    const { conversationId, showsCompanion } = this.view();
    const { isCurrent, signal } = this.#startPhase("thinking", "Przygotowuję polski głos…");
    try {
      const { characterVoice, companionVoice } = this.#options.settings();
      const request = {
        conversationId,
        messageIndex,
        ...(showsCompanion ? companionVoice : characterVoice),
      };
      const reply = await this.#options.speak(request, signal);
      if (!isCurrent()) return;
      const { truncated, spokenText, visemes } = reply;
      const caption = truncated ? "Początek odpowiedzi: " : "";
      const isOver = await this.#play(soundOf(reply), caption, spokenText, visemes);
      if (isOver && this.view().listensAgain) await this.listen();
    } catch (failure) {
      if (!isCurrent()) return;
      // The user did not ask for this sound, so a refusal is not an error: explain it once and turn
      // reading off.
      if (isNew && failure instanceof ApiError && failure.status === 403)
        this.#becomeIdle(failure.message, { readsAloud: false, listensAgain: false });
      else this.#becomeIdle(YOUR_TURN, { error: errorText(failure), listensAgain: false });
    }
  }

  /** Plays a prepared recording, so it also works without AI. */
  readonly playSample = async (id: VoiceSettings["voice"]): Promise<void> => {
    this.stop();
    const { name, sample } = studioVoice(id);
    await this.#play(sample, `Próbka głosu ${name} · nagranie syntetyczne, bez rozmowy z AI.`);
  };

  readonly listen = async (): Promise<void> => {
    if (!this.#options.settings().canHear) return;
    const caption = "Słucham po polsku. Naciśnij Stop, aby zakończyć.";
    const { isCurrent } = this.#startPhase("listening", caption);
    const { said, stop } = this.#options.listen();
    this.#stopMedia = stop;
    const timer = setTimeout(() => {
      if (!isCurrent()) return;
      const timeUp = "Minął czas nasłuchiwania. Naciśnij mikrofon ponownie.";
      this.#becomeIdle(timeUp, { listensAgain: false });
    }, MAX_LISTENING);
    try {
      const text = await said;
      if (isCurrent()) await this.#handleSpeech(text);
    } catch (failure) {
      if (!isCurrent()) return;
      this.#becomeIdle(YOUR_TURN, { error: errorText(failure) || "Mikrofon jest niedostępny." });
    } finally {
      clearTimeout(timer);
    }
  };

  /** If nothing was heard, keep the typed text. */
  async #handleSpeech(text: string | undefined): Promise<void> {
    if (!text) return this.#becomeIdle(ANSWER_OR_WRITE);
    this.#becomeIdle("Sprawdź rozpoznane polecenie i zatwierdź działanie.", { text });
    if (this.view().tab === "conversation") await this.send();
  }

  #showResponse(
    { reply, answerIndex = null, conversationId, safety }: AiChatResponse,
    sentText: string,
  ): void {
    const { text, transcript, conversationId: openId } = this.view();
    this.#becomeIdle(safety ? READ_SUPPORT : YOUR_TURN, {
      transcript: [
        // Without an open conversation, this exchange starts a new transcript.
        ...(openId ? transcript : []),
        { role: "user", content: sentText.trim() },
        { role: "assistant", content: reply, answerIndex },
      ],
      // Text that was typed meanwhile is the next question.
      text: text === sentText ? "" : text,
      conversationId: safety ? "" : conversationId,
      ...(safety ? { listensAgain: false } : {}),
    });
    if (!safety && answerIndex !== null && this.#willReadAloud())
      void this.#read(answerIndex, true);
  }

  #willReadAloud = (): boolean => this.view().readsAloud && this.#options.settings().canSpeak;

  /** Returns whether the sound played to its end. */
  async #play(
    sound: Blob | string,
    caption: string,
    spoken = "",
    cues?: readonly VoiceCue[],
  ): Promise<boolean> {
    const { isCurrent } = this.#startPhase("speaking", caption, spoken);
    const { player: audio, started, ended, stop } = this.#options.player.play(sound);
    this.#stopMedia = stop;
    started.then(
      () => {
        if (cues && this.view().showsCompanion && isCurrent())
          this.speech.current = { audio, cues };
      },
      () => {},
    );
    const end = await ended;
    if (!isCurrent()) return false;
    // If something else paused the sound, such as a phone call, don't open the microphone.
    if (end === "paused" || end === "stopped") this.stop();
    else if (end === "over") this.#becomeIdle(ANSWER_OR_WRITE);
    else this.#becomeIdle(YOUR_TURN, { error: end === "refused" ? SOUND_REFUSED : UNPLAYABLE });
    return end === "over";
  }

  #startPhase(phase: ConversationView["phase"], caption: string, spoken = "") {
    const turn = this.#stopCurrent();
    this.show({ phase, caption, spoken, error: "" });
    return turn;
  }

  #becomeIdle(caption: string, more: Partial<ConversationView> = {}): void {
    this.#stopCurrent();
    this.show({ phase: "idle", caption, spoken: "", ...more });
  }

  /**
   * Stops the current phase. Returns the next one's abort signal, and a function that tells whether
   * it is still current.
   */
  #stopCurrent() {
    const turn = this.begin();
    this.#pending = undefined;
    this.speech.current = undefined;
    const stopMedia = this.#stopMedia;
    this.#stopMedia = () => {};
    stopMedia();
    return turn;
  }
}
