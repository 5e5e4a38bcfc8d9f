/*
 * Adds a fixed set of client schools to the store, each with its plan and optional AI usage, and
 * makes sure that the demo school has a plan as well. The school must exist before its
 * subscription and usage are stored under its id. Schools and subscriptions that are already there
 * are left as they are.
 */
import { addDays } from "../../src/core/time/dates";
import { plansIn } from "../administration/planStore";
import { usesIn } from "../assistant/aiUsage";
import type { Store } from "../store/openStore";
import { demoSchoolId } from "./ids";
import { addOtherSchool, type OtherSchool, schoolIdOf } from "./otherSchool";
import { demoId } from "./seeded";

interface DemoClient extends OtherSchool {
  planId: string;
  /** How many days ago the last paid period ended. */
  lateFor?: number;
  /** How often the client has used each AI feature. */
  uses?: Record<string, number>;
}

/** Clients that are not marked as tests. Only the platform's owner can see them. */
const clients: readonly DemoClient[] = [
  {
    code: "LO-MILOGROD",
    name: "Liceum Ogólnokształcące w Miłogrodzie",
    teachers: 11,
    classes: { "1a": 22, "2a": 20, "3a": 19 },
    planId: "cala-szkola",
    uses: { "Asystent w aplikacji": 46, "Materiał do lekcji": 17, "Rozmowa z korepetytorem": 31 },
  },
  {
    code: "SP3-WIERZBINY",
    name: "Szkoła Podstawowa nr 3 w Wierzbinach",
    teachers: 8,
    classes: { "4a": 14, "5a": 16, "6a": 13 },
    planId: "szkola-start",
    lateFor: 9,
    uses: { "Asystent w aplikacji": 8 },
  },
  {
    code: "LATAWIEC",
    name: "Szkoła „Latawiec”",
    teachers: 6,
    classes: { "1a": 9, "2a": 11, "3a": 8 },
    planId: "szkola-start",
  },
  {
    code: "EWA-SITKO",
    name: "Pracownia Ewy Sitko",
    accountType: "TEACHER",
    classes: { "8 · fizyka": 7 },
    planId: "pracownia",
    uses: { "Materiał do lekcji": 12 },
  },
  {
    code: "DOM-BOROWKA",
    name: "Rodzina Borówków",
    accountType: "FAMILY",
    classes: { "3": 1, "6": 1 },
    planId: "dom-i-rodzenstwo",
  },
];

/** Adds these clients with their plans, and a plan for the demo school. */
export function addClients(store: Store, now: string, year: string): void {
  const { people } = store;
  const plans = plansIn(store);
  const today = now.slice(0, 10);
  for (const client of clients) {
    const schoolId = schoolIdOf(client);
    // This check covers the whole client: if the school exists, its plan and usage are not touched
    // either.
    if (people.school(schoolId)) continue;
    addOtherSchool(store, client, { year, isTest: false });
    const { planId, lateFor, uses = {} } = client;
    // With lateFor 9 and today 2026-10-05, the paid period ended on 2026-09-26. Without lateFor
    // the date stays empty.
    const paidUntil = lateFor ? addDays(today, -lateFor) : "";
    plans.subscribe(schoolId, { planId, paidUntil });
    for (const [task, requests] of Object.entries(uses)) {
      // Token counts grow in proportion to the requests: 46 requests give 1748 input and 9844
      // output tokens.
      const tokens = { inputTokens: requests * 38, outputTokens: requests * 214 };
      const use = { task, model: "tavenor-local", status: "SUCCESS", requests, ...tokens };
      // Usage is booked under the current month, such as "2026-10". The id has no month in it,
      // only the client's code and the task.
      usesIn(store).add(schoolId, today.slice(0, 7), use, demoId(`use:${client.code}:${task}`));
    }
  }
  // The demo school is not in the client list, so it is checked by its subscription and keeps one
  // that it already has.
  if (!plans.subscriptionOf(demoSchoolId)) {
    plans.subscribe(demoSchoolId, { planId: "szkola-start", paidUntil: "" });
  }
}
