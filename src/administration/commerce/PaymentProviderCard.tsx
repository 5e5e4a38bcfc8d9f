/*
 * Draws the settings of one provider as a group of fields inside the seller's form, without a form
 * or a save button of its own. The inputs start from the loaded configuration and then keep their
 * own values. Each name starts with the provider, as in "stripe.secret", and commerceChange reads
 * the values back under the same names when the form is saved. Renaming a field therefore means
 * changing both places.
 */
import {
  type CommerceScope,
  invoiceTaxRates,
  type PaymentProviderConfig,
  paymentProviderLabels,
} from "../../business/seller";
import { CheckField } from "../../core/forms/CheckField";
import { Field } from "../../core/forms/Field";
import { SecretField } from "../../core/forms/SecretField";
import { IconChip } from "../../core/kit/IconChip";
import { RemoveSecret } from "./RemoveSecret";

/**
 * Shown instead of a stored secret, which is not put into the field. Leaving the field empty keeps
 * the secret, because commerceChange then sends undefined for it.
 */
const SAVED_SECRET = "Zapisany — pozostaw puste, aby zachować";

const secretLabels = {
  stripe: "Klucz tajny Stripe",
  p24: "Klucz API",
  fakturownia: "Token API Fakturowni",
};

/**
 * Has no entry for "fakturownia", which has no second secret. The card may look up a label here
 * only after it has ruled that provider out, and the type check depends on that condition.
 */
const signatureLabels = { stripe: "Sekret podpisu webhook (whsec_)", p24: "Klucz CRC" };

/**
 * Explains how each provider charges or issues documents. Like the labels of the secrets, it needs
 * an entry for every provider that can reach the card.
 */
const notes = {
  stripe: "Abonament odnawialny. Rezygnacja przez portal Stripe.",
  p24: "Jednorazowa opłata za miesiąc lub rok, bez automatycznych odnowień.",
  fakturownia:
    "Faktury tylko dla potwierdzonych zamówień. Po niepewnym wyniku najpierw uzgodnij dokument; system nie wystawi kolejnego automatycznie.",
};

interface PaymentProviderCardProps {
  config: PaymentProviderConfig;
  /**
   * Decides which environments can be chosen: "live" is offered only in the LIVE scope, and any
   * other scope leaves "test" as the single choice.
   */
  scope: CommerceScope;
  /** The URL to which the provider reports payments. */
  webhook?: string;
}

/** One payment or invoicing provider, as a part of the seller's form. */
export function PaymentProviderCard({ config, scope, webhook }: PaymentProviderCardProps) {
  // The two flags say only whether a secret is stored. They choose the placeholders and carry
  // nothing of the secret itself.
  const { provider, enabled, mode, hasSecret, hasSecondarySecret } = config;
  // The provider decides which extra fields appear: the merchant's numbers for "p24", the account,
  // department and tax for "fakturownia", and the second secret with the notification URL for the
  // others, "p24" included. That URL has no field name, since it is there to be copied and is not
  // part of the saved change. If there is none, the field is empty.
  return (
    <section className="card payment-service">
      <header className="settings-head">
        <IconChip name={provider === "fakturownia" ? "ReceiptText" : "CreditCard"} tone="blue" />
        <div>
          <h2 translate="no">{paymentProviderLabels[provider]}</h2>
          <small className={enabled ? "on" : undefined}>
            {enabled ? "Integracja włączona" : "Integracja wyłączona"}
          </small>
        </div>
      </header>
      <Field
        label="Środowisko"
        name={`${provider}.mode`}
        defaultValue={mode}
        choices={[
          { value: "test", label: "Test / przygotowanie" },
          ...(scope === "LIVE" ? [{ value: "live", label: "Produkcja" }] : []),
        ]}
      />
      {provider === "p24" && <MerchantFields {...config} />}
      {provider === "fakturownia" && <InvoiceFields {...config} />}
      <div>
        <SecretField
          label={secretLabels[provider]}
          name={`${provider}.secret`}
          placeholder={hasSecret ? SAVED_SECRET : "Wpiszesz przy uruchomieniu"}
          minLength={8}
          maxLength={500}
        />
        <RemoveSecret name={`${provider}.removeSecret`} label="Usuń zapisany klucz" />
      </div>
      {provider !== "fakturownia" && (
        <>
          <div>
            <SecretField
              label={signatureLabels[provider]}
              name={`${provider}.secondarySecret`}
              placeholder={hasSecondarySecret ? SAVED_SECRET : "Do uzupełnienia"}
              minLength={8}
              maxLength={500}
            />
            <RemoveSecret name={`${provider}.removeSecondarySecret`} label="Usuń sekret podpisu" />
          </div>
          <Field label="Adres powiadomień operatora" value={webhook ?? ""} readOnly />
        </>
      )}
      <p className="muted">{notes[provider]}</p>
      <CheckField
        label="Włącz tę integrację"
        name={`${provider}.enabled`}
        defaultChecked={enabled}
      />
    </section>
  );
}

/**
 * The names carry a fixed "p24." because the card shows these fields for that provider alone.
 */
const MerchantFields = ({ merchantId, posId }: PaymentProviderConfig) => (
  <div className="pair">
    <Field
      label="Merchant ID"
      name="p24.merchantId"
      defaultValue={merchantId}
      inputMode="numeric"
      maxLength={20}
    />
    <Field
      label="POS ID"
      name="p24.posId"
      defaultValue={posId}
      inputMode="numeric"
      maxLength={20}
    />
  </div>
);

/**
 * The account must start with a lower-case letter or a digit, so "moja-firma" fits, while "-firma"
 * and "Firma" don't. Browsers compile this pattern in a mode where a bare hyphen in the brackets
 * is an error, and they ignore a pattern with an error, so the backslash has to stay. An empty
 * value is not checked against a pattern, which lets the department remain optional. The domain in
 * the label is filled in when the app is built.
 */
const InvoiceFields = ({ account, departmentId, tax }: PaymentProviderConfig) => (
  <>
    <Field
      label={`Nazwa konta (część adresu przed .${import.meta.env.VITE_INVOICING_DOMAIN})`}
      name="fakturownia.account"
      defaultValue={account}
      maxLength={60}
      pattern="[a-z0-9][a-z0-9\-]*"
      title="Wpisz małe litery, cyfry i łączniki."
    />
    <div className="pair">
      <Field
        label="ID działu (opcjonalne)"
        name="fakturownia.departmentId"
        defaultValue={departmentId}
        inputMode="numeric"
        maxLength={20}
        pattern="\d*"
        title="Wpisz same cyfry."
      />
      <Field
        label="Stawka podatku"
        name="fakturownia.tax"
        defaultValue={tax}
        choices={invoiceTaxRates.map((rate) => ({ value: rate, label: rate, untranslated: true }))}
      />
    </div>
  </>
);
