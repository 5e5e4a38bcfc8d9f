/** The seller as the public documents print it; one for real clients, one for made-up ones. */
export interface ProviderCompanyData {
  name: string;
  taxId: string;
  registry: string;
  street: string;
  postalCode: string;
  city: string;
  email: string;
  phone: string;
  privacyEmail: string;
  supportHours: string;
  bankAccount: string;
  website: string;
  country: "PL";
  /** Months for which requests without a contract are kept once their case is closed. */
  contactRetentionMonths: number;
  /** The owner vouches for the data and for the legal documents. */
  legalApproved: boolean;
}

/** What visitors may know about the seller. No public page shows the bank account. */
export type PublicCompany = Omit<ProviderCompanyData, "bankAccount">;

/** In the order of the form. */
export const operatorCompanyFields = [
  { key: "name", label: "Pełna nazwa firmy" },
  { key: "taxId", label: "NIP" },
  { key: "registry", label: "KRS / CEIDG / właściwy rejestr" },
  { key: "street", label: "Ulica i numer" },
  { key: "postalCode", label: "Kod pocztowy" },
  { key: "city", label: "Miejscowość" },
  { key: "email", label: "E-mail obsługi" },
  { key: "phone", label: "Telefon" },
  { key: "privacyEmail", label: "E-mail do spraw danych" },
  { key: "supportHours", label: "Godziny obsługi" },
  { key: "bankAccount", label: "Rachunek bankowy" },
  { key: "website", label: "Strona firmy" },
] as const satisfies readonly { key: keyof ProviderCompanyData; label: string }[];

export const WRONG_TAX_ID = "NIP ma nieprawidłową sumę kontrolną. Wpisz 10 cyfr numeru NIP firmy.";

export const contactRetentionLimits = { min: 1, max: 36 };

/** The version of the legal documents that buyers accept and the seller vouches for. */
export const legalDocumentsVersion = "2026-11-10.1";

/** What anybody may know of the seller. */
export interface PublicCommerce {
  company: PublicCompany;
  /** Real sales have started. */
  ready: boolean;
  legalVersion: string;
}

export const paymentMethods = ["stripe", "p24"] as const;
export type PaymentMethod = (typeof paymentMethods)[number];

export const paymentProviders = [...paymentMethods, "fakturownia"] as const;
export type PaymentProvider = (typeof paymentProviders)[number];

export const paymentProviderLabels: Record<PaymentProvider, string> = {
  stripe: "Stripe",
  p24: "Przelewy24",
  fakturownia: "Fakturownia",
};

export const invoiceTaxRates = ["23", "8", "5", "0", "zw", "np"] as const;

/** A payment or invoicing service. Its secrets are only ever sent, and never come back. */
export interface PaymentProviderConfig {
  provider: PaymentProvider;
  mode: "test" | "live";
  enabled: boolean;
  merchantId: string;
  posId: string;
  account: string;
  departmentId: string;
  tax: (typeof invoiceTaxRates)[number];
  hasSecret: boolean;
  hasSecondarySecret: boolean;
}

export interface ProviderChange
  extends Omit<PaymentProviderConfig, "hasSecret" | "hasSecondarySecret"> {
  secret?: string;
  secondarySecret?: string;
  removeSecret: boolean;
  removeSecondarySecret: boolean;
}

/** Whose data an operator works with: everybody's, or that of made-up clients. */
export type CommerceScope = "LIVE" | "TEST";

export interface CommerceConfig {
  scope: CommerceScope;
  /** What is still to be filled in, in the server's words. */
  missing: string[];
  version: number;
  company: ProviderCompanyData;
  providers: PaymentProviderConfig[];
  /** Where a provider tells the service of payments. */
  webhooks: Partial<Record<PaymentProvider, string>>;
}
