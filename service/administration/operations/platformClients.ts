import { z } from "zod";
import type {
  PlatformClient,
  PlatformClientDetail,
  PlatformOverview,
} from "../../../src/administration/operations/platform";
import { requiredText } from "../../../src/core/school/fieldRules";
import { platformAdminRoles } from "../../../src/core/school/roles";
import { warsawToday } from "../../../src/core/time/dates";
import { totalAiUsage } from "../../assistant/aiUsage";
import { hashTyped } from "../../auth/hashTyped";
import type { ApiModule } from "../../http/api";
import { Refusal } from "../../http/refusal";
import type { Store } from "../../store/openStore";
import type { School } from "../../store/users";
import { emailAddress, newPassword, personName } from "../accountRules";
import { addMember, findJustAdded } from "../addMember";
import { paymentMethodsFor } from "../commerce/sellerConfig";
import { leadsIn } from "../contact/leadStore";
import { createSpace, ownerRoles } from "../createSpace";
import { plansIn } from "../planStore";
import { clientOf, clientsFor, managesWholePlatform, mayManageClient } from "../platformRights";

const clientInput = z.object({
  name: requiredText(200),
  code: z
    .string()
    .toUpperCase()
    .regex(
      /^[A-Z0-9-]{4,30}$/,
      "Kod ma od 4 do 30 znaków: cyfry, łączniki lub litery bez polskich znaków.",
    ),
  accountType: z.enum(["SCHOOL", "TEACHER", "FAMILY"]),
  planId: z.string().nullable(),
  isTest: z.boolean(),
  ownerName: personName,
  ownerEmail: emailAddress,
  ownerPassword: newPassword,
});

/** All clients of the platform, for its operators. */
export const platformClients: ApiModule = (api) => {
  api.get("/platform", (call): PlatformOverview => {
    call.allow(platformAdminRoles);
    const { store } = call;
    const seesAll = managesWholePlatform(call);
    const leads = seesAll ? leadsIn(store).all() : [];
    return {
      scope: seesAll ? "ALL" : "TEST",
      schools: clientsFor(call)
        // Erased spaces have no name.
        .filter(({ name }) => name)
        .map((school) => showClient(store, school)),
      plans: plansIn(store).all(),
      // Real clients pay with real money, so for them a provider's test mode doesn't count.
      billingConfigured: paymentMethodsFor(store, { isTest: !seesAll }).some(
        ({ mode }) => mode === "live" || !seesAll,
      ),
      leads: leads.map(({ id, reference, status, data }) => ({ id, reference, status, ...data })),
    };
  });

  api.get("/platform/clients/:id", (call): PlatformClientDetail => {
    const client = clientOf(call, call.params.id);
    const { id, name, code, account_type, status } = showClient(call.store, client);
    return {
      school: { id, name, code, account_type, status },
      usage: totalAiUsage(call.store, id).map((row) => ({
        ...row,
        task: call.translate(row.task),
      })),
    };
  });

  const addClient = { history: false, before: hashTyped("ownerPassword") } as const;
  api.post("/platform/clients", addClient, (call, passwordHash) => {
    call.allow(platformAdminRoles);
    const { store } = call;
    const { name, code, accountType, planId, isTest, ...owner } = call.read(clientInput);
    if (!isTest && !managesWholePlatform(call)) {
      throw Refusal.field("isTest", "Możesz utworzyć tylko klienta z fikcyjnymi danymi.");
    }
    const member = {
      role: ownerRoles[accountType],
      name: owner.ownerName,
      email: owner.ownerEmail,
    };
    const taken = store.people.schoolByCode(code);
    if (taken) {
      // If an earlier try has created this client, return it. Otherwise, the operator would choose
      // another code and create a second client.
      const isRepeated =
        taken.name === name &&
        // The response must not reveal clients that the operator may not see.
        mayManageClient(call.user, taken) &&
        findJustAdded(store, { ...member, schoolId: taken.id }, owner.ownerPassword);
      if (isRepeated) return { id: taken.id };
      throw Refusal.field("code", "Ten kod ma już inny klient.");
    }
    const plan = planId === null ? undefined : plansIn(store).find(planId);
    if (planId !== null && !plan?.active) {
      throw Refusal.field("planId", "Wybierz plan z listy.");
    }
    if (plan && plan.audience !== accountType) {
      throw Refusal.field("planId", "Ten plan jest dla klientów innego typu.");
    }
    const { id } = createSpace(store, { name, accountType, code, isTest });
    addMember(store, { ...member, schoolId: id, passwordHash });
    if (plan) plansIn(store).subscribe(id, { planId: plan.id, paidUntil: "" });
    return { id };
  });
};

function showClient(store: Store, { id, name, code, accountType }: School): PlatformClient {
  const subscription = plansIn(store).subscriptionOf(id);
  const users = store.people.usersOf(id).filter(({ active }) => active).length;
  const paidUntil = subscription?.paidUntil;
  return {
    id,
    name,
    code,
    account_type: accountType,
    plan_id: subscription?.planId ?? null,
    users,
    status: !users ? "CLOSED" : paidUntil && paidUntil < warsawToday() ? "PAST_DUE" : "ACTIVE",
  };
}
