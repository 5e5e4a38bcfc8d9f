/** The group of users for whom an answer is written. */
export type Audience = "pupil" | "parent" | "staff";

/** Prepared answers on one topic, since this server has no AI model. */
export interface SampleTopic {
  id: string;
  /**
   * The beginnings of words and phrases that identify the topic, Polish and English, in lower case
   * and without Polish accents.
   */
  words: readonly string[];
  /**
   * For each group of users, the first answer and those to follow-up questions. When pupils need
   * help with learning, they get a question that leads one step further, never the result.
   */
  answers: Partial<Record<Audience, readonly string[]>>;
}
