/** This month's AI requests with the same task, model and status. */
export interface AiUsageItem {
  task: string;
  model: string;
  status: string;
  requests: number;
  inputTokens: number;
  outputTokens: number;
}
