import { addDays } from "../../src/core/time/dates";
import { lands } from "../adventure/lands";
import type { LandName, Mission } from "../adventure/missions/Mission";
import { gradeDifference, missions } from "../adventure/missions/missions";
import { type StartedMission, startedMissionId, startedMissionsIn } from "../adventure/startedWork";
import type { Store } from "../store/openStore";
import { timestampOf } from "./demoContext";
import { type DemoPupil, demoFamilies } from "./families";
import { demoSchoolId } from "./ids";
import { SeededRandom } from "./seeded";

/** The share of each land's missions that the demo pupil has finished. */
const finishedByDemoPupil: Record<LandName, number> = {
  "Las Liczb": 0.65,
  "Kraina Słów": 0.2,
  "Planeta Wiedzy": 0.2,
  "Strefa AI": 0,
  CyberMiasto: 0.2,
};

/** Only the demo pupil has an e-mail address. */
const hasDemoAccount = ({ email }: DemoPupil) => email !== "";

/**
 * Adds the missions that pupils have finished in the last weeks, and an unfinished one for each
 * pupil.
 */
export function addStartedMissions(store: Store, now: string): void {
  for (const pupil of demoFamilies.flatMap(({ children }) => children)) {
    const random = new SeededRandom(`missions:${pupil.name}`);
    const byLand = lands.map(({ name }) => {
      const share = hasDemoAccount(pupil) ? finishedByDemoPupil[name] : random.next() ** 2;
      const ofLand = nearestFirst(pupil, name);
      const finishedCount = Math.round(ofLand.length * share);
      return { finished: ofLand.slice(0, finishedCount), next: ofLand[finishedCount] };
    });
    const finished = byLand.flatMap((land) => land.finished);
    const unfinished = byLand
      .flatMap(({ next }) => next ?? [])
      .sort(nearestTo(pupil))
      .slice(0, 1);
    for (const [index, mission] of [...finished, ...unfinished].entries()) {
      const back = 1 + daysBeforeYesterday(pupil, finished.length - index);
      const at = timestampOf(
        `${addDays(now.slice(0, 10), -back)} 16:${10 + random.integerBelow(50)}`,
      );
      addStartedMission(
        store,
        pupil,
        mission,
        index < finished.length ? mission.steps.length : 1,
        at,
      );
    }
  }
}

/**
 * How many days before yesterday the pupil worked on a mission. `count` is 0 for the unfinished
 * mission, 1 for the one finished last, 2 for the one before it, and so on.
 */
function daysBeforeYesterday(pupil: DemoPupil, count: number): number {
  const { name, className } = pupil;
  if (hasDemoAccount(pupil)) return 3 * count;
  const random = new SeededRandom(`rhythm:${name}`);
  // 4a has become more and more active, while 7b has paused recently.
  if (className === "4a") return random.integerBelow(2) + Math.round(count * (0.6 + count / 6));
  return random.integerBelow(className === "7b" ? 21 : 4) + 3 * count;
}

const nearestFirst = (pupil: DemoPupil, land: LandName): Mission[] =>
  missions.filter(({ world }) => world === land).sort(nearestTo(pupil));

/** Sorts missions by how close they are to the pupil's grade. */
function nearestTo({ className }: DemoPupil) {
  const grade = Number.parseInt(className, 10);
  return (one: Mission, other: Mission) =>
    gradeDifference(grade, one) - gradeDifference(grade, other);
}

function addStartedMission(
  store: Store,
  pupil: DemoPupil,
  mission: Mission,
  step: number,
  at: string,
): void {
  const { id: missionId, world, steps, xp } = mission;
  const isCompleted = step === steps.length;
  const data: StartedMission = {
    missionId,
    world,
    step,
    completedAt: isCompleted ? at : "",
    xp: isCompleted ? xp : 0,
  };
  startedMissionsIn(store).addDemo(demoSchoolId, {
    id: startedMissionId(pupil.id, missionId),
    ownerId: pupil.id,
    createdAt: at,
    data,
  });
}
