/** Grades without plus or minus. */
export const numericGrades = ["1", "2", "3", "4", "5", "6"] as const;

/** These have no number, so they never count in an average. */
const specialGrades = ["opisowa", "zal.", "nzal.", "np."] as const;

/** The choices for a correction: all grades with a number. */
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

/** All valid grades. The minus is U+2212; a hyphen is not valid. */
export const gradeValues = [...correctionGradeValues, ...specialGrades] as const;

export type GradeValue = (typeof gradeValues)[number];

/** The choices for a new grade. */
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

/** Term grades are shown beside the average and never count in it. */
const termGradeCategories = ["Śródroczna", "Roczna"] as const satisfies readonly GradeCategory[];

export const isTermGradeCategory = (category: GradeCategory): boolean =>
  termGradeCategories.some((term) => term === category);
