import { ApiError, anyRefusal, errorText } from "../../core/api/apiError";
import type { Listening } from "../../core/phone/speech";
import type { LatePlayer } from "../../core/sound/latePlayer";
import type { CompanionSpeech, VoiceCue } from "../companions/companionSpeech";
import { SOUND_REFUSED } from "../companions/LineRunner";
import { studioVoice } from "../preferences/studioVoices";
import { TurnRunner } from "../TurnRunner";
import type { AiChatAnswer, AiChatMessage, AiChatMode, AiChatRequest } from "../tutor/tutor";
import { type SpeechRequest, type SpokenReply, type StudioVoice, soundOf } from "./studioSpeech";

export type StudioTab = "conversation" | "commands";

export interface TalkView {
  tab: StudioTab;
  phase: "idle" | "listening" | "thinking" | "speaking";
  /** The text in the input field. */
  text: string;
  error: string;
  /** What the studio is currently doing. */
  caption: string;
  /** The assistant's words that are being read aloud. */
  spoken: string;
  conversationId: string;
  transcript: readonly AiChatMessage[];
  /** New responses are read aloud. */
  readsAloud: boolean;
  /** The microphone opens by itself after a response was read aloud. */
  listensAgain: boolean;
  /** The user's own companion speaks instead of the portrait. */
  isPreview: boolean;
}

/** Settings that may change while a request is running. */
export interface TalkWishes {
  mode: AiChatMode;
  /** The voice that reads: the chosen assistant's, or in the preview the companion's. */
  voice: StudioVoice;
  companion: StudioVoice;
  /** The server supports speech. */
  canSpeak: boolean;
  /** The device supports speech recognition, and it is allowed. */
  canHear: boolean;
}

interface TalkStart {
  /** The unsent text from the last visit. */
  text: string;
  wishes: () => TalkWishes;
  ask: (request: AiChatRequest, signal: AbortSignal) => Promise<AiChatAnswer>;
  speak: (request: SpeechRequest, signal: AbortSignal) => Promise<SpokenReply>;
  listen: () => Listening;
  player: LatePlayer;
}

const LONGEST = 20_000;

const STOPPED = "Zatrzymano. Mikrofon jest wyłączony.";
const YOUR_TURN = "Twoja kolej.";
const ANSWER_OR_WRITE = "Twoja kolej. Możesz odpowiedzieć głosem lub napisać.";
const NOT_SENT = "Wiadomość nie została wysłana. Możesz spróbować ponownie.";
const UNCONFIRMED = "Nie wiadomo, czy wiadomość dotarła. Możesz wysłać ją ponownie.";
const UNPLAYABLE = "Nie udało się odtworzyć dźwięku. Tekst pozostaje dostępny.";

/**
 * One conversation by voice and in writing. It does one thing at a time and shows which: each new
 * step aborts the current one, whose late results are ignored.
 */
export class TalkRunner extends TurnRunner<TalkView> {
  /** The companion on the screen reads this in every frame. */
  readonly speech: { current: CompanionSpeech | undefined } = { current: undefined };
  readonly #start: TalkStart;
  /** Stops the current recording or sound. */
  #hush = () => {};

  constructor(start: TalkStart) {
    super({
      tab: "conversation",
      phase: "idle",
      text: start.text,
      error: "",
      caption: "Wybierz głos i zacznij od swojego pytania.",
      spoken: "",
      conversationId: "",
      transcript: [],
      readsAloud: true,
      listensAgain: false,
      isPreview: false,
    });
    this.#start = start;
  }

  readonly write = (text: string): void => this.show({ text });

  readonly setListensAgain = (listensAgain: boolean): void => this.show({ listensAgain });

  /** The microphone opens after a response was read aloud, so without reading it can't. */
  readonly setReadsAloud = (readsAloud: boolean): void =>
    this.show({ readsAloud, ...(!readsAloud && { listensAgain: false }) });

  readonly stop = (): void => this.#rest(STOPPED, { listensAgain: false });

  readonly openTab = (tab: StudioTab): void => {
    this.stop();
    this.show({ tab, error: "" });
  };

  /** Another character speaks from now on, without the earlier conversation. */
  readonly setPreview = (isPreview: boolean): void => {
    this.stop();
    this.show({ isPreview, conversationId: "", transcript: [], error: "" });
  };

  readonly send = async (): Promise<void> => {
    const { text, phase, conversationId, isPreview } = this.view();
    const message = text.trim();
    if (!message || phase === "thinking") return;
    const { isCurrent, signal } = this.#turnTo("thinking", "Velta przygotowuje odpowiedź…");
    if (this.#readsNext()) this.#start.player.expect();
    try {
      const { mode } = this.#start.wishes();
      const request = { ...(conversationId && { conversationId }), message, mode };
      const answer = await this.#start.ask({ ...request, companion: isPreview }, signal);
      if (isCurrent()) this.#take(answer, text);
    } catch (failure) {
      if (!isCurrent()) return;
      const { status = 0 } = failure instanceof ApiError ? failure : {};
      this.#rest(anyRefusal(status) ? NOT_SENT : UNCONFIRMED, {
        error: errorText(failure),
        listensAgain: false,
        // The conversation was deleted elsewhere, so the next question starts a new one.
        ...(status === 404 && { conversationId: "" }),
      });
    }
  };

  /** Reads a response of the open conversation again. */
  readonly readAgain = (messageIndex: number): Promise<void> => {
    this.#start.player.expect();
    return this.#read(messageIndex);
  };

  async #read(messageIndex: number, isNew = false): Promise<void> {
    const { conversationId, isPreview } = this.view();
    const { isCurrent, signal } = this.#turnTo("thinking", "Przygotowuję polski głos…");
    try {
      const { voice, companion } = this.#start.wishes();
      const request = { conversationId, messageIndex, ...(isPreview ? companion : voice) };
      const reply = await this.#start.speak(request, signal);
      if (!isCurrent()) return;
      const { truncated, spokenText, visemes } = reply;
      const caption = truncated ? "Początek odpowiedzi: " : "";
      const isOver = await this.#play(soundOf(reply), caption, spokenText, visemes);
      if (isOver && this.view().listensAgain) await this.listen();
    } catch (failure) {
      if (!isCurrent()) return;
      // The user did not ask for this sound, so a refusal is no error: explain it once and turn
      // reading off.
      if (isNew && failure instanceof ApiError && failure.status === 403)
        this.#rest(failure.message, { readsAloud: false, listensAgain: false });
      else this.#rest(YOUR_TURN, { error: errorText(failure), listensAgain: false });
    }
  }

  /** Works without the server and without AI. */
  readonly playSample = async (id: StudioVoice["voice"]): Promise<void> => {
    this.stop();
    const { name, sample } = studioVoice(id);
    await this.#play(sample, `Próbka głosu ${name} · nagranie syntetyczne, bez rozmowy z AI.`);
  };

  readonly listen = async (): Promise<void> => {
    if (!this.#start.wishes().canHear) return;
    const caption = "Słucham po polsku. Naciśnij Stop, aby zakończyć.";
    const { isCurrent } = this.#turnTo("listening", caption);
    const { said, stop } = this.#start.listen();
    this.#hush = stop;
    const clock = setTimeout(() => {
      if (!isCurrent()) return;
      const late = "Minął czas nasłuchiwania. Naciśnij mikrofon ponownie.";
      this.#rest(late, { listensAgain: false });
    }, LONGEST);
    try {
      const text = await said;
      if (isCurrent()) await this.#hear(text);
    } catch (failure) {
      if (!isCurrent()) return;
      this.#rest(YOUR_TURN, { error: errorText(failure) || "Mikrofon jest niedostępny." });
    } finally {
      clearTimeout(clock);
    }
  };

  /** If nothing was heard, keep the typed text. */
  async #hear(text: string | undefined): Promise<void> {
    if (!text) return this.#rest(ANSWER_OR_WRITE);
    this.#rest("Sprawdź rozpoznane polecenie i zatwierdź działanie.", { text });
    if (this.view().tab === "conversation") await this.send();
  }

  #take({ reply, answerIndex = null, conversationId, safety }: AiChatAnswer, asked: string): void {
    const { text, transcript, conversationId: held } = this.view();
    this.#rest(safety ? "Przeczytaj informację o wsparciu." : YOUR_TURN, {
      transcript: [
        // Without an open conversation, this exchange starts a new transcript.
        ...(held ? transcript : []),
        { role: "user", content: asked.trim() },
        { role: "assistant", content: reply, answerIndex },
      ],
      // Text that was typed meanwhile is the next question.
      text: text === asked ? "" : text,
      conversationId: safety ? "" : conversationId,
      ...(safety ? { listensAgain: false } : {}),
    });
    if (!safety && answerIndex !== null && this.#readsNext()) void this.#read(answerIndex, true);
  }

  #readsNext = (): boolean => this.view().readsAloud && this.#start.wishes().canSpeak;

  /** Returns whether the sound played to its end. */
  async #play(
    sound: Blob | string,
    caption: string,
    spoken = "",
    cues?: readonly VoiceCue[],
  ): Promise<boolean> {
    const { isCurrent } = this.#turnTo("speaking", caption, spoken);
    const { player: audio, started, ended, stop } = this.#start.player.play(sound);
    this.#hush = stop;
    started.then(
      () => {
        if (cues && this.view().isPreview && isCurrent()) this.speech.current = { audio, cues };
      },
      () => {},
    );
    const end = await ended;
    if (!isCurrent()) return false;
    // If something else paused the sound, such as a phone call, don't open the microphone.
    if (end === "paused" || end === "stopped") this.stop();
    else if (end === "over") this.#rest(ANSWER_OR_WRITE);
    else this.#rest(YOUR_TURN, { error: end === "refused" ? SOUND_REFUSED : UNPLAYABLE });
    return end === "over";
  }

  #turnTo(phase: TalkView["phase"], caption: string, spoken = "") {
    const turn = this.#silence();
    this.show({ phase, caption, spoken, error: "" });
    return turn;
  }

  #rest(caption: string, more: Partial<TalkView> = {}): void {
    this.#silence();
    this.show({ phase: "idle", caption, spoken: "", ...more });
  }

  #silence() {
    const turn = this.begin();
    this.speech.current = undefined;
    const hush = this.#hush;
    this.#hush = () => {};
    hush();
    return turn;
  }
}
