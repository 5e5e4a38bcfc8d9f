/** Whom an answer speaks to. */
export type Listener = "pupil" | "parent" | "staff";

/** What the local school can say of one matter, since no model thinks on this machine. */
export interface SampleTopic {
  id: string;
  /** Beginnings of words by which a question is known, in lower case and without Polish marks;
   * English readers ask in English. */
  words: readonly string[];
  /**
   * For each listener, what is said first and what follows when they ask on. Pupils get a question
   * that leads a step further, never the result.
   */
  answers: Partial<Record<Listener, readonly string[]>>;
}
