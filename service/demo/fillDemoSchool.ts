import { schoolYearOf, warsawDateTime } from "../../src/core/time/dates";
import { hashSecret, secretMatches } from "../auth/secrets";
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
import { addNetworks, otherSchoolsAttendance } from "./networks";
import { addNotifications } from "./notifications";
import { addPeople } from "./people";
import { addPlans } from "./plans";
import { setPlatformScopes } from "./platformScopes";
import { addPractice } from "./practice";
import { addPredictedGrades } from "./predictedGrades";
import { addReportedAnswer } from "./reportedAnswer";
import { addReviews } from "./reviews";
import { addSchoolYears } from "./schoolYears";
import { addSponsors } from "./sponsors";
import { addStartedMissions } from "./startedMissions";
import { addTasks } from "./tasks";
import { addTripDecisions } from "./tripDecisions";
import { workCategoryOf } from "./workCategoryOf";

/** How the demo school was last generated. */
interface DemoState {
  day: string;
  passwordHash: string;
  /** The value of `EDITION` at that time. Undefined in the oldest databases. */
  edition?: number;
}

/** Raise this when the demo school gets data that older databases lack. */
const EDITION = 6;

/**
 * Creates the demo school in a new database. In an existing one, it replaces the generated
 * records with new ones, so that the current week always has data. What users have written or
 * changed stays. Returns whether open screens have to reload.
 */
export function fillDemoSchool(store: Store, password: string, moment = new Date()): boolean {
  const now = warsawDateTime(moment);
  const day = now.slice(0, 10);
  const states = store.collection<DemoState>("demo");
  const state = states.find(demoSchoolId, "state");
  const samePassword = state && secretMatches(password, state.data.passwordHash);
  const isLatest = state?.data.edition === EDITION;
  if (samePassword && isLatest && state.data.day === day) return false;

  const passwordHash = samePassword ? state.data.passwordHash : hashSecret(password);
  // If users have closed the school year, keep its records as they are.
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
    const all = [...records, ...otherSchoolsAttendance(now)];
    store.replaceDemoRecords(all, (id) => names.get(id) ?? "");
    // Entries of the log can't be replaced later, so add them only to a new database.
    if (!state) addAuditLog(store, records);
    addCommerce(store, now);
    addDelivery(store);
    addPredictedGrades(store, now);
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
    addStartedMissions(store, now);
    addAvatars(store, now);
    addClassification(store, now, year);
    addSchoolYears(store, year);
    store.activity.replaceDemo(demoSchoolId, workCategoryOf);
    addEarlierWork(store, now);
    const newState = { day, passwordHash, edition: EDITION };
    if (state) states.update(demoSchoolId, state, newState);
    else states.add(demoSchoolId, "", newState, "state");
  });
  return true;
}

/** Changes the demo password of all users who have not chosen another one. */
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
