/** Processes items one after another. */
export class WorkQueue<Item> {
  /** Items of the last list were cancelled before their turn. */
  isCut = false;
  #items: Item[] = [];
  #begun = 0;

  async run(items: Item[], make: (item: Item) => Promise<void>): Promise<void> {
    this.#items = items;
    this.#begun = 0;
    this.isCut = false;
    try {
      for (const item of items) {
        this.#begun += 1;
        await make(item);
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
    this.isCut ||= this.#items.splice(this.#begun).length > 0;
  };
}
