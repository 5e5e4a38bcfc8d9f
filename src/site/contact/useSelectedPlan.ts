import { useState } from "react";
import { useSearchParams } from "react-router";
import { periodFromSlug } from "../../business/plans/planPrices";
import { addOfferDefaults, type PublicOffer } from "../../business/plans/publicOffer";
import { useLoad } from "../../core/loading/useLoad";
import { useLocale } from "../../core/locale/LocaleProvider";
import { planIdPattern } from "./leadRules";

/** The plan in the address, until the visitor removes it from the message. */
export function useSelectedPlan() {
  const locale = useLocale();
  const [query] = useSearchParams();
  const id = query.get("pakiet") ?? "";
  const [removed, setRemoved] = useState<string>();
  const isSelected = planIdPattern.test(id) && id !== removed;
  // The part after "#" is not sent. It only makes `useLoad` load the plans again in a new language.
  const { data, loading } = useLoad<PublicOffer>(isSelected ? `/public#${locale}` : undefined, {
    addDefaults: addOfferDefaults,
    onFailure: "silent",
  });
  return {
    plan: isSelected ? data?.plans.find((plan) => plan.id === id) : undefined,
    loading,
    period: periodFromSlug(query.get("okres")) ?? "monthly",
    remove: () => setRemoved(id),
  };
}

export type SelectedPlan = ReturnType<typeof useSelectedPlan>;
