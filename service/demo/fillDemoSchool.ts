import type { Store } from "../store/openStore";
import { composeRecords } from "./composeRecords";
import { demoSchoolId } from "./ids";
import { addPeople } from "./people";
import { addProposedGrades } from "./proposedGrades";

interface DemoState {
  /** The day as which the demo records were last written. */
  day: string;
}

const schoolClock = new Intl.DateTimeFormat("sv-SE", {
  timeZone: "Europe/Warsaw",
  dateStyle: "short",
  timeStyle: "short",
});

/**
 * Makes the demo school in a new database. In an older one its records move on to today, so that
 * the week always looks alive; what people have written or changed stays as they left it.
 */
export function fillDemoSchool(store: Store, password: string, moment = new Date()): void {
  const now = schoolClock.format(moment);
  const day = now.slice(0, 10);
  const states = store.collection<DemoState>("demo");
  const state = states.find(demoSchoolId, "state");
  if (state?.data.day === day) return;

  store.write(() => {
    if (!store.people.school(demoSchoolId)) addPeople(store, password, schoolYearOf(day));
    const names = new Map(store.people.usersOf(demoSchoolId).map(({ id, name }) => [id, name]));
    store.replaceDemoRecords(composeRecords(now), (id) => names.get(id) ?? "");
    addProposedGrades(store, now);
    if (state) states.update(demoSchoolId, state, { day });
    else states.add(demoSchoolId, "", { day }, "state");
  });
}

/** "2026/2027" for a day from September 2026 to August 2027. */
function schoolYearOf(day: string): string {
  const [year = 0, month = 0] = day.split("-").map(Number);
  const start = month >= 9 ? year : year - 1;
  return `${start}/${start + 1}`;
}
