/**
 * Must run in a click handler: some devices speak later only if a click started the first speech.
 */
export function unlockLocalVoice(): void {
  if ("speechSynthesis" in globalThis) speechSynthesis.speak(new SpeechSynthesisUtterance(""));
}

const MAX_DURATION = 60_000;

/** Speaks a Polish text with the device's own voice, if it has one. */
export function speakLocally(text: string, signal: AbortSignal): Promise<void> {
  if (!("speechSynthesis" in globalThis) || signal.aborted) return Promise.resolve();
  const speech = new SpeechSynthesisUtterance(text);
  speech.lang = "pl-PL";
  speech.voice = speechSynthesis.getVoices().find(({ lang }) => /^pl/i.test(lang)) ?? null;

  return new Promise((resolve) => {
    const speaking = new AbortController();
    const end = () => {
      clearTimeout(timeout);
      speaking.abort();
      resolve();
    };
    // Some devices never report the end of the speech.
    const timeout = setTimeout(end, Math.min(4000 + 150 * text.length, MAX_DURATION));
    const stop = () => {
      speechSynthesis.cancel();
      end();
    };
    signal.addEventListener("abort", stop, { signal: speaking.signal });
    speech.addEventListener("end", end);
    speech.addEventListener("error", end);
    speechSynthesis.speak(speech);
  });
}
