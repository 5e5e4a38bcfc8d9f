import type { Bootstrap } from "../core/school/bootstrap";
import {
  allStaffRoles,
  leadershipRoles,
  platformAdminRoles,
  type Role,
  specialistRoles,
  teachingStaffRoles,
} from "../core/school/roles";
import { ownEntry } from "../core/text/ownEntry";
import { recordKinds } from "../journal/records/recordKinds";
import type { ScreenKey } from "./appScreenLabels";

interface MenuGroup {
  title: string;
  keys: ScreenKey[];
}

type Condition = (b: Bootstrap) => boolean;

/** One screen for everyone, or screens for the users who meet the condition. */
type Entry = ScreenKey | readonly [Condition, ...ScreenKey[]];

type Menu = readonly { title: string; entries: readonly Entry[] }[];

const forRoles =
  (...roles: readonly Role[]): Condition =>
  (b) =>
    roles.includes(b.user.role);
const except =
  (condition: Condition): Condition =>
  (b) =>
    !condition(b);

const families = ["PARENT", "STUDENT"] as const;
const forTeaching = forRoles(...teachingStaffRoles);
const forLeaders = forRoles(...leadershipRoles);
const forClassroom = forRoles(...teachingStaffRoles, ...families);
const forPupilCare = forRoles(...teachingStaffRoles, ...specialistRoles, ...families);
const inSchoolAccount: Condition = (b) => b.entitlements.accountType === "SCHOOL";

const instructorMenu: Menu = [
  {
    title: "TWÓJ DZIEŃ",
    entries: ["dashboard", "operations", "notifications", "clubs", "messages", "pomoc"],
  },
  {
    title: "SZKOŁA",
    entries: ["announcements", "documents", "wzory", "tickets", "opinia", "profile"],
  },
];

const schoolMenu: Menu = [
  {
    title: "TWÓJ DZIEŃ",
    entries: [
      "dashboard",
      [forRoles(...allStaffRoles), "operations"],
      "notifications",
      "pomoc",
      "centrum",
      "studio",
      [(b) => b.school.isTest, "avatars"],
      [forTeaching, "lab"],
      "planner",
      [forPupilCare, "progress"],
      "lessons",
      [forClassroom, "gradebook"],
      [(b) => forClassroom(b) && inSchoolAccount(b), "classification", "school-years"],
      "grades",
      "attendance",
      "assignments",
      "events",
      "trips",
      "messages",
      [forPupilCare, "consultations"],
    ],
  },
  {
    title: "ODKRYWAJ I UCZ SIĘ",
    entries: [
      [forClassroom, "practice"],
      "ai",
      [forRoles("STUDENT"), "quests", "safe"],
      "materials",
      [forClassroom, "exams"],
      [forTeaching, "questionbank", "review", "lekcje", "kartki"],
      "projects",
      "projectwork",
      "clubs",
    ],
  },
  {
    title: "SZKOŁA",
    entries: [
      [forTeaching, "classes"],
      "announcements",
      "excuses",
      "substitutions",
      "notes",
      "documents",
      "wzory",
      [forTeaching, "curriculum", "duties", "reports"],
      "specialist",
      "safety",
      "consents",
      "register",
      [forRoles(...leadershipRoles, ...platformAdminRoles, "DISTRICT_ADMIN"), "organizations"],
      [forLeaders, "users", "imports", "audit", "settings"],
      "tickets",
      [except(inSchoolAccount), "workspace"],
      [(b) => forLeaders(b) || b.entitlements.isOwner, "providers"],
      "subscription",
      [forRoles(...platformAdminRoles), "platform", "commerce", "reviews"],
      [except(forRoles("STUDENT", "DISTRICT_ADMIN", ...platformAdminRoles)), "opinia"],
      "profile",
    ],
  },
];

const districtScreens: readonly ScreenKey[] = [
  "dashboard",
  "notifications",
  "organizations",
  "profile",
  "tickets",
];

/** The sidebar's menu. It only hides what the user doesn't need; the server checks permissions. */
export function menuGroups(b: Bootstrap): MenuGroup[] {
  const { role } = b.user;
  const isShown = (key: ScreenKey) =>
    (!ownEntry(recordKinds, key) || b.permissions.includes(key)) &&
    (role !== "DISTRICT_ADMIN" || districtScreens.includes(key));

  return (role === "INSTRUCTOR" ? instructorMenu : schoolMenu)
    .map(({ title, entries }) => ({
      title,
      keys: entries.flatMap((entry) => keysOf(entry, b)).filter(isShown),
    }))
    .filter(({ keys }) => keys.length > 0);
}

function keysOf(entry: Entry, b: Bootstrap): ScreenKey[] {
  if (typeof entry === "string") return [entry];
  const [isMet, ...keys] = entry;
  return isMet(b) ? keys : [];
}
