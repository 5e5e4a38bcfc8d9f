/*
 * Builds the full list of missions from the written ones of each topic. Missions get their land
 * first; those of the last land are made by joining the list of safety stories, which gives id and
 * grades, with the written story mission of that id. One final pass then adds the xp, 10 plus 10
 * per minute, and moves the right options. It numbers the steps across all lands, so inserting or
 * reordering a mission shifts the answer positions in those after it. The list is built while the
 * module loads, so the distances must be defined above it.
 */
import { missionStories } from "../../../src/adventure/safety/stories/missionStories";
import type { StoryId } from "../../../src/adventure/safety/stories/storyList";
import { aiMissions } from "./ai/missions";
import { habitMissions } from "./habits/missions";
import type {
  LandName,
  Mission,
  MissionStep,
  StoryMission,
  WrittenMission,
  WrittenStep,
} from "./Mission";
import { numberMissions } from "./numbers/missions";
import { peopleMissions } from "./people/missions";
import { planetMissions } from "./planet/missions";
import { privacyMissions } from "./privacy/missions";
import { scamMissions } from "./scams/missions";
import { truthMissions } from "./truth/missions";
import { wordMissions } from "./words/missions";

/**
 * The `StoryId` key type makes a story without a mission a type error. If two topics used the same
 * id, the later spread would win. A mission whose id isn't in the story list stays out of the
 * game's list, since the land is built from the stories and not from this record.
 */
const storyMissions: Record<StoryId, StoryMission> = {
  ...scamMissions,
  ...privacyMissions,
  ...peopleMissions,
  ...truthMissions,
  ...habitMissions,
};

/**
 * How far the right option is from the last one, for each step in turn. Pupils shouldn't notice a
 * pattern.
 */
const distancesFromEnd = [1, 2, 0, 0, 2, 1, 0, 1, 2, 2];

/** All missions, by land. */
export const missions: readonly Mission[] = [
  ...inLand("Las Liczb", numberMissions),
  ...inLand("Kraina Słów", wordMissions),
  ...inLand("Planeta Wiedzy", planetMissions),
  ...inLand("Strefa AI", aiMissions),
  ...inLand(
    "CyberMiasto",
    missionStories.map(({ missionId, grades }) => ({
      id: missionId,
      grades,
      ...storyMissions[missionId],
    })),
  ),
].map(({ steps: [first, second, third], ...mission }, index) => ({
  ...mission,
  xp: 10 + 10 * mission.minutes,
  steps: [
    placeRightOption(first, 3 * index),
    placeRightOption(second, 3 * index + 1),
    placeRightOption(third, 3 * index + 2),
  ],
}));

/** The difference between a pupil's grade and the closest grade of the mission. */
export const gradeDifference = (grade: number, { grades }: Pick<Mission, "grades">) =>
  Math.min(...grades.map((own) => Math.abs(own - grade)));

/**
 * Can be called further up because function declarations are hoisted. It keeps the written order,
 * which matters as the answer positions depend on it.
 */
function inLand(world: LandName, written: readonly WrittenMission[]) {
  // Copies each mission, so the written data stays unchanged.
  return written.map((mission) => ({ ...mission, world }));
}

/**
 * Turns a written step, whose right option comes first, into one with that option at a varied but
 * repeatable position, returned as `right`. The same step index gives the same place on each load.
 * The ten distances are reused in turn: step 13 uses entry 3, which is 0, so the right option goes
 * last.
 */
function placeRightOption({ prompt, options }: WrittenStep, stepIndex: number): MissionStep {
  // Relies on the first option being the right one; nothing else in the written step says so.
  const [rightOption, ...others] = options;
  // Leaves out undefined entries, so that the length below counts only real options and the
  // position isn't pushed beyond them.
  const wrong = others.filter((option) => option !== undefined);
  // Counts back from the end, so it works for three or four options. With two wrong ones,
  // distances 0, 1 and 2 give indexes 2, 1 and 0; with three wrong ones they give 3, 2 and 1. At
  // least two wrong options are needed, as a single one with distance 2 would give −1. The modulo
  // keeps the lookup within the list, so `?? 0` only satisfies the type checker.
  const right = wrong.length - (distancesFromEnd[stepIndex % distancesFromEnd.length] ?? 0);
  // Inserts without removing anything. The wrong options keep their written order around the right
  // one, and `right` is its index in the new array.
  return { prompt, options: wrong.toSpliced(right, 0, rightOption), right };
}
