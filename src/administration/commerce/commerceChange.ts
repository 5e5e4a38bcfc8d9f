/*
 * Turns the seller's form into the body of the save request. The company starts as a copy of the
 * loaded data, and the fields of the form are laid over it, so the order of the spreads matters:
 * reversed, the old values would win. The listed text fields are trimmed, and the providers are
 * rebuilt one by one from the fields that carry their name. It sends nothing itself and leaves the
 * configuration unchanged.
 */
import {
  type CommerceConfig,
  invoiceTaxRates,
  operatorCompanyFields,
  type PaymentProviderChange,
  type PaymentProviderConfig,
  type ProviderCompanyData,
} from "../../business/seller";
import type { FormReader } from "../../core/forms/formReader";

interface CommerceChange {
  /**
   * The version that was loaded, passed on without being increased.
   */
  version: number;
  company: ProviderCompanyData;
  /**
   * One entry for each provider in the loaded configuration, in the same order.
   */
  providers: PaymentProviderChange[];
}

/**
 * Builds the change to save from the form. Company data that the form does not show are sent back
 * unchanged.
 */
export const commerceChange = (config: CommerceConfig, form: FormReader): CommerceChange => ({
  version: config.version,
  company: {
    ...config.company,
    ...Object.fromEntries(
      operatorCompanyFields.map(({ key }) => [key, form.text(`company.${key}`).trim()]),
    ),
    contactRetentionMonths: form.number("company.contactRetentionMonths"),
    legalApproved: form.checked("company.legalApproved"),
  },
  providers: config.providers.map((provider) => providerChange(provider, form)),
});

/**
 * Reads the same keys for every provider, although a card shows only some of them: "stripe" has no
 * merchant or tax field. The form reader must therefore cope with names that have no field.
 */
function providerChange(
  { provider }: PaymentProviderConfig,
  form: FormReader,
): PaymentProviderChange {
  // Adds the provider to the key, so "secret" is read from "p24.secret" for "p24". The names must
  // match those in PaymentProviderCard.
  const text = (key: string) => form.text(`${provider}.${key}`);
  const checked = (key: string) => form.checked(`${provider}.${key}`);
  // Values outside the known choices fall back: a mode other than "live" becomes "test", and a tax
  // that is not among the rates becomes "23". The flags for removal are sent next to the secrets
  // and are not weighed against them here.
  return {
    provider,
    mode: text("mode") === "live" ? "live" : "test",
    enabled: checked("enabled"),
    merchantId: text("merchantId"),
    posId: text("posId"),
    account: text("account"),
    departmentId: text("departmentId"),
    tax: invoiceTaxRates.find((rate) => rate === text("tax")) ?? "23",
    // An empty field keeps the saved value.
    secret: text("secret") || undefined,
    secondarySecret: text("secondarySecret") || undefined,
    removeSecret: checked("removeSecret"),
    removeSecondarySecret: checked("removeSecondarySecret"),
  };
}
