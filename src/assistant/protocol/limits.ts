/**
 * `actions`, `actionResults` and `actionCalls` limit how many there are, and `audioBytes` limits a
 * recording. The others limit the length of texts, in UTF-16 code units.
 */
export const assistantLimits = {
  message: 4_000,
  context: 6_000,
  actions: 24,
  actionResults: 8,
  actionDescription: 500,
  actionSummary: 1_000,
  speech: 1_500,
  audioBytes: 8_388_608,
  responseText: 32_000,
  actionCalls: 8,
  reportNote: 500,
} as const;
