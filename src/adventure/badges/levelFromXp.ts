import type { LevelProgress } from "./badge";

/** The points per level. */
const xpPerLevel = 250;

export const levelFromXp = (xp: number): Required<LevelProgress> => ({
  level: Math.floor(xp / xpPerLevel) + 1,
  levelXp: xp % xpPerLevel,
  levelSize: xpPerLevel,
  xp,
});
