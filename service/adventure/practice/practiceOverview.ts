/*
 * Builds a teacher's summary of recent practice, one entry per class of this year. The school's
 * stored exercises are read once and cut to a recent window, then split by class through the
 * owner's id. Each class's share goes to progressIn, whose counts per skill feed the totals, the
 * skill list and the skill to focus on.
 */
import type {
  PracticeClassSummary,
  PracticeOverview,
} from "../../../src/adventure/practice/practice";
import { teachingStaffRoles } from "../../../src/core/school/roles";
import { addDays, warsawDayOf, warsawToday } from "../../../src/core/time/dates";
import type { Call } from "../../http/call";
import { visibleTo } from "../../rights";
import { type Exercise, progressIn, storedExercisesIn } from "./exercises";
import { skills } from "./skills/skills";

/**
 * Counts today as well, so the window is today and the 29 days before it.
 */
const DAYS = 30;

/** What the teacher's classes have practised recently. */
export function practiceOverview(call: Call): PracticeOverview {
  // The role check runs before the first read of the store.
  call.allow(teachingStaffRoles);
  const { store, user, school } = call;
  const { classesThisYear, pupilsOf } = visibleTo(store, user);
  const since = addDays(warsawToday(), 1 - DAYS);
  // Exercises without a completion time are left out here, so unfinished work affects none of the
  // figures below.
  const recent = storedExercisesIn(call)
    .list(school.id)
    .filter(({ data }) => data.completedAt && warsawDayOf(data.completedAt) >= since);

  return {
    classes: classesThisYear.map(({ id, name }) => {
      // A set makes the owner lookup quick for each exercise and counts a repeated pupil once.
      const members = new Set(pupilsOf(id).map((pupil) => pupil.id));
      const exercises = recent.filter(({ ownerId }) => members.has(ownerId));
      return { id, name, students: members.size, ...sumUp(call, exercises) };
    }),
  };
}

function sumUp(
  call: Call,
  exercises: readonly Exercise[],
): Omit<PracticeClassSummary, "id" | "name" | "students"> {
  const progress = progressIn(exercises.map(({ data }) => data));
  const sum = (key: "completed" | "independent") =>
    progress.reduce((total, skill) => total + skill[key], 0);
  // Counts distinct owners, so a pupil with five exercises adds one to the active pupils.
  return {
    active: new Set(exercises.map(({ ownerId }) => ownerId)).size,
    completed: sum("completed"),
    independent: sum("independent"),
    focus: nameOfHardestSkill(exercises.map(({ data }) => data)),
    skills: progress.map(({ id, completed, independent }) => ({
      id,
      name: call.translate(nameOf(id)),
      completed,
      independent,
    })),
  };
}

/**
 * An id that is no longer in the list gives an empty name instead of an error.
 */
const nameOf = (id: string) => skills.find((skill) => skill.id === id)?.name ?? "";

/**
 * The skill whose exercises were least often solved without mistakes or hints. The name is always
 * Polish, since it becomes part of a Polish request to AI.
 */
export function nameOfHardestSkill(
  exercises: Parameters<typeof progressIn>[0],
): string | undefined {
  // With nothing completed this is 0 / 0, or NaN. NaN < 1 is false, so the filter below drops such
  // a skill before the sort.
  const independentShare = ({
    completed,
    independent,
  }: {
    completed: number;
    independent: number;
  }) => independent / completed;
  // A skill solved 3 times out of 4 on the pupil's own has a share of 0.75 and comes before one
  // with 0.9. If all shares are 1, or there are no exercises, the result is undefined.
  const [hardest] = progressIn(exercises)
    .filter((skill) => independentShare(skill) < 1)
    .sort((one, other) => independentShare(one) - independentShare(other));
  return hardest && nameOf(hardest.id);
}
