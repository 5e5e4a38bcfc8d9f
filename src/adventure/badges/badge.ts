export type BadgeCategory =
  "nauka" | "czytanie" | "misje" | "bezpieczenstwo" | "wytrwalosc" | "wspolpraca";

export type Badge = {
  id: string;
  title: string;
  icon: string;
  hint?: string;
  earned: boolean;
  progress?: number;
  /** Missing or 0 where nothing is counted. */
  target?: number;
  category?: BadgeCategory;
  /** The missions that lead to the badge. */
  missions?: string[];
};

export type LevelProgress = {
  level: number;
  /** Points gained within the level, out of `levelSize`. */
  levelXp: number;
  levelSize: number;
  xp?: number;
};
