import { randomUUID } from "node:crypto";
import { isDeepStrictEqual } from "node:util";
import { z } from "zod";
import { isValidNip } from "../../../src/administration/commerce/isValidNip";
import type { SoldOrder } from "../../../src/administration/commerce/planOrder";
import {
  type CommerceScope,
  contactRetentionLimits,
  invoiceTaxRates,
  legalDocumentsVersion,
  type PublicCommerce,
  paymentProviderLabels,
  paymentProviders,
  WRONG_TAX_ID,
} from "../../../src/business/seller";
import type { ApiModule } from "../../http/api";
import type { Call } from "../../http/call";
import { Refusal } from "../../http/refusal";
import type { Store } from "../../store/openStore";
import { emailAddress, postalCode } from "../accountRules";
import { checkProduction, operatorScope } from "../platformRights";
import { allOrders, billingProfilesIn, changeOrder, type PlacedOrder, soldOrder } from "./orders";
import {
  changedProvider,
  commerceSettingsIn,
  missingCompanyFields,
  missingProviderFields,
  type SellerConfig,
  sellerConfigOf,
  showConfig,
} from "./sellerConfig";

const text = (max: number) => z.string().trim().max(max);
const email = z.literal("").or(emailAddress);

const companyInput = z.strictObject({
  name: text(200),
  taxId: text(20).refine((taxId) => !taxId || isValidNip(taxId), WRONG_TAX_ID),
  registry: text(120),
  street: text(200),
  postalCode,
  city: text(100),
  email,
  phone: text(50),
  privacyEmail: email,
  supportHours: text(150),
  bankAccount: text(50),
  website: z
    .string()
    .max(200)
    .refine(
      (address) => !address || address.startsWith("https://"),
      "Adres strony musi zaczynać się od https://.",
    ),
  country: z.literal("PL").default("PL"),
  contactRetentionMonths: z
    .number()
    .int()
    .min(contactRetentionLimits.min)
    .max(contactRetentionLimits.max),
  legalApproved: z.boolean(),
});

const secret = z.string().min(8).max(500).optional();
const providerInput = z.strictObject({
  provider: z.enum(paymentProviders),
  mode: z.enum(["test", "live"]),
  enabled: z.boolean(),
  merchantId: text(20),
  posId: text(20),
  // The account name becomes part of a URL.
  account: text(60).regex(/^([a-z0-9][a-z0-9-]*)?$/),
  departmentId: text(20).regex(/^\d*$/),
  tax: z.enum(invoiceTaxRates),
  secret,
  secondarySecret: secret,
  removeSecret: z.boolean().default(false),
  removeSecondarySecret: z.boolean().default(false),
});
const configInput = z.object({
  version: z.number().int(),
  company: companyInput,
  providers: z.array(providerInput).max(paymentProviders.length),
});
const reconcileInput = z.object({ invoiceId: z.string().regex(/^[1-9]\d{0,18}$/) });

/**
 * The seller's public company data, and what the platform's operators need for selling: settings,
 * orders and invoices.
 */
export const commerce: ApiModule = (api) => {
  api.get("/public/commerce", { access: "open" }, ({ store }): PublicCommerce => {
    const seller = sellerConfigOf(store, "LIVE").company;
    const { bankAccount, ...company } = seller;
    const ready = missingCompanyFields(seller).length === 0;
    return { company, ready, legalVersion: legalDocumentsVersion };
  });

  api.get("/commerce/config", showConfig);

  api.put("/commerce/config", { history: false }, saveConfig);

  api.get("/commerce/orders", (call): { items: SoldOrder[] } => ({
    items: ordersFor(call).map(soldOrder),
  }));

  api.post("/commerce/orders/:id/invoice", { history: false }, (call) => {
    const placed = orderFor(call);
    const { isTest, paidAt, invoiceJobId } = placed.order.data;
    // Already requested: return without creating a second invoice.
    if (invoiceJobId) return;
    if (isTest) {
      throw new Refusal(409, "Zamówień klientów testowych nie fakturujemy.", "TEST_ORDER");
    }
    if (!paidAt) {
      throw new Refusal(409, "Fakturę wystawisz po potwierdzeniu zapłaty.", "NOT_PAID");
    }
    const { providers } = sellerConfigOf(call.store, operatorScope(call));
    if (!providers.some(({ provider, enabled }) => provider === "fakturownia" && enabled)) {
      throw new Refusal(
        409,
        "Najpierw włącz Fakturownię w zakładce „Firma i integracje”.",
        "NOT_CONFIGURED",
      );
    }
    const { schoolId, order } = placed;
    const buyer =
      order.data.buyer ?? billingProfilesIn(call.store).find(schoolId, order.ownerId)?.data;
    if (!buyer) {
      throw new Refusal(
        409,
        "Nie wiadomo, na kogo wystawić fakturę. Kupujący musi najpierw zapisać „Dane odbiorcy” na stronie „Mój pakiet”.",
        "NO_BUYER",
      );
    }
    // This server can't ask the invoicing service, so an operator must check whether the invoice
    // exists.
    changeOrder(call.store, placed, {
      buyer,
      invoiceJobId: randomUUID(),
      invoiceStatus: "REVIEW_REQUIRED",
    });
  });

  api.post("/commerce/orders/:id/invoice/reconcile", { history: false }, (call) => {
    const placed = orderFor(call);
    const { invoiceId } = call.read(reconcileInput);
    // An order's `invoiceNumber` is the invoice's ID at the invoicing service.
    const { invoiceNumber, invoiceStatus } = placed.order.data;
    if (invoiceNumber === invoiceId) return;
    if (invoiceStatus !== "REVIEW_REQUIRED") {
      throw new Refusal(409, "Ta faktura nie czeka na uzgodnienie.", "NOT_OPEN");
    }
    if (allOrders(call.store).some(({ order }) => order.data.invoiceNumber === invoiceId)) {
      throw Refusal.field("invoiceId", "Ta faktura należy już do innego zamówienia.");
    }
    changeOrder(call.store, placed, { invoiceNumber: invoiceId, invoiceStatus: "ISSUED" });
  });
};

function saveConfig(call: Call): void {
  const scope = operatorScope(call);
  const { store } = call;
  const { version, company, providers: changes } = call.read(configInput);
  const stored = sellerConfigOf(store, scope);
  const providers = stored.providers.map((before) => {
    const change = changes.find(({ provider }) => provider === before.provider);
    return change ? changedProvider(store, before, change) : before;
  });
  const next: SellerConfig = { company, providers };
  // Already saved: the response to an earlier try may have been lost.
  const { version: _, ...current } = stored;
  if (isDeepStrictEqual(next, current)) return;
  checkProviders(store, scope, next);
  commerceSettingsIn(store).save(scope, next, version);
}

/**
 * Rejects live payments if the user may only test them, and enabled integrations that lack data or
 * keys.
 */
function checkProviders(
  store: Store,
  scope: CommerceScope,
  { company, providers }: SellerConfig,
): void {
  if (providers.some(({ mode }) => mode === "live")) checkProduction(scope);
  for (const provider of providers.filter(({ enabled }) => enabled)) {
    if (missingProviderFields(store, provider).length) {
      const name = paymentProviderLabels[provider.provider];
      throw new Refusal(
        409,
        `Zanim włączysz integrację, uzupełnij jej dane i klucze: ${name}.`,
        "NOT_CONFIGURED",
      );
    }
    if (provider.mode === "live" && missingCompanyFields(company).length) {
      throw new Refusal(
        409,
        "Produkcja wymaga danych firmy i akceptacji dokumentów. Uzupełnij je albo wybierz środowisko testowe.",
        "NOT_READY",
      );
    }
  }
}

/** The platform's owner sees all orders, other operators only those of test schools. */
function ordersFor(call: Call): PlacedOrder[] {
  const seesAll = operatorScope(call) === "LIVE";
  return allOrders(call.store).filter(({ order }) => seesAll || order.data.isTest);
}

function orderFor(call: Call<"id">): PlacedOrder {
  const found = ordersFor(call).find(({ order }) => order.id === call.params.id);
  if (!found) throw Refusal.notFound();
  return found;
}
