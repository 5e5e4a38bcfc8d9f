/** Sorts what is still to come first, the nearest before the others, then what is over, the latest first. */
export const aheadFirst =
  <Item>(today: string, momentOf: (item: Item) => string) =>
  (one: Item, other: Item): number => {
    const [moment, otherMoment] = [momentOf(one), momentOf(other)];
    const isOver = moment < today;
    const order = Number(isOver) - Number(otherMoment < today);
    return order || moment.localeCompare(otherMoment) * (isOver ? -1 : 1);
  };
