import { expect, it } from "vitest";
import type { AccountType, Bootstrap } from "../core/school/bootstrap";
import type { Role } from "../core/school/roles";
import { recordKindKeys } from "../journal/records/recordKindKeys";
import { menuGroups } from "./menuGroups";

interface Account {
  role: Role;
  isTest?: boolean;
  accountType?: AccountType;
  isOwner?: boolean;
  permissions?: readonly string[];
}

function menuOf({ role, isTest = false, accountType = "SCHOOL", ...rest }: Account) {
  const { isOwner = false, permissions = recordKindKeys } = rest;
  const b: Bootstrap = {
    user: { id: "", role, name: "", avatar: "", classIds: [], platformScope: "" },
    school: { name: "", code: "", isTest, settings: { year: "2026/2027" } },
    entitlements: { accountType, isOwner },
    permissions: [...permissions],
    notifications: [],
    classes: [],
    students: [],
    children: [],
    staff: [],
    ai: { configured: false },
    version: "",
  };
  return Object.fromEntries(menuGroups(b).map(({ title, keys }) => [title, keys.join(" ")]));
}

const day = "TWÓJ DZIEŃ";
const learning = "ODKRYWAJ I UCZ SIĘ";
const school = "SZKOŁA";

const teacherDay =
  "dashboard operations notifications pomoc centrum studio lab planner progress lessons gradebook classification school-years grades attendance assignments events trips messages consultations";
const teacherLearning =
  "practice ai materials exams questionbank review lekcje kartki projects projectwork clubs";
const leader = {
  [day]: teacherDay,
  [learning]: teacherLearning,
  [school]:
    "classes announcements excuses substitutions notes documents wzory curriculum duties reports specialist safety consents register organizations users imports audit settings tickets providers subscription opinia profile",
};
const specialist = {
  [day]:
    "dashboard operations notifications pomoc centrum studio planner progress lessons grades attendance assignments events trips messages consultations",
  [learning]: "ai materials projects projectwork clubs",
  [school]:
    "announcements excuses substitutions notes documents wzory specialist safety consents register tickets subscription opinia profile",
};
const parentDay =
  "dashboard notifications pomoc centrum studio planner progress lessons gradebook classification school-years grades attendance assignments events trips messages consultations";
const operator = {
  [day]:
    "dashboard notifications pomoc centrum studio planner lessons grades attendance assignments events trips messages",
  [learning]: "ai materials projects projectwork clubs",
  [school]:
    "announcements excuses substitutions notes documents wzory specialist safety consents register organizations tickets subscription platform commerce reviews profile",
};

const menus: Record<Role, Record<string, string>> = {
  SCHOOL_ADMIN: leader,
  DIRECTOR: leader,
  VICE_DIRECTOR: leader,
  TEACHER: {
    [day]: teacherDay,
    [learning]: teacherLearning,
    [school]:
      "classes announcements excuses substitutions notes documents wzory curriculum duties reports specialist safety consents register tickets subscription opinia profile",
  },
  COUNSELOR: specialist,
  PSYCHOLOGIST: specialist,
  PEDAGOGUE: specialist,
  IT_ADMIN: {
    ...specialist,
    [day]:
      "dashboard operations notifications pomoc centrum studio planner lessons grades attendance assignments events trips messages",
  },
  PARENT: {
    [day]: parentDay,
    [learning]: "practice ai materials exams projects projectwork clubs",
    [school]: specialist[school],
  },
  STUDENT: {
    [day]: parentDay,
    [learning]: "practice ai quests safe materials exams projects projectwork clubs",
    [school]:
      "announcements excuses substitutions notes documents wzory specialist safety consents register tickets subscription profile",
  },
  SUPER_ADMIN: operator,
  CORVANTA_ADMIN: operator,
  DISTRICT_ADMIN: {
    [day]: "dashboard notifications",
    [school]: "organizations tickets profile",
  },
  INSTRUCTOR: {
    [day]: "dashboard operations notifications clubs messages pomoc",
    [school]: "announcements documents wzory tickets opinia profile",
  },
};

it.each(Object.entries(menus))("menu of %s", (role, menu) =>
  expect(menuOf({ role: role as Role })).toEqual(menu),
);

it.each<[string, Account, string, { has?: string[]; lacks?: string[] }]>([
  [
    "a teacher's menu lacks record kinds without a permission",
    { role: "TEACHER", permissions: ["lessons"] },
    day,
    {
      has: ["lessons", "gradebook", "trips"],
      lacks: ["grades", "attendance", "assignments", "events"],
    },
  ],
  [
    "a family account has no classification or school years",
    { role: "PARENT", accountType: "FAMILY" },
    day,
    {
      has: ["gradebook"],
      lacks: ["classification", "school-years"],
    },
  ],
  [
    "a family account has its own workspace",
    { role: "PARENT", accountType: "FAMILY" },
    school,
    {
      has: ["workspace"],
    },
  ],
  [
    "the owner of an account can connect AI",
    { role: "TEACHER", accountType: "TEACHER", isOwner: true },
    school,
    {
      has: ["providers", "workspace"],
    },
  ],
  [
    "a pupil of a test school has the avatars screen",
    { role: "STUDENT", isTest: true },
    day,
    {
      has: ["avatars"],
    },
  ],
  [
    "a school authority never has the avatars screen",
    { role: "DISTRICT_ADMIN", isTest: true },
    day,
    {
      lacks: ["avatars"],
    },
  ],
])("%s", (_why, account, title, { has = [], lacks = [] }) => {
  const keys = menuOf(account)[title]?.split(" ") ?? [];
  expect(keys).toEqual(expect.arrayContaining(has));
  expect(keys.filter((key) => lacks.includes(key))).toEqual([]);
});
