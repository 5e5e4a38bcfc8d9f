/** What the page of a feature tells beyond its card. */
export interface FeatureDetails {
  /** Who does what, and what the school keeps of it. */
  detail: string;
  /** How it is used, one after another. */
  steps: readonly [string, string, string, string];
  /** What nothing but a person decides, and what stays private. */
  control: string;
  /** Where it runs, what it needs, and what is not promised. */
  availability: string;
}
