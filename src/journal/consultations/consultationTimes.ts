import { formatMoment, parseServerTimestamp } from "../../core/time/dates";
import type { ConsultationSlot } from "./consultationSlot";

type Times = Pick<ConsultationSlot, "startsAt" | "endsAt">;

/** "wtorek, 15 grudnia" */
export const formatConsultationDay = (stamp: string) =>
  formatMoment(stamp, { weekday: "long", day: "numeric", month: "long" });

/** "16:00" */
const formatConsultationTime = (stamp: string) =>
  formatMoment(stamp, { hour: "2-digit", minute: "2-digit" });

/** "16:00–16:20" */
export const formatConsultationHours = ({ startsAt, endsAt }: Times) =>
  [startsAt, endsAt].map(formatConsultationTime).join("–");

const instantOf = (stamp: string) => Date.parse(parseServerTimestamp(stamp));

export const hasStartedBy = ({ startsAt }: Times, now: number) => instantOf(startsAt) <= now;
export const hasEndedBy = ({ endsAt }: Times, now: number) => instantOf(endsAt) <= now;
