type Two = readonly [string, string];
type Three = readonly [string, string, string];

/**
 * What a teacher writes for a plan; its topic and levels stand in `planList`. Every text is one
 * sentence or phrase. None gives an answer away: pupils may see all of them.
 */
export interface PlanTexts {
  title: string;
  goals: Three;
  successCriteria: Two;
  materials: Two | Three | readonly [...Two, ...Two];
  /** One activity for each of `lessonPhases`. */
  flow: readonly [...Three, ...Two];
  activities: Three;
  worksheet: Three;
  /** One task for each of `lessonLevels`, as pupils get it. Classes 1 to 3 get none in writing. */
  homework: Three;
  offline: string;
  /** One tip for each of `lessonLevels`. */
  differentiation: Three;
  /** Parted by commas. */
  keywords: string;
}
