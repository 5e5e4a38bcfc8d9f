/** Without plus or minus. */
export const numericGrades = ["1", "2", "3", "4", "5", "6"] as const;

/** They have no number, so no average counts them. */
const specialGrades = ["opisowa", "zal.", "nzal.", "np."] as const;

/** Values offered for a correction: all that have a number. */
export const correctionGradeValues = [
  ...numericGrades,
  "1+",
  "2+",
  "3+",
  "4+",
  "5+",
  "2−",
  "3−",
  "4−",
  "5−",
  "6−",
] as const;

/** What a stored grade may hold. The minus is U+2212; a hyphen makes no grade. */
export const gradeValues = [...correctionGradeValues, ...specialGrades] as const;

export type GradeValue = (typeof gradeValues)[number];

/** Values offered where a grade is first entered. */
export const gradeFormValues = [
  ...numericGrades,
  "2+",
  "3+",
  "4+",
  "5+",
  ...specialGrades,
] as const satisfies readonly GradeValue[];

export const gradeCategories = [
  "Bieżąca",
  "Sprawdzian",
  "Kartkówka",
  "Aktywność",
  "Odpowiedź",
  "Śródroczna",
  "Roczna",
  "Opisowa",
] as const;

export type GradeCategory = (typeof gradeCategories)[number];

/** Term grades stand beside the average and never count in one. */
export const termGradeCategories = [
  "Śródroczna",
  "Roczna",
] as const satisfies readonly GradeCategory[];

export const isTermGradeCategory = (category: GradeCategory): boolean =>
  termGradeCategories.some((term) => term === category);
