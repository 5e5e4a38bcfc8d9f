import type { StoredRecord } from "../store/records";

/** A change at a school. It affects all its users, unless it names users or records. */
export interface Announcement {
  schoolId: string;
  userIds?: readonly string[];
  /** The change affects the owners of these records and all who may read them. */
  records?: readonly StoredRecord[];
}

type Listener = (announcement: Announcement) => void;

/** Tells listeners that a school's data has changed. */
export class LiveHub {
  readonly #listeners = new Set<Listener>();

  announce(announcement: Announcement): void {
    for (const listener of this.#listeners) listener(announcement);
  }

  /** Returns the function that removes the listener. */
  listen(listener: Listener): () => void {
    this.#listeners.add(listener);
    return () => this.#listeners.delete(listener);
  }
}
