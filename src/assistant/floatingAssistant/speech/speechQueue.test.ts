/*
 * Checks the order in which the speech queue makes, plays and replaces sounds. The fake functions
 * write each call to `steps`, and a sound lasts until the test ends it, so a test can look at the
 * queue in the middle of a sentence.
 */
import { expect, it } from "vitest";
import { createSpeechQueue } from "./speechQueue";

/** A queue that records its steps. Each sound plays until the test calls `endSound`. */
function queue() {
  const steps: string[] = [];
  let endSound = () => {};
  const speech = createSpeechQueue({
    makeSound: async (sentence) => {
      steps.push(`make ${sentence}`);
      if (sentence === "b") throw new Error();
      // The sound is the sentence's own bytes, so `play` can record which sentence it received.
      return new TextEncoder().encode(sentence).buffer;
    },
    play: (sound) => {
      steps.push(`play ${new TextDecoder().decode(sound)}`);
      return new Promise((resolve) => {
        endSound = resolve;
      });
    },
    speakInstead: async (sentence) => void steps.push(`say ${sentence}`),
  });
  // A timer runs after the promise callbacks that are already waiting, so the queue has gone as
  // far as it can.
  const settle = () => new Promise((resolve) => setTimeout(resolve));
  // The wrapper looks up `endSound` at each call, since every `play` replaces it.
  return { speech, steps, settle, endSound: () => endSound() };
}

it("prepares one sentence ahead, and uses the fallback for one that fails", async () => {
  const { speech, steps, settle, endSound } = queue();
  for (const sentence of ["a", "b", "c"]) speech.add(sentence);
  await settle();
  // "b" has already failed here, but its fallback waits for its turn. "c" is not made yet, as it
  // is two places ahead.
  expect(steps).toEqual(["make a", "play a", "make b"]);
  endSound();
  await settle();
  expect(steps.slice(3)).toEqual(["say b", "make c", "play c"]);
});

it("stops immediately, and can speak again later", async () => {
  const { speech, steps, settle, endSound } = queue();
  speech.add("a");
  speech.add("c");
  await settle();
  speech.cancel();
  speech.add("d");
  // This ends the cancelled "a", as "d" has not started to play. The old run must not remove "d"
  // from the new list.
  endSound();
  await settle();
  expect(steps).toEqual(["make a", "play a", "make c", "make d", "play d"]);
});
