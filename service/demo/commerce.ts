/*
 * Prepares payment settings and a small order history for the demo. Settings for live and test use
 * are saved only where none exist, and then the orders are described as short DemoOrder values.
 * addOrder turns each of them into a billing profile and a stored order, with the school looked up
 * through the user who ordered. Users and schools must therefore be in the store before this runs.
 */
import { randomBytes } from "node:crypto";
import type { Buyer } from "../../src/administration/subscription/billing";
import type { BillingPeriod } from "../../src/business/plans/subscriptionPlan";
import type { PaymentMethod, ProviderCompanyData } from "../../src/business/seller";
import { legalDocumentsVersion } from "../../src/business/seller";
import { addDays } from "../../src/core/time/dates";
import {
  billingProfilesIn,
  endOfPeriod,
  newOrder,
  orderNumber,
  ordersIn,
  type StoredOrder,
} from "../administration/commerce/orders";
import {
  commerceSettingsIn,
  emptyCompany,
  emptyProvider,
  type StoredProvider,
} from "../administration/commerce/sellerConfig";
import type { Store } from "../store/openStore";
import { timestampOf } from "./demoContext";
import { demoFamilies } from "./families";
import { staffIdOf } from "./ids";
import { staffIdAt } from "./otherSchool";
import { demoId } from "./seeded";

/** The seller for test schools. The platform's operator enters the seller for real schools. */
const company: ProviderCompanyData = {
  name: "Corvanta TEST",
  taxId: "123-456-78-02",
  registry: "KRS 0000000000",
  street: "ul. Latarników 4",
  postalCode: "00-417",
  city: "Miłogród",
  email: "pomoc@corvanta.example",
  phone: "600 100 300",
  privacyEmail: "dane@corvanta.example",
  supportHours: "pon.–pt. 8:00–16:00",
  bankAccount: "00 0000 0000 0000 0000 0000 0000",
  website: "https://corvanta.example",
  country: "PL",
  contactRetentionMonths: 12,
  legalApproved: true,
};

/**
 * Adds payment settings, unfinished for real schools and complete for test schools, and some
 * orders.
 */
export function addCommerce(store: Store, now: string): void {
  const settings = commerceSettingsIn(store);
  // A random value that gives access to nothing.
  const secret = () => store.vault.encrypt(randomBytes(24).toString("hex"));
  // This object goes into both the live and the test settings, so the two share the same encrypted
  // values.
  const p24: StoredProvider = {
    ...emptyProvider("p24"),
    merchantId: "184207",
    posId: "184207",
    secret: secret(),
    secondarySecret: secret(),
    enabled: true,
  };
  const fakturownia = { ...emptyProvider("fakturownia"), account: "corvanta" };
  // Existing settings are kept, so values that someone has entered survive another run. The live
  // set has an empty company and an empty stripe entry.
  if (!settings.find("LIVE")) {
    settings.save(
      "LIVE",
      { company: emptyCompany, providers: [emptyProvider("stripe"), p24, fakturownia] },
      0,
    );
  }
  // The test set is checked on its own and differs by a full company, an enabled stripe and a
  // secret for fakturownia.
  if (!settings.find("TEST")) {
    const stripe = {
      ...emptyProvider("stripe"),
      secret: secret(),
      secondarySecret: secret(),
      enabled: true,
    };
    const providers = [stripe, p24, { ...fakturownia, secret: secret() }];
    settings.save("TEST", { company, providers }, 0);
  }
  addOrders(store, now.slice(0, 10));
}

interface DemoOrder {
  /**
   * The user id of the person who orders; the school and the buyer are both found through it.
   */
  by: string;
  day: string;
  /** The number of the order on that day. */
  number: number;
  /**
   * The price is in hundredths, so 249_00 means 249.00.
   */
  plan: readonly [id: string, name: string, cents: number];
  provider: PaymentMethod;
  period?: BillingPeriod;
  /**
   * Fields that replace those of a new order, such as status, payment time or parent order.
   */
  more?: Partial<StoredOrder>;
}

const schoolPlan = ["szkola-start", "Szkoła Start", 249_00] as const;

/**
 * Day and number together make the order's id, so no two orders of one day may share a number.
 * Payments use the same function to point to their subscription.
 */
const orderIdOf = ({ day, number }: Pick<DemoOrder, "day" | "number">) => orderNumber(day, number);

/** The head orders for the school, everyone else for themselves. */
function buyerOf({ people }: Store, userId: string): Buyer {
  // Only a director with a known school is billed as a school, with a tax number. Others are
  // billed under their own name, and an unknown user gives empty name and email.
  const user = people.user(userId);
  const school = user?.role === "DIRECTOR" ? people.school(user.schoolId) : undefined;
  return {
    name: school?.name ?? user?.name ?? "",
    taxId: school ? "123-456-78-02" : "",
    street: school ? "ul. Klonowa 12" : "ul. Poranna 3",
    postalCode: "05-999",
    city: "Miłogród",
    email: school?.settings.email ?? user?.email ?? "",
    country: "PL",
  };
}

/**
 * The head has tried one month and then subscribed. A teacher and a parent have ordered personal
 * plans.
 */
function addOrders(store: Store, today: string): void {
  const head = staffIdOf("director");
  // The subscription starts 40 days ago so that one monthly renewal already lies in the past while
  // the period after it is still running.
  const subscription = { day: addDays(today, -40), number: 19 };
  const renewedOn = endOfPeriod(subscription.day, "monthly");
  const paidUntil = endOfPeriod(renewedOn, "monthly");
  // Each payment is an order of its own that refers to the subscription by parentOrderId; the
  // subscription order itself only carries the active status and the end of the period.
  const subscriptionPayment = (day: string, number: number): DemoOrder => ({
    by: head,
    day,
    number,
    plan: schoolPlan,
    provider: "stripe",
    more: {
      ...paidOn(day),
      parentOrderId: orderIdOf(subscription),
      providerInvoiceId: `in_${demoId(`invoice:${number}`).slice(0, 8)}`,
    },
  });
  // The last order in this list has no extra fields, so it stays as newOrder creates it, without a
  // payment time.
  const orders: DemoOrder[] = [
    oneTimeOrder(head, addDays(today, -75), 7, schoolPlan),
    {
      ...subscription,
      by: head,
      plan: schoolPlan,
      provider: "stripe",
      more: { status: "ACTIVE", periodEnd: paidUntil },
    },
    subscriptionPayment(subscription.day, 20),
    subscriptionPayment(renewedOn, 31),
    oneTimeOrder(staffIdOf("teacher"), addDays(today, -12), 4, ["pracownia", "Pracownia", 29_00]),
    {
      by: demoFamilies[0]?.parent.id ?? "",
      day: addDays(today, -1),
      number: 2,
      plan: ["dom", "Dom", 190_00],
      provider: "p24",
      period: "annual",
    },
  ];
  // The first payment of a school that is not marked as a test. Its invoice has not been issued
  // yet.
  const headOfClient = staffIdAt({ code: "LATAWIEC" }, 0);
  // This needs the client LATAWIEC in the store already; without its head, addOrder finds no
  // school and skips the order.
  orders.push(oneTimeOrder(headOfClient, addDays(today, -3), 1, schoolPlan));
  for (const order of orders) addOrder(store, order);
}

/**
 * The period end is always monthly, which matches the default period in addOrder. A paid annual
 * order would need its own end date.
 */
const paidOn = (day: string): Partial<StoredOrder> => ({
  status: "COMPLETED",
  paidAt: timestampOf(`${day} 09:20`),
  periodEnd: endOfPeriod(day, "monthly"),
});

const oneTimeOrder = (
  by: string,
  day: string,
  number: number,
  plan: DemoOrder["plan"],
): DemoOrder => ({
  by,
  day,
  number,
  plan,
  provider: "p24",
  more: paidOn(day),
});

function addOrder(store: Store, order: DemoOrder): void {
  const { by, day, plan, provider, period = "monthly", more } = order;
  const [planId, planName, amountCents] = plan;
  const id = orderIdOf(order);
  // An order is stored under the school of its user. If the user or the school is unknown, neither
  // a billing profile nor an order is written.
  const client = store.people.school(store.people.user(by)?.schoolId ?? "");
  if (!client) return;
  const buyer = buyerOf(store, by);
  // The minute comes from the last digit of the number: 7 gives 09:17 and 20 gives 09:10. The
  // latest possible time is 09:19, just before the payment at 09:20.
  const createdAt = timestampOf(`${day} 09:${String(10 + (order.number % 10)).padStart(2, "0")}`);
  // The profile's id is the user's id, so several orders by one person refer to one profile.
  billingProfilesIn(store).addDemo(client.id, { id: by, ownerId: by, createdAt, data: buyer });
  // The extra fields are spread last so that they override the values set before them.
  ordersIn(store).addDemo(client.id, {
    id,
    ownerId: by,
    createdAt,
    data: newOrder(client, {
      requestId: demoId(`checkout:${id}`),
      planId,
      planName,
      period,
      provider,
      amountCents,
      legalVersion: legalDocumentsVersion,
      buyer,
      ...more,
    }),
  });
}
