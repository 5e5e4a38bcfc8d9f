export const assistantProviders = ["local", "openai", "anthropic"] as const;

export type AssistantProvider = (typeof assistantProviders)[number];

export const normaliseAssistantProvider = (value: unknown): AssistantProvider =>
  assistantProviders.find((provider) => provider === value) ?? "local";

/** Names the cloud provider that wrote a response; undefined for any other provider. */
export function assistantProviderNotice(provider: unknown): string | undefined {
  if (provider === "openai") return "Odpowiedź wygenerowana w chmurze (OpenAI)";
  return provider === "anthropic" ? "Odpowiedź wygenerowana w chmurze (Claude)" : undefined;
}

/** Says that a response was written in the cloud, even if the provider is unknown. */
export const assistantCloudNote = (provider: unknown, cloudUsed: boolean): string | undefined =>
  cloudUsed ? (assistantProviderNotice(provider) ?? "Odpowiedź wygenerowana w chmurze") : undefined;
