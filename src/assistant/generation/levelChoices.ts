import type { DifficultyLevel } from "../../journal/records/recordOptions";

/** What most lessons need comes first. */
export const levelChoices: readonly DifficultyLevel[] = ["Standard", "Łatwy", "Zaawansowany"];
