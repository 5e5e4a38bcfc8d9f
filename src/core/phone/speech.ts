import { phonePlatform } from "./platform";
import type { VeltaSpeech } from "./veltaSpeech";

/** Whether this device may be able to turn speech into text; only the phone app can. */
export const maySupportSpeech = phonePlatform === "android" || phonePlatform === "ios";

/** Calls the phone's speech plugin. It loads on first use, so browsers never download it. */
async function callPlugin<Result>(
  call: (speech: typeof VeltaSpeech) => Promise<Result>,
): Promise<Result> {
  const phone = await import("./veltaSpeech");
  return call(phone.VeltaSpeech);
}

export const speechCapabilities = () => callPlugin((speech) => speech.capabilities());

/** Asks the phone's system to download its Polish language package. */
export const requestPolishSpeech = () => callPlugin((speech) => speech.requestPolishModel());

export interface Listening {
  /** The recognised sentence; undefined if nobody spoke or listening was stopped. */
  said: Promise<string | undefined>;
  stop: () => void;
}

/** Turns on the microphone. Results that arrive after a stop are ignored. */
export function listenToSpeech(): Listening {
  let hasEnded = false;
  let end = () => {};
  const said = new Promise<string | undefined>((resolve, reject) => {
    end = () => resolve(undefined);
    callPlugin((speech) => speech.listen({ offlineOnly: true })).then(
      ({ text }) => resolve(text.trim() ? text : undefined),
      reject,
    );
  }).finally(() => {
    hasEnded = true;
  });
  return {
    said,
    stop() {
      // Another recording may be running by now and must not be cancelled.
      if (hasEnded) return;
      hasEnded = true;
      end();
      callPlugin((speech) => speech.cancel()).catch(() => {});
    },
  };
}
