import { ApiError } from "../../core/api/apiError";
import { apiPath } from "../../core/api/apiPath";
import { apiJson } from "../../core/api/client";
import type { Material } from "../../journal/records/recordRules";
import type { SchoolRecord } from "../../journal/records/schoolRecord";

/** What a teacher wants to have prepared. */
export interface AiGenerationRequest
  extends Pick<Material, "subject" | "type" | "level" | "variant" | "duration"> {
  /** The school prepares one material for each. */
  requestId: string;
  classId: string;
  /** The topic, with the teacher's hints. */
  chapter: string;
  objectives: string;
  accessibility: string;
  /** Tasks, or stages of a lesson. */
  questionCount: number;
  /** Records of the school's library to draw on. */
  sourceIds: readonly string[];
}

/** A private draft among the school's materials. */
export type GeneratedMaterial = SchoolRecord<Material>;

/** An attempt that has ended without a result says so with any other state. */
export type AiGenerationStatus =
  (GeneratedMaterial & { state: "COMPLETE" }) | { state: "PENDING" | "FAILED" };

export interface AiStatus {
  /** Whoever is neither `openai` nor `claude` is the central service. */
  selectedProvider: string;
  capabilities: readonly { id: string; available: boolean }[];
}

export const loadAiStatus = () => apiJson<AiStatus>("/ai/status");

export const canGenerate = (status: AiStatus | undefined): boolean =>
  status?.capabilities.some(({ id, available }) => id === "structured-output" && available) ??
  false;

export const generateMaterial = (request: AiGenerationRequest, signal?: AbortSignal) =>
  apiJson<GeneratedMaterial>("/ai/generate", {
    method: "POST",
    body: JSON.stringify(request),
    signal,
  });

/** How an earlier request has ended; nothing when it has never reached the school. */
export async function findGeneration(
  requestId: string,
  signal?: AbortSignal,
): Promise<AiGenerationStatus | undefined> {
  try {
    return await apiJson<AiGenerationStatus>(apiPath`/ai/generation/${requestId}`, { signal });
  } catch (failure) {
    if (failure instanceof ApiError && failure.status === 404) return undefined;
    throw failure;
  }
}
