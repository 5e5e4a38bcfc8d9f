import { ApiError, errorText } from "../../core/api/apiError";
import { apiPath } from "../../core/api/apiPath";
import { apiJson, apiSend } from "../../core/api/client";
import type { Material } from "../../journal/records/recordRules";
import type { SchoolRecord } from "../../journal/records/schoolRecord";
import type { AiRoutingStatus } from "../connections/aiConnections";

/** What a teacher wants to have prepared: the choices as forms offer them, for the school to check. */
export interface AiGenerationRequest {
  /** The school prepares one material for each. */
  requestId: string;
  type: string;
  subject: string;
  level: string;
  variant: string;
  /** In minutes. */
  duration: number;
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

/** As many sources as one material may draw on. */
export const MOST_SOURCES = 5;

/** What a teacher wants to have changed; the material itself stays as it is. */
export interface AiReviseRequest {
  requestId: string;
  materialId: string;
  /** The version that the teacher has read. */
  version: number;
  instructions: string;
  level: string;
}

/** A private draft among the school's materials. */
export type GeneratedMaterial = SchoolRecord<Material>;

/** Where its teacher reads it, changes it and approves it. */
export const materialAddress = (id: string) =>
  `/app/materials?${new URLSearchParams({ open: id })}`;

/** An attempt that has ended without a result says so with any other state. */
export type AiGenerationStatus =
  (GeneratedMaterial & { state: "COMPLETE" }) | { state: "PENDING" | "FAILED" };

export interface AiStatus extends AiRoutingStatus {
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

export const reviseMaterial = (request: AiReviseRequest) =>
  apiSend<GeneratedMaterial>("/ai/revise", request);

const STILL_RUNNING = "Poprzednia próba nadal trwa. Poczekaj chwilę i sprawdź ponownie.";
const ENDED = "Poprzednia próba została przerwana. Możesz rozpocząć nową.";

/** Whether an answer's status says that the school prepares nothing any more. */
export const endsAttempt = (status: number) => ![409, 499, 504].includes(status);

/**
 * What has become of a request whose answer was lost; nothing when it may be sent. As long as the
 * school does not tell, the failure has no status: the attempt stays open.
 */
export async function takeOver(
  find: () => Promise<AiGenerationStatus | undefined>,
): Promise<GeneratedMaterial | undefined> {
  const earlier = await find().catch((failure) => {
    throw new Error(errorText(failure), { cause: failure });
  });
  if (earlier?.state === "PENDING") throw new Error(STILL_RUNNING);
  if (earlier && earlier.state !== "COMPLETE") throw new ApiError(ENDED, 410);
  return earlier;
}

/** Sends a request, unless its answer `wasLost` and the school has done it. */
export async function sendOnce<Request extends { requestId: string }>(
  request: Request,
  send: (request: Request) => Promise<GeneratedMaterial>,
  wasLost: boolean,
): Promise<GeneratedMaterial> {
  const made = wasLost ? await takeOver(() => findGeneration(request.requestId)) : undefined;
  return made ?? send(request);
}
