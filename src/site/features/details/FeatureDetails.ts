/** The texts of a feature's page that its card does not have. */
export interface FeatureDetails {
  /** What the feature does, and for whom. */
  detail: string;
  /** How to use it, in order. */
  steps: readonly [string, string, string, string];
  /** What only a person decides, and what stays private. */
  control: string;
  /** Where it is available, what it needs, and what is not promised. */
  availability: string;
}
