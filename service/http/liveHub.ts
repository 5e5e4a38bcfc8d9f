import type { StoredRecord } from "../store/records";

/** A change that concerns everyone at the school, unless it names users or records. */
export interface Announcement {
  schoolId: string;
  userIds?: readonly string[];
  /** It concerns their owners and all who may read them. */
  records?: readonly StoredRecord[];
}

type Listener = (announcement: Announcement) => void;

/** Tells those who listen that something at a school has changed. */
export class LiveHub {
  readonly #listeners = new Set<Listener>();

  announce(announcement: Announcement): void {
    for (const listener of this.#listeners) listener(announcement);
  }

  /** Answers the operation that ends the listening. */
  listen(listener: Listener): () => void {
    this.#listeners.add(listener);
    return () => this.#listeners.delete(listener);
  }
}
