import { useSyncExternalStore } from "react";
import { Icon } from "../kit/Icon";
import { useSchool } from "../school/SchoolContext";
import { idIn, waitingForms } from "./keptInput";
import { useArrived } from "./useArrived";

interface WaitingFormsProps<Item> {
  /** What the names of the list's forms begin with: "trip" of `trip new` and `trip ID`. */
  of: string;
  /** As the school has them by now; nothing while that is not known. */
  items: readonly Item[] | undefined;
  /** Whether an item holds what was sent; without it the screen looks for that itself. */
  hasArrived?: (body: object, item: Item) => boolean;
  /** The items lack some of what their forms hold: only a form knows whether its change has arrived. */
  isPartial?: boolean;
  /** Whether a form of this id writes a new item; by default its id is "new". */
  isNew?: (id: string) => boolean;
  /** Opens the form again, on its item or, without one, as a new one. */
  onOpen: (item?: Item) => void;
}

const { changes, read } = waitingForms;

/** Tells above a list of what was written for it and has not arrived, and leads back there. */
export function WaitingForms<Item extends { id: string }>(props: WaitingFormsProps<Item>) {
  const { of, items, hasArrived, isPartial, isNew = (id) => id === "new", onOpen } = props;
  const userId = useSchool().b.user.id;
  useSyncExternalStore(changes.follow, changes.read);

  useArrived(items, (items, form, body) => {
    const id = idIn(form, of);
    if (id === undefined || !hasArrived) return false;
    if (isNew(id)) return items.filter((item) => hasArrived(body, item));
    return !isPartial && items.some((item) => item.id === id && hasArrived(body, item));
  });

  return read(userId, of).map(({ id, isUnknown }) => {
    const item = items?.find((item) => item.id === id);
    // What it would change may be on another page of the list, or gone.
    if (!item && !isNew(id)) return null;
    return (
      <p key={id} className="note">
        <Icon name="Pencil" />
        <span>
          {isUnknown
            ? "Szkoła nie potwierdziła jeszcze tego wpisu. Treść czeka w formularzu."
            : "Zaczęty wpis czeka na dokończenie."}{" "}
          <button type="button" className="button text" onClick={() => onOpen(item)}>
            {isUnknown ? "Dokończ wysyłanie" : "Wróć do pisania"}
          </button>
        </span>
      </p>
    );
  });
}
