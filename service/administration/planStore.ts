import type { SubscriptionPlan } from "../../src/business/plans/subscriptionPlan";
import type { SchoolDatabase } from "../store/openDatabase";
import type { Store } from "../store/openStore";

/** The plan of a school or learning space. */
export interface Subscription {
  planId: string;
  /** The day when the paid period ends. Empty if there is nothing to pay. */
  paidUntil: string;
}

type PlanRow = { id: string; data: string };

/** The platform's plans, and which plan each client has. */
export const plansIn = (store: Store) => store.part(planStore);

function planStore(database: SchoolDatabase) {
  const all = database.prepare<[], PlanRow>("SELECT * FROM plans ORDER BY rowid");
  const byId = database.prepare<[string], PlanRow>("SELECT * FROM plans WHERE id = ?");
  const save = database.prepare<PlanRow>(`
    INSERT INTO plans (id, data) VALUES (@id, @data)
    ON CONFLICT (id) DO UPDATE SET data = @data`);
  const ofSchool = database.prepare<[string], Subscription>(
    "SELECT planId, paidUntil FROM subscriptions WHERE schoolId = ?",
  );
  const subscribe = database.prepare<Subscription & { schoolId: string }>(`
    INSERT INTO subscriptions (schoolId, planId, paidUntil) VALUES (@schoolId, @planId, @paidUntil)
    ON CONFLICT (schoolId) DO UPDATE SET planId = @planId, paidUntil = @paidUntil`);

  return {
    all: (): SubscriptionPlan[] => all.all().map(({ data }) => JSON.parse(data)),
    find(id: string): SubscriptionPlan | undefined {
      const row = byId.get(id);
      return row && JSON.parse(row.data);
    },
    save: (plan: SubscriptionPlan) => save.run({ id: plan.id, data: JSON.stringify(plan) }),
    subscriptionOf: (schoolId: string) => ofSchool.get(schoolId),
    subscribe: (schoolId: string, subscription: Subscription) =>
      subscribe.run({ schoolId, ...subscription }),
  };
}
