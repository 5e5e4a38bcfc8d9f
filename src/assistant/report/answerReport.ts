/**
 * Identifies a response without repeating its text: the server reads it from the saved
 * conversation.
 */
interface ReportedAnswer {
  conversationId: string;
  /** The response's index among the messages of its conversation. */
  index: number;
  /** Proves that the user saw the same text as the server has. */
  digest: string;
}

export interface AiAnswerReport {
  requestId: string;
  aiAnswer: ReportedAnswer;
  data: { title: string; category: string; content: string };
}

/** The part of the report that the school's safety team reads. */
export interface AiEvidence {
  answer: string;
}
