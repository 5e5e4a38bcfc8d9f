/*
 * Lets a buyer see the payment methods, keep invoice data, order a plan and fetch a receipt. Both
 * checkout routes run checkOut, which either finds the order already saved under the same request
 * id or checks the choice against the published plans and places a new one. No route here takes
 * money, so even a checkout that saves its order ends with a 503 response. Orders and invoice data
 * are looked up by school and user id, which keeps each caller to their own.
 */
import { z } from "zod";
import { isValidNip } from "../../../src/administration/commerce/isValidNip";
import type { OwnOrder } from "../../../src/administration/commerce/planOrder";
import {
  type BillingOptions,
  type BillingProfile,
  buyerRoles,
  planAudienceForRole,
} from "../../../src/administration/subscription/billing";
import { planPrice } from "../../../src/business/plans/subscriptionPlan";
import {
  legalDocumentsVersion,
  type PaymentMethod,
  paymentProviderLabels,
} from "../../../src/business/seller";
import { requiredText } from "../../../src/core/school/fieldRules";
import type { ApiModule } from "../../http/api";
import type { Call } from "../../http/call";
import { errorResponse } from "../../http/errorResponse";
import { Refusal } from "../../http/refusal";
import { emailAddress, postalCode } from "../accountRules";
import {
  billingProfilesIn,
  changeOrder,
  hasRenewingPlan,
  isRenewed,
  ordersIn,
  ownOrder,
  placeOrder,
} from "../commerce/orders";
import { paymentMethodsFor, sellerConfigOf } from "../commerce/sellerConfig";
import { scopeOfClient } from "../platformRights";
import { publishedPlans } from "../subscriptionPlans";

/**
 * The buyer object is strict, so an unknown key in the invoice data is refused instead of dropped.
 * The tax id may be empty: "  " is trimmed to "" and passes, while any other text must be a valid
 * number.
 */
const profileInput = z.object({
  version: z.number().int(),
  buyer: z.strictObject({
    name: requiredText(200),
    taxId: z
      .string()
      .trim()
      .max(20)
      .refine((taxId) => !taxId || isValidNip(taxId), "Sprawdź NIP odbiorcy."),
    street: requiredText(200),
    postalCode: postalCode.min(1),
    city: requiredText(200),
    email: emailAddress,
    country: z.literal("PL"),
  }),
});
/**
 * Both literals accept only true, so a checkout without them fails on reading. Neither is stored
 * with the order, and writeReceipt relies on this check when it states both as facts.
 */
const checkoutInput = z.object({
  planId: z.string().max(40),
  period: z.enum(["monthly", "annual"]),
  legalVersion: z.string().max(40),
  acceptTerms: z.literal(true),
  startNow: z.literal(true),
});

/** Buying plans, and the user's orders. */
export const billing: ApiModule = (api) => {
  api.get("/billing/options", (call): BillingOptions => {
    call.allow(buyerRoles);
    return { providers: paymentMethodsFor(call.store, call.school) };
  });

  api.post("/billing/checkout", { history: false }, (call) => checkOut(call, "stripe"));
  api.post("/billing/p24/checkout", { history: false }, (call) => checkOut(call, "p24"));

  api.post("/billing/portal", { history: false }, (call) => {
    call.allow(buyerRoles);
    // This check comes first, so that a user with nothing to cancel learns that, and only the
    // others hear that the portal is unavailable.
    if (!hasRenewingPlan(call.store, call.user)) {
      throw new Refusal(
        409,
        "Nie masz abonamentu, który się odnawia. Nie ma więc z czego rezygnować.",
        "NO_SUBSCRIPTION",
      );
    }
    throw new Refusal(
      503,
      "Ta szkoła działa na Twoim komputerze i nie łączy się z operatorem płatności. Jego portal jest tu niedostępny.",
      "PAYMENTS_UNAVAILABLE",
    );
  });

  api.get("/billing/profile", (call): BillingProfile => {
    call.allow(buyerRoles);
    // A user who has saved nothing has no record, and the empty object lets the destructuring work
    // for them too.
    const { version, data } =
      billingProfilesIn(call.store).find(call.school.id, call.user.id) ?? {};
    // Version 0 without a buyer means that nothing is saved yet. The client still gets an integer,
    // which profileInput requires when the profile is sent back.
    return { version: version ?? 0, buyer: data };
  });

  api.put("/billing/profile", { history: false }, (call) => {
    call.allow(buyerRoles);
    const { version, buyer } = call.read(profileInput);
    // The school and user ids come from the call, not from the body, so a request can't name
    // someone else's profile.
    billingProfilesIn(call.store).saveOwn(call.school.id, call.user.id, buyer, version);
  });

  api.get("/billing/orders", ({ store, user }): { items: OwnOrder[] } => ({
    items: ordersIn(store).list(user.schoolId, user.id).map(ownOrder),
  }));

  api.get("/billing/orders/:id/receipt.json", writeReceipt);
};

/**
 * Saves the order, although this server can't take a payment. A repeated request finds the same
 * order.
 */
function checkOut(call: Call, provider: PaymentMethod): Response {
  call.allow(buyerRoles);
  const { store, school, user, requestId } = call;
  const { planId, period, legalVersion } = call.read(checkoutInput);
  // The request id is the key by which a repeat finds its order. Without one, a second try would
  // place a second order, so the call ends before anything is saved.
  if (!requestId) throw Refusal.field("requestId", "Uzupełnij to pole.");
  const buyer = billingProfilesIn(store).find(school.id, user.id)?.data;
  const orders = ordersIn(store).list(school.id, user.id);
  // The search covers only this user's orders, so an equal id sent by someone else doesn't match.
  const earlier = orders.find(({ data }) => data.requestId === requestId);
  // A repeat is handled before the checks of the terms, the payment method and the plan. An order
  // that is already saved can therefore be tried again after its plan was withdrawn or the terms
  // changed.
  if (earlier) {
    const { data } = earlier;
    // One request id stands for one choice. If the first try saved "monthly" and the second asks
    // for "annual", the saved order stays as it was and the user gets a 409.
    if (data.planId !== planId || data.period !== period || data.provider !== provider) {
      throw new Refusal(
        409,
        "To zamówienie zostało już zapisane z inną treścią. Odśwież stronę i zamów ponownie.",
        "REQUEST_REPEATED",
      );
    }
    if (data.status !== "PENDING") {
      throw new Refusal(
        409,
        "To zamówienie jest już opłacone. Odśwież stronę, aby zamówić kolejny okres.",
        "ALREADY_PAID",
      );
    }
    // A subscription for this plan may have started to renew since the first try, so the check is
    // made again.
    checkNotRenewed(call, provider, planId);
    // The user may have added or changed the invoice data since the first try.
    if (buyer) changeOrder(store, { schoolId: school.id, order: earlier }, { buyer });
    return paymentUnavailable(call, earlier.id);
  }

  // The accepted version is stored with the order and printed on the receipt, so it must be the
  // one in force now.
  if (legalVersion !== legalDocumentsVersion) {
    throw new Refusal(
      409,
      "Regulamin zmienił się od otwarcia tej strony. Odśwież ją i przeczytaj nową wersję.",
      "TERMS_CHANGED",
    );
  }
  // Both checkout routes exist whatever the school offers, so the provider has to be checked here
  // too.
  if (!paymentMethodsFor(store, school).some(({ id }) => id === provider)) {
    throw new Refusal(409, "Ten sposób płatności nie jest teraz dostępny.", "NOT_CONFIGURED");
  }
  // The plan must also be meant for the user's role. A plan for another audience is answered like
  // an unknown id.
  const plan = publishedPlans(store).find(
    ({ id, audience }) => id === planId && audience === planAudienceForRole(user.role),
  );
  if (!plan) throw Refusal.notFound("Tego pakietu nie można już zamówić. Odśwież stronę.");
  const amountCents = planPrice(plan, period);
  // Compares with undefined because planPrice returns that for a period without a price, for
  // example when the annual price is saved as 0.
  if (amountCents === undefined) {
    throw new Refusal(409, "Ten pakiet wyceniamy indywidualnie. Napisz do nas.", "NO_PRICE");
  }
  checkNotRenewed(call, provider, planId);
  // The plan's name and amount are copied into the order. The receipt reads them from there, so a
  // later change of the price list doesn't alter what was ordered.
  const order = placeOrder(store, school, user.id, {
    requestId,
    planId,
    planName: plan.name,
    period,
    provider,
    amountCents,
    legalVersion,
    buyer,
  });
  call.reloadScreens([user.id]);
  return paymentUnavailable(call, order.id);
}

/** Rejects a second renewing subscription for the same plan, since one already pays for it. */
function checkNotRenewed({ store, school, user }: Call, provider: PaymentMethod, planId: string) {
  // Only "stripe" orders are held back. A "p24" order for a plan that already renews goes through.
  if (provider !== "stripe" || !isRenewed(store, school, user.id, planId)) return;
  throw new Refusal(
    409,
    "Ten pakiet ma już abonament, który sam się odnawia. Drugi nie jest potrzebny.",
    "ALREADY_RENEWED",
  );
}

/** Returns the error as a response. Throwing it would undo the order. */
const paymentUnavailable = ({ http, translator }: Call, orderId: string): Response =>
  errorResponse(
    http,
    translator,
    new Refusal(
      503,
      `Zamówienie jest zapisane, ale nieopłacone: ta szkoła działa na Twoim komputerze i nie łączy się z operatorem płatności. Numer: ${orderId}`,
      "PAYMENTS_UNAVAILABLE",
    ),
  );

function writeReceipt(call: Call<"id">): Response {
  const { store, user } = call;
  const order = ordersIn(store)
    .list(user.schoolId, user.id)
    .find(({ id }) => id === call.params.id);
  // The search runs over the user's own orders, so an unknown id and another user's order both
  // give the same 404.
  if (!order) throw Refusal.notFound();
  const { data } = order;
  const { company } = sellerConfigOf(store, scopeOfClient(data));
  // Missing values are written as null, because JSON.stringify would drop undefined keys: an
  // unpaid order shows "paidAt": null. The address joins only its filled parts, so without a
  // street it is just the postal code and city, with no leading comma.
  const receipt = {
    order: order.id,
    orderedAt: order.createdAt,
    plan: { id: data.planId, name: data.planName, period: data.period },
    amount: { cents: data.amountCents, currency: "PLN" },
    payment: {
      provider: paymentProviderLabels[data.provider],
      status: data.status,
      paidAt: data.paidAt || null,
      periodEnd: data.periodEnd || null,
    },
    terms: { version: data.legalVersion, accepted: true, startBeforeWithdrawalPeriodEnds: true },
    buyer: data.buyer ?? null,
    seller: {
      name: company.name,
      taxId: company.taxId,
      address: [company.street, `${company.postalCode} ${company.city}`.trim()]
        .filter(Boolean)
        .join(", "),
      email: company.email,
    },
  };
  return new Response(`${JSON.stringify(receipt, null, 2)}\n`, {
    headers: { "Content-Type": "application/json; charset=utf-8" },
  });
}
