import { phonePlatform } from "./platform";
import type { VeltaSpeech } from "./veltaSpeech";

/** Whether this device could turn speech into text: only the phone app can. */
export const isSpeechPhone = phonePlatform === "android" || phonePlatform === "ios";

/** A browser never fetches what only the phone understands. */
async function ask<Answer>(
  question: (speech: typeof VeltaSpeech) => Promise<Answer>,
): Promise<Answer> {
  const phone = await import("./veltaSpeech");
  return question(phone.VeltaSpeech);
}

export const speechCapabilities = () => ask((speech) => speech.capabilities());

export const requestPolishSpeech = () => ask((speech) => speech.requestPolishModel());

export interface Listening {
  /** One utterance, or nothing when nobody spoke or the listening was stopped. */
  said: Promise<string | undefined>;
  stop: () => void;
}

/** Switches the microphone on. Whatever the phone still answers after a stop is heard by nobody. */
export function listenToSpeech(): Listening {
  let hasEnded = false;
  let end = () => {};
  const said = new Promise<string | undefined>((resolve, reject) => {
    end = () => resolve(undefined);
    ask((speech) => speech.listen({ offlineOnly: true })).then(
      ({ text }) => resolve(text.trim() ? text : undefined),
      reject,
    );
  }).finally(() => {
    hasEnded = true;
  });
  return {
    said,
    stop() {
      // The next listening may be under way by now, and is not to be cancelled.
      if (hasEnded) return;
      hasEnded = true;
      end();
      ask((speech) => speech.cancel()).catch(() => {});
    },
  };
}
