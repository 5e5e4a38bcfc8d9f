import { holdsSame } from "../../core/forms/holdsSame";
import { type Role, specialistRoles, teachingStaffRoles } from "../../core/school/roles";

/** Those who publish slots; everyone else comes as a family. */
export const consultationStaffRoles = [...teachingStaffRoles, ...specialistRoles];

/** As what a user comes to the consultations. */
export type ConsultationParty = "staff" | "guardian" | "family";

export function partyOf(role: Role): ConsultationParty {
  if (consultationStaffRoles.includes(role)) return "staff";
  return role === "PARENT" ? "guardian" : "family";
}

/** Minutes that a talk may take. */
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

/** One talk of one teacher with one family. */
export interface ConsultationSlot {
  id: string;
  classId: string;
  className: string;
  teacher: string;
  startsAt: string;
  endsAt: string;
  status: ConsultationSlotState;
  mode: ConsultationMode;
  /** The room, or how to join; families learn it with their reservation. */
  location: string;
  reservation?: {
    student: string;
    parent: string;
    topic: string;
  };
  /** The reservation is the user's family's. */
  own: boolean;
  canBook: boolean;
  canRelease: boolean;
  canManage: boolean;
  version: number;
}

/** Whether it is the slot that a form has sent. */
export const holdsSlot = (slot: ConsultationSlot, sent: { startsAt?: string }): boolean =>
  Date.parse(slot.startsAt) === Date.parse(sent.startsAt ?? "") &&
  holdsSame(sent, slot, ["classId", "mode", "location"]);

export interface Consultations {
  items: ConsultationSlot[];
  /** There are more than the school has answered. */
  limited: boolean;
}
