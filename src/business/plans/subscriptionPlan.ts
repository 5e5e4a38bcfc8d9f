import type { AccountType } from "../../core/school/bootstrap";

/** A subscription plan. Its prices are in whole grosze. */
export interface SubscriptionPlan {
  id: string;
  name: string;
  /** The kind of customer that the plan is for. */
  audience: AccountType;
  monthly_cents: number;
  annual_cents: number;
  /** The number of pupils, or of children in a family. */
  student_limit: number;
  features: string[];
  /** Currently for sale. */
  active: boolean;
  /** Only for test schools, never published. */
  is_test: boolean;
}

export type BillingPeriod = "monthly" | "annual";

/** In grosze. A lower amount counts as no fixed price. */
const LOWEST_PRICE = 100;

/** A price in whole grosze; undefined if the plan has no fixed price. */
export function validPriceCents(price: unknown): number | undefined {
  if (price === undefined || price === null || price === "") return undefined;
  const cents = Number(price);
  return Number.isFinite(cents) && cents >= LOWEST_PRICE ? Math.round(cents) : undefined;
}

/** The features to list, without the empty and repeated lines that an operator may have entered. */
export const shownFeatures = ({ features }: Pick<SubscriptionPlan, "features">): string[] => [
  ...new Set(features.filter((feature) => feature.trim())),
];

/** The plan's price for one period; undefined if it can only be ordered after a quote. */
export const planPrice = (
  plan: Pick<SubscriptionPlan, "monthly_cents" | "annual_cents">,
  period: BillingPeriod,
): number | undefined =>
  validPriceCents(period === "annual" ? plan.annual_cents : plan.monthly_cents);
