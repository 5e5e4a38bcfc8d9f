import { isFamily, leadershipRoles } from "../../../src/core/school/roles";
import {
  type ConsultationMode,
  type ConsultationSlot,
  type ConsultationSlotState,
  consultationStaffRoles,
} from "../../../src/journal/consultations/consultationSlot";
import type { Call } from "../../http/call";
import { type VisiblePeople, visibleTo } from "../../rights";
import type { StoredDocument } from "../../store/documents";
import type { Store } from "../../store/openStore";

/** One consultation of a teacher with a family. Its owner is the teacher. */
export interface StoredSlot {
  classId: string;
  startsAt: string;
  endsAt: string;
  status: ConsultationSlotState;
  mode: ConsultationMode;
  location: string;
  /** Stays stored after the consultation is cancelled or completed. */
  reservation?: { studentId: string; parentId: string; topic: string };
}

export type Slot = StoredDocument<StoredSlot>;

export const slotsIn = (store: Store) => store.collection<StoredSlot>("consultations");

export const isFinal = ({ data: { status } }: Slot) =>
  status === "CANCELLED" || status === "COMPLETED";

export const slotHasStarted = ({ data }: Slot) => data.startsAt <= new Date().toISOString();

/** What a user may do with a slot, and whether it is booked for their family. */
type SlotAccess = Pick<ConsultationSlot, "own" | "canBook" | "canRelease" | "canManage">;

export function slotAccess({ user }: Call, visible: VisiblePeople, slot: Slot): SlotAccess {
  const { classId, status, reservation } = slot.data;
  const isParent = user.role === "PARENT";
  const isAhead = !slotHasStarted(slot);
  const own =
    isFamily(user.role) && reservation !== undefined && visible.hasPupil(reservation.studentId);
  const isStaff = consultationStaffRoles.includes(user.role);
  // The teacher may have left the school since publishing it.
  const isOffered = status === "OPEN" && visible.staff.some(({ id }) => id === slot.ownerId);
  return {
    own,
    canBook: isParent && isOffered && isAhead && visible.hasClass(classId),
    canRelease: isParent && status === "BOOKED" && isAhead && own,
    canManage: isStaff && (slot.ownerId === user.id || leadershipRoles.includes(user.role)),
  };
}

/**
 * A booked slot is visible only to the family, its teacher and the school's leaders. A free one is
 * also visible to parents who can book it.
 */
const maySee = ({ own, canBook, canManage }: SlotAccess) => own || canBook || canManage;

export function showSlots(call: Call, slots: readonly Slot[]): ConsultationSlot[] {
  const { people } = call.store;
  const visible = visibleTo(call.store, call.user);
  return slots.flatMap((slot) => {
    const access = slotAccess(call, visible, slot);
    if (!maySee(access)) return [];
    const { classId, startsAt, endsAt, status, mode, location, reservation } = slot.data;
    return {
      id: slot.id,
      classId,
      className: people.schoolClass(classId)?.name ?? "",
      teacher: people.nameOf(slot.ownerId),
      startsAt,
      endsAt,
      status,
      mode,
      // Parents see the room or the online address only after booking.
      location: access.canBook ? "" : location,
      ...(reservation && {
        reservation: {
          student: people.nameOf(reservation.studentId),
          parent: people.nameOf(reservation.parentId),
          // The topic may be something that the child should not read.
          topic: call.user.role === "STUDENT" ? "" : reservation.topic,
        },
      }),
      ...access,
      version: slot.version,
    };
  });
}
