import type { WebsiteLead } from "../../business/lead";
import type { SubscriptionPlan } from "../../business/plans/subscriptionPlan";
import type { AccountType } from "../../core/school/bootstrap";

/** One school or individual account that the platform serves. */
export interface PlatformClient {
  id: string;
  name: string;
  code: string;
  account_type: AccountType;
  plan_id: string | null;
  /** The number of accounts, which the server may send as text. */
  users: number | string;
  status: string;
}

export interface PlatformOverview {
  /** `TEST` if the user may only manage test schools. */
  scope: "ALL" | "TEST";
  schools: PlatformClient[];
  plans: SubscriptionPlan[];
  /** Whether online payment is configured. */
  billingConfigured: boolean;
  leads: WebsiteLead[];
}

/** A client's AI requests: one row for each task and outcome. */
export interface ClientAiUse {
  task: string;
  status: string;
  count: number | string;
  inputTokens: number | string;
  outputTokens: number | string;
}

export interface PlatformClientDetail {
  school: Pick<PlatformClient, "id" | "name" | "code" | "account_type" | "status">;
  usage: ClientAiUse[];
}

export const accountTypeLabels: Record<AccountType, string> = {
  SCHOOL: "Szkoła",
  TEACHER: "Nauczyciel",
  FAMILY: "Rodzina",
};
