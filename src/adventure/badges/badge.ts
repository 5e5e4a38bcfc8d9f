export type BadgeCategory =
  "nauka" | "czytanie" | "misje" | "bezpieczenstwo" | "wytrwalosc" | "wspolpraca";

export type Badge = {
  id: string;
  title: string;
  icon: string;
  hint?: string;
  earned: boolean;
  progress?: number;
  /** Missing or 0 if the badge has no number to reach. */
  target?: number;
  category?: BadgeCategory;
  /** The ids of the missions that count towards the badge. */
  missions?: string[];
};

export type LevelProgress = {
  level: number;
  /** The points within the current level, out of `levelSize`. */
  levelXp: number;
  levelSize: number;
  xp?: number;
};
