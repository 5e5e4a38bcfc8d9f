type Five<T> = readonly [T, T, T, T, T];
type Four<T> = readonly [T, T, T, T];

/** The right answer stands first, the wrong ones for mistakes that pupils make; last, the reason. */
export type TopicQuestion = readonly [
  prompt: string,
  right: string,
  wrong: string,
  wrong: string,
  wrong: string,
  reason: string,
];

interface LevelQuestions {
  /** A short quiz of its own. */
  quiz: Five<TopicQuestion>;
  /** A part of the topic's test, which repeats nothing of the quizzes. */
  test: Four<TopicQuestion>;
}

/** What a teacher writes for one topic; the ready sets are composed from it. */
export interface TopicQuestions {
  title: string;
  /** What the easy, the standard and the advanced quiz check, and then the test. */
  aims: Four<string>;
  /** Typical mistakes and what helps against them. */
  notes: string;
  /** For colleagues who read English; the questions stay Polish. */
  english: { title: string; aims: Four<string> };
  easy: LevelQuestions;
  standard: LevelQuestions;
  advanced: LevelQuestions;
}
