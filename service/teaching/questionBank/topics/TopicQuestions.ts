type Five<T> = readonly [T, T, T, T, T];
type Four<T> = readonly [T, T, T, T];

/**
 * First the right answer, then wrong ones that come from typical mistakes, and at the end the
 * explanation.
 */
export type TopicQuestion = readonly [
  prompt: string,
  right: string,
  wrong: string,
  wrong: string,
  wrong: string,
  reason: string,
];

interface LevelQuestions {
  /** Questions of a short quiz. */
  quiz: Five<TopicQuestion>;
  /** Questions for the topic's test. They don't repeat any of the quizzes. */
  test: Four<TopicQuestion>;
}

/** The texts and questions for one topic, from which the prepared sets are made. */
export interface TopicQuestions {
  title: string;
  /** What the easy, the standard and the advanced quiz check, and then the test. */
  aims: Four<string>;
  /** Typical mistakes, and what helps against them. */
  notes: string;
  /** For teachers who read English. The questions are only in Polish. */
  english: { title: string; aims: Four<string> };
  easy: LevelQuestions;
  standard: LevelQuestions;
  advanced: LevelQuestions;
}
