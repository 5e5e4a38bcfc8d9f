import type { OwnOrder, SoldOrder } from "../../../src/administration/commerce/planOrder";
import type { Buyer } from "../../../src/administration/subscription/billing";
import type { BillingPeriod } from "../../../src/business/plans/subscriptionPlan";
import type { PaymentMethod } from "../../../src/business/seller";
import { utcToday, warsawToday } from "../../../src/core/time/dates";
import type { StoredDocument } from "../../store/documents";
import type { Store } from "../../store/openStore";
import type { School, User } from "../../store/users";
import { plansIn } from "../planStore";

/** Texts that are not known yet are empty. */
export interface StoredOrder {
  requestId: string;
  planId: string;
  /** A copy from the time of the order, since plans can be renamed. */
  planName: string;
  period: BillingPeriod;
  provider: PaymentMethod;
  amountCents: number;
  legalVersion: string;
  status: "PENDING" | "ACTIVE" | "COMPLETED";
  clientName: string;
  isTest: boolean;
  buyer?: Buyer;
  paidAt: string;
  periodEnd: string;
  /** For one paid period of a renewing subscription: the id of the subscription's order. */
  parentOrderId: string;
  providerInvoiceId: string;
  invoiceJobId: string;
  invoiceNumber: string;
  invoiceStatus: string;
}

type Order = StoredDocument<StoredOrder>;

/** An order, and the school or learning space of its buyer. */
export interface PlacedOrder {
  schoolId: string;
  order: Order;
}

/** The buyer's data for invoices. Its owner is the user who places the orders. */
export const billingProfilesIn = (store: Store) => store.collection<Buyer>("billingProfiles");

/** The owner of an order is its buyer. Paid orders are kept after the account is erased. */
export const ordersIn = (store: Store) => store.collection<StoredOrder>("orders");

/** The orders of all clients, newest first. */
export const allOrders = (store: Store): PlacedOrder[] =>
  store.people
    .schools()
    .flatMap(({ id }) =>
      ordersIn(store)
        .list(id)
        .map((order) => ({ schoolId: id, order })),
    )
    .sort((one, other) => compareText(other.order.createdAt, one.order.createdAt));

const compareText = (one: string, other: string) => Number(one > other) - Number(one < other);

export function changeOrder(
  store: Store,
  { schoolId, order }: PlacedOrder,
  change: Partial<StoredOrder>,
): PlacedOrder {
  return {
    schoolId,
    order: ordersIn(store).update(schoolId, order, { ...order.data, ...change }),
  };
}

type NewOrder = Pick<
  StoredOrder,
  "requestId" | "planId" | "planName" | "period" | "provider" | "amountCents" | "legalVersion"
> &
  Partial<StoredOrder>;

/** Returns the data of a new order, which is unpaid unless `order` says otherwise. */
export const newOrder = ({ name, isTest }: School, order: NewOrder): StoredOrder => ({
  status: "PENDING",
  clientName: name,
  isTest,
  paidAt: "",
  periodEnd: "",
  parentOrderId: "",
  providerInvoiceId: "",
  invoiceJobId: "",
  invoiceNumber: "",
  invoiceStatus: "",
  ...order,
});

export const placeOrder = (store: Store, client: School, buyerId: string, order: NewOrder): Order =>
  ordersIn(store).add(client.id, buyerId, newOrder(client, order), nextNumber(store));

const numberPrefix = (day: string) => `zam-${day.slice(0, 4)}-${day.slice(5).replace("-", "")}-`;

/** Short enough to read out on the phone: the day, and the number of the order on that day. */
export const orderNumber = (day: string, sequence: number): string =>
  numberPrefix(day) + String(sequence).padStart(3, "0");

function nextNumber(store: Store): string {
  const day = warsawToday();
  const start = numberPrefix(day);
  const sequences = allOrders(store)
    .filter(({ order }) => order.id.startsWith(start))
    .map(({ order }) => Number(order.id.slice(start.length)));
  return orderNumber(day, Math.max(0, ...sequences) + 1);
}

/**
 * Does what the payment provider's confirmation would do: extends the ordered plan by one period.
 * Returns false if there was nothing to pay.
 */
export function confirmPayment(store: Store, placed: PlacedOrder): boolean {
  const { schoolId, order } = placed;
  const { provider, period, planId, parentOrderId, periodEnd } = order.data;
  const isRenewing = provider === "stripe" && !parentOrderId;
  const today = warsawToday();
  const isOpen = isRenewing ? periodEnd <= today : order.data.status === "PENDING";
  const client = store.people.school(schoolId);
  if (!isOpen || !client) return false;

  const from = isRenewing ? today : firstUnpaidDay(store, client, order, today);
  const paid = { paidAt: new Date().toISOString(), periodEnd: endOfPeriod(from, period) };
  if (isRenewing) {
    const { requestId: _, ...contract } = order.data;
    changeOrder(store, placed, { status: "ACTIVE", periodEnd: paid.periodEnd });
    const periodOrder = placeOrder(store, client, order.ownerId, {
      ...contract,
      ...paid,
      requestId: "",
      status: "COMPLETED",
      parentOrderId: order.id,
    });
    const invoice = { providerInvoiceId: `in_${periodOrder.id.slice("zam-".length)}` };
    changeOrder(store, { schoolId, order: periodOrder }, invoice);
  } else changeOrder(store, placed, { status: "COMPLETED", ...paid });
  if (isClientPlan(store, client, planId)) {
    const current = plansIn(store).subscriptionOf(schoolId);
    const isSamePlan = current?.planId === planId;
    // Only an order that has been paid before has an end. Its renewal must not replace another plan
    // that the client has paid for since.
    const isRenewal = periodEnd !== "";
    if (isRenewal && current && !isSamePlan && current.paidUntil > today) return true;
    // Another buyer of the same client may have paid for longer.
    const ends = isSamePlan ? [current.paidUntil] : [];
    plansIn(store).subscribe(schoolId, { planId, paidUntil: latest(paid.periodEnd, ends) });
  }
  return true;
}

/** Whether the plan is for the whole client, not only for the teacher or parent who buys it. */
const isClientPlan = (store: Store, { accountType }: School, planId: string): boolean =>
  plansIn(store).find(planId)?.audience === accountType;

/**
 * All orders for the same plan. The client's own plan can have several buyers, a personal plan only
 * one.
 */
const ordersOfPlan = (store: Store, client: School, buyerId: string, planId: string) =>
  ordersIn(store)
    .list(client.id, isClientPlan(store, client, planId) ? undefined : buyerId)
    .filter(({ data }) => data.planId === planId);

/** A buyer who pays early loses no days: the new period starts when the last paid one ends. */
function firstUnpaidDay(
  store: Store,
  client: School,
  { ownerId, data }: Order,
  today: string,
): string {
  const ends = ordersOfPlan(store, client, ownerId, data.planId).map(({ data }) => data.periodEnd);
  return latest(today, ends);
}

const latest = (day: string, others: readonly string[]): string =>
  [day, ...others].sort().at(-1) ?? day;

/** Whether a renewing subscription already pays for the plan. */
export const isRenewed = (store: Store, client: School, buyerId: string, planId: string): boolean =>
  ordersOfPlan(store, client, buyerId, planId).some(
    ({ data }) => data.status === "ACTIVE" && data.periodEnd >= warsawToday(),
  );

/** The same day of the next month or year, or the last day of a shorter month. */
export function endOfPeriod(from: string, period: BillingPeriod): string {
  const [year = 0, month = 0, day = 0] = from.split("-").map(Number);
  const months = month + (period === "annual" ? 12 : 1);
  const lastDay = new Date(Date.UTC(year, months, 0)).getUTCDate();
  return utcToday(new Date(Date.UTC(year, months - 1, Math.min(day, lastDay))));
}

/** Deletes unpaid orders. Only paid ones must be kept after the client is erased. */
export function deleteUnpaidOrders(store: Store, schoolId: string): void {
  for (const { id, data } of ordersIn(store).list(schoolId)) {
    if (data.status === "PENDING") ordersIn(store).remove(schoolId, id);
  }
}

/** Whether the user pays for a plan that renews itself. */
export const hasRenewingPlan = (store: Store, { schoolId, id }: User): boolean =>
  ordersIn(store)
    .list(schoolId, id)
    .some(({ data }) => data.status === "ACTIVE");

/**
 * The plan that a school's teacher or parent has bought for themselves and can use today. Of several,
 * the one that was ordered last, not renewed last.
 */
export function personalPlan(
  store: Store,
  { id }: User,
  { id: schoolId, accountType }: School,
): { name: string } | undefined {
  const today = warsawToday();
  const order = ordersIn(store)
    .list(schoolId, id)
    .find(
      ({ data }) =>
        !data.parentOrderId &&
        data.periodEnd >= today &&
        plansIn(store).find(data.planId)?.audience !== accountType,
    );
  return order && { name: order.data.planName };
}

export const soldOrder = ({ order: { id, data } }: PlacedOrder): SoldOrder => ({
  id,
  plan_id: data.planId,
  amount_cents: data.amountCents,
  provider: data.provider,
  status: data.status,
  school_name: data.clientName,
  buyer_name: data.buyer?.name ?? "",
  paid_at: data.paidAt,
  invoice_job_id: data.invoiceJobId,
  invoice_number: data.invoiceNumber,
  invoice_status: data.invoiceStatus,
  is_test: data.isTest,
});

export const ownOrder = ({ id, data }: Order): OwnOrder => ({
  id,
  plan_id: data.planId,
  amount_cents: data.amountCents,
  provider: data.provider,
  status: data.status,
  parent_order_id: data.parentOrderId,
  provider_invoice_id: data.providerInvoiceId,
  period_end: data.periodEnd,
});
