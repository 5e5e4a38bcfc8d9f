/**
 * The AI settings of a school or learning space that apply to every provider. `provider` and the
 * models are old fields, which no AI request uses.
 */
export interface AiSettings {
  provider: "openai";
  model: string;
  /** The maximum length of a response. */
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

/** The AI settings that the platform's operators can change for a school or learning space. */
export interface ClientAiPolicy extends AiSchoolConfig {
  enabled: boolean;
  /** Refers to an old kind of key, which no AI request uses. */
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
