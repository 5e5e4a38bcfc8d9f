/** Sorts coming items first, the next one at the top, and then past items, the latest first. */
export const aheadFirst =
  <Item>(today: string, momentOf: (item: Item) => string) =>
  (one: Item, other: Item): number => {
    const [moment, otherMoment] = [momentOf(one), momentOf(other)];
    const isOver = moment < today;
    const order = Number(isOver) - Number(otherMoment < today);
    return order || moment.localeCompare(otherMoment) * (isOver ? -1 : 1);
  };
