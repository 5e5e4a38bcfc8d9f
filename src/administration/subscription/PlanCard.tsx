import { useId } from "react";
import {
  type BillingPeriod,
  planPrice,
  type SubscriptionPlan,
  shownFeatures,
} from "../../business/plans/subscriptionPlan";
import { Icon } from "../../core/kit/Icon";
import { PriceFigure } from "../../core/kit/PriceFigure";
import { formatPrice } from "../../core/text/formatPrice";
import "./PlanCard.css";

const audienceLines = {
  SCHOOL: "DLA PLACÓWKI",
  TEACHER: "DLA TWOJEJ PRACY",
  FAMILY: "DLA TWOJEJ RODZINY",
};

interface PlanCardProps {
  plan: SubscriptionPlan;
  period: BillingPeriod;
  /** Something that an order needs is missing, or another order is being sent. */
  blocked: boolean;
  onOrder: () => void;
}

/** A plan with its price for the period, and an order button if it has a price. */
export function PlanCard({ plan, period, blocked, onOrder }: PlanCardProps) {
  const headId = useId();
  const price = planPrice(plan, period);
  return (
    <article className="card plan-card">
      <header id={headId}>
        <p className="eyebrow">{audienceLines[plan.audience]}</p>
        <h2 translate="no">{plan.name}</h2>
        {price === undefined ? (
          <p className="quote">Wycena indywidualna</p>
        ) : (
          <p className="price">
            <PriceFigure figure={formatPrice(price)} />{" "}
            <small>{period === "annual" ? "/rok" : "/miesiąc"}</small>
          </p>
        )}
      </header>
      <div>
        <ul>
          {shownFeatures(plan).map((feature) => (
            <li key={feature}>
              <Icon name="Check" size={18} />
              <span translate="no">{feature}</span>
            </li>
          ))}
        </ul>
        {price !== undefined && (
          <button
            type="button"
            className="button primary"
            disabled={blocked}
            aria-describedby={headId}
            onClick={onOrder}
          >
            Zamawiam i płacę
            <Icon name="ArrowRight" size={18} />
          </button>
        )}
      </div>
    </article>
  );
}
