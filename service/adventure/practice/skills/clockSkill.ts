/*
 * Makes exercises about the time between two clock times. The span is put together from the
 * minutes before a full hour, some full hours and the minutes after them, and the clock times are
 * derived from these parts. The pupil picks a method, counts up to the full hour and then gives
 * the whole span in minutes.
 */
import { between, createFirstStep, type Skill } from "../exercise";

/** For each difficulty: how many full hours pass, and the step between possible minutes. */
const ranges = {
  1: { hours: [0, 0], minuteStep: 10 },
  2: { hours: [1, 1], minuteStep: 10 },
  3: { hours: [1, 2], minuteStep: 5 },
  4: { hours: [2, 3], minuteStep: 5 },
  5: { hours: [2, 4], minuteStep: 1 },
} as const;

/**
 * Each story takes the start and the end as finished text, in this order, since one call serves
 * whichever is picked.
 */
const stories = [
  (from: string, to: string) =>
    `Pociąg nad morze odjeżdża o ${from} i dojeżdża o ${to}. Jak wygodnie policzysz czas podróży?`,
  (from: string, to: string) =>
    `Turniej zaczyna się o ${from} i kończy o ${to}. Jak wygodnie policzysz, ile trwa?`,
  (from: string, to: string) =>
    `Kot zasypia o ${from} i budzi się o ${to}. Jak wygodnie policzysz, ile spał?`,
  (from: string, to: string) =>
    `Maraton opowiadania żartów trwa od ${from} do ${to}. Jak wygodnie policzysz, ile to czasu?`,
] as const;

/**
 * Minutes get a leading zero and hours don't, so 9 and 5 give 9:05.
 */
const clockTime = (hour: number, minute: number) => `${hour}:${String(minute).padStart(2, "0")}`;

/** The pupil first counts to the next full hour, then the rest. */
export const clockSkill: Skill = {
  id: "clock",
  name: "Czas na zegarze",
  stem: "zegar",
  icon: "Clock",
  offline:
    "Zgadnijcie, ile minut zajmie nakrycie do stołu, droga do sklepu albo mycie zębów. Potem zmierzcie to na zegarze ze wskazówkami. Kto był najbliżej?",
  make(random, difficulty) {
    // The minute step applies to both ends of the span, so at step 10 both clock times end in a
    // zero.
    const { hours, minuteStep } = ranges[difficulty];
    // The latest possible end is 15 + 1 + 4 = 20 hours and 50 minutes, so no span crosses
    // midnight. Wider ranges have to keep that, because clockTime doesn't wrap hours.
    const hour = between(random, [8, 15]);
    // Dividing the limits by the step and rounding inwards keeps the result from 10 to 35 minutes.
    // Step 10 allows 10, 20 and 30, while step 5 also reaches 35.
    const before =
      minuteStep * between(random, [Math.ceil(10 / minuteStep), Math.floor(35 / minuteStep)]);
    // Works the same way for 5 to 50 minutes. At step 10, 5 / 10 rounds up to 1, so the least is
    // 10 and the end never falls on a full hour.
    const after =
      minuteStep * between(random, [Math.ceil(5 / minuteStep), Math.floor(50 / minuteStep)]);
    const fullHours = between(random, hours);
    const from = clockTime(hour, 60 - before);
    const full = clockTime(hour + 1, 0);
    const to = clockTime(hour + 1 + fullHours, after);
    // For 9:40 to 11:10, `before` is 20, `fullHours` is 1 and `after` is 10. The rest is 60 + 10 =
    // 70, and the whole span is 90 minutes.
    const rest = fullHours * 60 + after;
    return [
      createFirstStep(
        random,
        random.pick(stories)(from, to),
        [
          `Najpierw policzę minuty do ${full}`,
          `Najpierw dodam ${from} i ${to}`,
          "Policzę tylko pełne godziny",
        ],
        `Od pełnej godziny liczy się najłatwiej. Jaka pełna godzina jest tuż po ${from}?`,
      ),
      {
        question: `Ile minut mija od ${from} do ${full}?`,
        answer: before,
        hint: `Godzina ma 60 minut. Od 60 odejmij ${60 - before}.`,
      },
      {
        question: `Do ${full} minęło ${before} min. Ile minut mija razem, od ${from} do ${to}?`,
        answer: before + rest,
        hint: `Od ${full} do ${to} mija ${rest} min. Dodaj do tego ${before}.`,
      },
    ];
  },
};
