import type { BillingOptions } from "../../../src/administration/subscription/billing";
import type {
  CommerceConfig,
  CommerceScope,
  PaymentMethod,
  PaymentProvider,
  PaymentProviderChange,
  PaymentProviderConfig,
  ProviderCompanyData,
} from "../../../src/business/seller";
import { paymentMethods, paymentProviders } from "../../../src/business/seller";
import type { Call } from "../../http/call";
import type { Store } from "../../store/openStore";
import type { School } from "../../store/users";
import { operatorScope, scopeOfClient } from "../platformRights";
import { changedSecret, isReadable } from "./secrets";

export interface StoredProvider
  extends Omit<PaymentProviderConfig, "hasSecret" | "hasSecondarySecret"> {
  /** Both secrets are encrypted. Each is empty if there is none. */
  secret: string;
  secondarySecret: string;
}

export interface SellerConfig {
  company: ProviderCompanyData;
  providers: StoredProvider[];
}

export const commerceSettingsIn = (store: Store) =>
  store.platformSettings<SellerConfig>("commerce");

export const emptyCompany: ProviderCompanyData = {
  name: "",
  taxId: "",
  registry: "",
  street: "",
  postalCode: "",
  city: "",
  email: "",
  phone: "",
  privacyEmail: "",
  supportHours: "",
  bankAccount: "",
  website: "",
  country: "PL",
  contactRetentionMonths: 12,
  legalApproved: false,
};

export const emptyProvider = (provider: PaymentProvider): StoredProvider => ({
  provider,
  mode: "test",
  enabled: false,
  merchantId: "",
  posId: "",
  account: "",
  departmentId: "",
  tax: "23",
  secret: "",
  secondarySecret: "",
});

export function sellerConfigOf(store: Store, scope: CommerceScope) {
  const found = commerceSettingsIn(store).find(scope);
  const data = found?.data ?? { company: emptyCompany, providers: [] };
  return {
    version: found?.version ?? 0,
    company: data.company,
    providers: paymentProviders.map(
      (provider) =>
        data.providers.find((one) => one.provider === provider) ?? emptyProvider(provider),
    ),
  };
}

/** The company data that the public documents require, with the names that the seller sees. */
const requiredCompanyFields: readonly (readonly [keyof ProviderCompanyData, string])[] = [
  ["name", "nazwa firmy"],
  ["taxId", "NIP firmy"],
  ["registry", "wpis do rejestru"],
  ["street", "ulica i numer"],
  ["postalCode", "kod pocztowy"],
  ["city", "miejscowość"],
  ["email", "e-mail obsługi"],
  ["phone", "telefon"],
  ["privacyEmail", "e-mail do spraw danych"],
  ["bankAccount", "rachunek bankowy"],
  ["legalApproved", "potwierdzenie dokumentów"],
];

const requiredProviderFields: Record<
  PaymentProvider,
  readonly (readonly [keyof StoredProvider, string])[]
> = {
  stripe: [
    ["secret", "klucz tajny Stripe"],
    ["secondarySecret", "sekret podpisu Stripe"],
  ],
  p24: [
    ["merchantId", "Merchant ID Przelewy24"],
    ["posId", "POS ID Przelewy24"],
    ["secret", "klucz API Przelewy24"],
    ["secondarySecret", "klucz CRC Przelewy24"],
  ],
  fakturownia: [
    ["account", "nazwa konta Fakturowni"],
    ["secret", "token API Fakturowni"],
  ],
};

export const missingCompanyFields = (company: ProviderCompanyData): string[] =>
  requiredCompanyFields.filter(([key]) => !company[key]).map(([, name]) => name);

export const missingProviderFields = ({ vault }: Store, provider: StoredProvider): string[] =>
  requiredProviderFields[provider.provider]
    .filter(([key]) =>
      key === "secret" || key === "secondarySecret"
        ? !isReadable(vault, provider[key])
        : !provider[key],
    )
    .map(([, name]) => name);

/** The configuration without any secrets. */
export function showConfig(call: Call): CommerceConfig {
  const { store } = call;
  const scope = operatorScope(call);
  const { version, company, providers } = sellerConfigOf(store, scope);
  const missing = [
    ...missingCompanyFields(company),
    ...providers.flatMap((provider) => missingProviderFields(store, provider)),
  ];
  return {
    scope,
    missing: missing.map((name) => call.translate(name)),
    version,
    company,
    providers: providers.map(({ secret, secondarySecret, ...provider }) => ({
      ...provider,
      hasSecret: isReadable(store.vault, secret),
      hasSecondarySecret: isReadable(store.vault, secondarySecret),
    })),
    webhooks: Object.fromEntries(
      paymentMethods.map((method) => [method, `${call.origin}/api/v1/billing/webhook/${method}`]),
    ),
  };
}

export function changedProvider(
  { vault }: Store,
  stored: StoredProvider,
  change: PaymentProviderChange,
): StoredProvider {
  const { secret, secondarySecret, removeSecret, removeSecondarySecret, ...settings } = change;
  return {
    ...settings,
    secret: changedSecret(vault, stored.secret, secret, removeSecret),
    secondarySecret: changedSecret(
      vault,
      stored.secondarySecret,
      secondarySecret,
      removeSecondarySecret,
    ),
  };
}

/** The payment methods that a client can use now. */
export const paymentMethodsFor = (
  store: Store,
  client: Pick<School, "isTest">,
): BillingOptions["providers"] =>
  sellerConfigOf(store, scopeOfClient(client)).providers.flatMap(({ provider, enabled, mode }) =>
    enabled && isPaymentMethod(provider) ? { id: provider, mode } : [],
  );

const isPaymentMethod = (provider: PaymentProvider): provider is PaymentMethod =>
  provider !== "fakturownia";
