export const assistantProviders = ["local", "openai", "anthropic"] as const;

export type AssistantProvider = (typeof assistantProviders)[number];

export const normaliseAssistantProvider = (value: unknown): AssistantProvider =>
  assistantProviders.find((provider) => provider === value) ?? "local";

/** The notice below a response that a cloud provider wrote. */
export function assistantProviderNotice(provider: unknown): string | undefined {
  if (provider === "openai") return "Odpowiedź wygenerowana w chmurze (OpenAI)";
  return provider === "anthropic" ? "Odpowiedź wygenerowana w chmurze (Claude)" : undefined;
}

export const assistantCloudNote = (provider: unknown, cloudUsed: boolean): string | undefined =>
  cloudUsed ? (assistantProviderNotice(provider) ?? "Odpowiedź wygenerowana w chmurze") : undefined;
