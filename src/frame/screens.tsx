import { registerAppScreens } from "../core/addresses";
import { findScreen } from "../core/loading/findScreen";
import { type LazyScreen, lazyScreen } from "../core/loading/lazyScreen";
import { recordKindKeys } from "../journal/records/recordKindKeys";

/** The standard screen, one for each record kind. */
export const recordScreens: Record<string, LazyScreen> = Object.fromEntries(
  recordKindKeys.map((kind) => {
    const screen = lazyScreen(async () => {
      const { RecordKindPage } = await import("../journal/records/RecordKindPage");
      return () => <RecordKindPage kind={kind} />;
    });
    return [kind, screen];
  }),
);

/** The screens under `/app`, by address. A record kind listed here replaces the standard screen. */
export const screens: Record<string, LazyScreen> = {
  ...recordScreens,
  ai: lazyScreen(async () => (await import("../assistant/page/AiPage")).AiPage),
  "attendance-session": lazyScreen(
    async () => (await import("../journal/attendance/AttendanceSessionPage")).AttendanceSessionPage,
  ),
  classes: lazyScreen(
    async () => (await import("../administration/accounts/ClassesPage")).ClassesPage,
  ),
  classification: lazyScreen(
    async () => (await import("../journal/classification/ClassificationPage")).ClassificationPage,
  ),
  avatars: lazyScreen(
    async () => (await import("../assistant/companions/CompanionsScreen")).CompanionsScreen,
  ),
  audit: lazyScreen(
    async () => (await import("../administration/audit/AuditLogPage")).AuditLogPage,
  ),
  board: lazyScreen(async () => (await import("../teaching/boards/BoardControl")).BoardControl),
  commerce: lazyScreen(
    async () => (await import("../administration/commerce/CommerceCentrePage")).CommerceCentrePage,
  ),
  consultations: lazyScreen(
    async () => (await import("../journal/consultations/ConsultationsPage")).ConsultationsPage,
  ),
  centrum: lazyScreen(
    async () => (await import("../dashboards/launcher/ModuleCentreScreen")).ModuleCentreScreen,
  ),
  clubs: lazyScreen(async () => (await import("../journal/clubs/ClubsPage")).ClubsPage),
  discover: lazyScreen(
    async () => (await import("../dashboards/discover/DiscoverPage")).DiscoverPage,
  ),
  exams: lazyScreen(
    async () => (await import("../teaching/exams/OnlineExamsPage")).OnlineExamsPage,
  ),
  excuses: lazyScreen(async () => (await import("../journal/excuses/ExcusesPage")).ExcusesPage),
  gradebook: lazyScreen(
    async () => (await import("../journal/grades/GradebookPage")).GradebookPage,
  ),
  imports: lazyScreen(async () => (await import("../administration/import/ImportPage")).ImportPage),
  kartki: lazyScreen(
    async () => (await import("../teaching/sheets/AnswerSheetsPage")).AnswerSheetsPage,
  ),
  lab: lazyScreen(async () => (await import("../teaching/lab/LessonLabScreen")).LessonLabScreen),
  lekcje: lazyScreen(
    async () => (await import("../teaching/lessons/LessonHelpRoute")).LessonHelpRoute,
  ),
  messages: lazyScreen(
    async () => (await import("../communication/messages/MessagesCentrePage")).MessagesCentrePage,
  ),
  notifications: lazyScreen(
    async () =>
      (await import("../communication/notifications/NotificationCentrePage"))
        .NotificationCentrePage,
  ),
  operations: lazyScreen(
    async () => (await import("../journal/tasks/SchoolTaskCentre")).SchoolTaskCentre,
  ),
  opinia: lazyScreen(
    async () => (await import("../administration/reviews/MyReviewPage")).MyReviewPage,
  ),
  organizations: lazyScreen(
    async () => (await import("../administration/networks/SchoolNetworksPage")).SchoolNetworksPage,
  ),
  platform: lazyScreen(
    async () =>
      (await import("../administration/operations/OperationsCentrePage")).OperationsCentrePage,
  ),
  pomoc: lazyScreen(async () => (await import("../journal/help/HelpRequestPage")).HelpRequestPage),
  planner: lazyScreen(
    async () => (await import("../journal/planner/WeekPlannerPage")).WeekPlannerPage,
  ),
  practice: lazyScreen(
    async () => (await import("../adventure/practice/PracticePathPage")).PracticePathPage,
  ),
  profile: lazyScreen(
    async () => (await import("../administration/profile/ProfilePage")).ProfilePage,
  ),
  progress: lazyScreen(
    async () =>
      (await import("../dashboards/development/StudentDevelopmentPage")).StudentDevelopmentPage,
  ),
  providers: lazyScreen(
    async () => (await import("../assistant/connections/AiConnectionsPanel")).AiConnectionsPanel,
  ),
  "quiz/:id": lazyScreen(async () => (await import("../teaching/quiz/Quiz")).Quiz),
  quests: lazyScreen(async () => (await import("../adventure/quests/QuestsScreen")).QuestsScreen),
  questionbank: lazyScreen(
    async () => (await import("../teaching/questionBank/TeacherWorkshopPage")).TeacherWorkshopPage,
  ),
  reports: lazyScreen(
    async () => (await import("../dashboards/reports/ProgressReportsPage")).ProgressReportsPage,
  ),
  review: lazyScreen(async () => (await import("../journal/assessment/GradingPage")).GradingPage),
  reviews: lazyScreen(
    async () =>
      (await import("../administration/reviews/ReviewModerationPage")).ReviewModerationPage,
  ),
  safe: lazyScreen(async () => {
    const { QuestsScreen } = await import("../adventure/quests/QuestsScreen");
    return () => <QuestsScreen safetyOnly />;
  }),
  "school-years": lazyScreen(
    async () => (await import("../journal/year/SchoolYearPage")).SchoolYearPage,
  ),
  settings: lazyScreen(
    async () => (await import("../administration/settings/SchoolSettingsPage")).SchoolSettingsPage,
  ),
  subscription: lazyScreen(
    async () => (await import("../administration/subscription/SubscriptionPage")).SubscriptionPage,
  ),
  studio: lazyScreen(
    async () =>
      (await import("../assistant/studio/ConversationStudioScreen")).ConversationStudioScreen,
  ),
  szukaj: lazyScreen(async () => {
    const { SearchScreen } = await import("../dashboards/search/SearchScreen");
    return () => <SearchScreen />;
  }),
  trips: lazyScreen(async () => (await import("../journal/trips/TripsPage")).TripsPage),
  users: lazyScreen(
    async () => (await import("../administration/accounts/AccountsPage")).AccountsPage,
  ),
  workspace: lazyScreen(
    async () => (await import("../administration/workspace/WorkspacePage")).WorkspacePage,
  ),
  wzory: lazyScreen(
    async () => (await import("../templates/DocumentTemplatesPage")).DocumentTemplatesPage,
  ),
};

registerAppScreens(Object.keys(screens));

/** Loads a screen's module before it renders. */
export async function loadScreen(path: string): Promise<void> {
  await findScreen(screens, path.replace(/^\/app\/?/, ""))?.load();
}
