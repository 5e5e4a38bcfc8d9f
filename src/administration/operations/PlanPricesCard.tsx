import { planPrice, type SubscriptionPlan } from "../../business/plans/subscriptionPlan";
import { StatusBadge } from "../../core/kit/StatusBadge";
import { formatPrice } from "../../core/text/formatPrice";
import "./PlanPricesCard.css";

interface PlanPricesCardProps {
  plans: readonly SubscriptionPlan[];
  /** The user may also change the plans that everybody reads. */
  ownsPublic: boolean;
  onEdit: (plan: SubscriptionPlan) => void;
}

/** What the platform sells, and for how much. */
export function PlanPricesCard({ plans, ownsPublic, onEdit }: PlanPricesCardProps) {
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
            <h3 translate="no">{plan.name}</h3>
            <Prices {...plan} />
            <button
              type="button"
              className="button text"
              disabled={!ownsPublic && !plan.is_test}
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

/** As buyers read them: what has no price is quoted to each. */
function Prices(plan: SubscriptionPlan) {
  const monthly = planPrice(plan, "monthly");
  const annual = planPrice(plan, "annual");
  return (
    <>
      {monthly === undefined ? (
        <p className="price">Wycena indywidualna</p>
      ) : (
        <p className="price">
          <b>{formatPrice(monthly)}</b> zł <small>/ miesiąc</small>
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
