import { ApiError, wasRefused } from "../../core/api/apiError";
import { apiPath } from "../../core/api/apiPath";
import { apiJson, apiSend } from "../../core/api/client";
import type { Role } from "../../core/school/roles";
import { ownEntry } from "../../core/text/ownEntry";
import { formatMoment } from "../../core/time/dates";

const accountDeletionStatusLabels = {
  PENDING_SCHOOL: "Oczekuje na decyzję",
  SCHEDULED: "Zaplanowane usunięcie",
  CANCELLED: "Wycofany",
  REJECTED: "Odrzucony",
  DEACTIVATED: "Konto wyłączone",
  ERASED: "Usunięte",
} as const;

export type AccountDeletionStatus = keyof typeof accountDeletionStatusLabels;

export const deletionStatusLabel = (status: string): string =>
  ownEntry<string>(accountDeletionStatusLabels, status) ?? status;

export type DeletionDecider = "OWNER" | "PLATFORM" | "SCHOOL";

export function deletionDeciderText(routedTo?: string): string {
  if (routedTo === "OWNER") {
    return "Wniosek rozpatruje właściciel konta, który zarządza tą przestrzenią.";
  }
  if (routedTo === "PLATFORM") return "Wniosek rozpatruje operator platformy VovazEzozer.";
  return "Wniosek rozpatruje administrator Twojej szkoły.";
}

/** The date in the device's time zone, as users expect it wherever they are. */
export const formatLongDate = (stamp?: string): string =>
  stamp
    ? formatMoment(stamp, { timeZone: undefined, day: "numeric", month: "long", year: "numeric" })
    : "";

/** How the user can delete their own account. */
export interface AccountDeletionState {
  /** `PERSONAL`: the owner of a learning space, who needs no approval. */
  kind: "PERSONAL" | "MANAGED";
  /** The account can't be deleted, for the reason in `protectedReason`. */
  protected: boolean;
  protectedReason: string;
  /** Days between disabling a personal account and erasing its data. */
  graceDays: number;
  /** Number of other people's accounts that are deleted with this one. */
  members: number;
  routedTo: DeletionDecider;
  pinAllowed: boolean;
  requiresOtp: boolean;
  /** The user has a subscription that renews itself and would still be charged. */
  subscriptionActive: boolean;
  /** The latest request. */
  request?: {
    status: AccountDeletionStatus;
    requestedAt: string;
    routedTo: DeletionDecider;
    decisionNote: string;
  };
  /** Whether the user decides on other people's requests. */
  review: { allowed: boolean };
}

/** Another person's request, as the person who decides sees it. */
export interface AccountDeletionRequest {
  id: string;
  name: string;
  role: Role;
  email: string;
  status: AccountDeletionStatus;
  requestedAt: string;
  reason: string;
  subscriptionAcknowledged: boolean;
  decidedAt: string;
  decisionNote: string;
  version: number;
}

interface DeletionRequestBody {
  password: string;
  confirm: boolean;
  otp?: string;
  reason?: string;
  subscriptionAcknowledged?: true;
}

export interface DeletionResponse {
  status: AccountDeletionStatus;
  /** Empty if the request needs approval first. */
  eraseAfter: string;
  emailSent: boolean;
  message: string;
}

interface MessageResponse {
  message: string;
}

export async function deleteAccount(
  body: DeletionRequestBody,
  { kind, graceDays }: AccountDeletionState,
): Promise<DeletionResponse> {
  try {
    return await apiSend<DeletionResponse>("/account-deletion", body);
  } catch (failure) {
    const isRefused = failure instanceof ApiError && wasRefused(failure.status ?? 0);
    if (kind !== "PERSONAL" || isRefused || !(await hasSessionEnded())) throw failure;
    // The session has ended, so the account is deleted and only the response was lost. Calculate
    // the date, as the user can't sign in to look it up.
    const eraseAfter = new Date(Date.now() + graceDays * 86_400_000).toISOString();
    return { status: "SCHEDULED", eraseAfter, emailSent: false, message: "" };
  }
}

const hasSessionEnded = () =>
  apiJson("/auth/me").then(
    () => false,
    (failure) => failure instanceof ApiError && failure.status === 401,
  );

export const withdrawRequest = () =>
  apiSend<MessageResponse>("/account-deletion", undefined, "DELETE");

export type DeletionDecision = "APPROVE" | "REJECT";

export const decideRequest = (
  id: string,
  decision: { decision: DeletionDecision; version: number; note?: string },
) => apiSend<MessageResponse>(apiPath`/account-deletion/requests/${id}/decision`, decision);

export const cancelByLink = (token: string) =>
  apiSend<MessageResponse>("/public/account-deletion/cancel-token", { token });

export const cancelBySignIn = (account: {
  schoolCode: string;
  email: string;
  password: string;
  otp?: string;
}) => apiSend<MessageResponse>("/public/account-deletion/cancel", account);
