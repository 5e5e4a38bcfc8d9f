/** Processes items one after another. */
export class WorkQueue<Item> {
  /** Items of the last list were cancelled before their turn. */
  hasCancelledItems = false;
  #items: Item[] = [];
  #startedCount = 0;

  async run(items: Item[], process: (item: Item) => Promise<void>): Promise<void> {
    this.#items = items;
    this.#startedCount = 0;
    this.hasCancelledItems = false;
    try {
      for (const item of items) {
        this.#startedCount += 1;
        await process(item);
      }
    } finally {
      this.#items = [];
    }
  }

  /**
   * Removes the items that have not been started from the list itself, so that a retry with the
   * same list skips them too.
   */
  readonly stop = (): void => {
    this.hasCancelledItems ||= this.#items.splice(this.#startedCount).length > 0;
  };
}
