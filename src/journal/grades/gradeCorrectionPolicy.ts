/** Which of the original grade and its correction count in the average. */
export const gradeCorrectionPolicyLabels = {
  BOTH: "Liczą się obie oceny: pierwotna i poprawa",
  REPLACE: "Poprawa zastępuje ocenę pierwotną",
  BETTER: "Liczy się lepsza z ocen",
} as const;

export type GradeCorrectionPolicy = keyof typeof gradeCorrectionPolicyLabels;

export function gradeCorrectionPolicy(settings?: {
  gradeCorrection?: string;
}): GradeCorrectionPolicy {
  const policy = settings?.gradeCorrection;
  return policy === "REPLACE" || policy === "BETTER" ? policy : "BOTH";
}
