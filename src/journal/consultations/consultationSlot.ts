import { hasSameValues } from "../../core/forms/hasSameValues";
import { type Role, specialistRoles, teachingStaffRoles } from "../../core/school/roles";

/** The roles that publish slots. */
export const consultationStaffRoles = [...teachingStaffRoles, ...specialistRoles];

/** Staff publish slots, parents book them, and pupils see what their parents have booked. */
export type ConsultationParty = "staff" | "parent" | "pupil";

export function partyOf(role: Role): ConsultationParty {
  if (consultationStaffRoles.includes(role)) return "staff";
  return role === "PARENT" ? "parent" : "pupil";
}

/** The possible lengths in minutes. */
export const consultationDurations = [10, 15, 20, 30, 45, 60, 90] as const;

export const consultationSlotStateLabels = {
  OPEN: { label: "Wolny termin", tone: "good" },
  BOOKED: { label: "Zarezerwowany", tone: "info" },
  CANCELLED: { label: "Odwołany", tone: "bad" },
  COMPLETED: { label: "Zakończony", tone: "" },
} as const;

export type ConsultationSlotState = keyof typeof consultationSlotStateLabels;

export type ConsultationMode = "IN_PERSON" | "ONLINE";

export type ConsultationAction = "BOOK" | "RELEASE" | "CANCEL" | "COMPLETE";

/** One consultation of a teacher with a family. */
export interface ConsultationSlot {
  id: string;
  classId: string;
  className: string;
  teacher: string;
  startsAt: string;
  endsAt: string;
  status: ConsultationSlotState;
  mode: ConsultationMode;
  /** The room, or how to join online. Families see it only after booking. */
  location: string;
  reservation?: {
    student: string;
    parent: string;
    topic: string;
  };
  /** Whether the user's family has booked it. */
  own: boolean;
  canBook: boolean;
  canRelease: boolean;
  canManage: boolean;
  version: number;
}

/** Whether this is the slot that a form has sent. */
export const isSentSlot = (slot: ConsultationSlot, sent: { startsAt?: string }): boolean =>
  Date.parse(slot.startsAt) === Date.parse(sent.startsAt ?? "") &&
  hasSameValues(sent, slot, ["classId", "mode", "location"]);

export interface Consultations {
  items: ConsultationSlot[];
  /** Whether the server has more slots than it returned. */
  limited: boolean;
}
