/*
 * Summarises the plan attached to an enquiry, with its name, billing period and price, and offers
 * a button to detach it. It keeps no state: the parent owns the choice and also moves the focus
 * after removal, since this card and its button then disappear.
 */
import { billingPeriodLabel, planPriceText } from "../../business/plans/planPrices";
import type { BillingPeriod, SubscriptionPlan } from "../../business/plans/subscriptionPlan";
import { Icon } from "../../core/kit/Icon";
import { useLocale } from "../../core/locale/LocaleProvider";
import "./SelectedPlanCard.css";

interface SelectedPlanCardProps {
  plan: SubscriptionPlan;
  period: BillingPeriod;
  onRemove: () => void;
}

/** The plan that the visitor asks about. */
export function SelectedPlanCard({ plan, period, onRemove }: SelectedPlanCardProps) {
  // Formatted for the current locale. If there is no price text, the separator dot is left out
  // too, and only the billing period remains.
  const price = planPriceText(plan, period, useLocale());
  return (
    <fieldset className="vx-chosen wide" aria-label="Wybrany pakiet">
      <Icon name="ReceiptText" size={24} />
      <div>
        <small>Wybrany pakiet</small>
        <b translate="no">{plan.name}</b>
        <small>
          <span>{billingPeriodLabel(period)}</span>
          {price && " · "}
          <span>{price}</span>
        </small>
      </div>
      <button
        type="button"
        className="icon-button"
        aria-label="Usuń wybór pakietu"
        onClick={onRemove}
      >
        <Icon name="X" />
      </button>
    </fieldset>
  );
}
