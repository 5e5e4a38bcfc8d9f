/** What holds for a space's AI whichever provider it has chosen. */
export interface AiSettings {
  /** `provider`, as it was before connections had settings of their own. */
  provider: "openai";
  model: string;
  /** The longest answer. */
  maxOutputTokens: number;
  policyVersion: string;
  minorProcessingApproved: boolean;
  voice: boolean;
  vision: boolean;
  transcriptionModel: string;
  speechModel: string;
  speechVoice: "coral";
}

export interface AiSchoolConfig {
  settings: AiSettings;
}

/** What the platform's operators set for a space. */
export interface ClientAiPolicy extends AiSchoolConfig {
  enabled: boolean;
  /** Of an older kind, which no request uses. */
  hasKey: boolean;
}

export const outputTokenLimits = { min: 500, max: 16_000 };

export const defaultAiSettings: Omit<AiSettings, "minorProcessingApproved"> = {
  provider: "openai",
  model: "",
  maxOutputTokens: 6000,
  policyVersion: "2026-10-v1",
  voice: true,
  vision: true,
  transcriptionModel: "",
  speechModel: "",
  speechVoice: "coral",
};
