import { resolve } from "node:path";
import { type Context, Hono } from "hono";
import { compress } from "hono/compress";
import { cors } from "hono/cors";
import { accounts } from "./administration/accounts";
import { auditLog } from "./administration/auditLog";
import { campaigns } from "./administration/campaigns/campaigns";
import { sponsors } from "./administration/campaigns/sponsors";
import { classes } from "./administration/classes";
import { commerce } from "./administration/commerce/commerce";
import { contactInbox } from "./administration/contact/contactInbox";
import { deleteOldLeads } from "./administration/contact/deleteOldLeads";
import { newLeads } from "./administration/contact/newLeads";
import { accountDeletion } from "./administration/deletion/accountDeletion";
import { cancelDeletion } from "./administration/deletion/cancelDeletion";
import { deletionRequests } from "./administration/deletion/deletionRequests";
import { eraseSpaces } from "./administration/deletion/eraseSpaces";
import { delivery } from "./administration/delivery/delivery";
import { distribution } from "./administration/distribution/distribution";
import { pupilImport } from "./administration/import/pupilImport";
import { journalArchive } from "./administration/journalArchive";
import { moveLearningSpacesToNewYear } from "./administration/moveLearningSpacesToNewYear";
import { schoolNetworks } from "./administration/networks/schoolNetworks";
import { platformClients } from "./administration/operations/platformClients";
import { ownAccount } from "./administration/ownAccount";
import { registration } from "./administration/registration";
import { ownReview } from "./administration/reviews/ownReview";
import { publicReviews } from "./administration/reviews/publicReviews";
import { reviewModeration } from "./administration/reviews/reviewModeration";
import { schoolSettings } from "./administration/schoolSettings";
import { billing } from "./administration/subscription/billing";
import { subscriptionPlans } from "./administration/subscriptionPlans";
import { workspace } from "./administration/workspace";
import { avatar } from "./adventure/avatar";
import { pupilHome } from "./adventure/home/pupilHome";
import { learning } from "./adventure/learning";
import { practice } from "./adventure/practice/practice";
import { agePolicies } from "./assistant/agePolicies";
import { aiEvidence } from "./assistant/aiEvidence";
import { aiUsage } from "./assistant/aiUsage";
import { assistantApi } from "./assistant/assistantApi";
import { assistantErrorResponse } from "./assistant/assistantErrorResponse";
import { companionFigures } from "./assistant/companionFigures";
import { companionLines } from "./assistant/companionLines";
import { aiConnections } from "./assistant/connections/aiConnections";
import { aiPolicy } from "./assistant/connections/aiPolicy";
import { centralService } from "./assistant/connections/centralService";
import { deleteOldConversations } from "./assistant/deleteOldConversations";
import { materialGeneration } from "./assistant/generation/materialGeneration";
import { parentSummary } from "./assistant/parentSummary";
import { studio } from "./assistant/studio";
import { tutor } from "./assistant/tutor";
import { voiceCapability } from "./assistant/voiceCapability";
import { recoveryRoutes } from "./auth/recoveryRoutes";
import { secondFactorRoutes } from "./auth/secondFactorRoutes";
import { signInRoutes } from "./auth/signInRoutes";
import { bootstrap } from "./bootstrap";
import { acknowledgements } from "./communication/acknowledgements";
import { groupMessages } from "./communication/groupMessages";
import { liveStream } from "./communication/liveStream";
import { messageReports } from "./communication/messageReports";
import { messages } from "./communication/messages";
import { notifications } from "./communication/notifications";
import { pushDelivery } from "./communication/pushDelivery";
import { atRisk } from "./dashboards/atRisk";
import { development } from "./dashboards/development/development";
import { directorDashboard } from "./dashboards/director/directorDashboard";
import { instructorDashboard } from "./dashboards/instructor/instructorDashboard";
import { parentDashboard } from "./dashboards/parent/parentDashboard";
import { reportPdf } from "./dashboards/report/reportPdf";
import { schoolOverview } from "./dashboards/schoolOverview";
import { search } from "./dashboards/search";
import { teacherDashboard } from "./dashboards/teacher/teacherDashboard";
import { fillDemoSchool } from "./demo/fillDemoSchool";
import { demoSchoolId } from "./demo/ids";
import { type ApiModule, createApi } from "./http/api";
import { errorResponse } from "./http/errorResponse";
import { LiveHub } from "./http/liveHub";
import { Refusal } from "./http/refusal";
import { runSafely } from "./http/runSafely";
import { securityHeaders } from "./http/securityHeaders";
import { serveClient } from "./http/serveClient";
import { assessment } from "./journal/assessment";
import { attendance } from "./journal/attendance";
import { classification } from "./journal/classification/classification";
import { clubs } from "./journal/clubs/clubs";
import { consultations } from "./journal/consultations/consultations";
import { helpRequests } from "./journal/help/helpRequests";
import { planner } from "./journal/planner/planner";
import { predictedGrades } from "./journal/predictedGrades";
import { recordPdf } from "./journal/records/recordPdf";
import { recordRoutes } from "./journal/records/recordRoutes";
import { remindOfTasks } from "./journal/tasks/remindOfTasks";
import { schoolTasks } from "./journal/tasks/schoolTasks";
import { trips } from "./journal/trips/trips";
import { schoolYears } from "./journal/year/schoolYears";
import { articles } from "./site/articles";
import { openStore } from "./store/openStore";
import type { StoreCopy } from "./store/storeCopy";
import { boards } from "./teaching/boards";
import { exams } from "./teaching/exams/exams";
import { followExams } from "./teaching/exams/followExams";
import { gradeScale } from "./teaching/exams/gradeScale";
import { lessonLibrary } from "./teaching/lessons/lessonLibrary";
import { questionBank } from "./teaching/questionBank/questionBank";
import { readySetLibrary } from "./teaching/questionBank/readySetLibrary";
import { quiz } from "./teaching/quiz";
import { answerSheets } from "./teaching/sheets/answerSheets";
import { translator } from "./translator";

/**
 * The modules with the endpoints under `/api/v1`. Add new ones here, or in `createService` if they
 * need a parameter.
 */
const modules: readonly ApiModule[] = [
  signInRoutes,
  secondFactorRoutes,
  recoveryRoutes,
  ownAccount,
  schoolSettings,
  auditLog,
  schoolNetworks,
  subscriptionPlans,
  commerce,
  billing,
  platformClients,
  campaigns,
  sponsors,
  newLeads,
  contactInbox,
  delivery,
  ownReview,
  reviewModeration,
  publicReviews,
  articles,
  bootstrap,
  accounts,
  classes,
  pupilImport,
  registration,
  workspace,
  journalArchive,
  accountDeletion,
  deletionRequests,
  cancelDeletion,
  recordRoutes,
  recordPdf,
  predictedGrades,
  attendance,
  classification,
  schoolYears,
  assessment,
  planner,
  helpRequests,
  schoolTasks,
  consultations,
  clubs,
  trips,
  messages,
  groupMessages,
  messageReports,
  notifications,
  acknowledgements,
  pushDelivery,
  boards,
  quiz,
  // Keep this before `readySetLibrary`, whose path for a single set would match these paths, too.
  lessonLibrary,
  readySetLibrary,
  questionBank,
  gradeScale,
  answerSheets,
  exams,
  schoolOverview,
  search,
  atRisk,
  teacherDashboard,
  directorDashboard,
  development,
  parentDashboard,
  instructorDashboard,
  reportPdf,
  avatar,
  studio,
  companionFigures,
  companionLines,
  tutor,
  aiEvidence,
  voiceCapability,
  materialGeneration,
  parentSummary,
  agePolicies,
  aiConnections,
  aiPolicy,
  aiUsage,
  centralService,
  practice,
  pupilHome,
  learning,
];

/** The origins of the phone app's pages on Android and iPhone. */
const phoneOrigins = ["https://localhost", "capacitor://localhost"];

const HOUR = 3_600_000;

interface ServiceOptions {
  /** The SQLite file, or ":memory:" for data that is gone when the process ends. */
  database: string;
  /** The password of all demo accounts. */
  password: string;
  /** The client's public origin, for full URLs such as links in mails. */
  origin: string;
  /** The folder of the built client. */
  client?: string;
  /** A copy of another server's data, which is faster than creating the demo school. */
  initialData?: StoreCopy;
}

/** The whole server without a port: call `app.request`, or pass `app` to `listen`. */
export function createService(options: ServiceOptions) {
  const { database, password, origin, client = "dist", initialData } = options;
  const store = openStore(database, initialData);
  fillDemoSchool(store, password);
  store.mails.deliver();

  const hub = new LiveHub();
  // Keeps the demo school up to date while the server runs for days.
  const updateDemoSchool = () => {
    if (fillDemoSchool(store, password)) hub.publish({ schoolId: demoSchoolId });
  };
  const remind = () => {
    for (const { id: schoolId } of store.people.schools()) {
      const userIds = store.write(() => remindOfTasks(store, schoolId));
      if (userIds.length) hub.publish({ schoolId, userIds });
    }
  };
  /** Each key is the name under which an error is logged. */
  const hourlyTasks = {
    reminders: remind,
    "new school year": () => store.write(() => moveLearningSpacesToNewYear(store)),
    "old conversations": () => store.write(() => deleteOldConversations(store)),
    "expired data": () => store.write(store.removeExpired),
    "old contact requests": () => store.write(() => deleteOldLeads(store)),
    "deleted spaces": () => store.write(() => eraseSpaces(store)),
  };
  const runHourlyTasks = () => {
    for (const [name, task] of Object.entries(hourlyTasks)) runSafely(name, task);
  };
  runHourlyTasks();
  const timer = setInterval(() => {
    runSafely("demo school", updateDemoSchool);
    runHourlyTasks();
  }, HOUR).unref();

  const stopFollowingExams = followExams(store, hub);

  const clientFolder = resolve(client);
  const app = new Hono();
  app.use(securityHeaders);
  app.use(compress());
  // Without credentials: the phone app sends its token, and no other site may use the cookie.
  app.use("/api/*", cors({ origin: phoneOrigins, maxAge: 7200 }));
  // After signing out, the next person at the computer must not find data in the browser's cache.
  app.use("/api/*", async (http, next) => {
    await next();
    http.header("Cache-Control", "no-store");
  });
  const services = { store, hub, origin, translator };
  app.route(
    "/api/v1",
    createApi(services, [...modules, distribution(clientFolder), liveStream(hub)]),
  );
  const assistant = createApi(services, [assistantApi], assistantErrorResponse);
  app.route("/api/ai-assistant", assistant);
  const unknownAddress = Refusal.notFound("Nie ma takiego adresu.");
  app.all("/api/ai-assistant/*", (http) =>
    assistantErrorResponse(http, translator, unknownAddress),
  );
  const respondNotFound = (http: Context) => errorResponse(http, translator, unknownAddress);
  app.all("/api/*", respondNotFound);
  app.notFound(respondNotFound);
  serveClient(app, clientFolder);
  const close = () => {
    clearInterval(timer);
    stopFollowingExams();
    store.close();
  };
  return { app, store, hub, close };
}
