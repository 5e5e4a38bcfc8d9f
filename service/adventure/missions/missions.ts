import type { LandMission, LandName, Mission } from "./Mission";
import { numberMissions } from "./numbers/missions";

/** All missions of the school, land by land. */
export const missions: readonly Mission[] = [...missionsOf("Las Liczb", numberMissions)];

function missionsOf(world: LandName, written: readonly LandMission[]): Mission[] {
  return written.map((mission) => ({ ...mission, world, xp: 10 + 10 * mission.minutes }));
}
