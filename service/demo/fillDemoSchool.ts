import { warsawNow } from "../../src/core/time/dates";
import { hashSecret, secretMatches } from "../auth/secrets";
import { schoolYearOf } from "../journal/schoolYearText";
import { isYearClosed } from "../journal/year/yearLock";
import type { Store } from "../store/openStore";
import { addAcknowledgements } from "./acknowledgements";
import { addAnswerSheets } from "./answerSheets";
import { addAuditLog } from "./auditLog";
import { addAvatars } from "./avatars";
import { addBirthYears } from "./birthYears";
import { addBoards } from "./boards";
import { addClassification } from "./classification";
import { addClients } from "./clients";
import { addClubs } from "./clubs";
import { addCommerce } from "./commerce";
import { composeRecords } from "./composeRecords";
import { addConsultations } from "./consultations";
import { addConversations } from "./conversations";
import { addDelivery } from "./delivery";
import { addEarlierWork } from "./earlierWork";
import { addExams } from "./exams";
import { demoSchoolId } from "./ids";
import { addLeads } from "./leads";
import { addMissionDeeds } from "./missionDeeds";
import { addNetworks, neighboursAttendance } from "./networks";
import { addNotifications } from "./notifications";
import { addPeople } from "./people";
import { addPlans } from "./plans";
import { setPlatformScopes } from "./platformScopes";
import { addPractice } from "./practice";
import { addProposedGrades } from "./proposedGrades";
import { addReportedAnswer } from "./reportedAnswer";
import { addReviews } from "./reviews";
import { addSchoolYears } from "./schoolYears";
import { addSponsors } from "./sponsors";
import { storedWork } from "./storedWork";
import { addTasks } from "./tasks";
import { addTripDecisions } from "./tripDecisions";

/** As what the demo school was last written, to tell apart what people have changed since. */
interface DemoState {
  day: string;
  passwordHash: string;
  /** Absent in databases that are older than it. */
  edition?: number;
}

/** Raised whenever the demo school learns something that older databases lack. */
const EDITION = 6;

/**
 * Makes the demo school in a new database. In an older one its records move on to today, so that
 * the week always looks alive; what people have written or changed stays as they left it. Answers
 * whether there was anything to do.
 */
export function fillDemoSchool(store: Store, password: string, moment = new Date()): boolean {
  const now = warsawNow(moment);
  const day = now.slice(0, 10);
  const states = store.collection<DemoState>("demo");
  const state = states.find(demoSchoolId, "state");
  const samePassword = state && secretMatches(password, state.data.passwordHash);
  const isLatest = state?.data.edition === EDITION;
  if (samePassword && isLatest && state.data.day === day) return false;

  const passwordHash = samePassword ? state.data.passwordHash : hashSecret(password);
  // What people have closed stays as it was closed, whatever day it is.
  if (state && isYearClosed(store, demoSchoolId, schoolYearOf(state.data.day))) {
    if (samePassword) return false;
    store.write(() => {
      replacePassword(store, state.data.passwordHash, passwordHash);
      states.update(demoSchoolId, state, { ...state.data, passwordHash });
    });
    return false;
  }
  const year = schoolYearOf(day);
  store.write(() => {
    if (state) {
      replacePassword(store, state.data.passwordHash, passwordHash);
      replaceYear(store, schoolYearOf(state.data.day), year);
    } else addPeople(store, passwordHash, year);
    if (!isLatest) {
      addBirthYears(store, year);
      setPlatformScopes(store);
    }
    const names = new Map(store.people.usersOf(demoSchoolId).map(({ id, name }) => [id, name]));
    const records = composeRecords(now);
    addPlans(store);
    addNetworks(store, year);
    addClients(store, now, year);
    addLeads(store, now);
    addReviews(store, now);
    addSponsors(store, now);
    const all = [...records, ...neighboursAttendance(now)];
    store.replaceDemoRecords(all, (id) => names.get(id) ?? "");
    // Its entries are never changed, so that it begins with a new database only.
    if (!state) addAuditLog(store, records);
    addCommerce(store, now);
    addDelivery(store);
    addProposedGrades(store, now);
    addConversations(store, now);
    addAcknowledgements(store, now, records);
    addTripDecisions(store, now);
    addNotifications(store, now, records);
    addTasks(store, now);
    addConsultations(store, now);
    addClubs(store, now);
    addBoards(store, now);
    addReportedAnswer(store, now);
    addAnswerSheets(store, now);
    addExams(store, now);
    addPractice(store, now);
    addMissionDeeds(store, now);
    addAvatars(store, now);
    addClassification(store, now, year);
    addSchoolYears(store, year);
    store.activity.replaceDemo(demoSchoolId, storedWork);
    addEarlierWork(store, now);
    const written = { day, passwordHash, edition: EDITION };
    if (state) states.update(demoSchoolId, state, written);
    else states.add(demoSchoolId, "", written, "state");
  });
  return true;
}

/** Whoever has chosen a password of their own keeps it. */
function replacePassword({ people }: Store, before: string, passwordHash: string): void {
  if (before === passwordHash) return;
  for (const user of people.usersOf(demoSchoolId)) {
    if (user.passwordHash === before) people.saveUser({ ...user, passwordHash });
  }
}

function replaceYear({ people }: Store, before: string, year: string): void {
  if (before === year) return;
  const school = people.school(demoSchoolId);
  if (school?.settings.year === before) {
    people.saveSchool({ ...school, settings: { ...school.settings, year } });
  }
  for (const entry of people.classesOf(demoSchoolId)) {
    if (entry.year === before) people.saveClass({ ...entry, year });
  }
}
