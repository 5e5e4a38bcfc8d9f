import type { IconName } from "../../core/kit/iconRegistry";
import { type LazyScreen, lazyScreen } from "../../core/loading/lazyScreen";
import type { Bootstrap } from "../../core/school/bootstrap";
import { isFamily, leadershipRoles, teachingStaffRoles } from "../../core/school/roles";

interface AiTabEntry {
  label: (isTeaching: boolean) => string;
  icon: IconName;
  isFor: (b: Bootstrap) => boolean;
  /** The panel itself asks the server whether the user may use the assistant. */
  checksAccess?: true;
  /** A link that leads to the page again opens a new panel, with the draft from that link. */
  restartsOnVisit?: true;
  Panel: LazyScreen;
}

export const isTeaching = ({ user }: Pick<Bootstrap, "user">) =>
  teachingStaffRoles.includes(user.role);

/** The features of the AI page, in the order of its tabs. */
const aiTabs = {
  copilot: {
    label: () => "Pomysł z Tavenor",
    icon: "Sparkles",
    isFor: isTeaching,
    checksAccess: true,
    Panel: lazyScreen(
      async () => (await import("../copilot/TeacherCopilotPanel")).TeacherCopilotPanel,
    ),
  },
  studio: {
    label: () => "Studio materiałów",
    icon: "WandSparkles",
    isFor: isTeaching,
    restartsOnVisit: true,
    Panel: lazyScreen(
      async () => (await import("../materialStudio/MaterialStudioPanel")).MaterialStudioPanel,
    ),
  },
  workshop: {
    label: () => "Warsztat premium",
    icon: "Layers",
    isFor: isTeaching,
    Panel: lazyScreen(
      async () => (await import("../workshop/PremiumWorkshopPanel")).PremiumWorkshopPanel,
    ),
  },
  chat: {
    label: (isTeaching) => (isTeaching ? "Asystent" : "Porozmawiaj z Veltą"),
    icon: "MessagesSquare",
    isFor: () => true,
    checksAccess: true,
    Panel: lazyScreen(async () => (await import("../veltaChat/AiChatPanel")).AiChatPanel),
  },
  tutor: {
    label: () => "Zadanie, zdjęcie i głos",
    icon: "Camera",
    isFor: (b) => isFamily(b.user.role) || isTeaching(b),
    Panel: lazyScreen(async () => (await import("../tutor/TutorChatPanel")).TutorChatPanel),
  },
  family: {
    label: () => "Poćwiczmy razem",
    icon: "HeartHandshake",
    isFor: ({ user }) => user.role === "PARENT",
    Panel: lazyScreen(
      async () => (await import("../family/FamilyPracticePanel")).FamilyPracticePanel,
    ),
  },
  usage: {
    label: () => "Mój pakiet AI",
    icon: "Gauge",
    isFor: () => true,
    Panel: lazyScreen(async () => (await import("../usage/AiUsagePanel")).AiUsagePanel),
  },
  config: {
    label: () => "Połączenia AI",
    icon: "Settings",
    isFor: ({ user, entitlements }) => leadershipRoles.includes(user.role) || entitlements.isOwner,
    Panel: lazyScreen(
      async () => (await import("../connections/AiConnectionsTab")).AiConnectionsTab,
    ),
  },
} satisfies Record<string, AiTabEntry>;

export type AiTab = keyof typeof aiTabs;

export const aiTabEntry = (tab: AiTab): AiTabEntry => aiTabs[tab];

export const aiTabsFor = (b: Bootstrap): AiTab[] =>
  (Object.keys(aiTabs) as AiTab[]).filter((tab) => aiTabEntry(tab).isFor(b));
