import { sumValues } from "../../core/sumValues";
import type { InstructorClub, InstructorSession } from "./instructorDashboard";

interface ClubFigures {
  participants: number;
  /** Requests and the reserve lists: those who wait for a word. */
  waiting: number;
  /** The mean of the clubs' rates as a whole number; null where none is known. */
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
