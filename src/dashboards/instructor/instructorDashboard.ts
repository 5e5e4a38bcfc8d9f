export interface InstructorClub {
  id: string;
  title: string;
  kind: string;
  /** 1 for Monday to 7 for Sunday. */
  weekday: number;
  start: string;
  end: string;
  room?: string;
  /** How many take part. */
  enrolled: number;
  capacity?: number;
  waitlist: number;
  /** How many wait to be let in. */
  requests: number;
  /** Of the last 30 days, in per cent; null without entries. */
  attendanceRate: number | null;
}

/** One meeting; a club has at most one a day. */
export interface InstructorSession {
  clubId: string;
  day: string;
  start: string;
  end: string;
  title: string;
  room?: string;
  cancelled: boolean;
  participants: number;
}

/** What the day of someone who leads clubs begins with. */
export interface InstructorDashboardData {
  today: string;
  clubs: InstructorClub[];
  /** Of the next two weeks, in their order. */
  sessions: InstructorSession[];
  /** Those of the last two weeks whose attendance is missing. */
  toMark: Pick<InstructorSession, "clubId" | "day" | "title">[];
  notifications: { id: string; title: string; body: string; link?: string }[];
}
