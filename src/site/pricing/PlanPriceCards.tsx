/*
 * Draws one card for each plan it receives, in the order received. For the chosen period, each
 * card shows the price and saving, the pupil or child limit, the features and a link to ask about
 * that plan. `Price` turns the figures of a plan into text and `limitText` words the limit for the
 * kind of customer. Nothing is kept in state: the parent passes the plans, period and kind, and a
 * change to them redraws the cards.
 */
import { Link } from "react-router";
import {
  contactUrlForPlan,
  formatPln,
  planPriceBreakdown,
  planSavingLabel,
} from "../../business/plans/planPrices";
import {
  type BillingPeriod,
  type SubscriptionPlan,
  shownFeatures,
} from "../../business/plans/subscriptionPlan";
import { Icon } from "../../core/kit/Icon";
import { useLocale } from "../../core/locale/LocaleProvider";
import type { AccountType } from "../../core/school/bootstrap";
import { LinkArrow } from "../blocks/LinkArrow";
import "./PlanPriceCards.css";

interface PlanPriceCardsProps {
  /**
   * Order matters: the second plan is the highlighted one, whatever it is. With a single plan, no
   * card is highlighted.
   */
  plans: readonly SubscriptionPlan[];
  /**
   * Decides both the price shown and the contact link, so the enquiry carries the period the
   * visitor was looking at.
   */
  period: BillingPeriod;
  /** The kind of customer. */
  kind: AccountType;
  /**
   * The language the plan names and features are written in, which may differ from that of the
   * page. It goes into `lang`, while `translate="no"` keeps browser translation away from these
   * texts.
   */
  plansLocale: string;
}

/** The plans side by side. Their names, prices and features line up, for comparison. */
export const PlanPriceCards = ({ plans, period, kind, plansLocale }: PlanPriceCardsProps) => (
  <div className="vx-plans">
    {plans.map((plan, index) => {
      // Worked out once because it is used twice: as the line under the price and to drop the same
      // text from the features. The comparison is exact, so for a limit of 30 the feature "Do 30
      // uczniów" disappears, but a feature worded differently stays in the list.
      const limit = limitText(plan.student_limit, kind);
      return (
        <article key={plan.id} className={index === 1 ? "featured" : undefined}>
          <header>
            <p className="eyebrow">PAKIET VOVAZEZOZER</p>
            <h2 id={`plan-${plan.id}`} translate="no" lang={plansLocale}>
              {plan.name}
            </h2>
          </header>
          <Price plan={plan} period={period} />
          <p className="vx-limit">{limit}</p>
          <ul>
            {shownFeatures(plan)
              // The line above already shows the limit.
              .filter((feature) => feature !== limit)
              .map((feature) => (
                <li key={feature}>
                  <Icon name="CheckCircle2" size={18} />
                  <span translate="no" lang={plansLocale}>
                    {feature}
                  </span>
                </li>
              ))}
          </ul>
          <Link
            aria-describedby={`plan-${plan.id}`}
            to={contactUrlForPlan(plan, period)}
            className={index === 1 ? "button primary" : "button"}
          >
            Zapytaj o ten pakiet
            <LinkArrow />
          </Link>
        </article>
      );
    })}
  </div>
);

function Price({ plan, period }: { plan: SubscriptionPlan; period: BillingPeriod }) {
  const locale = useLocale();
  // Amounts stay in cents until this point; `formatPln` turns them into text for the visitor's
  // language.
  const money = (cents: number) => formatPln(cents, locale);
  const figures = planPriceBreakdown(plan);
  const { monthly, annual, monthlyEquivalent, saving } = figures;
  const isAnnual = period === "annual";
  // Undefined means that the plan has no price for this period, and the card then offers an
  // individual quote. A price of 0 is not undefined and is shown as an amount.
  const price = isAnnual ? annual : monthly;
  const label = planSavingLabel(figures);
  // Shared by both periods: in the yearly view it stands beside the amount saved, in the monthly
  // view beside the yearly price offered as the alternative. An empty label gives no badge.
  const badge = label && <span className="badge good">{label}</span>;
  return (
    <>
      {price === undefined ? (
        <p className="vx-quote">Wycena indywidualna</p>
      ) : (
        <p className="vx-price">
          <b>{money(price)}</b> <span>{isAnnual ? "za rok" : "za miesiąc"}</span>
        </p>
      )}
      <div className="vx-saving">
        {isAnnual && monthlyEquivalent !== undefined && (
          <p>{`≈ ${money(monthlyEquivalent)} miesięcznie, płatne z góry za cały rok`}</p>
        )}
        {isAnnual && saving > 0 && (
          <p>
            <Icon name="Wallet" size={18} />
            <span>{`Oszczędzasz ${money(saving)} rocznie`}</span>
            {badge}
          </p>
        )}
        {!isAnnual && annual !== undefined && (
          <p>
            <span>{`lub ${money(annual)} za cały rok`}</span>
            {badge}
          </p>
        )}
      </div>
    </>
  );
}

/** Empty if there is no limit. */
function limitText(limit: number, kind: AccountType): string {
  // A limit of 0 means unlimited, so it must not turn into "Do 0 uczniów".
  if (!limit) return "";
  // Polish needs a separate form for one: 1 gives "Do 1 dziecka" and 3 gives "Do 3 dzieci". The
  // translations have an entry for each form, so a change of wording has to be made there too.
  if (kind === "FAMILY") return limit === 1 ? "Do 1 dziecka" : `Do ${limit} dzieci`;
  return limit === 1 ? "Do 1 ucznia" : `Do ${limit} uczniów`;
}
