/** Sorts coming items first, the next one at the top, and then past items, the latest first. */
export const upcomingFirst =
  <Item>(today: string, timeOf: (item: Item) => string) =>
  (one: Item, other: Item): number => {
    const [moment, otherMoment] = [timeOf(one), timeOf(other)];
    const isOver = moment < today;
    const order = Number(isOver) - Number(otherMoment < today);
    return order || moment.localeCompare(otherMoment) * (isOver ? -1 : 1);
  };
