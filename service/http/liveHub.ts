import type { StoredRecord } from "../store/records";

/** A change at a school. It affects all its users, unless it names users or records. */
export interface DataChange {
  schoolId: string;
  userIds?: readonly string[];
  /** The change affects the owners of these records and all who may read them. */
  records?: readonly StoredRecord[];
}

type Listener = (change: DataChange) => void;

/** Tells listeners that a school's data has changed. */
export class LiveHub {
  readonly #listeners = new Set<Listener>();

  publish(change: DataChange): void {
    for (const listener of this.#listeners) listener(change);
  }

  /** Returns the function that removes the listener. */
  listen(listener: Listener): () => void {
    this.#listeners.add(listener);
    return () => this.#listeners.delete(listener);
  }
}
