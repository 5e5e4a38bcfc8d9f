interface SpeechQueueOptions {
  /** May be called while the previous sentence is still playing. */
  makeSound: (sentence: string, signal: AbortSignal) => Promise<ArrayBuffer>;
  play: (sound: ArrayBuffer, signal: AbortSignal) => Promise<void>;
  /** Speaks a sentence whose sound could not be created or played. */
  speakInstead: (sentence: string, signal: AbortSignal) => Promise<void>;
}

interface Item {
  sentence: string;
  sound?: Promise<ArrayBuffer>;
}

/** Speaks sentences in order, and prepares at most one in advance. */
export function createSpeechQueue({ makeSound, play, speakInstead }: SpeechQueueOptions) {
  let items: Item[] = [];
  let playback = new AbortController();
  let isPlaying = false;

  function soundOf(item: Item): Promise<ArrayBuffer> {
    if (!item.sound) {
      item.sound = makeSound(item.sentence, playback.signal);
      // The error is handled when it is this sentence's turn; avoid an unhandled rejection until
      // then.
      item.sound.catch(() => {});
    }
    return item.sound;
  }

  function prepareNext(): void {
    if (isPlaying && items[1]) void soundOf(items[1]);
  }

  async function say(item: Item, signal: AbortSignal): Promise<void> {
    try {
      const sound = await soundOf(item);
      if (signal.aborted) return;
      isPlaying = true;
      const played = play(sound, signal);
      prepareNext();
      await played;
    } catch {
      if (!signal.aborted) await speakInstead(item.sentence, signal).catch(() => {});
    }
    if (!signal.aborted) isPlaying = false;
  }

  async function run({ signal }: AbortController): Promise<void> {
    while (items[0] && !signal.aborted) {
      await say(items[0], signal);
      if (!signal.aborted) items.shift();
    }
  }

  return {
    add(sentence: string): void {
      items.push({ sentence });
      if (items.length === 1) void run(playback);
      else prepareNext();
    },
    /** Stops immediately. */
    cancel(): void {
      playback.abort();
      playback = new AbortController();
      items = [];
      isPlaying = false;
    },
  };
}
