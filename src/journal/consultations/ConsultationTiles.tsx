/*
 * Shows how many slots are free and how many are booked, next to a fixed tile about the user's
 * space. The counts cover all loaded slots, whatever view the list has.
 */
import { Icon } from "../../core/kit/Icon";
import type { ConsultationParty, ConsultationSlot } from "./consultationSlot";
import { isAvailable } from "./consultationViews";

interface ConsultationTilesProps {
  /**
   * Changes the label of the booked tile, not its count.
   */
  party: ConsultationParty;
  /** All loaded slots; undefined until the first response. */
  slots: readonly ConsultationSlot[] | undefined;
  now: number;
}

export function ConsultationTiles({ party, slots, now }: ConsultationTilesProps) {
  // Before the first response this gives a dash. An empty list gives 0, which ?? leaves alone, so
  // "none" and "not known yet" look different.
  const count = (matches: (slot: ConsultationSlot) => boolean) =>
    slots?.filter(matches).length ?? "—";
  return (
    <ul className="card consultation-tiles">
      <li className="mint">
        <Icon name="CalendarDays" />
        <b>{count((slot) => isAvailable(slot, now))}</b>
        Dostępne terminy
      </li>
      <li className="blue">
        <Icon name="Users" />
        <b>{count(({ status }) => status === "BOOKED")}</b>
        {party === "staff" ? "Rezerwacje w Twoim zakresie" : "Umówione spotkania"}
      </li>
      <li className="violet">
        <Icon name="ShieldCheck" />
        <span>
          Twoja przestrzeń
          <small>Terminy i uprawnienia powiązane ze szkołą</small>
        </span>
      </li>
    </ul>
  );
}
