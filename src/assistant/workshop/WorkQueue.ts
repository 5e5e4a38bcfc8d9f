/** Processes items one after another. */
export class WorkQueue<Item> {
  /** The items of the last list that were cancelled before their turn. */
  cancelled: readonly Item[] = [];
  #items: Item[] = [];
  #startedCount = 0;

  async run(items: Item[], process: (item: Item) => Promise<void>): Promise<void> {
    this.#items = items;
    this.#startedCount = 0;
    this.cancelled = [];
    try {
      for (const item of items) {
        if (this.cancelled.length) break;
        this.#startedCount += 1;
        await process(item);
      }
    } finally {
      this.#items = [];
    }
  }

  /** Starts no further items. If the current one fails, a retry with the same list goes on to them. */
  readonly pause = (): void => {
    if (!this.cancelled.length) this.cancelled = this.#items.slice(this.#startedCount);
  };

  /**
   * Removes the items that have not been started from the list itself, so that a retry with the
   * same list skips them too.
   */
  readonly stop = (): void => {
    this.pause();
    this.#items.splice(this.#startedCount);
  };
}
