import type { LevelProgress } from "./badge";

const xpPerLevel = 250;

export const levelFromXp = (xp: number): Required<LevelProgress> => ({
  level: Math.floor(xp / xpPerLevel) + 1,
  levelXp: xp % xpPerLevel,
  levelSize: xpPerLevel,
  xp,
});
