/*
 * Checks the finished missions, after the right options have been moved into place, so it covers
 * both the written texts and the placement. The first test looks at coverage of stories, grades
 * and lands, the second at the wording and translation of the steps, and the third at whether a
 * pupil could guess answers from position or length. The tests share a flat list of steps, in
 * which a step carries its mission's id for messages and a flag that picks the stricter length
 * limits.
 */
import { expect, it } from "vitest";
import { missionStories } from "../../../src/adventure/safety/stories/missionStories";
import { missionEnglish } from "./missionEnglish";
import { missions } from "./missions";

/**
 * The lands come from the missions themselves, so a new land is held to the grade check as soon as
 * it has its first mission.
 */
const lands = [...new Set(missions.map(({ world }) => world))];
/**
 * The lowest grade decides which limits apply: a mission for grades 2 and 3 must suit the youngest
 * readers, while one for grades 3 and 4 gets the longer limits.
 */
const steps = missions.flatMap(({ id, grades, steps }) =>
  steps.map((step) => ({ ...step, id, isForYoungest: Math.min(...grades) <= 2 })),
);
/** The maximum length of a text for the youngest readers, and for all others. */
const maxLength = { prompt: [100, 175], option: [40, 45], reply: [110, 125] } as const;

// A land passes only if its missions together include all the grades from 1 to 8. A close grade
// doesn't count here, since the check uses `includes`.
it("has a mission for each safety story, and for each grade in each land", () => {
  const ids = missions.map(({ id }) => id);
  // The order doesn't matter and further ids are allowed, because the other lands have missions
  // without a safety story.
  expect(ids).toEqual(expect.arrayContaining(missionStories.map(({ missionId }) => missionId)));
  // A set drops duplicates, so the sizes differ as soon as two missions share an id.
  expect(new Set(ids).size).toBe(ids.length);
  // Collects each gap as land and grade, such as "Las Liczb 3", so that one failing run names all
  // of them.
  const missing = lands.flatMap((land) =>
    [1, 2, 3, 4, 5, 6, 7, 8]
      .filter((grade) => !missions.some((one) => one.world === land && one.grades.includes(grade)))
      .map((grade) => `${land} ${grade}`),
  );
  expect(missing).toEqual([]);
});

// Gathers the faults of all steps before the single assertion, so a failure lists every text to
// correct rather than just the first.
it("has short texts with punctuation and translations, and repeats none within a step", () => {
  const faults = steps.flatMap(({ id, prompt, options, isForYoungest }) => {
    // Flattening the pairs gives option, reply, option, reply and so on. Even indexes are
    // therefore options and odd ones replies, which the next statement relies on to pick the kind.
    const replies = options.flat();
    const texts = [
      { kind: "prompt", text: prompt } as const,
      ...replies.map((text, index) => ({ kind: index % 2 ? "reply" : "option", text }) as const),
    ];
    // Options may lack final punctuation, but prompts and replies need it, optionally followed by
    // a closing ”. Straight quotes, a spaced hyphen and double spaces are rejected, while a real
    // minus sign or a dash passes. A translation is required if the text has a letter and is
    // longer than one character: "8 zł" needs an entry even though its English is the same, but
    // "0,4" would pass without one.
    const isValid = ({ kind, text }: (typeof texts)[number]) =>
      text.length <= maxLength[kind][isForYoungest ? 0 : 1] &&
      (kind === "option" || /[.?!]”?$/.test(text)) &&
      !/["']| - |\s{2}/.test(text) &&
      (text in missionEnglish || !/\p{L}/u.test(text) || text.length === 1);
    // Compares options and replies of this step together, but not the prompt. The same text may
    // still appear in different steps.
    const isRepeated = new Set(replies).size < replies.length;
    // The length is part of the message, so a text over its limit can be told from one with a
    // punctuation or translation fault.
    return [
      ...texts.filter((text) => !isValid(text)).map(({ text }) => `${id} ${text.length} ${text}`),
      ...(isRepeated ? [`${id} has the same text twice`] : []),
    ];
  });
  expect(faults).toEqual([]);
});

// Measures shares over all missions, so adding or reordering missions can change the result even
// if no text in the old ones changed.
it("doesn't reveal the right option by its position or length", () => {
  // Returns the fraction of steps that match, from 0 to 1.
  const share = (matches: (step: (typeof steps)[number]) => boolean) =>
    steps.filter(matches).length / steps.length;
  // Among ten steps with three options each, the placement pattern puts the right one first 4
  // times, second 3 times and last 3 times. That peak of 0.4 stays under the limit, but leaves
  // little room for a less even pattern.
  for (const index of [0, 1, 2]) expect(share(({ right }) => right === index)).toBeLessThan(0.45);

  // True only if the right option is strictly longer than all the wrong ones. Lengths of 25, 17
  // and 23 with the first one right count as longest; "O 7", "O 8" and "O 9" tie at 3 characters
  // and don't.
  const isRightLongest = ({ options, right }: (typeof steps)[number]) => {
    const lengths = options.map(([text]) => text.length);
    // Takes out the right option's length and sorts the rest in descending order, so the first is
    // the longest wrong one. `toSpliced` returns a copy, so `lengths` still has the right option's
    // length at its index for the comparison below.
    const [longestWrong] = lengths.toSpliced(right, 1).sort((one, other) => other - one);
    return (lengths[right] ?? 0) > (longestWrong ?? 0);
  };
  expect(share(isRightLongest)).toBeLessThan(0.4);
  // Good shares overall could still hide a mission whose three answers all sit in the same place,
  // so each mission needs at least two different positions. The id is passed as the message, to
  // name the mission that fails.
  for (const { id, steps } of missions) {
    expect(new Set(steps.map(({ right }) => right)).size, id).toBeGreaterThan(1);
  }
});
