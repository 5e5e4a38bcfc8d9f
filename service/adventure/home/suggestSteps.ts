/*
 * Builds the pupil's plan for today out of practice skills and missions, without reading the store
 * or the clock itself. Missions are ranked once, then one slot goes to the best mission outside
 * "CyberMiasto" and one to the best inside it. A slot whose mission was finished today stays
 * empty, so the result can have fewer than four steps. Texts are returned in Polish for the caller
 * to translate.
 */
import type { SuggestedStep } from "../../../src/adventure/home/schoolHome";
import type { Mission } from "../missions/Mission";
import { gradeDifference, missions } from "../missions/missions";
import { skillsForToday } from "../practice/exercises";
import { findSkill } from "../practice/skills/skills";
import type { SchoolTestSkills } from "../practice/skillsForSchoolTests";
import type { StartedExercise, StartedMission } from "../startedWork";

interface StartedWork {
  /**
   * Holds begun missions as well as finished ones. An empty completedAt marks a mission still in
   * progress.
   */
  missions: readonly StartedMission[];
  exercises: readonly StartedExercise[];
}

/**
 * Suggests two exercises, a mission and a mission about online safety for today. Finished steps are
 * replaced only tomorrow, so that the pupil can finish the plan.
 */
export function suggestSteps(
  started: StartedWork,
  schoolTestSkills: SchoolTestSkills,
  grade: number,
  isToday: (moment: string) => boolean,
): SuggestedStep[] {
  // Either value can be undefined if there are fewer than two skills to practise.
  const [first, second] = skillsForToday(started.exercises, schoolTestSkills.all);
  const startedOf = ({ id }: Mission) => started.missions.find(({ missionId }) => missionId === id);
  // False for a mission never started, for one in progress and for one finished today. These three
  // kinds therefore stay among the candidates.
  const wasFinishedBeforeToday = (mission: Mission) => {
    const { completedAt = "" } = startedOf(mission) ?? {};
    return completedAt !== "" && !isToday(completedAt);
  };
  // Missions finished today are not counted, so finishing one doesn't change this part of the
  // ranking until tomorrow.
  const finishedIn = (world: string) =>
    missions.filter((mission) => mission.world === world && wasFinishedBeforeToday(mission));
  // Begun missions come first: a begun one gives 0 and a new one 1, and 0 - 1 is negative. Next
  // comes the smaller distance from the pupil's grade, then the land with fewer finished missions.
  // Full ties keep the catalogue's order, because the sort is stable.
  const candidates = missions
    .filter((mission) => !wasFinishedBeforeToday(mission))
    .sort(
      (one, other) =>
        Number(!startedOf(one)) - Number(!startedOf(other)) ||
        gradeDifference(grade, one) - gradeDifference(grade, other) ||
        finishedIn(one.world).length - finishedIn(other.world).length,
    );
  const isSafety = ({ world }: Mission) => world === "CyberMiasto";
  // Either slot is undefined once the pupil has finished all missions of its kind before today.
  const chosen = [candidates.find((mission) => !isSafety(mission)), candidates.find(isSafety)];

  return [
    ...[first, second].flatMap((id): SuggestedStep[] => {
      // An id without a known skill gives no step rather than a broken link.
      const skill = findSkill(id ?? "");
      if (!skill) return [];
      const to = `/app/practice?skill=${skill.id}`;
      const subtitle = schoolTestSkills.upcoming.includes(skill.id)
        ? "Powtórka do sprawdzianu · Matematyka"
        : "Codzienna nauka · Matematyka";
      return [{ kind: "practice", title: skill.name, subtitle, minutes: 5, to }];
    }),
    // Missions finished today are already in the list of what the pupil did today.
    ...chosen.flatMap((mission): SuggestedStep[] => {
      // The mission finished today has already taken its slot, so dropping it here leaves a gap
      // instead of moving the next candidate up.
      if (!mission || startedOf(mission)?.completedAt) return [];
      const { id, title, world, minutes } = mission;
      // Finished missions have been dropped by now, so a started one is certainly still in
      // progress.
      const state = startedOf(mission) ? "misja w toku" : "nowa misja";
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
