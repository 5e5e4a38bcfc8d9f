/*
 * Renders one consultation as a list item with its date, teacher, place, status, reservation and
 * buttons. What the user may do comes from actionsOf, and the buttons table gives each action its
 * look. A click isn't handled here: it is passed up through onAction. The list supplies the
 * current time and whether the row is linked or shares its day with the row above, since a row
 * can't know that by itself.
 */
import { Icon } from "../../core/kit/Icon";
import type { IconName } from "../../core/kit/iconRegistry";
import { useSchool } from "../../core/school/SchoolContext";
import { ownEntry } from "../../core/text/ownEntry";
import { formatMoment } from "../../core/time/dates";
import {
  type ConsultationAction,
  type ConsultationSlot,
  consultationSlotStateLabels,
} from "./consultationSlot";
import { formatConsultationDay, formatConsultationHours } from "./consultationTimes";
import { actionsOf, isHighlighted } from "./consultationViews";

/**
 * The calendar download sits among the buttons but isn't a decision on the slot, so it is kept out
 * of ConsultationAction.
 */
export type EntryAction = ConsultationAction | "CALENDAR";

interface ConsultationEntryProps {
  slot: ConsultationSlot;
  /**
   * Passed in rather than read here, so all rows are judged at the same moment.
   */
  now: number;
  /** Whether the consultation above is on the same day. */
  isSameDay: boolean;
  /** Whether the page's address links to this consultation. */
  isLinked: boolean;
  /**
   * Disables the calendar button; the other actions stay available during a download.
   */
  busy: boolean;
  onAction: (action: EntryAction) => void;
}

/**
 * Shared with ConsultationList, which finds the row to scroll to by this ID. Both must build it
 * the same way.
 */
export const consultationElementId = (slotId: string) => `consultation-${slotId}`;

/**
 * Every action needs an entry, as the row looks its button up without a fallback. Icons are
 * optional.
 */
const buttons: Record<EntryAction, { label: string; tone: string; icon?: IconName }> = {
  BOOK: { label: "Zarezerwuj termin", tone: "book", icon: "ArrowRight" },
  RELEASE: { label: "Odwołaj rezerwację", tone: "text quiet" },
  CALENDAR: { label: "Dodaj do kalendarza", tone: "text", icon: "CalendarPlus" },
  CANCEL: { label: "Odwołaj termin", tone: "text quiet" },
  COMPLETE: { label: "Zakończ spotkanie", tone: "text" },
};

export function ConsultationEntry(props: ConsultationEntryProps) {
  const { slot, now, isSameDay, isLinked, busy, onAction } = props;
  const { startsAt, status, mode, location, reservation } = slot;
  // The teacher's name is shown more quietly when it is the user's own, which is judged by
  // comparing names.
  const { user } = useSchool().b;
  // A status without a label of its own is shown as it came, with no tone, instead of breaking the
  // row.
  const state = ownEntry(consultationSlotStateLabels, status) ?? { label: status, tone: "" };
  // Conditions that don't hold leave false in the array, and these are filtered out before
  // joining. A linked row on the same day as the one above gets "consultation same-day linked" if
  // nothing else applies.
  const classNames = [
    "consultation",
    isHighlighted(slot, now) && "highlighted",
    isSameDay && "same-day",
    isLinked && "linked",
    status === "CANCELLED" && "cancelled",
  ];
  return (
    <li id={consultationElementId(slot.id)} className={classNames.filter(Boolean).join(" ")}>
      <time className="consultation-day" dateTime={startsAt}>
        <b>{formatMoment(startsAt, { day: "2-digit" })}</b>
        {formatMoment(startsAt, { month: "short" })}
      </time>
      <div className="consultation-details">
        <h3 translate="no" className={slot.teacher === user.name ? "quiet" : undefined}>
          {slot.teacher}
        </h3>
        <p className="consultation-time">
          {`${formatConsultationDay(startsAt)} · `}
          <b className="consultation-hours">{formatConsultationHours(slot)}</b>
        </p>
        <p className="consultation-place">
          <span>
            <Icon name={mode === "ONLINE" ? "Monitor" : "MapPin"} size={17} />
            <span>
              {mode === "ONLINE" ? "Online" : "W szkole"}
              {location && <span translate="no">{` · ${location}`}</span>}
            </span>
          </span>
          <span>
            <Icon name="Users" size={17} />
            <span translate="no">{slot.className}</span>
          </span>
        </p>
      </div>
      <span className={`badge ${state.tone}`}>{state.label}</span>
      {reservation && (
        <div className="consultation-family">
          <b translate="no">{reservation.student}</b>
          {reservation.parent && (
            <small>
              {"Rodzic: "}
              <span translate="no">{reservation.parent}</span>
            </small>
          )}
          {reservation.topic && (
            <p className="written" translate="no">
              {reservation.topic}
            </p>
          )}
        </div>
      )}
      <div className="consultation-actions">
        {actionsOf(slot, now).map((action) => {
          // actionsOf decides both which buttons appear and in what order.
          const { label, tone, icon } = buttons[action];
          // For a booked slot, completing the meeting is the main step, so this button becomes
          // primary. In any other status it keeps the tone from the table.
          const isNext = action === "COMPLETE" && status === "BOOKED";
          return (
            <button
              key={action}
              type="button"
              className={`button ${isNext ? "primary" : tone}`}
              disabled={action === "CALENDAR" && busy}
              onClick={() => onAction(action)}
            >
              {label}
              {icon && <Icon name={icon} size={18} />}
            </button>
          );
        })}
      </div>
    </li>
  );
}
