import { Fragment } from "react";
import type { PaymentMethod } from "../../business/seller";
import { ConsentField } from "../../core/forms/ConsentField";
import { PageLink } from "../../core/kit/PageLink";
import type { BillingOptions, CheckoutRequest } from "./billing";
import "./PaymentCard.css";

export type Consents = Pick<CheckoutRequest, "acceptTerms" | "startNow">;

const methodLabels: Record<PaymentMethod, string> = {
  stripe: "Stripe · abonament odnawialny",
  p24: "Przelewy24 · pojedynczy okres",
};

interface PaymentCardProps {
  /** Undefined until loaded. */
  providers?: BillingOptions["providers"];
  method: PaymentMethod;
  onMethod: (method: PaymentMethod) => void;
  consents: Consents;
  onConsents: (consents: Consents) => void;
}

/** Everything that the order buttons need: the payment method and the buyer's consents. */
export function PaymentCard(props: PaymentCardProps) {
  const { providers, method, onMethod, consents, onConsents } = props;
  const isUnavailable =
    providers !== undefined && providers.length > 0 && !providers.some(({ id }) => id === method);
  const consent = (name: keyof Consents) => ({
    checked: consents[name],
    onChecked: (checked: boolean) => onConsents({ ...consents, [name]: checked }),
  });
  return (
    <section className="card payment">
      {providers?.length === 0 && (
        <p className="note info">Płatności online czekają na konfigurację właściciela.</p>
      )}
      {providers?.some(({ mode }) => mode === "test") && (
        <p className="note">
          Dostępny jest tryb testowy operatora. Nie dokonuj rzeczywistej płatności.
        </p>
      )}
      <fieldset aria-label="Sposób płatności">
        {(Object.keys(methodLabels) as PaymentMethod[]).map((one) => (
          <Fragment key={one}>
            <label className="payment-method">
              <input
                type="radio"
                name="payment-provider"
                value={one}
                checked={one === method}
                onChange={() => onMethod(one)}
              />
              {methodLabels[one]}
            </label>
            {one === method && isUnavailable && (
              <p className="note">Ten sposób płatności nie jest teraz dostępny.</p>
            )}
          </Fragment>
        ))}
      </fieldset>
      <ConsentField {...consent("acceptTerms")}>
        {"Akceptuję "}
        <PageLink to="/regulamin">regulamin</PageLink>
        {" i zapoznałem/am się z "}
        <PageLink to="/prywatnosc">prywatnością</PageLink>
        {" oraz "}
        <PageLink to="/odstapienie">prawem odstąpienia</PageLink>
        {"."}
      </ConsentField>
      <ConsentField {...consent("startNow")}>
        Żądam rozpoczęcia świadczenia usługi przed upływem 14 dni. Rozumiem zasady rozliczenia w
        razie odstąpienia.
      </ConsentField>
    </section>
  );
}
