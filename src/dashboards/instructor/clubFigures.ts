import { sumValues } from "../../core/sumValues";
import type { InstructorClub, InstructorSession } from "./instructorDashboard";

interface ClubFigures {
  participants: number;
  /** The number of pupils with a request or on a waiting list. */
  waiting: number;
  /** The clubs' average attendance as a whole percentage; null if unknown. */
  attendance: number | null;
}

export function clubFigures(clubs: readonly InstructorClub[]): ClubFigures {
  const rates = clubs.flatMap(({ attendanceRate }) => attendanceRate ?? []);
  return {
    participants: sumValues(clubs.map(({ enrolled }) => enrolled)),
    waiting: sumValues(clubs.map(({ requests, waitlist }) => requests + waitlist)),
    attendance: rates.length ? Math.round(sumValues(rates) / rates.length) : null,
  };
}

export const nextSession = (sessions: readonly InstructorSession[]) =>
  sessions.find(({ cancelled }) => !cancelled);

export const attendanceTone = (rate: number) =>
  rate >= 85 ? "mint" : rate >= 70 ? "blue" : "orange";
