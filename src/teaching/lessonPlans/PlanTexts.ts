type Two = readonly [string, string];
type Three = readonly [string, string, string];

/**
 * The texts of one lesson plan; `planList` has its topic and class levels. Each text is one
 * sentence or phrase. None may reveal a solution, since pupils may see all of them.
 */
export interface PlanTexts {
  title: string;
  goals: Three;
  successCriteria: Two;
  materials: Two | Three | readonly [...Two, ...Two];
  /** One activity for each of `lessonPhases`. */
  flow: readonly [...Three, ...Two];
  /** Ideas for more activities, besides those in `flow`. */
  activities: Three;
  worksheet: Three;
  /**
   * One task for each difficulty in `lessonLevels`, as pupils get it. Classes 1 to 3 have no
   * written homework.
   */
  homework: Three;
  /** How to teach the lesson without screens. */
  offline: string;
  /** One tip for each difficulty in `lessonLevels`. */
  differentiation: Three;
  /** Separated by commas. */
  keywords: string;
}
