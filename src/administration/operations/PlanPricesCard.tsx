import { planPrice, type SubscriptionPlan } from "../../business/plans/subscriptionPlan";
import { PriceFigure } from "../../core/kit/PriceFigure";
import { StatusBadge } from "../../core/kit/StatusBadge";
import { formatPrice } from "../../core/text/formatPrice";
import "./PlanPricesCard.css";

interface PlanPricesCardProps {
  plans: readonly SubscriptionPlan[];
  /** The user may also edit the public plans. */
  canEditPublic: boolean;
  onEdit: (plan: SubscriptionPlan) => void;
}

/** The platform's plans and their prices. */
export function PlanPricesCard({ plans, canEditPublic, onEdit }: PlanPricesCardProps) {
  return (
    <section className="card plan-prices">
      <header>
        <h2>Ceny, limity i zawartość planów</h2>
        <p className="muted">Zmiany cen dotyczą nowych zakupów.</p>
      </header>
      <ul>
        {plans.map((plan) => (
          <li key={plan.id}>
            <StatusBadge value={plan.audience} quiet />
            <h3 id={`plan-${plan.id}`} translate="no">
              {plan.name}
            </h3>
            <Prices {...plan} />
            <button
              type="button"
              className="button text"
              aria-describedby={`plan-${plan.id}`}
              disabled={!canEditPublic && !plan.is_test}
              onClick={() => onEdit(plan)}
            >
              Edytuj plan
            </button>
          </li>
        ))}
      </ul>
    </section>
  );
}

/** As buyers see them: a plan without a price is sold by individual quote. */
function Prices(plan: SubscriptionPlan) {
  const monthly = planPrice(plan, "monthly");
  const annual = planPrice(plan, "annual");
  return (
    <>
      {monthly === undefined ? (
        <p className="price">Wycena indywidualna</p>
      ) : (
        <p className="price">
          <PriceFigure figure={formatPrice(monthly)} /> <small>/ miesiąc</small>
        </p>
      )}
      <p className="muted">
        {annual !== undefined
          ? `${formatPrice(annual)} zł / rok`
          : monthly && "Wycena indywidualna"}
      </p>
    </>
  );
}
