/*
 * Picks the ideas that suit the child's grade, puts the most useful one first and translates them
 * for display. The choice depends only on the subjects, the grade and the day passed in, so the
 * same input gives the same order. The first idea becomes the suggestion itself, and the rest
 * become its alternatives.
 */
import { daysBetween, warsawToday } from "../../../src/core/time/dates";
import type {
  ParentSubject,
  PracticeTogetherIdea,
} from "../../../src/dashboards/parent/parentDashboard";
import type { Call } from "../../http/call";
import { type Idea, ideas } from "./ideas";

/**
 * Suggests activities for parent and child. The first one helps with a difficult subject, or
 * changes every week. All others that suit the child's age follow.
 */
export function practiceTogether(
  call: Call,
  subjects: readonly ParentSubject[],
  grade = 4,
  today = warsawToday(),
): PracticeTogetherIdea {
  // When no grade is passed, as for a child without a class, ideas for grade 4 are chosen.
  const { suited, hardSubject } = chooseIdeas(subjects, grade, today);
  // One reason is worded for the whole set, so the alternatives carry it too, even those that
  // don't help with the hard subject. That is what "fits" tells apart.
  const reason = hardSubject
    ? call.translate(
        `${call.translate(hardSubject)} idzie teraz trochę trudniej. Kilka spokojnych minut razem bywa warte więcej niż kolejna strona zadań.`,
      )
    : call.translate(
        "Krótka zabawa przy stole to dobra okazja, żeby pogadać o tym, co ostatnio cieszy, a co martwi.",
      );
  const show = (idea: Idea): PracticeTogetherIdea => ({
    minutes: idea.minutes,
    title: call.translate(idea.title),
    goal: call.translate(idea.goal),
    subject: call.translate(idea.subject),
    grades: levelsOf(idea),
    reason,
    materials: idea.materials.map((text) => call.translate(text)),
    steps: idea.steps.map((text) => call.translate(text)),
    talk: idea.talk.map((text) => call.translate(text)),
    easier: call.translate(idea.easier),
    harder: call.translate(idea.harder),
    fits: hardSubject === undefined || subjectsHelped(idea).includes(hardSubject),
  });
  const [first, ...others] = suited;
  return { ...show(first), alternatives: others.map(show) };
}

/** Returns the ideas in order, and the subject for which the first one was chosen. */
export function chooseIdeas(
  subjects: readonly Pick<ParentSubject, "subject" | "status">[],
  grade: number,
  today: string,
): { suited: [Idea, ...Idea[]]; hardSubject?: string } {
  // An idea whose range covers the grade has distance 0. If none does, the closest range is used
  // instead of returning nothing: for grade 8, a range of 4 to 6 (distance 2) beats one of 1 to 3
  // (distance 5).
  const nearest = Math.min(...ideas.map((idea) => distance(idea, grade)));
  const suited = ideas.filter((idea) => distance(idea, grade) === nearest);
  const hardSubjects = subjects
    .filter(({ status }) => status === "help")
    .map(({ subject }) => subject);
  // A hard subject that no suited idea helps with is passed over for the next one.
  const hardSubject = hardSubjects.find((subject) =>
    suited.some((idea) => subjectsHelped(idea).includes(subject)),
  );
  // Begin with another idea each week. The date is any Monday in the past.
  const weeks = Math.floor(daysBetween("2024-09-02", today) / 7);
  // With 5 ideas in week 7, the remainder is 2, so the order is third, fourth, fifth, first,
  // second.
  const rotated = [
    ...suited.slice(weeks % suited.length),
    ...suited.slice(0, weeks % suited.length),
  ];
  const helps = (idea: Idea) =>
    hardSubject !== undefined && subjectsHelped(idea).includes(hardSubject);
  // The sort is stable: helpful ideas move to the front, and the weekly order survives among them
  // and among the rest.
  const [first = ideas[0], ...others] = rotated.sort(
    (one, other) => Number(helps(other)) - Number(helps(one)),
  );
  return { suited: [first, ...others], hardSubject };
}

const subjectsHelped = ({ subject, helps = [] }: Idea): readonly string[] => [subject, ...helps];

/**
 * For a range of 4 to 6, grade 2 gives 2, grade 5 gives 0 and grade 7 gives 1.
 */
const distance = ({ grades: [first, last] }: Idea, grade: number) =>
  Math.max(0, first - grade, grade - last);

/**
 * Both ends are included, so 4 to 6 becomes 4, 5, 6.
 */
const levelsOf = ({ grades: [first, last] }: Idea) =>
  Array.from({ length: last - first + 1 }, (_, index) => first + index);
