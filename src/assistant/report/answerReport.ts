/** Names one answer without repeating it: the school reads it where the conversation is kept. */
export interface ReportedAnswer {
  conversationId: string;
  /** Its place among the messages of its conversation. */
  index: number;
  /** Proves that the user saw what the school has. */
  digest: string;
}

export interface AiAnswerReport {
  requestId: string;
  aiAnswer: ReportedAnswer;
  data: { title: string; category: string; content: string };
}

/** What the school's safety team reads of it. */
export interface AiEvidence {
  answer: string;
}
