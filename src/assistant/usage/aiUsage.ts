/** How often one kind of work was asked of a model this month, and how it ended. */
export interface AiUsageItem {
  task: string;
  model: string;
  status: string;
  requests: number;
  inputTokens: number;
  outputTokens: number;
}
