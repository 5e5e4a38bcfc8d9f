import { ApiError, errorText } from "../../core/api/apiError";
import { apiPath } from "../../core/api/apiPath";
import { apiJson, apiSend } from "../../core/api/client";
import type { MaterialRecord } from "../../teaching/MaterialRecord";
import type { AiRoutingStatus } from "../connections/aiConnections";

/**
 * A request for a new material, with the values as the form offers them. The server validates them.
 */
export interface AiGenerationRequest {
  /** The server creates only one material for each id. */
  requestId: string;
  type: string;
  subject: string;
  level: string;
  variant: string;
  /** In minutes. */
  duration: number;
  classId: string;
  /** The topic and the teacher's notes. */
  chapter: string;
  objectives: string;
  accessibility: string;
  /** The number of tasks, or of stages in a lesson. */
  questionCount: number;
  /** Ids of the school's library records to use as sources. */
  sourceIds: readonly string[];
}

/** The maximum number of sources for one material. */
export const MAX_SOURCES = 5;

/** A request for an improved version; the original material stays unchanged. */
interface AiReviseRequest {
  requestId: string;
  materialId: string;
  /** The version that the teacher has read. */
  version: number;
  instructions: string;
  level: string;
}

/** The address where the teacher reads, edits and approves the material. */
export const materialAddress = (id: string) =>
  `/app/materials?${new URLSearchParams({ open: id })}`;

/** Any state except `COMPLETE` and `PENDING` means that the attempt ended without a result. */
export type AiGenerationStatus =
  (MaterialRecord & { state: "COMPLETE" }) | { state: "PENDING" | "FAILED" };

export interface AiStatus extends AiRoutingStatus {
  /** Any value except `openai` and `claude` is shown as the platform's central AI service. */
  selectedProvider: string;
  capabilities: readonly { id: string; available: boolean }[];
}

export const loadAiStatus = () => apiJson<AiStatus>("/ai/status");

export const canGenerate = (status: AiStatus | undefined): boolean =>
  status?.capabilities.some(({ id, available }) => id === "structured-output" && available) ??
  false;

export const generateMaterial = (request: AiGenerationRequest, signal?: AbortSignal) =>
  apiJson<MaterialRecord>("/ai/generate", {
    method: "POST",
    body: JSON.stringify(request),
    signal,
  });

/** The result of an earlier request; undefined if it never reached the server. */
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

export const requestRevision = (request: AiReviseRequest) =>
  apiSend<MaterialRecord>("/ai/revise", request);

const STILL_RUNNING = "Poprzednia próba nadal trwa. Poczekaj chwilę i sprawdź ponownie.";
const ENDED = "Poprzednia próba została przerwana. Możesz rozpocząć nową.";

/** Whether a response with this status means that the server has stopped generating. */
export const endsAttempt = (status: number) => ![409, 499, 504].includes(status);

/** The same for a form, whose request is a new one and can't be running already. */
export const refusesForm = (status: number) => status === 409 || endsAttempt(status);

/**
 * The result of a request whose response was lost; undefined if it can be sent again. While the
 * result is unknown, throws an error without a status, so that callers keep the request pending.
 */
export async function findFinishedGeneration(
  find: () => Promise<AiGenerationStatus | undefined>,
): Promise<MaterialRecord | undefined> {
  const earlier = await find().catch((failure) => {
    throw new Error(errorText(failure), { cause: failure });
  });
  if (earlier?.state === "PENDING") throw new Error(STILL_RUNNING);
  if (earlier && earlier.state !== "COMPLETE") throw new ApiError(ENDED, 410);
  return earlier;
}

/**
 * Sends a request. If an earlier response `wasLost`, first checks whether the server has already
 * created the material.
 */
export async function sendOnce<Request extends { requestId: string }>(
  request: Request,
  send: (request: Request) => Promise<MaterialRecord>,
  wasLost: boolean,
): Promise<MaterialRecord> {
  const made = wasLost
    ? await findFinishedGeneration(() => findGeneration(request.requestId))
    : undefined;
  return made ?? send(request);
}
