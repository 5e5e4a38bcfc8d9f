import type { BillingPeriod } from "../../business/plans/subscriptionPlan";
import type { PaymentMethod } from "../../business/seller";
import type { AccountType } from "../../core/school/bootstrap";
import type { Role } from "../../core/school/roles";

/** The roles that buy for a school, their own class or a family. */
export const buyerRoles: readonly Role[] = [
  "TEACHER",
  "PARENT",
  "SCHOOL_ADMIN",
  "DIRECTOR",
  "VICE_DIRECTOR",
];

export function planAudienceForRole(role: Role): AccountType {
  if (role === "PARENT") return "FAMILY";
  return role === "TEACHER" ? "TEACHER" : "SCHOOL";
}

export interface BillingOptions {
  /** The configured providers; `test` takes no real money. */
  providers: { id: PaymentMethod; mode: "test" | "live" }[];
}

export interface CheckoutRequest {
  requestId: string;
  planId: string;
  period: BillingPeriod;
  legalVersion: string;
  acceptTerms: boolean;
  startNow: boolean;
}

/** The person or company on the invoices. */
export interface Buyer {
  name: string;
  taxId: string;
  street: string;
  postalCode: string;
  city: string;
  email: string;
  country: "PL";
}

export interface BillingProfile {
  version: number;
  /** Undefined until saved. */
  buyer?: Buyer;
}
