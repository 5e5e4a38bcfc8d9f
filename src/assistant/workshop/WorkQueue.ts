/** Makes one thing after the other. */
export class WorkQueue<Item> {
  /** Something was taken out of the last list before its turn. */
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

  /** Takes out of the list what has not begun: whoever runs the same list again won't make it either. */
  readonly stop = (): void => {
    this.isCut ||= this.#items.splice(this.#begun).length > 0;
  };
}
