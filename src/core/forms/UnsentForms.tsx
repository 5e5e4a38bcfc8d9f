import { useSyncExternalStore } from "react";
import { Icon } from "../kit/Icon";
import { useSchool } from "../school/SchoolContext";
import { idInDraftKey, unsentForms } from "./keptInput";
import { useDropSavedInput } from "./useDropSavedInput";

interface UnsentFormsProps<Item> {
  /** The beginning of the forms' draft keys: "trip" for `trip new` and `trip ID`. */
  of: string;
  /** The items on the server; undefined while they load. */
  items: readonly Item[] | undefined;
  /** Whether an item has the sent content; without this, the screen checks it itself. */
  isSaved?: (body: object, item: Item) => boolean;
  /**
   * The list does not have all fields, so only the form can tell whether its change has arrived.
   */
  isPartial?: boolean;
  /** Whether the form with this id creates an item; by default, if its id is "new". */
  isNew?: (id: string) => boolean;
  /** Opens the form again: for this item, or without one as a new form. */
  onOpen: (item?: Item) => void;
}

const { changes, read } = unsentForms;

/**
 * A note above a list for each unsent form that belongs to it, with a button that opens it again.
 */
export function UnsentForms<Item extends { id: string }>(props: UnsentFormsProps<Item>) {
  const { of, items, isSaved, isPartial, isNew = (id) => id === "new", onOpen } = props;
  const userId = useSchool().b.user.id;
  useSyncExternalStore(changes.subscribe, changes.read);

  useDropSavedInput(items, (items, draftKey, body) => {
    const id = idInDraftKey(draftKey, of);
    if (id === undefined || !isSaved) return false;
    // Return all matches, since an older item may have the same content.
    if (isNew(id)) return items.filter((item) => isSaved(body, item));
    return !isPartial && items.some((item) => item.id === id && isSaved(body, item));
  });

  return read(userId, of).map(({ id, isUnknown }) => {
    const item = items?.find((item) => item.id === id);
    // The item may be on another page of the list, or deleted.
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
