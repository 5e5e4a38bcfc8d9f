import { useRef, useState } from "react";
import { addOfferDefaults, type PublicOffer } from "../../business/plans/publicOffer";
import type { BillingPeriod, SubscriptionPlan } from "../../business/plans/subscriptionPlan";
import { legalDocumentsVersion, type PaymentMethod } from "../../business/seller";
import { ApiError } from "../../core/api/apiError";
import { apiSend } from "../../core/api/client";
import { withDefaults } from "../../core/api/withDefaults";
import { ErrorScrolledIntoView } from "../../core/kit/ErrorScrolledIntoView";
import { Icon } from "../../core/kit/Icon";
import { LoadingState } from "../../core/kit/LoadingState";
import { RetryButton } from "../../core/kit/RetryButton";
import { Tabs } from "../../core/kit/Tabs";
import { useAction } from "../../core/loading/useAction";
import { useLoad } from "../../core/loading/useLoad";
import { isNativeApp } from "../../core/phone/platform";
import { PageHead } from "../../core/school/PageHead";
import type { Role } from "../../core/school/roles";
import { useSchool } from "../../core/school/SchoolContext";
import { BillingProfilePanel } from "./BillingProfilePanel";
import { BuyerOrdersPanel } from "./BuyerOrdersPanel";
import {
  type BillingOptions,
  buyerRoles,
  type CheckoutRequest,
  planAudienceForRole,
} from "./billing";
import { CurrentPlans } from "./CurrentPlans";
import { type Consents, PaymentCard } from "./PaymentCard";
import { PlanCard } from "./PlanCard";
import { isCheckoutAddress, isPortalAddress } from "./paymentAddress";
import "./SubscriptionPage.css";

const addOptionDefaults = (response: BillingOptions) =>
  withDefaults<BillingOptions>({ providers: [{}] }, response);

/** Lets parents, teachers and school leaders buy a plan, and shows all users their own orders. */
export function SubscriptionPage() {
  const { role } = useSchool().b.user;
  // The app stores require purchases to go through them, so the phone app sells nothing.
  if (!isNativeApp && buyerRoles.includes(role)) return <Buying role={role} />;
  return (
    <section className="card own-plan">
      <h1>Twój pakiet</h1>
      <BuyerOrdersPanel />
    </section>
  );
}

function Buying({ role }: { role: Role }) {
  const offer = useLoad<PublicOffer>("/public", {
    addDefaults: addOfferDefaults,
    onFailure: "keep",
  });
  const options = useLoad<BillingOptions>("/billing/options", {
    addDefaults: addOptionDefaults,
    onFailure: "keep",
  });
  const [period, setPeriod] = useState<BillingPeriod>("monthly");
  const [method, setMethod] = useState<PaymentMethod>("stripe");
  const [consents, setConsents] = useState<Consents>({ acceptTerms: false, startNow: false });
  const checkout = useAction();
  const portal = useAction();
  // A retry after a failure must repeat the same order, not create a second one.
  const pendingOrder = useRef<CheckoutRequest>(undefined);
  const page = useRef<HTMLDivElement>(null);

  const audience = planAudienceForRole(role);
  const plans = offer.data?.plans.filter((plan) => plan.audience === audience) ?? [];
  const isPayable = options.data?.providers.some(({ id }) => id === method) ?? false;
  const isReady = isPayable && consents.acceptTerms && consents.startNow;
  const failed = [offer, options].filter((load) => load.error);
  const error = checkout.error || portal.error || failed[0]?.error;

  function chooseMethod(next: PaymentMethod) {
    pendingOrder.current = undefined;
    setMethod(next);
  }

  function redirectTo(address: string) {
    // Don't redirect a user who has moved on to another screen.
    if (page.current) location.assign(address);
  }

  async function order({ id: planId }: SubscriptionPlan) {
    portal.showError("");
    await checkout.run(async () => {
      if (pendingOrder.current?.planId !== planId || pendingOrder.current.period !== period) {
        pendingOrder.current = {
          requestId: crypto.randomUUID(),
          planId,
          period,
          legalVersion: legalDocumentsVersion,
          ...consents,
        };
      }
      const path = method === "p24" ? "/billing/p24/checkout" : "/billing/checkout";
      const response = await apiSend<{ url?: unknown } | null>(path, pendingOrder.current);
      if (!isCheckoutAddress(response?.url)) throw new ApiError("Nieprawidłowy adres płatności.");
      redirectTo(response.url);
    });
  }

  async function openPortal() {
    checkout.showError("");
    const done = await portal.run(() => apiSend<{ url?: unknown } | null>("/billing/portal", {}));
    const url = done?.result?.url;
    if (isPortalAddress(url)) redirectTo(url);
  }

  return (
    <>
      <PageHead
        title="Więcej możliwości, w Twoim tempie"
        text="Pakiet szkoły i dodatki indywidualne w jednym miejscu."
      />
      <CurrentPlans />
      <div ref={page} className="buying">
        <div>
          <BillingProfilePanel />
          <PaymentCard
            providers={options.data?.providers}
            method={method}
            onMethod={chooseMethod}
            consents={consents}
            onConsents={setConsents}
          />
        </div>
        <div className="offer">
          <Tabs
            label="Okres rozliczenia"
            tabs={{ monthly: "Miesięcznie", annual: "Rocznie" }}
            value={period}
            onValue={setPeriod}
          />
          <ErrorScrolledIntoView error={error} />
          {failed.length > 0 && (
            <RetryButton onRetry={() => failed.forEach((load) => void load.reload())} />
          )}
          {offer.loading && <LoadingState />}
          {isPayable && !isReady && <p className="muted">Aby zamówić, zaznacz obie zgody.</p>}
          <div className="plans">
            {plans.map((plan) => (
              <PlanCard
                key={plan.id}
                plan={plan}
                period={period}
                blocked={!isReady || checkout.busy}
                onOrder={() => order(plan)}
              />
            ))}
          </div>
          <button type="button" className="button text" disabled={portal.busy} onClick={openPortal}>
            <Icon name="CreditCard" size={18} />
            Zarządzaj płatnościami i rezygnacją
          </button>
        </div>
      </div>
      <BuyerOrdersPanel />
    </>
  );
}
