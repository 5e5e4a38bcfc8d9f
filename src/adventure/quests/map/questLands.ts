/** The names of the lands, in the order of the trail that connects them on the map. */
export const questLands: readonly string[] = [
  "Las Liczb",
  "Kraina Słów",
  "Planeta Wiedzy",
  "Strefa AI",
  "CyberMiasto",
];

/** The CSS class of each land. */
export const questLandSlugs: Readonly<Record<string, string>> = {
  "Las Liczb": "forest",
  "Kraina Słów": "words",
  "Planeta Wiedzy": "planet",
  "Strefa AI": "ai",
  CyberMiasto: "cyber",
};

export interface LandProgress {
  name: string;
  /** The number of missions. */
  total: number;
  done: number;
}

export const landProgressPercent = ({ total, done }: LandProgress) =>
  total ? Math.round((done / total) * 100) : 0;
