export interface InstructorClub {
  id: string;
  title: string;
  kind: string;
  /** 1 for Monday to 7 for Sunday. */
  weekday: number;
  start: string;
  end: string;
  room?: string;
  /** The number of participants. */
  enrolled: number;
  capacity?: number;
  waitlist: number;
  /** The number of open requests to join. */
  requests: number;
  /** The percentage for the last 30 days; null without entries. */
  attendanceRate: number | null;
}

/** One meeting. A club has at most one a day. */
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

/** The data of the start page of people who lead clubs. */
export interface InstructorDashboardData {
  today: string;
  clubs: InstructorClub[];
  /** The meetings of the next two weeks, in order. */
  sessions: InstructorSession[];
  /** The meetings of the last two weeks without attendance. */
  toMark: Pick<InstructorSession, "clubId" | "day" | "title">[];
  notifications: { id: string; title: string; body: string; link?: string }[];
}
