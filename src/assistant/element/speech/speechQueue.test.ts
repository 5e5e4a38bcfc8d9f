/*
 * Checks the order in which the speech queue makes, plays and replaces sounds. The helper gives
 * the queue fake steps that write to one log, and the test decides when a sound ends. Both tests
 * add sentences, let the pending promises settle and then compare the log.
 */
import { expect, it } from "vitest";
import { createSpeechQueue } from "./speechQueue";

/** A queue whose sounds the test ends one by one, with a log of its steps. */
function queue() {
  const done: string[] = [];
  let endSound = () => {};
  const speech = createSpeechQueue({
    makeSound: async (sentence) => {
      done.push(`make ${sentence}`);
      // "b" stands for a sentence whose sound can't be made; its attempt is logged before it
      // fails.
      if (sentence === "b") throw new Error();
      return new TextEncoder().encode(sentence).buffer;
    },
    play: (sound) => {
      done.push(`play ${new TextDecoder().decode(sound)}`);
      // Stays pending until the test calls `endSound`, so playback lasts as long as the test
      // wants.
      return new Promise((resolve) => {
        endSound = resolve;
      });
    },
    speakWithFallback: async (sentence) => void done.push(`say ${sentence}`),
  });
  // A timeout runs after the promise callbacks that are already queued, so steps that wait for
  // promises alone have finished by then.
  const settle = () => new Promise((resolve) => setTimeout(resolve));
  // The wrapper looks up `endSound` at call time. Returning the variable itself would hand out the
  // first, empty function, since `play` replaces it.
  return { speech, done, settle, endSound: () => endSound() };
}

it("prepares one sentence ahead, and uses the fallback for one that fails", async () => {
  const { speech, done, settle, endSound } = queue();
  for (const sentence of ["a", "b", "c"]) speech.add(sentence);
  await settle();
  // "b" has already failed, but its fallback must wait for "a" to end. "make c" is absent because
  // the queue looks just one sentence ahead.
  expect(done).toEqual(["make a", "play a", "make b"]);
  endSound();
  await settle();
  // The fallback finishes at once, so "c" is made and played within the same wait.
  expect(done.slice(3)).toEqual(["say b", "make c", "play c"]);
});

it("stops immediately, and can speak again later", async () => {
  const { speech, done, settle, endSound } = queue();
  speech.add("a");
  speech.add("c");
  await settle();
  speech.cancel();
  speech.add("d");
  // Ends the sound of "a", which was cancelled before. That late end must not bring back "c",
  // which was made but never played, or disturb "d".
  endSound();
  await settle();
  expect(done).toEqual(["make a", "play a", "make c", "make d", "play d"]);
});
