import type { IconName } from "../../core/kit/iconRegistry";
import { formatMoment } from "../../core/time/dates";

/**
 * The AI providers that a school or learning space can choose for its adults: `core` is the
 * platform's central service, and `none` turns AI off.
 */
export const aiProviders = ["core", "openai", "claude", "none"] as const;
export type AiProvider = (typeof aiProviders)[number];

/** Providers that need the space's own key. */
const externalAiProviders = ["openai", "claude"] as const;
export type ExternalAiProvider = (typeof externalAiProviders)[number];

export const isExternal = (provider: AiProvider): provider is ExternalAiProvider =>
  provider === "openai" || provider === "claude";

/** The central service's details about itself. Missing ones are unknown. */
export interface CentralServiceProfile {
  component?: string;
  version?: string;
  release?: string;
  contract?: string;
  mode?: string;
  profileVersion?: string;
  healthQualityAccepted?: boolean;
  qualityAccepted?: boolean;
  readiness?: { status?: string };
  text?: boolean;
  structuredOutputs?: boolean;
  audio?: boolean;
  cloud?: boolean;
}

export interface ProviderTestSummary {
  at: string;
  /** A key of `providerTestStatusLabels`, or an unknown code. */
  status: string;
  ok: boolean;
  model: string | null;
  message: string;
  core: CentralServiceProfile | null;
}

export interface ProviderTestResponse {
  result: Omit<ProviderTestSummary, "at"> & {
    testedAt: string;
    modelInfo?: { id: string; displayName?: string };
  };
  /** The test used the saved key and model. */
  savedConfiguration: boolean;
  /** The server stored this result as the last test. */
  stored: boolean;
}

export function summaryOf({ result }: Pick<ProviderTestResponse, "result">): ProviderTestSummary {
  const { testedAt: at, status, ok, model = null, message, core = null } = result;
  return { at, status, ok, model, message, core };
}

export interface ProviderConnection {
  provider: AiProvider;
  enabled: boolean;
  /** The server never returns a key, only whether there is one. */
  hasKey: boolean;
  model: string;
  updatedAt: string;
  lastTest: ProviderTestSummary | null;
}

/** Whether the central service is available, and whether its quality has been approved. */
export interface AiRoutingStatus {
  local: { reachable: boolean; qualityAccepted: boolean };
}

export interface AiConnectionsState {
  items: readonly ProviderConnection[];
  /** The server has the credentials for the central service. */
  coreConfigured: boolean;
  /** Only for the platform's operators; a space loads its own status separately. */
  routing?: AiRoutingStatus;
}

/** The values that a provider's form saves. */
export interface ProviderSettings {
  provider: AiProvider;
  model: string;
  key?: string;
  removeKey: boolean;
  activate: boolean;
  confirmExternal: boolean;
  /** Saving the settings of the active provider does not turn it off. */
  keepEnabled: true;
}

export interface StatusLabel {
  label: string;
  tone: "approved" | "pending" | "rejected" | "plain";
}

export const providerTestStatusLabels: Record<string, StatusLabel & { icon: IconName }> = {
  OK: { label: "Połączenie działa", icon: "CheckCircle2", tone: "approved" },
  UNAUTHORIZED: { label: "Klucz odrzucony", icon: "AlertCircle", tone: "rejected" },
  MODEL_NOT_FOUND: { label: "Nieznany model", icon: "AlertCircle", tone: "rejected" },
  RATE_LIMITED: { label: "Limit zapytań u dostawcy", icon: "Clock", tone: "pending" },
  NETWORK: { label: "Brak połączenia", icon: "AlertCircle", tone: "rejected" },
  TIMEOUT: { label: "Przekroczony czas odpowiedzi", icon: "AlertCircle", tone: "rejected" },
  INVALID_RESPONSE: { label: "Nieoczekiwana odpowiedź", icon: "AlertCircle", tone: "rejected" },
  PROVIDER_ERROR: { label: "Błąd po stronie dostawcy", icon: "AlertCircle", tone: "rejected" },
  NOT_CONFIGURED: { label: "Brak konfiguracji", icon: "Clock", tone: "pending" },
  IDENTITY_FAILED: { label: "Niezgodna usługa", icon: "AlertCircle", tone: "rejected" },
  CONTRACT_MISMATCH: { label: "Niezgodny kontrakt", icon: "AlertCircle", tone: "rejected" },
};

export const aiProviderCards = [
  { provider: "core", title: "Tavenor lokalny", icon: "Network", tone: "mint" },
  { provider: "claude", title: "Claude · Anthropic", icon: "Sparkles", tone: "violet" },
  { provider: "openai", title: "OpenAI", icon: "Bot", tone: "sky" },
] as const;

export const aiProviderNames: Record<AiProvider, string> = {
  core: "Tavenor",
  openai: "OpenAI",
  claude: "Claude · Anthropic",
  none: "Bez AI",
};

export const EXTERNAL_CONSENT =
  "Potwierdzam zewnętrzne przetwarzanie i koszty według mojego konta API.";

/** Empty if there is no valid time. */
export function formatProviderTime(stamp: string | undefined): string {
  const text = stamp ? formatMoment(stamp) : "";
  return text === "—" ? "" : text;
}

export function centralServiceText(routing: AiRoutingStatus | undefined): string {
  if (!routing) return "Sprawdzam Tavenor…";
  const { reachable, qualityAccepted } = routing.local;
  if (!reachable) return "Tavenor jest niedostępny lub nie został podłączony";
  return qualityAccepted
    ? "Serwer dostępny · oczekuje na odbiór bezpieczeństwa"
    : "Serwer dostępny · model oczekuje na odbiór jakości";
}
