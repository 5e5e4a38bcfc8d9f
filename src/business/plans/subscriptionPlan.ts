import type { AccountType } from "../../core/school/bootstrap";

/** A plan sold as a product; its prices are whole grosze. */
export interface SubscriptionPlan {
  id: string;
  name: string;
  /** Who it is for. */
  audience: AccountType;
  monthly_cents: number;
  annual_cents: number;
  /** Of pupils, or of children for a family. */
  student_limit: number;
  features: string[];
  /** It can be had now. */
  active: boolean;
  /** For made-up clients only; it is never published. */
  is_test: boolean;
}

export type BillingPeriod = "monthly" | "annual";

/** In grosze. What costs less is no price but a matter of talking to the seller. */
const LOWEST_PRICE = 100;

/** A price in whole grosze; none where the plan is quoted individually. */
export function validPriceCents(price: unknown): number | undefined {
  if (price === undefined || price === null || price === "") return undefined;
  const cents = Number(price);
  return Number.isFinite(cents) && cents >= LOWEST_PRICE ? Math.round(cents) : undefined;
}

/** What is listed under a plan: its operator may leave lines empty, or write one twice. */
export const shownFeatures = ({ features }: Pick<SubscriptionPlan, "features">): string[] => [
  ...new Set(features.filter((feature) => feature.trim())),
];

/** What the plan costs for one period; none where nobody can order it without a quote. */
export const planPrice = (
  plan: Pick<SubscriptionPlan, "monthly_cents" | "annual_cents">,
  period: BillingPeriod,
): number | undefined =>
  validPriceCents(period === "annual" ? plan.annual_cents : plan.monthly_cents);
