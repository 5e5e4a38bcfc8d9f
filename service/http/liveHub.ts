export interface Announcement {
  schoolId: string;
  /** The users whom the change concerns; everyone at the school when absent. */
  userIds?: readonly string[];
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
