import type { OwnOrder, SoldOrder } from "../../../src/administration/commerce/planOrder";
import type { Buyer } from "../../../src/administration/subscription/billing";
import type { BillingPeriod } from "../../../src/business/plans/subscriptionPlan";
import type { PaymentMethod } from "../../../src/business/seller";
import { utcToday, warsawToday } from "../../../src/core/time/dates";
import type { Document } from "../../store/documents";
import type { Store } from "../../store/openStore";
import type { School, User } from "../../store/users";

/** Texts that are not there yet are empty. */
export interface StoredOrder {
  requestId: string;
  planId: string;
  /** As it was sold: prices and names change later. */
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
  /** Of a paid period: the renewing subscription that it belongs to. */
  parentOrderId: string;
  providerInvoiceId: string;
  invoiceJobId: string;
  invoiceNumber: string;
  invoiceStatus: string;
}

type Order = Document<StoredOrder>;

export interface PlacedOrder {
  schoolId: string;
  order: Order;
}

/** Whom the documents are made out to, by the id of the user whose orders they belong to. */
export const profilesIn = (store: Store) => store.collection<Buyer>("billingProfiles");

/** Each buyer's own. They outlive the account that has paid for them. */
export const ordersIn = (store: Store) => store.collection<StoredOrder>("orders");

/** Of every client, newest first. */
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

/** Nobody has paid for it yet, unless `order` says so. */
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

const startOfDay = (day: string) => `zam-${day.slice(0, 4)}-${day.slice(5).replace("-", "")}-`;

/** Short enough to be read out on the phone: the day, and the order's place on it. */
export const orderNumber = (day: string, place: number): string =>
  startOfDay(day) + String(place).padStart(3, "0");

function nextNumber(store: Store): string {
  const day = warsawToday();
  const start = startOfDay(day);
  const places = allOrders(store)
    .filter(({ order }) => order.id.startsWith(start))
    .map(({ order }) => Number(order.id.slice(start.length)));
  return orderNumber(day, Math.max(0, ...places) + 1);
}

/**
 * Does what a payment provider's confirmation does: the client has its plan for one period more.
 * Answers whether there was anything left to pay.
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
    const settled = placeOrder(store, client, order.ownerId, {
      ...contract,
      ...paid,
      requestId: "",
      status: "COMPLETED",
      parentOrderId: order.id,
    });
    const invoice = { providerInvoiceId: `in_${settled.id.slice("zam-".length)}` };
    changeOrder(store, { schoolId, order: settled }, invoice);
  } else changeOrder(store, placed, { status: "COMPLETED", ...paid });
  if (isOwnPlan(store, client, planId)) {
    const known = store.plans.subscriptionOf(schoolId);
    // Another of the client's buyers may have paid for longer.
    const ends = known?.planId === planId ? [known.paidUntil] : [];
    store.plans.subscribe(schoolId, { planId, paidUntil: latest(paid.periodEnd, ends) });
  }
  return true;
}

/** What a school's teacher or parent buys is theirs, and changes nothing for the school. */
const isOwnPlan = (store: Store, { accountType }: School, planId: string): boolean =>
  store.plans.find(planId)?.audience === accountType;

/** All orders that pay for the same as the buyer's would: a client's own plan has several buyers. */
const ordersOfPlan = (store: Store, client: School, buyerId: string, planId: string) =>
  ordersIn(store)
    .list(client.id, isOwnPlan(store, client, planId) ? undefined : buyerId)
    .filter(({ data }) => data.planId === planId);

/** Whoever pays for the next period before the last one has ended loses none of its days. */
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

/** Whether the plan is being paid for by a subscription that renews itself. */
export const isRenewed = (store: Store, client: School, buyerId: string, planId: string): boolean =>
  ordersOfPlan(store, client, buyerId, planId).some(
    ({ data }) => data.status === "ACTIVE" && data.periodEnd >= warsawToday(),
  );

/** The same day of the next month or year, or the last one that the month has. */
export function endOfPeriod(from: string, period: BillingPeriod): string {
  const [year = 0, month = 0, day = 0] = from.split("-").map(Number);
  const months = month + (period === "annual" ? 12 : 1);
  const lastDay = new Date(Date.UTC(year, months, 0)).getUTCDate();
  return utcToday(new Date(Date.UTC(year, months - 1, Math.min(day, lastDay))));
}

/** Only what was paid has to be kept once its client is gone. */
export function forgetUnpaid(store: Store, schoolId: string): void {
  for (const { id, data } of ordersIn(store).list(schoolId)) {
    if (data.status === "PENDING") ordersIn(store).remove(schoolId, id);
  }
}

/** Whether somebody pays for a plan that renews itself. */
export const hasRenewingPlan = (store: Store, { schoolId, id }: User): boolean =>
  ordersIn(store)
    .list(schoolId, id)
    .some(({ data }) => data.status === "ACTIVE");

/** What a school's teacher or parent has bought for themselves and may use today. */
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
        data.periodEnd > today && store.plans.find(data.planId)?.audience !== accountType,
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
