import type { DifficultyLevel } from "../../journal/records/recordOptions";

/** The level that most lessons need comes first. */
export const levelChoices: readonly DifficultyLevel[] = ["Standard", "Łatwy", "Zaawansowany"];
