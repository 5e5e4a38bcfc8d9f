/*
 * Defines the badges as data: each rule has its texts, a target and a function that counts a
 * pupil's finished work towards it. Small factories build these functions for missions in a land,
 * missions about safety topics, and exercises. Mission counts cover all finished work, while
 * exercises and active days count only within the pupil's best 60 days. The rules keep no state,
 * so progress is counted anew from the work passed in.
 */
import type { Badge } from "../../src/adventure/badges/badge";
import { missionStoryFor } from "../../src/adventure/safety/stories/missionStories";
import type { SafetyTopicId } from "../../src/adventure/safety/stories/safetyTopics";
import type { IconName } from "../../src/core/kit/iconRegistry";
import { activeDaysOf, type FinishedWork, type StartedExercise } from "./startedWork";

/**
 * The part of a mission that rules may look at. Both finished work and the list of all missions
 * can provide it, so tests can check whether enough missions exist for a badge.
 */
interface MissionInLand {
  missionId: string;
  /** The name of the mission's land. */
  world: string;
}

export interface BadgeRule extends Pick<Badge, "id" | "title"> {
  icon: IconName;
  hint: string;
  category: NonNullable<Badge["category"]>;
  target: number;
  /**
   * Gets finished work only, and returns the number to compare with `target`. It may exceed the
   * target.
   */
  count: (work: FinishedWork) => number;
  /**
   * Whether a mission counts for the badge. Undefined if the badge isn't about certain missions.
   */
  isCounted?: (mission: MissionInLand) => boolean;
}

/**
 * Returns both fields of a rule, to be spread into it. They share one condition, so the missions
 * said to count are those that are counted.
 */
const finishedMissions = (isCounted: (mission: MissionInLand) => boolean) => ({
  isCounted,
  count: ({ missions }: FinishedWork) => missions.filter(isCounted).length,
});
/**
 * Compares the exact name, so it must be written as in the missions: "CyberMiasto", not the
 * inflected form that the hint uses.
 */
const missionsIn = (world: string) => finishedMissions((mission) => mission.world === world);
const missionsAbout = (...topics: SafetyTopicId[]) =>
  finishedMissions(({ missionId }) => {
    // Missions without a safety story have no topic, and count for none of these badges.
    const topic = missionStoryFor(missionId)?.topic;
    return topic !== undefined && topics.includes(topic);
  });

/**
 * Counts different lands, not missions: three missions in "Las Liczb" and one in "Strefa AI" make
 * 2.
 */
const countLands = ({ missions }: FinishedWork) => new Set(missions.map(({ world }) => world)).size;
const countMissions = ({ missions }: FinishedWork) => missions.length;

/**
 * Filters first and then looks for the best 60 days, so exercises that don't qualify neither add
 * to a period nor interrupt it.
 */
const countExercises =
  (isCounted: (exercise: StartedExercise) => boolean) =>
  ({ exercises }: FinishedWork) =>
    mostWithin60Days(exercises.filter(isCounted).map(({ completedAt }) => completedAt));

/**
 * Returns the largest number of moments within any 60 days. The best period counts, so that pupils
 * never lose a badge after a break.
 */
function mostWithin60Days(moments: readonly string[]): number {
  // The loop below needs ascending times. Without the comparison, `sort` would order the numbers
  // as text.
  const times = moments.map((moment) => Date.parse(moment)).sort((one, other) => one - other);
  let most = 0;
  let first = 0;
  // Moves a window over the sorted times, in which `first` only ever goes forward. For days 0, 30
  // and 61, the window holds 2 moments at day 30. At day 61 it drops day 0 and again holds 2, so
  // the result is 2. A moment exactly 60 days earlier still counts, and an empty list gives 0.
  for (const [last, time] of times.entries()) {
    // Leave out the moments more than 60 days before this one.
    while ((times[first] ?? time) < time - 60 * 86_400_000) first++;
    most = Math.max(most, last - first + 1);
  }
  return most;
}

/**
 * The badges that unlock parts of the avatar, and "Pomocna dłoń". Responses have these in `badges`,
 * and the others in `moreBadges`.
 */
export const mainBadges: readonly BadgeRule[] = [
  {
    id: "odkrywca",
    title: "Odkrywca",
    icon: "Compass",
    hint: "Ukończ misje w 3 różnych krainach.",
    category: "misje",
    target: 3,
    count: countLands,
  },
  {
    id: "mistrz-czytania",
    title: "Mistrz czytania",
    icon: "BookOpen",
    hint: "Ukończ 3 misje w Krainie Słów.",
    category: "czytanie",
    target: 3,
    ...missionsIn("Kraina Słów"),
  },
  {
    id: "kreatywny-umysl",
    title: "Kreatywny umysł",
    icon: "Palette",
    hint: "Ukończ 3 misje w Strefie AI.",
    category: "nauka",
    target: 3,
    ...missionsIn("Strefa AI"),
  },
  {
    id: "bezpieczny-internauta",
    title: "Bezpieczny internauta",
    icon: "ShieldCheck",
    hint: "Ukończ 4 misje w CyberMieście.",
    category: "bezpieczenstwo",
    target: 4,
    ...missionsIn("CyberMiasto"),
  },
  {
    id: "pomocny-kolega",
    title: "Pomocna dłoń",
    icon: "HeartHandshake",
    hint: "Ukończ 2 misje o tym, jak stanąć po czyjejś stronie.",
    category: "wspolpraca",
    target: 2,
    ...missionsAbout("cyberprzemoc"),
  },
  {
    id: "samodzielny",
    title: "Własnymi siłami",
    icon: "Lightbulb",
    hint: "Rozwiąż 10 ćwiczeń bez wskazówek i pomyłek.",
    category: "nauka",
    target: 10,
    count: countExercises(({ hints, mistakes }) => hints === 0 && mistakes === 0),
  },
  {
    id: "wytrwaly",
    title: "Wytrwałość",
    icon: "Medal",
    hint: "Ukończ 6 misji w dowolnych krainach.",
    category: "wytrwalosc",
    target: 6,
    count: countMissions,
  },
  {
    id: "7-dni",
    title: "7 dni nauki",
    icon: "CalendarCheck",
    hint: "Zrób coś w 7 różnych dniach. Przerwy są w porządku.",
    category: "wytrwalosc",
    target: 7,
    // Counts days instead of single pieces of work, so ten exercises on one day are only one step
    // towards the target.
    count: (work) => mostWithin60Days(activeDaysOf(work)),
  },
];

/**
 * Rules may overlap, as each counts by itself: a pupil's 15th mission completes "wielka-wyprawa",
 * after the same missions have already counted for "pierwszy-krok" and "wytrwaly".
 */
export const furtherBadges: readonly BadgeRule[] = [
  {
    id: "pierwszy-krok",
    title: "Pierwszy krok",
    icon: "Footprints",
    hint: "Ukończ swoją pierwszą misję.",
    category: "misje",
    target: 1,
    count: countMissions,
  },
  {
    id: "kartograf",
    title: "Kartograf",
    icon: "Map",
    hint: "Ukończ misję w każdej z 5 krain.",
    category: "misje",
    target: 5,
    count: countLands,
  },
  {
    id: "wielka-wyprawa",
    title: "Wielka wyprawa",
    icon: "Trophy",
    hint: "Ukończ 15 misji.",
    category: "misje",
    target: 15,
    count: countMissions,
  },
  {
    id: "lesny-rachmistrz",
    title: "Leśny rachmistrz",
    icon: "Trees",
    hint: "Ukończ 3 misje w Lesie Liczb.",
    category: "nauka",
    target: 3,
    ...missionsIn("Las Liczb"),
  },
  {
    id: "gwiezdny-badacz",
    title: "Gwiezdny badacz",
    icon: "Rocket",
    hint: "Ukończ 3 misje na Planecie Wiedzy.",
    category: "nauka",
    target: 3,
    ...missionsIn("Planeta Wiedzy"),
  },
  {
    id: "straznik-hasel",
    title: "Strażnik haseł",
    icon: "KeyRound",
    hint: "Ukończ 2 misje o hasłach i o tym, czego nie mówić obcym.",
    category: "bezpieczenstwo",
    target: 2,
    ...missionsAbout("hasla", "prywatnosc", "nieznajomi"),
  },
  {
    id: "lowca-podrobek",
    title: "Łowca podróbek",
    icon: "ScanSearch",
    hint: "Ukończ 3 misje o fałszywych zdjęciach, reklamach i wiadomościach.",
    category: "bezpieczenstwo",
    target: 3,
    ...missionsAbout("deepfake", "tresci-ai", "fake-news", "falszywe-reklamy", "phishing"),
  },
  {
    id: "trening",
    title: "Trening czyni mistrza",
    icon: "Repeat2",
    hint: "Rozwiąż 25 ćwiczeń. Z podpowiedzią też się liczy.",
    category: "wytrwalosc",
    target: 25,
    count: countExercises(() => true),
  },
];
