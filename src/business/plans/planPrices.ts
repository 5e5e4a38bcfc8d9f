import type { Locale } from "../../core/locale/locale";
import { formatMoney } from "../../core/text/formatMoney";
import { ownEntry } from "../../core/text/ownEntry";
import { plural } from "../../core/text/plural";
import { type BillingPeriod, planPrice, type SubscriptionPlan } from "./subscriptionPlan";

type Prices = Pick<SubscriptionPlan, "monthly_cents" | "annual_cents">;

/** Amounts are in grosze. */
interface PlanPriceFigures {
  /** Undefined if the plan has no fixed price for that period. */
  monthly: number | undefined;
  annual: number | undefined;
  monthlyEquivalent: number | undefined;
  /** Saved by paying for a year instead of twelve single months. */
  saving: number;
  savingPercent: number;
  /** The saving as a number of monthly payments, if that is a whole number. */
  freeMonths: number | undefined;
}

export function planPriceBreakdown(plan: Prices): PlanPriceFigures {
  const monthly = planPrice(plan, "monthly");
  const annual = planPrice(plan, "annual");
  const twelveMonths = 12 * (monthly ?? 0);
  const saving = annual === undefined ? 0 : Math.max(0, twelveMonths - annual);
  return {
    monthly,
    annual,
    monthlyEquivalent: annual && Math.round(annual / 12),
    saving,
    savingPercent: saving && Math.round((saving * 100) / twelveMonths),
    freeMonths: monthly && saving && saving % monthly === 0 ? saving / monthly : undefined,
  };
}

export const formatPln = (cents: number, locale: Locale = "pl") => formatMoney(cents / 100, locale);

export const freeMonthsLabel = (months: number) =>
  `${months} ${plural(months, "miesiąc gratis", "miesiące gratis", "miesięcy gratis")}`;

export function planSavingLabel({ freeMonths, savingPercent }: PlanPriceFigures): string {
  if (freeMonths) return freeMonthsLabel(freeMonths);
  return savingPercent ? `Taniej o ${savingPercent}%` : "";
}

export const maxSavingPercent = (plans: readonly Prices[]) =>
  Math.max(0, ...plans.map((plan) => planPriceBreakdown(plan).savingPercent));

/** The periods as they appear in URLs. */
const periodSlugs: Record<BillingPeriod, string> = { monthly: "miesiac", annual: "rok" };

export const periodToSlug = (period: BillingPeriod) => periodSlugs[period];

export const periodFromSlug = (slug: string | null): BillingPeriod | undefined =>
  (["monthly", "annual"] as const).find((period) => periodSlugs[period] === slug);

/** The audience and the topic with which the contact form opens. */
export const planContactTargets = {
  SCHOOL: { dla: "szkoly", temat: "Prezentacja dla szkoły" },
  TEACHER: { dla: "nauczyciela", temat: "Konto nauczyciela" },
  FAMILY: { dla: "rodzica", temat: "Konto rodziny" },
};

export function contactUrlForPlan(
  { id, audience = "SCHOOL" }: Pick<SubscriptionPlan, "id"> & { audience?: string },
  period: BillingPeriod,
): string {
  const target = ownEntry(planContactTargets, audience) ?? planContactTargets.SCHOOL;
  const query = new URLSearchParams({ ...target, pakiet: id, okres: periodToSlug(period) });
  return `/kontakt?${query}#formularz`;
}

export const billingPeriodLabel = (period: BillingPeriod) =>
  period === "annual" ? "Rozliczenie roczne" : "Rozliczenie miesięczne";

/** Empty if the plan has no fixed price. */
export function planPriceText(plan: Prices, period: BillingPeriod, locale?: Locale): string {
  const price = planPrice(plan, period);
  if (price === undefined) return "";
  return period === "annual"
    ? `${formatPln(price, locale)} za rok`
    : `${formatPln(price, locale)} za miesiąc`;
}
