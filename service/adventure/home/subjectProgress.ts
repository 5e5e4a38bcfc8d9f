import type { SubjectProgress } from "../../../src/adventure/home/studentDashboard";
import type { LandName, Mission } from "../missions/Mission";
import { gradeDifference, missions } from "../missions/missions";
import { isIndependent } from "../practice/exercises";
import { skills } from "../practice/skills/skills";
import type { StartedExercise, StartedMission } from "../startedWork";

const subjectOfLand: Record<LandName, string> = {
  "Las Liczb": "Matematyka",
  "Kraina Słów": "Język polski",
  "Planeta Wiedzy": "Przyroda",
  "Strefa AI": "AI i technologia",
  CyberMiasto: "Bezpieczeństwo cyfrowe",
};

/** 100% of a skill: three exercises without mistakes or hints on each of the three levels. */
const EXERCISES_PER_SKILL = 9;

/**
 * If a mission's grades differ from the pupil's by more than this, it counts only after the pupil
 * has started it.
 */
const MAX_GRADE_DIFFERENCE = 2;

/** The exercises of one skill, or one mission. */
interface Part {
  subject: string;
  skill: string;
  to: string;
  done: number;
  all: number;
}

/** The pupil's progress in each subject that they have started, and in its skills. */
export function subjectProgress(
  work: { missions: readonly StartedMission[]; exercises: readonly StartedExercise[] },
  grade: number,
): SubjectProgress[] {
  const parts: Part[] = [
    ...skills.map(({ id, name }) => {
      const independent = work.exercises.filter(
        (exercise) => exercise.skill === id && exercise.completedAt && isIndependent(exercise),
      );
      const done = Math.min(EXERCISES_PER_SKILL, independent.length);
      return {
        subject: "Matematyka",
        skill: name,
        to: "/app/practice",
        done,
        all: EXERCISES_PER_SKILL,
      };
    }),
    ...missions.flatMap((mission) => {
      const started = work.missions.find(({ missionId }) => missionId === mission.id);
      if (!started && gradeDifference(grade, mission) > MAX_GRADE_DIFFERENCE) return [];
      const { world, title, steps } = mission;
      // If the skill has the same name as the subject, show the mission's title, which says more.
      const skill = mission.skill === subjectOf(mission) ? title : mission.skill;
      const to = `/app/quests?world=${encodeURIComponent(world)}`;
      return {
        subject: subjectOf(mission),
        skill,
        to,
        done: started?.step ?? 0,
        all: steps.length,
      };
    }),
  ];
  return namesOf(parts, "subject").flatMap((name) => {
    const own = parts.filter(({ subject }) => subject === name);
    const shares = namesOf(own, "skill").map((skill) => ({
      name: skill,
      share: shareOf(own.filter((part) => part.skill === skill)),
    }));
    const startedSkills = shares.filter(({ share }) => share > 0);
    if (!startedSkills.length) return [];
    return {
      name,
      percent: percent(shares.reduce((sum, { share }) => sum + share, 0) / shares.length),
      to: own[0]?.to ?? "/app/quests",
      skills: startedSkills
        // The skill closest to 100% comes first. Finished skills come last, since 1 % 1 is 0.
        .sort((one, other) => (other.share % 1) - (one.share % 1))
        .map(({ name, share }) => ({ name, percent: percent(share) })),
    };
  });
}

const namesOf = (parts: readonly Part[], key: "subject" | "skill") => [
  ...new Set(parts.map((part) => part[key])),
];

/** The subject of a mission. "Kraina Słów" also has a mission about English. */
export const subjectOf = ({ world, skill }: Mission) =>
  skill === "Język angielski" ? skill : subjectOfLand[world];

function shareOf(parts: readonly Part[]): number {
  const sum = (key: "done" | "all") => parts.reduce((total, part) => total + part[key], 0);
  return sum("done") / sum("all");
}

/**
 * Rounds down, so that 100% appears only if nothing is left. The small addition corrects inexact
 * results: 0.29 * 100 is 28.999….
 */
const percent = (share: number) => Math.floor(share * 100 + 1e-9);
