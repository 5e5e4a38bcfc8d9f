/** The seller's company data. Real schools and test schools each have their own seller. */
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
  /** How many months a lead without a contract is kept after it was closed. */
  contactRetentionMonths: number;
  /** The platform's owner has approved the data and the legal documents. */
  legalApproved: boolean;
}

/** The seller's public data. No public page shows the bank account. */
export type PublicCompany = Omit<ProviderCompanyData, "bankAccount">;

/** The text fields of the seller's data, in the order of the form. */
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

/** The version of the legal documents that buyers accept and the owner approves. */
export const legalDocumentsVersion = "2026-11-10.1";

/** The seller's public data and status. */
export interface PublicCommerce {
  company: PublicCompany;
  /** The seller's data are complete, and the owner has approved the legal documents. */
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

/**
 * A payment or invoicing provider. Secrets are only sent to the server, which never returns them.
 */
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

export interface PaymentProviderChange
  extends Omit<PaymentProviderConfig, "hasSecret" | "hasSecondarySecret"> {
  secret?: string;
  secondarySecret?: string;
  removeSecret: boolean;
  removeSecondarySecret: boolean;
}

/** Whether an operator works with real data or with that of test schools. */
export type CommerceScope = "LIVE" | "TEST";

export interface CommerceConfig {
  scope: CommerceScope;
  /** What still has to be filled in, in the server's words. */
  missing: string[];
  version: number;
  company: ProviderCompanyData;
  providers: PaymentProviderConfig[];
  /** The URLs to which the providers report payments. */
  webhooks: Partial<Record<PaymentProvider, string>>;
}
