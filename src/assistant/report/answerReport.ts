/** Identifies an AI answer. The server reads its text from the saved conversation. */
interface ReportedAnswer {
  conversationId: string;
  /** The answer's index among the messages of its conversation. */
  index: number;
  /** The SHA-256 hash of the text that the user saw. The server compares it with the saved text. */
  digest: string;
}

export interface AiAnswerReport {
  requestId: string;
  aiAnswer: ReportedAnswer;
  data: { title: string; category: string; content: string };
}

/** The reported answer, as the server returns it to the school's safety team. */
export interface AiEvidence {
  answer: string;
}
