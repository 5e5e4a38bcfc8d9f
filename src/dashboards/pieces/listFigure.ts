interface List {
  items: readonly unknown[];
  loading: boolean;
  error: string;
}

/** How many there are; a list that is not here, or not yet, has no figure: "0" would be wrong. */
export const listFigure = ({ items, loading, error }: List): number | "—" =>
  loading || error ? "—" : items.length;
