import type { Role } from "./roles";

export type AccountType = "SCHOOL" | "TEACHER" | "FAMILY";

export interface SchoolSettings {
  year: string;
  address?: string;
  email?: string;
  phone?: string;
  website?: string;
  safetyContact?: string;
  /** True if missing, like `voiceEnabled` and `visionEnabled`. */
  aiEnabled?: boolean;
  voiceEnabled?: boolean;
  visionEnabled?: boolean;
  /** 7 if missing. */
  aiMinAge?: number;
  /** The number of days for which conversations with the assistant are kept. */
  retentionDays?: number;
  quietFrom?: string;
  quietTo?: string;
  voivodeship?: string;
  /** Which grades count in the average after a correction: both, the new one or the better one. */
  gradeCorrection?: string;
}

export interface SchoolClass {
  id: string;
  name: string;
  /** The class level, 0 to 13. */
  grade: number;
  /** The class teacher. */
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
  /** The announcement that the user is asked to confirm. */
  ack?: {
    recordId: string;
    acknowledged: boolean;
    /** `body` is only its beginning, so the announcement must be opened to read it. */
    isCut?: boolean;
  };
}

/** What the server returns after sign-in: who the user is and what they may open. */
export interface Bootstrap {
  user: {
    id: string;
    role: Role;
    name: string;
    email?: string;
    avatar: string;
    classIds: string[];
    /** For platform operators: `ALL`, or `TEST` if they only manage test schools. */
    platformScope: string;
  };
  school: { name: string; code: string; isTest: boolean; settings: SchoolSettings };
  entitlements: {
    accountType: AccountType;
    /** Whether the user owns this learning space. */
    isOwner: boolean;
    /** The name of the space's plan. */
    schoolPlan?: string;
    /** A plan that the user has bought for themselves. */
    personal?: { name: string };
  };
  /** The record kinds that the user may open. */
  permissions: string[];
  notifications: NotificationItem[];
  classes: SchoolClass[];
  students: Pupil[];
  children: Pupil[];
  /** The child whose data a parent opened last. */
  childId?: string;
  staff: StaffMember[];
  ai: { configured: boolean };
  version: string;
}
