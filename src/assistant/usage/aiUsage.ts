/** The number of AI requests of one kind this month, and their result. */
export interface AiUsageItem {
  task: string;
  model: string;
  status: string;
  requests: number;
  inputTokens: number;
  outputTokens: number;
}
