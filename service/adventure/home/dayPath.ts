/*
 * Builds a pupil's plan for today from what they have begun, their grade and the skills needed for
 * tests. Exercises come first, then one ordinary mission and one from "CyberMiasto". Missions
 * finished before today are ruled out early, but those finished today are dropped only after the
 * choice, so their place stays empty until tomorrow.
 */
import type { SuggestedStep } from "../../../src/adventure/home/schoolHome";
import type { ExerciseDeed, MissionDeed } from "../deeds";
import type { Mission } from "../missions/Mission";
import { distanceFrom, missions } from "../missions/missions";
import { skillsForToday } from "../practice/exercises";
import { findSkill } from "../practice/skills/skills";
import type { TestSkills } from "../practice/skillsForTests";

interface Begun {
  missions: readonly MissionDeed[];
  exercises: readonly ExerciseDeed[];
}

/**
 * Suggests two exercises, a mission and a mission about online safety for today. Finished steps are
 * replaced only tomorrow, so that the plan has an end.
 */
export function dayPath(
  begun: Begun,
  forTests: TestSkills,
  grade: number,
  isToday: (moment: string) => boolean,
): SuggestedStep[] {
  const [first, second] = skillsForToday(begun.exercises, forTests.planned);
  const deedOf = ({ id }: Mission) => begun.missions.find(({ missionId }) => missionId === id);
  const isOver = (mission: Mission) => {
    const { completedAt = "" } = deedOf(mission) ?? {};
    return completedAt !== "" && !isToday(completedAt);
  };
  const doneIn = (land: string) => missions.filter((own) => own.world === land && isOver(own));
  // Begun missions come first, including those finished today, then those closest to the grade,
  // then those from lands with fewer missions finished before today. `filter` makes a new array,
  // so sorting leaves the shared list as it is.
  const open = missions
    .filter((mission) => !isOver(mission))
    .sort(
      (one, other) =>
        Number(!deedOf(one)) - Number(!deedOf(other)) ||
        distanceFrom(grade, one) - distanceFrom(grade, other) ||
        doneIn(one.world).length - doneIn(other.world).length,
    );
  const isSafety = ({ world }: Mission) => world === "CyberMiasto";
  const chosen = [open.find((mission) => !isSafety(mission)), open.find(isSafety)];

  return [
    ...[first, second].flatMap((id): SuggestedStep[] => {
      const skill = findSkill(id ?? "");
      if (!skill) return [];
      const to = `/app/practice?skill=${skill.id}`;
      // Only the label depends on `ahead`. A planned skill that isn't in it is shown as daily
      // learning.
      const subtitle = forTests.ahead.includes(skill.id)
        ? "Powtórka do sprawdzianu · Matematyka"
        : "Codzienna nauka · Matematyka";
      return [{ kind: "practice", title: skill.name, subtitle, minutes: 5, to }];
    }),
    // Missions finished today are already in the list of what the pupil did today.
    ...chosen.flatMap((mission): SuggestedStep[] => {
      // Must stay after the choice. Filtering these out earlier would put another mission in their
      // place today.
      if (!mission || deedOf(mission)?.completedAt) return [];
      const { id, title, world, minutes } = mission;
      const state = deedOf(mission) ? "misja w toku" : "nowa misja";
      return [
        {
          kind: isSafety(mission) ? "safe" : "mission",
          title,
          subtitle: `${world} · ${state}`,
          minutes,
          to: `/app/quests?mission=${id}`,
        },
      ];
    }),
  ];
}
