import { speakableSentence } from "./cleanTextForSpeech";
import { splitOutsideCodeBlocks } from "./splitSentences";

export type SentenceFeed = ReturnType<typeof createSentenceFeed>;

/** Passes on the sentences of a response while it is still arriving. */
export function createSentenceFeed(say: (sentence: string) => void, maxLength = 500) {
  let text = "";
  let isClosed = false;

  function flush(isFinal: boolean): void {
    const { sentences, consumed } = splitOutsideCodeBlocks(text, isFinal, maxLength);
    text = text.slice(consumed);
    for (const sentence of sentences) {
      const spoken = speakableSentence(sentence);
      if (spoken) say(spoken);
    }
  }

  return {
    push(piece: string): void {
      if (isClosed || !piece) return;
      text += piece;
      flush(false);
    },
    /** Call this when the response is complete. */
    end(): void {
      if (isClosed) return;
      isClosed = true;
      flush(true);
    },
    cancel(): void {
      isClosed = true;
    },
  };
}
