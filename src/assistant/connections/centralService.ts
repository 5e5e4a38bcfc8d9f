import { ApiError } from "../../core/api/apiError";
import { apiJson } from "../../core/api/client";
import type { AiProvider, ProviderTestSummary, StatusLabel } from "./aiConnections";

/** The server's own connection to the central AI service. */
export interface CentralServiceStatus {
  server: {
    maskedOrigin: string;
    /** The address is the default one. */
    managedDefault: boolean;
    /** `loopback`, `https` or another kind. */
    kind: string;
    keyConfigured: boolean;
    tenantConfigured: boolean;
    globalEnabled: boolean;
    contract: string;
  };
  assistantWidget: { configured: boolean };
  /** The number of spaces that have chosen each provider. */
  usage: Record<AiProvider, number>;
  gates: readonly SafetyGate[];
  lastTest: ProviderTestSummary | null;
}

/** A feature or safety check of the AI service, and whether it is switched on or approved. */
export interface SafetyGate {
  id: string;
  /** A key of `aiGateStateLabels`, or an unknown code. */
  state: string;
  label: string;
  detail: string;
}

export const aiGateStateLabels: Record<string, StatusLabel> = {
  OPEN: { label: "Włączone", tone: "approved" },
  CLOSED: { label: "Wyłączone", tone: "plain" },
  REQUIRED: { label: "Wymaga odbioru", tone: "pending" },
  ACCEPTED: { label: "Odebrane", tone: "approved" },
  UNKNOWN: { label: "Nieznany", tone: "pending" },
  NOT_OFFERED: { label: "Niedostępne", tone: "plain" },
  SEPARATE: { label: "Osobny odbiór", tone: "pending" },
};

/** Returns "none" for a user who may not manage the whole platform. */
export async function loadCentralService(
  signal: AbortSignal,
): Promise<CentralServiceStatus | "none"> {
  try {
    return await apiJson<CentralServiceStatus>("/platform/ai/tavenor", { signal });
  } catch (failure) {
    if (failure instanceof ApiError && [403, 404].includes(failure.status ?? 0)) return "none";
    throw failure;
  }
}
