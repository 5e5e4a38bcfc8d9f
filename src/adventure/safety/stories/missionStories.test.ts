/*
 * Checks the story collection against a fixed list of missions, then the wording of its texts and
 * the two functions that read it. Most tests flatten the stories into a list of names or texts and
 * compare what breaks a rule with an empty list, so that a failure prints the offending entries.
 * The numbers expected here depend on each other: a new mission changes the list of ids, the count
 * for its topic and the total of different texts.
 */
import { expect, it } from "vitest";
import { discussionQuestion } from "./discussionQuestion";
import { missionStories, missionStoryWithTopic } from "./missionStories";
import { safetyTopics } from "./safetyTopics";

/** The ids of the server's missions about online safety. */
const missionIds = `
  safe-prize safe-password safe-photo safe-kindness safe-deepfake safe-ai safe-break
  safe-stranger-chat safe-fake-ad safe-password-pet safe-screen-time safe-game-coins
  safe-share-location safe-group-chat safe-ai-picture safe-mail-link safe-sms-code
  safe-fake-news-school safe-fake-shop safe-app-permissions safe-stranger-meet safe-ai-text
  safe-hurtful-meme safe-headline safe-voice-clone safe-ai-homework`
  .trim()
  .split(/\s+/);

/**
 * The shortest and longest length allowed for each field, both inclusive, as counted by `length`.
 * The keys also choose which fields of a story are checked, so a text field that is not listed
 * here goes unchecked.
 */
const limits = {
  intro: [79, 139],
  takeaway: [53, 96],
  parentTalk: [65, 122],
  classTalk: [56, 108],
};

it("has one story for each mission, and some for each topic", () => {
  // The order counts too: a story that is missing, repeated or out of place fails here.
  expect(missionStories.map(({ missionId }) => missionId)).toEqual(missionIds);
  const counts = safetyTopics.map(({ id }) => [
    id,
    missionStories.filter(({ topic }) => topic === id).length,
  ]);
  // Topics with exactly two stories are dropped, so a topic without any would show up with 0. With
  // 12 topics, ten of them having two stories and two having three, the sum is 10 × 2 + 2 × 3 =
  // 26, one for each mission id.
  expect(counts.filter(([, count]) => count !== 2)).toEqual([
    ["prywatnosc", 3],
    ["cyberprzemoc", 3],
  ]);
});

it("has Albert in 11 stories, and most other characters in only one", () => {
  const names = missionStories.flatMap(({ characters }) => characters);
  // `names` keeps repeats, so this equals the number of stories only as long as no story lists the
  // same name twice.
  const count = (name: string) => names.filter((other) => other === name).length;
  expect(count("Albert")).toBe(11);
  const all = [...new Set(names)];
  // Distinct names are compared, not appearances: Albert weighs as one name here despite his 11
  // stories. Exactly half would not be enough.
  expect(all.filter((name) => count(name) === 1).length).toBeGreaterThan(all.length / 2);
});

it("has texts of the right length that end with a full sentence and are all different", () => {
  // Each story gives one entry for each field in `limits`, so 26 stories give 26 × 4 = 104
  // entries.
  const texts = missionStories.flatMap((story) =>
    Object.entries(limits).map(([field, [shortest = 0, longest = 0]]) => {
      // `Object.entries` types its keys as plain strings, so the cast is needed to read the field.
      const text = story[field as keyof typeof limits];
      const fits = text.length >= shortest && text.length <= longest;
      // The text has to end in a full stop, question mark or exclamation mark, with at most a
      // closing ” after it. Straight quotes, a hyphen used as a dash and double spaces are
      // refused, which keeps to Polish typography: „gruch” and — pass, "gruch" and a spaced - do
      // not.
      const isFullSentence = /[.?!]”?$/.test(text) && !/["']| - |\s{2}/.test(text);
      // `at` names the story, the field and the actual length, so a failure shows which text to
      // shorten or extend.
      return {
        at: `${story.missionId} ${field} ${text.length}`,
        text,
        isValid: fits && isFullSentence,
      };
    }),
  );
  expect(texts.filter(({ isValid }) => !isValid)).toEqual([]);
  // 26 stories × 4 fields: a smaller set means that two texts are identical, even if they belong
  // to different stories or fields.
  expect(new Set(texts.map(({ text }) => text)).size).toBe(104);
});

it("mentions every character in the opening scene", () => {
  // “Zosia” is looked up as “Zos”, which also matches the form “Zosi”. The search is
  // case-sensitive, and the result pairs the mission with the name that was not found.
  const missing = missionStories.flatMap(({ missionId, intro, characters }) =>
    // The endings of Polish names change, so compare only their beginnings.
    characters.filter((name) => !intro.includes(name.slice(0, 3))).map((name) => [missionId, name]),
  );
  expect(missing).toEqual([]);
});

it("finds a story with its topic, and none for other missions", () => {
  // `toMatchObject` ignores properties that are not listed, but the two arrays must match in full,
  // including their order.
  expect(missionStoryWithTopic("safe-sms-code")).toMatchObject({
    story: { grades: [4, 5, 6], characters: ["Lena", "Zosia"] },
    topic: { label: "Oszustwa w sieci" },
  });
  // “constructor” is a name that plain objects inherit, so a lookup that did not check for own
  // keys would find something there. “SAFE-PRIZE” shows that ids are case-sensitive.
  for (const id of ["", "words-1", "constructor", "SAFE-PRIZE"]) {
    expect(missionStoryWithTopic(id)).toBeUndefined();
  }
});

// `as const` keeps the roles and field names as literal types, so they can be passed as a `Role`
// and used to index a story. Student and parent share a text but not a title, while the two staff
// roles get the question for the class.
it.each([
  ["STUDENT", "Porozmawiaj w domu", "parentTalk"],
  ["PARENT", "Pytanie do rozmowy z dzieckiem", "parentTalk"],
  ["TEACHER", "Pytanie do rozmowy w klasie", "classTalk"],
  ["VICE_DIRECTOR", "Pytanie do rozmowy w klasie", "classTalk"],
] as const)("gives %s a question to discuss", (role, title, field) => {
  for (const story of missionStories) {
    expect(discussionQuestion(story, role)).toEqual({ title, text: story[field] });
    // A role that is neither student, parent nor teaching staff gets no question, whichever story
    // it is; the panel then shows the takeaway alone.
    expect(discussionQuestion(story, "PSYCHOLOGIST")).toBeUndefined();
  }
});
