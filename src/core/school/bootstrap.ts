import type { Role } from "./roles";

export type AccountType = "SCHOOL" | "TEACHER" | "FAMILY";

export interface SchoolSettings {
  year: string;
  address?: string;
  email?: string;
  phone?: string;
  website?: string;
  safetyContact?: string;
  /** On when absent, as are the next two. */
  aiEnabled?: boolean;
  voiceEnabled?: boolean;
  visionEnabled?: boolean;
  /** 7 when absent. */
  aiMinAge?: number;
  /** For so many days conversations with the assistant are kept. */
  retentionDays?: number;
  quietFrom?: string;
  quietTo?: string;
  voivodeship?: string;
  gradeCorrection?: string;
}

export interface SchoolClass {
  id: string;
  name: string;
  /** 1 to 13. */
  grade: number;
  teacherId: string;
  year?: string;
}

interface Person {
  id: string;
  name: string;
  classIds: string[];
}

export type Pupil = Person;

export interface StaffMember extends Person {
  role: Role;
}

export type NotificationCategory =
  "learning" | "journal" | "messages" | "calendar" | "school" | "safety";

export interface NotificationItem {
  id: string;
  title: string;
  body: string;
  /** A path under `/app`. */
  link: string;
  category: NotificationCategory;
  priority: "URGENT" | "";
  createdAt: string;
  readAt: string;
  archivedAt: string;
  /** The announcement that the item asks to confirm. */
  ack?: {
    recordId: string;
    acknowledged: boolean;
    /** It says more than `body` does, and has to be opened to be read. */
    isCut?: boolean;
  };
}

/** What the server tells a client after sign-in: who the user is and what they may open. */
export interface Bootstrap {
  user: {
    id: string;
    role: Role;
    name: string;
    email?: string;
    avatar: string;
    classIds: string[];
    platformScope: string;
  };
  school: { name: string; code: string; isTest: boolean; settings: SchoolSettings };
  entitlements: {
    accountType: AccountType;
    isOwner: boolean;
    schoolPlan?: string;
    personal?: { name: string };
  };
  /** Record kinds that the user may open. */
  permissions: string[];
  notifications: NotificationItem[];
  classes: SchoolClass[];
  students: Pupil[];
  children: Pupil[];
  /** The child that a parent last asked about. */
  childId?: string;
  staff: StaffMember[];
  ai: { configured: boolean };
  version: string;
}
