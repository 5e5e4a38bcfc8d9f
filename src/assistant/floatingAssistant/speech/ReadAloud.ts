import { playSound } from "../../../core/sound/playSound";
import { silentSound } from "../../../core/sound/silentSound";
import type { AssistantClient, AssistantConfig } from "../../protocol/assistantClient";
import { createSentenceFeed, type SentenceFeed } from "./sentenceFeed";
import { speakLocally, unlockLocalVoice } from "./speakLocally";
import { createSpeechQueue } from "./speechQueue";

/** The client that requests the server's voice, and the settings once they have loaded. */
interface ServerVoice {
  client: Pick<AssistantClient, "speech">;
  config?: AssistantConfig;
}

/** Reads responses aloud while they arrive, with the server's voice or else the device's. */
export class ReadAloud {
  isOn = false;
  readonly #serverVoice: () => ServerVoice;
  #player: HTMLAudioElement | undefined;
  #feed: SentenceFeed | undefined;
  /** The server's voice has failed; the next question tries it again. */
  #isBroken = false;

  constructor(serverVoice: () => ServerVoice) {
    this.#serverVoice = serverVoice;
  }

  readonly #queue = createSpeechQueue({
    makeSound: async (sentence, signal) => {
      const { client, config } = this.#serverVoice();
      if (this.#isBroken || !config?.voice.enabled) throw new Error("the server has no voice");
      try {
        return await client.speech(sentence, config.voice.defaultVoice, { signal });
      } catch (failure) {
        if (!signal.aborted) this.#isBroken = true;
        throw failure;
      }
    },
    play: async (sound, signal) => {
      const played = playSound(new Blob([sound], { type: "audio/wav" }), this.#player);
      signal.addEventListener("abort", played.stop, { once: true });
      await played.started;
      // Someone paused it from outside, such as with the headphones: stay silent.
      if ((await played.ended) === "paused") this.stop();
    },
    speakInstead: speakLocally,
  });

  /** Must run in a click handler, so that the device allows sound later. */
  toggle(): void {
    this.isOn = !this.isOn;
    if (this.isOn) {
      this.#player ??= new Audio();
      playSound(silentSound(), this.#player).started.catch(() => {});
      unlockLocalVoice();
    } else this.stop();
  }

  /** Call this when the user asks a new question. */
  beginQuestion(): void {
    this.stop();
    this.#isBroken = false;
  }

  /** Returns a feed for the next response, or undefined if reading aloud is off. */
  startFeed(): SentenceFeed | undefined {
    this.#feed?.cancel();
    this.#feed = this.isOn ? createSentenceFeed(this.#queue.add) : undefined;
    return this.#feed;
  }

  stop(): void {
    this.#feed?.cancel();
    this.#feed = undefined;
    this.#queue.cancel();
  }
}
